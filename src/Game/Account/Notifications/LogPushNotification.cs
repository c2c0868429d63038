namespace Hidamari.Game.Account.Notifications;

/// <summary>For devices without such notes: whoever plays on a desktop sees the restaurant itself.</summary>
public sealed class LogPushNotification : IPushNotification
{
    public void Initialize() { }
    public Task ShowPermissionDialogAsync() => Task.CompletedTask;
    public void ScheduleNotification(int id, string title, string body, TimeSpan timeSpan) { }
    public void RemoveNotification(int id) { }
    public void ClearBadgeAndDeliveredNotifications() { }
}

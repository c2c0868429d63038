using Hidamari.Client.Core.Platforms;
using Hidamari.Engine.Notices;

namespace Hidamari.Game.Account.Notifications;

/// <summary>Notes beside the windows of a desktop, for as long as the game runs. Nobody has to allow them.</summary>
public sealed class DesktopPushNotification(AppPlatformSdk appPlatformSdk) : IPushNotification
{
    readonly NoticeBoard board = NoticeBoard.Of(World.Current);
    string channel = "";

    public void Initialize() => channel = SceneText.PushNotification.ChannelTitle.ToText();

    public Task ShowPermissionDialogAsync()
    {
        appPlatformSdk.EnableRemotePushNotifications();
        return Task.CompletedTask;
    }

    public void ScheduleNotification(int id, string title, string body, TimeSpan timeSpan) => board.Schedule(id, channel, title, body, timeSpan);
    public void RemoveNotification(int id) => board.Remove(id);
    public void ClearBadgeAndDeliveredNotifications() => board.RemoveShown();
}

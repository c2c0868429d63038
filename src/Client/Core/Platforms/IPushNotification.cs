namespace Hidamari.Client.Core.Platforms;

/// <summary>Notes that the device shows while the game is away.</summary>
public interface IPushNotification
{
    void Initialize();

    /// <summary>Ends when the player has answered.</summary>
    Task ShowPermissionDialogAsync();

    /// <summary>Replaces an earlier note of the same id.</summary>
    void ScheduleNotification(int id, string title, string body, TimeSpan timeSpan);
    void RemoveNotification(int id);

    /// <summary>Takes away what is already shown; what is to come stays.</summary>
    void ClearBadgeAndDeliveredNotifications();
}

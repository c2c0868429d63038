using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Core.Platforms;

public static class PushNotificationId
{
    /// <summary>The earnings of an absence are full.</summary>
    public const int Main = 100;
    public const int Debug = 999999;
}

public static class PushNotificationUtility
{
    /// <param name="now">Japan time.</param>
    /// <param name="targetTime">Unix seconds at which the earnings are full; what is not to come changes nothing.</param>
    public static void UpdateLeaveMaxPushNotification(DateTime now, IPushNotification notification, long targetTime)
    {
        if (targetTime <= 0 || !DateTimeUtility.TryConvertUnixTimeToJstDateTime(targetTime, out var target) || target <= now) return;
        notification.ScheduleNotification(
            PushNotificationId.Main, SceneText.PushNotification.LocalLeaveMaxTitle.ToText(), SceneText.PushNotification.LocalLeaveMaxMessage.ToText(), target - now);
    }
}

using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Lifecycle;

namespace Hidamari.Game.Account.Notifications;

/// <summary>Whoever sees the restaurant itself needs no notes of it: those already shown go when the game is put away and when it comes back.</summary>
sealed class PushNotificationStartUp(IPushNotification notification, ApplicationLifecycle lifecycle) : IStartUpService, IDisposable
{
    readonly IDisposable watching = Disposable.Combine(
        lifecycle.OnPause.Subscribe(_ => notification.ClearBadgeAndDeliveredNotifications()),
        lifecycle.OnResume.Subscribe(_ => notification.ClearBadgeAndDeliveredNotifications()));

    public void Initialize() => notification.Initialize();
    public void Dispose() => watching.Dispose();
}

using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Hud.Clock;

/// <summary>Keeps the restaurant's clock running on every screen and reports its changes to the server.</summary>
public sealed class TimeCycleObserver : Component, ITimeCycleObserver, ISharedComponent, IStartUpService
{
    DayNightScheduler scheduler = null!;
    ITimeCycleRepository repository = null!;
    ApplicationLifecycle lifecycle = null!;
    AppDateTime dateTime = null!;
    IPushNotification notification = null!;

    public bool EnableObserve { get; set; }

    void Constructor(
        DayNightScheduler dayNightScheduler, ITimeCycleRepository timeCycleRepository, ApplicationLifecycle applicationLifecycle, AppDateTime dateTime,
        IPushNotification pushNotification)
    {
        (scheduler, repository, lifecycle) = (dayNightScheduler, timeCycleRepository, applicationLifecycle);
        (this.dateTime, notification) = (dateTime, pushNotification);
    }

    StartUpMoment IStartUpService.Moment => StartUpMoment.First;
    void IStartUpService.Initialize() => Initialize(TimeCycleData.NightDefault);

    public void Initialize(TimeCycleData timeCycleData)
    {
        scheduler.SetCurrentCycleTime(timeCycleData);
        scheduler.SetNextCycleTime(null);
        scheduler.OnTimeCycleChanged.Subscribe(OnTimeCycleChange).AddTo(this);
        lifecycle.OnResume.Subscribe(OnResume).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // Before the server's first answer there is no time.
        if (dateTime is { IsInitialized: true }) scheduler.OnUpdate();
    }

    void OnTimeCycleChange(TimeCycle timeCycle)
    {
        if (!EnableObserve) return;
        RequestTimeChangeAsync(timeCycle).Forget();
        scheduler.SetNextCycleTime(repository.GetNextTimeCycleData());
    }

    async Task RequestTimeChangeAsync(TimeCycle timeCycle)
    {
        // After an absence the clock itself talks to the server.
        if (!scheduler.IsResumeFrame) await repository.RequestTimeCycleChangeApiAsync(timeCycle);
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, notification, repository.GetNextPushNotificationTime());
    }

    void OnResume(DateTime suspendTime)
    {
        if (EnableObserve) scheduler.OnResume(suspendTime).Forget();
    }
}

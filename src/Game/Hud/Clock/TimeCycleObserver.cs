/*
 * Moves the clock once a frame and lets the pay look at the result. Start-up sets a default night
 * without a next half, which holds the scheduler there until a next half is given. Changes of half
 * and returns to the game come in as subscriptions, and both are passed over while EnableObserve
 * is off.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Hud.Clock;

/// <summary>Keeps the restaurant's clock running on every screen, and has its days paid and begun.</summary>
public sealed class TimeCycleObserver : Component, ITimeCycleObserver, ISharedComponent, IStartUpService
{
    DayNightScheduler scheduler = null!;
    DayPay pay = null!;
    ITimeCycleRepository repository = null!;
    ApplicationLifecycle lifecycle = null!;
    AppDateTime dateTime = null!;
    IPushNotification notification = null!;

    /// <summary>
    /// Off until somebody sets it. The scheduler and the pay are still updated each frame
    /// meanwhile.
    /// </summary>
    public bool EnableObserve { get; set; }

    void Constructor(
        DayNightScheduler dayNightScheduler, DayPay dayPay, ITimeCycleRepository timeCycleRepository, ApplicationLifecycle applicationLifecycle, AppDateTime dateTime,
        IPushNotification pushNotification)
    {
        (scheduler, pay, repository, lifecycle) = (dayNightScheduler, dayPay, timeCycleRepository, applicationLifecycle);
        (this.dateTime, notification) = (dateTime, pushNotification);
    }

    StartUpMoment IStartUpService.Moment => StartUpMoment.First;
    void IStartUpService.Initialize() => Initialize(TimeCycleData.NightDefault);

    /// <summary>
    /// Must run before the first update, since CurrentTimeCycleData throws without a current half.
    /// Each call subscribes once more, so a second one would handle every change twice.
    /// </summary>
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
        if (dateTime is not { IsInitialized: true }) return;
        // The scheduler goes first, so the pay sees a dusk in the same frame in which it comes.
        scheduler.OnUpdate();
        pay.Update(scheduler.CurrentTimeCycleData);
    }

    void OnTimeCycleChange(TimeCycle timeCycle)
    {
        if (!EnableObserve) return;
        if (timeCycle == TimeCycle.Day) BeginDayAsync().Forget();
        // The scheduler only tests whether a next half is there; the half it changes to is
        // reckoned from the time.
        scheduler.SetNextCycleTime(repository.GetNextTimeCycleData());
    }

    /// <summary>
    /// Runs up to its first await inside the scheduler's update, so IsResumeFrame still speaks of
    /// the frame in which the day began.
    /// </summary>
    async Task BeginDayAsync()
    {
        // After an absence the clock itself talks to the server.
        if (!scheduler.IsResumeFrame) await repository.RequestGenerateGameApiAsync();
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, notification, repository.GetNextPushNotificationTime());
    }

    void OnResume(DateTime suspendTime)
    {
        // This only notes the time; the scheduler judges the absence in its next update.
        if (EnableObserve) scheduler.OnResume(suspendTime).Forget();
    }
}

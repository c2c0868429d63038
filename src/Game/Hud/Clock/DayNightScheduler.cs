using Hidamari.Client.Domain.Clock;

namespace Hidamari.Game.Hud.Clock;

/// <summary>The restaurant's one clock. It notices each change of day and night in the frame in which it comes, on every screen.</summary>
public sealed partial class DayNightScheduler : IReadonlyTimeCycle, IDisposable
{
    /// <summary>The length of a half, over which the rate runs from 0 to 1.</summary>
    static readonly TimeSpan half = TimeSpan.FromSeconds(TimeCycleRepository.DAY_TIME_SECONDS);

    readonly Subject<TimeCycle> onTimeCycleChanged = new();
    readonly ReactiveProperty<float> nextToggleCycleTimeRate = new();
    readonly ReactiveProperty<int> secondsUntilNextCycle = new();
    TimeCycleData? current, next;
    bool isPause;

    public TimeCycleData CurrentTimeCycleData => current ?? throw new InvalidOperationException("The clock is not set yet.");
    public TimeCycle CurrentTimeCycle => CurrentTimeCycleData.TimeCycle;
    public bool IsDayTime => CurrentTimeCycle == TimeCycle.Day;
    public bool IsNightTime => CurrentTimeCycle == TimeCycle.Night;
    public DateTime NextToggleCycleTime => CurrentTimeCycleData.EndTime;
    public Observable<TimeCycle> OnTimeCycleChanged => onTimeCycleChanged;
    public ReactiveProperty<CancellationTokenSource> CancellationTokenSourceProperty { get; } = new(new());
    public ReadOnlyReactiveProperty<float> NextToggleCycleTimeRate => nextToggleCycleTimeRate;
    public ReadOnlyReactiveProperty<int> SecondsUntilNextCycle => secondsUntilNextCycle;

    public void SetCurrentCycleTime(TimeCycleData timeCycleData) => current = timeCycleData;

    /// <summary>Without a next half the clock stays where it is.</summary>
    public void SetNextCycleTime(TimeCycleData? timeCycleData) => next = timeCycleData;

    public void Pause(bool isPause) => this.isPause = isPause;

    /// <summary>Once a frame.</summary>
    public void OnUpdate()
    {
        if (current == null) return;
        var now = repository.CurrentTime;
        CheckAbsence();
        if (isOnLeaving || isPause) return;
        // A late frame may have missed more than one change, so the clock is read anew.
        if (next != null && (current.EndTime <= now || IsSetBack(current, now))) Change(repository.GetCurrentTimeCycleData());
        nextToggleCycleTimeRate.Value = (float)(1 - (current.EndTime - now).TotalSeconds / half.TotalSeconds);
        secondsUntilNextCycle.Value = (int)Math.Clamp((current.EndTime - now).TotalSeconds, int.MinValue, int.MaxValue);
    }

    /// <summary>By so much that the half which runs would stand still. A few minutes are waited for, or the same turn would come twice.</summary>
    bool IsSetBack(TimeCycleData current, DateTime now) => now + half / 2 < current.StartTime && repository.GetCurrentTimeCycleData() != current;

    void Change(TimeCycleData to)
    {
        current = to;
        dailySales.Reset(0, 0);
        CancellationTokenSourceProperty.Value.Cancel();
        CancellationTokenSourceProperty.Value = new();
        onTimeCycleChanged.OnNext(to.TimeCycle);
    }

    public void Dispose()
    {
        disposal.Cancel();
        nextToggleCycleTimeRate.Dispose();
    }
}

namespace Hidamari.Client.Domain.Clock;

/// <summary>The restaurant's clock for those who only look at it.</summary>
public interface IReadonlyTimeCycle
{
    TimeCycle CurrentTimeCycle { get; }
    TimeCycleData CurrentTimeCycleData { get; }
    bool IsDayTime { get; }
    bool IsNightTime { get; }

    /// <summary>Japan time of the next change.</summary>
    DateTime NextToggleCycleTime { get; }

    ReadOnlyReactiveProperty<int> SecondsUntilNextCycle { get; }

    /// <summary>Listeners hear of it in the order of their subscription.</summary>
    Observable<TimeCycle> OnTimeCycleChanged { get; }

    /// <summary>Cancelled with the half of the day that it belongs to; then the property holds the next one.</summary>
    ReactiveProperty<CancellationTokenSource> CancellationTokenSourceProperty { get; }
}

namespace Hidamari.Client.Domain.Clock;

public enum TimeCycle { Day, Night }

/// <summary>One half of a business day, in Japan time.</summary>
/// <param name="CycleId">Counts the halves since the player finished the tutorial.</param>
/// <param name="DayId">Counts the whole days.</param>
public sealed record TimeCycleData(long CycleId, long DayId, DateTime StartTime, DateTime EndTime, TimeCycle TimeCycle)
{
    /// <summary>Halves that never end.</summary>
    public static TimeCycleData DayDefault => new(0, 0, DateTime.MinValue, DateTime.MaxValue, TimeCycle.Day);
    public static TimeCycleData NightDefault => DayDefault with { TimeCycle = TimeCycle.Night };
}

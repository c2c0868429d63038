/*
 * Picks the largest unit that holds at least one whole and drops the rest: 29 hours become 1 day,
 * 90 minutes 1 hour, 59 seconds or a negative span 0 minutes.
 */
namespace Hidamari.Client.Core.Times;

/// <summary>
/// Starts at 1, so the Unit of a default LeftTime is none of these.
/// </summary>
public enum LeftTimeUnit { Day = 1, Hours, Minutes }

/// <summary>A remaining time as one number with its unit.</summary>
public readonly record struct LeftTime
{
    public LeftTimeUnit Unit { get; }
    public int DisplayValue { get; }

    public LeftTime(TimeSpan span) => (Unit, DisplayValue) =
        span.Days >= 1 ? (LeftTimeUnit.Day, span.Days)
        : span.Hours < 1 ? (LeftTimeUnit.Minutes, Math.Max(0, span.Minutes))
        : (LeftTimeUnit.Hours, span.Hours);
}

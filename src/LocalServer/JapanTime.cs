using System.Globalization;

namespace Hidamari.LocalServer;

/// <summary>Days begin at midnight in Japan, and the dates of the master data are Japanese wall-clock times.</summary>
static class JapanTime
{
    static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    /// <summary>The number of the day in which a Unix second lies.</summary>
    public static int Date(long time) => DateOnly.FromDateTime(DateTimeOffset.FromUnixTimeSeconds(time).ToOffset(Offset).DateTime).DayNumber;

    /// <summary>The number of the week in which a Unix second lies. Weeks begin on Monday, as the very first day was one.</summary>
    public static int Week(long time) => Date(time) / 7;

    /// <summary>Whether the time lies between two dates; an empty date leaves that side open.</summary>
    public static bool IsWithin(string? startAt, string? endAt, long time) =>
        (Read(startAt) ?? long.MinValue) <= time && time <= (Read(endAt) ?? long.MaxValue);

    /// <summary>As clients read dates: without a zone, which would turn them into the device's own time.</summary>
    public static string Write(long time) =>
        DateTimeOffset.FromUnixTimeSeconds(time).ToOffset(Offset).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    public static long? Read(string? date) =>
        DateTime.TryParse(date, CultureInfo.InvariantCulture, out var local) ? new DateTimeOffset(local, Offset).ToUnixTimeSeconds() : null;
}

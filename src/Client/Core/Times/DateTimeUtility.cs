using System.Globalization;

namespace Hidamari.Client.Core.Times;

/// <summary>
/// Between Unix seconds, Japan time and the player's own time. All times that the game compares are wall-clock times of Japan, held
/// without a zone; they turn into local time only when they are shown.
/// </summary>
public static class DateTimeUtility
{
    /// <summary>Japan knows no summer time.</summary>
    public static readonly TimeSpan JstBaseTimeOffset = TimeSpan.FromHours(9);

    /// <summary>By the clock of the device; the game itself asks <see cref="AppDateTime"/>.</summary>
    public static DateTime JstNow => DateTime.SpecifyKind(DateTime.UtcNow + JstBaseTimeOffset, DateTimeKind.Unspecified);

    public static bool TryConvertStringToDateTime(string? text, out DateTime dateTime) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out dateTime);

    public static DateTime ConvertStringToDateTime(string text)
    {
        try { return DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.None); }
        catch (Exception e) { throw new InvalidOperationException($"文字列'{text}'からDateTimeへのパースに失敗しました。", e); }
    }

    public static DateTime ConvertStringToDateTimeOrDefault(string? text, DateTime defaultValue) =>
        TryConvertStringToDateTime(text, out var dateTime) ? dateTime : defaultValue;

    public static DateTime ConvertUnixTimeToJstDateTime(long unixTime) =>
        new DateTime(1970, 1, 1).AddTicks(checked(unixTime * TimeSpan.TicksPerSecond)) + JstBaseTimeOffset;

    public static bool TryConvertUnixTimeToJstDateTime(long unixTime, out DateTime jstDateTime) => TryConvert(ConvertUnixTimeToJstDateTime, unixTime, out jstDateTime);

    public static long ConvertJstDateTimeToUnixTime(DateTime jstDateTime) =>
        (jstDateTime - JstBaseTimeOffset - new DateTime(1970, 1, 1)).Ticks / TimeSpan.TicksPerSecond;

    public static bool TryConvertJstDateTimeToUnixTime(DateTime jstDateTime, out long unixTime) => TryConvert(ConvertJstDateTimeToUnixTime, jstDateTime, out unixTime);

    /// <summary>False for times that one of the two cannot name.</summary>
    static bool TryConvert<TFrom, TTo>(Func<TFrom, TTo> convert, TFrom time, out TTo converted) where TTo : struct
    {
        try
        {
            converted = convert(time);
            return true;
        }
        catch (Exception e) when (e is ArgumentOutOfRangeException or OverflowException)
        {
            converted = default;
            return false;
        }
    }

    public static DateTime JstToLocalTime(DateTime jstDateTime) =>
        DateTime.SpecifyKind(jstDateTime - JstBaseTimeOffset, DateTimeKind.Utc).ToLocalTime();

    /// <summary>Whether the target is reached at the given time.</summary>
    public static bool IsPast(DateTime specifiedTime, DateTime target) => target <= specifiedTime;

    /// <summary>Whether the given time lies strictly behind the target.</summary>
    public static bool IsFuture(DateTime specifiedTime, DateTime target) => target < specifiedTime;

    /// <summary>Both ends belong to the span.</summary>
    public static bool IsWithIn(DateTime specifiedTime, DateTime targetStart, DateTime targetEnd) =>
        IsPast(specifiedTime, targetStart) && !IsFuture(specifiedTime, targetEnd);

    public static string GetFutureTimeTextSimple(DateTime dateTime, DateTime nowTime) => Text(
        dateTime - nowTime, SceneText.Common.LimitTimeDayWithoutSpace, SceneText.Common.LimitTimeHour, SceneText.Common.LimitTimeMinute);

    public static string GetFutureTimeTextFull(DateTime dateTime, DateTime nowTime) =>
        SceneText.Common.LimitTimeDayWithExpireDateTime.ToText((dateTime - nowTime).Days);

    public static string GetPastTimeText(DateTime dateTime, DateTime nowTime) =>
        Text(nowTime - dateTime, SceneText.Common.ByTheDay, SceneText.Common.ByTheTime, SceneText.Common.ByTheMin);

    static string Text(TimeSpan span, SceneTextId days, SceneTextId hours, SceneTextId minutes) =>
        span.Days >= 1 ? days.ToText(span.Days) : span.Hours < 1 ? minutes.ToText(span.Minutes) : hours.ToText(span.Hours);
}

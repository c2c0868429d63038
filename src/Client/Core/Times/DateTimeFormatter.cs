/*
 * Turns dates and time spans into text in two steps: GetFormat maps an enum value to a text key,
 * whose text in the current language is the .NET pattern, and Format applies that pattern. Both
 * formatters share FormatPatterns, which rejects empty patterns and wraps failures. Callers of
 * Format therefore see a FormatException, while GetFormat called directly throws the underlying
 * exception.
 */
using System.Globalization;

namespace Hidamari.Client.Core.Times;

public enum DateTimeFormatType
{
    HourMinute, HourMinuteSecond, MonthDay, MonthDayHourMinute, MonthDayHourMinuteSecond,
    YearMonthDay, YearMonthDayHourMinute, YearMonthDayHourMinuteSecond,
}

public enum TimeSpanFormatType { MinuteSecond, HourMinute, HourMinuteSecond }

/// <summary>Writes dates with the patterns of the current language.</summary>
public static class DateTimeFormatter
{
    public static string GetFormat(DateTimeFormatType formatType) => FormatPatterns.Get(formatType switch
    {
        DateTimeFormatType.HourMinute => SceneText.Time.DateTimeHourMinute,
        DateTimeFormatType.HourMinuteSecond => SceneText.Time.DateTimeHourMinuteSecond,
        DateTimeFormatType.MonthDay => SceneText.Time.DateTimeMonthDay,
        DateTimeFormatType.MonthDayHourMinute => SceneText.Time.DateTimeMonthDayHourMinute,
        DateTimeFormatType.MonthDayHourMinuteSecond => SceneText.Time.DateTimeMonthDayHourMinuteSecond,
        DateTimeFormatType.YearMonthDay => SceneText.Time.DateTimeYearMonthDay,
        DateTimeFormatType.YearMonthDayHourMinute => SceneText.Time.DateTimeYearMonthDayHourMinute,
        DateTimeFormatType.YearMonthDayHourMinuteSecond => SceneText.Time.DateTimeYearMonthDayHourMinuteSecond,
        _ => throw FormatPatterns.Undefined(nameof(formatType)),
    });

    /// <summary>
    /// GetFormat runs inside the delegate, so an undefined type or a missing pattern is wrapped as
    /// well. The invariant culture keeps the separators / and : as the pattern has them, whatever
    /// the device's region.
    /// </summary>
    public static string Format(DateTime dateTime, DateTimeFormatType formatType) =>
        FormatPatterns.Apply("DateTime", dateTime, formatType, () => dateTime.ToString(GetFormat(formatType), CultureInfo.InvariantCulture));

    /// <summary>A Japan time as the player's own clock shows it.</summary>
    public static string FormatToLocal(this DateTime jstDateTime, DateTimeFormatType formatType) =>
        Format(DateTimeUtility.JstToLocalTime(jstDateTime), formatType);
}

/// <summary>Writes lengths of time with the patterns of the current language.</summary>
public static class TimeSpanFormatter
{
    public static string GetFormat(TimeSpanFormatType formatType) => FormatPatterns.Get(formatType switch
    {
        TimeSpanFormatType.MinuteSecond => SceneText.Time.TimeSpanMinuteSecond,
        TimeSpanFormatType.HourMinute => SceneText.Time.TimeSpanHourMinute,
        TimeSpanFormatType.HourMinuteSecond => SceneText.Time.TimeSpanHourMinuteSecond,
        _ => throw FormatPatterns.Undefined(nameof(formatType)),
    });

    /// <summary>
    /// Custom patterns for spans print parts, not totals, and no sign: 25 hours give 1 for h, and
    /// minus 5 minutes look like 5. Literal characters such as a colon must be escaped or quoted in
    /// the pattern.
    /// </summary>
    public static string Format(this TimeSpan timeSpan, TimeSpanFormatType formatType) =>
        FormatPatterns.Apply("TimeSpan", timeSpan, formatType, () => timeSpan.ToString(GetFormat(formatType), CultureInfo.InvariantCulture));
}

static class FormatPatterns
{
    public static string Get(SceneTextId key)
    {
        var pattern = key.ToText();
        // An empty pattern must not pass: .NET would take it for its general format and print a
        // full date or span without any error.
        return pattern.Length > 0 ? pattern : throw new InvalidOperationException("フォーマット形式'formatType'の取得に失敗しました。");
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can throw it as an
    /// expression.
    /// </summary>
    public static ArgumentException Undefined(string name) => new($"引数'{name}'に未定義の列挙値が渡されました。", name);

    public static string Apply(string kind, object value, Enum formatType, Func<string> format)
    {
        // The cause stays reachable as the inner exception, while the message adds the value and
        // the format type.
        try { return format(); }
        catch (Exception e) { throw new FormatException($"{kind}({value})の'{formatType}'形式でのフォーマットに失敗しました。", e); }
    }
}

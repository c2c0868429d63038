using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Domain;

/// <summary>From when to when something is offered, in Japan time; both ends belong to it.</summary>
public readonly record struct Period(DateTime StartAt, DateTime EndAt)
{
    /// <summary>Dates of the master data. One that is empty or unreadable leaves its side open.</summary>
    public static Period Read(string? startAt, string? endAt) => new(
        DateTimeUtility.ConvertStringToDateTimeOrDefault(startAt, DateTime.MinValue), DateTimeUtility.ConvertStringToDateTimeOrDefault(endAt, DateTime.MaxValue));

    public bool Contains(DateTime time) => DateTimeUtility.IsWithIn(time, StartAt, EndAt);
}

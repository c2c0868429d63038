using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Domain.Events;

/// <summary>Where an event stands. After its end it is still shown for some days.</summary>
public enum PeriodType { Unreleased, Open, CloseAfterDisplayOnly, CompletelyEnd }

public static class EventPeriodUtility
{
    /// <summary>Each stage begins at its moment and ends just before the next.</summary>
    public static PeriodType GetPeriodType(DateTime now, DateTime startAt, DateTime endAt, DateTime displayEndAt) =>
        GetPeriodType(now, startAt, endAt) is var type && type == PeriodType.CloseAfterDisplayOnly && now >= displayEndAt ? PeriodType.CompletelyEnd : type;

    /// <summary>For what is shown for ever after its end.</summary>
    public static PeriodType GetPeriodType(DateTime now, DateTime startAt, DateTime endAt) =>
        now < startAt ? PeriodType.Unreleased : now < endAt ? PeriodType.Open : PeriodType.CloseAfterDisplayOnly;

    public static LeftTime GetEventLeftTime(DateTime now, DateTime endAt) => new(endAt - now);

    /// <summary>How long it still goes on; nothing when it does not.</summary>
    public static string GetPeriodText(PeriodType periodType, LeftTime leftTime) => periodType != PeriodType.Open ? "" : (leftTime.Unit switch
    {
        LeftTimeUnit.Day => SceneText.Common.LimitTimeDay,
        LeftTimeUnit.Hours => SceneText.Common.LimitTimeHour,
        LeftTimeUnit.Minutes when leftTime.DisplayValue == 0 => SceneText.Common.LimitTimeSoon,
        LeftTimeUnit.Minutes => SceneText.Common.LimitTimeMinute,
        _ => throw new ArgumentOutOfRangeException(nameof(leftTime), leftTime.Unit, null),
    }).ToText(leftTime.DisplayValue);
}

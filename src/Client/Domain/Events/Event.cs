using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

/// <summary>An event as it stood at one moment.</summary>
/// <param name="LeftTime">Until EndAt.</param>
/// <param name="CalcEndAt">Until then it is still shown.</param>
public sealed record Event(
    int EventId, string BgmCueSheetName, string BgmCueName, PeriodType PeriodType, LeftTime LeftTime, DateTime StartAt, DateTime EndAt, DateTime CalcEndAt);

public sealed record MiniGameEvent(int EventId, PeriodType PeriodType, LeftTime LeftTime, MiniGame MiniGame)
{
    public DateTime StartAt => MiniGame.StartAt;
    public DateTime EndAt => MiniGame.EndAt;
    public int Priority => MiniGame.Priority;
}

/// <param name="Rank">0 for a player without one.</param>
public sealed record RankingEventBanner(Event Event, RankingState RankingState, int Rank)
{
    public int EventId => Event.EventId;
    public PeriodType PeriodType => Event.PeriodType;
    public LeftTime LeftTime => Event.LeftTime;
    public DateTime StartAt => Event.StartAt;
    public DateTime EndAt => Event.EndAt;
    public DateTime CalcEndAt => Event.CalcEndAt;
}

/// <summary>What the main screen of an event shows.</summary>
/// <param name="MiniGameEvents">In the order in which they are shown.</param>
public sealed record EventMain(Event Event, MiniGameEvent[] MiniGameEvents, RankingEventBanner RankingEventBanner);

/// <summary>Good signs of a day at an event with a ranking.</summary>
public sealed record EventGoodSign(int EventId, int TodayCount, int MaxCount);

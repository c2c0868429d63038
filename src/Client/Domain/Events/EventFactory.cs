/*
 * Turns event master rows into events whose stage and time left are reckoned for the moment the
 * caller passes in. The queries for open, displayable and closed events all filter the same full
 * list from All, and Create does the conversion for them and for CreateEvent alike.
 * CreateEventMain adds the mini games and the ranking banner on top. Results are snapshots: a
 * later moment needs a new call.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Domain.Users;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

public sealed class EventFactory(MasterContainer masterContainer, MiniGameFactory miniGameFactory, UserData userData)
{
    public Event CreateEvent(int eventId, DateTime now) => Create(masterContainer.Loaded.EventMasterTable.FindById(eventId).Found(eventId), now);

    /// <summary>The event that goes on now, if any.</summary>
    public Event? GetOpenEvent(DateTime now) => All(now).FirstOrDefault(e => e.PeriodType == PeriodType.Open);

    /// <summary>
    /// Open events and those past their end but before CalcEndAt; unreleased and completely ended
    /// ones are left out.
    /// </summary>
    public Event[] GetDisplayableEventAll(DateTime now) => [.. All(now).Where(e => e.PeriodType is PeriodType.Open or PeriodType.CloseAfterDisplayOnly)];
    public Event[] GetClosedEvents(DateTime now) => [.. All(now).Where(e => e.PeriodType == PeriodType.CompletelyEnd)];

    /// <summary>
    /// The sort key is negated because false sorts before true. Among games that have started, the
    /// shorter time since the start wins: one begun 2 days ago precedes one begun 5 days ago.
    /// </summary>
    public EventMain CreateEventMain(int eventId, DateTime now, int rank, RankingState rankingState, IEnumerable<MiniGameInfo> miniGameInfos) => new(
        CreateEvent(eventId, now),
        [.. miniGameInfos.CreateEach(info => CreateMiniGameEvent(eventId, info.MiniGameId, info.HighScore, now))
            // Running ones first, then the latest; those to come are last.
            .OrderBy(game => !DateTimeUtility.IsWithIn(now, game.StartAt, game.EndAt))
            .ThenBy(game => game.StartAt <= now ? now - game.StartAt : TimeSpan.MaxValue)],
        CreateRankingEventBanner(eventId, now, rank, rankingState));

    /// <summary>
    /// Uses the period check without a display end, so a finished game stays at
    /// CloseAfterDisplayOnly and does not reach CompletelyEnd. The dates are those of the game, not
    /// of the event.
    /// </summary>
    public MiniGameEvent CreateMiniGameEvent(int eventId, int miniGameId, int highScore, DateTime now)
    {
        var game = miniGameFactory.CreateEventMiniGame(miniGameId, highScore);
        return new(eventId, EventPeriodUtility.GetPeriodType(now, game.StartAt, game.EndAt), EventPeriodUtility.GetEventLeftTime(now, game.EndAt), game);
    }

    public RankingEventBanner CreateRankingEventBanner(int eventId, DateTime now, int rank, RankingState rankingState) =>
        new(CreateEvent(eventId, now), rankingState, rank);

    /// <summary>Whether missions of the event or its pass have a reward waiting.</summary>
    public bool HasUnclaimedRewardsByEventId(int eventId) =>
        userData.EventMissionBadges.CurrentValue.Any(missionId => masterContainer.Loaded.MissionMasterTable.FindById(missionId)?.EventId == eventId)
        || userData.UserEventMissionPassLevels.Values.Any(pass => pass.EventId == eventId && pass.ReceicedNormalLevel < pass.Level);

    /// <summary>
    /// Converts every event in the master data, dates included, on each query.
    /// </summary>
    IEnumerable<Event> All(DateTime now) => masterContainer.Loaded.EventMasterTable.All.CreateEach(row => Create(row, now));

    static Event Create(EventMaster row, DateTime now)
    {
        // CalcEndAt serves as the end of display. With an end on the 10th and a CalcEndAt on the
        // 13th, the 12th gives CloseAfterDisplayOnly and the 13th, from that moment on,
        // CompletelyEnd. The time left counts to EndAt, so it is negative during the display days.
        var (startAt, endAt, calcEndAt) = (Date(row.StartAt), Date(row.EndAt), Date(row.CalcEndAt));
        return new(
            row.Id, row.BgmPath, row.BgmCueName, EventPeriodUtility.GetPeriodType(now, startAt, endAt, calcEndAt), EventPeriodUtility.GetEventLeftTime(now, endAt),
            startAt, endAt, calcEndAt);

        static DateTime Date(string text) => DateTimeUtility.ConvertStringToDateTime(text);
    }
}

/*
 * Registers the answers about events, their missions, pass and rankings, and two steps that catch
 * up with time. Most answers first turn the id in the call into the event's present run. Those
 * that only show something take it from Run and work after the end too; those that hand out
 * rewards take it from OpenRun, which demands a run in progress.
 */
using System.Globalization;
using Hidamari.LocalServer.MiniGames;
using Hidamari.LocalServer.Missions;
using Hidamari.LocalServer.Restaurant;

namespace Hidamari.LocalServer.Events;

sealed class EventEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        // GameApi runs these steps in the order they are added, within the transaction of the
        // call. If the answer then refuses, their changes are undone too, and the next call must
        // be able to repeat them.
        api.Before(PastRuns.Close);
        api.Before(call => new EventRanking(call).SendRewards());
        api.On(Endpoints.Event, Overview);
        api.On(Endpoints.EventMissions, call => new EventMissionResponse { Missions = new MissionBook(call).List(Run(call).EventId) });
        api.On(Endpoints.ReceiveEventMissions, ReceiveMissions);
        api.On(Endpoints.ReceiveEventMissionPass, call => Pass(call, OpenRun(call)).Receive());
        api.On(Endpoints.EventRanking, RankingTop);
        api.On(Endpoints.EventRankingTop, call => new EventRanking(call).Standings(Run(call)).Tell(points => points.ToString("N0", CultureInfo.InvariantCulture)));
        api.On(Endpoints.RankingTop, CoinRanking.Answer);
    }

    static EventRun Run(Call call) => EventRun.Find(call.Masters, call.Id) ?? throw new Refusal(StatusCode.FEATURE_NOT_OPEN);

    /// <summary>
    /// An event missing from the calendar is already refused in Run with another status. The second
    /// of EndAt itself no longer counts as open.
    /// </summary>
    static EventRun OpenRun(Call call) => Run(call) is var run && run.IsOpenAt(call.Now) ? run : throw new Refusal(StatusCode.EVENT_NOT_OPEN);

    static MissionPass Pass(Call call, EventRun run) => new(call, run.EventId, run.StartAt);

    static EventMainResponse Overview(Call call)
    {
        var run = Run(call);
        return new()
        {
            Rank = new EventRanking(call).Standings(run).Rank,
            RankingState = run.StateAt(call.Now),
            MiniGameInfos = [.. call.Masters.MiniGameMasterTable.All.Where(game => game.EventId == run.EventId)
                .Select(game => new MiniGameInfo { MiniGameId = game.Id, HighScore = new HighScores(call).OfRun(game.Id) })],
        };
    }

    static ReceiveMissionRewardResponse ReceiveMissions(Call call)
    {
        var (run, book) = (OpenRun(call), new MissionBook(call));
        var (rewards, inPresentBox) = book.Receive(call.Read<ReceiveMissionRewardRequest>().MissionIds ?? [], run.EventId);
        // Rise works out the level from the event points held at this moment, so it has to follow
        // Receive: points among the rewards would otherwise not raise the pass yet.
        Pass(call, run).Rise();
        return new() { Missions = book.List(run.EventId), Rewards = rewards, PresentRewards = inPresentBox };
    }

    static EventRankingTopResponse RankingTop(Call call)
    {
        var (run, ranking) = (Run(call), new EventRanking(call));
        // Only owned decorations enter the total. The missing ones join the list with their least
        // effect, so an owned 5 and a missing 2 give a total of 5 beside a list of both.
        var bonuses = EventBonuses.Of(call.Player, call.Masters, run.EventId);
        return new()
        {
            Point = ranking.Points(run),
            Rank = ranking.Standings(run).Rank,
            RankingState = run.StateAt(call.Now),
            TodayGoodCount = new EventFloor(call).CountToday(run.EventId),
            EventDecorationTotalValue = bonuses.Sum(decoration => decoration.EffectValue),
            UserEventDecorations = [.. bonuses, .. EventBonuses.Missing(call.Player, call.Masters, run.EventId)],
        };
    }
}

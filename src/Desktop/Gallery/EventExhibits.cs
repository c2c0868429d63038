using System.Globalization;
using Autofac;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Server.Requests;
using Hidamari.ContentPack.Masters;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Events.Rankings.Board;
using Hidamari.Game.Events.Rankings.Rewards;
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen of an event, with a player who has collected some of the day's good signs.</summary>
/// <param name="day">Counted from the event's beginning at noon.</param>
abstract class EventExhibit(string name, string scene, object? input, double day = 5, int eventId = EventExhibit.Festival) : IExhibit
{
    protected const int Festival = 1;
    const int Signs = 12;

    static readonly TimeSpan japan = TimeSpan.FromHours(9);

    public string Name => name;
    public virtual double Seconds => 1;

    public async Task BuildAsync(GameHost host)
    {
        var began = DateTime.Parse(new EventCalendar(DateOnly.FromDateTime(DateTime.Now)).Noon(eventId, 0), CultureInfo.InvariantCulture);
        var played = Math.Min(day, 5);
        await RunningGame.OpenAsync(host.World, SceneName.Menu, new(began.AddDays(played), japan));
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        if (played > 0) await CollectSignsAsync(services.Resolve<IRequestRunnerManager>());
        OwnPlayer.Wait(TimeSpan.FromDays(day - played));
        await services.Resolve<ISceneController>().GoNextAsync(SceneHistoryBehaviour.Clear, scene, input);
        await Wait.Seconds(1);
        UseAsync(host).Forget();
    }

    static async Task CollectSignsAsync(IRequestRunnerManager requests)
    {
        var signs = await requests.PostAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly.For(Festival));
        OwnPlayer.Wait(TimeSpan.FromMinutes(30));
        await requests.PostAsync<SaveSuddenGoodSignRequest, ApiResponseBase>(Endpoints.SaveSuddenlyGood, new([], Festival, (signs.EventSuddenlyGoodTimeline ?? []).Take(Signs)));
    }

    /// <summary>What a player does while the time until the picture passes.</summary>
    protected virtual Task UseAsync(GameHost host) => Task.CompletedTask;
}

sealed class RankingTopExhibit() : EventExhibit("event-ranking-top", SceneName.EventRankingTop, new EventRankingTopScene.Input { EventId = Festival });

/// <summary>Before the first good sign.</summary>
sealed class RankingNotJoinedExhibit() : EventExhibit("event-ranking-not-joined", SceneName.EventRankingTop, new EventRankingTopScene.Input { EventId = Festival }, day: 0);

/// <summary>In the hour after the end, and when the rewards are there.</summary>
sealed class RankingTotalExhibit() : EventExhibit("event-ranking-total", SceneName.EventRankingTop, new EventRankingTopScene.Input { EventId = Festival }, day: 14.02);
sealed class RankingClosedExhibit() : EventExhibit("event-ranking-closed", SceneName.EventRankingTop, new EventRankingTopScene.Input { EventId = Festival }, day: 14.5);

sealed class EventRankingExhibit() : EventExhibit("event-ranking", SceneName.EventRanking, new EventRankingScene.Input(Festival));
sealed class PastRankingExhibit() : EventExhibit("event-ranking-past", SceneName.EventRanking, new EventRankingScene.Input(Festival, IsHistory: true), day: 0);
sealed class RankingRewardsExhibit() : EventExhibit("event-ranking-rewards", SceneName.EventRankingRewardList, new EventRankingRewardListScene.Input(Festival));
sealed class RankingHistoryExhibit() : EventExhibit("ranking-history", SceneName.EventRankingHistory, null, day: 18);
sealed class RegularRankingExhibit() : EventExhibit("regular-ranking", SceneName.RegularRanking, null);

using System.Globalization;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.ContentPack.Masters;
using Hidamari.Game.Events.Decorations;
using Hidamari.Game.Events.Rankings.Board;
using Hidamari.Game.Events.Rankings.Rewards;
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen of an event, with a player who has collected some good signs and coins on its sixth day.</summary>
/// <param name="day">On which the picture is taken, counted from the event's beginning at noon. Before the sixth the player has collected nothing.</param>
abstract class EventExhibit(string name, string scene, object? input = null, double day = EventExhibit.DayOfSigns, int eventId = EventExhibit.Festival) : ScreenExhibit(name, scene)
{
    protected EventExhibit(string name, ISceneInput input, double day = DayOfSigns, int eventId = Festival) : this(name, input.Scene, input, day, eventId) { }

    protected const int Festival = 1;
    const double DayOfSigns = 5;
    const int Signs = 12;

    static readonly TimeSpan japan = TimeSpan.FromHours(9);

    protected override async Task OpenAsync(World world)
    {
        var began = DateTime.Parse(EventCalendar.Now.Noon(eventId, 0), CultureInfo.InvariantCulture);
        var first = Math.Min(day, DayOfSigns);
        await RunningGame.OpenAsync(world, SceneName.Menu, new(began.AddDays(first), japan));
        var services = RunningGame.Services(world);
        var requests = services.Resolve<IRequestRunnerManager>();
        if (first == DayOfSigns) await CollectSignsAsync(requests);
        OwnPlayer.Wait(TimeSpan.FromDays(day - first));
        // The game learns the time from the next answer.
        await requests.GetAsync<MissionListResponse>(Endpoints.Missions);
        await Wait.NextFrame();
        await RunningGame.GoAsync(world, Scene, InputFor(world));
    }

    async Task CollectSignsAsync(IRequestRunnerManager requests)
    {
        var signs = await requests.PostAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly.For(eventId));
        await requests.PostAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        OwnPlayer.Wait(TimeSpan.FromMinutes(30));
        await requests.PostAsync<ApiResponseBase>(Endpoints.ReceiveLeaveRevenue);
        await requests.PostAsync<SaveSuddenGoodSignRequest, ApiResponseBase>(Endpoints.SaveSuddenlyGood, new([], eventId, (signs.EventSuddenlyGoodTimeline ?? []).Take(Signs)));
    }

    protected virtual object? InputFor(World world) => input;
}

class RankingTopExhibit(string name, double day) : EventExhibit(name, new EventRankingTopScene.Input { EventId = Festival }, day)
{
    public RankingTopExhibit() : this("event-ranking-top", 5) { }
}

sealed class RankingNotJoinedExhibit() : RankingTopExhibit("event-ranking-not-joined", .5);

/// <summary>In the hour after the end, and when the rewards are there.</summary>
sealed class RankingTotalExhibit() : RankingTopExhibit("event-ranking-total", 14.01);
sealed class RankingClosedExhibit() : RankingTopExhibit("event-ranking-closed", 14.5);

sealed class EventRankingExhibit() : EventExhibit("event-ranking", new EventRankingScene.Input(Festival));

/// <summary>Just begun: nobody has any points.</summary>
sealed class NewRankingExhibit() : EventExhibit("event-ranking-new", new EventRankingScene.Input(Festival), day: 0);

/// <summary>Of an event in which the player had no part.</summary>
sealed class PastRankingExhibit() : EventExhibit("event-ranking-past", new EventRankingScene.Input(Festival + 1, IsHistory: true));

sealed class RankingRewardsExhibit() : EventExhibit("event-ranking-rewards", new EventRankingRewardListScene.Input(Festival));
sealed class RankingHistoryExhibit() : EventExhibit("ranking-history", SceneName.EventRankingHistory);
sealed class RegularRankingExhibit() : EventExhibit("regular-ranking", SceneName.RegularRanking);

/// <summary>Most of them are the player's.</summary>
class EventDecorationsExhibit(string name) : EventExhibit(name, SceneName.EventDecorationList)
{
    public EventDecorationsExhibit() : this("event-decorations") { }

    protected override object InputFor(World world)
    {
        RunningGame.Give(world, DecoratingExhibit.Collection(MasterContainer.Instance.Loaded));
        var services = RunningGame.Services(world);
        var all = services.Resolve<EventDecorationFactory>().GetUserEventDecorationAll(Festival, services.Resolve<AppDateTime>().Now);
        EventDecoration[] worth = [.. all.Select((decoration, i) => decoration with { EffectValue = (int)decoration.Decoration.Rarity * 3 + i % 2 })];
        return new EventDecorationListScene.Input(Festival, new(worth.Where(decoration => decoration.IsOwned).Sum(decoration => decoration.EffectValue), worth, 0));
    }
}

/// <summary>The newest first: each tells since when the player has it.</summary>
sealed class NewestDecorationsExhibit() : EventDecorationsExhibit("event-decorations-newest")
{
    protected override async Task UseAsync(GameHost host)
    {
        for (var i = 0; i < 2; i++) await TapAsync(host, host.World.Scenes.Find<EventDecorationListView>()!.SortButton.Object);
    }
}

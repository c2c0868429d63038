/*
 * Lets event screens be opened by themselves for testing. The base class finds the event open now
 * and passes its id to the function given by the subclass, which wraps it in that screen's input.
 * The subclasses hold nothing but a scene name and that function.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Events.Decorations;
using Hidamari.Game.Events.Helps;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Passes;
using Hidamari.Game.Events.Rankings.Board;
using Hidamari.Game.Events.Rankings.Rewards;
using Hidamari.Game.Events.Rankings.Top;

namespace Hidamari.Game.Events;

/// <summary>Opens a screen alone, for the event that goes on now.</summary>
abstract class EventSceneTester(string scene, Func<int, object> inputFor) : AppSceneTester
{
    public override string SceneName => scene;

    /// <summary>
    /// With no open event the id is 0, and the screen is still given an input.
    /// </summary>
    public override Task<object?> PrepareSceneData(ILifetimeScope services) =>
        Task.FromResult<object?>(inputFor(services.Resolve<EventFactory>().GetOpenEvent(services.Resolve<AppDateTime>().Now)?.EventId ?? 0));
}

/// <summary>
/// The scene names are written with their namespace, because inside these classes a bare SceneName
/// means the inherited string property.
/// </summary>
sealed class EventMainSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventMain, id => new EventMainScene.Input { EventId = id });
sealed class EventMissionPassSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventMissionPass, id => new EventMissionPassScene.Input { EventId = id });
sealed class EventHelpSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventHelp, id => new EventHelpScene.Input(id));
sealed class EventRankingTopSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventRankingTop, id => new EventRankingTopScene.Input { EventId = id });
sealed class EventRankingSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventRanking, id => new EventRankingScene.Input(id));
sealed class EventRankingRewardListSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventRankingRewardList, id => new EventRankingRewardListScene.Input(id));
/// <summary>
/// Only the id is given, so the screen requests the decoration info itself.
/// </summary>
sealed class EventDecorationListSceneTester() : EventSceneTester(Client.Screens.Navigation.SceneName.EventDecorationList, id => new EventDecorationListScene.Input(id));

/*
 * Plays two rare routes through a festival on a whole running game. The constructor enters the
 * festival before each test, since xUnit makes a new instance for each, and Dispose ends the game.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Passes;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.Events;

/// <summary>Ways of a festival that are taken seldom.</summary>
[Trait("speed", "slow")]
public sealed class FestivalWaysTests : IDisposable
{
    readonly PlayedGame game = new();

    public FestivalWaysTests() => game.EnterFestival();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_mission_that_asks_for_a_game_leads_to_the_games_of_its_festival()
    {
        OpenHub();
        game.Click("event_common@event_mission_pass");
        game.Arrive(SceneName.EventMissionPass);
        var pass = game.Player.Host.World.Scenes.Find<EventMissionPassView>()!.Model;
        // The handler takes an index into Missions. FindIndex gives -1 when no mission asks for a
        // mini game, so the festival's data must hold one.
        pass.OnClickReceiveMissionButton(Array.FindIndex(pass.Missions, mission => mission.AchieveType == MissionAchieveType.MiniGame));
        game.Arrive(SceneName.EventMain);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_link_to_an_event_that_nobody_knows_is_answered_in_words_and_the_player_goes_on()
    {
        game.Get<ISceneController>().GoNext(SceneHistoryBehaviour.Clear, new EventMainScene.Input { EventId = 99 });
        // The unknown id brings up something to close, and OpenHub's click on the notice must wait
        // until that is gone.
        game.Click("Close");
        game.Player.Pass(1);
        OpenHub();
    }

    void OpenHub()
    {
        game.Click("notice@event");
        game.Arrive(SceneName.EventMain);
    }
}

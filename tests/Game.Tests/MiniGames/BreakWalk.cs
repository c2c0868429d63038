using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Input;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Game.Tests.MiniGames;

/// <summary>A player who is called away in the middle of a game.</summary>
[Trait("speed", "slow")]
public sealed class BreakWalk : IDisposable
{
    readonly PlayedGame game = new();

    public BreakWalk() => game.Enter();

    public void Dispose() => game.Dispose();

    static string Screen => SceneManager.Instance.CurrentSceneName;

    string Score => game.Player.Read("Counter");

    void Start(string card, string screen)
    {
        game.Click("mini_game_select@title");
        game.Until(() => Screen == SceneName.MiniGameSelect, "choosing a game");
        game.Click(card);
        game.Click("common@ok_button");
        game.Until(() => Screen == screen, "in the game");
    }

    void TakeBreak()
    {
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.CanClick("Close"), "asked");
    }

    [Fact]
    public void A_run_stands_still_during_a_break_and_goes_on_or_ends_as_the_player_likes()
    {
        Start("CatRun", SceneName.CatRun);
        game.Until(() => Score.StartsWith('5'), "running");

        TakeBreak();
        var score = Score;
        game.Player.Pass(20);
        Assert.Equal(score, Score);

        game.Click("Close");
        game.Until(() => Score != score, "running on");
        game.Player.Pass(.5);   // the key rests for a moment after a dialog

        TakeBreak();
        game.Click("OK");
        game.Until(() => Screen == SceneName.MiniGameSelect, "back at the games");
        Assert.DoesNotContain("/mini-game/result", game.TakePaths());
        Assert.Empty(game.Errors);
    }

    /// <summary>The run is over, but the cat has still to fall.</summary>
    void TakeBreakWhileFalling()
    {
        Start("Tower", SceneName.Tower);
        var cat = game.Player.Host.World.Scenes.Find<ClimberView>()!.Object.Find("Rig")!;
        game.Until(() => cat.Transform.LocalPosition.X != 0, "pushed off the tower");
        TakeBreak();
    }

    [Fact]
    public void Nobody_is_kept_by_a_cat_that_falls()
    {
        TakeBreakWhileFalling();
        game.Click("OK");
        game.Until(() => Screen == SceneName.MiniGameSelect, "back at the games");
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_run_that_ends_during_a_break_shows_its_result_afterwards()
    {
        TakeBreakWhileFalling();
        game.Player.Pass(10);
        Assert.DoesNotContain("/mini-game/result", game.TakePaths());

        game.Click("Close");
        game.Until(() => game.Player.Sees("Tap to Continue"), "told the result");
        Assert.Contains("/mini-game/result", game.TakePaths());
        Assert.Empty(game.Errors);
    }
}

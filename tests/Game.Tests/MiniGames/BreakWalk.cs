/*
 * Interrupts three mini games with Escape, on a game that the constructor has already entered.
 * Start leads from the restaurant into a game, and TakeBreak asks for a pause in the middle of
 * one. Once a game is decided Escape must no longer stop it, which AssertCounts checks for the
 * tower and the cooking.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Input;
using Hidamari.Game.MiniGames.Cooking;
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

    /// <summary>
    /// Read from the screen at each use, so a value to compare with must be kept in a local first.
    /// </summary>
    string Score => game.Player.Read("Counter");

    void Start(string card, string screen)
    {
        game.Click("mini_game_select@title");
        game.Until(() => Screen == SceneName.MiniGameSelect, "choosing a game");
        game.Click(card);
        game.Click("minigame_help_dialog@play_button");
        game.Until(() => Screen == screen, "in the game");
    }

    /// <summary>
    /// Returns only when Quit can be clicked, not merely seen, so the caller may answer at once.
    /// </summary>
    void TakeBreak()
    {
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.CanClick("Quit"), "asked");
    }

    [Fact]
    public void A_run_stands_still_during_a_break_and_goes_on_or_ends_as_the_player_likes()
    {
        Start("CatRun", SceneName.CatRun);
        // Waits for a score that begins with 5, so the run is well under way before the break.
        game.Until(() => Score.StartsWith('5'), "running");

        TakeBreak();
        var score = Score;
        // Long enough for the score to move if the run had not stopped.
        game.Player.Pass(20);
        Assert.Equal(score, Score);

        game.Click("Keep Playing");
        game.Until(() => Score != score, "running on");
        game.Player.Pass(.5);   // the key rests for a moment after a dialog

        TakeBreak();
        game.Click("Quit");
        game.Until(() => Screen == SceneName.MiniGameSelect, "back at the games");
        // A run that was given up must send no result.
        Assert.DoesNotContain("/mini-game/result", game.TakePaths());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void No_break_is_taken_once_the_run_is_over_and_its_score_counts()
    {
        Start("Tower", SceneName.Tower);
        // The rig moves sideways only when the cat is pushed off, which marks the end of the run
        // before any result is shown.
        var cat = game.Player.Host.World.Scenes.Find<ClimberView>()!.Object.Find("Rig")!;
        game.Until(() => cat.Transform.LocalPosition.X != 0, "pushed off the tower");
        AssertCounts();
    }

    [Fact]
    public void No_break_is_taken_after_the_last_tap_at_the_cooking()
    {
        Start("Cooking", SceneName.Cooking);
        var view = game.Player.Host.World.Scenes.Find<CookingView>()!;
        // One tap for each step, and only once the button is available, as the last tap has to end
        // the game.
        foreach (var _ in view.Steps)
        {
            game.Until(() => view.TapButton.IsAvailable, "asked to tap");
            MiniGamePlayers.Tap(game.Player.Host);
            game.Player.Pass(.2);
        }
        AssertCounts();
    }

    /// <summary>
    /// Call it when the game is decided but its result is not yet shown. Escape must then open no
    /// break: the result appears and is sent.
    /// </summary>
    void AssertCounts()
    {
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.Sees("Tap to Continue"), "told the result");
        Assert.Contains("/mini-game/result", game.TakePaths());
        Assert.Empty(game.Errors);
    }
}

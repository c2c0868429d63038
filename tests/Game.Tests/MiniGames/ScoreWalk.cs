/*
 * Walks through the four mini-games in one sitting, entering from the restaurant as a person
 * would. The scripted players are set going once, before any game is open, and serve the whole
 * walk. For each card the loop opens the game, waits in IsBack until the selection scene returns,
 * and compares the score seen on the way with the one on the card.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Input;
using Hidamari.Game.MiniGames.Entry;

namespace Hidamari.Game.Tests.MiniGames;

/// <summary>A player who is good at games, from the restaurant and back.</summary>
[Trait("speed", "slow")]
public sealed class ScoreWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_game_leads_back_to_its_card_with_the_new_score_and_from_there_to_the_restaurant()
    {
        game.Enter();
        var host = game.Player.Host;
        MiniGamePlayers.SolvePuzzle(host);
        MiniGamePlayers.ClimbTower(host, 5);
        MiniGamePlayers.RunDelivery(host, 12);
        MiniGamePlayers.CookBowl(host);

        game.Click("mini_game_select@title");
        game.Arrive(SceneName.MiniGameSelect);
        foreach (var (card, scene) in new[] { ("Puzzle", SceneName.Puzzle), ("CatRun", SceneName.CatRun), ("Tower", SceneName.Tower), ("Cooking", SceneName.Cooking) })
        {
            game.Click(card);
            if (scene == SceneName.Puzzle) ChoosePicture();
            // Nobody has played it before.
            game.Click("minigame_help_dialog@play_button");
            game.Arrive(scene);
            // Starts empty for each game, so a score left from the one before cannot pass for this
            // one.
            var score = "";
            game.Until(() => IsBack(ref score), "back at the games", longest: 200);
            game.Player.Pass(1);
            // At least one digit must not be zero: an empty text or "0" fails, "10" passes.
            Assert.Matches("[1-9]", score);
            Assert.Contains(score, Best(card), StringComparison.Ordinal);
        }
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.MainFieldScene);
        Assert.Empty(game.Errors);
    }

    string Best(string card) => game.Player.Host.World.Scenes.All<MiniGameCard>().Single(shown => shown.Object.Name == card).HighScoreText.Text;

    void ChoosePicture()
    {
        game.Until(() => game.Player.Sees("PuzzleStageSelectDialog"), "asked which picture");
        game.Player.Pass(1);
        game.Player.ClickAt(new(270, 600));
    }

    /// <summary>Reads the result on the way.</summary>
    bool IsBack(ref string score)
    {
        // Runs again and again while waiting, so the last reading before the scene changes is the
        // one that stays.
        if (game.Player.Sees("Card/Score")) score = game.Player.Read("Card/Score");
        if (game.Player.Sees("Tap to Continue")) game.Player.ClickAt(new(270, 500));
        return SceneManager.Instance.CurrentSceneName == SceneName.MiniGameSelect;
    }
}

/*
 * Opens mini-game scenes directly in a simulated host and lets scripted players work on them. A
 * test first runs the world until RunningGame.OpenAsync is done, since the views it then looks up
 * belong to the open scene. MiniGamePlayers does the playing, while a Driver lets time pass, reads
 * the screen and clicks. Hosts are made anew per test or round, so no progress carries over.
 */
using System.Numerics;
using Autofac;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui;
using Hidamari.Game.MiniGames.Delivery;
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.MiniGames.Puzzle;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.MiniGames;

/// <summary>Players who are good at games, through the same input as a person.</summary>
public sealed class MiniGameTests : IClassFixture<ProjectFolder>
{
    [Fact, Trait("speed", "slow")]
    public void The_street_can_be_survived_whatever_stands_on_it()
    {
        for (var minute = 0; minute < 20; minute++)
        {
            // Each start has its own luck.
            using var host = new GameHost(start: SimulatedMachine.Noon.AddMinutes(minute));
            host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.CatRun));
            MiniGamePlayers.RunDelivery(host, 120);
            var model = host.World.Scenes.Find<DeliveryView>()!.Model;
            // Ends at a crash or once more than 120 seconds were played, whichever comes first;
            // the limit of 150 leaves room for time that is not play.
            new Driver(host).WaitUntil(() => model.Runner.IsCrashed || model.PlaySeconds > 120, "for the end", 150);
            Assert.False(model.Runner.IsCrashed, $"The street of minute {minute} ended after {model.PlaySeconds:0} s.");
        }
    }

    [Theory]
    [InlineData(SceneName.Puzzle, MiniGameType.Puzzle, 1400)]
    [InlineData(SceneName.Tower, MiniGameType.Tower, 30)]
    [InlineData(SceneName.CatRun, MiniGameType.CatRun, 100)]
    [InlineData(SceneName.Cooking, MiniGameType.Cooking, 300)]
    public void What_a_run_earns_is_shown_stored_and_on_its_card(string scene, MiniGameType type, int least)
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, scene));
        // All four players are set going whichever scene the row opens, so one body serves the
        // four rows.
        MiniGamePlayers.SolvePuzzle(host);
        MiniGamePlayers.ClimbTower(host, 31);
        MiniGamePlayers.RunDelivery(host, 12);
        MiniGamePlayers.CookBowl(host);

        var (player, shown) = (new Driver(host), "");
        // This condition also acts: it keeps the last score it saw and taps the result away.
        // Reading comes before tapping, because the card is lost once the selection scene is back.
        player.WaitUntil(() =>
        {
            if (player.Sees("Card/Score")) shown = player.Read("Card/Score");
            if (player.Texts.Contains("Tap to Continue")) player.ClickAt(new(270, 500));
            return SceneManager.Instance.CurrentSceneName == SceneName.MiniGameSelect;
        }, "for the way back", 150);
        player.WaitFor($"{type}");

        // Group separators are accepted, so "1,400" becomes 1400. If no card was ever seen the
        // text is still empty and parsing throws.
        var score = int.Parse(shown, System.Globalization.NumberStyles.Number, System.Globalization.CultureInfo.InvariantCulture);
        Assert.True(score >= least, $"{score}");
        Assert.Equal(score, host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container.Resolve<UserData>().UserMiniGames.Values.Single().HighScore);
        Assert.Contains(shown, host.World.Scenes.All<MiniGameCard>().Single(card => card.Object.Name == $"{type}").HighScoreText.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_piece_in_hand_goes_back_when_the_player_is_called_away_and_can_be_taken_again()
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.Puzzle));
        var (player, puzzle) = (new Driver(host), host.World.Scenes.Find<PuzzleView>()!);
        player.WaitFor("00:01");

        var piece = puzzle.StockArea.GetBelow<PieceView>()!;
        var tray = piece.Object.Parent;
        var from = puzzle.Board.GetAbove<Canvas>()!.ToWindow(new(piece.Transform.Position.X, piece.Transform.Position.Y));
        // Heights count from the starting point, not from the step before, so the finger ends 300
        // away from it.
        foreach (var (action, height) in new[] { (PointerAction.Down, 0), (PointerAction.Move, 30), (PointerAction.Move, 90), (PointerAction.Move, 300) })
        {
            host.Input.Add(new InputEvent.Pointer(0, action, from + new Vector2(0, height)));
            player.Pass(.05);
        }
        Assert.NotSame(tray, piece.Object.Parent);
        host.World.TellFocusLost();
        player.WaitUntil(() => player.CanClick("Close"), "to be asked");
        player.Pass(.5);
        // The finger is still down here, so it is the loss of focus that brought the piece back
        // and not the Up event below.
        Assert.Same(tray, piece.Object.Parent);
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, from));
        player.Click("Close");

        MiniGamePlayers.SolvePuzzle(host);
        player.WaitFor("Tap to Continue", 60);
    }
}

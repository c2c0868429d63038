/*
 * Declares the exhibits of the mini-games: their list and dialogs, and runs of the games
 * themselves. A played exhibit opens its scene and then calls a method of MiniGamePlayers, which
 * only registers a callback for each frame and returns. The build is thus over before play begins,
 * and the game is played while time is skipped towards each picture. The picture times depend on
 * the pace of those players, so a change to one may need a change to the other.
 */
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.MiniGames.Puzzle;
using Hidamari.Client.Screens.Dialogs;

namespace Hidamari.Desktop.Gallery;

sealed class MiniGameListExhibit() : ScreenExhibit("mini-games", SceneName.MiniGameSelect);

sealed class PuzzleStagesExhibit() : DialogExhibit("puzzle-stages")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new PuzzleStageSelectDialog.Input(1));
}

sealed class MiniGameHelpExhibit() : DialogExhibit("mini-game-help")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new MiniGameHelpDialog.Input([1, 2, 3, 4]));
}

sealed class FirstGameHelpExhibit() : DialogExhibit("mini-game-help-first")
{
    /// <summary>
    /// The dialog of the exhibit above, with a single entry and marked as shown before a game.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new MiniGameHelpDialog.Input([1], IsBeforeGame: true));
}

/// <summary>A tower grows until nobody jumps any more.</summary>
abstract class TowerExhibit(string name, int steamers, double seconds, params double[] later) : IExhibit
{
    public string Name => name;
    public double Seconds => seconds;
    public double[] LaterSeconds => later;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Tower);
        // The number is how many jumps are made; after them the tower gets no more input.
        MiniGamePlayers.ClimbTower(host, steamers);
    }
}

/// <summary>
/// Nine jumps and three pictures, the first at 9.3 seconds. The high tower gives no later times, so
/// its array is empty and it gets one picture.
/// </summary>
sealed class LowTowerExhibit() : TowerExhibit("tower", 9, 9.3, 15.5, 19);

/// <summary>Up among the stars.</summary>
sealed class HighTowerExhibit() : TowerExhibit("tower-high", 60, 38);

sealed class PuzzleExhibit : IExhibit
{
    public string Name => "puzzle";
    public double Seconds => 6;
    public double[] LaterSeconds => [6.2, 6.4, 11.5, 13, 15, 17];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Puzzle);
        MiniGamePlayers.SolvePuzzle(host);
    }
}

sealed class DeliveryExhibit : IExhibit
{
    public string Name => "delivery";
    public double Seconds => 3.5;
    public double[] LaterSeconds => [8, 20, 26];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.CatRun);
        // After 15 played seconds the jumping stops, and the runner meets whatever comes next
        // without help.
        MiniGamePlayers.RunDelivery(host, 15);
    }
}

sealed class CookingExhibit : IExhibit
{
    public string Name => "cooking";
    public double Seconds => 4;
    public double[] LaterSeconds => [7, 10, 13, 20];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Cooking);
        // The first tap comes after twice the pause, at 5 seconds. The picture at 4 therefore
        // shows the game before any tap, and the one at 7 follows a single tap.
        MiniGamePlayers.TapNowAndThen(host, 2.5);
    }
}

/// <summary>From the restaurant to the list, into the tower, out of its break, and back to the restaurant.</summary>
sealed class MiniGameWalkExhibit : IExhibit
{
    public string Name => "mini-games-walk";
    public double Seconds => 4;
    public double[] LaterSeconds => [9, 13, 21, 27];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        // Each picture waits for the taps that lead to it: 4 for the one at 2, 9 for those at 6
        // and 7.4, 13 for 10, 21 for 17 and 27 for 22. The places are fixed, so moving one of
        // these buttons on its screen breaks the rest of the walk.
        MiniGamePlayers.TapInTurn(host, (2, 976, 282), (6, 270, 1300), (7.4, 540, 1110), (10, 1002, 82), (17, 780, 1130), (22, 78, 82));
    }
}

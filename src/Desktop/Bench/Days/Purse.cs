/*
 * Takes a snapshot of the coins in the header, in the user data and in the server's records, so
 * that a caller who takes it again and again can tell when all three agree and nothing plays or
 * loads.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TurnChange;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>The player's coins as three know them.</summary>
readonly record struct Purse(decimal Shown, decimal Known, decimal Written, string Business)
{
    /// <summary>Something plays or waits for an answer.</summary>
    public bool IsBusy => Business.Length > 0;

    public bool IsSettled => !IsBusy && Shown == Known && Known == Written;

    /// <summary>
    /// The first match names the business: the turn of the day, then the level, then the loader. An
    /// empty text means idle.
    /// </summary>
    public static Purse Of(SimulatedGame game) => new(
        game.Get<HeaderModel>().Coin.CurrentValue, game.Get<UserData>().Coin.CurrentValue, new ServerBooks(game.Records).Coins,
        game.Get<TurnChangeAnimator>().IsPlaying ? "the turn of the day plays" : game.Get<IndicatorAnimator>().IsPlaying ? "a new level is celebrated" : game.Get<LoaderModel>().IsVisible.CurrentValue ? "an answer is awaited" : "");

    public override string ToString() => $"the purse shows {Shown}, the game knows {Known}, the server has written down {Written}" + (IsBusy ? $" ({Business})" : "");
}

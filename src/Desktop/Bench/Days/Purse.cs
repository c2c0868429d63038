using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TurnChange;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>The player's coins as three know them.</summary>
readonly record struct Purse(decimal Shown, decimal Known, decimal Written, bool IsBusy)
{
    public bool IsSettled => !IsBusy && Shown == Known && Known == Written;

    public static Purse Of(SimulatedGame game) => new(
        game.Get<HeaderModel>().Coin.CurrentValue, game.Get<UserData>().Coin.CurrentValue, new ServerBooks(game.Records).Coins,
        game.Get<TurnChangeAnimator>().IsPlaying || game.Get<IndicatorAnimator>().IsPlaying || game.Get<LoaderModel>().IsVisible.CurrentValue);

    public override string ToString() => $"the purse shows {Shown}, the game knows {Known}, the server has written down {Written}" + (IsBusy ? " (something plays or waits for an answer)" : "");
}

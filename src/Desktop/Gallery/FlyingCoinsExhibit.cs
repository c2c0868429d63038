using Hidamari.Client.Screens.Base;
using Hidamari.Game.Hud.Header;

namespace Hidamari.Desktop.Gallery;

/// <summary>The earnings of a day on their way into the purse.</summary>
sealed class FlyingCoinsExhibit : IExhibit
{
    public string Name => "flying-coins";
    public double Seconds => 2.3;

    public async Task BuildAsync(GameHost host)
    {
        await EmptyScreen.OpenAsync(host.World, new() { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight });
        host.World.Scenes.Find<HeaderAnimator>()!.PlayCoinGetAnimation(CoinGetAnimationType.CoinGetDouble, null);
    }
}

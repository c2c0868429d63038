using Hidamari.Engine.Frames;
using Hidamari.Engine.Text;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.Game.RestaurantScreen;

/// <summary>An amount behind a coin that is as large as its letters. The label's style needs <see cref="Pictures"/>.</summary>
static class CoinText
{
    public static InlinePictures Pictures => World.Current.Content.Sprite(Sprites.Coin) is { } coin ? new(coin) : new();

    public static string Of(string amount) => "<sprite=0><space=12>" + amount;
}

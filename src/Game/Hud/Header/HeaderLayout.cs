/*
 * Builds the header's object tree and hands the parts to the components that drive them. The
 * contents start below the right anchor, and the centre anchor stays empty until HeaderView moves
 * them there. The coin icon is the target of the flying coins, and the animator on the coin number
 * is shared with their HeaderAnimator, so a flight that ends makes this number hop.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Hud.Header;

static class HeaderLayout
{
    const float Width = 314, Height = 62, Step = 78;

    public static SceneObject Build()
    {
        Label coins = new("", TextLook.Title(33) with { Horizontal = HorizontalAlignment.Right }), gems = new("", coins.Style), exact = new("", TextLook.Title(33));
        var counter = FlyingCoins.Counter();
        SceneObject coinIcon = Icon(Sprites.Coin), coinNumber = Number(coins);
        // The animator must sit on the number itself, since its hop scales the object that carries
        // it.
        coinNumber.Add(counter);
        var help = new RoundButton(Sprites.SmallHelp, Place.Right(30, 0, 42, 42));
        help.Object.Name = "CoinHelp";
        var detail = new SurfaceButton(Sprites.Pill, Place.Center(0, 0, Width, Height)) { coinIcon, coinNumber, help };
        detail.Object.Name = "Coins";
        // Hangs under the gems: their lower edge is 78 below that of the contents and the popup's
        // upper edge 134 - 38 = 96, which leaves 18. The pivot on the upper edge makes it grow
        // downwards.
        var popup = new SceneObject("Exact", Place.Bottom(0, -134, 330, 76).WithPivot(.5f, 1)) { new Skin(Sprites.Pill), Icon(Sprites.Coin), new SceneObject("Number", Place.Fill(64, 0, 24)) { exact } };
        var detailView = new HeaderCoinDetailView { CoinDetailText = exact, CoinDetailRoot = popup, CoinDetailButton = detail };
        var contents = new SceneObject("Contents", Place.Center(0, 0, Width, Height))
        {
            detailView, new SceneObject("Gems", Place.Center(0, Step, Width, Height)) { new Skin(Sprites.Pill), Icon(Sprites.Gem), Number(gems) }, detail, popup,
        };
        SceneObject right = new("Right", Place.TopRight(181, 59, Width, Height)) { contents }, center = new("Center", Place.Top(0, 59, Width, Height));
        var purse = new SceneObject("Purse", Place.Fill())
        {
            new HeaderView
            {
                CoinText = coins, GemText = gems, Contents = contents, AlignmentRight = right, AlignmentCenter = center, CoinDetailView = detailView, CoinHelpButton = help,
            },
            right, center,
        };
        purse.Active = false;   // nothing is known of it while the game starts
        // The flight stands beside the purse, not in it, so hiding the purse doesn't switch off
        // the flying coins.
        return new SceneObject("Header", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Bars + 1 },
            purse,
            FlyingCoins.Build((RectTransform)coinIcon.Transform, counter),
        };
    }

    static SceneObject Icon(string sprite) => new("Icon", Place.Left(34, 0, 54, 54)) { Pictures.Of(sprite) };
    /// <summary>
    /// The icon covers 7 to 61, so the text begins at 62; the 58 on the right keep clear of the
    /// help button, which reaches 51 in from that edge.
    /// </summary>
    static SceneObject Number(Label text) => new("Number", Place.Fill(62, 0, 58).WithPivot(.8f, .5f)) { text };
}

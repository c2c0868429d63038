/*
 * Builds the object tree of the header: a pill with the coins, one with the gems, and a popup for
 * the exact number of coins. Build creates the labels and buttons first, because several are
 * needed twice: in the tree, and in HeaderView or HeaderCoinDetailView, which fill and drive them.
 * The coin icon and the counter's animator also go to FlyingCoins.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.Game.Ui.Header;

static class HeaderLayout
{
    /// <summary>
    /// Size of one pill, and the distance between the two: a step of 78 with a height of 62 leaves
    /// a gap of 16.
    /// </summary>
    const float Width = 314, Height = 62, Step = 78;

    static readonly TextStyle numberStyle = new()
    {
        Font = FontFamilies.ExtraBold, Size = 33, SmallestSize = 24, Wraps = false, Horizontal = HorizontalAlignment.Right, Paint = new(Color.Hex("#5b3a36")),
    };

    /// <summary>
    /// A short bounce of the coin number: up to 1.28, a little below 1, up to 1.06 and back to 1
    /// after half a second.
    /// </summary>
    static readonly AnimatorPlan counting = AnimatorPlan.Of(new("Rest"), new("CoinValueChange", new Clip("CoinValueChange", .5f)
    {
        ClipTrack.Scale("", (0, 1), (.1f, 1.28f), (.24f, .96f), (.34f, 1.06f), (.5f, 1)),
    }));

    public static SceneObject Build()
    {
        Label coins = new("", numberStyle), gems = new("", numberStyle), exact = new("", numberStyle with { Horizontal = HorizontalAlignment.Center });
        var counter = new Animator { Plan = counting };
        var coinIcon = Icon(Sprites.Coin);
        // The whole coin pill is a button, with ground, icon and number as its look.
        PictureButton help = Plus("CoinHelp"), addGems = Plus("AddGems"), detail = new("Coins", Place.Center(0, 0, Width, Height), Ground(), coinIcon, Number(coins, counter));
        // The pivot at the top edge keeps that edge in place if the popup is scaled or changes its
        // height.
        var popup = new SceneObject("Exact", Place.Bottom(0, -134, 330, 76).WithPivot(.5f, 1))
        {
            Ground(),
            new SceneObject("Number", Place.Fill(24, 0, 24, 0)) { exact },
        };
        var detailView = new HeaderCoinDetailView { CoinDetailText = exact, CoinDetailRoot = popup, CoinDetailButton = detail };
        // Added to the button's object and not to its look, so the help sign is a control of its
        // own on the coin pill.
        detail.Object.Add(help);
        var contents = new SceneObject("Contents", Place.Center(0, 0, Width, Height))
        {
            detailView, new SceneObject("Gems", Place.Center(0, Step, Width, Height)) { Ground(), Icon(Sprites.Gem), Number(gems), addGems }, detail, popup,
        };
        // Two places of equal size, of which only the right one holds the contents at first. As
        // the contents are centred in their parent, they fit either one without new numbers.
        SceneObject right = new("Right", Place.TopRight(181, 59, Width, Height)) { contents }, center = new("Center", Place.Top(0, 59, Width, Height));
        return new SceneObject("Header", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Bars + 1 },
            new SceneObject("Purse", Place.Fill())
            {
                new HeaderView
                {
                    CoinText = coins, GemText = gems, Contents = contents, AlignmentRight = right, AlignmentCenter = center, CoinDetailView = detailView, CoinHelpButton = help,
                    AddGemsButton = addGems,
                },
                right, center,
            },
            FlyingCoins.Build((RectTransform)coinIcon.Transform, counter),
        };
    }

    static SceneObject Ground() => new("Ground", Place.Fill()) { new Skin(Sprites.Pill) };

    static SceneObject Number(Label text, Animator? animator = null)
    {
        // The insets leave 314 - 62 - 58 = 194 for the digits, between the icon on the left and
        // the plus on the right. The pivot at .8 makes the bounce grow from near the right-aligned
        // digits.
        var number = new SceneObject("Number", Place.Fill(62, 0, 58, 0).WithPivot(.8f, .5f)) { text };
        if (animator != null) number.Add(animator);
        return number;
    }

    /// <summary>Easier to hit than it looks.</summary>
    static PictureButton Plus(string name) => new(name, Place.Right(30, 0, 62, 62), new SceneObject("Sign", Place.Center(42, 42)) { new Skin(Sprites.AddFunds) { TakesTouches = false } });

    static SceneObject Icon(string sprite) => new("Icon", Place.Left(34, 0, 54, 54)) { Pictures.Of(sprite) };
}

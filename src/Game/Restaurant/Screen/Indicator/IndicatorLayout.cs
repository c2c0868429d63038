/*
 * Builds the restaurant's card as a tree of scene objects and returns it with the view that drives
 * it. Labels, bars and the dial are made first, because the same instances go both into the tree,
 * where they are drawn, and into IndicatorView or DayDial, which change them later. The alert clip
 * reaches its targets by object name, so names in the tree matter as much as the references.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.Indicator;

/// <summary>The restaurant's card: level and the way to the next one, name, what the day brought, and its clock.</summary>
static class IndicatorLayout
{
    static readonly Color ink = Color.Hex("#5b3a36"), second = Color.Hex("#9a7a70"), levelInk = Color.Hex("#8a4f1f"), rule = Color.Hex("#efe2d2");

    public static (SceneObject Card, IndicatorView View) Build()
    {
        // The number labels start empty: IndicatorView fills them once it subscribes, and DayDial
        // writes the time and the mode.
        Label level = new("", Number(44) with { Paint = new(levelInk), SmallestSize = 24 });
        Label coin = new("", Number(29) with { Horizontal = HorizontalAlignment.Left }), like = new("", Number(29) with { Horizontal = HorizontalAlignment.Left });
        Label time = new("", Number(26)), mode = new("", Number(23) with { Paint = new(second), SmallestSize = 16 });
        Image levelBar = Pictures.Of(Sprites.GaugeFill), timeBar = Pictures.Of(Sprites.Dial);
        // Only a filled image is cut off by FillAmount, through which IndicatorView shows both the
        // way to the next level and the time.
        levelBar.Kind = timeBar.Kind = ImageKind.Filled;
        SceneObject sun = Standing.At(Sprites.Sun, 0, 0, .7f), moon = Standing.At(Sprites.Moon, 0, 0, .8f);
        // One transform in two roles: DayDial moves it along the arc, and the "Hand" object below
        // is built on it, so sun and moon travel together and the view merely picks which is seen.
        var hand = Place.Center(0, 0, 0, 0);
        var dial = new DayDial { Hand = hand, Time = time, Mode = mode };
        // IndicatorView starts the alert by this state name, so it must stay equal to the constant
        // there. "Calm" has no clip and moves nothing.
        Animator animator = new() { Plan = AnimatorPlan.Of(new("Calm"), new("TurnChangeAlert", Alert())) };
        var group = new CanvasGroup();
        // Fills the card, so its pictures count from the card's middle while the labels count from
        // the top left. The coin at 41 below the middle of a card 156 high is at 78 + 41 = 119,
        // the height given to its label.
        SceneObject sales = new("Sales", Place.Fill())
        {
            Standing.At(Sprites.Coin, -126, 41, .44f), new SceneObject("Coin", Place.TopLeft(238, 119, 100, 40)) { coin },
            Standing.At(Sprites.Thumb, 23, 40, .42f), new SceneObject("Like", Place.TopLeft(379, 119, 76, 40)) { like },
        };
        // Takes the same strip as the sales, at 119, so the two must not be active together;
        // IndicatorView.UpdateIcon switches them.
        SceneObject resting = new("Resting", Place.TopLeft(263, 119, 226, 40))
        {
            new Label(SceneText.MainScreen.Resting.ToText(), Number(25) with { Horizontal = HorizontalAlignment.Left, Paint = new(second), SmallestSize = 16 }),
        };
        var view = new IndicatorView
        {
            DayIcon = sun, NightIcon = moon, Sales = sales, Resting = resting, LevelText = level, CoinText = coin, LikeText = like, LevelGaugeBar = levelBar, TimeGaugeBar = timeBar, Dial = dial, Animator = animator, CanvasGroup = group,
        };
        // Negative insets let the ground reach past the card by the sprite's own margin, so that
        // the margin does not eat into the space the content is placed in.
        var margin = Sprites.Margin(Sprites.Card);
        // The clip's paths start at this object: "" scales the whole card and "Dial/Hand" the sun
        // or moon. Renaming either child, or putting something between them, cuts the second track
        // off.
        return (new SceneObject("Indicator", Place.TopLeft(318, 106, 588, 156))
        {
            view, animator, group, new TouchArea(),
            new SceneObject("Ground", Place.Fill(-margin, -margin, -margin, -margin)) { Pictures.Of(Sprites.Card) },
            new SceneObject("Star", Place.TopLeft(74, 72, 0, 0))
            {
                Standing.At(Sprites.LargeStar, 0, 0, .94f),
                new SceneObject("Level", Place.Center(0, 4, 74, 60)) { level },
            },
            new SceneObject("StoreName", Place.TopLeft(263, 43, 226, 44))
            {
                new Label(SceneText.MainScreen.StoreName.ToText(), Number(35) with { Horizontal = HorizontalAlignment.Left, SmallestSize = 24 }),
            },
            new SceneObject("LevelGauge", Place.TopLeft(263, 78, 226, 18)) { Pictures.Of(Sprites.Gauge), new SceneObject("Fill", Place.Fill()) { levelBar } },
            sales, resting,
            new SceneObject("Rule", Place.TopLeft(402, 78, 3, 104)) { new Image(rule) { TakesTouches = false } },
            new SceneObject("Dial", Place.TopLeft(494, 104, 0, 0))
            {
                dial,
                new SceneObject("TimeGauge", Place.Center(0, -31, 144, 82)) { Pictures.Of(Sprites.Dial, Color.White.WithAlpha(.35f)), new SceneObject("Fill", Place.Fill()) { timeBar } },
                new SceneObject("Hand", hand) { sun, moon },
                new SceneObject("Time", Place.Center(0, -15, 100, 40)) { time },
                new SceneObject("Mode", Place.Center(0, 22, 160, 32)) { mode },
            },
        }, view);
    }

    /// <summary>
    /// The labels of the card all start from this style and override what differs through with, so
    /// a change here reaches each one that does not set the value itself.
    /// </summary>
    static TextStyle Number(float size) => new() { Font = FontFamilies.ExtraBold, Size = size, Wraps = false, Paint = new(ink) };

    /// <summary>The moon hops: soon the restaurant opens.</summary>
    static Clip Alert() => new("TurnChangeAlert", 2.4f)
    {
        ClipTrack.Scale("", (0, 1), (.15f, 1.035f), (.3f, 1), (.8f, 1), (.95f, 1.035f), (1.1f, 1), (1.6f, 1), (1.75f, 1.035f), (1.9f, 1)),
        ClipTrack.Scale("Dial/Hand", (0, 1), (.2f, 1.6f), (.4f, 1), (.8f, 1), (1, 1.6f), (1.2f, 1), (1.6f, 1), (1.8f, 1.6f), (2, 1)),
    };
}

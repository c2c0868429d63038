using System.Numerics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>Templates of the pill over a facility and of the card that raises it. Both stand on the lower end of their tail.</summary>
static class FacilityLayout
{
    const float CardWidth = 480, CardHeight = 364, Tail = 34;

    /// <summary>From the tail to the middle of the card: it stands at the left, since whoever works at a facility is seen at the right of it.</summary>
    const float Aside = 170;

    /// <summary>What the card then needs at the left and at the right of its tail.</summary>
    public const float RoomLeft = CardWidth / 2 + Aside + StaysInSight.Margin, RoomRight = CardWidth / 2 - Aside + StaysInSight.Margin;

    /// <summary>The middle of the text on a pill with an arrow.</summary>
    public static readonly Vector2 LevelAt = new(44, 25);

    public static FacilityButton Button()
    {
        AppButton press = new();
        Skin face = new(Sprites.LevelPill) { TakesTouches = false };
        Label level = new("", TextLook.Title(32));
        // A pill that is hidden in the middle of a hop comes back as the hop begins.
        var hop = Hop();
        Animator effect = new() { Plan = AnimatorPlan.Of(new("Rest", hop, Speed: 0), new("Loop", hop)) };
        ParticleGraphic glitter = new(Glitter(7, 120, 30));
        CanvasGroup group = new();
        var pale = new PaleBeforeFaces { Group = group, Least = .25f };
        var button = new FacilityButton { Pale = pale, Button = press, EffectAnimator = effect, Particle = glitter, Face = face, LevelText = level };
        _ = new SceneObject("Facility", Place.BottomLeft(0, 0, 122, 64).WithPivot(.5f, 0))
        {
            button, pale, new FieldObjectTracker(), press, new TouchArea(), new Animator { Plan = ButtonMotion.Plan },
            new SceneObject("Look", Place.Fill())
            {
                new SceneObject("Hop", Place.Fill().WithPivot(.5f, 0)) { effect, group, face, new SceneObject("Level", Place.TopLeft(LevelAt.X, LevelAt.Y, 76, 44)) { level } },
                new SceneObject("Glitter", Place.Center(0, 0)) { glitter },
            },
        };
        return button;
    }

    static Clip Hop() => new("Loop", .8f)
    {
        ClipTrack.MoveY("", (0, 0), (.16f, 16), (.32f, 0), (.44f, 6), (.56f, 0)), ClipTrack.Scale("", (0, 1), (.1f, 1.08f), (.32f, .97f), (.46f, 1)),
    };

    /// <param name="isAside">Otherwise it stands straight over the facility.</param>
    public static FacilityLevelPopup Popup(bool isAside)
    {
        Label message = new("", TextLook.Title(35)), level = new("", TextLook.Title(76)), coins = new("", Price(TextLook.Cream)), disabledCoins = new("", Price(TextLook.SoftInk));
        Animator animator = new()
        {
            Plan = AnimatorPlan.Of(new("In", In()), new("FacilityLevelUp", LevelUp()), new("Out", new("Out", .1f) { ClipTrack.Alpha("", (0, 1), (.1f, 0)), ClipTrack.Scale("", (0, 1), (.1f, .9f)) })),
        };
        ParticleGraphic stars = new(Fountain(-166), Fountain(166));
        var hold = LevelUpButton(coins);
        var nothing = new SceneObject("NothingToRaise", Place.Top(0, 276, 400, 108)) { new Skin(Sprites.LargeOff) { TakesTouches = false }, new SceneObject("Cost", Place.Fill(20, 0, 20, 6)) { disabledCoins } };
        var popup = new FacilityLevelPopup
        {
            MessageText = message, LevelText = level, NextLevelCoinText = coins, DisabledNextLevelCoinText = disabledCoins, LevelUpButton = hold, LevelMaxRoot = nothing,
            Animator = animator, LevelUpParticles = stars,
        };
        var tailMargin = Sprites.Margin(Sprites.PopupTail);
        _ = new SceneObject("FacilityPopup", Place.BottomLeft(0, 0, CardWidth, CardHeight + Tail).WithPivot(.5f, 0))
        {
            popup, new FieldObjectTracker(), animator,
            new SceneObject("Card", Place.Top(0, CardHeight / 2, CardWidth, CardHeight))
            {
                new StaysInSight(isAside ? -Aside : 0), new Skin(Sprites.Popup),
                new SceneObject("Tag", Place.Top(0, 0, 300, 52))
                {
                    new Skin(Sprites.TagMustard) { TakesTouches = false }, new SceneObject("Text", Place.Fill(20, 0, 20, 0)) { new Label(SceneText.FacilityLevelUpPopup.Title.ToText(), TextLook.Title(28, TextLook.Cream)) },
                },
                new SceneObject("Name", Place.Top(0, 64, 420, 50)) { message },
                new SceneObject("Level", Place.Top(0, 148, 440, 110)) { level },
                new SceneObject("Ring", Place.Top(0, 276, 400, 108)) { new CanvasGroup(), new Skin(Sprites.HoldRing) { TakesTouches = false } },
                hold.Object, nothing,
                new SceneObject("Stars", Place.Top(0, 24, 0, 0)) { stars },
            },
            // Over the card, whose shadow would else fall on it.
            new SceneObject("Tail", Place.Bottom(0, Tail - 16, 72 + 2 * tailMargin, 40 + 2 * tailMargin)) { Pictures.Of(Sprites.PopupTail) },
        };
        return popup;
    }

    static TextStyle Price(Color color) => TextLook.Title(44, color).Behind(Sprites.Coin);

    static HoldableButton LevelUpButton(Label coins)
    {
        var press = new SurfaceButton(Sprites.LargeCoral, Place.Top(0, 276, 400, 108)) { new SceneObject("Cost", Place.Fill(20, 0, 20, 6)) { coins } };
        press.Name = "LevelUp";
        var hold = press.Object.Add(new HoldableButton(press));
        return hold;
    }

    static Clip In() => new("In", .24f) { ClipTrack.Alpha("Card/Ring", (0, 0)), ClipTrack.Alpha("", (0, 0), (.1f, 1)), ClipTrack.Scale("", (0, .5f), (.15f, 1.05f), (.24f, 1)) };

    static Clip LevelUp() => new("FacilityLevelUp", .4f)
    {
        ClipTrack.Alpha("", (0, 1)), ClipTrack.Scale("", (0, 1), (.08f, 1.04f), (.2f, 1)), ClipTrack.Scale("Card/Level", (0, 1), (.08f, 1.28f), (.2f, .96f), (.3f, 1)),
        ClipTrack.Alpha("Card/Ring", (0, 1), (.2f, 1), (.4f, 0)), ClipTrack.Scale("Card/Ring", (0, .94f), (.12f, 1.02f), (.4f, 1.04f)),
    };

    static Sprite[] Of(params string[] names) => [.. names.Select(World.Current.Content.Sprite).OfType<Sprite>()];

    /// <summary>Stars spring up from a corner of the card.</summary>
    static ParticleEmitter Fountain(float x) => new(new()
    {
        Sprites = Of(Sprites.StarRimmed, Sprites.Sparkle, Sprites.StarRimmed), Duration = .1f, Bursts = [new(0, 9)], ShapePosition = new(x, 0), Direction = new(58, 122), Speed = new(320, 640),
        Gravity = new(0, -900), Life = new(.6f, 1), Size = new(26, 62), Spin = new(-140, 140), SizeOverLife = new((0, .4f), (.15f, 1), (.8f, 1), (1, 0)),
    });

    static ParticleEmitter Glitter(int count, float speed, float size) => new(new()
    {
        Sprites = Of(Sprites.Sparkle), Duration = .3f, Bursts = [new(0, count)], Shape = BirthShape.Ring, Radius = 34, Speed = new(speed * .4f, speed), Drag = 2.4f, Life = new(.4f, .8f),
        Size = new(size * .6f, size), Colors = Color.Hex("#ffd98a"), SizeOverLife = new((0, .3f), (.3f, 1), (1, 0)),
    });
}

/// <summary>Moves a card aside as far as the screen's edges need it; its tail stays where it points.</summary>
/// <param name="aside">Where it stands when there is room.</param>
sealed class StaysInSight(float aside) : Component
{
    public const float Margin = 24;

    protected override void OnLateUpdate()
    {
        var card = (RectTransform)Transform;
        if (Object.GetAbove<Canvas>() is not { } canvas || Object.Parent?.Transform is not RectTransform anchor) return;
        var (half, width) = (card.Width / 2, ((RectTransform)canvas.Transform).Width);
        var middle = anchor.AnchoredPosition.X;
        var shift = Math.Clamp(middle + aside, Margin + half, Math.Max(Margin + half, width - Margin - half)) - middle;
        card.AnchoredPosition = card.AnchoredPosition with { X = Math.Clamp(shift, -half + 70, half - 70) };
    }
}

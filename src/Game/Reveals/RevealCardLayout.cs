/*
 * Builds the object tree of the reveal card and hands its parts to a GachaPerformanceAnimatorView.
 * Build makes the images and labels first, because both the tree and the view need them, and the
 * helpers place them and add the particle effects. The clips in RevealMotions find their targets
 * by the object names given here, from Root for the card and from Item for the thing on it, so a
 * renamed or moved object loses its motion. Most places on the card are given in its own units,
 * from the top left corner.
 */
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;
using System.Numerics;

namespace Hidamari.Game.Reveals;

/// <summary>The reveal card with its light and its stars; fills the stage and needs a dark ground behind it.</summary>
public static class RevealCardLayout
{
    /// <summary>
    /// Must equal the size of Middle and Card in Build, as OnCard divides by it.
    /// </summary>
    static readonly Vector2 CardSize = new(768, 1064);

    static readonly Color gold = Color.Hex("#ffe3a0");

    /// <summary>
    /// One full turn a minute. It ends at -360, the same angle as 0, so the loop shows no jump.
    /// </summary>
    static readonly AnimatorPlan turning = AnimatorPlan.Of(new AnimatorState("Turn", new Clip("Turn", 60, loops: true) { ClipTrack.Turn("", (0, 0), (60, -360)) }));

    /// <summary>
    /// Particles keep their full colour for the first 60 % of their life and then fade out.
    /// </summary>
    static readonly Gradient fade = new((0, Color.White), (.6f, Color.White), (1, Color.White.WithAlpha(0)));

    public static SceneObject Build()
    {
        Image icon = Thing(), ghost = Thing(), ticket = Thing(), ground = Pictures.Of(Sprites.LargeFrame(0)), frame = Pictures.Of(Sprites.FrameLine);
        Label before = new("", TextLook.Title(60)), after = new("", TextLook.Title(60, TextLook.Teal)), name = new("", TextLook.Title(60));
        Label description = new("", TextLook.Text(34, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center, SmallestSize = 26, MostLines = 3, Overflow = TextOverflow.Ellipsis });
        Label effect = new("", TextLook.Title(36, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right });
        var bonus = Bonus(effect);
        Animator cardAnimator = new() { Plan = RevealMotions.Card }, itemAnimator = new() { Plan = RevealMotions.Item };
        var root = new SceneObject("Root", Place.Fill())
        {
            cardAnimator,
            new SceneObject("Rays", Place.Center(0, -140, 2300, 2300))
            {
                new SceneObject("Turning", Place.Fill()) { Pictures.Of(Sprites.Rays, gold.WithAlpha(.62f)), new Animator { Plan = turning } },
            },
            new SceneObject("Glow", Place.Center(0, -60, 2400, 2600)) { Pictures.Of(Sprites.Glow, Color.Hex("#f5bd55e0")) },
            new SceneObject("Party", Place.Center(0, -960, 1080, 10)) { Confetti() },
            new SceneObject("Middle", Place.Center(0, 20, 768, 1064))
            {
                new SceneObject("Card", Place.Center(768, 1064))
                {
                    // The order counts, as later children lie over earlier ones: ground, shine,
                    // frame, name and then the item, so the thing stands in front of its frame.
                    new Skin(Sprites.Card),
                    new SceneObject("Ground", Place.TopLeft(384, 378, 712, 700)) { ground },
                    new SceneObject("Shine", Place.TopLeft(384, 378, 712, 700))
                    {
                        new ClipBox(), new SceneObject("Rays", Place.Center(0, 20, 1200, 1200)) { Pictures.Of(Sprites.Rays, Color.White.WithAlpha(.55f)) },
                        FestiveLight.Sparkles((-276, -236, .7f), (286, -262, .8f), (296, 216, .65f), (-292, 190, .5f)),
                    },
                    new SceneObject("Frame", Place.TopLeft(384, 378, 712, 700)) { frame },
                    new SceneObject("Name", Place.TopLeft(384, 796, 680, 84)) { name },
                    Item(icon, ghost, ticket, before, after, bonus, description, itemAnimator),
                },
            },
            Stars(1, (0, -742, 88)), Stars(2, (-94, -724, 78), (94, -724, 78)), Stars(3, (-156, -692, 66), (0, -742, 88), (156, -692, 66)),
        };
        // The view sits on the outer object and Root beside it as a child, since the view switches
        // Root off between decorations.
        return new("RevealCard", Place.Fill())
        {
            new GachaPerformanceAnimatorView
            {
                Root = root, RootAnimator = cardAnimator, IconAnimator = itemAnimator, IconImage = icon, GhostIconImage = ghost, DecoTicketImage = ticket,
                IconBackgroundImage = ground, RarityFrame = frame, BeforeBreakLimitText = before, AfterBreakLimitText = after, NameText = name, DescriptionText = description,
                EffectValueText = effect, EffectValueRoot = bonus,
            },
            root,
        };
    }

    static Image Thing() => new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };

    /// <summary>
    /// Fills the card, so OnCard's units hold here as well. Description and Count share the lower
    /// part of the card, and the clips show only one of the two: the count for a limit break, the
    /// description otherwise. The ghost lies outside the window, so it can come in from beyond the
    /// frame without being cut off.
    /// </summary>
    static SceneObject Item(Image icon, Image ghost, Image ticket, Label before, Label after, SceneObject bonus, Label description, Animator animator) => new("Item", Place.Fill())
    {
        animator,
        new SceneObject("Flash", OnCard(384, 360, 1000, 1000)) { Pictures.Of(Sprites.Glow) },
        new SceneObject("Ghost", OnCard(384, 344, 740, 740)) { ghost },
        // Cuts wide things and their shadows off at the sides of the frame, and lets them fall in from far above.
        new SceneObject("Window", OnCard(384, 14, 704, 1428)) { new ClipBox(), new SceneObject("Thing", InWindow(368, 790)) { icon } },
        new SceneObject("Ticket", OnCard(384, 378, 560, 560)) { ticket },
        new SceneObject("Puff", OnCard(384, 590, 10, 10)) { Cloud() },
        Mark("New", "NEW", 66, 58, 10), Mark("Max", SceneText.Common.Max.ToText(), 702, 58, -10),
        new SceneObject("Description", OnCard(384, 944, 600, 190))
        {
            new Column { KeepSizes = true, Gap = 8, Align = new(.5f, .5f) }, bonus, new SceneObject("Text", Place.Sized(600, 124)) { description },
        },
        new SceneObject("Count", OnCard(384, 958, 480, 108))
        {
            new Skin(Sprites.RowPlain),
            new SceneObject("Caption", Place.Top(0, -26, 480, 44)) { new Label(SceneText.Decoration.SortLimitBreak.ToText(), TextLook.Title(29, TextLook.SoftInk)) },
            new SceneObject("Before", Place.Center(-150, 0, 150, 90)) { before },
            new SceneObject("Arrow", Place.Center(0, 0, 56, 56)) { Pictures.Of(Sprites.Arrow) },
            new SceneObject("After", Place.Center(150, 90)) { after },
        },
    };

    /// <summary>
    /// The caption ends where the value begins: 400 - 130 = 270 from the left, which leaves the
    /// number 400 - 270 - 26 = 104.
    /// </summary>
    static SceneObject Bonus(Label value) => new("Bonus", Place.Sized(400, 58))
    {
        new Skin(Sprites.RowPlain), new SceneObject("Mark", Place.Left(46, 2, 44, 44)) { Pictures.Of(Sprites.Thumb) },
        new SceneObject("Caption", Place.Fill(78, 0, 130, 0)) { new Label(SceneText.Decoration.EffectValue.ToText(), TextLook.Title(27, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Value", Place.Fill(270, 0, 26, 0)) { value },
    };

    /// <summary>Tied to a point of the card, so that clips can count from there.</summary>
    static RectTransform OnCard(float x, float y, float width, float height)
    {
        // Turns y over, because anchors count from the bottom. The point (384, 266) gives (.5,
        // .75). With both anchors on the point, the anchored position is 0 at rest, which the
        // tracks in RevealMotions rely on.
        var anchor = new Vector2(x / CardSize.X, 1 - y / CardSize.Y);
        return new() { AnchorMin = anchor, AnchorMax = anchor, StoredSize = new(width, height) };
    }

    /// <summary>The same for what lies in the window, whose middle is at 14.</summary>
    static RectTransform InWindow(float y, float size)
    {
        // For y = 368 this is .5 - 354 / 1428, about .252, or 360 above the window's lower edge at
        // 728, which is 368 on the card again.
        Vector2 anchor = new(.5f, .5f - (y - 14) / 1428);
        return new() { AnchorMin = anchor, AnchorMax = anchor, StoredSize = new(size, size) };
    }

    static SceneObject Mark(string name, string text, float x, float y, float turn)
    {
        var mark = new SceneObject(name, OnCard(x, y, 152, 76))
        {
            new SceneObject("Ground", Place.Fill(-39, -39, -39, -39)) { Pictures.Of(Sprites.NewMark) },
            new SceneObject("Text", Place.Fill(14, 0, 14, 2)) { new Label(text, TextLook.Title(42, TextLook.Cream)) },
        };
        mark.Transform.LocalAngle = turn;
        return mark;
    }

    /// <param name="places">x and y from the middle of the stage, downwards, and the radius.</param>
    static SceneObject Stars(int count, params ReadOnlySpan<(float X, float Y, float Radius)> places)
    {
        // Starts switched off; the card's coming-in clip turns on the one group that fits the
        // rarity.
        var group = new SceneObject($"Stars{count}", Place.Center(10, 10)) { Active = false };
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, radius) = places[i];
            // The index is the name by which the clips address a star, so the order of the places
            // is the order in which the stars appear. The picture is 2.9 radii wide, about 255 for
            // a radius of 88.
            var star = new SceneObject($"{i}", Place.Center(x, y, radius * 2.9f, radius * 2.9f))
            {
                Pictures.Of(Sprites.LargeStarRimmed),
                new SceneObject("Sparks", Place.Center(10, 10)) { Sparks() },
            };
            // Tilts the outer stars: 13 degrees for one on the left, -13 for one on the right,
            // none in the middle.
            star.Transform.LocalAngle = -Math.Sign(x) * 13;
            group.Add(star);
        }
        return group;
    }

    /// <summary>
    /// Looks the sprite up while the card is being built, so a current world must exist by then. A
    /// missing sprite gives an empty list, not a null entry.
    /// </summary>
    static Sprite[] Of(string name) => World.Current.Content.Sprite(name) is { } sprite ? [sprite] : [];

    /// <summary>
    /// A single burst of 12 that plays whenever its object is switched on. The clips use this: they
    /// switch Sparks off and on again as each star lands.
    /// </summary>
    static ParticleGraphic Sparks() => new(new ParticleEmitter(new()
    {
        Bursts = [new(0, 12)], Duration = .1f, Sprites = Of(Sprites.Sparkle), Shape = BirthShape.Ring, Radius = 50, Speed = new(260, 560), Drag = 4,
        Life = new(.35f, .7f), Size = new(26, 56), Spin = new(-160, 160), Colors = gold, SizeOverLife = new((0, 1), (1, .1f)), ColorOverLife = fade,
    })) { PlaysOnEnable = true };

    /// <summary>
    /// Works like the sparks, with 18 discs, and is set off by switching Puff on.
    /// </summary>
    static ParticleGraphic Cloud() => new(new ParticleEmitter(new()
    {
        Bursts = [new(0, 18)], Duration = .1f, Sprites = Of(Sprites.Disc), Shape = BirthShape.Ring, Radius = 100, Speed = new(160, 420), Drag = 5,
        Life = new(.35f, .6f), Size = new(50, 120), Colors = Color.Hex("#fff6e6cc"), SizeOverLife = new((0, .5f), (.3f, 1), (1, .1f)), ColorOverLife = fade,
    })) { PlaysOnEnable = true };

    /// <summary>
    /// Unlike the other two it loops: 30 pieces at once, then 26 a second. With lives of 5 to 7
    /// seconds about 26 × 6 = 156 are in the air. The stepped colours give each piece one of five
    /// plain tints and no blend between them.
    /// </summary>
    static ParticleGraphic Confetti() => new(new ParticleEmitter(new()
    {
        IsLoop = true, Rate = 26, Bursts = [new(0, 30)], Sprites = Of(Sprites.Confetti), Shape = BirthShape.Box, BoxSize = new(1080, 300), Speed = new(120, 260), Direction = new(-110, -70),
        Gravity = new(0, -60), Sway = 40, Life = new(5, 7), Size = new(18, 34), Rotation = new(0, 360), Spin = new(-220, 220),
        Colors = new((.2f, Color.Hex("#f0846f")), (.4f, Color.Hex("#f2b84b")), (.6f, Color.Hex("#5fb0a4")), (.8f, Color.Hex("#7ea6dc")), (1, Color.Hex("#fffcf5"))) { IsStepped = true },
    })) { PlaysOnEnable = true };
}

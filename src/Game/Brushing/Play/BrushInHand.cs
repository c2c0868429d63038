/*
 * Draws the brush at the finger and lets fur and hearts rise from the same spot. Prepare gives it
 * the brush's sprite and the cat's colours and comes first; then PlayIn starts a stroke, MoveTo
 * follows the finger, Comb sets the particles going, Rest stops them and PlayOut ends the stroke.
 * The smoothed velocity in way is carried from one MoveTo to the next and decides where the fur
 * flies and how fast.
 */
using System.Numerics;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Brushing.Play;

/// <summary>The brush under the player's finger, the fur that it combs out, and the joy that rises from there.</summary>
public sealed class BrushInHand : Component, ICompound
{
    const float SlowestFlight = 140, FlightPerSpeed = .22f, FastestFlight = 620;
    const int FirstHearts = 3;

    static readonly AnimatorPlan plan = AnimatorPlan.Of(
        new("Away", new Clip("Away") { ClipTrack.Alpha("", (0, 0)) }),
        // It is wood: between two short strokes it shrinks and grows rather than let the cat shine through.
        new("BrushingParticleIn", new Clip("In", .14f) { ClipTrack.Alpha("", (0, 1)), ClipTrack.Scale("", (0, .6f), (.08f, 1.06f), (.14f, 1)) }),
        new("BrushingParticleOut", new Clip("Out", .16f) { ClipTrack.Scale("", (0, 1), (.05f, 1.06f), (.16f, 0)) }));

    readonly Image brush = new() { TakesTouches = false, HidesWithoutSprite = true };
    readonly Animator animator = new() { Plan = plan };
    readonly ParticleEmitter fur = new(FurSettings), hearts = new(HeartSettings);
    readonly RectTransform place = Place.BottomLeft(0, 0, 0, 0);

    /// <summary>
    /// Smoothed velocity of the brush in units per second, zero at the start of each stroke.
    /// </summary>
    Vector2 way;

    public BrushInHand() => _ = new SceneObject("BrushInHand", Place.Fill())
    {
        this, new SceneObject("Particles", Place.BottomLeft(0, 0, 0, 0)) { new ParticleGraphic(fur, hearts) },
        new SceneObject("Brush", place) { animator, brush },
    };

    /// <summary>
    /// Made anew at each call. Tufts whose sprite is not found are left out, and the colours come
    /// later, in Prepare.
    /// </summary>
    static ParticleSettings FurSettings => new()
    {
        IsLoop = true, Rate = 11, Shape = BirthShape.Disc, Radius = 60, Gravity = new(0, 60), Drag = 1.5f, Sway = 22, SwaysPerSecond = (.4f, .9f), Life = (1.1f, 2), Size = (56, 122),
        SizeOverLife = new((0, .4f), (.12f, 1), (1, .85f)), ColorOverLife = new((0, Color.White), (.7f, Color.White), (1, Color.White.WithAlpha(0))), Rotation = (0, 360),
        Spin = (-220, 220), Sprites = [.. Enumerable.Range(1, 3).Select(shape => World.Current.Content.Sprite(PropSprites.FurTuft(shape))).OfType<Sprite>()],
    };

    static ParticleSettings HeartSettings => new()
    {
        IsLoop = true, Rate = 2.4f, Shape = BirthShape.Disc, Radius = 70, Direction = (65, 115), Speed = (120, 260), Drag = .8f, Sway = 14, Life = (.9f, 1.4f), Size = (34, 74), Rotation = (-16, 16),
        SizeOverLife = new((0, .2f), (.16f, 1.15f), (.28f, 1), (1, .8f)), ColorOverLife = new((0, Color.White), (.6f, Color.White), (1, Color.White.WithAlpha(0))),
        Sprites = World.Current.Content.Sprite(Sprites.Heart) is { } heart ? [heart] : [],
    };

    public void Prepare(Sprite? brushSprite, BrushingFurColor colors)
    {
        brush.Sprite = brushSprite;
        // Size and pivot come from the sprite, so it is the sprite's own pivot that sits at the
        // finger. Without a sprite the place stays as it is.
        if (brushSprite != null) (place.StoredSize, place.Pivot) = (brushSprite.Size, brushSprite.Pivot);
        fur.Settings = fur.Settings with { Colors = new((.5f, colors.PrimaryColor), (1, colors.SecondaryColor)) { IsStepped = true } };
    }

    public void PlayIn(Vector2 at)
    {
        (place.AnchoredPosition, way) = (at, default);
        // The velocity has just been reset, so a fast earlier stroke does not throw the fur of
        // this one. Clearing also takes away tufts that are still in the air.
        animator.Play("BrushingParticleIn", 0);
        fur.Clear();
    }

    public void PlayOut()
    {
        Rest();
        // Only a brush that is in sight may leave. The Out clip begins at full size, so a second
        // call without this check would make the brush flash up again.
        if (animator.State == "BrushingParticleIn") animator.Play("BrushingParticleOut");
    }

    /// <summary>The fur flies where the brush goes.</summary>
    public void MoveTo(Vector2 at)
    {
        // Must come before the position is overwritten, as it needs the old one. Each call goes
        // two fifths of the way to the newly measured velocity: from rest, a steady 1000 gives 400
        // and then 640. The lower limit on the time step prevents a division by zero.
        way = Vector2.Lerp(way, (at - place.AnchoredPosition) / Math.Max(World.Clock.Delta, 1e-3f), .4f);
        place.AnchoredPosition = at;
        fur.Place = hearts.Place = Matrix3x2.CreateTranslation(at);
        // A velocity of 1000 gives 220. One of 100 would give 22 and is raised to 140; one of 4000
        // would give 880 and is held at 620.
        var speed = Math.Clamp(way.Length() * FlightPerSpeed, SlowestFlight, FastestFlight);
        var angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        // The tufts spread 42 degrees to either side of the stroke, at between half and full
        // speed. The hearts only change their place and keep their own direction.
        fur.Settings = fur.Settings with { Direction = (angle - 42, angle + 42), Speed = (speed * .5f, speed) };
    }

    /// <param name="isLoved">Hearts rise as well.</param>
    public void Comb(Vector2 at, bool isLoved)
    {
        fur.Place = hearts.Place = Matrix3x2.CreateTranslation(at);
        fur.Play();
        if (!isLoved) return;
        // A few hearts at once make the joy visible right away, before the steady flow sets in.
        hearts.Emit(FirstHearts);
        hearts.Play();
    }

    /// <summary>
    /// Ends only the supply; particles already in the air are left to finish, unless PlayIn clears
    /// the fur first.
    /// </summary>
    public void Rest()
    {
        fur.StopEmitting();
        hearts.StopEmitting();
    }
}

/*
 * Builds the canvas for signs over the floor and each sign on it. In BuildIcon the outer object
 * follows its target and takes the tap, while the inner Body carries the animator and the canvas
 * group. The tree is put together first, then the tracker, the scale and the fading are wired to
 * camera and target. The caller still has to set Clicked and place the icon on the canvas. A new
 * sign runs through Appear, Call, Shrink and Wait; a known one enters at Return and goes straight
 * on to Wait.
 */
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.GoodSigns;

static class GoodSignLayout
{
    /// <summary>Above the field with its light, below the screen's own controls.</summary>
    const int CanvasOrder = -5;

    const float Width = 112, Height = 116;

    /// <summary>How often it bobs at full size, and its size after that: signs that nobody taps stay all day and must not hide the guests.</summary>
    const int Calls = 8;
    /// <summary>
    /// Shrink and Return both end at this size, so Wait can follow either without a jump.
    /// </summary>
    const float Patient = .55f;

    /// <summary>
    /// Shared with the icon, which plays this state by name when it is enabled and known. No
    /// transition in the plan leads here.
    /// </summary>
    internal const string Return = "Return";

    /// <summary>Pops up, calls for a while, and then waits smaller until somebody taps it.</summary>
    static readonly AnimatorPlan motions = new(
        [
            new("Appear", new Clip("Appear", .45f) { ClipTrack.Scale("", (0, 0), (.2f, 1.18f), (.32f, .92f), (.45f, 1)) }),
            new("Call", Bob("Call", Calls, 12)),
            new("Shrink", new Clip("Shrink", .5f) { ClipTrack.Scale("", (0, 1), (.15f, 1.06f), (.5f, Patient)) }),
            new("Wait", Bob("Wait", 1, 6)),
            new(Return, new Clip(Return, .3f) { ClipTrack.Scale("", (0, 0), (.2f, Patient * 1.1f), (.3f, Patient)) }),
        ],
        [
            new("Appear", "Call") { AtEnd = true }, new("Call", "Shrink") { AtEnd = true }, new("Shrink", "Wait") { AtEnd = true },
            new(Return, "Wait") { AtEnd = true },
        ]);

    /// <summary>
    /// Makes a clip of so many bobs, 1.5 seconds each, that rises to the height and tilts from -3
    /// to 3 in the same rhythm.
    /// </summary>
    static Clip Bob(string name, int times, float height)
    {
        // Each bob starts low and is high .75 seconds later; the last high is dropped so that the
        // clip ends low. For one bob, ends is 0 and 1.5, and the keys are 0 low, .75 high, 1.5
        // low.
        var ends = Enumerable.Range(0, times + 1).Select(i => i * 1.5f).ToArray();
        (float, float)[] Between(float low, float high) => [.. ends.SelectMany(end => new[] { (end, low), (end + .75f, high) }).SkipLast(1)];
        // Only a single bob loops, which keeps Wait going. Call with its 8 bobs lasts 12 seconds
        // and must end, or Shrink would never follow.
        return new(name, ends[^1], loops: times == 1) { ClipTrack.MoveY("", Between(0, height)), ClipTrack.Turn("", Between(-3, 3)) };
    }

    static readonly Gradient fade = new((0, Color.White), (.6f, Color.White), (1, Color.White.WithAlpha(0)));
    static readonly Gradient colours = new((.4f, Color.Hex("#ffe08a")), (.75f, Color.Hex("#fff6e3")), (1, Color.Hex("#f9a58e"))) { IsStepped = true };

    public static SceneObject BuildCanvas() => new("GoodSigns", new RectTransform()) { new Canvas { Order = CanvasOrder } };

    /// <param name="target">The place on the floor that it marks.</param>
    /// <param name="isKnown">The player has seen it before.</param>
    public static SuddenGoodSignEventIcon BuildIcon(GoodSignData data, CameraController cameraController, FieldObjectModel field, Transform target, bool isKnown)
    {
        // Starts without a sprite and stays hidden until one is set, which the controller does for
        // event signs only. It lets touches through to the sign.
        var picture = new Image(null) { TakesTouches = false, HidesWithoutSprite = true };
        var (motion, group) = (new Animator { Plan = motions }, new CanvasGroup());
        // IsKnown has to be set before the icon is enabled, because OnEnable reads it to choose
        // the animation and then sets it to true.
        var icon = new SuddenGoodSignEventIcon { Data = data, IsKnown = isKnown, Motion = motion, Picture = picture, Tracker = new(), Sparkles = Sparkles() };
        var pale = new PaleBeforeFaces { Group = group };
        var scale = new MainAreaIconScaleController();
        // The new object needs no variable, as the caller reaches it through icon.Object. The
        // animator sits on Body, so its clips do not compete with the flight after a tap, which
        // moves and scales this outer object.
        _ = new SceneObject("GoodSign", Place.BottomLeft(0, 0, Width, Height).WithPivot(.5f, 0))
        {
            icon, icon.Tracker, scale, pale, new TouchArea(),
            new SceneObject("Sparkles", Place.Center(0, 0, 0, 0)) { icon.Sparkles },
            new SceneObject("Body", Place.Fill().WithPivot(.5f, 0))
            {
                motion, group,
                new SceneObject("Balloon", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(data.IsEventGoodSign ? Sprites.Marker : Sprites.MarkerGood) },
                new SceneObject("Picture", Place.Center(0, -6, 78, 78)) { picture },
            },
        };
        icon.Tracker.SetCamera(cameraController.Camera);
        icon.Tracker.SetTarget(target);
        // Its tip points at the head of whoever would stand there.
        icon.Tracker.SetOffset(new(0, 40));
        scale.Initialize(cameraController);
        pale.Initialize(field, target, GoodSignPlaces.Sign);
        return icon;
    }

    /// <summary>
    /// The burst that the icon plays on a tap. When the content has no such sprite, the list of
    /// sprites is empty instead of holding a null.
    /// </summary>
    static ParticleGraphic Sparkles() => new(new ParticleEmitter(new()
    {
        Sprites = Engine.Frames.World.Current.Content.Sprite(Client.Ui.Kit.Sprites.Sparkle) is { } sparkle ? [sparkle] : [],
        Duration = .5f, Bursts = [new(0, 12)], Rate = 24, Shape = BirthShape.Ring, Radius = 40, Speed = new(160, 340), Drag = 3, Life = new(.4f, .7f), Size = new(26, 54),
        Spin = new(-180, 180), Colors = colours, ColorOverLife = fade, SizeOverLife = new((0, 1), (1, .2f)),
    }));
}

/*
 * Shows a value from 0 to 1 as a bar, with a heart knob at its filled end and sparkles around that
 * knob. The constructor joins the parts into one tree, and Show moves bar, knob and emitter
 * together, so all three work from the same Width. Show may be called in every frame, as it holds
 * back the beat and the sparkles itself.
 */
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Brushing.Play;

/// <summary>How well the cat feels. The heart rides on the end of the bar, and the fuller it is the more it sparkles.</summary>
public sealed class BrushingGauge : Component, ICompound
{
    const float Width = 640, Left = 36, Drop = 18, WidestSparkle = 35;

    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Rest"), new("Play", new Clip("Play", .22f) { ClipTrack.Scale("Goal", (0, 1), (.08f, 1.2f), (.22f, 1)) }));

    readonly Animator animator = new() { Plan = plan };
    /// <summary>
    /// The bar is placed by its middle, 36 + 640 / 2 = 356, so it runs from 36 to 676, which is the
    /// knob's path.
    /// </summary>
    readonly Gauge bar = new(Place.Left(Left + Width / 2, Drop, Width, 22));
    readonly SceneObject knob = new("Knob", Place.Left(Left, Drop, 62, 62)) { new Skin(Sprites.Knob) { TakesTouches = false }, new SceneObject("Heart", Place.Center(0, 1, 36, 36)) { Pictures.Of(Sprites.Heart) } };
    readonly ParticleEmitter sparkles = new(new()
    {
        Shape = BirthShape.Disc, Speed = (30, 130), Drag = 1.5f, Life = (.4f, .8f), Size = (16, 40), Spin = (-90, 90), SizeOverLife = new((0, .2f), (.3f, 1), (1, 0)),
        Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } star ? [star] : [],
    });

    public BrushingGauge(RectTransform place) => _ = new SceneObject("Feeling", place)
    {
        this, animator, new Skin(Sprites.Card), bar, new SceneObject("Goal", Place.Right(52, 4, 72, 72)) { Pictures.Of(Sprites.Heart) },
        new SceneObject("Caption", Place.TopLeft(240, 36, 400, 40)) { new Label(SceneText.Brushing.Feeling.ToText(), TextLook.Title(30) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Sparkles", Place.Left(Left, Drop, 0, 0)) { new ParticleGraphic(sparkles) }, knob,
    };

    public void Show(float value)
    {
        bar.Value = value;
        ((RectTransform)knob.Transform).AnchoredPosition = new(Left + Width * value, -Drop);
        // The sparkles spread with the value: at .5 they are born within 17.5 of the knob.
        sparkles.Settings = sparkles.Settings with { Radius = WidestSparkle * value };
        // Left is not added, because the Sparkles object already stands there: at .5 this gives
        // 320 and the knob gets 356.
        sparkles.Place = System.Numerics.Matrix3x2.CreateTranslation(Width * value, 0);
        // A stroke fills the bar in every frame.
        if (value <= 0 || animator is { State: "Play", NormalizedTime: < 1 }) return;
        // Reached only once the former beat is over, so a steady stroke gives one beat and three
        // sparkles about every .22 seconds.
        animator.Play("Play", 0);
        sparkles.Emit(3);
    }
}

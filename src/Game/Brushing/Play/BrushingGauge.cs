using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Brushing.Play;

/// <summary>How well the cat feels. The heart rides on the end of the bar, and the fuller it is the more it sparkles.</summary>
public sealed class BrushingGauge : Component, ICompound
{
    const float Width = 640, WidestSparkle = 35;

    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Rest"), new("Play", new Clip("Play", .22f) { ClipTrack.Scale("Goal", (0, 1), (.08f, 1.2f), (.22f, 1)) }));

    readonly Animator animator = new() { Plan = plan };
    readonly Gauge bar = new(Place.Left(36 + Width / 2, 0, Width, 26));
    readonly SceneObject knob = new("Knob", Place.Left(36, 0, 68, 68)) { new Skin(Sprites.Knob) { TakesTouches = false }, new SceneObject("Heart", Place.Center(0, 1, 40, 40)) { Pictures.Of(Sprites.Heart) } };
    readonly ParticleEmitter sparkles = new(new()
    {
        Shape = BirthShape.Disc, Speed = (30, 130), Drag = 1.5f, Life = (.4f, .8f), Size = (16, 40), Spin = (-90, 90), SizeOverLife = new((0, .2f), (.3f, 1), (1, 0)),
        Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } star ? [star] : [],
    });

    public BrushingGauge(RectTransform place) => _ = new SceneObject("Feeling", place)
    {
        this, animator, new Skin(Sprites.Card), bar, new SceneObject("Goal", Place.Right(52, 0, 72, 72)) { Pictures.Of(Sprites.Heart) },
        new SceneObject("Sparkles", Place.Left(36, 0, 0, 0)) { new ParticleGraphic(sparkles) }, knob,
    };

    public void Show(float value)
    {
        bar.Value = value;
        ((RectTransform)knob.Transform).AnchoredPosition = new(36 + Width * value, 0);
        sparkles.Settings = sparkles.Settings with { Radius = WidestSparkle * value };
        sparkles.Place = System.Numerics.Matrix3x2.CreateTranslation(Width * value, 0);
        // A stroke fills the bar in every frame.
        if (value <= 0 || animator is { State: "Play", NormalizedTime: < 1 }) return;
        animator.Play("Play", 0);
        sparkles.Emit(3);
    }
}

using System.Numerics;
using Hidamari.Client.Presentation;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Input;

namespace Hidamari.Client.Screens.Effects;

/// <summary>A ring with sparks where the finger comes down, and paw prints where it goes. Only the first finger counts.</summary>
public sealed class TapEffect : Graphic, ITapEffectController, ISharedComponent
{
    /// <summary>From one print to the next, and from a print to the middle of the way, in units of the interface.</summary>
    const float Pace = 74, FootDistance = 20;

    /// <summary>Degrees by which a print may turn away from the way: nobody walks like a stamp.</summary>
    const float RotationRandomRange = 20;

    static readonly Gradient warm = new((.34f, Color.Hex("#f0846f")), (.67f, Color.Hex("#f2b84b")), (1, Color.Hex("#7cc3b4"))) { IsStepped = true };
    static readonly Gradient fade = new((0, Color.White), (.5f, Color.White), (1, Color.White.WithAlpha(0)));

    readonly ParticleEmitter ring = new(new()), sparks = new(new()), prints = new(new());
    Vector2 lastPrint;
    bool isLeft;

    public TapEffect() => TakesTouches = false;

    public void SetEnable(bool enable)
    {
        Object.Active = enable;
        if (enable) return;
        // They would stand still until the effect comes back on a later screen.
        foreach (var emitter in new[] { ring, sparks, prints }) emitter.Clear();
    }

    protected override void OnWake()
    {
        Sprite[] Of(string name) => World.Content.Sprite(name) is { } sprite ? [sprite] : [];
        ring.Settings = new() { Sprites = Of(Sprites.TouchRing), Life = .38f, Size = 130, SizeOverLife = new((0, .35f), (1, 1.15f)), ColorOverLife = fade };
        sparks.Settings = new()
        {
            Sprites = Of(Sprites.Sparkle), Shape = BirthShape.Ring, Radius = 26, Speed = new(150, 260), Drag = 3, Life = new(.35f, .6f), Size = new(24, 44), Spin = new(-160, 160),
            Colors = warm, SizeOverLife = new((0, 1), (1, .2f)), ColorOverLife = fade,
        };
        prints.Settings = new() { Sprites = Of(Sprites.TouchPaw), Life = .8f, Size = 40, Rotation = new(-RotationRandomRange, RotationRandomRange), Colors = warm, ColorOverLife = fade };
    }

    protected override void OnUpdate()
    {
        var seconds = World.Clock.Delta;
        ring.Update(seconds);
        sparks.Update(seconds);
        prints.Update(seconds);
        if (World.Input.Touches is not [var touch, ..]) return;
        var at = Object.GetAbove<Canvas>()!.FromWindow(touch.Position);
        if (touch.Phase == TouchPhase.Began) Burst(at);
        else if (touch.Phase == TouchPhase.Moved) Step(at);
    }

    void Burst(Vector2 at)
    {
        lastPrint = at;
        ring.Place = sparks.Place = Matrix3x2.CreateTranslation(at);
        ring.Emit(1);
        sparks.Emit(7);
    }

    void Step(Vector2 at)
    {
        var way = at - lastPrint;
        if (way.Length() < Pace) return;
        lastPrint = at;
        isLeft = !isLeft;
        var forward = Vector2.Normalize(way);
        var side = new Vector2(-forward.Y, forward.X) * (isLeft ? FootDistance : -FootDistance);
        // The print's toes point upwards in its picture.
        prints.Place = Matrix3x2.CreateRotation(MathF.Atan2(forward.Y, forward.X) - MathF.PI / 2) * Matrix3x2.CreateTranslation(at + side);
        prints.Emit(1);
    }

    protected override void Paint(DrawList list, Color color)
    {
        prints.Draw(list, color.A);
        ring.Draw(list, color.A);
        sparks.Draw(list, color.A);
    }
}

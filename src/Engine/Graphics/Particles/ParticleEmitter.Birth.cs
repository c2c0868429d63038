/*
 * Adds one particle to the end of the emitter's array per call of Bear, which the steady rate, the
 * bursts and the public Emit all go through. Random numbers come from Random alone, in an order
 * that the settings fix. Place is worked in at birth, so moving the emitter later leaves the
 * particle where it is.
 */
using System.Numerics;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Graphics.Particles;

partial class ParticleEmitter
{
    /// <summary>Set a seeded one for pictures that must come out the same each time.</summary>
    public Random Random { get; set; } = Chance.Shared;

    /// <summary>
    /// The age is the time since birth within the current step: at a rate of 10 with 2.5 unborn,
    /// two come with 0.15 and 0.05 seconds and start that far along their way.
    /// </summary>
    void Bear(float age)
    {
        var settings = Settings;
        // At the limit a birth is dropped, not put off.
        if (Count >= settings.Most) return;
        if (Count == particles.Length) Array.Resize(ref particles, Math.Clamp(Count * 2, 16, settings.Most));

        var angle = Random.NextSingle() * MathF.Tau;
        var out_ = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        var place = settings.Shape switch
        {
            // The root spreads them evenly over the area.
            BirthShape.Disc => out_ * (settings.Radius * MathF.Sqrt(Random.NextSingle())),
            BirthShape.Ring => out_ * settings.Radius,
            BirthShape.Box => new Vector2(Random.NextSingle() - .5f, Random.NextSingle() - .5f) * settings.BoxSize,
            _ => Vector2.Zero,
        };
        // Without a direction, disc and ring keep the random angle, which already leads away from
        // the middle.
        if (settings.Direction is { } direction)
        {
            var (y, x) = MathF.SinCos(direction.Draw(Random) * (MathF.PI / 180));
            out_ = new(x, y);
        }
        else if (settings.Shape == BirthShape.Box && place != Vector2.Zero) out_ = Vector2.Normalize(place);

        // Size and turn follow the emitter, so that an effect in a smaller element is smaller.
        var scale = MathF.Sqrt(MathF.Abs(Place.GetDeterminant()));
        var velocity = Vector2.TransformNormal(out_ * settings.Speed.Draw(Random), Place);
        var luck = Random.NextSingle();
        // The least life keeps Age / Life finite when it is drawn.
        particles[Count++] = new()
        {
            Position = Vector2.Transform(settings.ShapePosition + place, Place) + velocity * age,
            Velocity = velocity,
            Age = age,
            Life = Math.Max(1e-3f, settings.Life.Draw(Random)),
            Size = settings.Size.Draw(Random) * scale,
            Rotation = settings.Rotation.Draw(Random) + MathF.Atan2(Place.M12, Place.M11) * (180 / MathF.PI),
            Spin = settings.Spin.Draw(Random),
            Luck = luck,
            SwaysPerSecond = settings.SwaysPerSecond.Draw(Random),
            Color = settings.Colors.At(luck),
        };
    }
}

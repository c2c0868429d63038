/*
 * Turns the living particles into quads on a drawing list and tells the box around them. Draw
 * lends the list the emitter's blend and material, works out each particle's colour, width, sprite
 * and place from its share of life, then gives the list its own back. Sway and the pull to the
 * target are added only for the picture; the stored Position never contains them.
 */
using System.Numerics;

namespace Hidamari.Engine.Graphics.Particles;

partial class ParticleEmitter
{
    /// <summary>Surely holds all living particles.</summary>
    public Rect Bounds
    {
        get
        {
            if (Count == 0) return default;
            // The ends start inside out, so that the first particle replaces both.
            var (low, high, largest) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), 0f);
            for (var i = 0; i < Count; i++)
            {
                low = Vector2.Min(low, particles[i].Position);
                high = Vector2.Max(high, particles[i].Position);
                largest = Math.Max(largest, particles[i].Size);
            }
            // The pull leads straight from a particle to the target, so a box that holds both ends
            // covers the way.
            if (Target is { } target) (low, high) = (Vector2.Min(low, target), Vector2.Max(high, target));
            // Room for turned pictures that are larger than at birth.
            return Rect.Between(low, high).Grow(largest * 2 + Math.Abs(Settings.Sway));
        }
    }

    /// <summary>Draws the particles, older ones below.</summary>
    public void Draw(DrawList list, float opacity = 1)
    {
        if (Count == 0) return;
        var settings = Settings;
        var (blend, material) = (list.Blend, list.Material);
        (list.Blend, list.Material) = (settings.Blend, settings.Material);
        for (var i = 0; i < Count; i++) Draw(list, settings, particles[i], opacity);
        (list.Blend, list.Material) = (blend, material);
    }

    void Draw(DrawList list, ParticleSettings settings, in Particle particle, float opacity)
    {
        var age = Math.Min(1, particle.Age / particle.Life);
        var color = settings.ColorOverLife == null ? particle.Color : particle.Color * settings.ColorOverLife.At(age);
        if (color.A * opacity <= 0) return;
        var width = particle.Size * (settings.SizeOverLife?.At(age) ?? 1);
        var height = width;
        var sprite = SpriteOf(settings, particle, age);
        if (sprite != null) height *= sprite.Source.Height / sprite.Source.Width;

        var (sin, cos) = MathF.SinCos(particle.Rotation * (MathF.PI / 180));
        Vector2 x = new Vector2(cos, sin) * width, y = new Vector2(-sin, cos) * height;
        // Half of both edges back from the middle, so that the picture turns about its middle.
        var corner = PlaceOf(settings, particle, age) - (x + y) / 2;
        list.Quad(sprite?.Texture, sprite?.Source ?? default, new(x.X, x.Y, y.X, y.Y, corner.X, corner.Y), color.WithAlpha(color.A * opacity).Packed);
    }

    static Sprite? SpriteOf(ParticleSettings settings, in Particle particle, float age)
    {
        var sprites = settings.Sprites;
        if (sprites.Length <= 1) return sprites.Length == 0 ? null : sprites[0];
        // Another part of the luck than the colour uses, or each sprite would have its own colours.
        var at = settings.PlaysSprites ? age : particle.Luck * 97 % 1;
        // An age of 1 would give the index after the last one: with 4 sprites, 4 becomes 3.
        return sprites[Math.Min(sprites.Length - 1, (int)(at * sprites.Length))];
    }

    Vector2 PlaceOf(ParticleSettings settings, in Particle particle, float age)
    {
        var place = particle.Position;
        if (settings.Sway != 0) place.X += settings.Sway * MathF.Sin((particle.Luck + particle.Age * particle.SwaysPerSecond) * MathF.Tau);
        // The age is at most 1, so a FreeFlight of 1 returns here and the next line doesn't divide
        // by zero.
        if (Target is not { } target || age <= settings.FreeFlight) return place;
        var pull = (age - settings.FreeFlight) / (1 - settings.FreeFlight);
        // Sets off and arrives softly: with a FreeFlight of 0.3, an age of 0.475 gives a pull of
        // 0.25 and 0.156 of the way; at 1 it is on the target.
        return Vector2.Lerp(place, target, pull * pull * (3 - 2 * pull));
    }
}

using System.Numerics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field.Overlays;

/// <summary>Rises softly from a bowl or a pot, for as long as it is switched on.</summary>
public static class Steam
{
    const int Gush = 4;

    static readonly Gradient fade = new((0, Color.White.WithAlpha(0)), (.25f, Color.White), (.55f, Color.White.WithAlpha(.7f)), (1, Color.White.WithAlpha(0)));

    /// <param name="at">From the place of the object.</param>
    public static ParticleRenderer Over(SceneObject from, Vector2 at, float size = 1)
    {
        var puffs = new ParticleRenderer(new ParticleEmitter(new()
        {
            Sprites = World.Current.Content.Sprite(Sprites.Glow) is { } puff ? [puff] : [], IsLoop = true, StartsFull = true, Rate = 2, Shape = BirthShape.Box, BoxSize = new(.7f * size, 0),
            Direction = new(84, 96), Speed = new(.8f * size, 1.1f * size), Life = new(1.3f, 1.8f), Size = new(1.1f * size, 1.5f * size), SizeOverLife = new((0, .5f), (1, 1.4f)),
            Colors = Color.Hex("#fffaf0").WithAlpha(.75f), ColorOverLife = fade, Sway = .12f * size,
        })) { PlaysOnEnable = true };
        var place = new SceneObject("Steam") { puffs };
        place.Transform.LocalPosition = new(at, 0);
        place.Place(from);
        return puffs;
    }

    /// <summary>More of it for a moment, as when something hot is put down.</summary>
    public static void Burst(ParticleRenderer steam) => steam.Emitters[0].Emit(Gush);
}

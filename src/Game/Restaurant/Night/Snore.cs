/*
 * Builds and controls the particles that show a cat asleep. Over creates the renderer once and
 * hangs it on the cat's view; the caller keeps it and passes it to Begin and FadeAway, which may
 * follow each other at any moment.
 */
using System.Numerics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>Letters that rise from a sleeping cat, brighter than the night.</summary>
static class Snore
{
    /// <summary>From the middle of a curled up cat to its ear.</summary>
    static readonly Vector3 ear = new(.4f, 3.4f, 0);

    /// <summary>
    /// By share of a letter's life: with a life of 3 seconds it is fully visible from .6 to 2.1
    /// seconds.
    /// </summary>
    static readonly Gradient fade = new((0, Color.White.WithAlpha(0)), (.2f, Color.White), (.7f, Color.White), (1, Color.White.WithAlpha(0)));

    /// <summary>Who runs about no longer snores.</summary>
    public static void FadeAway(ParticleRenderer letters)
    {
        const float Seconds = .3f;
        // No new letters come, while those in the air vanish with the renderer's opacity.
        letters.StopEmitting();
        Tween.Run(letters, Seconds, t => letters.Opacity = 1 - t);
    }

    public static void Begin(ParticleRenderer letters)
    {
        // A fade that still runs would go on lowering the opacity set below.
        Tween.KillAll(letters);
        // Letters left from the last sleep would otherwise reappear at full opacity.
        foreach (var emitter in letters.Emitters) emitter.Clear();
        letters.Opacity = 1;
        letters.Play();
    }

    public static ParticleRenderer Over(CharacterView view)
    {
        var letters = new ParticleRenderer(new ParticleEmitter(new()
        {
            Sprites = World.Current.Content.Sprite(Sprites.Snore) is { } letter ? [letter] : [], IsLoop = true, Rate = .9f, Direction = new(55, 65), Speed = 1.1f,
            Life = 3, Size = 1.5f, SizeOverLife = new((0, .45f), (1, 1.1f)), ColorOverLife = fade, Rotation = new(-12, 4),
        })) { Order = int.MaxValue };
        var place = new SceneObject("Snore") { letters };
        place.Transform.LocalPosition = ear;
        // As a child of the view's layout object it follows the cat without further calls.
        place.Place(view.LayoutPosition.Object);
        return letters;
    }
}

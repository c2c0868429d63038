/*
 * Lets copies of one event picture float over the event screen. The constructor only makes the
 * object. Once the shown event is known, Constructor looks for its picture, chooses a motion by
 * the event's id and adds an emitter when the picture has loaded.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Main;

/// <summary>What floats over the square: many of the event's one piece, at each event in its own way.</summary>
public sealed class EventAir : Component, ICompound
{
    static readonly Vector2 square = new(1180, 1000);

    /// <summary>
    /// Each later setting copies an earlier one, so the order counts and a change spreads: snow
    /// keeps the box, the direction and the fading of fromAbove. Rate times Life tells how many
    /// float at once, about 23 for fromAbove (2.6 x 9) and 50 for snow (4.5 x 11).
    /// </summary>
    static readonly ParticleSettings
        everywhere = new() { IsLoop = true, StartsFull = true, Shape = BirthShape.Box },
        fromAbove = everywhere with
        {
            Rate = 2.6f, BoxSize = square with { Y = 20 }, Direction = -90, Speed = new(90, 150), Life = 9, Size = new(24, 50), Sway = 70, SwaysPerSecond = new(.15f, .35f), Rotation = new(0, 360), Spin = new(-90, 90),
            ColorOverLife = new((0, Color.White), (.85f, Color.White), (1, Color.White.WithAlpha(0))),
        },
        inTheSky = everywhere with
        {
            BoxSize = square with { Y = 620 }, ShapePosition = new(0, -360), ColorOverLife = new((0, Color.White.WithAlpha(0)), (.2f, Color.White), (.75f, Color.White), (1, Color.White.WithAlpha(0))),
        },
        lanterns = inTheSky with { Rate = .8f, Direction = 90, Speed = new(24, 46), Life = 12, Size = new(34, 64), Sway = 16, SwaysPerSecond = new(.08f, .16f) },
        stars = inTheSky with { Rate = 5, Life = new(1.6f, 3), Size = new(24, 66), SizeOverLife = new((0, .2f), (.4f, 1), (.6f, .8f), (1, .2f)), Spin = new(-20, 20) },
        snow = fromAbove with { Rate = 4.5f, Speed = new(70, 130), Life = 11, Size = new(14, 38), Sway = 34, Spin = new(-40, 40) };

    public EventAir() => _ = new SceneObject("Air", Place.Top(0, -40, 0, 0)) { this };

    void Constructor(ShownEvent shown, IAssetManager assets)
    {
        var path = AssetPath.Event.GetFloatingPath(shown.EventId);
        // An event without such a picture gets no emitter.
        if (!assets.ExistsInCatalog(path)) return;
        // Ids without a motion of their own, such as 2, use fromAbove.
        var settings = shown.EventId switch { 1 => lanterns, 3 => stars, 4 => snow, _ => fromAbove };
        assets.Load<Sprite>(path, piece => Object.Add(new SceneObject("Pieces", Place.Center(0, 0)) { new ParticleGraphic(new ParticleEmitter(settings with { Sprites = [piece!] })) { PlaysOnEnable = true } }));
    }
}

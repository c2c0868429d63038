/*
 * Describes the particle effects that a gacha page can show, one template layout for each kind. A
 * subclass only passes its type and settings to the base class, which derives the asset name from
 * the type and builds a GachaSelectParticle with three systems from the settings. The pictures are
 * not set here: GachaSelectContentView copies the template and gives it the textures. Positions
 * count from the middle of the page, with y pointing up.
 */
using System.Numerics;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Gachas.Select.Particles;

/// <summary>Particles for a page of 1080 x 1340 units. Up to three pictures take turns, the later ones smaller and fewer.</summary>
public abstract class GachaParticleLayout(GachaSelectParticleType type, ParticleSettings settings) : ITemplateLayout
{
    /// <summary>
    /// Has to stay above Fall, because static fields are initialized in the order of the text and
    /// Fall computes its box and position from it.
    /// </summary>
    protected static readonly Vector2 Page = new(1080, 1340);

    /// <summary>
    /// Fades in over the first 15 percent of a life and out over the last 20. A life of 2 seconds
    /// is at full strength from 0.3 to 1.6.
    /// </summary>
    protected static readonly Gradient Soft = new((0, Color.White.WithAlpha(0)), (.15f, Color.White), (.8f, Color.White), (1, Color.White.WithAlpha(0)));

    /// <summary>
    /// The path is made from the number of the enum value, so renumbering GachaSelectParticleType
    /// changes the name under which a template is found.
    /// </summary>
    public string Name => AssetPath.Gacha.GetParticlesPath((int)type);
    public IEnumerable<string> Needs => [];

    /// <summary>
    /// Scales Rate and Size only. Fall's rate of 3.4 and size of 70 to 130 become 2.72 and 56 to
    /// 104, then 2.04 and 42 to 78. Bursts keep their full counts in all three systems.
    /// </summary>
    public SceneObject Build() => new($"{type}", Place.Fill())
    {
        new GachaSelectParticle { Systems = [.. new[] { 1, .8f, .6f }.Select(share => settings with { Rate = settings.Rate * share, Size = new(settings.Size.Low * share, settings.Size.High * share) })] },
    };

    /// <summary>From above the page to below it.</summary>
    protected static readonly ParticleSettings Fall = new()
    {
        IsLoop = true, StartsFull = true, Rate = 3.4f, Shape = BirthShape.Box, BoxSize = new(Page.X + 100, 10), ShapePosition = new(0, Page.Y / 2 + 90), Direction = -90, Speed = new(130, 230),
        Life = 11, Size = new(70, 130), ColorOverLife = new((0, Color.White.WithAlpha(.95f))),
    };
}

/// <summary>Here and there one lights up.</summary>
public sealed class TwinkleLayout() : GachaParticleLayout(GachaSelectParticleType.Twinkle, new()
{
    IsLoop = true, StartsFull = true, Rate = 7, Shape = BirthShape.Box, BoxSize = Page, Life = new(1.4f, 2.6f), Size = new(60, 150), SizeOverLife = new((0, .2f), (.3f, 1.1f), (.5f, .9f), (.7f, 1.05f), (1, .2f)),
    Rotation = new(-25, 25), Spin = new(-20, 20), ColorOverLife = Soft,
});

/// <summary>
/// Keeps the speed and life of Fall: the slowest picture covers 130 * 11 = 1430 units, just the way
/// from 90 above the page to its lower edge. Lowering either one lets pictures vanish in view.
/// </summary>
public sealed class VerticalFallLayout() : GachaParticleLayout(GachaSelectParticleType.VerticalFall, Fall with { Rate = 6, Sway = 16, SwaysPerSecond = new(.15f, .3f), Spin = new(-30, 30) });

public sealed class RotationalFallLayout() : GachaParticleLayout(GachaSelectParticleType.RotationalFall, Fall with { Speed = new(190, 320), Rotation = new(0, 360), Spin = new(-170, 170) });

public sealed class SwayFallLayout() : GachaParticleLayout(GachaSelectParticleType.SwayFall, Fall with { Rate = 4.5f, Speed = new(110, 180), Sway = 90, SwaysPerSecond = new(.2f, .4f), Rotation = new(0, 360), Spin = new(-90, 90) });

/// <summary>
/// Fall turned upside down: the start below the page and the upward direction belong together. Even
/// the slowest picture gets past the upper edge, as 90 * 16 = 1440 exceeds 1340 + 90. The long life
/// also keeps about 1.4 * 16 = 22 of them in the air in the first system.
/// </summary>
public sealed class RiseLayout() : GachaParticleLayout(GachaSelectParticleType.Rise, Fall with
{
    Rate = 1.4f, ShapePosition = new(0, -Page.Y / 2 - 90), Direction = 90, Speed = new(90, 150), Life = 16, Size = new(90, 190), Sway = 36, SwaysPerSecond = new(.1f, .2f), Rotation = new(-6, 6),
});

/// <summary>Sparks that a warm breath carries up from the machine.</summary>
public sealed class SteamAndSparkLayout() : GachaParticleLayout(GachaSelectParticleType.SteamAndSpark, new()
{
    IsLoop = true, StartsFull = true, Rate = 9, Shape = BirthShape.Box, BoxSize = new(760, 200), ShapePosition = new(0, -330), Direction = new(70, 110), Speed = new(120, 330), Drag = .25f, Life = new(2, 4), Size = new(50, 130),
    Sway = 46, SwaysPerSecond = new(.2f, .5f), SizeOverLife = new((0, .3f), (.25f, 1), (1, .3f)), Spin = new(-60, 60), ColorOverLife = Soft,
});

/// <summary>
/// Each loop of 2.4 seconds throws 22 + 16 + 20 = 58 pictures per system. Those of the last burst
/// can live until 1.5 + 1.8 = 3.3, so they overlap the first burst of the next loop.
/// </summary>
public sealed class FireworkLayout() : GachaParticleLayout(GachaSelectParticleType.Firework, new()
{
    IsLoop = true, Duration = 2.4f, Bursts = [new(0, 22), new(.8f, 16), new(1.5f, 20)], Shape = BirthShape.Ring, Radius = 24, ShapePosition = new(0, 260), Speed = new(300, 620), Drag = 1.6f, Gravity = new(0, -130), Life = new(1.1f, 1.8f),
    Size = new(40, 80), Spin = new(-200, 200), SizeOverLife = new((0, .4f), (.2f, 1), (1, .3f)), ColorOverLife = new((0, Color.White), (.6f, Color.White), (1, Color.White.WithAlpha(0))),
});

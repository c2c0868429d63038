using System.Numerics;
using Hidamari.Engine.Animation;

namespace Hidamari.Engine.Graphics.Particles;

/// <summary>Where particles are born around the emitter's place.</summary>
public enum BirthShape
{
    Point,
    /// <summary>Anywhere within <see cref="ParticleSettings.Radius"/>.</summary>
    Disc,
    /// <summary>On the edge of that disc.</summary>
    Ring,
    Box,
}

/// <summary>Many particles at one moment of a pass.</summary>
public readonly record struct Burst(float Time, int Count);

/// <summary>
/// How an emitter's particles are born, move and look. Lengths are in units of the emitter, times in seconds, angles in degrees
/// against the clock from "right" on. Change one value of a running emitter with <c>emitter.Settings = emitter.Settings with { ... }</c>.
/// </summary>
public sealed record ParticleSettings
{
    /// <summary>Length of one pass, in which particles are born.</summary>
    public float Duration { get; init; } = 1;
    public bool IsLoop { get; init; }

    /// <summary>For loops: begins as if it had run for long.</summary>
    public bool StartsFull { get; init; }

    /// <summary>Particles per second.</summary>
    public float Rate { get; init; }
    public Burst[] Bursts { get; init; } = [];

    /// <summary>None are born while so many live.</summary>
    public int Most { get; init; } = 500;

    public BirthShape Shape { get; init; }
    public float Radius { get; init; }
    public Vector2 BoxSize { get; init; }

    /// <summary>Moves the shape away from the emitter.</summary>
    public Vector2 ShapePosition { get; init; }

    /// <summary>Where they fly; none = away from the shape's middle, or anywhere from a point.</summary>
    public Between? Direction { get; init; }
    public Between Speed { get; init; }
    public Vector2 Gravity { get; init; }

    /// <summary>Share of the speed that is lost in a second, as friction does it: 0 = none, 5 = soon at rest.</summary>
    public float Drag { get; init; }

    /// <summary>How far they swing to both sides, and how often in a second: leaves, snow.</summary>
    public float Sway { get; init; }
    public Between SwaysPerSecond { get; init; } = .5f;

    public Between Life { get; init; } = 1;

    /// <summary>Width.</summary>
    public Between Size { get; init; } = 1;
    /// <summary>Factor from birth (0) to death (1).</summary>
    public Curve? SizeOverLife { get; init; }

    public Between Rotation { get; init; }
    /// <summary>Degrees per second.</summary>
    public Between Spin { get; init; }

    /// <summary>Each particle takes one colour of it at random.</summary>
    public Gradient Colors { get; init; } = Color.White;
    /// <summary>Multiplied with the first colour, from birth (0) to death (1).</summary>
    public Gradient? ColorOverLife { get; init; }

    /// <summary>None = plain squares.</summary>
    public Sprite[] Sprites { get; init; } = [];
    /// <summary>Shows all sprites one after the other during a life; else each particle keeps one at random.</summary>
    public bool PlaysSprites { get; init; }
    public Blend Blend { get; init; }
    public Material? Material { get; init; }

    /// <summary>When the emitter has a target: the part of a life that is flown freely before it pulls.</summary>
    public float FreeFlight { get; init; } = .3f;
}

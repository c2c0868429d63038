using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Lines;

/// <summary>Lines that run together at a point, as in a comic when something strikes the eye.</summary>
public sealed class Concentration : LineEffect
{
    public Concentration()
    {
        (Color, NoiseScale, NoiseDensity, Speed, Radius) = (Color.Black, 400, .7f, .15f, .9f);
        (ExtendRate, Smoothness, Center) = (Vector2.One, .6f, new(.5f));
    }

    public Color Color { get => Rgba(); set => Set(value); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Number of places for lines around the point.</summary>
    public float NoiseScale { get => Number(); set => Set(value, 0, 1000); }

    /// <summary>Part of the places that stay empty.</summary>
    public float NoiseDensity { get => Number(); set => Set(value, 0, 1); }
    public float Speed { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Of the free middle; 1 reaches the farthest edge.</summary>
    public float Radius { get => Number(); set => Set(value, 0, 5); }
    public Vector2 ExtendRate { get => Pair(); set => Set(value); }
    public float Smoothness { get => Number(); set => Set(value, 0, 1); }

    /// <summary>As parts of the picture, from its upper left corner.</summary>
    public Vector2 Center { get => Pair(); set => Set(value); }
    public bool CorrectionAspect { get => Number() > 0; set => Set(value); }

    public override bool IsActive => Intensity > 0;
}

using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Lines;

/// <summary>Lines that shoot past, as in a comic when somebody runs.</summary>
public sealed class LinearEffectLine : LineEffect
{
    public LinearEffectLine() => (Color, NoiseScale, NoiseDensity, Speed, Edge, Smoothness) = (Color.Black, 3.5f, .9f, 1, .9f, .1f);

    public Color Color { get => Rgba(); set => Set(value); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }
    public float NoiseScale { get => Number(); set => Set(value, 0, 10); }
    public float NoiseDensity { get => Number(); set => Set(value, 0, 1); }
    public float Speed { get => Number(); set => Set(value, 0, 1); }

    /// <summary>How bright the noise must be for a line.</summary>
    public float Edge { get => Number(); set => Set(value, 0, 1); }
    public float Smoothness { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Radians.</summary>
    public float Rotation { get => Number(); set => Set(value, 0, MathF.Tau); }

    public override bool IsActive => Intensity > 0;
}

using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Colors;

/// <summary>Everywhere at once, across the picture, or from its middle outwards.</summary>
public enum FadeMode { Normal, Directional, Spread }

public enum FadeType { OneSide, TwoSide }

public enum FadeDir { Forward, Inverse }

/// <summary>Covers the picture with a colour: nothing of it at intensity 0, all at 1.</summary>
public sealed class Fade : PostProcessComponent
{
    public Fade() => (Mode, Color) = (FadeMode.Directional, Color.Black);

    public FadeMode Mode { get => (FadeMode)Number(); set => Set((int)value, 0, 2); }
    public FadeType Type { get => (FadeType)Number(); set => Set((int)value, 0, 1); }
    public Color Color { get => Rgba(); set => Set(value); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }
    public FadeDir Direction { get => (FadeDir)Number(); set => Set((int)value, 0, 1); }
    public float Smoothness { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Radians.</summary>
    public float Rotation { get => Number(); set => Set(value, 0, MathF.Tau); }

    /// <summary>Bends the edge.</summary>
    public float Curvature { get => Number(); set => Set(value, 0, 1); }

    public override bool IsActive => Intensity > 0;
}

/*
 * Holds the settings for one colour laid over the picture, of which the strength alone decides
 * whether the effect is active.
 */
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Colors;

public enum BlendModeType { Mul, Add }

/// <summary>One colour over the whole picture.</summary>
public sealed class ColorBlend : PostProcessComponent
{
    public ColorBlend() => Color = Color.Black;

    /// <summary>
    /// The limits are the first and last mode, so another mode needs a higher one.
    /// </summary>
    public BlendModeType BlendMode { get => (BlendModeType)Number(); set => Set((int)value, 0, 1); }
    public float ColorStrength { get => Number(); set => Set(value, 0, 1); }
    public Color Color { get => Rgba(); set => Set(value); }

    public override bool IsActive => ColorStrength > 0;
}

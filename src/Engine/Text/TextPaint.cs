using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>The colours of a text. Widths are in units of the interface.</summary>
public readonly record struct TextPaint(Color Color)
{
    /// <summary>When given, letters go over from <see cref="Color"/> at their top to this at their foot.</summary>
    public Color? LowerColor { get; init; }

    /// <summary>Width of the outline around each letter; it grows outwards only.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; }

    /// <summary>Where the shadow lies, with y growing upwards.</summary>
    public Vector2 Shadow { get; init; }

    /// <summary>Clear = no shadow.</summary>
    public Color ShadowColor { get; init; }
}

using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

public enum HorizontalAlignment { Left, Center, Right }

public enum VerticalAlignment { Top, Middle, Bottom }

/// <summary>What happens to a text that is larger than its area.</summary>
public enum TextOverflow
{
    /// <summary>It runs past the edges.</summary>
    Visible,

    /// <summary>It is cut off exactly at the edges.</summary>
    Clip,

    /// <summary>Lines without room are left out, and the last one ends with "…".</summary>
    Ellipsis,
}

/// <summary>How a text is set and coloured: one value for all texts of a kind. Sizes are in units of the interface.</summary>
public sealed record TextStyle
{
    public static readonly TextStyle Plain = new();

    public FontFamily Font { get; init; } = FontFamilies.Bold;
    public float Size { get; init; } = 29;

    /// <summary>When given, the text takes the largest size between this and <see cref="Size"/> at which it fits.</summary>
    public float? SmallestSize { get; init; }

    /// <summary>From one line to the next, in units of the font size.</summary>
    public float LineSpacing { get; init; } = 1.5f;

    public HorizontalAlignment Horizontal { get; init; } = HorizontalAlignment.Center;
    public VerticalAlignment Vertical { get; init; } = VerticalAlignment.Middle;

    /// <summary>Whether lines end at the edge of the area, or only at line feeds.</summary>
    public bool Wraps { get; init; } = true;

    public int MostLines { get; init; } = int.MaxValue;
    public TextOverflow Overflow { get; init; }

    /// <summary>What sprite tags show.</summary>
    public InlinePictures Pictures { get; init; } = InlinePictures.Common;

    public TextPaint Paint { get; init; } = new(Color.White);
}

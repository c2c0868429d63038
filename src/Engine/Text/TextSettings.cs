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

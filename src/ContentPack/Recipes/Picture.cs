namespace Hidamari.ContentPack.Recipes;

/// <summary>One picture of the pack and how to draw it.</summary>
/// <param name="Path">What the game asks for, such as "Images/Items/1010000001"; inside an atlas the sprite's exact name.</param>
/// <param name="Draw">Called on a worker thread.</param>
public sealed record Picture(string Path, Func<Painting> Draw)
{
    /// <summary>Load path of the atlas that the picture belongs to, or none for a container of its own.</summary>
    public string? Atlas { get; init; }

    /// <summary>The point that is placed, as fractions from the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(.5f, .5f);

    /// <summary>Widths in pixels that keep their size when stretched: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Pixels for one unit of the world or the interface.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>Its edges meet those of others, so each pixel is stored exactly.</summary>
    public bool IsTile { get; init; }

    /// <summary>Anything the drawing depends on besides the code, so that the builder knows when to draw it anew.</summary>
    public string Version { get; init; } = "";
}

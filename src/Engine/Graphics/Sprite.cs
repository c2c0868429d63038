using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>A part of a texture with what is needed to place it.</summary>
/// <param name="Source">In pixels of the texture, from its upper left corner.</param>
/// <param name="Pivot">The point that is placed, as fractions of the size from the lower left corner.</param>
/// <param name="Border">Widths that keep their size when stretched: left, bottom, right, top.</param>
/// <param name="PixelsPerUnit">Pixels of the picture for one unit of the world or of the interface.</param>
public sealed record Sprite(string Name, Texture Texture, Rect Source, Vector2 Pivot, Vector4 Border = default, float PixelsPerUnit = 1)
{
    public Vector2 Size => Source.Size / PixelsPerUnit;

    /// <summary>All of a texture, placed by its middle.</summary>
    public static Sprite Of(Texture texture, float pixelsPerUnit = 1) =>
        new(texture.Name, texture, new(0, 0, texture.Width, texture.Height), new(.5f), PixelsPerUnit: pixelsPerUnit);
}

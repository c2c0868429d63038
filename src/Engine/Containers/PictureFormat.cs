/*
 * Stores a single picture as eleven floats that place the sprite, followed by its pixel block.
 * Nothing in the bytes marks where either part begins, so Write and Read must take them in the
 * same order. Read has PixelBlock make the texture, then binds the place to it.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Containers;

/// <summary>How a sprite lies in its texture, without the texture.</summary>
public readonly record struct SpritePlace(Rect Source, Vector2 Pivot, Vector4 Border, float PixelsPerUnit)
{
    internal void Write(BinaryWriter to)
    {
        ReadOnlySpan<float> values =
        [
            Source.X, Source.Y, Source.Width, Source.Height, Pivot.X, Pivot.Y, Border.X, Border.Y, Border.Z, Border.W, PixelsPerUnit,
        ];
        foreach (var value in values) to.Write(value);
    }

    /// <summary>
    /// C# evaluates arguments from left to right, so these reads follow the order of the values in
    /// Write; a swap on one side alone would mix them up without an error.
    /// </summary>
    internal static SpritePlace Read(BinaryReader from) => new(
        new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()),
        new(from.ReadSingle(), from.ReadSingle()),
        new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()),
        from.ReadSingle());

    internal Sprite On(Texture texture, string name) => new(name, texture, Source, Pivot, Border, PixelsPerUnit);
}

/// <summary>A single picture: gives a sprite and its texture, both named like the last part of its path.</summary>
static class PictureFormat
{
    public static byte[] Write(int width, int height, ReadOnlySpan<byte> pixels, SpritePlace place, PixelPacking packing)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        place.Write(to);
        PixelBlock.Write(to, width, height, pixels, packing);
        return bytes.ToArray();
    }

    public static object[] Read(Entry entry, EntryReader from)
    {
        var place = SpritePlace.Read(from);
        // "Menu/Close" gives "Close"; without a slash LastIndexOf gives -1, so the whole name
        // stays.
        var name = entry.Name[(entry.Name.LastIndexOf('/') + 1)..];
        var texture = PixelBlock.ReadForDrawing(from, name);
        return [place.On(texture, name), texture];
    }
}

/*
 * Turns a drawn picture into an RGBA texture in managed memory and decides how its pixels may be
 * packed. Packing reads the alpha bytes that Paint has filled in, so it takes the finished
 * texture.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;

namespace Hidamari.ContentPack.Building;

/// <summary>Finished pixels and how they are stored.</summary>
static class Painted
{
    const int SmallestScene = 300_000;

    public static Texture Paint(string name, Painting picture)
    {
        using var bitmap = picture.Paint();
        var info = new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        using var pixmap = bitmap.PeekPixels();
        unsafe
        {
            fixed (byte* to = pixels)
                if (!pixmap.ReadPixels(info, (nint)to, info.RowBytes)) throw new InvalidDataException("Its pixels cannot be read.");
        }
        Grain.Remove(pixels);
        return new Texture(name, info.Width, info.Height, pixels);
    }

    /// <summary>Large pictures without holes are painted scenes, which pack well.</summary>
    public static PixelPacking Packing(Texture picture)
    {
        if (picture.Width * picture.Height < SmallestScene) return PixelPacking.Exact;
        // Alpha is the fourth byte of a pixel, hence the start at 3; a single pixel below 255
        // keeps the whole picture exact.
        for (var i = 3; i < picture.Pixels!.Length; i += 4)
            if (picture.Pixels[i] < 255) return PixelPacking.Exact;
        return PixelPacking.Small;
    }
}

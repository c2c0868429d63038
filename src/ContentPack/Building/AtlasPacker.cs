using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;

namespace Hidamari.ContentPack.Building;

/// <summary>Lays pictures out in rows, the highest first, on as many pages as they need.</summary>
static class AtlasPacker
{
    const int PageSize = 2048;

    /// <summary>Around each picture its outermost pixels are repeated once, so that stretched edges do not fade into the gap.</summary>
    const int Edge = 1;

    /// <summary>Keeps neighbours from shining in where a picture is drawn at a quarter of its size, from the smaller copies of the page.</summary>
    const int Gap = 8;

    public static List<AtlasPage> Pack(IEnumerable<(Picture Recipe, Texture Drawn)> pictures)
    {
        var pages = new List<AtlasPage>();
        var row = new Cursor();
        var placed = new List<(Picture Recipe, Texture Drawn, int X, int Y)>();
        foreach (var (recipe, drawn) in pictures.OrderByDescending(picture => picture.Drawn.Height).ThenBy(picture => picture.Recipe.Path, StringComparer.Ordinal))
        {
            int width = drawn.Width + Gap, height = drawn.Height + Gap;
            if (width > PageSize || height > PageSize) throw new InvalidDataException($"{recipe.Path} ({drawn.Width} x {drawn.Height}) is too large for an atlas.");
            if (row.X + width > PageSize) row = new(0, row.Y + row.Height, 0, row.Right);
            if (row.Y + height > PageSize)
            {
                pages.Add(Page(placed, row));
                placed.Clear();
                row = new();
            }
            placed.Add((recipe, drawn, row.X + Edge, row.Y + Edge));
            row = new(row.X + width, row.Y, Math.Max(row.Height, height), Math.Max(row.Right, row.X + width));
        }
        if (placed.Count > 0) pages.Add(Page(placed, row));
        return pages;
    }

    readonly record struct Cursor(int X, int Y, int Height, int Right);

    static AtlasPage Page(List<(Picture Recipe, Texture Drawn, int X, int Y)> placed, Cursor end)
    {
        int width = end.Right, height = end.Y + end.Height;
        var pixels = new byte[width * height * 4];
        foreach (var (_, drawn, x, y) in placed)
        {
            for (var line = -Edge; line < drawn.Height + Edge; line++)
            {
                var from = drawn.Pixels.AsSpan(Math.Clamp(line, 0, drawn.Height - 1) * drawn.Width * 4, drawn.Width * 4);
                var to = pixels.AsSpan(((y + line) * width + x) * 4);
                from.CopyTo(to);
                from[..4].CopyTo(pixels.AsSpan(((y + line) * width + x - 1) * 4));
                from[^4..].CopyTo(to[from.Length..]);
            }
        }
        return new(width, height, pixels, [.. placed.Select(one => (one.Recipe.Path, Place(one.Recipe, new(one.X, one.Y, one.Drawn.Width, one.Drawn.Height))))]);
    }

    public static SpritePlace Place(Picture recipe, Rect source) => new(source, recipe.Pivot, recipe.Border, recipe.PixelsPerUnit);
}

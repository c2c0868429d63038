using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>A texture that fills up with glyphs, row by row.</summary>
sealed class GlyphPage : IDisposable
{
    readonly byte[] pixels;
    int x, y, rowHeight;

    public GlyphPage(int size)
    {
        Size = size;
        pixels = new byte[size * size * 4];
        Texture = new("glyphs", size, size, pixels);
    }

    public int Size { get; }
    public Texture Texture { get; }

    public bool TryPlace(int width, int height, out int left, out int top)
    {
        var startsRow = x + width > Size;
        (left, top) = startsRow ? (0, y + rowHeight) : (x, y);
        if (width > Size || top + height > Size) return false;
        rowHeight = startsRow ? height : Math.Max(rowHeight, height);
        (x, y) = (left + width, top);
        return true;
    }

    /// <summary>Where the pixels of a place are written, and the bytes from one row to the next.</summary>
    public Span<byte> Write(int left, int top, out int stride)
    {
        stride = Size * 4;
        Texture.Pixels = pixels;
        return pixels.AsSpan((top * Size + left) * 4);
    }

    public void Clear()
    {
        (x, y, rowHeight) = (0, 0, 0);
        Array.Clear(pixels);
        Texture.Pixels = pixels;
    }

    public void Dispose() => Texture.Dispose();
}

using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>A texture that fills up with glyphs, row by row.</summary>
sealed class GlyphPage(int size) : IDisposable
{
    int x, y, rowHeight;

    public int Size { get; } = size;
    public Texture Texture { get; } = new("glyphs", size, size, null, TextureKind.Glyphs);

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
    public Span<byte> Write(int left, int top, int width, int height, out int stride) => Texture.Write(new(left, top, width, height), out stride);

    public void Clear()
    {
        (x, y, rowHeight) = (0, 0, 0);
        var all = Texture.Write(new(0, 0, Size, Size), out _);
        all.Clear();
    }

    public void Dispose() => Texture.Dispose();
}

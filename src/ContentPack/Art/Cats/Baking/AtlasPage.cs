using Hidamari.ContentPack.Building;
using Hidamari.Engine.Graphics;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>
/// Puts pictures on a page that is about square. The highest come first, and each goes where it lies lowest on those that are there.
/// Memory is what limits a crowd, so a tenth of it is worth more than a simple row.
/// </summary>
sealed class AtlasPage
{
    /// <summary>Keeps neighbours from shining in, also in the smaller copies of the page.</summary>
    const int Margin = 4;

    /// <summary>Heights are kept for columns of so many pixels.</summary>
    const int Column = 4;

    readonly Dictionary<SKBitmap, Rect> places = new(ReferenceEqualityComparer.Instance);

    /// <param name="pictures">May name one several times.</param>
    public AtlasPage(IEnumerable<SKBitmap> pictures)
    {
        SKBitmap[] sorted = [.. pictures.Distinct().OrderByDescending(p => p.Height).ThenByDescending(p => p.Width)];
        var area = sorted.Sum(p => (p.Width + Margin) * (p.Height + Margin));
        Width = Math.Max((int)MathF.Sqrt(area * 1.06f), sorted.Max(p => p.Width) + 2 * Margin) + 31 & ~31;
        var heights = new int[Width / Column];
        foreach (var picture in sorted) Place(picture, heights);
        Height = heights.Max();
        Pixels = new byte[Width * Height * 4];
        foreach (var (picture, place) in places) Copy(picture, place);
        Grain.Remove(Pixels);
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }
    public Rect this[SKBitmap picture] => places[picture];

    void Place(SKBitmap picture, int[] heights)
    {
        var columns = (picture.Width + Margin + Column - 1) / Column;
        var (best, lowest) = (0, int.MaxValue);
        for (var first = 0; first + columns <= heights.Length; first++)
        {
            var top = 0;
            foreach (var height in heights.AsSpan(first, columns)) top = Math.Max(top, height);
            if (top < lowest) (best, lowest) = (first, top);
        }
        places[picture] = new(best * Column + Margin / 2, lowest + Margin / 2, picture.Width, picture.Height);
        heights.AsSpan(best, columns).Fill(lowest + picture.Height + Margin);
    }

    void Copy(SKBitmap picture, Rect place)
    {
        var from = picture.GetPixelSpan();
        for (var y = 0; y < picture.Height; y++)
            from.Slice(y * picture.RowBytes, picture.Width * 4).CopyTo(Pixels.AsSpan((((int)place.Y + y) * Width + (int)place.X) * 4));
    }
}

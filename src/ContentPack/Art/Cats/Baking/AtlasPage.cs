using Hidamari.Engine.Graphics;
using SkiaSharp;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>Puts pictures side by side in rows, the highest first, with a margin that keeps neighbours from shining in.</summary>
sealed class AtlasPage
{
    const int Margin = 4;
    static readonly int[] Widths = [512, 768, 1024, 1280, 1536, 2048];

    readonly Dictionary<SKBitmap, Rect> places = new(ReferenceEqualityComparer.Instance);

    /// <param name="pictures">May name one several times.</param>
    public AtlasPage(IEnumerable<SKBitmap> pictures)
    {
        SKBitmap[] sorted = [.. pictures.Distinct().OrderByDescending(p => p.Height).ThenByDescending(p => p.Width)];
        // A square wastes the least at its edges and stays within what every graphics card takes.
        Width = Widths.Where(w => w > sorted.Max(p => p.Width) + 2 * Margin).MinBy(w => Math.Abs(Place(sorted, w) - w) + Place(sorted, w) * w / 4000);
        Height = Place(sorted, Width);
        Pixels = new byte[Width * Height * 4];
        foreach (var (picture, place) in places) Copy(picture, place);
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }
    public Rect this[SKBitmap picture] => places[picture];

    int Place(SKBitmap[] sorted, int width)
    {
        int x = Margin, y = Margin, row = 0;
        foreach (var picture in sorted)
        {
            if (x + picture.Width + Margin > width)
            {
                x = Margin;
                y += row + Margin;
                row = 0;
            }
            places[picture] = new(x, y, picture.Width, picture.Height);
            x += picture.Width + Margin;
            row = Math.Max(row, picture.Height);
        }
        return y + row + Margin;
    }

    void Copy(SKBitmap picture, Rect place)
    {
        var from = picture.GetPixelSpan();
        for (var y = 0; y < picture.Height; y++)
            from.Slice(y * picture.RowBytes, picture.Width * 4).CopyTo(Pixels.AsSpan((((int)place.Y + y) * Width + (int)place.X) * 4));
    }
}

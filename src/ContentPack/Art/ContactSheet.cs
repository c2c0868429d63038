/*
 * Paints many pictures in parallel, shrinks them, finds a place for each in rows and copies them
 * onto one bitmap. Draw keeps the input order throughout, because images and places are paired by
 * position. The small bitmaps are all held in memory until the sheet is laid out, then disposed
 * one by one; the finished sheet belongs to the caller.
 */
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art;

/// <summary>Many pictures on one sheet, for people to look at.</summary>
public static class ContactSheet
{
    const int Gap = 12, Caption = 18;

    /// <summary>Draws all pictures on all cores and lays them out in rows, shrunk to at most <paramref name="largest"/> pixels.</summary>
    /// <param name="captions">Typeface of the names; without one the sheet has none.</param>
    public static SKBitmap Draw(IEnumerable<Picture> pictures, int width = 1800, int largest = 420, SKTypeface? captions = null)
    {
        // Without a slash LastIndexOf gives -1, so the name starts at 0 and is the whole path.
        var drawn = pictures.AsParallel().AsOrdered().Select(p => (Name: p.Path[(p.Path.LastIndexOf('/') + 1)..], Image: Shrink(p.Draw().Paint(), largest))).ToArray();
        var places = Place(drawn.Select(d => d.Image), width, out var height);
        var sheet = new SKBitmap(width, height);
        using var canvas = new SKCanvas(sheet);
        using var font = captions == null ? null : new SKFont(captions, 11);
        using var ink = new SKPaint { Color = Tint.Plum, IsAntialias = true };
        canvas.Clear(Tint.Hex("#cfc4bd"));
        foreach (var ((name, image), place) in drawn.Zip(places))
        {
            // Frees the image at the end of each round, also when the round is cut short for want
            // of a font.
            using var spent = image;
            using (var shown = SKImage.FromBitmap(image)) canvas.DrawImage(shown, place.X, place.Y, SKSamplingOptions.Default);
            if (font == null) continue;
            canvas.DrawText(name, place.X, place.Y + image.Height + 12, SKTextAlign.Left, font, ink);
        }
        return sheet;
    }

    static SKBitmap Shrink(SKBitmap image, int largest)
    {
        // Never enlarges: from scale 1 upwards the same bitmap goes back. Otherwise the source is
        // disposed after resizing. With largest 420, a picture of 840 x 1 becomes 420 x 1, as Max
        // keeps a side from reaching 0.
        var scale = largest / (float)Math.Max(image.Width, image.Height);
        if (scale >= 1) return image;
        using (image)
            return image.Resize(new SKSizeI(Math.Max(1, (int)(image.Width * scale)), Math.Max(1, (int)(image.Height * scale))),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    static List<SKPointI> Place(IEnumerable<SKBitmap> images, int width, out int height)
    {
        List<SKPointI> places = [];
        int x = Gap, y = Gap, row = 0;
        foreach (var image in images)
        {
            // At width 1800, images of 420 start at 12, 444, 876 and 1308, and the fifth wraps.
            // The test x > Gap keeps an image wider than the sheet from leaving an empty row.
            if (x > Gap && x + image.Width + Gap > width) (x, y, row) = (Gap, y + row + Caption + Gap, 0);
            places.Add(new(x, y));
            x += Math.Max(image.Width, 60) + Gap;
            row = Math.Max(row, image.Height);
        }
        height = y + row + Caption + Gap;
        return places;
    }
}

/*
 * Turns a glyph key into coverage bytes in three steps: Outline gets the path, Measure finds its
 * pixel box, and Paint draws into that box and copies it out. Paint needs the box measured from
 * the same path and key. The two bitmaps are scratch space kept from glyph to glyph, so one Paint
 * must end before the next begins.
 */
using SkiaSharp;

namespace Hidamari.Engine.Text;

/// <summary>Draws single glyphs: how much of each pixel the letter covers, alone and with its outline.</summary>
sealed class GlyphPainter : IDisposable
{
    readonly SKPaint fill = new() { IsAntialias = true, Color = SKColors.White };
    readonly SKPaint outline = new() { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
    SKBitmap letter = NewBitmap(64, 64), outlined = NewBitmap(64, 64);

    /// <summary>The box of the glyph around its pen, with a clear edge.</summary>
    public static SKRectI Measure(SKPath path, GlyphKey key)
    {
        var box = path.TightBounds;
        // Left before the box is inflated, or a blank glyph would still take up room for its clear
        // edge.
        if (box.IsEmpty) return SKRectI.Empty;
        // Half of the stroke lies outside the letter: an Outline of 6 is drawn 3 pixels wide and
        // reaches 1.5 beyond it, so with the clear edge each side grows by 2.5.
        box.Inflate(key.Outline / 4f + 1, key.Outline / 4f + 1);
        box.Offset(key.Shift / 4f, 0);
        return new((int)MathF.Floor(box.Left), (int)MathF.Floor(box.Top), (int)MathF.Ceiling(box.Right), (int)MathF.Ceiling(box.Bottom));
    }

    public static SKPath? Outline(GlyphKey key)
    {
        using var font = new SKFont(key.Face.Typeface, key.Size / 4f) { Hinting = SKFontHinting.None, Subpixel = true };
        return font.GetGlyphPath(key.Id);
    }

    /// <summary>Writes two bytes for each pixel: the letter, and the letter with its outline.</summary>
    public unsafe void Paint(SKPath path, GlyphKey key, SKRectI box, Span<byte> pixels, int stride)
    {
        // Neither side ever shrinks: 64 x 64 and a box of 100 x 40 give 100 x 64.
        if (letter.Width < box.Width || letter.Height < box.Height) Grow(Math.Max(box.Width, letter.Width), Math.Max(box.Height, letter.Height));
        Draw(letter, path, fill, key, box);
        if (key.Outline > 0)
        {
            outline.StrokeWidth = key.Outline / 2f;
            Draw(outlined, path, outline, key, box);
        }
        // Without an outline the second bitmap still holds an earlier glyph, so both bytes come
        // from the letter.
        var wide = key.Outline > 0 ? outlined : letter;
        for (var y = 0; y < box.Height; y++)
        {
            var row = pixels[(y * stride)..];
            byte* from = (byte*)letter.GetAddress(0, y), fromWide = (byte*)wide.GetAddress(0, y);
            for (var x = 0; x < box.Width; x++) (row[x * 2], row[x * 2 + 1]) = (from[x], fromWide[x]);
        }
    }

    static void Draw(SKBitmap onto, SKPath path, SKPaint paint, GlyphKey key, SKRectI box)
    {
        using var canvas = new SKCanvas(onto);
        // The clip limits Clear to the part that is copied later.
        canvas.ClipRect(SKRect.Create(box.Width, box.Height));
        canvas.Clear();
        // Brings the box's upper left corner to the bitmap's origin: with a Shift of 3 and a Left
        // of -2 the pen stands at 2.75.
        canvas.Translate(key.Shift / 4f - box.Left, -box.Top);
        canvas.DrawPath(path, paint);
    }

    void Grow(int width, int height)
    {
        letter.Dispose();
        outlined.Dispose();
        (letter, outlined) = (NewBitmap(width, height), NewBitmap(width, height));
    }

    static SKBitmap NewBitmap(int width, int height) => new(width, height, SKColorType.Alpha8, SKAlphaType.Premul);

    public void Dispose()
    {
        letter.Dispose();
        outlined.Dispose();
        fill.Dispose();
        outline.Dispose();
    }
}

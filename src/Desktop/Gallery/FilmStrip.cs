/*
 * Runs the host forward from moment to moment and draws each picture, scaled down and marked with
 * its time, into one sheet. Take works out the size of the pictures and the grid, skips the frames
 * between two moments and lets Draw fill the next cell, row by row. Times count from the call of
 * Take, and the host stays at the last moment afterwards.
 */
using System.Globalization;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;
using SkiaSharp;

namespace Hidamari.Desktop.Gallery;

/// <summary>Moments of one run side by side, each with its time: what moves cannot be judged by a single picture.</summary>
sealed class FilmStrip(GameHost host)
{
    const int WidestPicture = 270, Gap = 4;

    /// <param name="moments">From, to and number of pictures.</param>
    /// <param name="part">Of the window; none for all of it.</param>
    public Snapshot Take(double[] moments, double[]? part)
    {
        var (from, to, count) = (moments[0], moments[1], (int)moments[2]);
        var view = part is [var x, var y, var width, var height] ? SKRect.Create((float)x, (float)y, (float)width, (float)height) : SKRect.Create(host.Window!.Width, host.Window.Height);
        // Pictures are made smaller but not larger: a view 540 wide is halved, one 200 wide stays.
        var scale = Math.Min(1, WidestPicture / view.Width);
        var size = new SKSize(view.Width * scale, view.Height * scale);
        // Chooses the columns that bring the sheet near a square. For 40 pictures of 270 by 480
        // the root is 8.4, so 9 columns and 5 rows, about 2466 by 2420 pixels.
        var columns = Math.Min(count, (int)Math.Ceiling(Math.Sqrt(count * size.Height / size.Width)));
        using var sheet = new SKBitmap(new((int)(columns * (size.Width + Gap)), (int)((count + columns - 1) / columns * (size.Height + Gap)), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.White);
        var frames = 0;
        for (var i = 0; i < count; i++)
        {
            // Each moment is rounded to a frame counted from the start, and the host skips the
            // difference, so rounding errors don't add up. Max keeps a single picture from
            // dividing by zero; it is taken at "from".
            var frame = (int)Math.Round((from + (to - from) * i / Math.Max(1, count - 1)) * GameHost.FramesPerSecond);
            host.Skip((frame - frames) / (double)GameHost.FramesPerSecond);
            frames = frame;
            // The label gets the time of the rounded frame, which can differ a little from the
            // moment asked for.
            Draw(canvas, view, SKRect.Create(i % columns * (size.Width + Gap), i / columns * (size.Height + Gap), size.Width, size.Height), (double)frame / GameHost.FramesPerSecond);
        }
        return new(sheet.Width, sheet.Height, sheet.Bytes);
    }

    void Draw(SKCanvas canvas, SKRect view, SKRect place, double seconds)
    {
        var picture = host.TakePicture();
        using var image = SKImage.FromPixelCopy(new(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul), picture.Pixels);
        canvas.DrawImage(image, view, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var font = new SKFont(FontFamilies.Bold.Main.Typeface, 15);
        using SKPaint dark = new() { Color = new(0x4a, 0x2c, 0x40, 190) }, light = new() { Color = SKColors.White, IsAntialias = true };
        canvas.DrawRect(place.Left, place.Top, 58, 20, dark);
        canvas.DrawText(seconds.ToString("0.00", CultureInfo.InvariantCulture), place.Left + 5, place.Top + 15, SKTextAlign.Left, font, light);
    }
}

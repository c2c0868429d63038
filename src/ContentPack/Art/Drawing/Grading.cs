/*
 * Raises a picture's saturation and then bends its tones along an S-curve, with one filter that is
 * built once and shared by all calls of Apply.
 */
namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>The colours of <see cref="Painter.Graded"/>.</summary>
static class Grading
{
    /// <summary>
    /// Outputs for inputs a tenth apart: .1 sinks to .075, .8 rises to .84.
    /// </summary>
    static readonly float[] Curve = [0, .075f, .168f, .275f, .39f, .508f, .625f, .738f, .84f, .928f, 1];
    /// <summary>
    /// Has to stay below Curve, since static fields are set in textual order and Make reads it.
    /// </summary>
    static readonly SKColorFilter Filter = Make();

    /// <summary>Replaces the picture; the given one is disposed.</summary>
    public static SKBitmap Apply(SKBitmap picture)
    {
        var result = new SKBitmap(picture.Info);
        using (picture)
        using (var canvas = new SKCanvas(result))
        using (var paint = new SKPaint { ColorFilter = Filter, BlendMode = SKBlendMode.Src })
        using (var image = SKImage.FromBitmap(picture)) canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        return result;
    }

    static SKColorFilter Make()
    {
        // Each row of the matrix sums to 1, so greys stay grey.
        const float colour = 1.13f, r = .213f * (1 - colour), g = .715f * (1 - colour), b = .072f * (1 - colour);
        byte[] table = new byte[256], same = new byte[256];
        for (var i = 0; i < 256; i++)
        {
            same[i] = (byte)i;
            var at = i / 25.5f;
            // Stops at 9 so that 255, where at is 10, still has a right neighbour.
            var step = Math.Min((int)at, 9);
            table[i] = (byte)(255 * float.Lerp(Curve[step], Curve[step + 1], at - step) + .5f);
        }
        using var saturated = SKColorFilter.CreateColorMatrix([r + colour, g, b, 0, 0, r, g + colour, b, 0, 0, r, g, b + colour, 0, 0, 0, 0, 0, 1, 0]);
        using var curved = SKColorFilter.CreateTable(same, table, table, table);
        // The inner filter, saturation, runs first.
        return SKColorFilter.CreateCompose(curved, saturated);
    }
}

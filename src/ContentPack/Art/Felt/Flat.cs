/*
 * Wraps the paint objects that Skia needs for fills, lines, clips and gradients, so callers pass
 * only shapes, colours and numbers. Paints and filters live for one call and are disposed before
 * it returns. A shader from Gradient or Glow belongs to the caller until Fill takes it over.
 */
namespace Hidamari.ContentPack.Art.Felt;

/// <summary>Short forms for flat drawing on a canvas.</summary>
public static class Flat
{
    public static void Fill(this SKCanvas canvas, SKPath shape, SKColor colour, float blur = 0, float opacity = 1)
    {
        using var soft = Soft(blur);
        // The colour's own alpha counts as well as opacity: alpha 128 with opacity .5 gives about
        // .25.
        using var paint = new SKPaint { Color = colour.Opacity(opacity * colour.Alpha / 255f), IsAntialias = true, MaskFilter = soft };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills with a gradient and disposes it.</summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, SKShader gradient)
    {
        // The shader is gone after this, so each fill needs a new one.
        using (gradient)
        using (var paint = new SKPaint { Shader = gradient, IsAntialias = true }) canvas.DrawPath(shape, paint);
    }

    /// <summary>A thread with round ends.</summary>
    public static void Line(this SKCanvas canvas, SKPath path, SKColor colour, float width, float opacity = 1, float blur = 0, params float[] dash)
    {
        using var soft = Soft(blur);
        // No lengths mean an unbroken line. Otherwise Skia wants an even number of them, drawn and
        // skipped in turn. Round caps lengthen each dash by the width: 15 and 12 at width 5 look
        // like 20 and 7.
        using var dashes = dash.Length > 0 ? SKPathEffect.CreateDash(dash, 0) : null;
        using var paint = new SKPaint
        {
            Color = colour.Opacity(opacity), IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round,
                StrokeJoin = SKStrokeJoin.Round,
            MaskFilter = soft, PathEffect = dashes
        };
        canvas.DrawPath(path, paint);
    }

    public static void Clip(this SKCanvas canvas, SKPath shape, Action inner)
    {
        // Save and Restore confine the clip, and any matrix that inner sets, to this call; inner
        // must balance its own saves.
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        inner();
        canvas.Restore();
    }

    /// <summary>Straight gradient in a box; a and b are fractions of it.</summary>
    public static SKShader Gradient(SKRect box, Vector2 a, Vector2 b, params (float At, SKColor Colour)[] stops)
    {
        return SKShader.CreateLinearGradient(Place(a), Place(b), [.. stops.Select(s => s.Colour)], [.. stops.Select(s => s.At)],
            SKShaderTileMode.Clamp);

        SKPoint Place(Vector2 v) => new(box.Left + box.Width * v.X, box.Top + box.Height * v.Y);
    }

    /// <summary>Round gradient from the centre outwards.</summary>
    public static SKShader Glow(Vector2 centre, float radius, params (float At, SKColor Colour)[] stops) =>
        SKShader.CreateRadialGradient(centre.Point(), radius, [.. stops.Select(s => s.Colour)], [.. stops.Select(s => s.At)], SKShaderTileMode.Clamp);

    static SKMaskFilter? Soft(float blur) => blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
}

using System.Numerics;
using SkiaSharp;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>A picture in the making: flat shapes with gradients and soft edges, and pieces of felt between them, at any place, size and angle.</summary>
public sealed partial class Sketch : IDisposable
{
    readonly Plush? cloth;
    readonly SKMatrix toBox;
    SKCanvas canvas;

    /// <param name="left">With the others the part of the drawing that the picture shows, in the drawing's own units.</param>
    /// <param name="scale">Pixels for one unit.</param>
    public Sketch(float left, float top, float width, float height, float scale = 1)
    {
        Size = new((int)MathF.Round(width * scale), (int)MathF.Round(height * scale));
        cloth = new(SKRect.Create(left, top, width, height), scale);
        canvas = cloth.Canvas;
        toBox = canvas.TotalMatrix.Invert();
    }

    Sketch(SKCanvas canvas) => this.canvas = canvas;

    public SKSizeI Size { get; }
    public SKCanvas Canvas => canvas;

    public void Dispose() => cloth?.Dispose();

    /// <summary>Draws one picture from start to end.</summary>
    public static SKBitmap Picture(float left, float top, float width, float height, float scale, Action<Sketch> draw)
    {
        using var sketch = new Sketch(left, top, width, height, scale);
        draw(sketch);
        return sketch.Finish();
    }

    /// <summary>Drawn twice as large and halved: felt comes out finer. For pictures that are looked at closely.</summary>
    public static SKBitmap Fine(float left, float top, float width, float height, float scale, Action<Sketch> draw)
    {
        using var large = Picture(left, top, width, height, scale * 2, draw);
        return large.Resize(new SKSizeI((int)MathF.Round(width * scale), (int)MathF.Round(height * scale)), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>A picture that is full to its edges. It is drawn larger and cut, since felt would show a hem where it is cut off.</summary>
    public static SKBitmap Scene(float left, float top, float width, float height, float scale, Action<Sketch> draw)
    {
        var rim = MathF.Ceiling(80 / scale);
        using var large = Picture(left - rim, top - rim, width + 2 * rim, height + 2 * rim, scale, draw);
        var result = new SKBitmap(new SKImageInfo((int)MathF.Round(width * scale), (int)MathF.Round(height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var target = new SKCanvas(result);
        target.DrawBitmap(large, -MathF.Round(rim * scale), -MathF.Round(rim * scale), SKSamplingOptions.Default);
        return result;
    }

    /// <summary>The finished picture, without the few spare pixels that the felt works in.</summary>
    public SKBitmap Finish()
    {
        var result = new SKBitmap(new SKImageInfo(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var target = new SKCanvas(result);
        target.Clear(SKColors.Transparent);
        target.DrawBitmap(cloth!.Image, 0, 0, SKSamplingOptions.Default);
        return result;
    }

    public void Fill(Outline shape, Ink ink, float opacity = 1, float blur = 0, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        var path = shape.Path;
        using var soft = Soft(blur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft, BlendMode = mode };
        using var shader = ink.Apply(paint, path.TightBounds, opacity);
        canvas.DrawPath(path, paint);
    }

    /// <summary>A line with round ends and corners.</summary>
    public void Line(Outline line, Ink ink, float width, float opacity = 1, float blur = 0, float[]? dash = null)
    {
        var path = line.Path;
        using var soft = Soft(blur);
        using var dashes = dash == null ? null : SKPathEffect.CreateDash(dash, 0);
        using var paint = new SKPaint
        {
            IsAntialias = true, IsStroke = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, MaskFilter = soft, PathEffect = dashes
        };
        using var shader = ink.Apply(paint, path.TightBounds, opacity);
        canvas.DrawPath(path, paint);
    }

    /// <summary>The plum shadow that a shape throws: moved and blurred.</summary>
    public void Shadow(Outline shape, float x, float y, float blur, float opacity)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Fill(shape, Tint.Plum, opacity, blur);
        canvas.Restore();
    }

    public void At(float x, float y, Action draw) => At(x, y, 1, draw);

    public void At(float x, float y, float scale, Action draw, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        if (turn != 0) canvas.RotateDegrees(turn);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    public void At(Vector2 place, float scale, Action draw, float turn = 0) => At(place.X, place.Y, scale, draw, turn);

    public void Through(SKMatrix matrix, Action draw)
    {
        canvas.Save();
        canvas.Concat(matrix);
        draw();
        canvas.Restore();
    }

    public void Clip(Outline shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    /// <summary>Takes away everything outside a shape, felt too.</summary>
    public void Trim(Outline shape)
    {
        canvas.Save();
        canvas.ClipPath(shape.Path, SKClipOperation.Difference, true);
        canvas.Clear(SKColors.Transparent);
        canvas.Restore();
    }

    /// <summary>Draws a group as one, paler or out of focus.</summary>
    public void Layer(float opacity, Action draw, float blur = 0)
    {
        using var filter = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var paint = new SKPaint { Color = SKColors.Black.WithAlpha((byte)(opacity * 255)), ImageFilter = filter };
        canvas.SaveLayer(paint);
        draw();
        canvas.Restore();
    }

    static SKMaskFilter? Soft(float blur) => blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
}

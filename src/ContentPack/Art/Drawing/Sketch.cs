using System.Runtime.InteropServices;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>A picture in the making: flat shapes with gradients and soft edges, and pieces of felt between them, at any place, size and angle.</summary>
public sealed partial class Sketch
{
    readonly Plush? cloth;
    readonly SKMatrix toBox;
    readonly SKCanvas canvas;
    readonly bool isPlan;

    Sketch(Plush cloth)
    {
        this.cloth = cloth;
        canvas = cloth.Canvas;
        isPlan = cloth.IsPlan;
        toBox = canvas.TotalMatrix.Invert();
    }

    Sketch(SKCanvas canvas, bool isPlan) => (this.canvas, this.isPlan) = (canvas, isPlan);

    public SKCanvas Canvas => canvas;

    /// <summary>One picture from start to end. The drawing runs twice: once to see whether the picture is known, and again to paint it.</summary>
    /// <param name="left">With the next three the part of the drawing that the picture shows, in the drawing's own units.</param>
    /// <param name="scale">Pixels for one unit.</param>
    public static Painting Picture(float left, float top, float width, float height, float scale, Action<Sketch> draw) =>
        Painter.Sewn(SKRect.Create(left, top, width, height), scale, Pixels(width, height, scale), cloth => draw(new(cloth)));

    /// <summary>Drawn twice as large and halved: felt comes out finer. For pictures that are looked at closely.</summary>
    public static Painting Fine(float left, float top, float width, float height, float scale, Action<Sketch> draw) =>
        Picture(left, top, width, height, scale * 2, draw).Shrunk(Pixels(width, height, scale));

    /// <summary>A picture that is full to its edges. It is drawn larger and cut, since felt would show a hem where it is cut off.</summary>
    public static Painting Scene(float left, float top, float width, float height, float scale, Action<Sketch> draw)
    {
        var rim = MathF.Ceiling(80 / scale);
        var cut = (int)MathF.Round(rim * scale);
        return Picture(left - rim, top - rim, width + 2 * rim, height + 2 * rim, scale, draw).Cut(new(cut, cut), Pixels(width, height, scale));
    }

    static SKSizeI Pixels(float width, float height, float scale) => new((int)MathF.Round(width * scale), (int)MathF.Round(height * scale));

    /// <summary>Lays in a picture that is painted by itself.</summary>
    public void Show(Painting picture, SKRect place, SKSamplingOptions sampling, SKPaint? paint = null)
    {
        using var image = Image(picture.Description, () =>
        {
            using var painted = picture.Paint();
            return SKImage.FromBitmap(painted);
        });
        canvas.DrawImage(image, place, sampling, paint);
    }

    /// <summary>Something to draw on the canvas; a plan only notes what it is.</summary>
    public SKImage Image(UInt128 description, Func<SKImage> make)
    {
        if (!isPlan) return make();
        Plush.Note(canvas, "image", MemoryMarshal.AsBytes<UInt128>([description]));
        return SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);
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

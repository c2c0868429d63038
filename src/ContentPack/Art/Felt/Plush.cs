using System.Runtime.CompilerServices;

namespace Hidamari.ContentPack.Art.Felt;

/// <summary>
/// A picture to which flat shapes are sewn one by one; each comes out as a piece of plush, lit from the upper left.
/// Skia draws only the flat colours and the outline as a mask. Light, rim, fibres, fuzzy edge, shadow and compositing are one pass over the pixels.
/// </summary>
public sealed unsafe partial class Plush : IDisposable
{
    static readonly int Lanes = Vector<float>.Count;

    /// <summary>What the picture shows, in toy px.</summary>
    public SKRect Box { get; }

    /// <summary>Pixels per toy px.</summary>
    public float Scale { get; }

    public SKBitmap Image => image ?? throw new InvalidOperationException("Nothing is painted yet.");
    readonly SKBitmap? image;

    /// <summary>For flat drawing in toy px on top of what is sewn.</summary>
    public SKCanvas Canvas { get; }

    bool empty = true;

    public Plush(SKRect box, float scale)
    {
        Box = box;
        Scale = scale;
        image = new SKBitmap(new SKImageInfo(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        image.Erase(SKColor.Empty);
        Canvas = new SKCanvas(image);
        Aim(Canvas, 0, 0);
    }

    SKSizeI Size => new((int)MathF.Ceiling(Box.Width * Scale) + 15 & ~15, (int)MathF.Ceiling(Box.Height * Scale) + 15 & ~15);

    public void Dispose()
    {
        Canvas.Dispose();
        image?.Dispose();
    }

    void Aim(SKCanvas canvas, int left, int top)
    {
        canvas.ResetMatrix();
        canvas.Translate(-left, -top);
        canvas.Scale(Scale);
        canvas.Translate(-Box.Left, -Box.Top);
    }

    /// <summary>Sews on one piece.</summary>
    /// <param name="radius">Of the form in px: 88 a head, 56 a body, 16 a limb. The only size that the light needs.</param>
    /// <param name="inner">Flat drawing on the cloth; the outline cuts it, so it needs no clip.</param>
    /// <param name="over">Flat drawing on the finished piece, such as thread.</param>
    public void Sew(SKPath shape, SKColor fill, float radius, Fibre fibre, Drop drop, Action<SKCanvas>? inner = null, Action<SKCanvas>? over = null)
    {
        if (IsPlan)
        {
            PlanSewing(shape, fill, radius, fibre, drop, inner, over);
            return;
        }
        if (empty) drop = Drop.None;
        empty = false;
        var area = Area(shape.TightBounds, drop);
        if (area.Width <= 0 || area.Height <= 0) return;

        var masks = SoftMasks.OfThisThread(area.Width * area.Height);
        DrawFlat(masks, area, shape, fill, inner);
        Light(masks, area, radius, fibre, drop);
        over?.Invoke(Canvas);
    }

    /// <summary>Pixels that the piece and its shadow can touch, on multiples of 16 so that the small masks fit exactly.</summary>
    SKRectI Area(SKRect bounds, Drop drop)
    {
        float padX = MathF.Max(4, drop.Blur * 2.6f + MathF.Abs(drop.X)) * Scale, padY = MathF.Max(4, drop.Blur * 2.6f + MathF.Abs(drop.Y)) * Scale;
        return new(
            Math.Max(0, (int)((bounds.Left - Box.Left) * Scale - padX)) & ~15,
            Math.Max(0, (int)((bounds.Top - Box.Top) * Scale - padY)) & ~15,
            Math.Min(Image.Width, (int)((bounds.Right - Box.Left) * Scale + padX) + 16 & ~15),
            Math.Min(Image.Height, (int)((bounds.Bottom - Box.Top) * Scale + padY) + 16 & ~15));
    }

    void DrawFlat(SoftMasks masks, SKRectI area, SKPath shape, SKColor fill, Action<SKCanvas>? inner)
    {
        using (var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Alpha8, SKAlphaType.Premul),
            (nint)masks.Outline, area.Width))
        using (var paint = new SKPaint { IsAntialias = true })
        {
            surface.Canvas.Clear(SKColors.Transparent);
            Aim(surface.Canvas, area.Left, area.Top);
            surface.Canvas.DrawPath(shape, paint);
        }
        using (var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul),
            (nint)masks.Flat, area.Width * 4))
        {
            surface.Canvas.Clear(fill);
            if (inner == null) return;
            Aim(surface.Canvas, area.Left, area.Top);
            inner(surface.Canvas);
        }
    }

    void Light(SoftMasks masks, SKRectI area, float radius, Fibre fibre, Drop drop)
    {
        int w = area.Width, h = area.Height;
        float s = Scale, offset = radius * .26f * s;
        masks.Shrink(w, h);
        masks.Blur(w, h, .55f * s);
        var edge = masks.Stretch(0, w, 0, 0);
        masks.Blur(w, h, MathF.Max(1.5f, radius * .24f) * s);
        var low = masks.Stretch(1, w, -offset * .75f, -offset);
        var high = masks.Stretch(2, w, offset * .7f, offset * 1.05f);
        masks.Blur(w, h, MathF.Max(1.2f, radius * .05f) * s);
        var rim = masks.Stretch(3, w, 0, 0);
        var cool = masks.Stretch(4, w, -1.6f * s, -2 * s);
        var fall = edge;
        if (drop.Opacity > 0)
        {
            masks.Blur(w, h, drop.Blur * s);
            fall = masks.Stretch(5, w, drop.X * s, drop.Y * s);
        }

        float shade = fibre.Shade * MathF.Min(1, .62f + radius / 70), bounce = MathF.Max(fibre.Rim, .22f), steep = MathF.Max(1, 1.9f * s * .75f),
            fuzz = fibre.Fuzz * .62f;
        Vector<float> one = Vector<float>.One, zero = default, half = new(.5f), unit = new(1 / 255f);
        var low8 = new Vector<uint>(255);
        var image = (byte*)Image.GetPixels();
        for (var y = 0; y < h; y++)
        {
            edge.Row(y); low.Row(y); high.Row(y); rim.Row(y); cool.Row(y); fall.Row(y);
            uint* below = (uint*)(image + (long)(y + area.Top) * Image.RowBytes) + area.Left, flat = masks.Flat + y * w;
            float* grain = Grain.Row(y + area.Top), hair = Grain.Row(y + area.Top + 91);
            for (var x = 0; x < w; x += Lanes)
            {
                // Noise weighted by m (1 - m) lives on the edge only; without that, specks appear in empty space.
                var m = edge.At(x);
                var noise = Vector.Load(hair + (x + area.Left & 255)) - half;
                var a = Vector.Min(one, Vector.Max(zero, (m - half + noise * (m * (one - m) * (4 * fuzz))) * steep + half));
                var fallen = fall.At(x) * drop.Opacity;
                var d = Vector.Load(below + x);
                if (Vector.EqualsAll(a, zero) && (Vector.EqualsAll(d, default) || Vector.LessThanAll(fallen, new(.004f)))) continue;

                var light = new Light5(
                    (one - low.At(x)) * shade,
                    (one - high.At(x)) * fibre.Light,
                    (one - cool.At(x)) * bounce,
                    (one - rim.At(x)) * fibre.Rim,
                    (Vector.Load(grain + (x + area.Left & 255)) - half) * (1.9f * fibre.Grain));
                var c = Vector.Load(flat + x);
                var under = Float(d >> 24) * unit;
                var keep = one - a;
                var r = Tone(Float(c & low8) * unit, light, .576f, 1f, 1f, .765f, 1f) * a + Shadowed(Float(d & low8) * unit, under, fallen,
                    .290f) * keep;
                var g = Tone(Float(c >> 8 & low8) * unit, light, .404f, .914f, .965f, .812f, .98f) * a + Shadowed(Float(d >> 8 & low8) * unit,
                    under, fallen, .173f) * keep;
                var b = Tone(Float(c >> 16 & low8) * unit, light, .498f, .761f, .902f, .98f, .94f) * a + Shadowed(Float(d >> 16 & low8) * unit,
                    under, fallen, .251f) * keep;
                Vector.Store(Byte(r) | Byte(g) << 8 | Byte(b) << 16 | Byte(a + under * keep) << 24, below + x);
            }
        }

        static Vector<float> Shadowed(Vector<float> colour, Vector<float> alpha, Vector<float> fallen, float plum) =>
            colour + (alpha * plum - colour) * fallen;
        static Vector<float> Float(Vector<uint> v) => Vector.ConvertToSingle(Vector.AsVectorInt32(v));
        static Vector<uint> Byte(Vector<float> v) =>
            Vector.AsVectorUInt32(Vector.ConvertToInt32(Vector.Min(Vector<float>.One,
                Vector.Max(Vector<float>.Zero, v)) * 255f + new Vector<float>(.5f)));
    }

    readonly record struct Light5(Vector<float> Shade, Vector<float> Key, Vector<float> Cool, Vector<float> Rim, Vector<float> Grain);

    /// <summary>One channel: multiply plum, soft-light and screen warm, mix in the cool bounce, screen the rim, soft-light the fibres.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<float> Tone(Vector<float> c, in Light5 l, float plum, float warm, float pale, float cool, float white)
    {
        var one = Vector<float>.One;
        c -= c * l.Shade * (1 - plum);
        c += l.Key * (2 * warm - 1) * (Vector.SquareRoot(c) - c);
        c += l.Key * (.42f * pale) * (one - c);
        c += (new Vector<float>(cool) - c) * l.Cool;
        c += l.Rim * white * (one - c);
        return c + l.Grain * c * (one - c);
    }
}

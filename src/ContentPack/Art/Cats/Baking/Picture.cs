using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A finished picture of one slot. Corners are upper left ones in px of the toy, y downwards.</summary>
/// <param name="Scale">Pixels per px of the toy.</param>
/// <param name="End">Free end of a limb as drawn.</param>
sealed record Picture(string Slot, string Look, string Bone, float Depth, SKBitmap Image, Vector2 Corner, float Scale, Vector2 End = default)
    : IDisposable
{
    /// <summary>A blurred silhouette needs few pixels: one for so many px of the toy.</summary>
    public const int ShadeTexel = 4;

    public SKBitmap? Shade { get; init; }
    public Vector2 ShadeCorner { get; init; }

    public void Dispose()
    {
        Image.Dispose();
        Shade?.Dispose();
    }

    /// <summary>Adds the soft shadow that the part throws on the parts below while the figure moves.</summary>
    public Picture WithShade(Drop drop)
    {
        if (drop.Opacity <= 0) return this;
        var margin = (int)MathF.Ceiling(drop.Blur * 2.6f / ShadeTexel) + 1;
        var shrink = Scale * ShadeTexel;
        var shade = New((int)MathF.Ceiling(Image.Width / shrink) + 2 * margin, (int)MathF.Ceiling(Image.Height / shrink) + 2 * margin);
        using var small = New((int)MathF.Round(Image.Width / shrink), (int)MathF.Round(Image.Height / shrink));
        Image.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        using var canvas = new SKCanvas(shade);
        using var colour = SKColorFilter.CreateBlendMode(SKColors.White.Opacity(drop.Opacity), SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(drop.Blur / ShadeTexel, drop.Blur / ShadeTexel);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = colour };
        canvas.DrawBitmap(small, margin, margin, new SKSamplingOptions(), paint);
        return this with { Shade = shade, ShadeCorner = Corner + new Vector2(drop.X - margin * ShadeTexel, drop.Y - margin * ShadeTexel) };
    }

    public static SKBitmap New(int width, int height)
    {
        var bitmap = new SKBitmap(new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColor.Empty);
        return bitmap;
    }
}

using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>
/// Turns drawings into pixels and works on those. It stands alone, since a change in what paints means that all pictures are painted anew;
/// drawings come in from outside.
/// </summary>
static class Painter
{
    /// <param name="size">Of the picture; the cloth has a few spare pixels that the felt works in.</param>
    public static Painting Sewn(SKRect box, float scale, SKSizeI size, Action<Plush> draw) =>
        new(Painting.Describe($"{size}", Plush.Describe(box, scale, draw)), () =>
        {
            using var cloth = new Plush(box, scale);
            draw(cloth);
            return Part(cloth.Image, default, size);
        });

    public static Painting Cut(this Painting large, SKPointI corner, SKSizeI size) => large.Then($"cut {corner} {size}", picture =>
    {
        using (picture) return Part(picture, corner, size);
    });

    static SKBitmap Part(SKBitmap picture, SKPointI corner, SKSizeI size)
    {
        var result = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var target = new SKCanvas(result);
        target.Clear(SKColors.Transparent);
        target.DrawBitmap(picture, -corner.X, -corner.Y, SKSamplingOptions.Default);
        return result;
    }

    public static Painting Shrunk(this Painting large, SKSizeI size) => large.Then($"shrunk {size}", picture =>
    {
        using (picture) return picture.Resize(size, new SKSamplingOptions(SKFilterMode.Linear));
    });

    /// <summary>The last step for pictures of the soft world: a gentle S-curve and a little more colour. The interface goes without.</summary>
    public static Painting Graded(this Painting picture) => picture.Then("graded", Grading.Apply);

    /// <summary>For the ground behind lists.</summary>
    public static Painting OutOfFocus(this Painting sharp, float blur) => sharp.Then($"out of focus {blur:r}", picture =>
    {
        using (picture)
        {
            var result = new SKBitmap(picture.Info);
            using var canvas = new SKCanvas(result);
            using var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.DrawBitmap(picture, 0, 0, SKSamplingOptions.Default, paint);
            return result;
        }
    });

    /// <summary>A wide shadow or a glow fades out before the frame would cut it.</summary>
    public static Painting Softened(this Painting picture, float margin) => picture.Then($"softened {margin:r}", whole =>
    {
        using var canvas = new SKCanvas(whole);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, margin / 5);
        using var kept = new SKPaint { MaskFilter = soft };
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(cut);
        canvas.DrawRoundRect(SKRect.Inflate(SKRect.Create(whole.Width, whole.Height), -margin * .4f, -margin * .4f), margin, margin, kept);
        canvas.Restore();
        return whole;
    });
}

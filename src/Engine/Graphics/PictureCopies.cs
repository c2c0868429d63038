using SkiaSharp;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// A picture with its smaller copies, each half as large as the one before. Any thread makes them; where the processor draws, that
/// takes them off the thread that shows the frames. Outside the collector's memory, like <see cref="Texture.Unpacked"/>.
/// </summary>
sealed class PictureCopies : IDisposable
{
    readonly List<SKBitmap> all;

    PictureCopies(List<SKBitmap> all) => this.all = all;

    /// <param name="halvings">Of the largest one that is wanted.</param>
    /// <param name="hasSmaller">False where the device makes the others itself.</param>
    /// <returns>None when the picture was disposed meanwhile.</returns>
    public static PictureCopies? Of(Texture texture, int halvings, bool hasSmaller)
    {
        if (texture.Unpacked() is not { } whole) return null;
        var all = new List<SKBitmap> { whole };
        while (all.Count <= halvings || (hasSmaller && all[^1] is not { Width: 1, Height: 1 })) all.Add(Half(all[^1]));
        for (; halvings > 0; halvings--)
        {
            all[0].Dispose();
            all.RemoveAt(0);
        }
        return new(all);
    }

    static SKBitmap Half(SKBitmap larger)
    {
        var half = new SKBitmap(larger.Info.WithSize(Math.Max(1, larger.Width >> 1), Math.Max(1, larger.Height >> 1)));
        larger.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
        return half;
    }

    public int Count => all.Count;

    /// <summary>The pixels of one, from the largest on.</summary>
    public Span<byte> this[int copy] => all[copy].GetPixelSpan();

    public void Dispose() => all.ForEach(copy => copy.Dispose());
}

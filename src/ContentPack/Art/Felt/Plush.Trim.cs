/*
 * Finds the smallest rectangle around all non-zero pixels and copies it row by row into a new
 * bitmap, which the caller owns. It reads Image, so it throws on a plan.
 */
namespace Hidamari.ContentPack.Art.Felt;

public sealed unsafe partial class Plush
{
    /// <summary>A copy without the empty margin. The corner is where its upper left lies, in toy px.</summary>
    public (SKBitmap Image, Vector2 Corner) Trim()
    {
        int left = Image.Width, top = Image.Height, right = -1, bottom = -1, width = Image.Width;
        var pixels = (uint*)Image.GetPixels();
        for (var y = 0; y < Image.Height; y++)
        {
            var row = new ReadOnlySpan<uint>(pixels + (long)y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
            top = Math.Min(top, y);
            bottom = y;
        }
        // With nothing painted, right is still -1 and the size would be negative; this gives one
        // transparent pixel at the corner of Box instead.
        if (right < 0) left = top = right = bottom = 0;

        var cut = new SKBitmap(new SKImageInfo(right - left + 1, bottom - top + 1, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var y = top; y <= bottom; y++)
            new ReadOnlySpan<uint>(pixels + (long)y * width + left,
                cut.Width).CopyTo(new((uint*)cut.GetPixels() + (long)(y - top) * cut.Width, cut.Width));
        // Converts pixels back to toy px: left 32 at Scale 2 lies 16 right of Box.Left.
        return (cut, new(Box.Left + left / Scale, Box.Top + top / Scale));
    }
}

namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>Makes any drawing fill a frame, however large it is and wherever its origin lies.</summary>
static class Fitted
{
    const float Rough = .2f;

    /// <param name="reach">Half the side of a square round the origin that surely holds the drawing.</param>
    /// <param name="size">Side of the picture in pixels.</param>
    /// <param name="fill">Part of the picture that the drawing takes.</param>
    public static Painting Draw(float reach, int size, float fill, Action<Sketch> draw)
    {
        var used = Bounds(reach, draw);
        var side = MathF.Max(used.Width, used.Height) / fill;
        return Sketch.Fine(used.MidX - side / 2, used.MidY - side / 2, side, side, size / side, draw).Softened(size * (1 - fill) / 2);
    }

    /// <summary>Where a small rough drawing has colour; thin shadows do not count.</summary>
    public static unsafe SKRect Bounds(float reach, Action<Sketch> draw)
    {
        using var rough = Sketch.Picture(-reach, -reach, 2 * reach, 2 * reach, Rough, draw).Paint();
        int left = rough.Width, top = rough.Height, right = 0, bottom = 0;
        for (var y = 0; y < rough.Height; y++)
        {
            var row = new ReadOnlySpan<uint>((uint*)rough.GetPixels() + y * rough.Width, rough.Width);
            for (var x = 0; x < row.Length; x++)
            {
                if (row[x] >> 24 < 110) continue;
                (left, right, top, bottom) = (Math.Min(left, x), Math.Max(right, x + 1), Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        }
        if (right == 0) throw new InvalidDataException("Nothing was drawn.");
        return new(left / Rough - reach, top / Rough - reach, right / Rough - reach, bottom / Rough - reach);
    }
}

/*
 * Turns the coverage of a piece into blurred, shifted masks that are read a vector at a time. A
 * caller takes its thread's instance from OfThisThread, fills Outline, then calls Shrink, Blur and
 * Stretch in that order, since each step reads what the one before wrote. Stretch returns a
 * SoftMask that points into a slot of the instance, and its Row must pick a line before At reads
 * from it. Another Blur leaves filled slots alone, but a Stretch into the same slot overwrites it.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Hidamari.ContentPack.Art.Felt;

/// <summary>
/// The outline of a piece and its blurred copies. Blurs run at 1/2 to 1/16 size and are stretched while reading, which no eye can tell.
/// Each thread keeps its memory, so sewing allocates nothing.
/// </summary>
sealed unsafe class SoftMasks
{
    /// <summary>
    /// LongestLine bounds the width given to Stretch, because index and part hold one entry per
    /// column.
    /// </summary>
    const int Levels = 4, Slots = 6, LongestLine = 8192;
    static readonly int Lanes = Vector<float>.Count;

    /// <summary>
    /// Has no initializer, because that would run for the first thread alone; OfThisThread fills
    /// the field on each thread's first call.
    /// </summary>
    [ThreadStatic] static SoftMasks? mine;

    /// <summary>Coverage of the piece, 1 byte per pixel.</summary>
    public byte* Outline;

    /// <summary>Colours of the piece, not cut yet.</summary>
    public uint* Flat;

    readonly float*[] level = new float*[Levels], wide = new float*[Slots];
    readonly float* line = Floats(LongestLine), part = Floats(LongestLine);
    readonly int* index = (int*)Floats(LongestLine);
    float* blurred;
    int size, factor, smallWidth, smallHeight;

    static float* Floats(int count) => (float*)NativeMemory.AlignedAlloc((nuint)count * sizeof(float), 64);

    public static SoftMasks OfThisThread(int pixels)
    {
        var masks = mine ??= new();
        // Reserves a quarter more than asked, so 1000 pixels give room for 1250 and slightly
        // larger pieces need no new memory. Growing may move the buffers, so pointers and masks
        // taken before this call must not be used after it.
        if (pixels > masks.size) masks.Grow(pixels * 5 / 4);
        return masks;
    }

    /// <summary>
    /// The garbage collector does not manage this memory, so it is released once the instance is
    /// unreachable, which mine prevents while its thread lives.
    /// </summary>
    ~SoftMasks()
    {
        foreach (var p in level) NativeMemory.AlignedFree(p);
        foreach (var p in wide) NativeMemory.AlignedFree(p);
        foreach (var p in (nint[])[(nint)Outline, (nint)Flat, (nint)blurred, (nint)line, (nint)part, (nint)index]) NativeMemory.AlignedFree((void*)p);
    }

    void Grow(int pixels)
    {
        size = pixels;
        Flat = (uint*)NativeMemory.AlignedRealloc(Flat, (nuint)pixels * 4, 64);
        Outline = (byte*)NativeMemory.AlignedRealloc(Outline, (nuint)pixels, 64);
        // These are bytes: level 0 has a quarter of the pixels at 4 bytes each, so as many bytes
        // as pixels, and each further level needs a quarter of that. The extra 256 bytes take
        // vectors that run past the last row.
        for (var i = 0; i < Levels; i++) level[i] = (float*)NativeMemory.AlignedRealloc(level[i], (nuint)(pixels >> 2 * i) + 256, 64);
        // Full width but at most half the rows, at 4 bytes a value, makes 2 bytes per pixel.
        for (var i = 0; i < Slots; i++) wide[i] = (float*)NativeMemory.AlignedRealloc(wide[i], (nuint)pixels * 2 + 256, 64);
        blurred = (float*)NativeMemory.AlignedRealloc(blurred, (nuint)pixels + 256, 64);
    }

    /// <summary>Makes the outline at 1/2, 1/4, 1/8 and 1/16 size.</summary>
    public void Shrink(int w, int h)
    {
        var width = w / 2;
        var to = level[0];
        for (var y = 0; y < h / 2; y++)
        {
            byte* a = Outline + 2 * y * w, b = a + w;
            // Four bytes add up to 1020 at most, so the mean lands in 0 to 1. An odd last column
            // or row is dropped.
            for (var x = 0; x < width; x++, a += 2, b += 2) *to++ = (a[0] + a[1] + b[0] + b[1]) * (1 / 1020f);
        }
        for (var l = 1; l < Levels; l++)
        {
            var from = level[l - 1];
            var stride = width;
            to = level[l];
            width /= 2;
            for (var y = 0; y < h >> l + 1; y++)
            {
                float* a = from + 2 * y * stride, b = a + stride;
                for (var x = 0; x < width; x++, a += 2, b += 2) *to++ = (a[0] + a[1] + b[0] + b[1]) * .25f;
            }
        }
    }

    /// <summary>Blurs the outline at the smallest size that still shows no steps; <see cref="Stretch"/> reads the result.</summary>
    public void Blur(int w, int h, float sigma)
    {
        // Each level halves the sigma that is left to blur. Sigma 10 gives 5, then 2.5, then 1.25,
        // which is below 2.2, so level 2 with factor 8 is used.
        var l = 0;
        while (l < Levels - 1 && sigma / (2 << l) > 2.2f) l++;
        factor = 2 << l;
        smallWidth = w / factor;
        smallHeight = h / factor;

        // The lower bound keeps the division below away from zero. For s = 1.25 the reach is 4, as
        // 3.125 is rounded up.
        var s = MathF.Max(.3f, sigma / factor);
        var reach = Math.Min(30, (int)MathF.Ceiling(s * 2.5f));
        var weights = stackalloc float[reach + 1];
        var sum = 0f;
        // Weights other than the centre count twice, as they apply on both sides; dividing by the
        // sum keeps full coverage at 1.
        for (var i = 0; i <= reach; i++) sum += (weights[i] = MathF.Exp(-i * i / (2 * s * s))) * (i > 0 ? 2 : 1);
        for (var i = 0; i <= reach; i++) weights[i] /= sum;

        float* from = level[l], row = line + 32;
        // The 32 zeros before row cover reads to the left, which go back 30 at most. Past any edge
        // the outline counts as empty.
        new Span<float>(line, smallWidth + 72).Clear();
        for (var y = 0; y < smallHeight; y++)
        {
            // Down, then across. A vector may run into the next row, which is written later.
            for (var x = 0; x < smallWidth; x += Lanes)
            {
                var v = Vector.Load(from + y * smallWidth + x) * weights[0];
                for (var i = 1; i <= reach; i++)
                {
                    if (y >= i) v += Vector.Load(from + (y - i) * smallWidth + x) * weights[i];
                    if (y + i < smallHeight) v += Vector.Load(from + (y + i) * smallWidth + x) * weights[i];
                }
                Vector.Store(v, row + x);
            }
            // The vectors above may have written beyond the row's end, so this part must be zero
            // again before the pass across reads it.
            new Span<float>(row + smallWidth, 40).Clear();
            var to = blurred + y * smallWidth;
            for (var x = 0; x < smallWidth; x += Lanes)
            {
                var v = Vector.Load(row + x) * weights[0];
                for (var i = 1; i <= reach; i++) v += (Vector.Load(row + x - i) + Vector.Load(row + x + i)) * weights[i];
                Vector.Store(v, to + x);
            }
        }
    }

    /// <summary>Moves the blurred outline by dx, dy and stretches its rows to full width.</summary>
    public SoftMask Stretch(int slot, int w, float dx, float dy)
    {
        // Maps pixel centres, not corners: with factor 4 and no shift, column 2 gives 2.5 / 4 - .5
        // = .125.
        float u = (.5f - dx) / factor - .5f, step = 1f / factor;
        for (var x = 0; x < w; x++, u += step)
        {
            // Stopping just short of the last column keeps pair[1] inside the row: for width 100
            // the highest index is 98.
            var clamped = Math.Clamp(u, 0, Math.Max(0, smallWidth - 1.001f));
            index[x] = (int)clamped;
            part[x] = clamped - index[x];
        }
        var to = wide[slot];
        for (var y = 0; y < smallHeight; y++, to += w)
        {
            var from = blurred + y * smallWidth;
            for (var x = 0; x < w; x++)
            {
                var pair = from + index[x];
                to[x] = pair[0] + (pair[1] - pair[0]) * part[x];
            }
        }
        return new(wide[slot], w, smallHeight, factor, dy);
    }
}

/// <summary>A blurred outline at full width; its rows are interpolated while reading.</summary>
unsafe struct SoftMask(float* data, int stride, int rows, int factor, float dy)
{
    /// <summary>
    /// Row stores its choice in the struct itself, so Row and At must be called on the same
    /// variable, not on copies.
    /// </summary>
    float* above, below;
    float part;

    public void Row(int y)
    {
        // The vertical shift is applied here, not in Stretch. Factor 4, dy 0 and y 10 give 2.125:
        // rows 2 and 3, with .125 of the lower one.
        var v = Math.Clamp((y + .5f - dy) / factor - .5f, 0, rows - 1);
        // On the last row this takes the pair before it with part = 1, so below still points at a
        // row that exists.
        var i = Math.Min((int)v, Math.Max(0, rows - 2));
        part = v - i;
        above = data + (long)i * stride;
        below = rows > 1 ? above + stride : above;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly Vector<float> At(int x)
    {
        var a = Vector.Load(above + x);
        return a + (Vector.Load(below + x) - a) * part;
    }
}

/*
 * Builds the tile once by adding three layers of gradient noise, each twice as fine and half as
 * strong as the one before. Row then gives out pointers into this shared memory, so callers must
 * only read from it.
 */
using System.Runtime.InteropServices;

namespace Hidamari.ContentPack.Art.Felt;

/// <summary>Velvet grain: one seamless tile of 256 x 256 from 0 to 1, its fibres a little longer than wide.</summary>
static unsafe class Grain
{
    const int Side = 256;
    static readonly float* Tile = Make();

    /// <summary>A row of the tile; the next row follows, so a vector may start anywhere in it.</summary>
    public static float* Row(int y) => Tile + (y & Side - 1) * Side;

    static float* Make()
    {
        // The 64 extra floats stay zero and let a vector that starts near the end of the last row
        // load without leaving the block.
        var tile = (float*)NativeMemory.AlignedAlloc((Side * Side + 64) * sizeof(float), 64);
        new Span<float>(tile, Side * Side + 64).Clear();
        var random = new Random(7);
        var strength = .75f;
        // The first layer has cells of 256 / 80 = 3.2 by 256 / 36 = 7.1 px, hence the upright
        // fibres.
        for (int octave = 0, columns = 80, rows = 36; octave < 3; octave++, columns *= 2, rows *= 2, strength *= .5f)
        {
            var slopes = new Vector2[columns * rows];
            foreach (ref var slope in slopes.AsSpan())
            {
                var angle = random.NextSingle() * MathF.Tau;
                slope = new(MathF.Cos(angle), MathF.Sin(angle));
            }
            for (var y = 0; y < Side; y++)
                for (var x = 0; x < Side; x++)
                    tile[y * Side + x] += strength * Noise(slopes, columns, rows, (x + .5f) * columns / Side, (y + .5f) * rows / Side);
        }
        for (var i = 0; i < Side * Side; i++) tile[i] = Math.Clamp(tile[i] + .5f, 0, 1);
        return tile;
    }

    static float Noise(Vector2[] slopes, int columns, int rows, float u, float v)
    {
        int i = (int)u, j = (int)v;
        u -= i;
        v -= j;
        return float.Lerp(float.Lerp(Corner(0, 0), Corner(1, 0), Ease(u)), float.Lerp(Corner(0, 1), Corner(1, 1), Ease(u)), Ease(v));

        // The modulus closes the tile: right of column 79 of 80 comes column 0, so opposite edges
        // share their slopes.
        float Corner(int a, int b) => Vector2.Dot(slopes[(j + b) % rows * columns + (i + a) % columns], new(u - a, v - b));
        static float Ease(float t) => t * t * (3 - 2 * t);
    }
}

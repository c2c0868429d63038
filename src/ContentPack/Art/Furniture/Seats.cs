/*
 * Paints stools, benches and sofas in layers, where each later stroke covers the earlier ones, so
 * the order of calls matters. Each drawing starts with its shadow on the floor, then builds up
 * wood and cloth. Benches and sofas come with or without cat ears through a private method with a
 * flag. Those pieces have their back along the far long side, and p.Long decides whether that side
 * runs along a or b.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

static class Seats
{
    public static void Stool(Sketch s, Piece p)
    {
        var foot = Cell(p.Width / 2, p.Depth / 2);
        // The top of the cushion is centred at h + 11, which is 3 px above the piece's height: a
        // height of 40 gives h = 32 and a centre 43 px over the floor.
        float x = foot.X, y = foot.Y, h = p.Height - 8;
        Blocks.SoftShadow(s, x + 10, y + 3, 46, 24, .36f, 6);
        // Legs splay from .8 to 1.15 of their offset, so 16 px at the top becomes 23 at the floor.
        // The front leg comes last.
        foreach (var (a, b) in new[] { (-20, -6), (20, -6), (0, 10) })
            s.Line(Segment(V(x + a * .8f, y - h + 8), V(x + a * 1.15f, y + b * .7f)), Ink.Down((0, "#9a6446"), (1, "#6f4636")), 9);
        Blocks.Cylinder(s, x, y - h + 8, 38, 10, p.Look.Wood);
        s.Felt(Union(Oval(x, y - h - 6, 37, 20), Oval(x, y - h - 11, 35, 17)), p.Look.Cloth, 26, cloth =>
        {
            cloth.Fill(Oval(x, y - h - 11, 35, 17), p.Look.Cloth.Lit(.1f));
            if (p.Look.Motif != Motif.None) Motifs.Single(cloth, p.Look.Motif, x, y - h - 11, p.Look.Trim, .9f, 1.1f);
        });
    }

    /// <summary>Low bench with a thin cushion.</summary>
    public static void Bench(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, p.Height);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, p.Height - 8, 0, p.Look.Wood, corner: 5);
        // The pad hangs 13 px down while the wood ends 8 px below the height, so they overlap by 5
        // px and leave no gap.
        Pad(s, p, 0, 0, p.Width, p.Depth, p.Height, 13);
    }

    static void Pad(Sketch s, Piece p, float a, float b, float width, float depth, float z, float thick)
    {
        var c = p.Look.Cloth;
        var top = Area(a, b, width, depth, z);
        var side = Area(a, b, width, depth, z - thick);
        // Outline of the slab as seen from above: three upper corners, then three lower ones. The
        // near upper corner, top[2], falls inside it and is left out.
        s.Felt(Round([top[0], top[1], side[1], side[2], side[3], top[3]], 10), c.Shaded(.12f), 20, cloth =>
        {
            cloth.Fill(Round(top, 12), c.Lit(.12f));
            // Clipped to the upper face, so that the pattern does not run down the rim.
            cloth.OnTop(top[0], () => cloth.Clip(Box(0, 0, width * Side, depth * Side),
                () => Motifs.Draw(cloth, p.Look.Motif, width * Side, depth * Side, p.Look.Trim, .7f)));
        });
    }

    /// <summary>Bench with a stuffed back on its far side.</summary>
    public static void BackedBench(Sketch s, Piece p) => BackedBench(s, p, false);

    public static void CatEarBench(Sketch s, Piece p) => BackedBench(s, p, true);

    static void BackedBench(Sketch s, Piece p, bool ears)
    {
        var seat = 3 * Level + 3;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 90);
        Blocks.Block(s, .2f, .2f, p.Width - .4f, p.Depth - .4f, seat - 12, 0, p.Look.Wood, corner: 5);
        // Ears go before the back, whose cushion then covers their lower ends.
        if (ears) Ears(s, p);
        var (backWidth, backDepth) = p.Long ? (p.Width, 1.3f) : (1.3f, p.Depth);
        Blocks.Cushion(s, 0, 0, backWidth, backDepth, p.Height - 14, 14, p.Look.Cloth, 18, 26);
        BackPattern(s, p, seat);
        // The pad starts at 1.2, slightly under the 1.3 depth of the back, to close the seam
        // between them.
        if (p.Long) Pad(s, p, 0, 1.2f, p.Width, p.Depth - 1.2f, seat, 15);
        else Pad(s, p, 1.2f, 0, p.Width - 1.2f, p.Depth, seat, 15);
    }

    static void BackPattern(Sketch s, Piece p, float seat)
    {
        if (p.Look.Motif == Motif.None) return;
        // From 8 px below the upper edge this height ends 2 px above the seat. The 24 leaves 12 px
        // free at each end, matching the shift in Pattern.
        float height = p.Height - seat - 10, length = MathF.Max(p.Width, p.Depth) * Side - 24;
        if (p.Long) s.OnLeft(Cell(0, 1.3f, p.Height - 8), Pattern);
        else s.OnRight(Cell(1.3f, p.Depth, p.Height - 8), Pattern);

        void Pattern() => s.At(12, 0, () => s.Clip(Box(0, 0, length, height, 8), () => Motifs.Draw(s, p.Look.Motif, length, height, p.Look.Trim, .55f)));
    }

    /// <summary>A cat's ears on the upper edge of the back, one near each end.</summary>
    static void Ears(Sketch s, Piece p)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var at = (side < 0 ? .17f : .83f) * MathF.Max(p.Width, p.Depth);
            var foot = p.Long ? Cell(at, .6f, p.Height) : Cell(.6f, at, p.Height);
            // Going right, the back's edge falls when it runs along a and rises when it runs along
            // b; the ear's base follows it.
            var slope = p.Long ? .577f : -.577f;
            s.Felt(Ear(1, 0), p.Look.Cloth.Lit(.12f), 20, cloth => cloth.Fill(Ear(.58f, 4), p.Look.Trim.Lit(.3f), 1, .8f));

            // The added 12 sinks the base below the edge. The inner ear is the same shape at .58
            // of the size, raised by 4 px.
            SKPath Ear(float size, float lift) => Round([foot + V(-40 * size, -40 * size * slope + 12 - lift), foot + V(side * 12 * size, -74 * size - lift),
                foot + V(40 * size, 40 * size * slope + 12 - lift)], 15 * size);
        }
    }

    /// <summary>Sofa with arms, looking down-left or down-right like its long side.</summary>
    public static void Sofa(Sketch s, Piece p) => Sofa(s, p, false);

    public static void CatEarSofa(Sketch s, Piece p) => Sofa(s, p, true);

    static void Sofa(Sketch s, Piece p, bool ears)
    {
        const float arm = 1.5f, foot = 12;
        var c = p.Look.Cloth;
        // Two seat cushions share what the arms leave: a length of 13 gives (13 - 3) / 2 = 5 cells
        // each, at 1.5 and 6.5.
        float length = MathF.Max(p.Width, p.Depth), depth = MathF.Min(p.Width, p.Depth), seat = 3.2f * Level, half = (length - 2 * arm) / 2;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 70);
        foreach (var (at, deep) in new[] { (.3f, depth - .9f), (length - 1f, depth - .9f), (length - 1f, .4f) })
            Put(at, deep, .7f, .7f, (a, b, w, d) => Blocks.Block(s, a, b, w, d, foot + 4, 0, Palette.Walnut, corner: 3));
        if (ears) Ears(s, p);
        Put(0, 0, length, 1.5f, (a, b, w, d) => Blocks.Cushion(s, a, b, w, d, p.Height - foot, foot, c, 20, 30));
        // The arm that lies behind is sewn on first.
        Put(p.Long ? 0 : length - arm, .4f, arm, depth - .4f, (a, b, w, d) => Blocks.Cushion(s, a, b, w, d, seat + 8 - foot, foot, c));
        // The base starts 1.05 cells in, so it reaches .45 under each arm of 1.5 and no floor
        // shows between them.
        Put(arm * .7f, 1.1f, length - arm * 1.4f, depth - 1.1f, (a, b, w, d) => Blocks.Cushion(s, a, b, w, d, 18, foot, c.Shaded(.08f), 8, 18));
        for (var i = 0; i < 2; i++)
            Put(arm + (p.Long ? i : 1 - i) * half, 1.3f, half, depth - 1.3f, (a, b, w, d) => Blocks.Cushion(s, a, b, w, d, 17, seat - 14, c.Lit(.22f), 14, 20));
        Put(p.Long ? length - arm : 0, .4f, arm, depth - .4f, (a, b, w, d) => Blocks.Cushion(s, a, b, w, d, seat + 8 - foot, foot, c));
        Pillow(s, p, seat);

        // Along the sofa and away from its back, whichever way it stands.
        void Put(float along, float out_, float w, float d, Action<float, float, float, float> draw)
        {
            // Position and size must swap together: the back of a sofa 13 long is 13 by 1.5 along
            // a, or 1.5 by 13 along b. A square piece counts as Long.
            if (p.Long) draw(along, out_, w, d);
            else draw(out_, along, d, w);
        }
    }

    static void Pillow(Sketch s, Piece p, float seat)
    {
        var at = p.Long ? Cell(2.4f, 2, seat + 4) : Cell(2, p.Depth - 2.4f, seat + 4);
        var lean = p.Long ? 1 : -1;
        // Multiplying x by lean mirrors the outline for the other direction.
        var shape = Spline([V(-26 * lean, -44), V(0, -38), V(30 * lean, -27), V(29 * lean, 0), V(27 * lean, 19), V(0, 8), V(-25 * lean, -5), V(-26 * lean, -24)],
            tension: 1 / 7f);
        var pillow = Moved(shape, at.X, at.Y);
        s.Shadow(pillow, 6, 7, 4, .3f);
        s.Felt(pillow, p.Look.Trim, 22);
        // This matrix shears the paw: x shrinks to .866 and adds .5 of itself to y, with the sign
        // of lean, while upright lines stay upright.
        s.Through(new(.866f, 0, at.X, .5f * lean, 1, at.Y - 12, 0, 0, 1), () => Signs.Paw(s, 0, 0, 1.15f, p.Look.Trim.Lit(.6f)));
    }
}

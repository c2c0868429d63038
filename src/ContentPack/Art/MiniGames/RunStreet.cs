/*
 * Paints the market street in isometric cells: ground, houses and stalls, which the callers lay
 * over each other from back to front. `Ground` has to come first, since it fills the whole strip;
 * then follow `House` at the back edge and `Stall` on the pavement before it. Stones and glints
 * take their random numbers from seeds bound to their place or number, so a repeated drawing comes
 * out the same. `View` puts the pieces together for a card, while the tilesets call them one by
 * one.
 */
using Hidamari.ContentPack.Art.Furniture;
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>
/// The market street of the delivery run. The road runs along a; across it lie houses at b = 0, a pavement, the road from 8 to 18,
/// a second pavement up to 24 and the canal. Everything repeats after <see cref="Period"/> cells, so that parts can follow each other without a seam.
/// </summary>
static class RunStreet
{
    /// <summary>
    /// `Line` is the middle of the road, (8 + 18) / 2, and the tilesets set their pivot on it.
    /// `Period` also fixes the width of the stones, so changing it changes the paving.
    /// </summary>
    public const float Period = 16, RoadStart = 8, RoadEnd = 18, Quay = 24, Line = 13;

    /// <summary>Ground from a to a + length.</summary>
    public static void Ground(Sketch s, float from, float length, bool evening)
    {
        float to = from + length;
        // The water lies lower than the street, so the cut goes down at the quay.
        s.Clip(Poly([Cell(from, 0), Cell(to, 0), Cell(to, Quay), Cell(to, Quay, -40), Cell(to, 72, -40), Cell(from, 72, -40), Cell(from, Quay, -40),
            Cell(from, Quay)]), () =>
        {
            // Evening recolours the road, the quay's wall and the water; the pavements keep their
            // colours.
            SKColor road = Hex(evening ? "#c9c3de" : "#dad8e0"), roadMix = Hex(evening ? "#b9b2d2" : "#d0cfdb"), walk = Hex("#f4e9d6"), walkMix = Hex("#ecdcc2");
            Stones(s, from, length, 0, RoadStart, 2, walk, walkMix, Hex("#d9c4a6"), 5);
            Stones(s, from, length, RoadStart, RoadEnd, 2.5f, road, roadMix, Hex("#b2acc0"), 9);
            Stones(s, from, length, RoadEnd, Quay, 2, walk, walkMix, Hex("#d9c4a6"), 5);
            foreach (var b in new[] { RoadStart, RoadEnd })
            {
                // The kerb runs 2 cells past both cuts, so its line ends fall outside the clip and
                // the cut stays straight. Shadow, stone and highlight are the same line, moved
                // down by 6, not at all, and up by 4.
                var kerb = Segment(Cell(from - 2, b), Cell(from + length + 2, b));
                s.Line(Moved(kerb, 0, 6), Plum, 16, .22f, 5);
                s.Line(kerb, "#b9ccb4", 13);
                s.Line(Moved(kerb, 0, -4), "#e6efda", 4);
            }
            float a = from - 2, e = from + length + 2;
            // The wall goes down to -46 and the water, painted next, begins at -40. The 6 in
            // between are covered, so no gap can open along the water's edge.
            s.Fill(Poly([Cell(a, Quay), Cell(e, Quay), Cell(e, Quay, -46), Cell(a, Quay, -46)]), evening ? "#8f86a8" : "#b3a499");
            s.Fill(Poly([Cell(a, Quay, -40), Cell(e, Quay, -40), Cell(e, 72, -40), Cell(a, 72, -40)]), evening ? "#7d83c9" : "#9bd0dc");
            s.Line(Segment(Cell(a, Quay), Cell(e, Quay)), "#fbf3e2", 9);
            for (var i = 0; i < 22; i++)
            {
                var random = new Random(i);
                // A glint starts at most 11.8 cells into its period and is at most 3.8 long, so it
                // ends by 15.6 and never crosses the border at 16. The loop below sets it into two
                // neighbouring periods at the same place.
                float at = MathF.Floor(from / Period) * Period + random.NextSingle() * (Period - 4.2f), b = Quay + 1.6f + 30 * random.NextSingle(),
                    l = 1.2f + 2.6f * random.NextSingle();
                foreach (var turn in new[] { 0, Period })
                    s.Line(Segment(Cell(at + turn, b, -40), Cell(at + turn + l, b, -40)), SKColors.White, 3.6f, .3f + .35f * random.NextSingle());
            }
        });
    }

    static void Stones(Sketch s, float from, float length, float b0, float b1, float size, SKColor colour, SKColor other, SKColor gap, float corner)
    {
        // The gap colour fills the whole band first; the stones laid on it are .12 cells smaller
        // than their places, and what stays uncovered reads as joints.
        s.Fill(Poly(Area(from - 1, b0, length + 2, b1 - b0)), gap);
        // Sixteen cells hold a whole number of stones.
        var wide = Period / MathF.Round(Period / (size * 1.6f));
        // The .01 keeps rounding from adding a row of no depth at `b1`. Columns begin one stone
        // before `from`, because odd rows are shifted by half a stone and would otherwise start
        // with a hole.
        for (var row = 0; b0 + row * size < b1 - .01f; row++)
            for (var i = (int)MathF.Floor(from / wide) - 1; i * wide < from + length; i++)
            {
                // The seed uses the place within the period, so stones one period apart look
                // alike. With stones 3.2 wide, the one at -3.2 becomes 12.8, the same as the one
                // at 12.8, and both give (int)89.6 = 89. The second `% Period` is needed because
                // C# keeps the sign of a negative remainder. Rows are 100 apart and the place adds
                // less than 112.
                var random = new Random(row * 100 + (int)(((i * wide % Period) + Period) % Period * 7) + (int)b0);
                float a = i * wide + (row % 2 == 0 ? 0 : wide / 2), b = b0 + row * size, deep = MathF.Min(size, b1 - b);
                s.Fill(Round(Area(a + .06f, b + .06f, wide - .12f, deep - .12f), corner),
                    Mix(Mix(colour, other, random.NextSingle()), SKColors.White, random.NextSingle() * .2f));
            }
    }

    /// <summary>Front of a house with two lit windows and a felt roof.</summary>
    public static void House(Sketch s, float a, float width, SKColor wall, SKColor boards, SKColor roof, float high = 420)
    {
        // `OnLeft` starts at the top of the wall, so y counts downwards here: 0 lies under the
        // roof and `high` at the pavement. The clip keeps boards and shadow within the wall.
        float w = width * Side;
        s.OnLeft(Cell(a, 0, high), () => s.Clip(Box(0, 0, w, high), () =>
        {
            s.Fill(Box(0, 0, w, high), Ink.Down((0, wall.Shaded(.2f)), (.3f, wall), (1, wall.Lit(.2f))));
            s.Fill(Box(0, high - 92, w, 92), boards);
            for (float x = 0; x < w; x += 40) s.Line($"M{x} {high - 90}V{high}", boards.Shaded(.45f), 2.4f, .5f);
            s.Fill(Box(0, high - 102, w, 14), Ink.Down((0, Palette.Chestnut.Lit(.3f)), (1, Palette.Chestnut)));
            s.Fill(Box(0, 0, 14, high), Palette.Chestnut);
            s.Fill(Box(w - 14, 0, 14, high), Palette.Chestnut.Shaded(.1f));
            foreach (var k in new[] { .27f, .73f })
            {
                var x = w * k;
                s.Fill(Box(x - 52, 86, 104, 112, 16), Palette.Chestnut);
                s.Fill(Box(x - 42, 96, 84, 92, 9), Ink.Round(new(.5f), .7f, (0, "#fff3c4"), (1, "#ffce82")));
                s.Line($"M{x} 96V188M{x - 42} 142H{x + 42}", Palette.Chestnut, 7);
                s.Fill(Box(x - 60, 196, 120, 13, 6), Palette.Oak.Lit(.2f));
            }
            // Comes last on the wall, so the roof's shadow falls over plaster and corner posts
            // alike.
            s.Fill(Box(-20, -10, w + 40, 70), Plum, .3f, 14);
        }));
        // The eaves hang at b 1.5, in front of the wall and 8 below its top, and so hide its upper
        // edge. The ridge lies back at b -4.5 and 100 higher.
        Vector2 e0 = Cell(a - .4f, 1.5f, high - 8), e1 = Cell(a + width + .4f, 1.5f, high - 8), r1 = Cell(a + width + .2f, -4.5f, high + 92),
            r0 = Cell(a - .2f, -4.5f, high + 92);
        s.Felt(Round([e0, e1, r1, r0], 18), roof, 26, cloth =>
        {
            // Seams run parallel to the eaves; blending both ends by the same k keeps them on the
            // slope as it narrows towards the ridge.
            foreach (var k in new[] { .2f, .42f, .64f, .86f })
            {
                Vector2 p = Vector2.Lerp(e0, r0, k), q = Vector2.Lerp(e1, r1, k);
                cloth.Line(Segment(p, q), roof.Shaded(.45f), 4, .5f);
                cloth.Line(Segment(p + V(0, 4), q + V(0, 4)), roof.Lit(.6f), 2.4f, .6f);
            }
        });
        s.Line(Segment(e0, e1), Ink.Down((0, Palette.Chestnut.Lit(.4f)), (1, Palette.Chestnut)), 12);
    }

    /// <summary>Market stall under a striped awning with heaps of fruit.</summary>
    public static void Stall(Sketch s, float a, float width, SKColor colour, params string[] fruit)
    {
        // The counter takes b 2.2 to 5.6 and the awning reaches 6.8, so the stall stays on the
        // pavement, short of the road at 8.
        const float b = 2.2f, deep = 3.4f, high = 74, back = 262, front = 218;
        Blocks.FloorShadow(s, a, b, width, deep, 80);
        foreach (var at in new[] { a + .2f, a + width - .2f }) Post(s, Cell(at, b + .2f), back);
        var boards = Mix(Palette.Oak, Palette.Chestnut, .4f);
        // The body is 62 high and the slab on it 12, which makes the 74 of `high` where the heaps
        // stand; alter one and the fruit floats or sinks.
        Blocks.Block(s, a, b, width, deep, high - 12, 0, Palette.Mahogany, left: (w, h) => Tables.Slats(s, w, h, boards),
            right: (w, h) => Tables.Slats(s, w, h, Palette.Chestnut));
        Blocks.Block(s, a - .3f, b - .2f, width + .6f, deep + .5f, 12, high - 12, Palette.Oak, Palette.Oak.Lit(.25f), 7);
        // Heaps stand in the middle of equal shares: 4 kinds on a width of 10 sit 1.25, 3.75, 6.25
        // and 8.75 from the stall's start. Without fruit the loop does not run, so nothing is
        // divided by zero.
        for (var i = 0; i < fruit.Length; i++) Heap(s, Cell(a + width / fruit.Length * (i + .5f), b + deep * .55f, high), Hex(fruit[i]));
        // The front posts wait until the fruit is painted, as they stand nearer; the awning then
        // covers the tops of all posts.
        foreach (var at in new[] { a + .2f, a + width - .2f }) Post(s, Cell(at, b + deep + .3f), front + 4);
        Awning(s, a, width, b - .3f, b + deep + 1.2f, back, front, colour);
    }

    static void Post(Sketch s, Vector2 foot, float high) => s.Fill(Box(foot.X - 5, foot.Y - high, 10, high, 5), Ink.Across((0, "#d09a6c"), (1, "#7d4c37")));

    static void Heap(Sketch s, Vector2 at, SKColor fruit)
    {
        Blocks.SoftShadow(s, at.X + 5, at.Y + 5, 44, 22, .35f, 4);
        Blocks.Cylinder(s, at.X, at.Y + 2, 36, 15, Hex("#d9a468"), Hex("#8a5f45"), taper: 1.14f);
        // Listed roughly from the back row to the front, so the nearer fruits overlap those
        // behind.
        foreach (var (x, y) in new[] { (-22, -15), (2, -20), (23, -13), (-32, -9), (-11, -12), (12, -9), (31, -6), (-20, -4), (2, -1), (20, 1) })
            s.Fill(Circle(at.X + x, at.Y + y - 12, 12.5f), Ink.Round(new(.35f, .3f), .72f, (0, fruit.Lit(.6f)), (.55f, fruit), (1, fruit.Shaded(.4f))));
    }

    static void Awning(Sketch s, float a, float width, float far, float near, float back, float front, SKColor colour)
    {
        // `| 1` makes the count odd, so both outer stripes have the stall's colour: a width of 10
        // gives 9, a width of 14 gives 12 and then 13.
        var count = (int)(width * .9f) | 1;
        var cloth = new List<(SKPath Shape, SKColor Colour)>();
        for (var i = 0; i < count; i++)
        {
            float u0 = a - .5f + (width + 1) * i / count, u1 = a - .5f + (width + 1) * (i + 1) / count;
            var c = i % 2 == 0 ? colour : Hex("#fbf0dd");
            // On turn i the list holds i hanging flaps followed by i roof stripes. Inserting at i
            // therefore keeps all flaps, in order, ahead of all stripes. The extra .02 and .03
            // cells let neighbours overlap, so no hairline shows between them.
            cloth.Insert(i, (Spline([Cell(u0, near, front + 2), Cell(u1 + .02f, near, front + 2), Cell(u1, near, front - 20), Cell((u0 + u1) / 2, near, front - 33),
                Cell(u0, near, front - 20)], tension: 1 / 9f), c.Shaded(.1f)));
            cloth.Add((Poly([Cell(u0, far, back), Cell(u1 + .03f, far, back), Cell(u1 + .03f, near, front), Cell(u0, near, front)]), c));
        }
        // One shadow for the joined shape; a shadow for each stripe would darken where they
        // overlap.
        s.Shadow(Union([.. cloth.Select(c => c.Shape)]), 0, 26, 10, .2f);
        s.Felt(22, [.. cloth]);
    }

    /// <summary>A still of the street for cards.</summary>
    public static void View(Sketch s, float w, float h)
    {
        s.Fill(Box(-90, -90, w + 180, h + 180), "#cfe4ea");
        s.At(w * .5f, -20, .82f, () =>
        {
            // The ground runs from -20 to 40, wider than the two houses, which meet at a = 0 and
            // cover -14 to 16.
            Ground(s, -20, 60, false);
            House(s, -14, 14, Hex("#f6e6cb"), Hex("#b4cbb4"), Palette.SkyCloth);
            House(s, 0, 16, Hex("#f3d9c4"), Palette.SageCloth, Palette.CoralCloth);
            Stall(s, 1, 10, Palette.SkyCloth, "#f2c25a", "#b58fc7", "#e2705f", "#8fbf74");
        });
    }
}

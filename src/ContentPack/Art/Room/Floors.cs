/*
 * Turns rectangles of the floor plan into shapes on the picture and covers them with boards,
 * tiles, mats or stones. Each kind first lays a Ground, which shows through as the joints, then
 * goes over its pieces, trims them to the rectangle, asks Outside whether to skip them and paints
 * the rest. Where chance plays in, the seeds come from position and row, and a piece takes its
 * numbers before it can be skipped, so that overlapping views of one floor agree.
 */
namespace Hidamari.ContentPack.Art.Room;

/// <summary>Kinds of floor. Rectangles are those of the floor plan: first cells along cx and cy, then the sizes.</summary>
static class Floors
{
    /// <summary>A point of the floor plan on the picture. The drawing's directions are the plan's, turned round.</summary>
    public static Vector2 Point(float cx, float cy, float z = 0) => Iso.Cell(-cy, -cx, z);

    /// <summary>
    /// The corners go round the rectangle in order, which Poly and Round need for an outline that
    /// does not cross itself.
    /// </summary>
    public static Vector2[] Area(float cx, float cy, float w, float d) => [Point(cx, cy), Point(cx + w, cy), Point(cx + w, cy + d), Point(cx, cy + d)];

    /// <summary>Boards along cy; they vary in colour more than in shape.</summary>
    public static void Planks(Sketch s, float cx, float cy, float w, float d, SKColor colour, SKColor other)
    {
        Ground(s, cx, cy, w, d, colour);
        // Rows are 2 cells wide and counted from the far side, cx + w, back to cx.
        for (var row = 0; row * 2 < w; row++)
        {
            var random = new Random((int)(cx * 31 + cy * 7) + row * 101);
            float x = cx + w - row * 2 - 2, wide = 2;
            // Narrows the last row when w is odd. With w = 13, row 6 would start at cx - 1; it
            // starts at cx instead and is 1 wide. Both new values are worked out from the old x.
            if (x < cx) (x, wide) = (cx, x + 2 - cx);
            // Starting up to 8 cells before the edge staggers the joints from row to row. The loop
            // has no step of its own; y moves on in the body.
            for (var y = -random.Next(9); y < d;)
            {
                int length = 9 + 2 * random.Next(3);
                float from = MathF.Max(y, 0), to = MathF.Min(y + length, d);
                // Drawn for every board, even one skipped below, so that the rest of the row looks
                // the same in each view.
                float a = random.NextSingle(), b = random.NextSingle(), c = random.NextSingle(), v1 = random.NextSingle(), v2 = random.NextSingle();
                // Has to come before the continues, or a skipped board would repeat for ever.
                y += length;
                if (to <= from) continue;
                // from and to count from the far end, hence cy + d - to.
                var board = Area(x, cy + d - to, wide, to - from);
                if (Outside(s, board)) continue;
                var tone = Mix(Mix(Mix(colour, other, a * .5f), Hex("#f7e3bd"), b * .35f), Hex("#d3b0a0"), c * .16f);
                var shape = Poly(board);
                s.Fill(shape, tone);
                s.Line(shape, tone.Shaded(.35f), 1.3f, .55f);
                // A light line just inside one long edge, as if the board were bevelled.
                s.Line(Segment(Point(x + wide - .12f, cy + d - to + .1f), Point(x + wide - .12f, cy + d - from - .1f)), "#fff4dc", 1.6f, .45f);
                foreach (var v in new[] { v1, v2 })
                {
                    // One random number sets both the place across the board, within .15 to .85 of
                    // its width, and where the grain line starts.
                    float at = x + wide * (.15f + .7f * v), start = cy + d - to + (to - from) * v * .5f;
                    s.Line(Segment(Point(at, start + .4f), Point(at, start + .4f + (to - from) * .32f)), tone.Shaded(.4f), 1.4f, .22f);
                }
            }
        }
    }

    public static void Tiles(Sketch s, float cx, float cy, float w, float d, SKColor light, SKColor dark, float size = 2)
    {
        Ground(s, cx, cy, w, d, Mix(light, dark, .5f).Shaded(.12f));
        for (var i = 0; i * size < w; i++)
            for (var j = 0; j * size < d; j++)
            {
                // Tiles are counted from the far corner, so cut ones fall on the near edges. With
                // w = 13 and size 2, the seventh starts at cx - 1, is moved to cx and is 1 wide.
                float x = cx + w - (i + 1) * size, y = cy + d - (j + 1) * size, x0 = MathF.Max(x, cx), y0 = MathF.Max(y, cy);
                var tile = Area(x0, y0, x + size - x0, y + size - y0);
                if (Outside(s, tile)) continue;
                var shape = Round(tile, 3);
                s.Fill(shape, (i + j) % 2 > 0 ? light : dark);
                s.Line(shape, "#a9b5a8", 1, .5f);
            }
    }

    /// <summary>Rush mats with dark cloth borders, laid crosswise.</summary>
    public static void RushMats(Sketch s, float cx, float cy, float w, float d, SKColor colour, SKColor border)
    {
        Ground(s, cx, cy, w, d, colour.Shaded(.2f));
        const float size = 10;
        for (float x = 0; x < w; x += size)
            for (float y = 0; y < d; y += size)
                for (var half = 0; half < 2; half++)
                {
                    // Squares of 10 cells alternate like a chessboard, and each holds two mats of
                    // 5 by 10. along tells whether the mats' long side runs along cy.
                    var along = (int)(x / size + y / size) % 2 == 0;
                    float x0 = cx + x + (along ? half * size / 2 : 0), y0 = cy + y + (along ? 0 : half * size / 2),
                        w0 = MathF.Min(along ? size / 2 : size, cx + w - x0), d0 = MathF.Min(along ? size : size / 2, cy + d - y0);
                    // Skips halves that begin at or beyond the floor's edge, where the size comes
                    // out as zero or negative, and slivers. At d = 36 the last crosswise half
                    // starts at 35 and stays, 1 deep.
                    if (w0 <= .3f || d0 <= .3f) continue;
                    var mat = Area(x0 + .05f, y0 + .05f, w0 - .1f, d0 - .1f);
                    if (Outside(s, mat)) continue;
                    s.Fill(Poly(mat), Ink.Along(default, new(1, 1), (0, colour.Lit(along ? .25f : .12f)), (1, colour)));
                    // The rush lines run the full width of the cell while the mat is .05 smaller
                    // all round, so the clip keeps the joints free.
                    s.Clip(Poly(mat), () =>
                    {
                        for (var t = .35f; t < (along ? d0 : w0); t += .35f)
                            s.Line(along ? Segment(Point(x0, y0 + t), Point(x0 + w0, y0 + t)) : Segment(Point(x0 + t, y0), Point(x0 + t, y0 + d0)),
                                colour.Shaded(.4f), 1, .3f);
                    });
                    foreach (var side in new[] { 0f, 1 })
                    {
                        // Cloth borders lie .2 inside the two long sides; side picks the near or
                        // the far one.
                        float x1 = x0 + .2f + side * (w0 - .4f), y1 = y0 + .2f + side * (d0 - .4f);
                        s.Line(along ? Segment(Point(x1, y0), Point(x1, y0 + d0)) : Segment(Point(x0, y1), Point(x0 + w0, y1)), border, 7);
                    }
                }
    }

    /// <summary>Round-edged paving stones.</summary>
    public static void Paving(Sketch s, float cx, float cy, float w, float d, SKColor colour, SKColor other, float size)
    {
        Ground(s, cx, cy, w, d, colour.Shaded(.28f));
        for (var row = 0; row * size < w; row++)
        {
            // cx is not in the seed. The street's two strips share cx, cy and size, so their
            // stones coincide where they overlap, apart from those cut at an edge.
            var random = new Random(row * 17 + (int)cy);
            // The first stone starts up to 1.5 sizes before the edge, so the joints of
            // neighbouring rows do not line up.
            for (var y = -size * random.NextSingle() * 1.5f; y < d; y += size * 1.6f)
            {
                float from = MathF.Max(0, y), to = MathF.Min(d, y + size * 1.6f), tone = random.NextSingle(), pale = random.NextSingle(),
                    wide = MathF.Min(size, w - row * size);
                // Remnants under half a cell are left as bare ground. This also keeps the sizes
                // below positive after .16 is taken off.
                if (to - from < .5f || wide < .5f) continue;
                var stone = Area(cx + row * size + .08f, cy + from + .08f, wide - .16f, to - from - .16f);
                if (Outside(s, stone)) continue;
                var c = Mix(Mix(colour, other, tone), Hex("#f6eef0"), pale * .3f);
                s.Fill(Round(stone, 9), Ink.Along(default, new(.5f, 1), (0, c.Lit(.25f)), (1, c)));
            }
        }
    }

    public static void Ground(Sketch s, float cx, float cy, float w, float d, Ink colour) => s.Fill(Poly(Area(cx, cy, w, d)), colour);

    /// <summary>
    /// True when the area's bounding box, with 4 pixels to spare for strokes, cannot touch the
    /// canvas's clip. It may be false for a shape that is out of view, which costs time but changes
    /// nothing.
    /// </summary>
    static bool Outside(Sketch s, Vector2[] area)
    {
        float left = area.Min(p => p.X), top = area.Min(p => p.Y);
        return s.Canvas.QuickReject(new SKRect(left - 4, top - 4, area.Max(p => p.X) + 4, area.Max(p => p.Y) + 4));
    }
}

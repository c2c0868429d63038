/*
 * Paints kitchen pieces onto a sketch, each from a Piece that gives the width, depth, height and
 * look. Cell turns a place on the piece and a height into a picture point, and OnTop lays a
 * drawing flat on a surface at such a point. Later strokes cover earlier ones, so shadows and
 * bodies come first and whatever stands on or hangs from them follows. Two pieces lean on others:
 * BowlPile starts from Crates, and FlourSacks repeats the private FlourSack. Nothing is kept
 * between calls.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Where noodles are made and dishes washed.</summary>
static class Workshop
{
    static readonly SKColor Enamel = Hex("#a8cdc3"), Sack = Hex("#ead9bb");

    /// <summary>Table with dough, flour and a rolling pin.</summary>
    public static void NoodleTable(Sketch s, Piece p)
    {
        Tables.Square(s, p);
        // Middle of the table top. The flour's box runs from -70 to 70 and from -22 to 22, so it
        // is centred on this point once OnTop moves the origin here.
        var m = Cell(p.Width / 2, p.Depth / 2, p.Height);
        s.OnTop(m, () => s.Fill(Box(-70, -22, 140, 44, 20), "#fffaf0", .55f, 5));
        s.Felt(Oval(m.X - 20, m.Y - 14, 30, 17), Hex("#f8e8c8"), 16);
        // Both ends of the pin share one place across the width and differ in depth, so it lies
        // along the depth axis, 6 above the table. The depths .6 and 2.4 are not scaled with the
        // piece; a table shallower than that would let the pin stick out.
        s.Line(Segment(Cell(p.Width * .62f, .6f, p.Height + 6), Cell(p.Width * .62f, 2.4f, p.Height + 6)), Ink.Down((0, "#e3b47e"), (1, "#b98455")), 12);
        var bowl = Cell(p.Width * .86f, p.Depth * .5f, p.Height);
        Tableware.BowlAt(s, bowl.X, bowl.Y - 20, 24, Hex("#9db4d6"), Hex("#fff6e4"), Topping.None);
    }

    /// <summary>Rounded enamel machine with a funnel, a crank and fresh noodles.</summary>
    public static void NoodleMachine(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 100);
        Blocks.Block(s, .2f, .2f, p.Width - .4f, p.Depth - .4f, 44, 0, Palette.Mahogany, left: (w, d) => Tables.Panels(s, w, d, 3, Palette.Mahogany));
        // Centres a body 5.4 cells wide: at a width of 7, a is .8 and the body ends at 6.2. Its
        // height is what remains after the wooden base of 44 and 22 left free for the funnel, so
        // the piece must be higher than 66.
        float a = p.Width / 2 - 2.7f, body = p.Height - 22 - 44;
        Blocks.Block(s, a, .1f, 5.4f, p.Depth - .4f, body, 44, Enamel, Enamel.Lit(.35f), 16, false, left: (w, _) =>
        {
            s.Fill(Box(16, 10, w - 32, 26, 13), "#6d8f8c");
            s.Fill(Box(20, 15, w - 40, 8, 4), "#f1efe6");
            s.Fill(Box(20, 26, w - 40, 6, 3), "#cfd6d4");
        });
        // Eleven strands, .36 apart, run from .85 to 4.45 cells into the 5.4 wide body, so they
        // stay on its front. Two colours take turns to keep neighbours apart.
        for (var i = 0; i < 11; i++)
        {
            var n = Cell(a + .85f + i * .36f, p.Depth - .3f, 44 + body - 34);
            s.Line($"M{n.X} {n.Y}c1 14 -5 20 -7 30c-1 8 -4 10 -9 12", i % 2 > 0 ? "#f6dfa4" : "#e8c880", 5.6f);
        }
        var funnel = Cell(p.Width / 2, p.Depth / 2 - .2f, 44 + body);
        Blocks.Cylinder(s, funnel.X, funnel.Y + 2, 28, 20, Hex("#f2e5cf"), Hex("#fffaf0"), taper: 1.25f);
        s.Fill(Oval(funnel.X - 2, funnel.Y - 21, 22, 12), "#fff8e8");
        // Starts on the right edge of the body, 60 % of the way up. The arm ends 13 right and 31
        // up, where the knob, drawn after it, hides the end.
        var crank = Cell(a + 5.4f, p.Depth / 2, 44 + body * .6f);
        s.Line($"M{crank.X} {crank.Y}l13 -7v-24", "#d9dfe2", 7);
        s.Fill(Circle(crank.X + 13, crank.Y - 34, 8.5f), Ink.Round(new(.35f, .3f), .5f, (0, Palette.CoralCloth.Lit(.5f)), (1, Palette.CoralCloth)));
    }

    public static void Sink(Sketch s, Piece p)
    {
        Counters.Slice(s, p, 0, p.Width);
        s.OnTop(Cell(1, .45f, p.Height), () =>
        {
            // Inside OnTop lengths are no longer cells, hence the factor Side. The basin leaves
            // one cell free on the left and right and .45 in front and behind: a sink of 6 by 3.4
            // gets a basin of 4 by 2.5. Width must exceed 2 and depth .9.
            float w = (p.Width - 2) * Side, d = (p.Depth - .9f) * Side;
            s.Fill(Box(0, 0, w, d, 14), Ink.Along(default, new(1, 1), (0, "#eef1f5"), (1, "#aab3c2")));
            s.Fill(Box(8, 8, w - 16, d - 16, 10), Ink.Along(default, new(.3f, 1), (0, "#7f92a8"), (1, "#b7d6e0")));
            s.Fill(Oval(w * .4f, d * .55f, 34, 12), SKColors.White, .5f, 3);
        });
        // Comes after the basin because the spout hangs over it, ending 26 left of its foot and 32
        // above it.
        var tap = Cell(p.Width / 2, .35f, p.Height);
        s.Line($"M{tap.X} {tap.Y}v-34q0 -14 -14 -12q-12 2 -12 14", Ink.Across((0, "#eef1f5"), (1, "#8f98ad")), 8);
    }

    /// <summary>Stack of washed bowls and plates.</summary>
    public static void Dishes(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        string[] glaze = ["#e8907f", "#9db4d6", "#fffaf0", "#ecc272"];
        // Three stacks stand on a slant of 30 degrees, whose tangent is .577: at -38 a stack moves
        // up by about 22. The left one has four bowls, the others three. Bowls go from bottom to
        // top in steps of 8, so that upper ones cover lower ones, and the right stack starts one
        // glaze later.
        foreach (var x in new[] { -38f, 2, 40 })
            for (var i = 0; i < (x < 0 ? 4 : 3); i++)
                s.At(m.X + x, m.Y + x * .577f - 14 - i * 8, () => Tableware.Bowl(s, 18, Hex(glaze[(i + (x > 20 ? 1 : 0)) % 4]), Hex("#fff6ec"), Topping.None, .55f));
    }

    public static void FlourSacks(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        Blocks.SoftShadow(s, m.X + 12, m.Y + 6, 56, 28, .4f, 7);
        // Goes from back to front, so the largest sack overlaps the other two. A sack's bottom is
        // 42 below its own origin; lifting it by 40 times its size sets it on the ground at any
        // scale.
        foreach (var (x, y, size) in new[] { (-20f, -8f, .92f), (24, -2, .86f), (0, 10, 1f) }) s.At(m.X + x, m.Y + y - 40 * size, size, () => FlourSack(s, p.Look));
    }

    /// <summary>
    /// Drawn round its own middle, with the neck at -32. The gathered top comes first, the body
    /// covers its lower edge, and the string then hides the seam. Band and string take their
    /// colours from the look, so sacks match the set they belong to.
    /// </summary>
    static void FlourSack(Sketch s, Look look)
    {
        s.Felt("M-14 -32C-24 -40 -26 -50 -18 -52Q-10 -46 -4 -52Q4 -46 10 -52Q20 -50 22 -44C22 -38 18 -34 14 -32Z", Sack.Lit(.2f), 14);
        s.Felt("M-16 -32C-34 -22 -36 10 -32 30Q-30 42 -16 42H16Q30 42 32 30C36 10 34 -22 16 -32Z", Sack, 24, cloth => cloth.Fill(Box(-40, 4, 80, 11), look.Cloth, .6f));
        s.Line("M-15 -32Q0 -26 15 -32", look.Trim.Shaded(.4f), 6);
        s.At(0, -10, .5f, () => Signs.Emblem(s, Hex("#b98455")));
    }

    public static void StoneMill(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        var stone = Hex("#c9c3c6");
        Blocks.SoftShadow(s, m.X + 12, m.Y + 6, 62, 32, .4f, 7);
        Blocks.Cylinder(s, m.X, m.Y, 48, 20, Palette.Chestnut, taper: 1.04f);
        Blocks.Cylinder(s, m.X, m.Y - 20, 40, 20, stone);
        // Stands at 43 instead of 40, which leaves a gap of 3 between the stones. With its height
        // of 20 the top is at 63, where the hole is painted.
        Blocks.Cylinder(s, m.X, m.Y - 43, 38, 20, stone.Lit(.15f));
        s.Fill(Oval(m.X, m.Y - 63, 9, 5), stone.Shaded(.7f));
        s.Line($"M{m.X + 26} {m.Y - 62}v-26", Ink.Across((0, "#d79a68"), (1, "#8a5a42")), 9);
    }

    public static void Crates(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 60);
        // The crates are 38 high and the second starts at 39, so their top is at 77, just below
        // the greens at 80. The second sits .1 deeper; the depth is cut by .3 so that it still
        // ends inside the piece.
        for (var i = 0; i < 2; i++) Blocks.Block(s, .1f, .1f + i * .1f, p.Width - .2f, p.Depth - .3f, 38, i * 39, Palette.Oak, corner: 4, left: Slits, right: Slits);
        var m = Cell(p.Width / 2, p.Depth / 2, 80);
        foreach (var (x, y, c) in new[] { (-16, 0, "#a9c98a"), (4, -8, "#b7d698"), (16, 4, "#9cc57f"), (-2, 6, "#e9f3cf") })
            s.Felt(Circle(m.X + x, m.Y + y, 13), Hex(c), 10);

        // Heights are shares of the face and the ends keep 4 from its edges, so one function
        // serves the left and right faces whatever their size.
        void Slits(float w, float h) => s.Line($"M4 {h * .36f}H{w - 4}M4 {h * .7f}H{w - 4}", Palette.Oak.Shaded(.6f), 3, .6f);
    }

    public static void BowlPile(Sketch s, Piece p)
    {
        Crates(s, p with { Height = 40 });
        var m = Cell(p.Width / 2, p.Depth / 2, 78);
        string[] glaze = ["#d9705f", "#7fa6c8", "#e6a94e", "#7f9f86"];
        // Bowls rise by 11 and lean 2 to either side in turn. Four glazes serve six bowls, so the
        // fifth has the colour of the first.
        for (var i = 0; i < 6; i++)
            s.At(m.X + (i % 2 == 0 ? 2 : -2), m.Y - 18 - i * 11, () => Tableware.Bowl(s, 25, Hex(glaze[i % 4]), Hex("#fff6ec"), Topping.None, .55f));
    }

    public static void Cupboard(Sketch s, Piece p)
    {
        var wood = p.Look.Wood.Lit(.1f);
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 90);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, p.Height, 0, wood, left: Shelves, right: Shelves);

        void Shelves(float w, float h)
        {
            for (var i = 0; i < 3; i++)
            {
                // Splits the face into three equal steps and keeps 8 of each as the board between
                // shelves. A face 136 high has shelves at 9, 49 and 89, each 32 high. The height
                // must exceed 40 for any room to remain, and the cups need about 16 of it.
                float y = 9 + i * (h - 16) / 3, room = (h - 16) / 3 - 8;
                s.Fill(Box(8, y, w - 16, room, 5), Ink.Down((0, "#5a3d42"), (1, "#8d5f4c")));
                for (float x = 20; x < w - 14; x += 22) s.Fill($"M{x - 9} {y + room - 16}h18c0 10 -4 14 -9 14s-9 -4 -9 -14z", i % 2 == 0 ? "#e8a58f" : "#a9c2d6");
            }
        }
    }
}

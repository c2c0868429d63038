/*
 * Paints the furniture of the cats' rooms, with the colours and motif of the piece's Look. Places
 * are given in cells and turned into drawing coordinates by Cell, while details such as ropes and
 * weave are sized in drawing units. What is painted later covers what came before, so the methods
 * work from the floor shadow upwards and from back to front. Changing the order of calls therefore
 * changes what hides what.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Where the crew lives: beds, climbing trees, toys, lockers.</summary>
static class CatRoom
{
    static readonly SKColor Rope = Hex("#e6cda3"), Wicker = Hex("#d9ab74");

    /// <summary>Wooden bed with a quilt; its head stands on the far short side.</summary>
    public static void Bed(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 50);
        // The headboard runs along the depth of a long bed and along the width otherwise; quilt
        // and pillow below swap their axes by the same test.
        if (p.Long) Blocks.Block(s, 0, 0, .7f, p.Depth, p.Height + 22, 0, p.Look.Wood, corner: 10);
        else Blocks.Block(s, 0, 0, p.Width, .7f, p.Height + 22, 0, p.Look.Wood, corner: 10);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, 26, 0, p.Look.Wood, corner: 8);
        // The mattress starts at 20, inside the frame that is 26 high, and ends at p.Height - 4,
        // which is where the pillow is laid.
        Blocks.Cushion(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, p.Height - 24, 20, Hex("#fff6e8"), 16, 22);
        // The quilt leaves the first 2.9 cells at the head free. The pillow fills .7 to 2.6 of
        // them and is centred on the other axis.
        var (a, b, w, d) = p.Long ? (2.9f, .1f, p.Width - 3.1f, p.Depth - .2f) : (.1f, 2.9f, p.Width - .2f, p.Depth - 3.1f);
        Blocks.Cushion(s, a, b, w, d, p.Height - 18, 22, p.Look.Cloth, 18, 26, (cloth, u, v) => Motifs.Draw(cloth, p.Look.Motif, u, v, p.Look.Trim, .8f));
        var (x, y, wide, deep) = p.Long ? (.7f, p.Depth / 2 - 1.9f, 1.9f, 3.8f) : (p.Width / 2 - 1.9f, .7f, 3.8f, 1.9f);
        Blocks.Cushion(s, x, y, wide, deep, 17, p.Height - 4, p.Look.Trim, 14, 18);
    }

    /// <summary>Round woven basket with a soft cushion.</summary>
    public static void BasketBed(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        // The shorter side sets the radius, so the basket stays round on an oblong piece.
        float r = MathF.Min(p.Width, p.Depth) * Across * .74f, h = p.Height * .7f;
        Blocks.SoftShadow(s, m.X + 12, m.Y + 6, r * 1.05f, r * .58f, .4f, 9);
        var side = ((Outline)$"M{m.X - r} {m.Y - h}C{m.X - r} {m.Y + r * .2f} {m.X - r * .7f} {m.Y + r * .5f} {m.X} {m.Y + r * .5f}S{m.X + r} {m.Y + r * .2f} {m.X + r} {m.Y - h}Z").Path;
        s.Fill(side, Ink.Across((0, Wicker.Lit(.35f)), (.4f, Wicker), (1, Wicker.Shaded(.5f))));
        // The weave is drawn longer than the basket and cut to its side, so the strands need no
        // exact ends.
        s.Clip(side, () =>
        {
            for (var i = 0; i < 7; i++)
                s.Line($"M{m.X - r} {m.Y - h + i * 13}Q{m.X} {m.Y + r * .62f - h + i * 13} {m.X + r} {m.Y - h + i * 13}", Wicker.Shaded(.55f), 2.6f, .5f);
            for (var i = -8; i < 9; i++) s.Line($"M{m.X + i * r / 8} {m.Y - h}v{h + r}", Wicker.Shaded(.5f), 2, .3f);
        });
        // The dark opening comes first, the cushion covers all but its edge, and the rim goes last
        // to hide where cushion and basket meet.
        s.Fill(Oval(m.X, m.Y - h, r, r * .56f), Wicker.Shaded(.35f));
        s.Felt(Oval(m.X, m.Y - h + 2, r * .9f, r * .48f), p.Look.Cloth, 28, cloth =>
        {
            cloth.Fill(Oval(m.X, m.Y - h + 2, r * .6f, r * .3f), p.Look.Cloth.Lit(.2f), 1, 5);
            if (p.Look.Motif != Motif.None) cloth.OnTop(m - V(0, h + r * .6f), () => Motifs.Draw(cloth, p.Look.Motif, r * 1.5f, r * 1.5f, p.Look.Trim, .7f));
        });
        s.Felt(Poly(Ring(m.X, m.Y - h, r, r * .56f)), Wicker.Lit(.15f), 8);

        // One polygon for a ring: the outer ellipse runs from 0 to 360 degrees and the slightly
        // smaller inner one back again, which leaves the middle open. 61 points in steps of 6
        // degrees bring each ellipse back to its start.
        static IEnumerable<System.Numerics.Vector2> Ring(float x, float y, float rx, float ry) =>
            Enumerable.Range(0, 61).Select(i => i * 6f).Select(a => V(x + Cos(a) * rx, y + Sin(a) * ry))
                .Concat(Enumerable.Range(0, 61).Select(i => 360 - i * 6f).Select(a => V(x + Cos(a) * rx * .9f, y + 1 + Sin(a) * ry * .86f)));
    }

    /// <summary>Posts wound with rope, three platforms, a hut and a dangling ball; twenty levels high.</summary>
    public static void ClimbingTree(Sketch s, Piece p)
    {
        var c = p.Look.Cloth;
        float h = p.Height;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 110);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, 12, 0, p.Look.Wood, corner: 8);
        // Posts are painted before the shelves they carry, so the boards cover their tops. With a
        // height of 200 this post ends at 188, inside the top board, which reaches from 184 to
        // 192.
        Post(1, 1, h * .94f);
        Post(p.Width - 1, 1, h * .5f);
        Blocks.Cushion(s, .2f, p.Depth - 2.6f, 2.8f, 2.6f, 50, 12, c, 16, 20);
        var hut = Cell(1.6f, p.Depth, 38);
        s.OnLeft(hut, () => s.Fill("M-14 26V6A14 16 0 0 1 18 6V26Z", c.Shaded(.75f)));
        // Starts at 62 because the hut below stands on the base of 12 and is 50 high.
        Post(1.4f, p.Depth - 1.2f, h * .62f, 62);
        // The shelves go from the lowest to the highest, so a higher one covers what it overlaps.
        Shelf(p.Width - 2.4f, 0, 2.6f, h * .5f);
        Shelf(0, p.Depth - 2.6f, 2.7f, h * .62f);
        Shelf(0, 0, 3, h * .92f);
        var ball = Cell(p.Width - .6f, 2.2f, h * .5f);
        s.Line($"M{ball.X} {ball.Y}v34", Rope.Shaded(.4f), 3);
        // The ball's top is at 32 and the string is 34 long, so they overlap by 2 and show no gap.
        s.Felt(Circle(ball.X, ball.Y + 44, 12), p.Look.Trim, 11);

        // Takes the height of the post's top above the floor, not its length; from defaults to the
        // thickness of the base plate.
        void Post(float a, float b, float height, float from = 12)
        {
            var foot = Cell(a, b, from);
            var rope = height - from;
            Blocks.Cylinder(s, foot.X, foot.Y, 11, rope, Rope);
            for (float y = 6; y < rope - 4; y += 7) s.Line($"M{foot.X - 11} {foot.Y - y}q11 8 22 0", Rope.Shaded(.5f), 2, .5f);
        }

        void Shelf(float a, float b, float size, float z)
        {
            Blocks.Block(s, a, b, size, size, 8, z, p.Look.Wood, corner: 6);
            // The cushion sinks 1 into the board, which is 8 thick, so no line shows between them.
            Blocks.Cushion(s, a, b, size, size, 14, z + 7, c, 14, 16, (cloth, w, d) => Motifs.Single(cloth, p.Look.Motif, w / 2, d / 2, p.Look.Trim, .9f, 1.4f));
        }
    }

    /// <summary>Open box with balls of wool and a felt mouse.</summary>
    public static void ToyBox(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 50);
        Blocks.Block(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, 48, 0, p.Look.Wood, Hex("#6b4a3e"), 8, left: (w, h) => Signs.Paw(s, w / 2, h / 2, 1.5f, "#fff1dc"));
        var m = Cell(p.Width / 2, p.Depth / 2, 48);
        // The front ball stands last in the list and so covers the ones behind it.
        foreach (var (x, y, r, colour) in new[] { (-26f, -4f, 19f, p.Look.Cloth), (22, -8, 18, p.Look.Trim), (-2, -20, 19, p.Look.Cloth.Lit(.35f)),
            (0, 8, 17, p.Look.Trim.Shaded(.1f)) })
            Yarn(s, m.X + x, m.Y + y, r, colour);
    }

    public static void YarnBall(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        Blocks.SoftShadow(s, m.X + 8, m.Y + 4, 48, 24, .4f, 7);
        // The loose thread starts inside the ball's circle, and the ball is painted over that end.
        s.Line($"M{m.X + 20} {m.Y - 4}q34 14 50 -2q10 -14 26 -4", p.Look.Cloth, 5);
        Yarn(s, m.X, m.Y - 38, 44, p.Look.Cloth);
    }

    /// <summary>
    /// Strands are drawn round the ball's own centre and measured in parts of r, so balls of any
    /// size look alike. Three turned groups of five curves make the winding; for r = 44 the curves
    /// lie 8.8 apart.
    /// </summary>
    static void Yarn(Sketch s, float x, float y, float r, SKColor colour)
    {
        s.Felt(Circle(x, y, r), colour, r, fibre: Fibre.Fur);
        foreach (var (turn, tone) in new[] { (20f, .35f), (75, .2f), (-40, .3f) })
            s.At(x, y, 1, () =>
            {
                for (var i = -2; i < 3; i++) s.Line($"M{-r * .8f} {i * r * .2f}Q0 {i * r * .2f - r * .3f} {r * .8f} {i * r * .2f}", colour.Lit(tone), r * .07f, .7f);
            }, turn);
    }

    /// <summary>Wand with felt feathers and a bell.</summary>
    public static void Toy(Sketch s, Piece p)
    {
        YarnBall(s, p);
        var m = Cell(p.Width / 2, p.Depth / 2);
        s.Line($"M{m.X - 44} {m.Y + 6}L{m.X + 40} {m.Y - 96}", Ink.Down((0, "#c98d5e"), (1, "#8a5a42")), 7);
        s.At(m.X + 48, m.Y - 104, 1.7f, () =>
        {
            s.Felt(Union(Oval(0, -16, 8, 20, 14), Oval(14, -8, 8, 19, 50), Oval(-14, -10, 8, 19, -26)), p.Look.Trim, 10);
            // A look without a motif gets stars here, so the feathers are not left bare.
            Motifs.Single(s, p.Look.Motif == Motif.None ? Motif.Stars : p.Look.Motif, 2, -6, p.Look.Cloth, 1, .9f);
        });
    }

    public static void Lockers(Sketch s, Piece p)
    {
        string[] bright = ["#e8a08e", "#a9c2d6", "#ecc98a", "#a9c9ac", "#c3b4dd"];
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 110);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, p.Height, 0, p.Look.Wood.Lit(.08f), left: Doors, right: Doors);
        var top = Cell(p.Width * .3f, p.Depth / 2, p.Height);
        s.At(top.X, top.Y, .42f, () => Greenery.PottedPlant(s, 0, 0, seed: 5));

        void Doors(float w, float h)
        {
            // One door per full 50 of width, but at least one. A face 180 wide gets 3 doors of 52
            // at x = 6, 64 and 122, with gaps of 6 and the same margin at both ends.
            var n = Math.Max(1, (int)(w / 50));
            for (var i = 0; i < n; i++)
                for (var row = 0; row < 2; row++)
                {
                    float x = 6 + i * (w - 6) / n, y = 8 + row * (h - 12) / 2, wide = (w - 6) / n - 6, high = (h - 12) / 2 - 6;
                    // The motif is not drawn here: it only decides between plain wood and bright
                    // doors. The lower row is shifted by two colours, so doors above each other
                    // differ.
                    var door = p.Look.Motif == Motif.None ? p.Look.Wood.Lit(.28f) : Hex(bright[(i + row * 2) % 5]);
                    s.Fill(Box(x, y, wide, high, 7), Ink.Down((0, door.Lit(.25f)), (1, door)));
                    s.Line($"M{x + 8} {y + 12}h{wide - 16}M{x + 8} {y + 19}h{wide - 16}", door.Shaded(.5f), 2.6f, .6f);
                    s.Fill(Circle(x + wide - 9, y + high * .55f, 4), "#f0c375");
                }
        }
    }

    /// <summary>Raised floor with a step; cats walk on it.</summary>
    public static void Loft(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 60);
        Blocks.Block(s, 0, 0, p.Width, p.Depth, p.Height, 0, p.Look.Wood, Hex("#e9c794"), 8, left: (w, h) => Tables.Panels(s, w, h, 4, p.Look.Wood),
            right: (w, h) => Tables.Panels(s, w, h, 4, p.Look.Wood.Shaded(.3f)));
        // The stitched line keeps .8 cells from each edge, hence 1.6 less in both directions.
        s.OnTop(Cell(.8f, .8f, p.Height), () => s.Line(Box(0, 0, (p.Width - 1.6f) * Side, (p.Depth - 1.6f) * Side, 20), p.Look.Trim, 5, .8f, dash: [12, 9]));
    }
}

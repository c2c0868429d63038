/*
 * Paints tables and bars, and the slatted or panelled fronts that other furniture can put on its
 * faces. Each table starts with its shadow, then gets legs or a body, and its top goes over them.
 * The tops share the thickness Board, which is taken off the piece's height so that the upper face
 * ends at p.Height. A look without a motif gets plain wood or slats; otherwise cloth, pattern and
 * trim are added.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

static class Tables
{
    const float Board = 13;

    /// <summary>Four legs and a thick round-edged top.</summary>
    public static void Square(Sketch s, Piece p)
    {
        // Legs take a fifth of the shorter side, up to .9 cells: a side of 3 gives .6, and from
        // 4.5 on it stays .9.
        float h = p.Height - Board, leg = MathF.Min(.9f, MathF.Min(p.Width, p.Depth) / 5);
        Blocks.FloorShadow(s, .4f, .4f, p.Width - .8f, p.Depth - .8f, h);
        foreach (var (a, b) in new[] { (.4f, .4f), (p.Width - .4f - leg, .4f), (.4f, p.Depth - .4f - leg), (p.Width - .4f - leg, p.Depth - .4f - leg) })
            Blocks.Block(s, a, b, leg, leg, h, 0, Palette.Walnut, corner: 3);
        var top = p.Look.Top;
        Blocks.Block(s, 0, 0, p.Width, p.Depth, Board, h, Mix(top, Hex("#b26c45"), .4f), top.Lit(.1f), 12, onTop: (w, d) => Runner(s, p, w, d));
    }

    /// <summary>The pattern lies as an inlay in the middle of the top.</summary>
    static void Runner(Sketch s, Piece p, float w, float d)
    {
        if (p.Look.Motif == Motif.None) return;
        var inlay = Box(w * .12f, d * .12f, w * .76f, d * .76f, 14);
        s.Fill(inlay, p.Look.Cloth, .8f);
        // The pattern is laid out for the whole top and then cut to the inlay, so signs at its
        // border may be sliced.
        s.Clip(inlay, () => Motifs.Draw(s, p.Look.Motif, w, d, p.Look.Trim));
        s.Line(inlay, p.Look.Trim, 3, .8f);
    }

    /// <summary>Round top on three legs.</summary>
    public static void RoundTop(Sketch s, Piece p)
    {
        var middle = Cell(p.Width / 2, p.Depth / 2);
        // Here top is the underside of the board, while h is its upper face, where the oval and
        // its pattern lie.
        float r = MathF.Min(p.Width, p.Depth) * Across * .68f, h = p.Height, top = h - Board;
        Blocks.SoftShadow(s, middle.X + 12, middle.Y + 4, r * .92f, r * .5f, .4f, 9);
        foreach (var (x, y) in new[] { (-.6f, -.1f), (.6f, -.1f), (0, .3f) })
            s.Line(Segment(middle + V(x * r * .85f, y * r - top + 6), middle + V(x * r, y * r)), Ink.Down((0, "#9a6446"), (1, "#6f4636")), 15);
        Blocks.Cylinder(s, middle.X, middle.Y - top, r, Board, p.Look.Wood.Lit(.12f), p.Look.Top.Lit(.2f));
        var face = Oval(middle.X, middle.Y - h, r * .82f, r * .82f * .577f);
        if (p.Look.Motif == Motif.None)
        {
            s.Line(face, p.Look.Top.Shaded(.25f), 2.4f, .4f);
            return;
        }
        s.Fill(face, p.Look.Cloth, .75f);
        // The plane's origin is the far corner of the pattern, not its centre. Starting .8 r above
        // the middle lets the slanted square of 2 r cover the oval, and the clip removes the rest.
        s.Clip(face, () => s.OnTop(middle - V(0, h + r * .8f), () => Motifs.Draw(s, p.Look.Motif, r * 2, r * 2, p.Look.Trim)));
        s.Line(face, p.Look.Trim, 3, .7f);
    }

    /// <summary>Closed front of slats under a heavy top.</summary>
    public static void Bar(Sketch s, Piece p)
    {
        var front = Mix(Palette.Walnut, p.Look.Wood, .45f);
        var h = p.Height - Board;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 92);
        // The body is 1 px higher than the underside of the top, so no gap shows between them.
        Blocks.Block(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, h + 1, 0, front, left: (w, d) => Front(w, d, front), right: (w, d) => Front(w, d, front.Shaded(.3f)));
        Blocks.Block(s, 0, 0, p.Width, p.Depth, Board, h, Mix(p.Look.Top, Hex("#b26c45"), .5f), p.Look.Top.Lit(.05f), 9);
        // What guests need, out of the way of their bowls.
        var (chopsticks, spice) = (Cell(1, p.Depth * .5f, p.Height), Cell(p.Width * .5f, p.Depth * .45f, p.Height));
        Tableware.Chopsticks(s, chopsticks.X, chopsticks.Y);
        Tableware.Jar(s, spice.X - 12, spice.Y - 4, Hex("#c9685c"), 9, 20);
        Tableware.Jar(s, spice.X + 12, spice.Y + 8, Hex("#e0b36c"), 9, 17);
        Tableware.Cup(s, spice.X - 40, spice.Y - 18);

        void Front(float w, float d, SKColor colour)
        {
            // The colour passed in matters for slats alone; with a motif both sides get the same
            // cloth, darkened towards the floor.
            if (p.Look.Motif == Motif.None)
            {
                Slats(s, w, d, colour);
                return;
            }
            s.Fill(Box(0, 0, w, d), p.Look.Cloth);
            Motifs.Draw(s, p.Look.Motif, w, d, p.Look.Trim);
            s.Fill(Box(0, d * .5f, w, d * .5f), Ink.Down((0, Plum.WithAlpha(0)), (1, Plum.WithAlpha(70))));
        }
    }

    public static void Slats(Sketch s, float w, float h, SKColor colour)
    {
        // Slats stretch to fill the width: 100 px gives 5 of 20 px. Below 34 px there are still
        // two, so that the shades alternate.
        var count = Math.Max(2, (int)(w / 17));
        for (var i = 0; i < count; i++)
        {
            var x = w * i / count;
            s.Fill(Box(x, 0, w / count, h), i % 2 > 0 ? colour.Lit(.1f) : colour.Shaded(.05f));
            s.Line($"M{x} 0V{h}", colour.Shaded(.75f), 2.4f, .55f);
            s.Line($"M{x + 2.6f} 0V{h}", colour.Lit(.55f), 1.6f, .5f);
        }
    }

    public static void Panels(Sketch s, float w, float h, int count, SKColor colour, float gap = 9)
    {
        // One gap goes before each panel and one after the last: 300 px with 3 panels and a gap of
        // 9 gives 88 px each, at 9, 106 and 203.
        var width = (w - gap * (count + 1)) / count;
        for (var i = 0; i < count; i++)
        {
            var x = gap + i * (width + gap);
            // Both boxes end at the same lower edge, but the lighter one starts 3 px lower and 1
            // px further right. The dark strip left over makes the panel look sunken.
            s.Fill(Box(x, gap + 2, width, h - 2 * gap - 8, 8), colour.Shaded(.3f), .55f);
            s.Fill(Box(x + 1, gap + 5, width - 1, h - 2 * gap - 11, 7), colour.Lit(.14f));
            s.Line($"M{x + 6} {h - gap - 7}H{x + width - 6}", colour.Lit(.6f), 2, .5f);
        }
    }
}

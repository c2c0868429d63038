/*
 * Draws the kitchen counter in parts, the things that stand on it, and the till desk. Slice shifts
 * and clips a drawing of the whole counter, so that separate pieces look like one. Pots, boiler
 * and cutting table are separate drawings placed around the middle of their own piece. The till
 * draws desk, register and coin dish in that order, because later shapes cover earlier ones.
 */
using Hidamari.ContentPack.Art.Decorating;

using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>The long kitchen counter and the till desk.</summary>
static class Counters
{
    /// <summary>
    /// Thickness of the counter's top; Body takes it off the height, so the upper face lies exactly
    /// at p.Height.
    /// </summary>
    const float Board = 13;

    /// <summary>The part from a to a + width of a counter that is longer than it. Neighbours show the same pixels where they meet, so no seam can be seen.</summary>
    /// <param name="whole">Length of the whole counter.</param>
    public static void Slice(Sketch s, Piece p, float from, float whole, Action<Sketch>? things = null)
    {
        // Only the outer ends of the counter get extra room, so that its edge and shadow are not
        // cut off there. With a whole of 24, a part from 19 that is 5 wide ends at 9 instead of 5,
        // while a part from 7 that is 6 wide keeps 0 to 6.
        float start = from <= 0 ? -2 : 0, end = from + p.Width >= whole ? p.Width + 4 : p.Width;
        // Moves the whole counter back so that cell from lands on the piece's own origin: for 13,
        // the counter spans -13 to 11.
        var by = Cell(-from, 0);
        // Each part has its own strip of shadow, since two layers of it would be darker.
        s.Clip(Poly(Area(start, -3, end - start, p.Depth + 6)), () => s.At(by, 1, () => Blocks.FloorShadow(s, 0, 0, whole, p.Depth, 92)));
        s.Clip(Hull(start, end, p), () => s.At(by, 1, () => Body(s, whole, p)));
        // Runs outside the shift and the clip, so things are placed in the piece's own cells and
        // are not cut at the seams.
        things?.Invoke(s);
    }

    /// <summary>Outline of everything between two cuts through the counter.</summary>
    static SKPath Hull(float start, float end, Piece p)
    {
        // Spare cells in front and behind, so the clip cuts across the length only and leaves
        // overhanging edges whole.
        const float room = 3;
        // The six outer corners of a box seen at an angle; the nearest and the farthest corner
        // fall inside this shape and are left out.
        return Poly([Cell(start, -room, p.Height), Cell(end, -room, p.Height), Cell(end, -room, -40), Cell(end, p.Depth + room, -40),
            Cell(start, p.Depth + room, -40), Cell(start, p.Depth + room, p.Height)]);
    }

    static void Body(Sketch s, float length, Piece p)
    {
        var front = Palette.Mahogany;
        float h = p.Height - Board;
        // Set in by .3 on each side so the top overhangs, and 1 higher than needed so no gap shows
        // under it. The panels are counted from the whole length, 8 for 24 cells, which keeps them
        // in the same place in each slice.
        Blocks.Block(s, .3f, .3f, length - .6f, p.Depth - .6f, h + 1, 0, front,
            left: (w, d) => Tables.Panels(s, w, d, (int)(length / 3), front), right: (w, d) => Tables.Panels(s, w, d, 1, front.Shaded(.3f)));
        Blocks.Block(s, 0, 0, length, p.Depth, Board, h, Palette.Oak, Palette.Oak.Lit(.32f), 8);
    }

    /// <summary>Steel plate let into the top.</summary>
    public static void Hob(Sketch s, Piece p) => s.OnTop(Cell(.3f, .35f, p.Height), () =>
    {
        // Leaves .3 cells free at both ends and .35 at front and back, matching the origin given
        // above.
        float w = (p.Width - .6f) * Side, d = (p.Depth - .7f) * Side;
        s.Fill(Box(0, 0, w, d, 12), Ink.Along(default, new(1, 1), (0, "#dfe4ea"), (1, "#aab3c2")));
        s.Line(Box(3, 3, w - 6, d - 6, 10), SKColors.White, 2, .5f);
    });

    /// <summary>Two soup pots. Drawn on the counter's top, which is their floor.</summary>
    public static void SoupPots(Sketch s, Piece p) => Pots(s, p, false);

    /// <summary>
    /// The first pot is placed from the left end and the second from the right, so a wider piece
    /// moves them apart.
    /// </summary>
    public static void Pots(Sketch s, Piece p, bool lids)
    {
        Vector2 first = Cell(.9f, p.Depth / 2), second = Cell(p.Width - .7f, p.Depth / 2 + .1f);
        Tableware.Pot(s, first.X, first.Y, 45, 64, Hex("#b6becb"), Hex("#f0c684"), lid: lids);
        Tableware.Pot(s, second.X, second.Y, 40, 52, Hex("#d99a7c"), Hex("#e8a878"), false, lids);
    }

    /// <summary>Deep kettle with hanging strainers.</summary>
    public static void Boiler(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        var steel = Hex("#c3cad6");
        Blocks.SoftShadow(s, m.X + 8, m.Y + 4, 66, 38, .4f, 5);
        Blocks.Cylinder(s, m.X, m.Y, 60, 40, steel);
        s.Fill(Oval(m.X, m.Y - 40, 52, 29), steel.Shaded(.6f));
        // The liquid is 3 lower and a little smaller than the opening. Both ovals meet at the
        // front, at m.Y - 11, and leave a dark strip of 6 at the back that reads as the inner
        // wall.
        s.Fill(Oval(m.X, m.Y - 37, 50, 26), Ink.Round(new(.4f, .35f), .7f, (0, "#fbf3dc"), (1, "#dcd0b4")));
        // The nearest basket is last in the list, so it covers the two behind it.
        foreach (var (x, y) in new[] { (-23f, -46f), (16, -50), (-2, -32) }) s.At(m.X + x, m.Y + y, 1, () => Basket(s));
    }

    /// <summary>
    /// Drawn round the middle of its rim, so the caller only moves the origin. The order runs from
    /// the body to the rim, the dark inside, the strands and last the handle, which crosses the
    /// rim.
    /// </summary>
    static void Basket(Sketch s)
    {
        s.Fill("M-15 0C-15 11 -8 16 0 16S15 11 15 0Z", Ink.Across((0, "#eef1f5"), (1, "#8f98ad")));
        s.Fill(Oval(0, 0, 15.5f, 8), "#e3e8ee");
        s.Fill(Oval(0, 1, 12.5f, 6), "#a9894f");
        for (var i = 0; i < 5; i++) s.Line($"M{-9 + i * 4} 3q2 -6 4 -1", i % 2 > 0 ? "#f7dfa0" : "#e8c47c", 3.4f);
        s.Line("M12 -4L30 -30", Ink.Down((0, "#8a5a42"), (1, "#c98d5e")), 5.5f);
    }

    public static void CuttingTable(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        Tableware.CuttingBoard(s, m.X, m.Y);
        // Turned by 28 degrees round the knife's origin, which is where blade and handle join.
        s.At(m.X + 38, m.Y - 16, .8f, () => Knife(s), 28);
    }

    static void Knife(Sketch s)
    {
        s.Fill(Spline([V(-8, -6), V(-36, -8), V(-46, 1), V(-39, 13), V(-8, 12)], tension: .1f),
            Ink.Along(default, new(.3f, 1), (0, "#aab6c8"), (.55f, "#eef2f5"), (1, "#8f9cb2")));
        // The handle starts at -9, just under the blade's end at -8, so the two overlap without a
        // gap.
        s.Line("M-9 1H12", "#9c6242", 9);
        s.Line("M-8 -1H10", "#c98d5e", 2.5f, .8f);
    }

    /// <summary>Desk with a cash register and a dish of coins.</summary>
    public static void Till(Sketch s, Piece p) => Till(s, p, Register);

    /// <summary>
    /// The register drawing is called after the desk top is painted and gets p.Height as the level
    /// to stand on. The dish comes after it, so it would cover the register where they overlap.
    /// </summary>
    public static void Till(Sketch s, Piece p, Action<Sketch, Piece, float> register)
    {
        var front = Mix(p.Look.Wood, Hex("#7a4230"), .4f);
        float h = p.Height - 12;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 90);
        // As with the counter, the body reaches 1 into the top, which is 12 thick and ends at
        // p.Height.
        Blocks.Block(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, h + 1, 0, front,
            left: (w, d) => Tables.Panels(s, w, d, 3, front), right: (w, d) => Tables.Panels(s, w, d, 1, front.Shaded(.3f)));
        Blocks.Block(s, 0, 0, p.Width, p.Depth, 12, h, p.Look.Top.Shaded(.1f), p.Look.Top.Lit(.2f), 8);
        register(s, p, p.Height);
        var dish = Cell(1.6f, 2.3f, p.Height);
        s.At(dish.X, dish.Y, () =>
        {
            Blocks.SoftShadow(s, 4, 2, 17, 9, .35f, 3);
            s.Fill(Oval(0, 0, 17, 9.5f), "#b98455");
            s.Fill(Oval(0, -2.5f, 16, 9), "#7c9d95");
            foreach (var (x, y, c) in new[] { (-5, -4, "#f4cd6a"), (4, -2, "#e8b84e"), (1, -6, "#ffe08a") }) s.Fill(Oval(x, y, 5.5f, 3.2f), c);
        });
    }

    /// <summary>Till watched over by a lucky cat.</summary>
    public static void LuckyTill(Sketch s, Piece p)
    {
        Till(s, p, Register);
        var at = Cell(2.6f, 1.1f, p.Height);
        // Painted last, at .36 of its size, so the cat stands in front of the desk and register it
        // overlaps.
        s.At(at.X, at.Y, .36f, () => Decorating.Ornaments.LuckyCat(s));
    }

    static void Register(Sketch s, Piece p, float z)
    {
        var c = p.Look.Cloth;
        Blocks.SoftShadow(s, Cell(p.Width - 2.2f, 2.2f, z).X + 8, Cell(p.Width - 2.2f, 2.2f, z).Y, 74, 34, .3f, 7);
        // Measured from the right end, so the register stays there on a wider desk. It spans
        // p.Width - 4.2 to p.Width - .6, and the narrower display box stands on it at z + 24.
        Blocks.Block(s, p.Width - 4.2f, .6f, 3.6f, 2.7f, 24, z, c, corner: 8, wood: false, left: (w, _) => s.Fill(Box(12, 9, w - 24, 9, 4.5f), c.Shaded(.35f)));
        Blocks.Block(s, p.Width - 3.7f, .6f, 2.7f, 1.3f, 24, z + 24, c.Lit(.12f), corner: 7, wood: false, left: (w, _) =>
        {
            s.Fill(Box(8, 6, w - 16, 12, 4), "#4d5f5c");
            // Three dashes of 5 with gaps of 5, from 12 left of the middle to 13 right of it.
            s.Line($"M{w / 2 - 12} 12h5M{w / 2 - 2} 12h5M{w / 2 + 8} 12h5", "#bff0cf", 5);
        });
        if (p.Look.Motif != Motif.None)
        {
            // Starts at the upper front corner of the lower box's right face: its depth runs from
            // .6 to 3.3 and its top is at z + 24.
            s.OnRight(Cell(p.Width - .6f, 3.3f, z + 24), () => Motifs.Single(s, p.Look.Motif, 38, 12, p.Look.Trim));
        }
    }
}

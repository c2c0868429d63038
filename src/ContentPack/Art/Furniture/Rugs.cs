/*
 * Lays flat felt rugs over the piece's cells: shadow first, then cloth, pattern and a stitched
 * border. Both shapes draw the pattern in the floor's plane from the far corner, and the felt's
 * callback adds what lies on the cloth.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

static class Rugs
{
    public static void Square(Sketch s, Piece p)
    {
        var outline = Round(Area(0, 0, p.Width, p.Depth), 26);
        s.Shadow(outline, 3, 5, 4, .22f);
        s.Felt(outline, p.Look.Cloth, 18, cloth =>
        {
            cloth.OnTop(Cell(0, 0), () => Motifs.Draw(cloth, p.Look.Motif, p.Width * Side, p.Depth * Side, p.Look.Trim, .6f));
            var stitch = Round(Area(.6f, .6f, p.Width - 1.2f, p.Depth - 1.2f), 20);
            // A wide line in the cloth's colour blanks the pattern first, so the dashes stay
            // readable.
            cloth.Line(stitch, p.Look.Cloth, 15);
            cloth.Line(stitch, p.Look.Trim, 5, dash: [12, 9]);
        });
    }

    public static void Circle(Sketch s, Piece p)
    {
        var m = Cell(p.Width / 2, p.Depth / 2);
        // The factor .577 flattens the circle to the floor's slant; the border's insets of 22 and
        // 13 keep nearly the same ratio.
        float rx = (p.Width + p.Depth) * Across / 2 * .94f, ry = rx * .577f;
        s.Shadow(Forms.Oval(m.X, m.Y, rx, ry), 4, 7, 5, .25f);
        s.Felt(Forms.Oval(m.X, m.Y, rx, ry), p.Look.Cloth, 22, cloth =>
        {
            cloth.OnTop(Cell(0, 0), () => Motifs.Draw(cloth, p.Look.Motif, p.Width * Side, p.Depth * Side, p.Look.Trim, .6f));
            cloth.Line(Forms.Oval(m.X, m.Y, rx - 22, ry - 13), p.Look.Cloth, 16);
            cloth.Line(Forms.Oval(m.X, m.Y, rx - 22, ry - 13), p.Look.Trim, 5, dash: [14, 11]);
        });
    }
}

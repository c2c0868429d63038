namespace Hidamari.ContentPack.Art.Brushing;

/// <summary>What cats lie on while they are brushed.</summary>
static class Cushions
{
    /// <summary>Large round pad with a gathered hem.</summary>
    public static void FromAbove(Sketch s, float x, float y, float rx, float ry, SKColor colour)
    {
        var hem = Gathered(x, y, rx, ry, 56, .972f);
        s.Shadow(hem, 14, 26, 22, .36f);
        s.Felt(hem, colour, 110, cloth =>
        {
            for (var i = 0; i < 28; i++)
            {
                var a = i * 360 / 28f;
                cloth.Line(Segment(V(x + Cos(a) * rx * .84f, y + Sin(a) * ry * .84f), V(x + Cos(a) * rx, y + Sin(a) * ry)), colour.Shaded(.35f), 9, .5f, 7);
            }
            cloth.Fill(Oval(x, y, rx * .84f, ry * .84f), colour.Lit(.16f), 1, 8);
            cloth.Line(Oval(x, y, rx * .8f, ry * .8f), "#fff6e4", 7, .95f, dash: [22, 16]);
        });
    }

    /// <summary>An oval whose edge is drawn together at every second point.</summary>
    static SKPath Gathered(float x, float y, float rx, float ry, int points, float inwards) =>
        Spline(Enumerable.Range(0, points).Select(i => V(x, y) + V(Cos(i * 360f / points) * rx, Sin(i * 360f / points) * ry) * (i % 2 == 0 ? 1 : inwards)));

    /// <summary>Round floor cushion in the room's perspective, its foot at the origin.</summary>
    public static void OnFloor(Sketch s, float r, SKColor colour)
    {
        const float flat = .56f;
        Blocks.SoftShadow(s, 16, 8, r * 1.08f, r * .6f, .3f, 10);
        Blocks.SoftShadow(s, 3, 2, r, r * flat, .4f, 5);
        var top = Gathered(0, -16, r, r * flat, 28, .968f);
        var middle = Oval(0, -18, r * .78f, r * flat * .74f);
        s.Felt(Union(Moved(top, 0, 15), top), colour.Shaded(.15f), 34, cloth =>
        {
            cloth.Fill(top, colour);
            cloth.Fill(middle, colour.Lit(.2f));
        });
        s.Line(middle, "#fff4e0", 4, .85f, dash: [10, 8]);
    }
}

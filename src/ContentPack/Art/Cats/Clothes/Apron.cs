/*
 * Sews an apron onto the "body" picture of a puppet, in a front or a back version depending on
 * p.Back. Shapes are given as angle and height on the body, with 0 degrees in front and 180
 * behind, plus a factor that holds the cloth off the fur. Sew adds the straps and the waistband in
 * both views, and between them either bib and skirt or the two skirt edges; the bow comes last.
 * The number after "body" sets the order of the layers.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Clothes;

/// <summary>Bib, skirt with a pocket, straps and a band; from behind the edges of the skirt and a bow.</summary>
static class Apron
{
    /// <summary>
    /// Widens the skirt towards its hem: 1.06 from height 80 upwards, 1.11 at height 50. Whatever
    /// lies on the skirt has to use a like factor, or it would sink in or float.
    /// </summary>
    static float Flare(float height) => 1.06f + .10f * MathF.Max(0, (80 - height) / 60);

    public static void Sew(Puppet p)
    {
        SKColor colour = Hex(p.Outfit.Colour), dark = colour.Shaded(.35f);
        // Behind, the angle is 180 minus the offset, which keeps a strap on the same side of the
        // body as in front: for side 1 they are 166 and 27 degrees.
        foreach (var side in (int[])[-1, 1])
            p.SewCloth("body", 2, Tube(p.Back
                ? [p.Body.At(180 - side * 14, 82, 1.04f), p.Body.At(180 - side * 26, 104, 1.04f), p.Body.At(180 - side * 44, 128, 1.04f)]
                : [p.Body.At(side * 27, 114, 1.05f), p.Body.At(side * 36, 126, 1.05f), p.Body.At(side * 50, 134, 1.05f)], [5, 5, 5]), dark, 8);
        if (p.Back) SewEdges(p, colour);
        else SewFront(p, colour, dark);
        // The band spans heights 86 to 77 and so covers the seam where the bib ends, at 78 to 82,
        // and the skirt begins, at 84 to 85.
        p.SewCloth("body", 7, p.Body.Ring(86, 77, 1.085f), dark, 8, new(0, 2, 2, .3f));
        if (p.Back) SewBow(p, colour, dark);
    }

    static void SewFront(Puppet p, SKColor colour, SKColor dark)
    {
        var trim = Hex(p.Outfit.Trim);
        p.SewCloth("body", 4, p.Body.Patch(_ => 1.06f, (-30, 120), (0, 117), (30, 120), (38, 104), (44, 82), (0, 78), (-44, 82), (-38, 104)),
            colour, 34);
        p.SewCloth("body", 6, p.Body.Patch(Flare, (-104, 84), (-50, 85), (0, 85), (50, 85), (104, 84), (114, 60), (112, 48), (88, 40), (44, 39),
            (0, 39), (-44, 39), (-88, 40), (-112, 48), (-114, 60)),
            colour, 46, new(1, 5, 4, .35f), c =>
            {
                Print.Draw(c, p, 40, 74);
                // Folds are drawn over the print, each through three heights with the skirt's own
                // flare, so they bend with the cloth.
                foreach (var a in (float[])[-58, 58, -30, 34])
                    c.Line(Spline(new float[] { 78, 55, 26 }.Select(y => p.Body.At(a, y, Flare(y))), false), dark, 5, .35f, 2.5f);
                c.Line(Spline(Enumerable.Range(-6, 13).Select(i => p.Body.At(i * 18, 46, Flare(44))), false), trim, 4, .9f);
            }, c =>
            {
                c.Fill(p.Body.Patch(_ => 1.09f, (-20, 74), (20, 74), (21, 58), (14, 50), (-14, 50), (-21, 58)), colour.Lit(.22f));
                c.Line(p.Body.Thread(1.09f, (-18, 72), (0, 72), (18, 72)), trim, 2.4f, 1, 0, 4, 3.4f);
                DrawPaw(c, p, trim);
            });
    }

    static void DrawPaw(SKCanvas c, Puppet p, SKColor colour)
    {
        var at = p.Body.At(0, 60, 1.09f);
        // The flat paw narrows as the body turns away, but never below .55. At yaw 34 the factor
        // is about .83, so the pad's half width of 5.4 becomes 4.5.
        var narrow = MathF.Max(.55f, Cos(p.Yaw));
        c.Fill(Ellipse(at + V(0, 2.5f), 5.4f * narrow, 4.4f), colour);
        foreach (var (x, y) in ((float, float)[])[(-6, -3.4f), (-2.1f, -6.2f), (2.1f, -6.2f), (6, -3.4f)])
            c.Fill(Ellipse(at + V(x * narrow, y), 2.35f * narrow, 2.35f), colour);
    }

    static void SewEdges(Puppet p, SKColor colour)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // A turned body hides one edge, which is left out. For side 1 the edge runs from 232
            // to 280 degrees and is tested at 254.
            if (!p.Body.Sees(180 + side * 74)) continue;
            (float, float)[] edge = [(52, 84), (70, 84), (100, 84), (100, 50), (96, 40), (74, 39), (60, 46), (58, 60)];
            p.SewCloth("body", 5, p.Body.Patch(Flare, [.. edge.Select(q => (180 + side * q.Item1, q.Item2))]), colour, 30);
        }
    }

    static void SewBow(Puppet p, SKColor colour, SKColor dark)
    {
        // Ends, loops and knot all hang on this one point, and their layers 8, 9 and 10 let the
        // knot cover where they meet.
        var knot = p.Body.At(180, 82, 1.08f);
        foreach (var side in (int[])[-1, 1])
            p.SewCloth("body", 8, Tube([knot + V(side * 2, 2), knot + V(side * 9, 16), knot + V(side * 13, 32)], [4, 5.5f, 6.5f]), dark, 9);
        p.SewCloth("body", 9, Bow(knot, 28, 11), colour.Lit(.1f), 14);
        p.SewCloth("body", 10, Ellipse(knot - V(0, 1), 6.5f, 7), colour, 8);
    }

    /// <summary>
    /// Two mirrored loops that both start at p and reach w to either side, joined into one shape.
    /// Hats uses it for the bow on the head too.
    /// </summary>
    public static SKPath Bow(System.Numerics.Vector2 p, float w, float h) => Union([.. ((int[])[-1, 1])
        .Select(s => Spline([p, p + V(s * w * .43f, -h), p + V(s * w * .96f, -h * .9f), p + V(s * w, h * .55f), p + V(s * w * .47f, h * .64f)]))]);
}

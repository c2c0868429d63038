/*
 * Paints the pattern of an outfit's cloth between hem and top, one case per print name; no print
 * or an unknown one paints nothing. Waves, dots and stars go through Row, which walks around the
 * body and hands each visible spot to a drawing function, while stripes run from top to hem.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Clothes;

/// <summary>Printed cloth, in longitude and height on the body, so that the print turns with the animal.</summary>
static class Print
{
    const float Out = 1.12f;

    public static void Draw(SKCanvas c, Puppet p, float hem, float top)
    {
        var colour = Hex(p.Outfit.PrintColour ?? p.Outfit.Trim);
        switch (p.Outfit.Print)
        {
            case "wave":
                for (var row = 0; row < 3; row++)
                    Row(hem + 6 + row * 9, 24, row * 12, (at, narrow) =>
                    {
                        foreach (var size in (float[])[1, .55f]) c.Line(Arch(at, 13 * narrow * size, 11 * size), colour, 2.2f);
                    });
                break;
            case "dot": Scatter((at, narrow) => c.Fill(Ellipse(at, 4.8f * narrow, 4.8f), colour)); break;
            case "star": Scatter((at, narrow) => c.Fill(Star(at, 7.5f, narrow), colour)); break;
            case "stripe":
                for (var a = -180; a < 180; a += 20)
                    if (p.Body.Sees(a)) c.Line(p.Body.Thread(Out, (a, top), (a, (top + hem) / 2), (a, hem)), colour, 4, .8f);
                break;
        }

        void Scatter(Action<System.Numerics.Vector2, float> draw)
        {
            // Odd rows are shifted by 18, half a step, so their spots sit between those of the row
            // below. With hem 40 and top 100, rows lie at 54, 75 and 96.
            for (var row = 0; hem + 14 + row * 21 < top; row++) Row(hem + 14 + row * 21, 36, row % 2 * 18, draw);
        }

        void Row(float height, float step, float shift, Action<System.Numerics.Vector2, float> draw)
        {
            // The remainder keeps the start within one step of -180, so a row goes around just
            // once. Spots narrow as they turn aside, down to .4.
            for (var a = -180 + shift % step; a < 180; a += step)
                if (p.Body.Sees(a)) draw(p.Body.At(a, height, Out), MathF.Max(.4f, Cos(a + p.Yaw)));
        }
    }

    static SKPath Arch(System.Numerics.Vector2 at, float rx, float ry) =>
        Spline(Enumerable.Range(0, 7).Select(i => i * 30).Select(a => at + V(-rx * Cos(a), -ry * Sin(a))), close: false);

    static SKPath Star(System.Numerics.Vector2 at, float size, float narrow) =>
        Round(Enumerable.Range(0, 10).Select(i => at + V(Sin(i * 36) * narrow, -Cos(i * 36)) * (i % 2 == 0 ? size : size * .48f)), 1.4f);
}

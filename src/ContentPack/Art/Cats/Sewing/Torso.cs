/*
 * Sews the body as one closed outline built from Trunk.Radius, the same for any yaw because the
 * body is round; the yaw only decides which markings are drawn.
 */
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

static class Torso
{
    public static void Sew(Puppet p)
    {
        float[] heights = [134, 120, 104, 88, 72, 58, 46, 38, 32];
        var low = Trunk.Radius(32) * .97f;
        var flank = heights.Select(y => V(Trunk.Radius(y), -y)).ToArray();
        // Runs from right to left to join the two flanks. The middle sinks to about y = -11, since
        // low is about 58 and 58 * .36 is 21 below -32.
        var bottom = new float[] { 20, 45, 70, 90, 110, 135, 160 }.Select(a => V(low * Cos(a), -32 + low * Sin(a) * .36f));
        p.Sew("body", 0, Spline([V(0, -142), .. flank, .. bottom, .. flank.Reverse().Select(q => V(-q.X, q.Y))]), p.Colours.Base, 56, inner: c =>
        {
            if (!p.Back) c.Fill(p.Body.Spot(0, 74, 38, 42), p.Colours.Pale, 4);
            if (p.Back && p.Fur.Pattern == "tabby")
                foreach (var y in (float[])[108, 86, 64])
                    c.Fill(p.Body.Patch(_ => 1, (134, y - 5), (180, y - 1), (226, y - 5), (220, y + 5), (180, y + 8), (140, y + 5)),
                        p.Colours.Mark, 1.3f);
            if (p.Back && p.Fur.Pattern == "patch") c.Fill(p.Body.Spot(150, 70, 34, 30), p.Colours.Mark, 1.3f);
        });
    }
}

/*
 * Sews two legs, each one outline of a tube from hip to foot joined with an oval paw, placed in
 * the doll's space and projected by the puppet, so they follow its yaw.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

static class Legs
{
    public static Vector3 Hip(int side) => new(side * 25, 52, 0);
    public static Vector3 Foot(int side) => new(side * 31, 15, 0);

    /// <summary>
    /// At yaw 90 the right leg gets -22.6 and the left -17.4: the nearer one overlaps the other,
    /// and both stay behind the body at 0.
    /// </summary>
    public static float Depth(Puppet p, int side) => -20 + p.Near(side * 26, 0) * .1f;

    public static void Sew(Puppet p)
    {
        var sock = p.Colours.Sock;
        foreach (var side in (int[])[-1, 1])
        {
            Vector3 hip = Hip(side), at = Foot(side);
            Vector2 foot = p.At(at.X, at.Y - 4, at.Z + 10), toes = p.At(at.X, at.Y - 1, at.Z + 26);
            var leg = Tube([p.At(hip), p.At(side * 28, 32, 0), p.At(at)], [21, 20, 19]);
            p.Sew(side > 0 ? "legR" : "legL", Depth(p, side), Union(leg, Ellipse(foot, 27, 17.5f)), p.Colours.Base, 20,
                inner: c =>
                {
                    // Larger than the paw's 27 by 17.5, so the sock colour covers the paw to its
                    // edge.
                    if (sock != p.Colours.Base) c.Fill(Ellipse(foot, 29, 21), sock, 1.3f);
                },
                over: c =>
                {
                    if (p.Back) return;
                    foreach (var x in (float[])[-7.5f, 7.5f])
                        c.Line(Spline([toes + V(x, -2), toes + V(x * 1.1f, 2), toes + V(x, 6)], false), sock.Shaded(.55f), 2, .55f);
                });
        }
    }
}

/*
 * Sews happi, vest and dress as one closed outline round the trunk, with the kind choosing hem
 * height, opening and flare. Sew builds the outline from shoulders, flanks and the curved hem,
 * then draws print, trim and either opening or emblem inside it. A belt goes on top, except on a
 * vest.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Clothes;

/// <summary>Happi, vest or dress: a shell round the whole body.</summary>
static class Coat
{
    public static void Sew(Puppet p)
    {
        var o = p.Outfit;
        SKColor colour = Hex(o.Colour), trim = Hex(o.Trim);
        var (hem, opening, flare) = o.Kind switch { "happi" => (44, 14, 1), "vest" => (58, 10, 1), _ => (36, 10, 2) };
        // Grows below height 90. At its hem a happi gets 1.08 + .09 * 46 / 60 = 1.149, and a
        // dress, with double flare and hem 36, gets 1.242.
        float Out(float y) => 1.08f + .09f * MathF.Max(0, (90 - y) / 60) * flare;

        var radius = Trunk.Radius(hem) * Out(hem);
        var shoulders = new float[] { -90, -45, 0, 45, 90 }.Select(a => V(Sin(a) * Trunk.Radius(128) * 1.1f, -128 - MathF.Abs(Cos(a)) * 7));
        var flank = new float[] { 118, 100, 80, 62, hem + 4 }.Select(y => V(Trunk.Radius(y) * Out(y), -y)).ToArray();
        var bottom = new float[] { 12, 35, 60, 90, 120, 145, 168 }.Select(a => Hem(a, 0));
        // The points must run round in one direction: shoulders from left to right, right flank
        // down, hem from right to left, then the mirrored flank back up. Another order would make
        // the outline cross itself.
        p.SewCloth("body", 5, Spline([.. shoulders, .. flank, .. bottom, .. flank.Reverse().Select(q => V(-q.X, q.Y))], tension: 1 / 7f), colour,
            50, inner: c =>
        {
            Print.Draw(c, p, hem, 130);
            c.Line(Spline(Enumerable.Range(0, 10).Select(i => Hem(i * 20, 7)), false), trim, o.Kind == "vest" ? 3 : 7);
            if (!p.Back && o.Kind != "dress") DrawOpening(c, p, opening, hem, trim);
            if (p.Back && o.Kind == "happi") DrawEmblem(c, p, colour, trim);
        });
        if (o.Kind != "vest") p.SewCloth("body", 7, p.Body.Ring(78, 66, 1.14f), o.Sash is { } sash ? Hex(sash) : colour.Shaded(.35f), 9,
            new(0, 3, 2, .3f));

        // A point on the front half of the hem, seen as a flattened ellipse: 0 degrees is the
        // right end, 90 the lowest point, 180 the left end. A positive above lifts the line, as
        // for the trim.
        System.Numerics.Vector2 Hem(float angle, float above) => V(radius * Cos(angle), -hem - above + radius * Sin(angle) * Puppet.Slope);
    }

    static void DrawOpening(SKCanvas c, Puppet p, float width, float hem, SKColor trim)
    {
        c.Fill(p.Body.Patch(_ => 1.1f, (-width - 14, 134), (-width, 100), (-width * .4f, 84), (0, 70), (width * .5f, 84), (width, 100),
            (width + 14, 134)), p.Colours.Pale);
        // The two trims start 34 degrees to either side and nearly meet at 3 degrees, covering the
        // edges of the pale fur. They end 8 below the hem height.
        foreach (var side in (int[])[-1, 1])
            c.Line(p.Body.Thread(1.1f, (side * 34, 134), (side * 20, 104), (side * 4, 76), (side * 3, hem - 8)), trim, 10);
    }

    /// <summary>A steaming bowl in a round badge.</summary>
    static void DrawEmblem(SKCanvas c, Puppet p, SKColor colour, SKColor trim)
    {
        // The centre of the badge lies at 180 degrees, the middle of the back, so this is of use
        // only from behind.
        var at = p.Body.At(180, 100, 1.1f);
        c.Fill(Ellipse(at, 19, 19), trim);
        c.Fill(Spline([at + V(-10, 0), at + V(10, 0), at + V(7, 8), at + V(0, 11), at + V(-7, 8)], tension: .12f), colour);
        foreach (var x in (float[])[-5, 0, 5]) c.Line(Spline([at + V(x, -3), at + V(x + 1.6f, -6), at + V(x, -9)], false), colour, 2);
    }
}

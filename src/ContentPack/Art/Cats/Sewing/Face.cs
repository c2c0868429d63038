/*
 * Sews the head of a puppet as one piece, with an optional beard as a second piece just in front
 * of it. SewHead only registers shapes: Markings and Thread are stored with the piece as callbacks
 * that draw on a canvas later. Markings colours the fur and calls Tabby for striped coats; Thread
 * adds whiskers and nose. Places are longitude and latitude on p.Head, with 0 in the middle of the
 * face and 180 at the back, so the drawing turns with the head.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>The head with its markings, nose and whiskers. Eyes and mouth are pictures of their own, see <see cref="Expressions"/>.</summary>
static class Face
{
    const float NoseLatitude = -17;

    public static void SewHead(Puppet p)
    {
        // The radius for the light is 88 at a head width of 108 and grows in proportion to the
        // width.
        p.Sew("head", 62, p.Head.Outline(), p.Colours.Base, 88 * p.Head.Width / 108, Drop.Head, c => Markings(c, p), c => Thread(c, p));
        SewBeard(p);
    }

    /// <summary>Hangs over the chin.</summary>
    static void SewBeard(Puppet p)
    {
        if (p.Back || !p.Fur.Extras.Contains("beard")) return;
        var at = p.Head.At(0, -50);
        // The offsets are picture pixels from one anchor on the head, y downwards, so the beard
        // keeps its size on a wider head. Depth 62.5 lays it over the head's 62.
        p.Sew("head", 62.5f, Spline([at + V(-40, -8), at + V(-22, -15), at + V(0, -11), at + V(22, -15), at + V(40, -8), at + V(36, 14),
            at + V(18, 33), at + V(0, 42), at + V(-18, 33), at + V(-36, 14)]), Hex("#fffdf8"), 30, new(1, 4, 4, .3f), c =>
        {
            foreach (var x in (float[])[-20, -7, 7, 20]) c.Line(Spline([at + V(x, 2), at + V(x * .8f, 16), at + V(x * .5f, 29)], false),
                Hex("#d9cdd2"), 2.5f, .6f, 1);
        });
    }

    static void Markings(SKCanvas c, Puppet p)
    {
        var head = p.Head;
        var (mark, mark2, pale) = (p.Colours.Mark, p.Colours.Mark2, p.Colours.Pale);
        if (p.Fur.Pattern == "tabby") Tabby(c, p);
        if (p.Fur.Pattern == "patch")
        {
            // Either of two places in view is enough, so a patch does not vanish while a part of
            // it still shows.
            if (head.Sees(-42, 30) || head.Sees(-80, 30)) c.Fill(head.Spot(-50, 34, 37, 34), mark, 1.5f);
            if (head.Sees(62, 60) || head.Sees(90, 40)) c.Fill(head.Spot(66, 58, 38, 26), mark2, 1.5f);
            if (p.Back) c.Fill(head.Spot(205, 20, 34, 34), mark2, 1.5f);
        }
        // Both repeats a spot with longitude and turn mirrored: 30 with turn 10 also gives -30
        // with turn -10. Otherwise side is 1 and the place counts as written.
        foreach (var spot in p.Fur.Spots)
            foreach (var side in spot.Both ? (int[])[-1, 1] : [1])
                if (head.Sees(side * spot.At[0], spot.At[1]))
                    c.Fill(head.Spot(side * spot.At[0], spot.At[1], spot.Size[0], spot.Size[1], side * spot.Turn), Hex(spot.Colour), spot.Soft);
        // Patterns and spots above can lie on the back of the head, so they come before this
        // return; muzzle and cheeks belong to the face.
        if (p.Back) return;
        if (p.Fur.Pattern == "tux")
            c.Fill(head.Patch(1 / 6f, (0, 52), (5, 30), (12, 8), (30, -12), (44, -30), (40, -52), (0, -66), (-40, -52), (-44, -30), (-30, -12),
                (-12, 8), (-5, 30)), pale, 1.3f);
        else if (p.Fur.Pattern == "point") c.Fill(head.Spot(0, -16, 46, 34), mark, 11, .85f);
        else c.Fill(head.Spot(0, -29, 33, 21), pale, 2.6f);
        if (p.Fur.Pattern == "point") return;
        foreach (var side in (int[])[-1, 1]) c.Fill(head.Spot(side * 50, -27, 11, 8), Hex(p.Fur.Blush), 5, .55f);
    }

    static void Tabby(SKCanvas c, Puppet p)
    {
        Stripe([4, 7, 6], (0, 34), (0, 55), (0, 78));
        Stripe([6, 8, 4], (180, 66), (180, 36), (180, 2));
        foreach (var side in (int[])[-1, 1])
        {
            Stripe([3.5f, 6, 5], (side * 17, 36), (side * 24, 52), (side * 40, 70));
            Stripe([3, 5.5f, 6], (side * 64, -8), (side * 80, -5), (side * 98, 0));
            Stripe([3, 5.5f, 6], (side * 62, -24), (side * 78, -24), (side * 96, -22));
            Stripe([6, 7, 4], (180 + side * 20, 62), (180 + side * 28, 36), (180 + side * 26, 8));
        }

        void Stripe(float[] width, params (float Longitude, float Latitude)[] places)
        {
            // At least two of the three places must be in view, or the stripe would be a stub
            // squeezed at the edge.
            if (places.Count(q => p.Head.Sees(q.Longitude, q.Latitude)) > 1)
                c.Fill(Tube([.. places.Select(q => p.Head.At(q.Longitude, q.Latitude))], [.. width.Select(w => w * p.Head.Width / 108)]),
                    p.Colours.Mark, 1.5f);
        }
    }

    /// <summary>What is embroidered: nose and whiskers.</summary>
    static void Thread(SKCanvas c, Puppet p)
    {
        if (p.Back) return;
        var head = p.Head;
        float big = head.Width / 108, nose = p.Fur.NoseSize;
        if (p.Fur.Whiskers)
            foreach (var side in (int[])[-1, 1])
                foreach (var (near, far) in ((float, float)[])[(-23, -18), (-29, -30)])
                    c.Line(Spline([head.At(side * 56, near), head.At(side * 74, (near + far) / 2, 1.02f), head.At(side * 82, far, 1.06f)],
                        false), Hex("#fffaf0"), 1.8f * big, .8f);
        // At size and length 1 the latitude is -17 + Y, from -21 to -13.8. NoseLength stretches
        // about Y = -2, so the nose grows mainly upwards: at 1.5 a corner with Y 2 moves from -15
        // to -13, the tip from -21 to -22.
        c.Fill(Spline(new (float X, float Y)[] { (-5.2f, 2), (0, 3.2f), (5.2f, 2), (3.4f, -2.2f), (0, -4), (-3.4f, -2.2f) }
            .Select(q => head.At(q.X * nose, NoseLatitude + 1.5f * (nose - 1) + (q.Y + 2) * nose * p.Fur.NoseLength - 2 * nose)), tension: .2f),
                Hex(p.Fur.Nose));
        // The same formula with Y = 1.2, which keeps the glint on the nose at any size or length.
        c.Fill(Ellipse(head.At(-1.5f * nose, NoseLatitude + 1.5f * (nose - 1) + (3.2f * p.Fur.NoseLength - 2) * nose), 3 * nose * big,
            1.6f * nose * big), SKColors.White, 0, .6f);
    }
}

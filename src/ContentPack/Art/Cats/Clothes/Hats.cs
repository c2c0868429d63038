/*
 * Sews the outfit's hat onto the "head" picture, so that it moves with the head. The public Sew
 * picks one method by the kind of hat, and each of these stacks its shapes from layer 0 or 1
 * upwards through the private Sew. Band, kerchief and cap follow a ring round the head, made by
 * Ring and used by Cord, Crown and Knot. The other hats are drawn as offsets from a single point
 * on the head.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Clothes;

static class Hats
{
    /// <summary>
    /// Layers are added to Depth, so all parts of a hat keep their order among themselves. Rim is
    /// the latitude on which band and kerchief sit.
    /// </summary>
    const float Depth = 64, Rim = 37;

    public static void Sew(Puppet p)
    {
        // No hat means nothing to sew, and a kind that is not listed adds nothing either. Both
        // colours are read before the choice, even for hats that use just one.
        if (p.Outfit.Hat is not { } hat) return;
        SKColor colour = Hex(hat.Colour), second = Hex(hat.Second);
        switch (hat.Kind)
        {
            case "band": Band(p, colour, second); break;
            case "kerchief": Kerchief(p, colour, second); break;
            case "toque": Toque(p, colour, second); break;
            case "beret": Beret(p, colour); break;
            case "straw": Straw(p, colour, second); break;
            case "cap": Cap(p, colour, second); break;
            case "bow": Bow(p, colour); break;
            case "flower": Flower(p, colour, second); break;
        }
    }

    static void Sew(Puppet p, int layer, SKPath shape, SKColor colour, float radius, Drop? drop = null, Action<SKCanvas>? inner = null) =>
        p.SewCloth("head", Depth + layer, shape, colour, radius, drop, inner);

    /// <summary>The visible half of a ring of one latitude, flattened, from left to right.</summary>
    static List<Vector2> Ring(Puppet p, float latitude)
    {
        // Steps of 6 degrees go once round the head. Points turned away or right at the edge drop
        // out, and sorting by X puts the rest from left to right, an order on which Cord and Crown
        // rely.
        var places = Enumerable.Range(-30, 61).Select(i => p.Head.Place(i * 6, latitude)).Where(q => q.Z > .02f).OrderBy(q => q.X).Select(q =>
            V(q.X, q.Y)).ToList();
        var middle = (places[0].Y + places[^1].Y) / 2;
        // Pulls each point towards the height of the two ends: one that lies 10 px below them ends
        // up 4.2 - 2 = 2.2 px below.
        return [.. places.Select(q => V(q.X, middle + (q.Y - middle) * .42f - 2))];
    }

    static SKPath Cord(List<Vector2> ring, float width)
    {
        // Thins the ring to a dozen points or a few more. With 30 points the step is 2, which
        // keeps 15, and the last one is added below so that the cord reaches the edge. Max keeps
        // the step from being zero for fewer than 12 points.
        var line = ring.Where((_, i) => i % Math.Max(1, ring.Count / 12) == 0).ToList();
        if (line[^1] != ring[^1]) line.Add(ring[^1]);
        return Tube(line, [.. line.Select(_ => width)]);
    }

    static void Band(Puppet p, SKColor colour, SKColor second)
    {
        var ring = Ring(p, Rim);
        Sew(p, 1, Cord(ring, 7.5f), colour, 10, new(1, 4, 3, .45f), c =>
        {
            // Slanted stripes on every second point, without the two ends, where they would stick
            // out at the side of the head.
            for (var i = 1; i < ring.Count - 1; i += 2) c.Line(Poly([ring[i] + V(-6, 9), ring[i] + V(6, -9)], false), second, 5);
        });
        Knot(p, ring, colour, p.Back ? 180 : 28);
    }

    static void Knot(Puppet p, List<Vector2> ring, SKColor colour, float longitude)
    {
        // Looks for the nearest point of the flattened ring instead of taking the place on the
        // head itself, which would lie off the cord.
        var knot = ring.MinBy(q => MathF.Abs(q.X - p.Head.At(longitude, Rim).X));
        // From behind the ends hang down, to 10 and 17 px below the knot; from the front they
        // stand up, to 10 and 13 px above it.
        float hangs = p.Back ? 1 : 0;
        foreach (var side in (int[])[-1, 1])
            Sew(p, 2, Tube([knot, knot + V(side * 12, -10 + 20 * hangs), knot + V(side * 21, -13 + 30 * hangs)], [4, 6.5f, 6]), colour, 10,
                new(1, 2, 2, .35f));
        Sew(p, 3, Ellipse(knot - V(0, 1), 7, 7), colour.Lit(.1f), 9, new(0, 1, 2, .3f));
    }

    /// <summary>Everything of the head above a ring.</summary>
    static SKPath Crown(Puppet p, List<Vector2> ring, float out_)
    {
        var middle = (ring[0].Y + ring[^1].Y) / 2;
        // Walks over the head from 14 to 164 degrees, right to left, while the ring runs left to
        // right; together they close without crossing. Points below the ring's ends are dropped,
        // and out_ keeps the cloth a little outside the fur.
        var top = Enumerable.Range(0, 26).Select(i => 14 + i * 6f).Select(a =>
            p.Head.Centre + p.Head.Radius(a) * out_ * V(Cos(a), -Sin(a))).Where(q => q.Y < middle);
        return Poly([.. ring, .. top]);
    }

    static void Kerchief(Puppet p, SKColor colour, SKColor second)
    {
        var ring = Ring(p, Rim);
        Sew(p, 0, Crown(p, ring, 1.03f), colour, 60, new(1, 3, 3, .4f), c =>
        {
            foreach (var latitude in (float[])[56, 70])
                for (var a = latitude == 70 ? -165 : -180; a < 180; a += 30)
                    if (p.Head.Sees(a, latitude)) c.Fill(Ellipse(p.Head.At(a, latitude), 3.6f, 3.6f), second);
        });
        Sew(p, 1, Cord(ring, 5.5f), colour.Shaded(.2f), 10, new(1, 4, 3, .45f));
        if (p.Back) Knot(p, ring, colour, 180);
    }

    static void Toque(Puppet p, SKColor colour, SKColor second)
    {
        var at = p.Head.At(0, 84, .97f);
        // The puffed top comes first; the band on layer 1 reaches up to 24 px above the anchor and
        // hides its lower edge.
        Sew(p, 0, Spline(Around(at, (-38, -20), (-46, -40), (-30, -58), (-6, -66), (22, -62), (44, -46), (40, -22), (0, -14))), colour, 36,
            inner: c =>
        {
            foreach (var x in (float[])[-20, 0, 20])
                c.Line(Spline(Around(at, (x, -22), (x * 1.15f, -36), (x * 1.35f, -48)), false), colour.Shaded(.3f), 3, .5f, 1);
        });
        Sew(p, 1, Spline(Around(at, (-37, -24), (0, -18), (37, -24), (35, 0), (0, 7), (-35, 0)), tension: 1 / 7f), second, 20, new(1, 5, 4, .4f));
    }

    static void Beret(Puppet p, SKColor colour)
    {
        // The anchor lies at longitude -14, so the beret sits to one side. Its stalk is united
        // with the cloth and shares the same outline.
        var at = p.Head.At(-14, 74);
        Sew(p, 0, Union(Spline(Around(at, (-62, 10), (-56, -14), (-24, -30), (20, -30), (56, -12), (62, 10), (30, 20), (-30, 20))),
            Tube([at + V(2, -26), at + V(8, -38)], [4, 4])), colour, 40);
    }

    static void Straw(Puppet p, SKColor colour, SKColor second)
    {
        var at = p.Head.At(0, 66);
        // Brim, crown and ribbon are stacked in this order: the crown covers the middle of the
        // brim, and the ribbon the line where both meet.
        Sew(p, 0, Ellipse(at + V(0, 8), 116, 27), colour, 26, new(2, 9, 6, .45f), c =>
        {
            foreach (var ring in (float[])[.55f, .74f, .92f]) c.Line(Ellipse(at + V(0, 8), 116 * ring, 27 * ring), colour.Shaded(.3f), 2, .45f);
        });
        Sew(p, 1, Spline(Around(at, (-55, 5), (-50, -26), (-24, -42), (24, -42), (50, -26), (55, 5), (0, 17)), tension: 1 / 7f), colour.Lit(.1f),
            40, new(1, 3, 3, .35f), c =>
        {
            foreach (var y in (float[])[-30, -20]) c.Line(Spline(Around(at, (-54, y), (0, y + 11), (54, y)), false), colour.Shaded(.3f), 2, .4f);
        });
        Sew(p, 2, Spline(Around(at, (-56, -6), (0, 5), (56, -6), (56, 7), (0, 18), (-56, 7)), tension: 1 / 7f), second, 9, new(0, 2, 2, .3f));
    }

    static void Cap(Puppet p, SKColor colour, SKColor second)
    {
        // Sits at latitude 42, higher than Rim, and the cord hides the cut edge of the crown.
        var ring = Ring(p, 42);
        Sew(p, 0, Crown(p, ring, 1.05f), colour, 50, new(1, 3, 3, .4f));
        Sew(p, 1, Cord(ring, 8), second, 12, new(1, 5, 4, .45f));
    }

    static void Bow(Puppet p, SKColor colour)
    {
        // In a front view the bow is left out when its place on the head is turned away. From
        // behind it is sewn without that test.
        if (!p.Back && !p.Head.Sees(46, 52)) return;
        var at = p.Head.At(46, 52);
        Sew(p, 0, Apron.Bow(at, 32, 14), colour, 16);
        Sew(p, 1, Ellipse(at - V(0, 1), 8, 9), colour.Lit(.15f), 9);
    }

    static void Flower(Puppet p, SKColor colour, SKColor second)
    {
        if (!p.Back && !p.Head.Sees(46, 52)) return;
        var at = p.Head.At(46, 52);
        // Five petals stand 72 degrees apart, 13 px from the middle; the second, at 18 + 72 = 90
        // degrees, points straight up. The heart then covers the gap between them.
        Sew(p, 0, Union([.. Enumerable.Range(0, 5).Select(i => Ellipse(at + 13 * V(Cos(18 + i * 72), -Sin(18 + i * 72)), 10, 10))]), colour, 18);
        Sew(p, 1, Ellipse(at, 7, 7), second, 8, new(0, 1, 2, .3f));
    }

    /// <summary>
    /// Offsets are in px with y downwards, so a negative Y lies above the anchor.
    /// </summary>
    static Vector2[] Around(Vector2 at, params (float X, float Y)[] offsets) => [.. offsets.Select(o => at + V(o.X, o.Y))];
}

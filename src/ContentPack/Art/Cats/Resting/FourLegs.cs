/*
 * Builds a standing cat from a few side-view points, which Put turns into canvas places for the
 * given yaw. The constructor first makes Cat, then sews tail, legs and trunk onto it, and keeps
 * the tail line and leg joints for its users. The trunk is a curve through rump, back and chest;
 * Station gives its middle and radius, and OnTrunk uses these to lay fur markings around it.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Resting;

/// <summary>
/// A cat that stands on its four legs, seen from one of the sides that a room shows. Places are forwards and up, in px from the floor
/// under its middle.
/// </summary>
sealed class FourLegs
{
    static readonly Vector2 rump = new(-64, 78), back = new(-10, 82), chest = new(42, 78), head = new(84, 136);
    static readonly Vector2[] tail = [new(-88, 92), new(-116, 104), new(-132, 138), new(-118, 174)];

    readonly float yaw, near;

    public FourLegs(Fur fur, float yaw)
    {
        this.yaw = yaw;
        // Must be set before the first Put, which multiplies sideways distances by it, so that a
        // positive side is the near flank whichever way the cat faces.
        near = -MathF.CopySign(1, yaw);
        // From behind, the trunk hides the lower part of the head.
        var at = IsBack ? Put(0, head.Y - 14, head.X - 40) : Put(0, head.Y, head.X);
        Cat = new(fur, false, new(at.X, at.Y, near * -3, yaw), large: false);
        Tail = Cat.LongTail(IsBack ? 30 : -30, Pairs([.. tail.Select(p => Put(0, p.Y, p.X))]), [11, 12, 13, 12]);
        // Leg also sews the limb onto Cat, so filling this table is what gives the cat its legs.
        Limbs = new()
        {
            ["legF"] = Leg("legF", isHind: true, isNear: false), ["armF"] = Leg("armF", isHind: false, isNear: false),
            ["legN"] = Leg("legN", isHind: true, isNear: true), ["armN"] = Leg("armN", isHind: false, isNear: true),
        };
        SewTrunk();
    }

    public RestingCat Cat { get; }
    public (Vector2[] Line, float[] Width) Tail { get; }

    /// <summary>Where each leg turns and where its paw stands.</summary>
    public Dictionary<string, (Vector2 Joint, Vector2 Paw)> Limbs { get; }

    public Vector2 Middle => Put(0, 44, back.X);
    public Vector2 Neck => Put(0, chest.Y + 22, chest.X + 14);

    bool IsBack => MathF.Abs(yaw) > 90;

    Vector2 Put(float side, float up, float forward) => Puppet.Project(new(near * side, up, forward), yaw);

    static (float, float)[] Pairs(Vector2[] points) => [.. points.Select(p => (p.X, p.Y))];

    (Vector2 Joint, Vector2 Paw) Leg(string name, bool isHind, bool isNear)
    {
        const float Aside = 19, Foot = 12;
        var side = isNear ? Aside : -Aside;
        var (from, paw) = isHind ? (rump.X + 2, isNear ? -70 : -58) : (chest.X + 6, isNear ? 50 : 42);
        var hip = (isHind ? rump.Y : chest.Y) - 12;
        // Runs from the hip (t = 0) to the foot (t = 1), 12 px above the floor, while bend pushes
        // the point forwards or back. A hind leg bends 12 forwards at .42 and 9 back at .78; a
        // foreleg only 6 back halfway.
        Vector2 At(float t, float bend) => Put(side * (1 + .1f * t), hip + (Foot - hip) * t, from + (paw - from) * t + bend);
        Vector2[] line = [.. isHind ? (Vector2[])[At(0, 0), At(.42f, 12), At(.78f, -9), At(1, 0)] : [At(0, 0), At(.5f, -6), At(1, 0)], Put(side * 1.1f, Foot - 1, paw + 7)];
        var thigh = Put(side, hip + 6, from + 1);
        // Toes shift with the yaw, by 31 at 45 degrees, and are left out from behind.
        float? toes = IsBack ? null : near * 62 * MathF.Abs(yaw) / 90;
        Cat.Limb(name, (isHind ? 8 : 10) * (isNear ? 1 : -1.6f), Pairs(line), isHind ? [25, 20, 15, 14, 14] : [20, 16, 15, 14],
            new(isNear ? 20 : 18, isNear ? 14 : 13, Toes: toes), .6f, .4f, isHind && isNear ? Ellipse(thigh, 31, 33) : null, isHind && isNear ? new(-2, 4, 6, .3f) : null);
        return (At(0, 0), line[^1]);
    }

    /// <summary>Middle line and half width, from the rump (0) to the chest (1).</summary>
    (Vector2 At, float Radius) Station(float u)
    {
        // Weights of a parabola that sum to 1: u = 0 gives the rump, .5 the back and 1 the chest.
        // Values outside 0 to 1 carry the curve on, as the first tabby stripe at -.08 does, a
        // little behind the rump.
        float a = (1 - u) * (1 - 2 * u), b = 4 * u * (1 - u), c = u * (2 * u - 1);
        return (a * rump + b * back + c * chest, a * 37 + b * 34 + c * 34);
    }

    /// <param name="turn">0 on the spine, 90 on the near flank.</param>
    Vector2 OnTrunk(float u, float turn)
    {
        // The factor 1.02 puts a marking just outside the trunk's radius; a negative turn reaches
        // over the spine to the far side.
        var (at, radius) = Station(u);
        return Put(radius * 1.02f * Sin(turn), at.Y + radius * 1.02f * Cos(turn), at.X);
    }

    void SewTrunk()
    {
        var stations = Enumerable.Range(0, 7).Select(i => Station(i / 6f)).ToArray();
        Vector2[] line = [.. stations.Select(s => Put(0, s.At.Y, s.At.X))];
        Cat.Trunk(Tube(line, [.. stations.Select(s => s.Radius)]), 44, c => Mark(c, line));
    }

    void Mark(SKCanvas c, Vector2[] line)
    {
        var (fur, colours) = (Cat.Doll.Fur, Cat.Doll.Colours);
        // The belly is the trunk's middle line moved 30 down, painted first so that the pattern's
        // markings lie over it.
        c.Fill(Tube([.. line.Select(p => p + V(0, 30))], [.. line.Select(_ => 15f)]), colours.Pale, 6);
        if (fur.Pattern == "tabby")
            foreach (var u in (float[])[-.08f, .16f, .4f, .64f])
                c.Fill(Tube([.. new[] { -40f, 0, 34, 66 }.Select(turn => OnTrunk(u, turn))], [5, 7, 6, 3]), colours.Mark, 1.6f);
        if (fur.Pattern == "patch")
        {
            // Half sizes are a share of the trunk's length and degrees around it: this patch spans
            // -.2 to .4 and turns -26 to 66.
            Patch(.1f, 20, .3f, 46, colours.Mark);
            Patch(.62f, 50, .2f, 34, colours.Mark2);
        }
        if (fur.Pattern == "point") c.Fill(Ellipse(line[0], 44, 44), colours.Mark, 13, .34f);

        void Patch(float u, float turn, float length, float around, SKColor colour) =>
            c.Fill(Spline(Enumerable.Range(0, 12).Select(i => i * 30f).Select(t => OnTrunk(u + length * Cos(t), turn + around * Sin(t)))), colour, 2);
    }
}

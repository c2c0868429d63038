using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>An arm is drawn once for each way to hold it, since light and bend are part of the drawing.</summary>
static class Arms
{
    /// <param name="Hand">For the right arm; the left one mirrors it.</param>
    /// <param name="Front">Depth at least, seen from the front: an arm that reaches forwards lies on the body whichever side it is on.</param>
    public sealed record Look(string Name, Vector3 Hand, Vector3 Elbow, float Front = float.MinValue);

    public static readonly Look[] Looks =
    [
        new("hang", new(66, 62, 10), new(62, 82, 6)),
        new("hold", new(33, 88, 52), new(45, 86, 21)),
        new("out", new(112, 136, 16), new(84, 108, 12)),
        new("up", new(104, 152, 40), new(84, 108, 34), 90)   // passes in front of the face, so only the near arm does it
    ];

    public static Vector3 Shoulder(int side) => new(side * 39, 112, 2);
    public static Vector3 Hand(Look look, int side) => look.Hand with { X = side * look.Hand.X };

    /// <summary>Fixed while the arm swings, or it would jump through the body; under the chin, or its shoulder looks like a thumb on it.</summary>
    public static float Depth(Puppet p, Look look, int side)
    {
        if (!p.Back && look.Front > 0) return look.Front;
        var depth = p.Near(side * 46, (look.Hand.Z + 4) * .75f);
        return MathF.Min(depth + (depth > 0 ? 8 : -8), 57);
    }

    public static void Sew(Puppet p)
    {
        foreach (var look in Looks)
            foreach (var side in (int[])[-1, 1])
                if (look.Front <= 0 || p.Yaw == 0 || p.Near(side, 0) > 0) Sew(p, look, side);
    }

    static void Sew(Puppet p, Look look, int side)
    {
        var picture = (side > 0 ? "armR." : "armL.") + look.Name;
        var folded = p.Back && look.Name == "hold";
        Vector2[] line = [.. Bend(Shoulder(side), look.Elbow with { X = side * look.Elbow.X }, Hand(look, side)).Select(p.At)];
        float[] width = [14, 14.5f, 15, 15.5f, 16, 16.5f, 17], over = [.. width.Select(w => w + 2)];
        var sock = p.Colours.Sock;
        p.Sew(picture, 0, Tube(line, width), p.Colours.Base, 16, inner: c =>
        {
            if (sock != p.Colours.Base) c.Fill(Tube(line, over, .68f), sock, 1.3f);
            if (p.Fur.Pattern == "tabby" && p.Outfit.Sleeve == null) c.Fill(Tube(line, over, .42f, .54f, false, false), p.Colours.Mark, 1.3f);
            if (folded) c.Fill(Tube(line, width, 0, .6f), p.Colours.Base);   // away from us: the upper arm lies over the paw
        }, over: c => Toes(c, p, line));
        if (p.Outfit.Sleeve is not { } sleeve) return;
        float[] wide = [16, 17.5f, 19, 20.5f, 22, 23, 24], cuff = [.. wide.Select(w => w + 2)];
        p.SewCloth(picture, 1, Tube(line, wide, 0, .62f), Tint.Hex(sleeve), 20,
            inner: c => c.Fill(Tube(line, cuff, .54f, .62f, false, false), Tint.Hex(p.Outfit.Trim)));
    }

    static void Toes(SKCanvas c, Puppet p, Vector2[] line)
    {
        if (p.Back) return;
        var along = Vector2.Normalize(line[^1] - line[^2]);
        var across = V(-along.Y, along.X);
        foreach (var k in (float[])[-5, 5])
            c.Line(Poly([line[^1] + along * 7 + across * k, line[^1] + along * 13 + across * k], false), p.Colours.Sock.Shaded(.55f), 2, .5f);
    }

    /// <summary>A soft curve that nearly touches the elbow; an arm has no corner.</summary>
    static IEnumerable<Vector3> Bend(Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        var pull = 1.4f * elbow - .2f * (shoulder + hand);
        return Enumerable.Range(0, 7).Select(i => i / 6f).Select(t => (1 - t) * (1 - t) * shoulder + 2 * t * (1 - t) * pull + t * t * hand);
    }
}

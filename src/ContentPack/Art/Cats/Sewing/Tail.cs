/*
 * Works out the tail's centre line and half widths in Shape, then sews it in Sew as one tube whose
 * bands and tip are cut from the same line.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>Shaded whole; the baker cuts it into links afterwards.</summary>
static class Tail
{
    /// <summary>Centre line on the picture and half widths.</summary>
    public static (Vector2[] Line, float[] Width) Shape(Puppet p)
    {
        if (p.Fur.Tail == "bob") return ([p.At(0, 40, -44), p.At(0, 52, -62), p.At(4, 62, -72)], [16, 19, 17]);
        // Picks the side on which sideways and backward reach add up on the picture. At yaw 45
        // side is -1 and the fourth joint lands near x = -100; with +1 it would be near 7, hidden
        // by the body. Yaw 0 gives +1.
        var side = -MathF.CopySign(1, p.Yaw == 0 ? -1 : Sin(p.Yaw)) * MathF.CopySign(1, Cos(p.Yaw));
        Vector3[] line = [new(0, 50, -40), new(24, 42, -72), new(62, 56, -80), new(76, 98, -66), new(58, 130, -62)];
        return ([.. line.Select(q => p.At(side * q.X, q.Y, q.Z))], p.Fur.Tail == "long" ? [11, 12, 13, 13, 12] : [13, 20, 26, 25, 15]);
    }

    public static void Sew(Puppet p)
    {
        var (line, width) = Shape(p);
        var bob = p.Fur.Tail == "bob";
        float[] over = [.. width.Select(w => w + 1)];
        // The depth is -60 seen from the front, behind legs and body, and +60 from the back, over
        // the body but under the head at 62.
        p.Sew("tail", p.Near(0, -60), Tube(line, width), p.Colours.Base, p.Fur.Tail == "long" ? 17 : 26, inner: c =>
        {
            if (p.Fur.Pattern == "tabby" && !bob)
                foreach (var at in (float[])[.36f, .54f, .72f]) c.Fill(Tube(line, over, at, at + .09f, false, false), p.Colours.Mark, 1.3f);
            if (p.Colours.TailTip != p.Colours.Base) c.Fill(Tube(line, over, bob ? 0 : .8f), p.Colours.TailTip, 1.3f);
        });
    }
}

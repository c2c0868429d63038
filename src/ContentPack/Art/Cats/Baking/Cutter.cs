/*
 * Collects in Pictures the parts that a skeleton figure is put together from, each with its slot,
 * look, bone and depth. A caller sews body pieces into a plush and hands it to Keep, which trims
 * it and adds one entry. Tail, face and tool draw plushes of their own and go through Keep as
 * well, while ground shadows are added directly because they have another scale.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>Sews the pieces of a puppet into the loose pictures of a skeleton.</summary>
sealed class Cutter(Puppet puppet, float scale)
{
    public List<Picture> Pictures { get; } = [];

    /// <summary>All pieces of one picture, the lowest first.</summary>
    public Plush Sew(IEnumerable<Piece> pieces, float margin = 5)
    {
        // The sort is stable, so pieces of equal depth are sewn in the order given. At least one
        // piece is needed, as the union of no boxes throws.
        Piece[] sorted = [.. pieces.OrderBy(p => p.Depth)];
        var box = sorted.Select(p => p.Shape.TightBounds).Aggregate(SKRect.Union);
        box.Inflate(margin, margin);
        var plush = new Plush(box, scale);
        foreach (var p in sorted) plush.Sew(p.Shape, p.Fill, p.Radius, p.Fibre, p.Drop, p.Inner, p.Over);
        return plush;
    }

    public void Keep(Plush plush, string slot, string look, string bone, float depth, Drop drop, Vector2 end = default)
    {
        var (image, corner) = plush.Trim();
        Pictures.Add(new Picture(slot, look, bone, depth, image, corner, scale, end).WithShade(drop));
    }

    /// <summary>Links with round ends, cut from one finished tail: no seam in the light.</summary>
    public void KeepTail(Plush tail, Vector2[] line, float[] width, float depth, Drop drop)
    {
        float[] wide = [.. width.Select(w => w + 1.5f)];
        // A line of up to three points stays whole as tail1. A longer one gives six links, of
        // which the third covers 2/6 to 3/6 of the length and lies .2 below the first.
        var links = line.Length > 3 ? Anatomy.TailLinks : 1;
        for (var i = 0; i < links; i++)
        {
            using var link = new Plush(tail.Box, scale);
            link.Canvas.Clip(Tubes.Tube(line, wide, i / (float)links, (i + 1f) / links), () =>
            {
                // Both plushes have the same box and scale, so without the matrix the finished
                // tail is copied pixel on pixel and only the clip differs.
                link.Canvas.ResetMatrix();
                link.Canvas.DrawBitmap(tail.Image, 0, 0, new SKSamplingOptions());
            });
            var name = "tail" + (i + 1);
            Keep(link, name, "plain", name, depth - i * .1f, drop);
        }
    }

    /// <param name="depth">Of the head.</param>
    public void KeepFace(float depth)
    {
        if (puppet.Back) return;
        var box = puppet.Head.Outline(1.1f).TightBounds;
        foreach (var look in Expressions.Eyes) Draw("eyes", look, depth + 8, c => Expressions.DrawEyes(c, puppet, look));
        foreach (var look in Expressions.Mouths) Draw("mouth", look, depth + 9, c => Expressions.DrawMouth(c, puppet, look));
        if (puppet.Fur.Extras.Length > 0) Draw("extra", "plain", depth + 10, c => Expressions.DrawExtras(c, puppet));

        void Draw(string slot, string look, float at, Action<SKCanvas> draw)
        {
            using var plush = new Plush(box, scale);
            draw(plush.Canvas);
            Keep(plush, slot, look, "face", at, Drop.None);
        }
    }

    /// <param name="hand">Where the paw is at rest.</param>
    public void KeepTool(string tool, Vector2 hand, float forward, float depth)
    {
        using var plush = new Plush(Tools.Box, scale);
        new Tools(plush.Canvas, forward).Draw(tool);
        Keep(plush, "tool", tool, "handN", depth, Drop.None);
        // Keep has just added the tool as the last entry, drawn around its own origin; this moves
        // it to the paw.
        Pictures[^1] = Pictures[^1] with { Corner = Pictures[^1].Corner + hand };
    }

    /// <summary>Soft shadows on the floor, lower than everything else.</summary>
    public void KeepGround(string slot, params (Vector2 At, float Rx, float Ry, float Dark, float Blur)[] spots)
    {
        const float Soft = .25f;
        var box = spots.Select(s => new SKRect(s.At.X - s.Rx, s.At.Y - s.Ry, s.At.X + s.Rx, s.At.Y + s.Ry)).Aggregate(SKRect.Union);
        // The widest blur sets the rim for all spots: a blur of 10 adds 32 on each side.
        var fade = spots.Max(s => s.Blur) * 3.2f;
        box.Inflate(fade, fade);
        using var plush = new Plush(box, Soft);
        foreach (var s in spots) plush.Canvas.Fill(Ellipse(s.At, s.Rx, s.Ry), Tint.Plum, s.Blur, s.Dark);
        var (image, corner) = plush.Trim();
        // Keep would note the cutter's scale, but these pixels were drawn at Soft.
        Pictures.Add(new(slot, "plain", slot, slot == "ground" ? -200 : -199, image, corner, Soft));
    }
}

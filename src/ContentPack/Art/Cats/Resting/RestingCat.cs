/*
 * Sews the parts of a resting cat onto one `Puppet`, from places written for a cat that looks
 * left. The constructor fixes the mirroring and sews ears and head; after that a posture adds
 * trunk, limbs, tail and blanket, each under its own bone name and depth. `P`, `Points` and `Form`
 * do the mirroring, so lines and outlines go in unmirrored, while an `SKPath` made by `Form` is
 * already mirrored. Markings are painted by callbacks during sewing, and `Stripes` and `Patch`
 * draw only for the matching fur pattern. Large cats also get single hairs.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Resting;

/// <summary>The same cat on four legs, without clothes. Places are written for a cat that looks to the left and may be mirrored
/// before the light.</summary>
sealed class RestingCat
{
    readonly float mirror;
    readonly bool large;

    /// <param name="head">Middle of the head, its size, and how far it is turned, tilted and bowed.</param>
    /// <param name="large">Shown large, so single hairs are seen.</param>
    public RestingCat(Fur fur, bool mirrored, HeadPose head, bool large)
    {
        // Must be set first, since `P` and all that follows depends on it.
        mirror = mirrored ? -1 : 1;
        this.large = large;
        // The doll keeps the full yaw, but its head gets the softened one from `HeadYaw`.
        // Mirroring negates x, yaw and tilt; the nod is the same in both directions.
        Doll = new(fur, new(), head.Yaw * mirror)
        {
            Head = new(P(head.X, head.Y), fur.HeadWidth * head.Size, fur.HeadHeight * head.Size, HeadYaw(head.Yaw) * mirror, head.Tilt * mirror,
                head.Nod)
        };
        // Ears and face take their places from `Doll.Head`, so this has to wait until the head is
        // set.
        Ears.Sew(Doll);
        Face.SewHead(Doll);
    }

    /// <summary>
    /// Position, tilt and yaw are those of the unmirrored cat, with angles in degrees. `Size`
    /// multiplies the head's width and height from the fur.
    /// </summary>
    public sealed record HeadPose(float X, float Y, float Tilt, float Yaw = 0, float Nod = 0, float Size = 1);

    public Puppet Doll { get; }
    Fur Fur => Doll.Fur;
    Colours Colours => Doll.Colours;

    /// <summary>
    /// Turns the head less far from the viewer's axis than asked. Up to 90 degrees it takes 56
    /// percent, so -10 gives -5.6; beyond, it keeps 60 percent of the distance to 180, so -150
    /// gives -180 + .6 * 30 = -162.
    /// </summary>
    static float HeadYaw(float yaw) => MathF.Abs(yaw) > 90 ? MathF.CopySign(180, yaw) - .6f * (MathF.CopySign(180, yaw) - yaw) : .56f * yaw;

    /// <summary>
    /// Its own inverse: applied to a mirrored place it gives back the written one, which `Hairs`
    /// relies on.
    /// </summary>
    public Vector2 P(float x, float y) => V(x * mirror, y);
    Vector2[] Points((float X, float Y)[] points) => [.. points.Select(p => P(p.X, p.Y))];
    /// <summary>
    /// Returns a closed shape that is already mirrored; passing its points through `P` again would
    /// undo that.
    /// </summary>
    public SKPath Form(params (float X, float Y)[] points) => Spline(Points(points));

    /// <summary>A limb that ends in a round paw.</summary>
    public void Limb(string bone, float depth, (float X, float Y)[] line, float[] width, Paw paw, float sock = .62f, float ring = 0,
        SKPath? thigh = null, Drop? drop = null, Action<SKCanvas>? marks = null)
    {
        // The line needs one width for each point, and its last point is the middle of the paw.
        var points = Points(line);
        // Markings are a little wider than the limb, so that no rim of base colour is left beside
        // them.
        float[] over = [.. width.Select(w => w + 2)];
        var end = points[^1];
        var shape = Union(Tube(points, width), Ellipse(end, paw.Width, paw.Height, paw.Turn * mirror));
        if (thigh != null) shape = Union(shape, thigh);
        // A thigh makes the shape broader, so it is sewn with the rounder 30 instead of 20.
        Doll.Sew(bone, depth, shape, Colours.Base, thigh == null ? 20 : 30, drop ?? new(2, 6, 6, .4f), c =>
        {
            // The ring covers 9 percent of the limb's length, for instance .4 to .49; a ring of 0
            // means none.
            if (Fur.Pattern == "tabby" && ring > 0) c.Fill(Tube(points, over, ring, ring + .09f, false, false), Colours.Mark, 1.6f);
            marks?.Invoke(c);
            // Ring and marks come before the sock so that it covers them where they meet. Without
            // a sock of its own colour nothing is left to paint.
            if (Colours.Sock == Colours.Base) return;
            c.Fill(Tube(points, [.. width.Select(w => w + 3)], sock), Colours.Sock, 1.6f);
            c.Fill(Ellipse(end, paw.Width + 3, paw.Height + 3, paw.Turn * mirror), Colours.Sock, 1.6f);
        }, c =>
        {
            // Thigh hairs lie at 150 degrees, down and to the left before mirroring.
            if (thigh != null && large) Hairs(c, thigh, 260, _ => 150);
            // Pads win if both are given, and an angle of 0 still counts as given. The smaller
            // side of the paw sets the scale: 33 by 30 gives 30 / 24 = 1.25.
            if (paw.Pads is { } pads) DrawPads(c, end, pads * mirror, MathF.Min(paw.Width, paw.Height) / 24);
            else if (paw.Toes is { } toes) DrawToes(c, end, toes * mirror, MathF.Min(paw.Width, paw.Height) / 20);
        });
    }

    /// <param name="Pads">The sole is seen, turned by so many degrees.</param>
    /// <param name="Toes">Lines between the toes instead.</param>
    public sealed record Paw(float Width, float Height, float Turn = 0, float? Pads = null, float? Toes = null);

    /// <summary>
    /// At turn 0 the toe pads point up; -72 points them left and slightly up. The set is the same
    /// left and right, so negating the angle is enough to mirror it.
    /// </summary>
    void DrawPads(SKCanvas c, Vector2 at, float turn, float size)
    {
        var pink = Tint.Hex("#eb9f98");
        foreach (var (x, y, rx, ry) in ((float, float, float, float)[])[(0, 5.5f, 10.5f, 8), (-12.6f, -3.5f, 4.3f, 5),
            (-4.8f, -10.5f, 4.6f, 5.4f), (4.8f, -10.5f, 4.6f, 5.4f), (12.6f, -3.5f, 4.3f, 5)])
        {
            var p = at + size * V(x * Cos(turn) - y * Sin(turn), x * Sin(turn) + y * Cos(turn));
            c.Fill(Ellipse(p + V(0, .8f), (rx + 1.2f) * size, (ry + 1.2f) * size, turn), Colours.Sock.Shaded(.5f), 1.2f, .35f);
            // The highlight is shifted on the screen and not turned with the paw, so the light
            // comes from the upper left for mirrored cats too.
            c.Fill(Ellipse(p, rx * size, ry * size, turn), Flat.Glow(p - V(rx, ry) * .3f * size, rx * 1.5f * size, (0, pink.Lit(.4f)), (1, pink)));
        }
    }

    /// <summary>
    /// At turn 0 the two lines run downwards, from 7 to 17 below the middle of the paw, the
    /// opposite way from the pads in `DrawPads`.
    /// </summary>
    void DrawToes(SKCanvas c, Vector2 at, float turn, float size)
    {
        foreach (var x in (float[])[-7.5f, 7.5f])
            c.Line(Spline(new[] { 7f, 12, 17 }.Select(y => at + size * V(x * Cos(turn) - y * Sin(turn), x * Sin(turn) + y * Cos(turn))), false),
                Colours.Sock.Shaded(.55f), 2.2f * size, .55f);
    }

    /// <summary>The line of the tail for the links, after its fur was sewn.</summary>
    public (Vector2[] Line, float[] Width) LongTail(float depth, (float X, float Y)[] line, float[] width)
    {
        var points = Points(line);
        // The factor grows along the tail and drops at the tip: 1.1, 1.5, 1.9, 1.9, 1.33 for five
        // points. Widths 16, 17, 18, 18, 16 become 17.6, 25.5, 34.2, 34.2, 21.3.
        if (Fur.Tail == "fluffy") width = [.. width.Select((w, i) => w * MathF.Min(1.9f, 1.1f + .4f * i) * (i == width.Length - 1 ? .7f : 1))];
        if (Fur.Tail == "bob")
        {
            // Keeps the first half, two of five points, but never fewer than two, as a tube needs
            // a start and an end. The widths are cut to the same count.
            points = points[..Math.Max(2, points.Length / 2)];
            width = [.. width[..points.Length].Select(w => w * 1.35f)];
        }
        float[] over = [.. width.Select(w => w + 1)];
        Doll.Sew("tail", depth, Tube(points, width), Colours.Base, Fur.Tail == "fluffy" ? 28 : 18, new(2, 6, 6, .4f), c =>
        {
            // The last ring ends at .7, clear of the tip that starts at .8.
            if (Fur.Pattern == "tabby") foreach (var at in (float[])[.3f, .46f, .62f]) c.Fill(Tube(points, over, at, at + .08f, false, false),
                Colours.Mark, 1.6f);
            if (Colours.TailTip != Colours.Base) c.Fill(Tube(points, over, .8f), Colours.TailTip, 1.6f);
        });
        // Returns the line as drawn, mirrored and perhaps shortened, so that the links match the
        // fur.
        return (points, width);
    }

    /// <summary>
    /// `lie` gets an unmirrored place and returns degrees; without it, or on a small cat, there are
    /// no hairs.
    /// </summary>
    public void Trunk(SKPath shape, float radius, Action<SKCanvas> markings, Func<Vector2, float>? lie = null) =>
        Doll.Sew("body", 0, shape, Colours.Base, radius, new(3, 9, 9, .4f), markings, c =>
        {
            if (large && lie != null) Hairs(c, shape, 1000, lie);
        });

    /// <summary>A knitted blanket with a stitched edge, in the colours of an outfit.</summary>
    public void Blanket(float depth, Outfit outfit, params (float X, float Y)[] outline)
    {
        SKColor colour = Tint.Hex(outfit.Colour), trim = Tint.Hex(outfit.Trim);
        var shape = Form(outline);
        // Taken from the mirrored shape, so only offsets from it go through `P` below.
        var middle = new Vector2(shape.TightBounds.MidX, shape.TightBounds.MidY);
        Doll.SewCloth("blanket", depth, shape, colour, 50, new(1, 5, 5, .42f), c =>
        {
            foreach (var x in (float[])[-96, -64, -32, 0, 32, 64])
                c.Line(Spline([middle + P(x - 14, -90), middle + P(x + 6, -20), middle + P(x + 22, 30), middle + P(x + 18, 90)], false), trim, 5,
                    .5f);
        }, c =>
        {
            // Draws the seam inside the edge: a point 100 away from the middle moves to 90.
            var edge = Points(outline).Select(p => middle + (p - middle) * .9f);
            c.Line(Spline(edge), trim, 2.6f, .95f, 0, 8, 6);
        });
    }

    public void Stripes(SKCanvas c, float width, params (float X, float Y)[][] lines)
    {
        if (Fur.Pattern != "tabby") return;
        // Lines must have two or three points to match these widths. Width 9 gives 4.5, 9 and 7.2
        // for three.
        foreach (var line in lines) c.Fill(Tube(Points(line), line.Length == 3 ? [width * .5f, width, width * .8f] : [width * .6f, width]),
            Colours.Mark, 1.8f);
    }

    public void Patch(SKCanvas c, SKColor colour, params (float X, float Y)[] outline)
    {
        if (Fur.Pattern == "patch") c.Fill(Form(outline), colour, 2.5f);
    }

    /// <summary>Single hairs along the lie of the fur.</summary>
    void Hairs(SKCanvas c, SKPath shape, int count, Func<Vector2, float> lie)
    {
        // A fixed seed gives the same hairs on each drawing.
        var random = new Random(3);
        var box = shape.TightBounds;
        using Hair light = new(Colours.Base.Lit(.55f)), dark = new(Colours.Base.Shaded(.2f));
        // Places are drawn from the bounding box, so the clip cuts off hairs outside the shape,
        // and `count` is for the box rather than the shape.
        c.Clip(shape, () =>
        {
            for (var i = 0; i < count; i++)
            {
                var at = V(box.Left + random.NextSingle() * box.Width, box.Top + random.NextSingle() * box.Height);
                // The box is in mirrored coordinates, so `P` leads back to the written place
                // before `lie` is asked. The angle varies by 12 degrees either way, the length
                // from 5.4 to 11.7.
                float turn = lie(P(at.X, at.Y)) + random.NextSingle() * 24 - 12, length = 5.4f + random.NextSingle() * 6.3f;
                // Mirrors the direction as well: 122 becomes 58.
                if (mirror < 0) turn = 180 - turn;
                // Two hairs in three are light. The two paints are shared, so the width is set
                // anew before each line.
                var paint = i % 3 > 0 ? light.Paint : dark.Paint;
                paint.StrokeWidth = .6f + random.NextSingle() * .5f;
                c.DrawLine(at.Point(), (at + length * V(Cos(turn), Sin(turn))).Point(), paint);
            }
        });
    }

    /// <summary>
    /// Owns its paint; `Hairs` keeps both until all lines are drawn and then disposes them.
    /// </summary>
    sealed class Hair(SKColor colour) : IDisposable
    {
        public SKPaint Paint { get; } = new() { Color = colour.Opacity(.26f), IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round };
        public void Dispose() => Paint.Dispose();
    }
}

/*
 * Paints the changeable parts of the face onto a canvas: `DrawEyes` and `DrawMouth` choose by the
 * name of a look, `DrawExtras` by the fur. Places are longitudes and latitudes on `p.Head`, so
 * they follow its turn and tilt, and many sizes are scaled by the head's width over 108. Eyes are
 * either a lid line or a full eye, and mouths combine a dark hollow with a line, unless a mask
 * replaces them.
 */
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>Eyes and mouths: a new mood replaces these pictures only.</summary>
static class Expressions
{
    /// <summary>
    /// A name without a case of its own gets the default drawing: "open" for eyes, "smile" for
    /// mouths.
    /// </summary>
    public static readonly string[] Eyes = ["open", "half", "closed", "happy", "wink"], Mouths = ["smile", "open", "chew", "yawn", "mask"];

    /// <summary>
    /// Degrees on the ball. Mouth and moustache are written relative to `Nose`, so moving it moves
    /// both.
    /// </summary>
    const float Longitude = 30, Latitude = -4, Nose = -17;
    static readonly SKColor Light = Hex("#fffdf6");

    public static void DrawEyes(SKCanvas c, Puppet p, string look)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var at = p.Head.At(side * Longitude, Latitude);
            // Half the width of a piece of the ball there: the far eye gets narrower.
            var width = MathF.Abs(p.Head.At(side * Longitude + 9, Latitude).X - p.Head.At(side * Longitude - 9, Latitude).X) / 2;
            var big = p.Head.Width / 108;
            switch (look)
            {
                // A wink closes only the eye with side 1; the other fails the `when` and falls to
                // the default, an open eye.
                case "happy": case "wink" when side > 0: Lid(c, p, at, width, big, 6, 1); break;
                // The negative arch makes the line sag, where the happy one rises.
                case "closed": Lid(c, p, at, width, big, 2, -.75f); break;
                // The eye narrows to 72 percent at most, 12.6 instead of 17.5 on a head of width
                // 108, while its height stays.
                default: Eye(c, p, at, side, Math.Clamp(width / (17 * big), .72f, 1) * 17.5f * big, 20.5f * big, look == "half"); break;
            }
        }
    }

    /// <summary>A closed eye: an arch upwards or downwards.</summary>
    static void Lid(SKCanvas c, Puppet p, Vector2 at, float width, float big, float y, float arch)
    {
        // Keeps the lid wide enough to read as an eye on the far side of a turned head.
        var w = Math.Clamp(width, 11 * big, 16.5f * big);
        using var path = new SKPathBuilder();
        path.MoveTo(Place(-w, y));
        // The curve rises to three quarters of its control points. With y = 6 and arch 1 the ends
        // lie 6 below the eye's middle and the top 5.25 above it.
        path.CubicTo(Place(-w * .62f, y - 15 * arch), Place(w * .62f, y - 15 * arch), Place(w, y));
        c.Line(path.Detach(), p.Colours.Ink, 5.4f * big);

        // Only `down` is scaled here, as `w` already contains `big`.
        SKPoint Place(float right, float down) => (at + p.Head.Tilt(V(right, down * big))).Point();
    }

    static void Eye(SKCanvas c, Puppet p, Vector2 at, int side, float rx, float ry, bool half)
    {
        // Fur of the "point" pattern is dark around the eyes, so its lid takes the mark colour.
        SKColor ink = p.Colours.Ink, iris = Hex(p.Fur.Iris), lid = p.Fur.Pattern == "point" ? p.Colours.Mark : p.Colours.Base;
        var ball = Ellipse(at, rx, ry, -side * 4);
        // A lid that hangs straight would look cross.
        Vector2[] edge = [at + V(-rx - 1, 3), at + V(-rx * .55f, -6), at + V(0, -9.5f), at + V(rx * .55f, -6), at + V(rx + 1, 3)];
        if (!half) c.Fill(Ellipse(at + V(1, 1.5f), rx + 3.5f, ry + 3.5f), lid.Shaded(.6f), 2.4f, .45f);
        c.Fill(ball, Flat.Gradient(ball.TightBounds, V(0, 0), V(0, 1), (0, Mix(ink, Hex("#1d1014"), .6f)), (.42f, ink),
            (.74f, Mix(ink, iris, .75f)), (1, iris.Lit(.1f))));
        c.Clip(ball, () =>
        {
            c.Fill(Ellipse(at + V(1, ry * .74f), rx * .72f, ry * .36f), iris.Lit(.55f), 2, .8f);
            // The lid reaches far above the eye and follows `edge` backwards below, which closes
            // the polygon; the clip cuts off the rest.
            if (half) c.Fill(Poly([at + V(-30, 3), at + V(-30, -40), at + V(30, -40), at + V(30, 3), .. edge.Reverse()]), lid);
        });
        // Drawn after the clip, since the lash line sticks out 1 beyond the eye on each side.
        if (half) c.Line(Spline(edge, false), ink, 4);
        // Under a half lid the glint would be hidden, so it moves down: from -7.4 to 2.1 for a
        // height of 20.5. Both eyes have it on the same side, as from one light.
        c.Fill(Ellipse(at + V(-rx * .3f, half ? ry * .1f : -.36f * ry), rx * .36f, ry * (half ? .2f : .35f)), Light);
        c.Fill(Ellipse(at + V(rx * .38f, ry * .36f), rx * .16f, rx * .16f), Light, 0, .95f);
    }

    public static void DrawMouth(SKCanvas c, Puppet p, string look)
    {
        var big = p.Head.Width / 108;
        if (look == "mask")
        {
            // The mask hides the mouth, so nothing else is drawn.
            DrawMask(c, p, big);
            return;
        }
        if (look == "yawn")
        {
            Hollow((-9, -8), (0, -6.5f), (9, -8), (10.5f, -18), (6, -27), (0, -29), (-6, -27), (-10.5f, -18));
            return;
        }
        // Does not return: the line of the smile follows as the upper lip over the hollow.
        if (look == "open") Hollow((-8, -8), (0, -7), (8, -8), (6, -16), (0, -19), (-6, -16));
        (float, float)[] line = look == "chew"
            ? [(-8, -9), (-4.5f, -7.4f), (0, -8.6f), (4.5f, -7.4f), (8, -9)]
            : [(-12, -6.5f), (-9, -9.6f), (-4.5f, -9.8f), (0, -5.6f), (4.5f, -9.8f), (9, -9.6f), (12, -6.5f)];
        // Latitudes count from the nose, so the middle of the smile, -5.6, lies at -22.6.
        c.Line(p.Head.Thread([.. line.Select(q => (q.Item1, Nose + q.Item2))]), p.Colours.Ink, 3.2f * big);

        void Hollow(params (float X, float Y)[] outline)
        {
            var mouth = p.Head.Patch(1 / 6f, [.. outline.Select(q => (q.X, Nose + q.Y))]);
            c.Fill(mouth, Hex("#8c3d43"));
            // The tongue sits 2 degrees above the lowest point of the outline, at -44 for a yawn
            // and -34 for an open mouth, and is cut to the hollow.
            c.Clip(mouth, () => c.Fill(Ellipse(p.Head.At(0, Nose + outline.Min(q => q.Y) + 2), 9 * big, 6 * big), Hex("#ee9a94")));
            // A yawn has no lip line after it, so it gets its own outline here.
            if (look == "yawn") c.Line(mouth, p.Colours.Ink, 2.6f * big, .8f);
        }
    }

    /// <summary>A piece of cloth with folds, held by bands: whoever kneads the dough and washes up wears it.</summary>
    static void DrawMask(SKCanvas c, Puppet p, float big)
    {
        SKColor cloth = Hex("#fdfbf6"), fold = Hex("#cfd9df");
        // Two bands on each side, drawn before the cloth that covers their near ends. `Sees`
        // leaves out a band whose far end is turned away.
        foreach (var side in (int[])[-1, 1])
            foreach (var (near, far) in ((float, float)[])[(-17, -6), (-40, -30)])
                if (p.Head.Sees(side * 64, far)) c.Line(p.Head.Thread((side * 25, near), (side * 46, (near + far) / 2), (side * 68, far)), cloth, 2.6f * big);
        var mask = p.Head.Patch(1 / 6f, (0, -9), (14, -11), (27, -16), (30, -28), (26, -43), (12, -50), (0, -51), (-12, -50), (-26, -43), (-30, -28), (-27, -16), (-14, -11));
        c.Fill(mask, cloth.Shaded(.5f), 2.2f, .4f);
        c.Fill(mask, Flat.Gradient(mask.TightBounds, V(0, 0), V(0, 1), (0, cloth), (.65f, cloth), (1, fold)));
        foreach (var y in (float[])[-22, -31, -40]) c.Line(p.Head.Thread((-22, y - 1), (0, y + 1), (22, y - 1)), fold, 2 * big);
    }

    /// <summary>What lies over the eyes: glasses, heavy brows.</summary>
    public static void DrawExtras(SKCanvas c, Puppet p)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var at = p.Head.At(side * Longitude, Latitude);
            // Half the width of 28 degrees of the ball, so a lens narrows as the head turns, but
            // not below 19.
            var width = MathF.Abs(p.Head.At(side * Longitude + 14, Latitude).X - p.Head.At(side * Longitude - 14, Latitude).X) / 2;
            if (p.Fur.Extras.Contains("glasses"))
            {
                var rim = Ellipse(at + V(0, 1), MathF.Max(19, width), 27);
                c.Fill(rim, Hex("#e6f2f4"), 0, .2f);
                c.Line(rim, Hex("#b98a48"), 4);
                c.Line(Spline([at + V(-width * .5f, -15), at + V(-width * .2f, -19)], false), Light, 3.5f, .85f);
                // The bridge is drawn once, in the second round, so it lies over both rims.
                if (side > 0) c.Line(p.Head.Thread((-14, -3), (-6, 0), (6, 0), (14, -3)), Hex("#b98a48"), 4);
            }
            if (p.Fur.Extras.Contains("brows"))
                c.Line(p.Head.Thread((side * 17, 15), (side * 26, 19), (side * 36, 18), (side * 45, 12)), p.Colours.Pale, 10);
        }
        if (!p.Fur.Extras.Contains("moustache")) return;
        foreach (var side in (int[])[-1, 1])
        {
            // Both halves start and end at longitude 0 and therefore meet under the nose without a
            // gap.
            var half = p.Head.Patch(1 / 6f, (0, Nose - 4), (side * 10, Nose - 4), (side * 20, Nose - 8), (side * 30, Nose - 8),
                (side * 35, Nose - 3), (side * 33, Nose - 13), (side * 22, Nose - 18), (side * 9, Nose - 15), (0, Nose - 9));
            c.Fill(Union(half), p.Colours.Mark2.Shaded(.5f), 2, .35f);
            c.Fill(half, p.Colours.Mark2);
            c.Line(p.Head.Thread((side * 5, Nose - 7), (side * 16, Nose - 10), (side * 27, Nose - 12)), p.Colours.Mark2.Lit(.45f), 2.2f, .6f);
        }
    }
}

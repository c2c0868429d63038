/*
 * Draws four grooming tools, each by its own method around its own origin, with no state between
 * them. They share one way of building: a soft shadow, then a darker copy of the shape, then the
 * shape itself moved up and left of that copy, so that a dark rim remains as thickness. Pieces
 * that should vanish under the body, such as bristles, teeth or the slicker's handle, have to be
 * painted before it.
 */
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Props;

/// <summary>Things for the care of cats.</summary>
static class Grooming
{
    /// <summary>Brush seen from its back. Origin in the middle of the head, handle to below; 150 x 330.</summary>
    public static void Brush(Sketch s, SKColor? wood = null, SKColor? band = null)
    {
        var colour = wood ?? Hex("#cf9159");
        var head = Spline([V(0, -92), V(44, -78), V(64, -30), V(60, 26), V(34, 62), V(17, 92), V(-17, 92), V(-34, 62), V(-60, 26), V(-64, -30), V(-44, -78)]);
        var handle = Tube([V(0, 70), V(0, 120), V(0, 178), V(0, 214)], [20, 15, 19, 17]);
        // One shadow for the joined shape; two would darken the stretch from y 70 to 92 where head
        // and handle overlap.
        s.Shadow(Union(head, handle), 14, 20, 11, .4f);
        for (var i = 0; i < 38; i++)
        {
            // Runs from 150 to 390 degrees by way of the top at 270 and leaves the side of the
            // handle bare; dividing by 37 puts the last of 38 bristles on the end. They start
            // under the head: the top one goes from y -86 to -97, and the head hides it up to
            // about -92.
            float a = 150 + i * 240 / 37f, x = 58 * Cos(a), y = -14 + 72 * Sin(a);
            s.Line(Segment(V(x, y), V(x + 16 * Cos(a), y + 14 * Sin(a) + 3)), i % 2 > 0 ? "#f7e6c6" : "#dcbf97", 5);
        }
        var varnish = Ink.Along(new(.1f, 0), new(.9f, 1), (0, colour.Lit(.42f)), (.45f, colour), (1, colour.Shaded(.42f)));
        s.Fill(Moved(handle, 3, 5), colour.Shaded(.6f));
        s.Fill(handle, varnish);
        s.Fill(Moved(head, 4, 7), colour.Shaded(.6f));
        s.Fill(head, varnish);
        s.Clip(head, () =>
        {
            // The grain's rectangle is larger than the head on all sides, so the clip gives it the
            // head's outline.
            s.At(-70, -95, () => Wood.Grain(s, 140, 190, colour, 5, 13, .5f, true));
            s.Line(Moved(head, 2, 3), colour.Lit(.75f), 7, .65f, 2.5f);
        });
        s.Line("M-34 -58Q-46 -38 -44 -10", "#fff3dc", 9, .6f, 1.5f);
        Signs.Paw(s, 2, -12, 2.2f, colour.Shaded(.62f), 0, .8f);
        s.Fill(Circle(0, 201, 5), "#7a4b35");
        s.Line("M0 205Q22 231 4 253", band ?? Palette.CoralCloth, 7);
    }

    /// <summary>Wide comb of boxwood, teeth to the left. It has the brush's size and place.</summary>
    public static void Comb(Sketch s)
    {
        var wood = Hex("#efc987");
        s.Shadow(Box(-40, -120, 90, 320, 40), 14, 20, 11, .35f);
        // Seventeen teeth, reaching to x 6 while the back begins at -10, so the back painted
        // afterwards covers their roots.
        for (var y = -100; y < 180; y += 17) s.Fill(Box(-66, y, 72, 10, 5), Ink.Across((0, wood.Lit(.3f)), (1, wood.Shaded(.2f))));
        s.Fill(Box(-6, -120, 56, 320, 28), wood.Shaded(.6f));
        s.Fill(Box(-10, -124, 56, 320, 28), Ink.Across((0, wood.Lit(.45f)), (.5f, wood), (1, wood.Shaded(.3f))));
        Signs.Paw(s, 18, 36, 1.9f, wood.Shaded(.55f), 90, .8f);
        s.Line("M4 -92V-20", "#fffaf0", 8, .6f, 1.5f);
    }

    /// <summary>Soft rubber pad with knobs and a strap.</summary>
    public static void RubberBrush(Sketch s)
    {
        var rubber = Hex("#ee9aa0");
        s.Shadow(Box(-78, -100, 156, 290, 74), 14, 20, 11, .35f);
        s.Fill(Box(-76, -94, 156, 290, 74), rubber.Shaded(.55f));
        s.Fill(Box(-80, -104, 156, 290, 74), Ink.Sheen(rubber.Lit(.5f), rubber));
        // Rows of four and three alternate, both centred on the pad's middle at x -2. Even rows
        // sit at -53, -19, 15 and 49, odd ones at -36, -2 and 32, half a step between.
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < (row % 2 == 0 ? 4 : 3); i++)
                s.Fill(Circle((i - (row % 2 == 0 ? 1.5f : 1)) * 34 - 2, -66 + row * 36, 11), Ink.Round(new(.35f, .3f), .7f, (0, "#ffdada"), (1, rubber.Shaded(.2f))));
        // Painted after the knobs, so the strap hides the row at y 42. It is 12 wider than the pad
        // on both sides, as if it went around.
        s.Felt(Box(-92, 22, 180, 46, 20), Palette.SkyCloth, 16, cloth => cloth.Line("M-82 45H80", "#fff4e0", 5, dash: [12, 9]));
    }

    /// <summary>Square head full of fine wires on a white handle.</summary>
    public static void Slicker(Sketch s)
    {
        var shell = Hex("#a9c9e8");
        s.Shadow(Box(-84, -92, 168, 130, 26), 14, 20, 11, .4f);
        s.Fill(Tube([V(0, 30), V(0, 110), V(0, 214)], [17, 15, 21]), Ink.Across((0, "#ffffff"), (.5f, "#f3ece6"), (1, "#c9b9b4")));
        s.Fill(Box(-80, -84, 168, 130, 26), shell.Shaded(.55f));
        s.Fill(Box(-84, -92, 168, 130, 26), Ink.Sheen(shell.Lit(.5f), shell));
        s.Felt(Box(-70, -78, 140, 102, 18), Hex("#fff3e0"), 18);
        // Six rows of ten wires. The limits keep the slanted tips on the cushion: the last reaches
        // x 63 of 70, the highest y -75 of -78.
        for (var y = -66; y < 18; y += 14)
            for (var x = -58; x < 64; x += 13) s.Line($"M{x} {y}l4 -9", "#8f9db5", 3);
        Signs.Paw(s, 0, 160, 1.2f, shell);
    }
}

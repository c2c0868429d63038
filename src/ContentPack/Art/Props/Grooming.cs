using SkiaSharp;
using Hidamari.ContentPack.Art.Drawing;
using static Hidamari.ContentPack.Art.Drawing.Forms;
using static Hidamari.ContentPack.Art.Felt.Shape;
using static Hidamari.ContentPack.Art.Felt.Tint;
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
        s.Shadow(Union(head, handle), 14, 20, 11, .4f);
        for (var i = 0; i < 38; i++)
        {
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
            s.At(-70, -95, () => Wood.Grain(s, 140, 190, colour, 5, 13, .5f, true));
            s.Line(Moved(head, 2, 3), colour.Lit(.75f), 7, .65f, 2.5f);
        });
        s.Line("M-34 -58Q-46 -38 -44 -10", "#fff3dc", 9, .6f, 1.5f);
        Signs.Paw(s, 2, -12, 2.2f, colour.Shaded(.62f), 0, .8f);
        s.Fill(Circle(0, 201, 5), "#7a4b35");
        s.Line("M0 205Q22 231 4 253", band ?? Palette.CoralCloth, 7);
    }
}

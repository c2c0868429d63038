using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Interface;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Screens;

/// <summary>Small things that lie on cards or point at them.</summary>
static class Papers
{
    /// <summary>A paw in a cuff; the tip of its finger is the origin.</summary>
    public static void Hand(Sketch s)
    {
        var paw = Union(Tube([V(0, 18), V(0, 59), V(0, 100)], [18, 18, 18]), Tube([V(28, 80), V(27, 99), V(26, 118)], [16, 16, 16]),
            Tube([V(53, 92), V(50, 108), V(46, 124)], [15, 15, 15]),
            Tube([V(-50, 92), V(-35, 112), V(-20, 132)], [15, 15, 15]), Box(-36, 84, 96, 84, 40));
        var cuff = Box(-34, 150, 92, 42, 18);
        s.Shadow(Union(paw, cuff), 6, 14, 9, .45f);
        s.Line(paw, "#f3cdb2", 7);
        s.Fill(paw, Ink.Down((0, "#fffdf8"), (1, "#ffeedb")));
        s.Line("M18 92v24M42 98v20", "#eec3a8", 4.5f);
        s.Fill(cuff, Ink.Down((0, "#f79a83"), (1, "#e46c56")));
        s.Line("M-20 171h64", "#ffe3d8", 4, dash: [9, 8]);
    }

    public static void Strap(Sketch s)
    {
        const string band = "M-84 -20L-16 250H16L84 -20H32L0 120L-32 -20Z";
        s.Shadow(band, 5, 10, 7, .3f);
        s.Felt(band, Palette.CoralCloth, 18);
    }

    /// <summary>The slot of a card, and the metal that holds it; the origin is the middle of the slot.</summary>
    public static void StrapClip(Sketch s)
    {
        s.Fill(Box(-68, -12, 136, 24, 12), "#a9503f");
        s.Shadow(Box(-24, -24, 48, 30, 10), 0, 3, 3, .3f);
        s.Fill(Box(-24, -24, 48, 30, 10), Ink.Down((0, "#f4e9dc"), (1, "#b9a79c")));
    }

    /// <summary>Paper print held by two tapes. Its picture lies from -380, -300 on; the date at the lower right.</summary>
    public static void Print(Sketch s)
    {
        var paper = Box(-404, -324, 808, 648, 26);
        s.Shadow(paper, 0, 14, 12, .34f);
        s.Fill(paper, "#fffdf7");
        s.Fill(Box(-380, -300, 760, 540, 18), Palette.Rule);
        Signs.Paw(s, -354, 283, 1.5f, "#e9a594", -14);
        foreach (var side in new[] { -1, 1 })
            s.At(side * 362, -300, 1, () =>
            {
                s.Fill(Box(-78, -23, 156, 46, 5), Palette.Mustard, .82f);
                s.Line("M-66 -11H66M-66 11H66", "#fff3cf", 4, .9f, dash: [10, 9]);
            }, side * 40);
    }

    /// <summary>Both covers of an open book. Its lower edge is never seen.</summary>
    public static void Handbook(Sketch s)
    {
        const string cream = "#fff6e4";
        foreach (var side in new[] { -1, 1 })
            s.Felt($"M0 8Q{side * 100} -16 {side * 195} 0V240H0Z", Palette.Teal, 18, cloth => cloth.Line($"M{side * 24} 240V26Q{side * 100} 2 {side * 175} 16V240", cream, 4.5f, .95f, dash: [14, 9]));
        s.Fill(Box(-9, 2, 18, 240, 9), Palette.Teal.Shaded(.35f));
        Signs.Paw(s, -99, 106, 4.2f, cream);
        s.At(104, 92, 2.9f, () => RoundButtons.QuestionMark(s, Hex(cream), 1));
    }

    public static void Timer(Sketch s)
    {
        s.Shadow(Circle(0, 0, 96), 0, 8, 9, .3f);
        s.Fill(Circle(0, 0, 96), Palette.Paper);
        s.Line(Circle(0, 0, 78), "#ecdcc8", 16);
        for (var a = 0; a < 360; a += 30) s.Fill(Circle(59 * Cos(a), 59 * Sin(a), a % 90 == 0 ? 4 : 3), "#dcc7b2");
    }

    /// <summary>A soft ball of fine hairs, all swept one way, with some long loose ones.</summary>
    public static void FurTuft(Sketch s, int seed)
    {
        var random = new Random(seed);
        float Between(float a, float b) => a + (b - a) * random.NextSingle();
        s.Fill(Oval(5, 9, 24, 16), Plum, .28f, 5);
        s.Fill(Oval(0, 0, 23, 15), "#f6f0ea", 1, 2);
        var hairs = Enumerable.Range(0, 150).Select(i =>
        {
            float angle = Between(0, 360), out_ = MathF.Sqrt(random.NextSingle()), length = Between(8, 15) * (i % 12 > 0 ? 1 : 1.7f), sweep = 55 + Between(-14, 14);
            var root = V(22 * out_ * Cos(angle), 14.5f * out_ * Sin(angle));
            var bend = root + length * .5f * V(1.1f * Cos(angle + sweep * .4f), Sin(angle + sweep * .4f));
            var tip = root + length * V(Cos(angle + sweep), .9f * Sin(angle + sweep));
            return (Out: out_, Line: $"M{root.X} {root.Y}Q{bend.X} {bend.Y} {tip.X} {tip.Y}",
                Colour: Mix(Mix(Hex("#e2d8d2"), SKColors.White, Between(.1f, .9f)), Plum, MathF.Max(0, (root.X * .4f + root.Y) / 110)), Width: Between(1.3f, 2.4f));
        });
        foreach (var hair in hairs.OrderByDescending(hair => hair.Out)) s.Line(hair.Line, hair.Colour, hair.Width);
    }

    /// <summary>Holds the upper edge of a card, which is the line y = 0.</summary>
    public static void Paw(Sketch s, Fur fur)
    {
        var colour = Hex(fur.Sock ?? fur.Base);
        Blocks.SoftShadow(s, 2, 16, 27, 12, .4f, 5);
        s.Felt(Box(-25, -22, 50, 44, 21), colour, 22, fibre: Fibre.Fur);
        s.Line("M-8 8v9M8 8v9", colour.Shaded(.6f), 2.6f, .7f);
    }
}

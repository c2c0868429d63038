/*
 * Draws the toppings that Menu places in its noodle bowls, after the noodles are down. Across and
 * down are scaled apart, by r and ry, so that places follow the flattened surface of the soup.
 * Shapes with fixed paths are drawn for a radius of 40 and brought to size with r / 40. Scattered
 * toppings use fixed seeds and look the same on every drawing.
 */
using Hidamari.ContentPack.Art.Furniture;

namespace Hidamari.ContentPack.Art.Dishes;

/// <summary>What lies on the noodles. Places are fractions of the soup's radii r and ry.</summary>
static class Toppings
{
    public static void Leeks(Sketch s, float r, float ry, int count = 26)
    {
        var random = new Random(6);
        for (var i = 0; i < count; i++)
        {
            // The square root gives an even spread. Rings reach .62 of ry but, with the stretch of
            // 1.15, about .71 of r. Each takes two numbers, so a higher count adds rings without
            // moving the earlier ones.
            float a = random.NextSingle() * MathF.Tau, q = .62f * MathF.Sqrt(random.NextSingle()), x = MathF.Cos(a) * q * r * 1.15f, y = MathF.Sin(a) * q * ry;
            s.Fill(Oval(x, y, r * .075f, ry * .1f), i % 3 == 0 ? "#b9d79a" : "#86b36c");
            s.Fill(Oval(x, y, r * .032f, ry * .045f), "#eef6d8");
        }
    }

    public static void Sheets(Sketch s, float r, float ry)
    {
        // Sheets are .34 wide but only .24 apart, so each covers part of the one before, and the
        // growing turn fans them. They start at -1.02 of ry, just beyond the soup's back edge.
        foreach (var (x, turn) in new[] { (.1f, 4f), (.34f, 14), (.58f, 24) })
            s.Fill(Turned(Box(r * (x - .18f), -ry * 1.02f, r * .34f, ry * 1.05f, r * .03f), turn), Ink.Down((0, "#5d7a68"), (1, "#3f574b")));
    }

    public static void Mince(Sketch s, float r, float ry)
    {
        var random = new Random(2);
        for (var i = 0; i < 26; i++)
            s.Fill(Circle(r * (-.1f + .36f * (random.NextSingle() - .5f)), ry * (-.1f + .5f * (random.NextSingle() - .5f)), r * .05f), i % 2 == 0 ? "#a9674c" : "#8b4f3d");
        s.Line($"M{r * .3f} {-ry * .5f}Q{r * .5f} {-ry * .1f} {r * .38f} {ry * .4f}M{r * .45f} {-ry * .45f}Q{r * .62f} {-ry * .1f} {r * .5f} {ry * .3f}", "#7fae6b",
            r * .1f);
        // Four red threads, .12 of r apart, go on last to lie over the mince.
        for (var i = 0; i < 4; i++) s.Line($"M{r * (-.3f + i * .12f)} {-ry * .46f}q{r * .06f} {ry * .1f} {r * .02f} {ry * .22f}", "#d9523f", r * .028f);
    }

    public static void Mushrooms(Sketch s, float r, float ry)
    {
        foreach (var (x, y, size) in new[] { (-.42f, -.12f, 1f), (-.12f, -.42f, .85f), (-.2f, .22f, .9f) })
        {
            s.Fill(Box(r * (x - .05f), ry * y, r * .1f * size, ry * .4f, r * .05f), "#f3e0c4");
            // The control points lie .5 of ry above the cap's base, but such a curve reaches three
            // quarters of that, so the cap is .375 of ry high. It is painted after the stalk to
            // cover its top.
            s.Fill($"M{r * (x - .19f * size)} {ry * y}C{r * (x - .19f * size)} {ry * (y - .5f)} {r * (x + .19f * size)} {ry * (y - .5f)} {r * (x + .19f * size)} {ry * y}Z", Ink.Down((0, "#c98a5c"), (1, "#9c6242")));
        }
    }

    public static void Chicken(Sketch s, float r, float ry)
    {
        // Slices step .17 of r right and .05 of ry down, each over the last. The pale meat is
        // smaller and .02 of r further right than its skin, so more skin shows on the left.
        for (var i = 0; i < 4; i++)
        {
            s.Fill(Oval(r * (-.46f + i * .17f), ry * (-.16f + i * .05f), r * .12f, ry * .42f, 16), "#d9a67a");
            s.Fill(Oval(r * (-.44f + i * .17f), ry * (-.16f + i * .05f), r * .1f, ry * .36f, 16), "#fbead4");
        }
    }

    public static void Omelette(Sketch s, float r, float ry)
    {
        s.Fill(Oval(0, ry * .02f, r * .66f, ry * .62f), "#e6a63f");
        s.Fill(Oval(-r * .02f, -ry * .03f, r * .63f, ry * .58f), Ink.Round(new(.4f, .35f), .7f, (0, "#ffe99a"), (1, "#f8c85a")));
        foreach (var (x, y, turn) in new[] { (-.2f, -.1f, 20f), (.08f, .05f, -16), (.24f, -.2f, 40) })
        {
            // Both strips turn about the same point, which keeps the pale one inside the red one
            // at any angle.
            s.Fill(Turned(Box(r * x - r * .15f, ry * y, r * .3f, ry * .15f, r * .05f), turn, r * x, ry * y), "#ee7c62");
            s.Fill(Turned(Box(r * x - r * .13f, ry * y + ry * .06f, r * .26f, ry * .08f, r * .03f), turn, r * x, ry * y), "#fff3ea");
        }
        s.Fill(Oval(r * .02f, -ry * .3f, r * .08f, ry * .09f), "#7fae6b");
    }

    public static void Wontons(Sketch s, float r, float ry)
    {
        // The paths inside are written for r = 40; at r = 30 they shrink to .75. Places are scaled
        // outside, by r and ry.
        foreach (var (x, y) in new[] { (-.4f, -.06f), (-.08f, .24f), (-.1f, -.36f) }) s.At(r * x, ry * y, r / 40, () =>
        {
            s.Fill("M-9 2C-13 -6 -4 -11 0 -8C6 -13 13 -5 9 2C12 7 4 9 0 7C-4 10 -11 7 -9 2Z", Ink.Round(new(.4f, .4f), .7f, (0, "#f9d3b4"), (1, "#fff3df")));
            s.Line("M-4 -6Q0 0 3 -7", "#e3bf97", 1.4f);
        });
        Tableware.Shrimp(s, r, ry, .34f, -.2f);
        Tableware.Shrimp(s, r, ry, .3f, .2f);
    }

    public static void PorkBelly(Sketch s, float r, float ry)
    {
        foreach (var (x, y) in new[] { (-.42f, -.3f), (-.14f, -.02f), (-.36f, .26f) })
        {
            // The dark slab reaches .16 of ry lower than the light one painted over it, and that
            // strip reads as the slice's thickness.
            s.Fill(Box(r * x - r * .17f, ry * y - ry * .12f, r * .36f, ry * .46f, r * .06f), "#7c4434");
            s.Fill(Box(r * x - r * .17f, ry * y - ry * .2f, r * .36f, ry * .38f, r * .06f), Ink.Down((0, "#c47a56"), (1, "#a05a42")));
            s.Line($"M{r * x - r * .12f} {ry * y}h{r * .26f}", "#f3d3b4", r * .05f);
        }
    }

    public static void Flakes(Sketch s, float r, float ry)
    {
        var random = new Random(8);
        for (var i = 0; i < 18; i++)
        {
            // Flakes fall within -.35 to .15 of r and -.45 to .25 of ry, so the right side stays
            // free, where Menu puts the egg. Place and turn take three numbers for each flake, in
            // that order.
            float x = .5f * (random.NextSingle() - .5f) - .1f, y = .7f * (random.NextSingle() - .5f) - .1f;
            s.At(r * x, ry * y, r / 40, () => s.Fill("M-9 0Q-3 -7 3 -3T11 -2Q4 5 -2 2T-9 0Z", i % 3 == 0 ? "#e9c3a0" : i % 3 == 1 ? "#cf9a76" : "#b97d5c"),
                random.Next(-60, 60));
        }
    }

    /// <summary>One sign of a festival cut from vegetables, three times.</summary>
    public static void Signs(Sketch s, float r, float ry, Motif motif, Ink colour)
    {
        // The sign is squeezed to .72 of its height within its own place, so that it lies flat
        // without its position shifting. Size follows r alone: Menu passes r * .8 in dish 13 to
        // get smaller signs set closer together.
        foreach (var (x, y, size) in new[] { (-.4f, -.14f, 1.1f), (-.06f, .3f, .95f), (-.02f, -.4f, .85f) })
            s.At(r * x, ry * y, r / 40, () => s.Through(SKMatrix.CreateScale(1, .72f), () => Motifs.Single(s, motif, 0, 0, colour, 1, size)));
    }
}

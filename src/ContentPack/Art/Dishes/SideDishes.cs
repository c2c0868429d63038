/*
 * Draws the side dishes that Menu lists under 21 to 27, each method taking just the Sketch so that
 * it fits the table directly. Plate comes first and the food is laid over it; AlmondJelly paints a
 * deep glass bowl instead. Shapes run from the lowest layer to the highest, with highlights and
 * small garnish at the end.
 */
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Dishes;

/// <summary>What is eaten beside the noodles. Origin in the middle, r = 40.</summary>
static class SideDishes
{
    /// <summary>
    /// Not a free scale: many heights and inner shapes are plain numbers that suit 40, so changing
    /// this alone would pull plates and food apart.
    /// </summary>
    const float R = 40;

    static void Plate(Sketch s, string glaze = "#fffaf2", string rim = "#c9a9a0")
    {
        // The rim colour lies 4 lower than the glaze and shows as the plate's front edge.
        s.Fill(Oval(0, 10, R, 21), rim);
        s.Fill(Oval(0, 6, R, 21), Ink.Along(default, new(1, .6f), (0, Hex(glaze)), (1, Hex(glaze).Shaded(.12f))));
        s.Fill(Oval(0, 6, 32, 15.5f), Hex(glaze).Shaded(.09f));
    }

    public static void Egg(Sketch s)
    {
        Plate(s, "#e3ecf2", "#8ea6bd");
        foreach (var (x, y) in new[] { (-15, -1), (14, 5) })
        {
            // Layers of half an egg, from the outside in: underside 2 lower, skin, white, yolk,
            // shine. Each is smaller than the one before, so a ring of it remains.
            s.Fill(Oval(x, y + 2, 17, 12.5f), "#b98455");
            s.Fill(Oval(x, y, 17, 12.5f), "#f6dcb8");
            s.Fill(Oval(x, y, 14.5f, 10.3f), "#fffaf0");
            s.Fill(Oval(x, y + .5f, 8.6f, 6.4f), Ink.Round(new(.4f, .35f), .7f, (0, "#ffce63"), (1, "#ee8f34")));
            s.Fill(Oval(x - 3, y - 2, 2.4f, 1.5f), SKColors.White, .8f);
        }
    }

    public static void Gyoza(Sketch s)
    {
        Plate(s);
        // Dumplings step 10.4 to the right and are about 14 wide, so each overlaps the last. The
        // odd ones sit 1.5 higher: y runs .8, .5, 3.2, 2.9, 5.6.
        for (var i = 0; i < 5; i++) s.At(-R * .52f + i * R * .26f, R * .02f - i % 2 * 1.5f + i * R * .03f, 1, () =>
        {
            s.Fill($"M{-R * .15f} {R * .3f}C{-R * .32f} {-R * .3f} {R * .2f} {-R * .5f} {R * .2f} {R * .24f}Z",
                Ink.Down((0, "#fff3d6"), (.55f, "#f0cf96"), (1, "#c98750")));
            s.Line($"M{-R * .06f} {-R * .16f}l{R * .02f} {R * .14f}M{R * .05f} {-R * .18f}l{R * .01f} {R * .14f}", "#d9ac74", 2);
        }, -18);
    }

    public static void RiceBalls(Sketch s)
    {
        Plate(s, "#e9d9c0", "#a98a66");
        foreach (var (x, y) in new[] { (-15, -7), (15, -3) })
        {
            // A triangle with rounded corners; its lower edge sags to y + 17, midway between the
            // ends at 14 and the control point at 20. The dark wrap ends at the same height.
            s.Felt($"M{x - 17} {y + 14}Q{x - 19} {y + 8} {x - 4} {y - 14}Q{x} {y - 19} {x + 4} {y - 14}Q{x + 19} {y + 8} {x + 17} {y + 14}Q{x} {y + 20} {x - 17} {y + 14}Z", Hex("#fffaf4"), 16, fibre: Fibre.Fur);
            s.Fill(Box(x - 8, y + 3, 16, 14, 2), Ink.Down((0, "#4f6a5c"), (1, "#3a5046")));
        }
    }

    public static void AlmondJelly(Sketch s)
    {
        s.Fill("M-32 -4C-32 20 -12 22 0 22S32 20 32 -4Z", Ink.Along(default, new(1, .5f), (0, "#d8ecf0"), (.6f, "#b3d4de"), (1, "#8fb5c9")));
        s.Fill(Oval(0, -4, 32, 14.4f), "#eef8f8");
        s.Fill(Oval(0, -2.8f, 28, 11.6f), "#cfe6ea");
        // Both x and y are fractions of R, so (.02, -.24) is the point (.8, -9.6). The flat
        // surface is allowed for by keeping y small.
        foreach (var (x, y, c) in new[] { (-.34f, -.12f, "#fffdf8"), (.02f, -.24f, "#fffdf8"), (.3f, -.08f, "#fffdf8"), (-.05f, .02f, "#f8b25f"),
            (-.3f, .04f, "#fffdf8"), (.22f, -.2f, "#8fbf7c") })
        {
            // The turn comes from x, -17 degrees at -.34 and 15 at .3, so the cubes look strewn
            // without chance. Turning about the cube's own place keeps it there.
            var cube = Turned(Box(x * R - 5.2f, y * R - 4, 10.8f, 8, 2.4f), x * 50, x * R, y * R);
            s.Fill(cube, c);
            s.Line(cube, "#b7ccd0", .8f);
        }
        s.Fill(Circle(2.4f, -10.8f, 4.8f), Ink.Round(new(.35f, .3f), .5f, (0, "#f79a92"), (1, "#d9525a")));
    }

    public static void SesameBalls(Sketch s)
    {
        Plate(s, "#f3e3cc", "#b98a66");
        // The last ball is painted over the other three and so sits on top of the pile.
        foreach (var (x, y) in new[] { (-18, -1), (17, 0), (0, 5), (0, -14) })
        {
            s.Fill(Circle(x, y, 13), Ink.Round(new(.38f, .32f), .7f, (0, "#fbe2ac"), (.6f, "#e6b069"), (1, "#b97a40")));
            // Seeded by place, so each ball has its own lasting pattern. Random ignores the sign
            // of a seed: the sums -19, 17, 5 and -14 differ in size, as those of new balls should.
            var random = new Random(x + y);
            for (var i = 0; i < 13; i++)
            {
                // The square root spreads the seeds evenly instead of crowding them in the middle.
                // At most 11 from the centre and 1.7 long, they stay inside the radius of 13.
                float a = random.NextSingle() * 6.28f, q = 11 * MathF.Sqrt(random.NextSingle());
                s.Fill(Oval(x + MathF.Cos(a) * q, y + MathF.Sin(a) * q, 1.7f, 1.1f, random.Next(180)), "#fff3d6");
            }
        }
    }

    public static void MatchaPudding(Sketch s)
    {
        Plate(s, "#fffaf2", "#c9b49a");
        s.Fill("M-19 6L-15 -20H15L19 6Q0 16 -19 6Z", Ink.Across((0, "#c5dba0"), (.45f, "#a5c47c"), (1, "#7a9c58")));
        s.Fill(Oval(0, -20, 15, 6), "#6f8a4a");
        // Starts and ends at the sides of the top oval and has its colour, so the two read as one
        // sauce running down.
        s.Fill("M-15 -20Q-16 -10 -11 -9Q-8 -13 -5 -10Q-1 -4 3 -10Q8 -14 10 -8Q16 -8 15 -20Z", "#6f8a4a");
        s.Felt("M-9 -22C-12 -30 -4 -36 0 -32C5 -37 12 -30 9 -22Q0 -18 -9 -22Z", Hex("#fffaf2"), 8);
        s.Fill(Circle(1, -33, 4.6f), Ink.Round(new(.35f, .3f), .6f, (0, "#f79a92"), (1, "#c9444e")));
    }

    public static void StrawberryCakes(Sketch s)
    {
        Plate(s, "#e9c9bd", "#b98a80");
        s.Felt(Oval(-14, -3, 19, 15), Hex("#ffeef0"), 16);
        s.Felt("M0 4C-1 -14 36 -14 34 4Q18 17 0 4Z", Hex("#ffeef0"), 14);
        // Filling, fruit and pips go inside the second cake in that order, which makes it look cut
        // open.
        s.Fill("M4 4Q18 -8 31 4Q18 13 4 4Z", "#7b4a4a");
        s.Fill("M10 3Q18 -4 25 3Q19 12 17.500 12Q15 12 10 3Z", Ink.Down((0, "#f2685f"), (1, "#d9434a")));
        foreach (var (x, y) in new[] { (14, 3), (18, 6), (21, 3) }) s.Fill(Circle(x, y, .9f), "#ffe9a0");
    }
}

/*
 * Draws the props that stand on counters straight into a Sketch at picture coordinates, where
 * smaller y is higher up. Each method paints from the back to the front: the soft shadow, the body
 * from Blocks, then the opening and what is in it, because later paint covers earlier. BowlAt
 * moves the origin and leaves the drawing to Bowl, and Pot hands its closed form to PotLid. No
 * state is kept between calls; Pot and Steam make their own seeded Random, so equal arguments give
 * equal pictures.
 */
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Props;

// Things that stand on a counter; x, y is the centre of the foot.
static partial class Tableware
{
    /// <summary>A bowl with its shadow; here y is its rim.</summary>
    public static void BowlAt(Sketch s, float x, float y, float r, SKColor china, SKColor? soup = null, Topping topping = Topping.Soy)
    {
        // Since y is the rim, the shadow has to drop by about the bowl's depth. Bowl with tilt .55
        // reaches down to .78r + .28 * .55r, about .93r, so a shadow at .92r lies under the foot.
        Blocks.SoftShadow(s, x + 6, y + r * .92f, r * .75f, r * .34f, .45f, 4);
        s.At(x, y, () => Bowl(s, r, china, soup, topping, .55f));
    }

    public static void Cup(Sketch s, float x, float y, SKColor? colour = null, float r = 11, float height = 17)
    {
        Blocks.SoftShadow(s, x + 3, y + 1, r * 1.1f, r * .6f, .4f, 3);
        Blocks.Cylinder(s, x, y, r * .82f, height, colour ?? Hex("#c9d6c4"), SKColors.White, taper: 1.2f);
        s.Fill(Oval(x, y - height, r * .78f, r * .44f), "#b9c98a");
    }

    public static void Jar(Sketch s, float x, float y, SKColor colour, float r = 13, float height = 26)
    {
        Blocks.SoftShadow(s, x + 3, y + 1, r * 1.1f, r * .6f, .35f, 3);
        Blocks.Cylinder(s, x, y, r, height, colour);
        // The lid is a second, flatter cylinder whose foot is the jar's top at y - height.
        Blocks.Cylinder(s, x, y - height, r * .9f, 5, Hex("#c98d5e"));
    }

    /// <summary>A cup full of chopsticks.</summary>
    public static void Chopsticks(Sketch s, float x, float y)
    {
        Blocks.SoftShadow(s, x + 3, y + 1, 13, 7, .4f, 3);
        Blocks.Cylinder(s, x, y, 11, 24, Hex("#8fa3b8"), Hex("#5d6b7c"));
        // Each pair holds sideways offsets from x, first at the opening and then at the tip. The
        // sticks start 22 above the foot, just inside the rim, and end 46 above it.
        foreach (var (foot, tip) in new[] { (-5, -9), (-1, -3), (3, 5), (6, 11) })
            s.Line($"M{x + foot} {y - 22}L{x + tip} {y - 46}", Ink.Down((0, "#e2a878"), (1, "#9c6444")), 3.6f);
        // Sweep 0 makes the arc bulge downwards, so this is the near edge of the rim; it passes
        // below the ends of the sticks and makes them stand inside the cup.
        s.Line($"M{x - 11} {y - 24}A11 6.3 0 0 0 {x + 11} {y - 24}", "#b4c3d2", 3);
    }

    /// <summary>
    /// Here y is the foot and y - h the centre of the opening. Without metal or soup the defaults
    /// below are used.
    /// </summary>
    public static void Pot(Sketch s, float x, float y, float r = 50, float h = 62, SKColor? metal = null, SKColor? soup = null, bool ladle = true, bool lid = false)
    {
        var (col, broth) = (metal ?? Hex("#b9c0cc"), soup ?? Hex("#efc27c"));
        Blocks.SoftShadow(s, x + 9, y + 4, r * 1.15f, r * .66f, .45f, 5);
        Blocks.Cylinder(s, x, y, r, h, col);
        s.Line($"M{x - r} {y - h * .62f}A{r} {r * .577f} 0 0 0 {x + r} {y - h * .62f}", col.Lit(.6f), 3, .6f);
        // q is the side, -1 or 1, and mirrors the same handle curve; the right one is darker, away
        // from the light.
        foreach (var q in new[] { -1, 1 })
            s.Line($"M{x + q * r} {y - h * .72f}q{q * 15} 1 {q * 13} 12q{-q * 2} 7 {-q * 13} 4", q > 0 ? col.Shaded(.35f) : col.Lit(.1f), 6.5f);
        if (lid)
        {
            // A closed pot ends here, so soup and ladle have no effect when lid is true.
            PotLid(s, x, y - h, r, col);
            return;
        }
        s.Fill(Oval(x, y - h, r * .88f, r * .5f), col.Shaded(.7f));
        var surface = Oval(x, y - h + 5, r * .85f, r * .46f);
        s.Fill(surface, Ink.Round(new(.38f, .35f), .75f, (0, broth.Lit(.5f)), (.7f, broth), (1, broth.Shaded(.35f))));
        // The clip is needed because drops are scattered over a rectangle: a = .7 and b = .36 lies
        // outside an ellipse of .85r by .46r, and without it fat would float on the rim.
        s.Clip(surface, () =>
        {
            // Seeding by place and size keeps the same drops each time this pot is drawn, while
            // pots elsewhere can differ.
            var random = new Random((int)(x + r));
            for (var i = 0; i < 9; i++)
            {
                float a = -.7f + 1.4f * random.NextSingle(), b = -.32f + .68f * random.NextSingle(), q = 2.5f + 4 * random.NextSingle();
                s.Fill(Oval(x + a * r, y - h + 5 + b * r, q, q * .6f), "#fff3cf", .65f);
            }
            s.Fill(Oval(x + r * .2f, y - h + 10, 9, 5), "#7fae6b");
            s.Fill(Oval(x - r * .42f, y - h + 12, 11, 6), "#f7efe2");
        });
        // Drawn after the clip has ended, because the handle rises to 50 above the opening and
        // would otherwise be cut off at the soup's edge.
        if (ladle) s.Line(Segment(V(x + r * .25f, y - h + 6), V(x + r * .78f, y - h - 50)), Ink.Down((0, "#c98d5e"), (1, "#8a5a42")), 7.5f);
    }

    /// <summary>
    /// y is the pot's opening, not its foot. The dome's curve has control points r * .5 up and so
    /// peaks at .375r, which is why the knob sits at .4r.
    /// </summary>
    static void PotLid(Sketch s, float x, float y, float r, SKColor metal)
    {
        s.Fill(Oval(x, y + 3, r * 1.02f, r * .58f), metal.Shaded(.5f));
        s.Fill($"M{x - r} {y}A{r} {r * .56f} 0 0 0 {x + r} {y}C{x + r * .8f} {y - r * .5f} {x - r * .8f} {y - r * .5f} {x - r} {y}Z",
            Ink.Across((0, metal.Lit(.45f)), (.5f, metal), (1, metal.Shaded(.4f))));
        s.Fill(Oval(x, y - r * .4f, 11, 8), Ink.Down((0, "#b9764f"), (1, "#6f4636")));
    }

    /// <summary>
    /// Three plumes rise from y, spaced 24 * size apart with up to 5 of jitter either way. The same
    /// seed gives the same steam.
    /// </summary>
    public static void Steam(Sketch s, float x, float y, float size = 1, int seed = 1)
    {
        var random = new Random(seed);
        for (var i = 0; i < 3; i++)
        {
            float a = x + (i - 1) * 24 * size - 5 + 10 * random.NextSingle(), h = (95 + 45 * random.NextSingle()) * size;
            // These four points pair up with the four widths given to Tube below; a point added
            // here needs a width there.
            Vector2[] line = [V(a, y), V(a + 13 * size, y - h * .3f), V(a - 10 * size, y - h * .62f), V(a + 11 * size, y - h)];
            s.Fill(Tube(line, [6 * size, 13 * size, 12 * size, 3 * size]), "#fffaf0", .5f, 6 * size);
        }
    }

    public static void CuttingBoard(Sketch s, float x, float y)
    {
        s.OnTop(V(x, y), () =>
        {
            s.Fill(Box(-44, -27, 92, 58, 11), Plum, .35f, 3);
            s.Fill(Box(-46, -32, 92, 58, 11), "#c99a68");
        });
        // The same box is laid again 6 higher, so a strip of the darker one below stays visible as
        // the board's thickness.
        s.OnTop(V(x, y - 6), () =>
        {
            s.Fill(Box(-46, -32, 92, 58, 11), Ink.Along(default, new(1, 1), (0, "#f5dcb0"), (1, "#e3bd88")));
            s.Fill(Circle(37, -23, 4), "#b98455");
        });
        for (var i = 0; i < 7; i++)
        {
            // Slices run down to the right and every second one is lifted by 5. For i = 3 the
            // centre is x - 10.2 and y - 8 + 7.8 - 5 = y - 5.2.
            float a = x - 30 + i * 6.6f, b = y - 8 + i * 2.6f - i % 2 * 5;
            s.Fill(Oval(a, b, 5, 3.6f), i % 2 > 0 ? "#8fbb74" : "#b7d698");
            s.Fill(Oval(a, b - .4f, 2, 1.3f), "#e9f3cf");
        }
        s.Fill(Tube([V(x + 4, y - 22), V(x + 32, y - 9)], [5, 5.5f]), "#9cc57f");
        s.Fill(Tube([V(x - 10, y - 29), V(x + 6, y - 21)], [4, 5]), "#f4f4dc");
    }
}

/*
 * Paints a bowl around the origin and fills it from the bottom up: china, rim, broth, noodles,
 * toppings, spring onion. Bowl works out r and the rim's flattened half height ry and hands both
 * to each helper, which places its shapes as fractions of them, so food keeps its place at any
 * size or tilt. The helpers draw at once and hold no state, so the order of calls alone decides
 * what covers what.
 */
namespace Hidamari.ContentPack.Art.Props;

/// <summary>What lies on the soup.</summary>
public enum Topping { None, Soy, Miso, Salt }

/// <summary>Bowls, cups, jars: china with gradients and light edges, never fibres.</summary>
static partial class Tableware
{
    /// <summary>
    /// X counts in r and Y in ry, both from the centre of the rim.
    /// </summary>
    static readonly (float X, float Y)[] Onions = [(-.1f, -.5f), (.05f, -.38f), (.12f, -.55f), (-.52f, .2f), (-.42f, .34f), (.5f, .38f)];

    /// <summary>A noodle bowl; the origin is the centre of its rim.</summary>
    /// <param name="tilt">Height of the rim's ellipse: .5 on cards, .55 in the room.</param>
    public static void Bowl(Sketch s, float r, SKColor china, SKColor? soup = null, Topping topping = Topping.Soy, float tilt = .5f, Action<float, float>? food = null)
    {
        // h is the depth of the body below the rim. For r = 100 and tilt .5, h is 78 and ry is 50.
        float h = r * .78f, ry = r * tilt;
        var broth = soup ?? Hex("#e9b067");
        s.Fill($"M{-r} 0C{-r} {h * .72f} {-r * .55f} {h + ry * .1f} {-r * .42f} {h + ry * .14f}Q0 {h + ry * .42f} {r * .42f} {h + ry * .14f}C{r * .55f} {h + ry * .1f} {r} {h * .72f} {r} 0Z", Glaze(china));
        s.Line($"M{-r * .93f} {h * .26f}Q0 {h * .26f + ry * 1.32f} {r * .93f} {h * .26f}", "#fff3df", r * .075f, .85f);
        s.Fill(Oval(0, 0, r, ry), Ink.Along(default, new(1, .6f), (0, "#fffaf0"), (1, "#ecd9c8")));
        // A darker ellipse slightly larger than the broth stays visible round it as the shaded
        // inner wall.
        s.Fill(Oval(0, r * .03f, r * .9f, ry * .86f), broth.Shaded(.45f));
        var surface = Oval(0, r * .06f, r * .88f, ry * .82f);
        s.Fill(surface, Ink.Round(new(.4f, .35f), .7f, (0, broth.Lit(.35f)), (1, broth)));
        // A caller's own food replaces noodles, topping and spring onion alike. It gets r and ry
        // and is clipped to the broth.
        if (food != null)
        {
            s.Clip(surface, () => food(r, ry));
            return;
        }
        // None means plain broth, without noodles or spring onion.
        if (topping == Topping.None) return;
        // Only the noodles are clipped here. The toppings after them are not, so the seaweed,
        // which starts at -.85 ry, can lean over the rim.
        s.Clip(surface, () => Noodles(s, r, ry));
        switch (topping)
        {
            // In each case the later calls lie on top of the earlier ones.
            case Topping.Soy: Egg(s, r, ry); Pork(s, r, ry); FishCake(s, r, ry); break;
            case Topping.Miso: Egg(s, r, ry); Corn(s, r, ry); Butter(s, r, ry); break;
            case Topping.Salt: Seaweed(s, r, ry); Shrimp(s, r, ry, -.36f, -.12f); Shrimp(s, r, ry, -.08f, .2f); break;
        }
        SpringOnion(s, r, ry);
    }

    /// <summary>Light, colour, dark, and a cool edge on the far side.</summary>
    public static Ink Glaze(SKColor c) => Ink.Along(default, new(1, .25f), (0, c.Lit(.45f)), (.35f, c), (.82f, c.Shaded(.5f)), (1, Mix(c.Shaded(.4f), Cool, .3f)));

    /// <summary>
    /// Seven strands start from -.7r to .5r in steps of .2r, in alternating tones so that
    /// neighbours stay apart. The last one ends at r, beyond the broth, so the caller has to clip.
    /// </summary>
    public static void Noodles(Sketch s, float r, float ry, string light = "#f7dfa0", string dark = "#eccb84")
    {
        for (var i = 0; i < 7; i++)
        {
            var x = r * (-.7f + i * .2f);
            s.Line($"M{x} {ry * .5f}C{x + r * .1f} {-ry * .5f} {x + r * .35f} {-ry * .6f} {x + r * .5f} {ry * .3f}", i % 2 > 0 ? light : dark, r * .085f);
        }
    }

    /// <summary>
    /// x and y are the centre in fractions of r and ry. The yolk is shifted a little from it.
    /// </summary>
    public static void Egg(Sketch s, float r, float ry, float x = .36f, float y = -.16f)
    {
        s.Fill(Oval(r * x, ry * y, r * .27f, ry * .42f), "#fffaf0");
        s.Fill(Oval(r * (x + .01f), ry * (y + .04f), r * .16f, ry * .26f), Ink.Round(new(.5f), .5f, (0, "#ffcf6b"), (1, "#ee9a3c")));
    }

    public static void Pork(Sketch s, float r, float ry, float x = -.3f, float y = -.2f)
    {
        s.Fill(Oval(r * x, ry * y, r * .3f, ry * .4f), "#c98264");
        s.Fill(Oval(r * (x - .02f), ry * (y - .06f), r * .2f, ry * .25f), "#eab394");
    }

    public static void FishCake(Sketch s, float r, float ry, float x = .02f, float y = .36f)
    {
        s.Fill(Oval(r * x, ry * y, r * .19f, ry * .3f), "#fff7ef");
        // The t command mirrors the control point of the q before it, which turns the line back
        // into a swirl.
        s.Line($"M{r * (x - .08f)} {ry * y}q{r * .08f} {-ry * .24f} {r * .14f} 0t{-r * .08f} {ry * .06f}", "#ec8d92", r * .045f);
    }

    public static void Corn(Sketch s, float r, float ry)
    {
        // i % 5 is the place in a row and i / 5, a whole division, the row. Kernel 7 is place 2 in
        // row 1: x = -.45 + .28 + .05 = -.12 of r, y = -.38 + .2 + .07 = -.11 of ry. The third row
        // has only three kernels.
        for (var i = 0; i < 13; i++)
            s.Fill(Circle(r * (-.45f + .14f * (i % 5) + .05f * (i / 5)), ry * (-.38f + .2f * (i / 5) + .07f * (i % 2)), r * .065f), i % 3 > 0 ? "#ffd968" : "#f4be48");
    }

    public static void Butter(Sketch s, float r, float ry) => s.Fill(Turned(Box(-r * .12f, ry * .08f, r * .27f, ry * .36f, r * .05f), -14), "#fff0b4");

    public static void Seaweed(Sketch s, float r, float ry) => s.Fill(Turned(Box(r * .2f, -ry * .85f, r * .42f, ry * .95f, r * .04f), 12), "#4c6455");

    public static void Shrimp(Sketch s, float r, float ry, float x, float y)
    {
        // One curl is stroked twice, wide for the body and then thin and dashed for the stripes,
        // so both follow the same curve.
        Outline curl = $"M{r * (x - .16f)} {ry * (y + .12f)}a{r * .17f} {ry * .3f} 0 1 1 {r * .3f} {ry * .12f}";
        s.Line(curl, "#f49b7f", r * .13f);
        s.Line(curl, "#fde0d0", r * .035f, dash: [r * .05f, r * .08f]);
    }

    public static void SpringOnion(Sketch s, float r, float ry)
    {
        foreach (var (x, y) in Onions) s.Fill(Oval(r * x, ry * y, r * .06f, ry * .08f), "#7fae6b");
    }
}

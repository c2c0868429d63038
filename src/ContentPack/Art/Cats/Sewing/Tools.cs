/*
 * Draws the thing a paw holds, chosen by name in Draw, straight onto the given canvas. Points are
 * written as if the thing pointed left and pass through P, which flips x by the sign of forward.
 * Line and Form build open and closed curves on top of P, and Handle is shared by ladle and
 * strainer. Within a tool the order of calls is the stacking, with later strokes covering the ends
 * of earlier ones.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>Things in a paw: the grip lies at the origin, the thing points forwards. Hard materials, so no fibres.</summary>
sealed class Tools(SKCanvas c, float forward)
{
    static readonly SKColor Wood = Hex("#c98d5e"), DarkWood = Hex("#9c6242"), Steel = Hex("#b4bece"), Noodle = Hex("#f7dfa0"), DarkNoodle = Hex("#eac77e");

    /// <summary>
    /// Equal reach to left and right, so a thing fits whichever way forward turns it.
    /// </summary>
    public static readonly SKRect Box = new(-80, -110, 80, 90);

    public void Draw(string tool)
    {
        // A name without a case draws nothing.
        switch (tool)
        {
            case "sticks": Sticks(); break;
            // The noodles come after the sticks and hang from between the two tips at (-38, -26)
            // and (-35, -33).
            case "noodles": Sticks(); Lifted(P(-38, -29)); break;
            case "knife": Knife(); break;
            case "ladle": Ladle(); break;
            case "strainer": Strainer(); break;
            case "pin": Pin(); break;
            case "sponge": Sponge(); break;
            case "cloth": Cloth(); break;
            case "fan": Fan(); break;
        }
    }

    /// <summary>Drawn pointing to the left; mirrored before the light, never after.</summary>
    Vector2 P(float x, float y) => new(-x * forward, y);

    SKPath Line(params (float X, float Y)[] points) => Spline(points.Select(p => P(p.X, p.Y)), false);
    SKPath Form(float tension, params (float X, float Y)[] points) => Spline(points.Select(p => P(p.X, p.Y)), tension: tension);

    void Sticks()
    {
        c.Line(Line((-6, -3), (-38, -26)), Hex("#a8623f"), 4.2f);
        c.Line(Line((-3, -9), (-35, -33)), Hex("#b9734c"), 4.2f);
    }

    void Lifted(Vector2 at)
    {
        for (var i = 0; i < 4; i++)
        {
            // Each strand starts 3.4 px nearer to the grip than the last, hence the factor
            // forward. The strands get shorter too: 32, 30, 28 and 26 px.
            var p = at + V(-i * 3.4f * forward, i * .8f);
            c.Line(Spline([p, p + V(i % 2 > 0 ? 2 : -2, 12), p + V(1 - i, 24), p + V(0, 32 - i * 2)], false),
                i % 2 > 0 ? Noodle : DarkNoodle, 3.4f);
        }
    }

    void Knife()
    {
        var blade = Form(.1f, (-13, -8), (-52, -10), (-64, 1), (-56, 15), (-13, 14));
        // The gradient runs over the bounds of the finished blade and not through P, so the light
        // falls from the same side in both directions.
        c.Fill(blade, Flat.Gradient(blade.TightBounds, V(0, 0), V(.3f, 1), (0, Hex("#aab6c8")), (.55f, Hex("#eef2f5")), (1, Hex("#8f9cb2"))));
        // Drawn after the blade to cover its blunt end at x = -13.
        c.Line(Line((-14, 1), (12, 1)), DarkWood, 9);
        c.Line(Line((-13, -1), (10, -1)), Wood, 2.5f, .8f);
        c.Line(Line((-22, 10), (-52, 10.5f)), Hex("#ffffff"), 2, .7f);
    }

    void Handle(params (float X, float Y)[] line)
    {
        c.Line(Line(line), DarkWood, 7.5f);
        // Only y is shifted, so the shine stays on the upper side when the tool is mirrored.
        c.Line(Line([.. line.Select(p => (p.X, p.Y - 1.6f))]), Wood.Lit(.15f), 2.6f, .8f);
    }

    void Ladle()
    {
        Handle((12, -10), (-12, 8), (-42, 28));
        // The bowl hides the end of the handle at (-42, 28); the soup then lies in its opening.
        var bowl = Form(1 / 6f, (-64, 24), (-46, 20), (-28, 26), (-32, 42), (-46, 48), (-60, 42));
        c.Fill(bowl, Flat.Gradient(bowl.TightBounds, V(0, 0), V(1, .6f), (0, Steel.Lit(.7f)), (.5f, Steel), (1, Steel.Shaded(.45f))));
        c.Fill(Ellipse(P(-46, 26), 17, 6), Hex("#efc27c"));
        c.Fill(Ellipse(P(-50, 25), 6, 2), Hex("#fff3cf"), 0, .8f);
    }

    /// <summary>A deep basket on a handle, for shaking the water out of the noodles.</summary>
    void Strainer()
    {
        Handle((14, -4), (-10, 2), (-30, 6));
        // Loops of noodle that rise above the rim at y = 6. They must come before the basket,
        // which hides their feet.
        for (var i = 0; i < 6; i++)
            c.Line(Line((-58 + i * 5, 6), (-60 + i * 5.5f, -3 - i % 2 * 3), (-54 + i * 5, 5)), i % 2 > 0 ? Noodle : DarkNoodle, 4);
        var basket = Form(1 / 8f, (-66, 6), (-30, 6), (-33, 32), (-40, 43), (-56, 43), (-63, 32));
        c.Fill(basket, Flat.Gradient(basket.TightBounds, V(0, 0), V(1, .3f), (0, Steel.Lit(.55f)), (.5f, Steel), (1, Steel.Shaded(.4f))));
        c.Clip(basket, () =>
        {
            // Two sets of slanting lines cross to a mesh. They run far past the basket on both
            // sides, and the clip cuts off the surplus.
            for (var i = -12; i < 12; i++)
            {
                c.Line(Line((-70 + i * 7, 0), (-46 + i * 7, 46)), Steel.Shaded(.6f), 1.5f, .55f);
                c.Line(Line((-46 + i * 7, 0), (-70 + i * 7, 46)), Steel.Lit(.6f), 1.5f, .55f);
            }
        });
        // The rim comes last and covers the upper ends of the mesh.
        c.Line(Line((-67, 6), (-48, 9), (-29, 6)), Steel.Lit(.35f), 5);
    }

    void Pin()
    {
        c.Line(Line((-42, 2), (42, 2)), DarkWood, 7);
        var roll = Tube([P(-28, 2), P(28, 2)], [10, 10]);
        c.Fill(roll, Flat.Gradient(roll.TightBounds, V(0, 0), V(0, 1), (0, Wood.Lit(.5f)), (.45f, Wood.Lit(.15f)), (1, Wood.Shaded(.35f))));
    }

    void Sponge()
    {
        c.Fill(Round([P(-26, 0), P(2, -4), P(4, 12), P(-24, 17)], 5), Hex("#f2c86c"));
        // Shares the upper edge of the block, which makes it a second layer on top.
        c.Fill(Round([P(-26, 0), P(2, -4), P(2.6f, 1), P(-25.5f, 5)], 2.5f), Hex("#7fb9a8"));
        foreach (var (x, y, r) in ((float, float, float)[])[(-30, 12, 7), (-20, 20, 9), (-6, 19, 7), (-34, 2, 4.5f), (4, 14, 5)])
        {
            c.Fill(Ellipse(P(x, y), r, r), Hex("#ffffff"), 0, .82f);
            // Shifted by V and not P, so the white crescent stays at the upper left in both
            // directions. At r = 5 it leaves 2.4 px of white on the left and 0.4 on the right.
            c.Fill(Ellipse(P(x, y) + V(r * .2f, r * .25f), r * .72f, r * .66f), Hex("#d9e9f2"), 1, .8f);
        }
    }

    /// <summary>Paper on a stick, as festivals hand them out; held upright.</summary>
    void Fan()
    {
        // One path serves as fill, as bounds for the gradient and as clip, so it must live until
        // the end of the method.
        using var paper = Spline([P(-5, -20), P(-36, -38), P(-42, -70), P(0, -98), P(42, -70), P(36, -38), P(5, -20)]);
        c.Line(Line((0, 16), (0, -60)), Wood, 7);
        c.Line(Line((-1.5f, 14), (-1.5f, -20)), Wood.Lit(.4f), 2, .8f);
        // The paper's outline moved by (-2, 3) before mirroring and drawn first, so it shows as a
        // darker edge.
        c.Fill(Spline([P(-7, -17), P(-38, -35), P(-44, -67), P(-2, -95), P(40, -67), P(34, -35), P(3, -17)]), Hex("#b9665a"));
        c.Fill(paper, Flat.Gradient(paper.TightBounds, V(0, 0), V(1, 1), (0, Hex("#fffaf0")), (1, Hex("#f7e3cc"))));
        c.Clip(paper, () =>
        {
            c.Fill(Spline([P(-60, -46), P(0, -58), P(60, -46), P(60, 0), P(-60, 0)], tension: .1f), Hex("#ee8f7f"));
            // Nine ribs spread from the top of the grip and overshoot the paper; the clip ends
            // them at its edge.
            for (var i = -4; i < 5; i++) c.Line(Line((0, -16), (i * 16, -112)), Hex("#d9b58f"), 1.3f, .5f);
        });
        c.Fill(Ellipse(P(0, -64), 11, 9), Hex("#d9574c"));
        foreach (var (x, y) in ((float, float)[])[(-15, -74), (-5, -82), (6, -82), (15, -74)]) c.Fill(Ellipse(P(x, y), 4.6f, 5.6f), Hex("#d9574c"));
    }

    void Cloth()
    {
        var cloth = Form(1 / 6f, (-34, 4), (-18, -4), (4, -6), (8, 8), (0, 18), (-16, 13), (-30, 19));
        c.Fill(cloth, Flat.Gradient(cloth.TightBounds, V(0, 0), V(1, 1), (0, Hex("#fff8ee")), (1, Hex("#e8cfc4"))));
        c.Line(Line((-30, 13), (-16, 8), (2, 13)), Hex("#e8907f"), 2.6f, .8f);
    }
}

/*
 * Paints backdrops and props straight onto a sketch the caller already holds. Meadow and Rays fill
 * the whole picture, so one of them goes first; Curtain, Stand and Table then cover parts of what
 * is there. The group photograph of the crew shows the order: meadow, curtain, cats from back to
 * front, table last. Nothing is kept between calls.
 */
using Hidamari.ContentPack.Art.Dishes;
using Hidamari.ContentPack.Art.Title;
using static Hidamari.ContentPack.Art.Drawing.Palette;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Plain grounds for portraits and group pictures.</summary>
static class Outdoors
{
    /// <summary>Sky, sun, clouds and felt hills in a picture of the given size.</summary>
    public static void Meadow(Sketch s, float w, float h, float horizon = .62f)
    {
        // Starts 4 outside the picture and is 8 larger, so the sky runs past each edge.
        s.Fill(Box(-4, -4, w + 8, h + 8), Ink.Down((0, "#9fcfe8"), (.5f, "#dff0ea"), (.75f, "#fff0cf")));
        s.Fill(Circle(w * .2f, h * .24f, h * .22f), Ink.Glow("#fff3c4", .95f));
        s.Fill(Circle(w * .2f, h * .24f, h * .06f), Ink.Round(new(.4f, .35f), .7f, (0, "#fff6d2"), (1, "#ffd98a")));
        // The sizes listed hold for a picture 960 wide and shrink or grow with it: at 900 the
        // first cloud's .9 becomes about .84.
        foreach (var (x, y, size) in new[] { (.58f, .26f, .9f), (.9f, .38f, .62f), (.34f, .4f, .5f) }) Morning.Cloud(s, w * x, h * y, size * w / 960);
        // A hill's middle lies below the horizon by a share of the width, not of the height. At
        // 900 x 1200 the first one is centred at 744 + 306 = 1050 and is 364 high from there, so
        // its top is near 686. The middle hill comes last and overlaps both others.
        foreach (var (x, y, r, c) in new[] { (.12f, .34f, .44f, "#b7d2a2"), (.9f, .36f, .46f, "#a3c596"), (.5f, .46f, .5f, "#c6dcaa") })
            s.Felt(Oval(w * x, h * horizon + w * y, w * r, w * r * .92f), Hex(c), 88);
    }

    /// <summary>A table's edge along the bottom with bowls on it.</summary>
    public static void Table(Sketch s, float w, float h, params int[] dishes)
    {
        s.Fill(Box(-20, h - 118, w + 40, 60), Plum, .3f, 12);
        // The table top begins 104 above the lower edge and runs 26 past it.
        s.Fill(Box(-20, h - 104, w + 40, 130), Ink.Down((0, Oak.Lit(.35f)), (.16f, Oak), (1, Oak.Shaded(.3f))));
        s.At(0, h - 90, () => Wood.Grain(s, w, 90, Oak, 3));
        for (var i = 0; i < dishes.Length; i++)
        {
            // Each bowl stands in the middle of an equal share of the width: three bowls at 900
            // stand at 150, 450 and 750. Without dishes the loop is skipped and the table stays
            // bare.
            var x = w * (i + .5f) / dishes.Length;
            Blocks.SoftShadow(s, x + 10, h - 58, 84, 18, .4f, 7);
            // The lambda reads i when it runs, so At has to call it before the loop moves on. The
            // numbers passed in are indexes into Menu.Dishes.
            s.At(x, h - 108, 2.3f, () => Menu.Dishes[dishes[i]](s));
            Tableware.Steam(s, x, h - 180, .9f, i + 2);
        }
    }

    /// <summary>The restaurant's curtain along the upper edge.</summary>
    public static void Curtain(Sketch s, float w, SKColor? colour = null)
    {
        s.Fill(Box(-20, 40, w + 40, 34, 17), Ink.Down((0, Oak.Lit(.3f)), (1, Oak.Shaded(.3f))));
        var part = w / 5;
        for (var i = 0; i < 5; i++)
        {
            // Cloth and sign swap their colours from strip to strip. With five strips both outer
            // ones get the main colour.
            var (cloth, sign) = i % 2 == 0 ? (colour ?? CoralCloth, Hex("#f7e6c8")) : (Hex("#f7e6c8"), colour ?? CoralCloth);
            var x = i * part;
            var strip = Spline([V(x + 4, 62), V(x + part / 2, 60), V(x + part - 4, 62), V(x + part - 2, 150), V(x + part - 8, 236), V(x + part / 2, 246),
                V(x + 8, 236), V(x + 2, 150)], tension: 1 / 9f);
            s.Shadow(strip, 8, 14, 8, .2f);
            s.Felt(strip, cloth, 20);
            // The emblem grows with its strip: at 900 a strip is 180 wide, which gives a scale of
            // about 1.59. The heights stay fixed whatever the width.
            s.At(x + part / 2, 158, part / 113, () => Signs.Emblem(s, sign));
        }
    }

    /// <summary>Soft rays from behind somebody.</summary>
    public static void Rays(Sketch s, float w, float h, SKColor colour, float cx = .5f, float cy = .55f)
    {
        s.Fill(Box(-4, -4, w + 8, h + 8), Ink.Down((0, colour.Lit(.5f)), (1, colour.Lit(.12f))));
        for (var i = 0; i < 14; i++)
        {
            // Angles are in degrees. Fourteen rays start about 25.7 apart and are 12 wide, so the
            // gaps are a little wider than the rays. w + h is longer than the diagonal, which puts
            // the tips outside the picture as long as the centre is inside.
            float a = i * 360 / 14f, r = w + h;
            s.Fill(Poly([V(w * cx, h * cy), V(w * cx + Cos(a - 6) * r, h * cy + Sin(a - 6) * r), V(w * cx + Cos(a + 6) * r, h * cy + Sin(a + 6) * r)]),
                SKColors.White, .26f);
        }
        s.Fill(Circle(w * cx, h * cy, MathF.Max(w, h) * .5f), Ink.Glow("#fffbe8", .7f));
    }

    /// <summary>Somebody with the shadow below.</summary>
    public static void Stand(Sketch s, int cat, float x, float y, float size, string motion = "idle", float seconds = .4f)
    {
        // Offsets and blur grow with size, so the shadow keeps its place under a cat of any scale.
        // It goes first, for the cat to cover it.
        Blocks.SoftShadow(s, x + 12 * size, y - 2 * size, 84 * size, 20 * size, .3f, 9 * size);
        Actors.Front(s, cat, x, y, size, motion, seconds);
    }
}

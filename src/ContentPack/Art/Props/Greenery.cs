/*
 * Builds plants by stacking shadows, a pot, earth and then felt leaves, each layer covering the
 * one before. Shadows and pots come from Blocks, stems and long leaves from Tubes, and PottedTree
 * makes its crown of several LeafCloud calls before it hangs lanterns from Lamps. Chance comes
 * from generators with a given seed, so the same arguments give the same plant. For that reason an
 * added, removed or reordered random draw changes the look of what follows it.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Props;

/// <summary>Felt plants; x, y is the centre of the foot.</summary>
static class Greenery
{
    public static readonly SKColor Leaf = Hex("#8fb98c");

    /// <summary>Long leaves in a clay pot.</summary>
    public static void PottedPlant(Sketch s, float x, float y, float size = 1, SKColor? pot = null, SKColor? leaf = null, int seed = 1, float tall = 1)
    {
        var random = new Random(seed);
        var (clay, green) = (pot ?? Hex("#e8a58f"), leaf ?? Leaf);
        Blocks.SoftShadow(s, x + 14 * size, y + 3, 50 * size, 25 * size, .38f, 7);
        // The taper widens the rim to about 37 for a foot of 28, which leaves a ring of clay
        // around the earth, 31 wide, painted next.
        Blocks.Cylinder(s, x, y, 28 * size, 46 * size, clay, taper: 1.32f);
        s.Fill(Oval(x, y - 46 * size, 31 * size, 17 * size), "#6b4a3e");
        var leaves = new List<(float Order, Vector2[] Line, float Width, float Tone)>();
        for (var i = 0; i < 15; i++)
        {
            // Fans the leaves by 17 degrees around straight up: before the random shift the first
            // points to -209, the eighth to -90 and the last to 29. Length falls off to three
            // quarters at both ends of the fan.
            float angle = -90 + (i - 7) * 17 + Between(-7, 7), length = size * Between(78, 118) * tall * (1 - .25f * MathF.Abs(i - 7) / 7), width = size * Between(13, 17);
            var root = V(x + Between(-8, 8) * size, y - 50 * size);
            var middle = root + V(Cos(angle) * .55f, Sin(angle) * .62f) * length;
            // Y grows downwards, so the added term makes the tip droop: by up to 18 for a leaf
            // that points sideways, by nothing for an upright one. The middle point has no such
            // term, and that bends the leaf.
            var tip = root + V(Cos(angle) * length, Sin(angle) * length * .86f + MathF.Abs(Cos(angle)) * 18 * size);
            leaves.Add((-MathF.Abs(i - 7) + Between(-4, 4), [root, middle, tip], width, Between(-.12f, .22f)));
        }
        // Leaves are gathered first because they are painted in another order than they are made.
        // The outer ones have the lowest values, near -7, and go to the back; the random part of
        // up to 4 lets neighbours change places.
        foreach (var (_, line, width, tone) in leaves.OrderBy(l => l.Order))
        {
            // The sign of the tone picks the direction: .1 lightens by .1, while -.1 darkens by
            // .16.
            s.Felt(Tube(line, [3 * size, width, 3 * size]), tone > 0 ? green.Lit(tone) : green.Shaded(-tone * 1.6f), 14);
            s.Line(Spline([Vector2.Lerp(line[0], line[1], .3f), line[1], Vector2.Lerp(line[1], line[2], .75f)], false), green.Lit(.5f), 1.8f, .55f);
        }

        float Between(float a, float b) => a + (b - a) * random.NextSingle();
    }

    /// <summary>A cloud of felt leaves: knobbly outline, a lit crown, small leaf stitches.</summary>
    public static void LeafCloud(Sketch s, float x, float y, float w, float h, SKColor colour, int seed = 1, float radius = 30)
    {
        var random = new Random(seed);
        // Thirteen circles on an ellipse inside the cloud push its edge out into bumps. ToArray
        // takes their random numbers once, ahead of those for the stitches.
        var knobs = Enumerable.Range(0, 13).Select(i => i * 360f / 13).Select(a => Circle(x + Cos(a) * w * .84f, y + Sin(a) * h * .62f, h * Between(.36f, .5f))).ToArray();
        // Joined into one shape first, so that the felt gets a single outline and no seams where
        // circles overlap.
        s.Felt(Union([Oval(x, y, w * .9f, h * .8f), .. knobs]), colour, radius, fibre: Fibre.Fur);
        s.Felt(Union(Circle(x - .46f * w, y - h * .28f, h * .46f), Circle(x - .08f * w, y - h * .46f, h * .54f), Circle(x + .34f * w, y - h * .3f, h * .48f)),
            colour.Lit(.12f), radius * .6f, fibre: Fibre.Fur);
        // The number of stitches follows the width: a cloud of 62 gets 39.
        for (var i = 0; i < w * .62f; i++)
        {
            // The power spreads stitches outwards and keeps r between about .25 and 1, so the very
            // centre stays free.
            float a = Between(0, 360), r = MathF.Pow(Between(.1f, 1), .6f), px = x + Cos(a) * w * r * .94f, py = y + Sin(a) * h * r * .8f - h * .1f;
            s.At(px, py, 1, () => s.Fill("M-3.4 0q3.4 -3.6 6.8 0q-3.4 3.6 -6.8 0z", Sin(a) < .1f ? colour.Lit(.5f) : colour.Shaded(.22f), .7f), Between(-50, 50));
        }

        float Between(float a, float b) => a + (b - a) * random.NextSingle();
    }

    /// <summary>A cloud-cut tree in a glazed pot, 330 x 400: with lanterns, with blossoms, or plain.</summary>
    public static void PottedTree(Sketch s, SKColor? leaf = null, SKColor? pot = null, SKColor? bloom = null, bool lanterns = false)
    {
        var (green, glaze, bark) = (leaf ?? Hex("#a5c39a"), pot ?? Hex("#9db4d6"), Hex("#b27d58"));
        Blocks.SoftShadow(s, 14, 4, 92, 30, .4f, 9);
        Blocks.SoftShadow(s, 4, 0, 58, 16, .4f, 4);
        foreach (var q in new[] { -36, 36 }) s.Fill(Oval(q, 2, 13, 9), glaze.Shaded(.5f));
        // With its foot at -2 and a height of 46 the rim lies at y -48, where the glazed lip and
        // the earth are centred below; change them together.
        Blocks.Cylinder(s, 0, -2, 58, 46, glaze, ratio: .34f, taper: 1.2f);
        s.Line("M-64 -27Q0 -5 64 -27", "#fff6e4", 5, .85f);
        s.Fill(Oval(0, -48, 73, 25), Ink.Along(default, new(1, .6f), (0, glaze.Lit(.55f)), (1, glaze.Shaded(.1f))));
        s.Fill(Oval(0, -47, 62, 19), "#6b4a3e");
        s.Felt(Oval(0, -50, 57, 17), Hex("#9dba83"), 16, moss => moss.Fill(Oval(-18, -56, 30, 14), "#a9c68e"), Fibre.Fur);
        // The three branches start inside the trunk, the last tube, and are joined with it before
        // felting, so the forks show no seam.
        s.Felt(Union(
            Tube([V(0, -212), V(-30, -250), V(-62, -268)], [8, 6, 5]), Tube([V(8, -176), V(48, -206), V(92, -208), V(126, -232)], [10, 8, 7, 5]),
            Tube([V(2, -140), V(-34, -176), V(-84, -186), V(-118, -206)], [10, 9, 7, 5]),
            Tube([V(0, -52), V(-12, -108), V(14, -168), V(2, -232), V(6, -286)], [21, 15, 14, 11, 6])), bark, 13);
        s.Line("M-13 -86q8 5 15 1M-9 -118q8 5 15 1M2 -152q8 5 15 1", bark.Shaded(.6f), 2.4f, .5f);
        foreach (var (x, y, w, h, tone, seed) in new[] { (-62f, -284f, 62f, 30f, .05f, 3), (66, -296, 66, 32, -.08f, 5), (-122, -222, 56, 27, -.04f, 1),
            (130, -244, 54, 27, .02f, 2), (4, -330, 74, 36, .12f, 4) })
        {
            LeafCloud(s, x, y, w, h, tone > 0 ? green.Lit(tone) : green.Shaded(-tone * 2), seed, 26);
            // Without a bloom colour just the blossoms are skipped; the remaining clouds are still
            // drawn.
            if (bloom is not { } petals) continue;
            var random = new Random(seed);
            for (var i = 0; i < 9; i++)
            {
                // The square root spreads blossoms evenly over the area instead of crowding them
                // at the centre, and .75 holds them back from the cloud's edge.
                float a = random.NextSingle() * 360, r = .75f * MathF.Sqrt(random.NextSingle());
                s.Fill(Circle(x + Cos(a) * w * r, y - 6 + Sin(a) * h * r, 5 + 3 * random.NextSingle()), petals.Lit(random.NextSingle() * .5f));
            }
        }
        if (!lanterns) return;
        // Cord lengths are chosen to end in the leaves: the lantern at (-142, -146) is 42 high
        // above its middle, so its cord of 24 starts at y -212, within the cloud around -222. The
        // size test leaves the emblem to the two of .84.
        foreach (var (x, y, size, paper, cord) in new[] { (-74, -112, .6f, "#b3c8e6", 60), (84, -104, .62f, "#bcd8b4", 72), (-142, -146, .84f, "#ee9c86", 24),
            (-62, -206, .66f, "#f3dca8", 30), (142, -166, .84f, "#f0bd62", 24), (62, -214, .66f, "#ee9c86", 30) })
            Lamps.Lantern(s, x, y, size, Hex(paper), cord, size > .7f);
    }
}

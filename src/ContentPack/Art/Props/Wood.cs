/*
 * Strews seeded, slightly bent lines over a face that starts at the origin. The face is cut into
 * equal bands across the grain with one line in each.
 */
namespace Hidamari.ContentPack.Art.Props;

static class Wood
{
    /// <summary>Lines of grain on a flat face. They vary by seed, in colour more than in shape.</summary>
    public static void Grain(Sketch s, float width, float height, SKColor colour, int seed, int? lines = null, float opacity = .28f, bool upright = false)
    {
        var random = new Random(seed);
        var (length, across) = upright ? (height, width) : (width, height);
        // One line for about 9 units, but at least two: 20 gives 2, 45 gives 5.
        var count = lines ?? Math.Max(2, (int)(across / 9));
        for (var i = 0; i < count; i++)
        {
            // The .2 to .8 keeps a line's base height inside its own band.
            float y = across * (i + Between(.2f, .8f)) / count, bend = Between(-3, 3), from = Between(-.1f, .3f) * length, to = length * Between(.7f, 1.1f),
                run = to - from;
            var line = new[] { V(from, y), V(from + run * .3f, y + bend), V(from + run * .7f, y - bend), V(to, y + bend / 2) };
            // Lines are laid out lengthwise first; swapping X and Y makes them upright.
            if (upright) line = [.. line.Select(p => V(p.Y, p.X))];
            s.Line(Spline(line, false), colour.Shaded(Between(.3f, .6f)), Between(1, 2.4f), opacity * Between(.5f, 1));
        }

        float Between(float a, float b) => a + (b - a) * random.NextSingle();
    }
}

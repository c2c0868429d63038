/*
 * Paints a repeating pattern on a flat face that runs from 0, 0 to a width and height, in whatever
 * plane the caller has set up on the sketch. Draw lays bands, lines and arcs itself and passes the
 * other motifs to Single, which paints one sign around a point. Repeat supplies the points for
 * signs and waves alike. Marks can overrun the face, so a caller that needs a sharp edge clips
 * first.
 */
namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Pattern on cloth, tiles or paint.</summary>
enum Motif { None, Stripes, Dots, Checks, Paws, Stars, Blossoms, Waves, Fish, Leaves, Tiles, Snow, Bowls, Straw }

static class Motifs
{
    /// <summary>Covers a flat face of the given size.</summary>
    public static void Draw(Sketch s, Motif motif, float width, float height, Ink colour, float opacity = .85f)
    {
        switch (motif)
        {
            case Motif.Stripes:
                for (float x = 14; x < width; x += 42) s.Fill(Box(x, -2, 19, height + 4), colour, opacity * .8f);
                break;
            case Motif.Checks:
                // Both sets of bands are translucent, so the squares where they cross come out
                // stronger and make the check.
                for (float x = 8; x < width; x += 40) s.Fill(Box(x, -2, 18, height + 4), colour, opacity * .45f);
                for (float y = 8; y < height; y += 40) s.Fill(Box(-2, y, width + 4, 18), colour, opacity * .45f);
                break;
            case Motif.Tiles:
                // The extra 1 keeps the line on the far edge when a size falls just short of a
                // multiple of 21: at width 62 the line at 63 is still drawn.
                for (float x = 0; x <= width + 1; x += 21) s.Line($"M{x} 0V{height}", colour, 2, opacity * .6f);
                for (float y = 0; y <= height + 1; y += 21) s.Line($"M0 {y}H{width}", colour, 2, opacity * .6f);
                break;
            case Motif.Straw:
                for (float y = 5; y < height; y += 7) s.Line($"M0 {y}H{width}", colour, 1.8f, opacity * .4f);
                break;
            case Motif.Waves:
                Repeat(width, height, 44, 24, (x, y) =>
                {
                    // Three nested arcs with radii 20, 13 and 6; the widest spans 40 of the 44 px
                    // between places.
                    for (var r = 20; r > 5; r -= 7) s.Line($"M{x - r} {y}A{r} {r} 0 0 1 {x + r} {y}", colour, 2.6f, opacity * .7f);
                });
                break;
            default:
                if (motif != Motif.None) Repeat(width, height, 52, 40, (x, y) => Single(s, motif, x, y, colour, opacity));
                break;
        }
    }

    /// <summary>One sign of the pattern, about 24 wide.</summary>
    public static void Single(Sketch s, Motif motif, float x, float y, Ink colour, float opacity = 1, float size = 1) => s.At(x, y, size, () =>
    {
        // Motifs that Draw lays out itself have no case here, so a direct call with Stripes, for
        // example, paints nothing.
        switch (motif)
        {
            case Motif.Dots: s.Fill(Circle(0, 0, 8), colour, opacity); break;
            case Motif.Paws: Signs.Paw(s, 0, 0, 1.05f, colour, -12, opacity); break;
            case Motif.Stars: s.Fill(Star(0, 0, 11), colour, opacity); break;
            case Motif.Snow:
                s.Line("M-10 0H10M-5 -8.7L5 8.7M-5 8.7L5 -8.7", colour, 3, opacity);
                break;
            case Motif.Blossoms:
                // Five petals 72 degrees apart, the first straight up; each reaches 6.6 + 5.2 =
                // 11.8 from the middle.
                for (var a = 0; a < 360; a += 72) s.Fill(Circle(Sin(a) * 6.6f, -Cos(a) * 6.6f, 5.2f), colour, opacity);
                s.Fill(Circle(0, 0, 3), "#f3bd5c", opacity);
                break;
            case Motif.Fish:
                s.Fill(Oval(-2, 0, 10, 6.4f), colour, opacity);
                s.Fill("M6 0L15 -7V7Z", colour, opacity);
                break;
            case Motif.Leaves: s.Fill("M-11 3Q-4 -11 11 -5Q5 9 -11 3Z", colour, opacity); break;
            case Motif.Bowls: Signs.Emblem(s, colour, .5f); break;
        }
    });

    /// <summary>Rows that are offset against each other.</summary>
    static void Repeat(float width, float height, float dx, float dy, Action<float, float> draw)
    {
        // With steps of 52 and 40, rows lie at y 22, 62, 102 and so on, starting at x 26 and 52 in
        // turn. Running 8 past the edges also keeps signs that show just their near part.
        var row = 0;
        for (var y = dy * .55f; y < height + 8; y += dy, row++)
            for (var x = dx * (row % 2 == 0 ? .5f : 1); x < width + 8; x += dx) draw(x, y);
    }
}

/*
 * Draws a felt ball and, on its cloth, five stacked eight-petalled stars round a centre moved to
 * the upper left, which makes the ball look turned.
 */
namespace Hidamari.ContentPack.Art.Props;

/// <summary>What cats play with.</summary>
static class Toys
{
    /// <summary>Thread ball with a chrysanthemum stitch.</summary>
    public static void ThreadBall(Sketch s, float r, SKColor colour)
    {
        s.Felt(Circle(0, 0, r), colour, r, cloth => cloth.At(-r * .16f, -r * .18f, 1, () =>
        {
            // Largest first, or the big stars would hide the small ones. Of 16 points, 22.5
            // degrees apart, every second is pulled in to .56.
            foreach (var (size, c) in new[] { (1.02f, "#fff4e0"), (.84f, "#8fb9b0"), (.68f, "#fff4e0"), (.5f, "#ecc272"), (.34f, "#e8907f") })
                cloth.Fill(Round(Enumerable.Range(0, 16).Select(i => V(Cos(i * 22.5f), Sin(i * 22.5f)) * r * size * (i % 2 > 0 ? .56f : 1)), r * .04f), c);
            cloth.Fill(Circle(0, 0, r * .13f), "#fff4e0");
        }, 9));
    }
}

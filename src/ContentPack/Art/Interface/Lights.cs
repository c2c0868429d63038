/*
 * Draws light effects and plain white shapes, most of their softness coming from inks that fade to
 * transparent instead of from edges. Shapes that must fill their picture, such as White, FadeDown
 * and Vignette, are drawn 1 larger on the sides where a half-covered edge pixel would show. Rays
 * builds its burst from wedges, and the sleeping and playing signs are ordinary drawings in
 * layers.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Glows, rays, sparkles, shadows. White ones are tinted by the game.</summary>
static class Lights
{
    /// <summary>
    /// SoftShadow and Glow share Faded, which sets nine stops along a squared cosine: opacity is
    /// 255 in the middle, about 127 halfway and 0 at the rim.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        Part.Stretched(Sprites.White, 8, 8, 2, 2, s => s.Fill(Box(-1, -1, 10, 10), SKColors.White)),
        Part.Stretched(Sprites.WhiteRound, 64, 64, 30, 30, s => s.Fill(Box(0, 0, 64, 64, 28), SKColors.White)),
        Part.Fixed(Sprites.Disc, 128, 128, s => s.Fill(Circle(0, 0, 63), SKColors.White)),
        Part.Fixed(Sprites.Ring, 128, 128, s => s.Line(Circle(0, 0, 58), SKColors.White, 9)),
        Part.Fixed(Sprites.SoftShadow, 128, 128, s => s.Fill(Circle(0, 0, 64), Faded(Plum))),
        Part.Fixed(Sprites.Glow, 256, 256, s => s.Fill(Circle(0, 0, 128), Faded(SKColors.White))),
        Part.Fixed(Sprites.Rays, 512, 512, Rays),
        Part.Fixed(Sprites.Sparkle, 80, 96, s =>
        {
            s.Fill(Circle(0, 0, 40), Ink.Glow("#ffe7a0", .75f));
            const string star = "M0 -42Q7 -7 33 0Q7 7 0 42Q-7 7 -33 0Q-7 -7 0 -42Z";
            s.Line(star, "#fff6d0", 3);
            s.Fill(star, "#fff6d0");
        }),
        Part.Fixed(Sprites.TouchRing, 128, 128, s =>
        {
            s.Line(Circle(0, 0, 50), "#ffffff", 9, .9f);
            s.Line(Circle(0, 0, 50), "#ffdf9e", 20, .5f, 6);
        }),
        Part.Fixed(Sprites.TouchPaw, 64, 60, s => { Signs.Paw(s, 1, 5, 2.3f, Plum, 0, .18f); Signs.Paw(s, 0, 2, 2.3f, "#fff6e4"); }),
        Part.Fixed(Sprites.Confetti, 32, 20, s => s.Fill(Box(-14, -8, 28, 16, 5), SKColors.White)),
        // Over those who sleep.
        Part.Fixed(Sprites.Snore, 64, 68, s =>
        {
            const string letter = "M-14 -17H15L-15 17H15";
            // Being 4 wider than the light letter, this dark one shows 2 on each side and keeps
            // the sign readable on a pale ground.
            s.Line(letter, Plum, 13, .4f, 5);
            s.Line(letter, "#fff6e4", 9);
        }),
        // Between those who play.
        Part.Fixed(Sprites.ThreadBall, 112, 112, s => Toys.ThreadBall(s, 46, Hex("#e8907f"))),
        Part.Fixed(Sprites.Vignette, 270, 480, s => s.Fill(Box(-136, -241, 272, 482),
            Ink.Round(new(.5f, .46f), .75f, (0, Hex("#a8747c").WithAlpha(0)), (.56f, Hex("#a8747c").WithAlpha(0)), (1, Hex("#8a5560").WithAlpha(120))))),
        // White above, nothing below: list ends, panels that fade out.
        Part.Stretched(Sprites.FadeDown, 8, 128, 2, 0, s => s.Fill(Box(-1, 0, 10, 128), Ink.Down((0, SKColors.White), (1, SKColors.White.WithAlpha(0)))))
    ];

    /// <summary>Falls off like a blurred disc: no edge can be seen.</summary>
    static Ink Faded(SKColor colour) => Ink.Round(new(.5f), .5f,
        [.. Enumerable.Range(0, 9).Select(i => new Stop(i / 8f, colour.WithAlpha((byte)(255 * Math.Pow(Math.Cos(i / 8f * Math.PI / 2), 2)))))]);

    /// <summary>Sixteen rays, every second one narrower; may turn slowly behind a prize.</summary>
    static void Rays(Sketch s)
    {
        var light = Ink.Round(new(.5f), .5f, (0, SKColors.White), (.45f, SKColors.White.WithAlpha(140)), (1, SKColors.White.WithAlpha(0)));
        // Joined into one shape, the rays share a single gradient centred on the middle of the
        // burst; filled one by one, each would get its own.
        var rays = Union([.. Enumerable.Range(0, 16).Select(i => Poly([Vector2.Zero, Edge(i, -1), Edge(i, 1)]))]);
        s.Fill(rays, light);

        static Vector2 Edge(int i, int side)
        {
            // Angles are in degrees, 16 * 22.5 making the full turn: ray 0 covers -5.6 to 5.6, ray
            // 1 covers 19.1 to 25.9.
            var a = i * 22.5f + side * (i % 2 == 0 ? 5.6f : 3.4f);
            return V(Cos(a), Sin(a)) * 256;
        }
    }
}

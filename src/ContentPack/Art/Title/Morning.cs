/*
 * Paints the felt scenery of the title picture: sky, sun, clouds, hills, paving, grass and the
 * light over it, each on the Sketch it is handed. The methods keep no state between calls, and
 * TitlePictures gives each its own layer; what ties them together, and to ShopFront, is one set of
 * coordinates 1080 wide and 1920 high. Piece supplies shadow and felt for the sun, the clouds, the
 * hills and the shop's curtain. Chance comes from seeded generators, so a repeated run paints the
 * same picture.
 */
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>Sky, hills, paving and light round the shop. Places are those of the whole title picture.</summary>
static class Morning
{
    /// <summary>
    /// Foot is the height where house and ground meet. ShopFront keeps the same number in a
    /// constant of its own, and Hills and Grass write out 1190 and 1196, so moving the ground means
    /// changing them together.
    /// </summary>
    const float Foot = 1190, SunX = 176, SunY = 196;

    /// <summary>A piece of felt with its shadow.</summary>
    public static void Piece(Sketch s, SKPath shape, SKColor colour, float radius = 30, float shadow = 0, float blur = 8)
    {
        // The shadow goes first so that the felt covers its middle; at strength 0, the default,
        // none is drawn.
        if (shadow > 0) s.Shadow(shape, 5, 9, blur, shadow);
        s.Felt(shape, colour, radius);
    }

    public static void Sky(Sketch s)
    {
        s.Fill(Box(0, 0, 1080, 1300), Ink.Down((0, "#93c9e6"), (.34f, "#c3e2e8"), (.62f, "#fdeccb"), (1, "#ffe0ae")));
        // Sixteen steps of 22.5 degrees close the circle. A wedge is 10 degrees wide, leaving 12.5
        // of open sky, and its length of 1500 passes the farthest corner of the box, about 1427
        // from the sun.
        for (var i = 0; i < 16; i++)
        {
            var a = i * 22.5f + 6;
            s.Fill(Poly([V(SunX, SunY), V(SunX + Cos(a - 5) * 1500, SunY + Sin(a - 5) * 1500), V(SunX + Cos(a + 5) * 1500, SunY + Sin(a + 5) * 1500)]), "#fff6d2", .2f, 16);
        }
        s.Fill(Circle(SunX, SunY, 420), Ink.Round(new(.5f), .5f, (0, Hex("#fff2bd")), (.4f, Hex("#fff0c0").WithAlpha(115)), (1, Hex("#fff0c0").WithAlpha(0))));
    }

    public static void Sun(Sketch s)
    {
        var rays = Enumerable.Range(0, 14).Select(i => i * 360f / 14 + 11).Select(a => Tube([V(SunX + Cos(a) * 118, SunY + Sin(a) * 118),
            V(SunX + Cos(a) * 152, SunY + Sin(a) * 152)], [13, 8]));
        s.Felt(Union([.. rays]), Hex("#f9cd78"), 12);
        Piece(s, Circle(SunX, SunY, 100), Hex("#fbd684"), 50, .16f);
        // The ring is about 540 long and a dash with its gap 20, so 27 fit and the seam closes
        // without a stub.
        s.Line(Circle(SunX, SunY, 86), "#fff0c4", 4, dash: [11, 9]);
    }

    /// <summary>Felt cloud, 240 wide at size 1; small ones serve as dust.</summary>
    public static void Cloud(Sketch s, float x, float y, float size, SKColor? colour = null)
    {
        // Offset x, offset y and radius of the knobs. At size 1 they reach from x - 124 to x + 128
        // and from about y - 72 to y + 54, so a layer needs that room, and more for the shadow.
        var knobs = new[] { (-70, 8, 34), (-30, -14, 48), (24, -22, 56), (70, 2, 40), (0, 14, 44), (104, 16, 24), (-102, 18, 22) };
        Piece(s, Union([.. knobs.Select(k => Oval(x + k.Item1 * size, y + k.Item2 * size, k.Item3 * size, k.Item3 * size * .9f))]), colour ?? Hex("#fffdf8"),
            40 * size, .13f, 12 * MathF.Min(1, size));
    }

    public static void Hills(Sketch s)
    {
        foreach (var (x, y, rx, ry, c) in new[] { (150, 1150, 330, 210, "#c6dcb0"), (960, 1160, 330, 230, "#bfd7aa") }) Piece(s, Oval(x, y, rx, ry), Hex(c), 60);
        foreach (var (x, y, r, c) in new[] { (96, 870, 62, "#a9c99a"), (20, 930, 92, "#b9d3a4"), (1000, 900, 60, "#a3c498"), (1066, 950, 88, "#b4cfa2") })
        {
            // The trunk runs from the crown's middle to ten below the foot line and comes first,
            // since the crown must hide its upper end.
            s.Line($"M{x} {y}V1200", "#99654a", r * .24f);
            Piece(s, Oval(x, y, r, r * 1.16f), Hex(c), r * .7f, .2f);
        }
        foreach (var (x, rx, ry, c) in new[] { (-10, 150, 110, "#9cbf90"), (1090, 150, 120, "#98bb8d") }) Piece(s, Oval(x, 1190, rx, ry), Hex(c), 50);
    }

    /// <summary>Stones in weak perspective: the farther, the smaller.</summary>
    public static void Paving(Sketch s)
    {
        s.Fill(Box(0, Foot - 40, 1080, 780), Ink.Down((0, "#dcbb8c"), (1, "#e3c08f")));
        var random = new Random(4);
        var rows = new List<float>();
        // Equal steps in the inverse make rows grow towards the viewer. Eleven edges result, from
        // 1 / 1.04 = .96 (y 1163) to 1 / .52 = 1.92 (y 1894), and so ten rows of stones.
        for (var inverse = 1.04f; 1 / inverse < 2.05f; inverse -= .052f) rows.Add(1 / inverse);
        for (var j = 0; j + 1 < rows.Count; j++)
        {
            float a = rows[j], b = rows[j + 1];
            for (float x = -900 - j % 2 * 75; x < 900;)
            {
                // The four numbers are drawn before stones outside the picture are skipped;
                // drawing them later would shift the colours and widths of the stones that follow.
                float w = new[] { 120, 150, 170 }[random.Next(3)], warm = random.NextSingle(), pale = random.NextSingle(), rose = random.NextSingle();
                var stone = new[] { V(540 + (x + 5) * a, Row(a) + 3), V(540 + (x + w - 5) * a, Row(a) + 3), V(540 + (x + w - 5) * b, Row(b) - 3),
                    V(540 + (x + 5) * b, Row(b) - 3) };
                // Must come before the skip below, or a stone off the left side would hold the
                // loop for ever.
                x += w;
                if (stone.Max(p => p.X) < -30 || stone.Min(p => p.X) > 1110) continue;
                var c = Mix(Mix(Mix(Hex("#f2dcb6"), Hex("#e6c096"), warm * .5f), Hex("#fbeccd"), pale * .5f), Hex("#dcc0b4"), rose * .22f);
                var shape = Round(stone, 16 * b);
                s.Fill(Moved(shape, 1, 4), "#b98f6a", .55f);
                s.Fill(shape, Ink.Along(default, new(.6f, 1), (0, c.Lit(.25f)), (1, c)));
                s.Line($"M{stone[0].X + 16 * a} {stone[0].Y + 2.5f}H{stone[1].X - 18 * a}", "#fffaea", 2.6f, .6f);
            }
        }
        s.Fill(Box(0, 1440, 1080, 480), Ink.Down((0, Hex("#fff1da").WithAlpha(0)), (.3f, Hex("#fff1da").WithAlpha(107)), (1, Hex("#ffe9c8").WithAlpha(128))));

        // Size 0 would lie at y 432, the horizon; x is scaled about 540, so the joints run towards
        // the middle there.
        static float Row(float size) => 432 + 760 * size;
    }

    /// <summary>Border of felt leaves at both edges.</summary>
    public static void Grass(Sketch s)
    {
        foreach (var (x, seed) in new[] { (-20f, 3), (960, 5) })
        {
            var random = new Random(seed);
            for (var row = 0; row < 2; row++)
            {
                var blades = new List<SKPath>();
                for (var i = 0; i < 10; i++)
                {
                    // Blades are 32 to 54 long in the back row and a quarter shorter in the front
                    // one, which stands 9 lower and is painted over it.
                    float a = x + i * 15 - 5 + 10 * random.NextSingle(), l = 54 * (.6f + .4f * random.NextSingle()) * (1 - .25f * row),
                        lean = -12 + 24 * random.NextSingle(), y = 1196 + row * 9;
                    blades.Add(Tube([V(a, y), V(a + lean * .4f, y - l * .5f), V(a + lean, y - l)], [7, 6.5f, 2.5f]));
                }
                s.Felt(Union([.. blades]), row == 0 ? Hex("#9cc08f").Shaded(.12f) : Hex("#9cc08f").Lit(.12f), 10);
            }
        }
    }

    /// <summary>Low sun over the finished picture: warm beams, deeper corners.</summary>
    public static void Light(Sketch s)
    {
        s.Fill(Box(0, 0, 1080, 1920), Ink.Round(new(.42f, .46f), .78f, (0, Hex("#a8747c").WithAlpha(0)), (.56f, Hex("#a8747c").WithAlpha(0)),
            (1, Hex("#a8747c").WithAlpha(56))));
        foreach (var (a, w, strength) in new[] { (-60, 150, .2f), (200, 110, .22f), (430, 170, .17f) })
            s.Fill(((Outline)$"M{a} 520h{w}L{a + w + 560} 1460H{a + 330}Z").Path,
                Ink.Along(default, new(.5f, 1), (0, Hex("#fff0c0").WithAlpha(0)), (.25f, Hex("#fff0c0").WithAlpha((byte)(strength * 255))),
                (1, Hex("#fff0c0").WithAlpha(0))), 1, 14);
        // These beams spread from (150, 180), not from SunX and SunY, so they stay where they are
        // if the sun is moved.
        foreach (var (a, w, reach, strength) in new[] { (49.3f, 2.6f, 1500, .4f), (58.4f, 1.7f, 1560, .32f), (66.5f, 2.9f, 1480, .38f) })
            s.Fill(Poly([V(150 + Cos(a) * 150, 180 + Sin(a) * 150), V(150 + Cos(a - w) * reach, 180 + Sin(a - w) * reach),
                V(150 + Cos(a + w) * reach, 180 + Sin(a + w) * reach)]),
                Ink.Along(default, new(.7f, 1), (0, Hex("#fff0bf").WithAlpha((byte)(strength * 255))), (.6f, Hex("#fff0bf").WithAlpha((byte)(strength * 200))),
                    (1, Hex("#fff0bf").WithAlpha(0))), 1, 12);
    }
}

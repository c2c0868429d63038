/*
 * Draws everything for the basket tower: the steamers, the pushing paw, the table and the
 * background that rises from the town to the stars. `Steamer`, `PushingArm` and `Floor` are drawn
 * around an origin which the sprites use for their pivots, so moving a shape against it shifts the
 * piece in the game. `Rise` paints the high sky, lets `Town` add the lower 1920 and then hangs
 * clouds, stars and moon over both. The order of painting is the only depth there is.
 */
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Title;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>Steamer baskets seen from the side, and the town far below them.</summary>
static class TowerDrawing
{
    /// <summary>
    /// `Ry` is the half height of the ellipses that make the basket look round, 156 * .15 = 23.4.
    /// </summary>
    const float R = 156, H = 92, Ry = R * .15f;

    /// <summary>Bamboo steamer, 312 x 92; origin in the middle of its foot.</summary>
    public static void Steamer(Sketch s, SKColor cloth, bool filled)
    {
        var bamboo = Hex("#e6bd80");
        // Top and bottom both bulge downwards, since only the front half of each ellipse is seen;
        // the basket therefore reaches 23.4 below its origin.
        Outline side = $"M{-R} {-H}L{-R} 0A{R} {Ry} 0 0 0 {R} 0L{R} {-H}A{R} {Ry} 0 0 1 {-R} {-H}Z";
        s.Fill(side, bamboo);
        s.Clip(side, () =>
        {
            // Equal angles put the slats closer together and make them thinner towards the sides:
            // x 0 and width 3.6 in the middle, x 156 and width 1.3 at the thirteenth.
            for (var i = -13; i < 14; i++) s.Line($"M{R * Sin(i * 6.7f)} {-H}V{Ry + 4}", "#b07e48", 1.2f + 2.4f * Cos(i * 6.7f), .5f);
            // Each hoop goes on before its dark and light edges, and the cloth's darker, wider
            // band before the cloth, so that a rim of it stays visible.
            Band(s, -H + 16, 26, bamboo.Lit(.35f)); Band(s, -H + 30, 3, "#8c5a3a", .45f); Band(s, -H + 3, 3, "#fff4d8", .7f);
            Band(s, -13, 26, bamboo.Lit(.22f)); Band(s, -27, 3, "#fff4d8", .6f); Band(s, 1, 4, "#8c5a3a", .5f);
            Band(s, -H * .5f + 1, 26, cloth.Shaded(.25f)); Band(s, -H * .5f, 24, cloth);
            s.Line($"M{-R} {-H * .5f - 2}A{R} {Ry} 0 0 0 {R} {-H * .5f - 2}", "#fff6e4", 3.6f, .9f, dash: [11, 9]);
            foreach (var a in new[] { -48, 0, 48 })
                foreach (var up in new[] { -H + 14, -15 })
                {
                    // Puts the cross stitches on the curve of the hoops; `up` already contains the
                    // 2 that `Band` takes off. In front they are 16 wide, at 48 degrees about
                    // 10.7, as if turned away.
                    float x = R * Sin(a), y = up + Ry * Cos(a), w = 8 * Cos(a);
                    s.Line($"M{x - w} {y - 8}L{x + w} {y + 8}M{x + w} {y - 8}L{x - w} {y + 8}", "#a5673f", 4);
                }
            // Laid over slats, hoops and cloth together, so that one light from the left rounds
            // the whole basket.
            s.Fill(Box(-R, -H - 30, 2 * R, H + 70), Ink.Across((0, Hex("#fff0c8").WithAlpha(128)), (.28f, Hex("#fff0c8").WithAlpha(30)), (.55f, Plum.WithAlpha(0)),
                (.86f, Plum.WithAlpha(92)), (1, Hex("#8c8fc0").WithAlpha(107))));
        });
        s.Fill(Oval(0, -H, R, Ry), Ink.Along(default, new(1, .3f), (0, "#fbe6bd"), (1, "#dcae72")));
        s.Fill(Oval(0, -H + 2, R - 15, Ry - 5), "#9c6c48");
        s.Fill(Oval(0, -H + 5, R - 18, Ry - 7), "#c99a6a");
        if (!filled) return;
        // The middle bun comes last because it overlaps its neighbours: they begin 38 from the
        // centre and it reaches 50.
        foreach (var x in new[] { -88, 88, 0 })
        {
            s.Felt(Spline([V(x - 50, -H + 3), V(x - 46, -H - 22), V(x - 18, -H - 40), V(x + 18, -H - 40), V(x + 46, -H - 22), V(x + 50, -H + 3), V(x, -H + 13)]),
                Hex("#fdf1e0"), 26);
            s.Line($"M{x} {-H - 38}q-9 8 -16 9M{x} {-H - 38}q9 8 16 9M{x} {-H - 38}v12", "#dcbfae", 3);
        }
        // Paints the front rim again over the feet of the buns, so they sit inside the basket and
        // not on it.
        s.Line($"M{-R + 8} {-H + 1}A{R - 8} {Ry - 4} 0 0 0 {R - 8} {-H + 1}", "#f3d7a4", 13);
        s.Line($"M{-R + 8} {-H - 4}A{R - 8} {Ry - 4} 0 0 0 {R - 8} {-H - 4}", "#fff4d8", 3, .8f);
    }

    /// <summary>
    /// The ends go 4 beyond the basket and are cut by the clip in `Steamer`, so this is meant for
    /// use inside it. In the middle the band hangs `Ry` lower than y - 2.
    /// </summary>
    static void Band(Sketch s, float y, float width, Ink ink, float opacity = 1) => s.Line($"M{-R - 4} {y - 2}A{R + 4} {Ry} 0 0 0 {R + 4} {y - 2}", ink, width, opacity);

    /// <summary>The paw that pushes a basket in from the right; its tip at the origin.</summary>
    public static void PushingArm(Sketch s)
    {
        // The first point lies at 58 and the tube is 58 thick to each side there, so the rounded
        // tip just touches 0. Change both together or the paw no longer meets the basket.
        var arm = Tube([V(58, 0), V(180, 4), V(420, 20)], [58, 55, 58]);
        s.Shadow(arm, 6, 16, 9, .25f);
        s.Felt(arm, Hex("#5d5058"), 56, fibre: Fibre.Fur);
        foreach (var k in new[] { -20, 18 }) s.Line($"M{8 + Math.Abs(k) * .12f} {k}q16 {-k * .08f} 30 {-k * .1f}", "#2a1a20", 5, .6f);
        // The sleeve is wider than the arm and painted over it; the cuff follows to cover the
        // place where the sleeve begins.
        s.Felt(Tube([V(150, 4), V(420, 20)], [70, 78]), Hex("#ee9a8c"), 60);
        s.Felt(Tube([V(120, 3), V(146, 4)], [70, 71], roundStart: false, roundEnd: false), Hex("#fff4e2"), 30);
    }

    /// <summary>So high the sky of <see cref="Rise"/> goes on above the town.</summary>
    public const float Sky = 2880;

    /// <summary>The town, and above it the day's whole way to the stars, for whoever climbs that far.</summary>
    public static void Rise(Sketch s)
    {
        // Ends at y 1, one pixel into the town's sky, and in the colour with which that sky
        // starts, #97c8e6. Change one of the two colours and a line shows at 0.
        s.Fill(Box(-120, -Sky - 120, 1320, Sky + 121), Ink.Down((0, "#3d3a72"), (.2f, "#574f93"), (.42f, "#9a7fb8"), (.58f, "#e6a9a4"), (.74f, "#f3cfae"), (.9f, "#a9d0e4"), (1, "#97c8e6")));
        s.Fill(Oval(540, -1150, 900, 420), Ink.Glow("#ffd9a8", .5f));
        // With its usual top of -90 the town would paint over the lowest part of this sky.
        Town(s, top: 0);
        foreach (var (x, y, size, colour) in new[]
        {
            (880, -240, .8f, "#ffffff"), (190, -560, .9f, "#fff6ea"), (930, -860, .7f, "#ffe6d2"), (120, -1120, .8f, "#ffdcc8"), (900, -1420, .84f, "#f3cdd2"), (210, -1660, .7f, "#cdb9e2"),
        })
        {
            // The clouds are listed from low to high, so a higher cloud covers the long thread of
            // one below it.
            Thread(s, x, y - 40 * size);
            Morning.Cloud(s, x, y, size, Hex(colour));
        }
        for (var i = 0; i < 34; i++)
        {
            // Seeded with the star's number, so the sky is the same at each drawing. The stars lie
            // between -2880 and -1580.
            var random = new Random(i);
            s.Fill(Circle(random.NextSingle() * 1080, -Sky + random.NextSingle() * 1300, 2 + 2.4f * random.NextSingle()), "#fff6d6", .35f + .5f * random.NextSingle());
        }
        foreach (var (x, y, radius) in new[] { (140, -2010, 30), (880, -1930, 24), (960, -2330, 34), (90, -2420, 26), (300, -2700, 30), (700, -2780, 22), (560, -2140, 20) })
        {
            Thread(s, x, y - radius);
            // The tilt comes from the place: x 140 gives 0 - 10 = -10 degrees, x 90 gives 10 - 10
            // = 0.
            s.At(x, y, 1, () => Marks.Star(s, 0, 0, radius, rim: true), x % 20 - 10);
        }
        Thread(s, 790, -2620);
        s.At(790, -2540, 1, () => Marks.Moon(s, 92));
    }

    /// <summary>Gets lost in the light before anybody sees what holds it.</summary>
    static void Thread(Sketch s, float x, float bottom) =>
        s.Fill(Box(x - 1.2f, bottom - 760, 2.4f, 760), Ink.Down((0, Hex("#fffaf0").WithAlpha(0)), (.5f, Hex("#fffaf0").WithAlpha(150)), (1, Hex("#fffaf0").WithAlpha(180))));

    /// <summary>Sky with clouds on threads, houses at the foot; 1080 x 1920.</summary>
    /// <param name="top">Where its sky begins.</param>
    public static void Town(Sketch s, float top = -90)
    {
        (float X, float Y, float Size)[] clouds = [(156, 590, .84f), (930, 520, .74f), (40, 930, .62f), (962, 1270, .9f), (128, 1250, .9f)];
        // Subtracting `top` from the height keeps the lower edge at 2010 wherever the sky begins.
        s.Fill(Box(-90, top, 1260, 2010 - top), Ink.Down((0, "#97c8e6"), (.42f, "#c2e2ee"), (.72f, "#e9f2e2"), (.9f, "#ffe9c0")));
        s.Fill(Oval(150, 330, 620, 560), Ink.Glow("#fff6d0", .8f));
        // All threads come before all clouds, because they run up 760: the one of the cloud at
        // 962, 1270 reaches y 474 and passes behind the cloud at 930, 520.
        foreach (var (x, y, size) in clouds) Thread(s, x, y - 40 * size);
        foreach (var (x, y, size) in clouds) Morning.Cloud(s, x, y, size);
        foreach (var (x, y, r, c) in new[] { (60, 1840, 380, "#b9d3a8"), (1010, 1850, 420, "#a9c99c"), (540, 1960, 460, "#c9dcae") })
            s.Felt(Oval(x, y, r, r * .9f), Hex(c), 80);
        // On each side the house standing highest, and so farthest away, comes first and is
        // overlapped by the nearer ones.
        foreach (var (x, y, w, h, wall, roof) in new[] { (150, 1640, 150, 120, "#f7e6cb", Palette.CoralCloth), (318, 1700, 130, 96, "#f3dccb", Palette.SkyCloth),
            (24, 1720, 130, 100, "#efe2d2", Palette.SageCloth), (900, 1650, 160, 130, "#f7e6cb", Palette.SkyCloth),
            (760, 1710, 130, 96, "#f6e0c6", Palette.MustardCloth), (1050, 1720, 140, 110, "#f3dccb", Palette.CoralCloth) })
            House(s, x, y, w, h, Hex(wall), roof);
        // A pale haze over hills and houses, painted last so that it sets the whole town back
        // behind the tower. It fades in from nothing at 1380, so no edge shows.
        s.Fill(Box(-90, 1380, 1260, 700), Ink.Down((0, Hex("#fff3d6").WithAlpha(0)), (.5f, Hex("#fff3d6").WithAlpha(107)), (1, Hex("#fff3d6").WithAlpha(77))));
    }

    static void House(Sketch s, float x, float y, float w, float h, SKColor wall, SKColor roof)
    {
        // The wall goes on 60 below y, so the foot of the house does not end in the air above the
        // hill.
        s.Felt(Box(x - w / 2, y - h, w, h + 60, 12), wall, 30);
        // All measures follow the width: at 150 the eaves reach 93 to each side, 18 past the wall,
        // and the ridge stands 51 above it.
        s.Felt(Round([V(x - w * .62f, y - h + 14), V(x - w * .36f, y - h - w * .34f), V(x + w * .36f, y - h - w * .34f), V(x + w * .62f, y - h + 14)], 16), roof, 26);
        foreach (var i in new[] { -1, 1 })
        {
            s.Fill(Box(x + i * w * .2f - w * .11f, y - h * .62f, w * .22f, w * .24f, 9), "#ffe7a8");
            s.Line($"M{x + i * w * .2f} {y - h * .62f}v{w * .24f}", wall.Shaded(.4f), 4);
        }
    }

    /// <summary>Round wooden table that carries the tower, 900 wide.</summary>
    public static void Floor(Sketch s)
    {
        Blocks.SoftShadow(s, 0, 130, 400, 26, .3f, 12);
        // The cylinder stands at y 120 and is 60 high, so its top is centred on y 60, close to the
        // 62 by which the sprite's pivot is lowered. Moving the table means changing that number
        // too.
        Blocks.Cylinder(s, 0, 120, 430, 60, Palette.Chestnut, Palette.Oak, ratio: .12f);
        s.Line(Oval(0, 60, 392, 44), "#fff4e0", 5, .8f, dash: [14, 11]);
    }
}

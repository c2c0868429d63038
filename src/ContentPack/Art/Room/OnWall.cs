/*
 * Draws what hangs on or opens in a wall, as functions of a sketch and a place u that fit the
 * WallPicture delegate. Wall calls them with the floor line at 0, so heights are negative. The
 * daytime pictures are painted with the wall; Wall.DrawNight looks up the same delegate in AtNight
 * and paints the night version over the glass. Day and night versions therefore have to agree in
 * place and size. Storeroom and Doorway share Curtain, and both kinds of window share Bars.
 */
namespace Hidamari.ContentPack.Art.Room;

/// <summary>Windows, doorways and pictures on walls, flat; u is their middle, the floor line at 0.</summary>
static class OnWall
{
    static readonly SKColor Frame = Palette.Chestnut;

    /// <summary>
    /// The glass spans -424 to -206 by day and night. Its middle, -315, is also the height
    /// Wall.Windows uses to place the light, so a change here needs one there.
    /// </summary>
    const float PaneTop = -424, PaneHeight = 218;

    /// <summary>Panes over green hills.</summary>
    public static void Window(Sketch s, float u) => Window(s, u, 262, 3);

    public static void SmallWindow(Sketch s, float u) => Window(s, u, 176, 2);

    /// <summary>What lies behind glass at night, for those pictures that have some. Brighter than it is to look, since the night's shade lies over it.</summary>
    public static readonly IReadOnlyDictionary<WallPicture, WallPicture> AtNight = new Dictionary<WallPicture, WallPicture>
    {
        [Window] = (s, u) => NightSky(s, u, 262, 3, true), [SmallWindow] = (s, u) => NightSky(s, u, 176, 2, false), [GlassDoor] = NightDoor
    };

    /// <summary>
    /// Paints from back to front: shadow, frame, view, bars, sill. The view is clipped to the
    /// glass, while the bars come after the clip and lie on top of it.
    /// </summary>
    static void Window(Sketch s, float u, float w, int panes)
    {
        const float h = PaneHeight, y = PaneTop;
        var x = u - w / 2;
        s.Fill(Box(x - 20, y - 20, w + 40, h + 44, 16), Plum, .25f, 7);
        s.Fill(Box(x - 16, y - 16, w + 32, h + 32, 14), Ink.Down((0, Frame.Lit(.25f)), (1, Frame.Shaded(.12f))));
        s.Clip(Box(x, y, w, h, 8), () =>
        {
            s.Fill(Box(x, y, w, h), Ink.Down((0, "#a9d3e6"), (.6f, "#dcefe9"), (1, "#fff3d6")));
            // Offsets count from the left edge and suit a width of 262. At 176 the clip removes
            // nearly all of the second cloud, whose leftmost puff begins at 175.
            foreach (var (a, b, r) in new[] { (60, 60, 22), (84, 52, 28), (112, 62, 20), (190, 88, 15), (208, 82, 20), (226, 90, 14) })
                s.Fill(Circle(x + a, y + b, r), "#fffdf6", .92f);
            foreach (var (a, b, r, c) in new[] { (30, 210, 62, "#a9c99a"), (120, 226, 70, "#bcd6a4"), (220, 208, 58, "#9dc092"), (262, 226, 50, "#b4d09f") })
                s.Fill(Circle(x + a, y + b, r), Ink.Round(new(.35f, .3f), .5f, (0, Hex(c).Lit(.35f)), (1, Hex(c))));
            s.Fill($"M{x} {y + h}L{x + 110} {y}h56L{x + 56} {y + h}Z", SKColors.White, .25f);
        });
        Bars(s, x, w, panes);
        s.Fill(Box(x - 28, y + h + 12, w + 56, 18, 8), Ink.Down((0, Palette.Oak.Lit(.35f)), (1, Palette.Oak.Shaded(.25f))));
    }

    /// <summary>
    /// Places panes - 1 uprights at equal distances, each centred on its division by the - 5, and
    /// one crossbar at 42 percent of the height. For a width of 262 and 3 panes the uprights stand
    /// at about 87 and 175.
    /// </summary>
    static void Bars(Sketch s, float x, float w, int panes)
    {
        for (var i = 1; i < panes; i++)
        {
            s.Fill(Box(x + w * i / panes - 5, PaneTop, 10, PaneHeight), Frame);
            s.Fill(Box(x + w * i / panes - 5, PaneTop, 3, PaneHeight), Frame.Lit(.45f));
        }
        s.Fill(Box(x, PaneTop + PaneHeight * .42f, w, 9), Frame);
    }

    /// <summary>
    /// Covers only the glass, since the daytime frame and sill stay visible around it. Width and
    /// panes must be those of the matching window, or the sky and bars would miss the ones already
    /// painted.
    /// </summary>
    static void NightSky(Sketch s, float u, float w, int panes, bool moon)
    {
        var x = u - w / 2;
        s.Clip(Box(x, PaneTop, w, PaneHeight, 8), () =>
        {
            // The width doubles as the seed: each window size keeps its own stars, and they do not
            // jump when painted again.
            Stars(s, x, PaneTop, w, PaneHeight, (int)w);
            if (moon)
            {
                s.Fill(Circle(x + w - 44, PaneTop + 48, 74), Ink.Glow("#fff4c4", .75f));
                s.Fill(Circle(x + w - 44, PaneTop + 48, 31), Ink.Sheen("#fffbe0", "#ffe9a0"));
            }
            foreach (var (a, b, r) in new[] { (30, 226, 62), (120, 246, 70), (220, 226, 58) })
                s.Fill(Circle(x + a, PaneTop + b, r), Ink.Down((0, "#8698ea"), (1, "#6f7dd0")));
            s.Fill($"M{x} {PaneTop + PaneHeight}L{x + 110} {PaneTop}h40L{x + 40} {PaneTop + PaneHeight}Z", SKColors.White, .14f);
        });
        // The sky has just covered the daytime bars, so they are drawn once more.
        Bars(s, x, w, panes);
    }

    /// <summary>
    /// Repeats the glass of GlassDoor, 132 by 380 from -388, and then its cross and handle, which
    /// the stars hide. The handle is at u - 14 here and at x + 52 there, which is the same spot.
    /// </summary>
    static void NightDoor(Sketch s, float u)
    {
        s.Clip(Box(u - 66, -388, 132, 380, 6), () => Stars(s, u - 66, -388, 132, 380, 7));
        s.Line($"M{u} -388V-8M{u - 66} -170H{u + 66}", Frame, 9);
        s.Fill(Circle(u - 14, -190, 6), "#f0c375");
    }

    static void Stars(Sketch s, float x, float y, float w, float h, int seed)
    {
        s.Fill(Box(x, y, w, h), Ink.Down((0, "#7f97f4"), (.6f, "#a3b6ff"), (1, "#d2dcff")));
        var random = new Random(seed);
        // One star for every 1500 square units, rounded up: 262 by 218 gives 39. Their centres
        // keep to the upper 80 percent, clear of the lowest part of the sky.
        for (var i = 0; i < w * h / 1500; i++)
            s.Fill(Circle(x + random.NextSingle() * w, y + random.NextSingle() * h * .8f, 1.2f + 1.8f * random.NextSingle()), SKColors.White,
                .5f + .5f * random.NextSingle());
    }

    /// <summary>Doorway to the noodle workshop with shelves behind it, 180 wide, under a blue curtain.</summary>
    public static void Storeroom(Sketch s, float u)
    {
        var x = u - 90;
        s.Fill(Box(x - 16, -404, 212, 414, 10), Ink.Down((0, Frame.Lit(.2f)), (1, Frame)));
        s.Fill(Box(x, -388, 180, 388), Ink.Down((0, "#5a3d42"), (.34f, "#80594c"), (1, "#b98a68")));
        // Floor and left side wall share the slanting edge from x, 0 to x + 46, -26, which gives
        // the flat opening its depth. Moving one without the other opens a gap.
        s.Fill($"M{x} 0L{x + 46} -26H{x + 180}V0Z", "#c99a72");
        s.Fill($"M{x} -388V0L{x + 46} -26V-388Z", "#6b4742");
        s.Fill(Oval(x + 112, -200, 92, 120), Ink.Glow("#ffdc9a", .55f));
        s.Fill(Box(x + 60, -148, 120, 9, 3), "#8a5a42");
        s.Fill(Box(x + 60, -84, 120, 9, 3), "#8a5a42");
        // The second number is the top of a shelf, so each jar, 32 high, stands on its board.
        // Moving a shelf means moving its jars.
        foreach (var (a, b, c) in new[] { (78, -148, "#e8c9a0"), (112, -148, "#d98f78"), (146, -148, "#a9c2ac"), (86, -84, "#c7a2a0"), (128, -84, "#e9cf9a") })
            s.Fill(Box(x + a - 13, b - 32, 28, 32, 9), Ink.Down((0, Hex(c).Lit(.2f)), (1, Hex(c).Shaded(.3f))));
        foreach (var a in new[] { 74, 120 }) s.Fill($"M{x + a} -22c-10 -34 4 -44 20 -44s32 10 22 44z", Ink.Down((0, "#f0dcc0"), (1, "#c9a585")));
        Curtain(s, x - 6, 192, Palette.SkyCloth, true);
    }

    /// <summary>Wide opening to the next room, 190 wide.</summary>
    public static WallPicture Doorway(SKColor behind, SKColor cloth) => (s, u) =>
    {
        // The opening is 176 wide and the frame adds 16 on each side. The curtain reaches 6 past
        // the opening, so no gap shows beside it.
        var x = u - 88;
        s.Fill(Box(x - 16, -404, 208, 414, 10), Ink.Down((0, Frame.Lit(.2f)), (1, Frame)));
        s.Fill(Box(x, -388, 176, 388), Ink.Down((0, behind.Shaded(.55f)), (.4f, behind.Shaded(.25f)), (1, behind)));
        s.Fill(Oval(x + 96, -150, 96, 150), Ink.Glow("#ffe2a8", .6f));
        s.Fill($"M{x} 0L{x + 40} -24H{x + 176}V0Z", behind.Lit(.25f));
        Curtain(s, x - 6, 188, cloth, false);
    };

    /// <summary>Glass door to the balcony, full of light.</summary>
    public static void GlassDoor(Sketch s, float u)
    {
        // The glass ends at -8, leaving a strip of frame as the threshold.
        var x = u - 66;
        s.Fill(Box(x - 16, -404, 164, 414, 10), Ink.Down((0, Frame.Lit(.2f)), (1, Frame)));
        s.Clip(Box(x, -388, 132, 380, 6), () =>
        {
            s.Fill(Box(x, -388, 132, 388), Ink.Down((0, "#a9d3e6"), (.5f, "#e3f1ea"), (1, "#fff0cc")));
            foreach (var (a, b, r, c) in new[] { (10, -70, 70, "#a9c99a"), (120, -60, 78, "#bcd6a4") })
                s.Fill(Circle(x + a, b, r), Ink.Round(new(.35f, .3f), .5f, (0, Hex(c).Lit(.35f)), (1, Hex(c))));
            s.Fill($"M{x} -20L{x + 80} -388h40L{x + 40} -20Z", SKColors.White, .28f);
        });
        s.Line($"M{x + 66} -388V-8M{x} -170H{x + 132}", Frame, 9);
        s.Fill(Circle(x + 52, -190, 6), "#f0c375");
    }

    /// <summary>Four strips of felt on a pole; the large one shows the restaurant's mark.</summary>
    static void Curtain(Sketch s, float x, float width, SKColor cloth, bool mark)
    {
        const float y = -380;
        var w = width / 4;
        // Joined into one shape before shadow and felt are applied, so that no strip casts a
        // shadow on its neighbour. The seams are drawn afterwards as lines.
        var strips = Felt.Shape.Union([.. Enumerable.Range(0, 4).Select(i => Strip(x + i * w, i % 2))]);
        s.Shadow(strips, 6, 12, 6, .4f);
        s.Felt(strips, cloth, 30);
        for (var i = 1; i < 4; i++) s.Line($"M{x + i * w} {y + 10}V{y + 126}", cloth.Shaded(.7f), 3, .4f, 1.4f);
        if (mark) s.At(x + width / 2, y + 66, () => Signs.Emblem(s, "#fff8ea", 1.5f));
        // Last, because the pole has to cover the upper edge of the cloth.
        s.Fill(Box(x - 18, y - 10, width + 36, 13, 6.5f), Palette.Oak);

        // One strip, clockwise from its top left, with the hem lowest in the middle. Odd strips
        // reach 2 further right at y + 80, so the edges are not all alike.
        SKPath Strip(float a, int odd) => Round([V(a + 1, y), V(a + w - 1, y), V(a + w - 2 + odd * 2, y + 80), V(a + w - 4, y + 132), V(a + w / 2, y + 136),
            V(a + 4, y + 132), V(a + 1, y + 80)], 6);
    }

    /// <summary>Wooden tablets with the day's dishes.</summary>
    public static void MenuTablets(Sketch s, float u)
    {
        s.Fill(Box(u - 93, -340, 186, 12, 6), Ink.Down((0, Frame.Lit(.2f)), (1, Frame.Shaded(.3f))));
        string[] dishes = ["しょうゆ", "みそ", "しお"];
        for (var i = 0; i < 3; i++)
        {
            // Tablets are 46 wide and 57 apart, which leaves gaps of 11. Each string ends at the
            // tablet's middle, x + 23, where the lettering is centred too.
            var x = u - 83 + i * 57;
            s.Fill(Box(x + 5, -322, 46, 118, 8), Plum, .28f, 4);
            s.Line($"M{x + 23} -334v14", Frame.Shaded(.4f), 3);
            s.Fill(Box(x, -326, 46, 118, 8), Ink.Down((0, "#fbe6bf"), (1, "#e9c692")));
            Lettering.Upright(s, dishes[i], x + 23, -267, 23, Hex("#6b4034"));
        }
    }

    /// <summary>
    /// The picture is drawn around 0, 0, the middle of the paper, and is cut off beyond 52 sideways
    /// and 66 up or down. Each call returns a new delegate that is not a key of AtNight, so posters
    /// add no window light.
    /// </summary>
    public static WallPicture Poster(SKColor paper, Action<Sketch> picture) => (s, u) =>
    {
        s.Fill(Box(u - 52, -330, 104, 132, 8), Plum, .28f, 5);
        s.Fill(Box(u - 56, -336, 104, 132, 8), Ink.Down((0, paper.Lit(.4f)), (1, paper)));
        s.Clip(Box(u - 56, -336, 104, 132, 8), () => s.At(u - 4, -270, () => picture(s)));
        s.Fill(Circle(u - 4, -328, 5), "#e8907f");
    };

    public static void Clock(Sketch s, float u) => s.At(u, -330, () =>
    {
        s.Fill(Circle(6, 8, 50), Plum, .3f, 6);
        s.Fill(Circle(0, 0, 50), Ink.Sheen(Frame.Lit(.35f), Frame.Shaded(.3f)));
        s.Fill(Circle(0, 0, 40), Ink.Round(new(.4f, .35f), .7f, (0, "#fffdf6"), (1, "#f7e8d0")));
        // Angles count clockwise from the top: i = 3 lands at 32, 0 on the right. Every third mark
        // is larger and coloured.
        for (var i = 0; i < 12; i++) s.Fill(Circle(Sin(i * 30) * 32, -Cos(i * 30) * 32, i % 3 == 0 ? 3.4f : 1.9f), i % 3 == 0 ? "#e8907f" : "#cdb09a");
        // The hands are fixed: the long one points straight up, the short one almost at the fourth
        // mark.
        s.Line("M0 0V-21M0 0L15 8", "#6b4034", 5);
        s.Fill(Circle(0, 0, 5), "#f0b35a");
    });
}

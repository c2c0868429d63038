/*
 * Paints the festival backdrop from back to front: sky, stars for two of the themes, disc, clouds,
 * town, paving and last the lantern cord. Later steps cover earlier ones, so the order of calls in
 * Draw matters. The theme supplies the colours, and its Id also switches details such as the
 * near-white roofs. Random numbers come from fixed seeds, so stars and stones lie in the same
 * places at every drawing.
 */
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Events;

/// <summary>The square where festivals are held: sky with a large disc, a felt town, round paving, a cord with lanterns. 1080 x 1920.</summary>
static class Square
{
    const float Horizon = 640;
    static readonly string[] Papers = ["#ee9c86", "#f3dca8", "#f0bd62", "#b9cfe8", "#f3b8b2"];

    public static void Draw(Sketch s, Theme theme)
    {
        s.Fill(Box(-100, -100, 1280, 1100), Ink.Down((0, theme.Sky[0]), (.34f, theme.Sky[1]), (.54f, theme.Sky[2]), (.7f, theme.Sky[3])));
        var random = new Random(11);
        if (theme.Id is 1 or 3)
            for (var i = 0; i < 46; i++) s.Fill(Circle(random.Next(1080), random.Next(460), 1.8f + 2.4f * random.NextSingle()), "#fff6da", .8f);
        s.Fill(Circle(640, 420, 470), Ink.Glow(theme.Sun, .9f));
        s.Felt(Circle(640, 430, 226), Hex(theme.Sun), 60);
        s.Line(Circle(640, 430, 208), "#fffaf0", 5, .9f, dash: [15, 12]);
        var cloud = Mix(Hex(theme.Sky[2]), SKColors.White, .45f);
        foreach (var (x, y, size) in new[] { (70, 470, .78f), (1010, 380, .7f), (940, 560, .5f), (210, 590, .46f) }) Morning.Cloud(s, x, y, size, cloud);
        Town(s, theme);
        Paving(s, theme);
        Cord(s, -60, 196, 1140, 196, 62, [(.08f, .66f), (.19f, .6f), (.32f, .56f), (.72f, .56f), (.84f, .62f), (.95f, .68f)]);
    }

    static void Town(Sketch s, Theme theme)
    {
        foreach (var (x, y, rx, ry, tone) in new[] { (120, 700, 330, 150, 0f), (960, 700, 360, 170, .1f), (540, 720, 380, 110, .3f) })
            s.Felt(Oval(x, y, rx, ry), theme.Hill.Lit(tone), 50);
        foreach (var (x, w, h, wall, roof) in new[] { (-30, 130, 96, "#e9cfc6", "#8b90bb"), (96, 108, 66, "#f1d9c4", "#b98a9a"), (204, 96, 84, "#e3cbd0", "#7f9bac"),
            (796, 100, 74, "#f1d9c4", "#8b90bb"), (892, 112, 100, "#e3cbd0", "#b98a9a"), (1000, 120, 76, "#e9cfc6", "#7f9bac") })
        {
            // Walls end at y + 10 = 664, which is 24 below the horizon; the paving, drawn later,
            // covers their feet.
            const float y = Horizon + 14;
            s.Felt(Box(x, y - h, w, h + 10, 8), Hex(wall), 26);
            var top = Round([V(x - 14, y - h + 10), V(x + w * .2f, y - h - 44), V(x + w * .8f, y - h - 44), V(x + w + 14, y - h + 10)], 14);
            Morning.Piece(s, top, theme.Id == 4 ? Hex("#f2f5fd") : Hex(roof), 22, .3f, 5);
            foreach (var q in new[] { .27f, .73f })
            {
                float a = x + w * q, b = y - h + 34;
                s.Fill(Circle(a, b + 8, 34), Ink.Glow("#ffd98c", .6f));
                s.Fill(Box(a - 13, b - 8, 26, 30, 6), Ink.Down((0, "#fff3c0"), (1, "#ffcf7a")));
                s.Line($"M{a} {b - 8}v30M{a - 13} {b + 6}h26", "#a9745a", 3.4f);
            }
        }
        foreach (var (x, y, r) in new[] { (-6, 640, 54), (318, 632, 40), (768, 634, 38), (1088, 640, 60) })
            Morning.Piece(s, Oval(x, y, r, r * .96f), Mix(theme.Hill, Hex("#93aaa6"), .5f), r * .7f, .22f);
    }

    /// <summary>Round stones that widen towards the viewer.</summary>
    static void Paving(Sketch s, Theme theme)
    {
        s.Fill(Box(-100, Horizon, 1280, 1400), Ink.Down((0, theme.Stone.Shaded(.25f)), (1, theme.Stone.Shaded(.35f))));
        var random = new Random(4);
        var j = 0;
        // Here a is the scale at a row's far edge and b at its near edge, which becomes the next
        // row's a. The first step goes from 1 to 1.097, so that row is 430 * .097, about 42 px
        // deep, and each later one is deeper.
        for (float a = 1, b; Row(a) < 2010; a = b, j++)
        {
            b = a * 1.085f + .012f;
            // Positions run in units of scale 1 and are multiplied by a or b around the centre at
            // 540, so the joints fan out towards the viewer. Odd rows start 60 further left to
            // shift their joints.
            for (float x = -960 - j % 2 * 60; x < 960;)
            {
                float w = new[] { 104, 124, 146 }[random.Next(3)], warm = random.NextSingle(), pale = random.NextSingle();
                var stone = new[] { V(540 + (x + 4.5f) * a, Row(a) + 3), V(540 + (x + w - 4.5f) * a, Row(a) + 3), V(540 + (x + w - 4.5f) * b, Row(b) - 3),
                    V(540 + (x + 4.5f) * b, Row(b) - 3) };
                // Must come before the skip below, or a stone outside the picture would be tried
                // for ever. Its three random numbers are drawn by then too, so skipping leaves the
                // sequence intact.
                x += w;
                if (stone.Max(p => p.X) < -90 || stone.Min(p => p.X) > 1170) continue;
                var c = Mix(Mix(theme.Stone, theme.Stone.Shaded(.16f), warm), Hex("#fff3e4"), pale * .35f);
                var shape = Round(stone, 15 * b);
                s.Fill(Moved(shape, 1, 4), theme.Stone.Shaded(.55f), .5f);
                s.Fill(shape, Ink.Along(default, new(.6f, 1), (0, c.Lit(.25f)), (1, c)));
            }
        }
        s.Fill(Box(-100, Horizon - 6, 1280, 46), Plum, .24f, 12);
        s.Fill(Box(-100, Horizon, 1280, 1400), Ink.Down((0, Hex("#8d78b8").WithAlpha(0)), (1, Hex("#8d78b8").WithAlpha(90))));

        static float Row(float size) => Horizon + 430 * (size - 1);
    }

    /// <summary>A cord with paper lanterns; each stands at a part of its length and has a size.</summary>
    public static void Cord(Sketch s, float x0, float y0, float x1, float y1, float sag, (float At, float Size)[] lanterns)
    {
        s.Line(Spline(Enumerable.Range(0, 15).Select(i => Place(i / 14f)), false), "#7d5560", 5);
        foreach (var (i, (at, size)) in lanterns.Index())
        {
            var p = Place(at);
            // Colours start at the second paper and wrap after five, so the sixth lantern in Draw
            // repeats the first one's.
            Lamps.Lantern(s, p.X, p.Y + 66 * size, size, Hex(Papers[(i + 1) % 5]), 14 * size, size > .7f);
        }

        // A parabola added to the straight line: 4t(1 - t) is 0 at both ends and 1 at t = .5, so
        // sag is the full drop in the middle. In Draw the cord hangs from 196 down to 258.
        Vector2 Place(float t) => V(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + sag * 4 * t * (1 - t));
    }
}

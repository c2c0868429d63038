/*
 * Paints the whole ground plan in one go, from the lawn up to the stubs of the walls, each layer
 * covering what lies below it. Draw sets the order, Floors supplies the coordinates and the floor
 * kinds, and Blocks raises the wall feet. FloorTiles runs Draw once for each tile, so every run
 * has to give the same picture: random numbers come from fixed seeds, and things outside the
 * canvas are skipped without changing the others.
 */
using static Hidamari.ContentPack.Art.Room.Floors;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>
/// Everything that lies flat: the floors of all rooms, the lowest part of their walls, the street with its flower beds, the garden.
/// One unit of the world is 48 px; the world's origin is the drawing's.
/// </summary>
static class FloorDrawing
{
    /// <summary>
    /// Height of the wall stubs, three levels of the grid.
    /// </summary>
    const float Stub = 3 * Iso.Level;
    static readonly SKColor Grass = Hex("#c3d3a4"), Outside = Hex("#d8d0dc"), OutsideMix = Hex("#c9c2d4");

    public static void Draw(Sketch s, bool night)
    {
        // A base far larger than the plan, so that the lawn reaches past the garden's tufts.
        Ground(s, -200, -200, 600, 600, Grass);
        Garden(s);
        Hedge(s);
        // The plinth stands out 2 cells on each side of the house: 57 + 4 = 61 and 156 + 4 = 160.
        // It covers what the lawn and hedge put there.
        Ground(s, -2, -2, 61, 160, Hex("#b98a63"));
        Street(s);
        // The house's own floor, which stays visible wherever no room covers it, as between two
        // rooms.
        Ground(s, 0, 0, 57, 156, Hex("#dcbf98"));
        Rooms(s);
        if (night) Panes(s, "#8fa2f2", .5f);
        else Panes(s, "#fff0c0", .62f);
        // Last, so that the stubs cover the edges of the floors and the light from the window.
        WallFeet(s);
    }

    /// <summary>
    /// Later floors cover earlier ones: the hall's tiles lie on its boards, and the planks of the
    /// openings come last to bridge the gaps between rooms. The hall ends at cy 68 and the mats
    /// begin at 72, so the opening at 67 with depth 6 reaches into both. Openings have to match the
    /// gaps listed in WallFeet.
    /// </summary>
    static void Rooms(Sketch s)
    {
        Planks(s, 26, 107, 6, 49, Hex("#e0c19a"), Hex("#c99e77"));
        Room(0, 0, 40, 68, WallStyle.Hall);
        Tiles(s, 26, 41, 14, 27, Hex("#f4ecdc"), Hex("#b9d0c0"));
        RushMats(s, 0, 72, 40, 36, Hex("#d9d8a8"), Hex("#8fa07c"));
        Tiles(s, 44, 30, 13, 38, WallStyle.Workshop.Floor, WallStyle.Workshop.FloorMix);
        Room(44, 72, 13, 36, WallStyle.Staff);
        Room(44, 0, 13, 26, WallStyle.Balcony);
        Room(0, 112, 26, 21, WallStyle.Momo);
        Room(32, 112, 25, 21, WallStyle.Yuzu);
        Room(0, 136, 26, 20, WallStyle.Latte);
        Room(32, 136, 25, 20, WallStyle.Night);
        // Openings between the rooms.
        foreach (var (x, y, w, d) in new[] { (11, 67, 5, 6), (39, 45, 6, 5), (39, 22, 6, 4), (48, 67, 5, 6), (39, 87, 6, 4), (28, 107, 3, 6) })
            Planks(s, x, y, w, d, Hex("#ddb98c"), Hex("#c79a6c"));

        void Room(float x, float y, float w, float d, WallStyle style) => Planks(s, x, y, w, d, style.Floor, style.FloorMix);
    }

    /// <summary>Paved street in front of the house, with low flower beds along it.</summary>
    static void Street(Sketch s)
    {
        Paving(s, -34, -36, 32, 196, Outside, OutsideMix, 3.4f);
        Paving(s, -34, -36, 94, 34, Outside, OutsideMix, 3.4f);
        // Entrance: light stones up to the mat.
        Paving(s, 1, -36, 26, 36, Hex("#efe0cc"), Hex("#e3cdb4"), 3.2f);
        // Eight beds, from 16 to 135. Each is 12.5 long in a step of 17, which leaves 4.5 between
        // them, and its position serves as its seed.
        for (float y = 16; y < 152; y += 17) Bed(s, -6.2f, y, 3.4f, 12.5f, (int)y);
        Bed(s, 30, -6, 24, 3.4f, 5);
        // The plinth's two edges on the street side, each as blurred shade below, the board
        // itself, and a thin light line along its top.
        foreach (var edge in new[] { Segment(Point(-2, -2), Point(-2, 158)), Segment(Point(-2, -2), Point(59, -2)) })
        {
            s.Line(Moved(edge, 0, 7), Plum, 16, .2f, 5);
            s.Line(edge, "#9c6a48", 13);
            s.Line(Moved(edge, 0, -4), "#e3b98c", 4);
        }
    }

    /// <summary>Low bed with felt flowers between kerbs.</summary>
    static void Bed(Sketch s, float cx, float cy, float w, float d, int seed)
    {
        var area = Area(cx, cy, w, d);
        var box = Poly(area).TightBounds;
        // The box is widened by 60 for the shadow and the flowers that stand out of the bed.
        // Leaving early is harmless to other beds, since each has its own Random.
        if (s.Canvas.QuickReject(SKRect.Inflate(box, 60, 60))) return;
        var random = new Random(seed);
        s.Shadow(Round(area, 14), 3, 6, 5, .3f);
        s.Fill(Round(area, 14), "#f2e6d8");
        s.Felt(Round(Area(cx + .35f, cy + .35f, w - .7f, d - .7f), 12), Hex("#a9c692"), 16);
        string[] petals = ["#ffffff", "#f6b9b4", "#f8d98a", "#c9b9ea"];
        // The number of flowers follows the area: 3.4 by 12.5 gives 38.25 and so 39 flowers.
        for (var i = 0; i < w * d * .9f; i++)
        {
            // Flowers keep .8 of a cell from the edge, so in a bed 3.4 wide they stand between .8
            // and 2.6.
            float a = .8f + random.NextSingle() * (w - 1.6f), b = .8f + random.NextSingle() * (d - 1.6f), size = .42f + .2f * random.NextSingle();
            var at = Point(cx + a, cy + b, 3);
            var colour = petals[random.Next(4)];
            s.Fill(Circle(at.X + 2, at.Y + 4, 6), "#7fa06f", .5f);
            Furniture.Motifs.Single(s, Furniture.Motif.Blossoms, at.X, at.Y, colour, 1, size * 1.3f);
        }
    }

    /// <summary>Soft round bushes and tufts on the lawn behind the house.</summary>
    static void Garden(Sketch s)
    {
        var random = new Random(12);
        for (var i = 0; i < 900; i++)
        {
            // All four numbers are drawn before anything is skipped. Drawn after a continue, they
            // would shift the sequence from tile to tile and the tufts would not meet at the
            // seams.
            float x = -60 + 190 * random.NextSingle(), y = -60 + 290 * random.NextSingle(), tone = random.NextSingle(), size = 14 + 40 * random.NextSingle();
            // Leaves out the rectangle of the house and the street.
            if (x is > -36 and < 61 && y is > -38 and < 160) continue;
            var at = Point(x, y);
            if (s.Canvas.QuickReject(new SKRect(at.X - 60, at.Y - 60, at.X + 60, at.Y + 60))) continue;
            if (i % 9 == 0) Furniture.Motifs.Single(s, Furniture.Motif.Blossoms, at.X, at.Y, i % 2 == 0 ? "#fffaf0" : "#f6c9bd", .9f, .8f);
            else s.Fill(Oval(at.X, at.Y, size, size * .5f), tone > .5f ? Grass.Lit(.3f) : Grass.Shaded(.16f), .45f, 5);
        }
    }

    /// <summary>
    /// Round bushes behind the two back walls: whoever looks past the house sees a garden. Not of felt, whose light depends on the edge of the picture
    /// and would show where tiles of the floor meet.
    /// </summary>
    static void Hedge(Sketch s)
    {
        // beyond is how far the bushes stand behind the plinth's middle line, step the distance
        // between them, both in cells.
        const float beyond = 2.7f, step = 2.5f;
        var feet = new List<Vector2>();
        for (float cy = -1; cy < 156 + beyond; cy += step) feet.Add(new(58 + beyond, cy));
        for (float cx = -1; cx < 58 + beyond; cx += step) feet.Add(new(cx, 157 + beyond));
        // Bushes farther back, with the larger sum of cx and cy, come first so that nearer ones
        // cover them. The index is taken before sorting, so a bush's seed belongs to its place in
        // the row and not to the drawing order.
        foreach (var (i, foot) in feet.Index().OrderByDescending(bush => bush.Item.X + bush.Item.Y)) Bush(s, Point(foot.X, foot.Y), i);
    }

    /// <summary>
    /// foot is a point of the picture, and the ball's centre lies .74r above it. The seed fixes
    /// size, green, leaves and blossoms.
    /// </summary>
    static void Bush(Sketch s, Vector2 foot, int seed)
    {
        // The margins hold the largest bush: with r = 66 its top is 1.74 * 66, about 115, above
        // the foot.
        if (s.Canvas.QuickReject(new SKRect(foot.X - 110, foot.Y - 150, foot.X + 110, foot.Y + 50))) return;
        var random = new Random(seed * 7 + 3);
        float r = Between(46, 66), x = foot.X + Between(-6, 6), y = foot.Y - r * .74f;
        var green = Mix(Hex("#9dc08c"), Hex("#b4cb92"), random.NextSingle());
        s.Fill(Oval(x + 12, foot.Y + 6, r * 1.02f, r * .42f), Plum, .24f, 8);
        s.Fill(Circle(x, y, r), Ink.Round(new(.36f, .28f), .86f, (0, green.Lit(.42f)), (.45f, green), (1, green.Shaded(.42f))));
        for (var i = 0; i < r * 1.5f; i++)
        {
            // The square root spreads the leaves evenly over the disc instead of crowding them in
            // the middle. light is the chance of a pale leaf: at the very top, b = -.93r, it is
            // above 1, at the very bottom below 0.
            float angle = Between(0, 360), far = r * .93f * MathF.Sqrt(random.NextSingle()), a = Cos(angle) * far, b = Sin(angle) * far, light = .5f - (a + 2 * b) / r * .3f;
            // Scale and turn are arguments, so they take their numbers from random before the
            // lambda takes its own. Reordering them changes every bush.
            s.At(x + a, y + b, Between(.7f, 1.1f), () => s.Fill("M-8 0q8 -8 16 0q-8 8 -16 0z", random.NextSingle() < light ? green.Lit(.5f) : green.Shaded(.3f), .42f), Between(-50, 50));
        }
        var petals = seed % 3 == 0 ? "#f8c9bd" : "#fffaf0";
        // One blossom for each 60 degrees with up to 40 of jitter, which keeps neighbours at least
        // 20 degrees apart.
        for (var i = 0; i < 6; i++)
        {
            float angle = i * 60 + Between(0, 40), far = r * Between(.2f, .74f);
            Furniture.Motifs.Single(s, Furniture.Motif.Blossoms, x + Cos(angle) * far, y + Sin(angle) * far, petals, .95f, Between(.42f, .6f));
        }

        float Between(float a, float b) => a + (b - a) * random.NextSingle();
    }

    /// <summary>The hall's window on the floor: six panes of light.</summary>
    static void Panes(Sketch s, string colour, float opacity)
    {
        // i is the column, and far is 0 for the lower row of panes and 1 for the upper.
        for (var i = 0; i < 3; i++)
            foreach (var (low, high, far) in new[] { (212f, 318f, 0), (330, 420, 1) })
            {
                // Panes are 2.8 wide with .45 between them. The upper row is paler by .14 and more
                // blurred, 3.4 instead of 2.2, since its light travels farther.
                float a = 3.6f + i * 3.25f, b = a + 2.8f;
                s.Fill(Round([Lit(a, low), Lit(b, low), Lit(b, high), Lit(a, high)], 4), colour, opacity - .14f * far, 2.2f + far * 1.2f);
            }

        // The farther up the pane, the farther into the room.
        static Vector2 Lit(float along, float z) => Point(40 - along - .030f * z, 68 - .066f * z);
    }

    /// <summary>The lowest part of each wall. It stays when the high walls are hidden, so that rooms keep an edge.</summary>
    static void WallFeet(Sketch s)
    {
        // Each wall: where it begins, its direction, its length, the openings in it.
        foreach (var (cx, cy, alongY, length, gaps, style) in new (float, float, bool, float, (float From, float To)[], WallStyle)[]
        {
            (57, 136, true, 20, [], WallStyle.Night), (32, 156, false, 25, [], WallStyle.Night), (26, 136, true, 20, [(7, 11)], WallStyle.Latte),
            (0, 156, false, 26, [], WallStyle.Latte),
            (57, 112, true, 21, [], WallStyle.Yuzu), (32, 133, false, 25, [], WallStyle.Yuzu), (26, 112, true, 21, [(6.5f, 10.5f)], WallStyle.Momo),
            (0, 133, false, 26, [], WallStyle.Momo),
            (57, 72, true, 36, [], WallStyle.Staff), (44, 108, false, 13, [], WallStyle.Staff), (40, 72, true, 36, [(15, 19)], WallStyle.LargeRoom),
            (0, 108, false, 40, [(28, 31)], WallStyle.LargeRoom),
            (57, 30, true, 38, [], WallStyle.Workshop), (44, 68, false, 13, [(4, 9)], WallStyle.Workshop), (40, 0, true, 68, [(22, 26), (45, 50)], WallStyle.Hall),
            (0, 68, false, 40, [(11, 16)], WallStyle.Hall),
            (57, 0, true, 26, [], WallStyle.Balcony), (44, 26, false, 13, [], WallStyle.Balcony)
        }) Foot(s, cx, cy, alongY, length, gaps, style);
    }

    /// <summary>
    /// Draws one wall's stubs between its openings. The gaps count from the wall's start and must
    /// be in rising order without overlap, as the loop only moves forward. Walls drawn later cover
    /// earlier ones, so WallFeet lists them from the back of the house to the front.
    /// </summary>
    static void Foot(Sketch s, float cx, float cy, bool alongY, float length, (float From, float To)[] gaps, WallStyle style)
    {
        float at = 0;
        // The added empty gap at the end makes the loop draw the last stretch too. Length 40 with
        // the gap 11 to 16 gives 0 to 11 and 16 to 40; no gaps give the whole wall.
        foreach (var (from, to) in gaps.Append((length, length)))
        {
            if (from > at) Part(at, from);
            at = to;
        }

        void Part(float from, float to)
        {
            // A wall is one cell thick, whichever way it runs.
            var (x, y, w, d) = alongY ? (cx, cy + from, 1, to - from) : (cx + from, cy, to - from, 1f);
            var box = Poly(Area(x, y, w, d)).TightBounds;
            if (s.Canvas.QuickReject(new SKRect(box.Left - 60, box.Top - 90, box.Right + 60, box.Bottom + 60))) return;
            // Shade on the floor in front of it.
            s.Line(alongY ? Segment(Point(x, y), Point(x, y + d)) : Segment(Point(x, y), Point(x + w, y)), Plum, 40, .24f, 14);
            // Blocks counts in the drawing's own directions, so the plan's rectangle is turned as
            // in Floors.Point: axes swapped and negated, starting from its far corner, with d and
            // w changing places.
            Blocks.Block(s, -y - d, -x - w, d, w, Stub, 0, style.Boards, style.Wood.Lit(.2f), 2, false, left: Boards, right: Boards);

            // Serves both visible sides: a joint every 46 units and a skirting 12 high along the
            // bottom.
            void Boards(float width, float height)
            {
                for (float u = 0; u < width; u += 46) s.Line($"M{u} 0V{height}", style.Boards.Shaded(.5f), 2.5f, .45f);
                s.Fill(Box(0, height - 12, width, 12), style.Wood.Shaded(.15f));
            }
        }
    }
}

/*
 * Paints the shop of the title picture in separate parts: the front with door and windows, the
 * curtain, the roof and the porch. TitlePictures puts each on its own layer, so they meet only
 * through shared coordinates, which are symmetric about x 540. Plank makes the woodwork of the
 * front, curtain and porch, and Window is used by Front alone. Within a method the order of calls
 * is the order of depth, with later strokes covering earlier ones.
 */
using static Hidamari.ContentPack.Art.Drawing.Palette;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>The shop seen from the street. Places are those of the whole title picture.</summary>
static class ShopFront
{
    const float Foot = 1190, Left = 112, Right = 968, Eaves = 742;
    /// <summary>
    /// The door's middle is 392 + 148 = 540. Curtain, porch and emblem have their places written as
    /// plain numbers that fit this opening, so they do not follow a change here.
    /// </summary>
    const float DoorX = 392, DoorWidth = 296, DoorTop = 812;

    /// <summary>A varnished plank seen from the front.</summary>
    static void Plank(Sketch s, float x, float y, float w, float h, SKColor colour, float radius = 8, int seed = 1, bool upright = false)
    {
        var shape = Box(x, y, w, h, radius);
        // The light edge is on the left of an upright plank and on top of a lying one, matching
        // the bright line drawn below.
        s.Fill(shape, upright ? Ink.Across((0, colour.Lit(.3f)), (.4f, colour), (1, colour.Shaded(.38f))) : Ink.Down((0, colour.Lit(.34f)), (.18f, colour.Lit(.08f)),
            (1, colour.Shaded(.3f))));
        // Grain and bright line are laid over the full rectangle; the clip keeps them out of the
        // rounded corners.
        s.Clip(shape, () =>
        {
            s.At(x, y, () => Wood.Grain(s, w, h, colour, seed, opacity: .24f, upright: upright));
            s.Line(upright ? $"M{x + 2} {y}v{h}" : $"M{x} {y + 2}h{w}", "#ffedd0", 4, .55f);
        });
    }

    public static void Front(Sketch s)
    {
        SKColor plaster = Hex("#f9ead0"), boards = Hex("#b4cbb4");
        // The wall is 856 wide and a board 52, so sixteen whole boards fit and a seventeenth takes
        // the last 24.
        const float width = Right - Left, panel = 150;
        s.Fill(Oval(570, Foot + 8, 500, 34), Plum, .4f, 14);
        s.Fill(Box(Left, Eaves - 20, width, Foot - Eaves + 20, 14), Ink.Along(default, new(.15f, 1), (0, plaster.Shaded(.16f)), (.3f, plaster), (1, plaster.Lit(.2f))));
        for (var x = Left; x < Right - 8; x += 52)
            s.Fill(Box(x + 1, Foot - panel, MathF.Min(52, Right - x) - 2, panel, 6),
                Ink.Along(default, new(1, .3f), (0, boards.Lit(.22f)), (.5f, boards), (1, boards.Shaded(.16f))));
        // The rail spans y 1026 to 1046 and hides the board tops at 1040. The windows come after
        // it because their sills reach down to 1036, over the rail.
        Plank(s, Left - 4, Foot - panel - 14, width + 8, 20, Chestnut, 8, 3);
        s.Fill(Box(Left, Foot - panel + 6, width, 12), Plum, .22f, 4);
        Window(s, 160, 842, 150, 160, 5);
        Window(s, 770, 842, 150, 160, 9);
        s.Fill(Box(DoorX, DoorTop, DoorWidth, Foot - DoorTop), Ink.Down((0, "#8f5f47"), (.5f, "#c98f62"), (1, "#e0ad78")));
        // The glow spans x 390 to 690 and begins at y 792, slightly past the opening on three
        // sides, hence the clip.
        s.Clip(Box(DoorX, DoorTop, DoorWidth, Foot - DoorTop), () => s.Fill(Oval(DoorX + DoorWidth / 2, DoorTop + 170, 150, 190), Ink.Glow("#ffe7ae", .95f)));
        Plank(s, DoorX - 22, DoorTop - 12, 26, Foot - DoorTop + 12, Chestnut, 6, 7, true);
        Plank(s, DoorX + DoorWidth - 4, DoorTop - 12, 26, Foot - DoorTop + 12, Chestnut, 6, 8, true);
        // The lintel ends at y 806 and the posts begin at 800, so it is laid last to cover their
        // upper ends.
        Plank(s, DoorX - 40, DoorTop - 38, DoorWidth + 80, 32, Chestnut, 12, 6);
        foreach (var x in new[] { Left - 10, Right - 20 }) Plank(s, x, Eaves - 10, 30, Foot - Eaves + 10, Chestnut, 8, 11, true);
        // Shade under the eaves.
        s.Fill(Box(Left - 10, Eaves - 20, width + 20, 76), Plum, .34f, 15);
    }

    static void Window(Sketch s, float x, float y, float w, float h, int seed)
    {
        s.Fill(Box(x - 14, y - 10, w + 34, h + 40, 20), Plum, .28f, 8);
        Plank(s, x - 18, y - 18, w + 36, h + 36, Chestnut, 18, seed);
        s.Clip(Box(x, y, w, h, 9), () =>
        {
            s.Fill(Box(x, y, w, h), Ink.Down((0, "#ffd78c"), (1, "#ffeec4")));
            s.Fill(Oval(x + w / 2, y + 20, w * .6f, h * .6f), "#fff6d6", .8f, 18);
            // Shelf with bowls, seen through the glass.
            s.Fill(Box(x, y + h * .5f, w, 9), "#b87f56");
            // For a pane 150 wide the bowls stand at 21, 57, 93 and 129, each 30 wide. They start
            // 18 above the shelf and are 18 deep, so their bottoms rest on it.
            foreach (var (i, c) in new[] { CoralCloth, SkyCloth, MustardCloth, SageCloth }.Index())
                s.Fill($"M{x + w * (.14f + .24f * i) - 15} {y + h * .5f - 18}h30c0 12 -8 18 -15 18s-15 -6 -15 -18z",
                    Ink.Along(default, new(1, .4f), (0, c.Lit(.25f)), (1, c.Shaded(.25f))));
            s.Fill($"M{x} {y + h}L{x + w * .5f} {y}h{w * .22f}L{x + w * .22f} {y + h}Z", SKColors.White, .3f);
            s.Fill(Box(x, y, w, 16), Plum, .3f, 7);
        });
        // The bars come after the clipped view, since they lie in front of the glass. At x 160 and
        // width 150 they are centred on 210 and 260, the thirds.
        for (var i = 1; i < 3; i++) Plank(s, MathF.Round(x + w * i / 3 - 5), y, 10, h, Chestnut, 2, 2, true);
        Plank(s, x - 30, y + h + 12, w + 60, 22, Oak, 10, seed + 3);
    }

    public static void Curtain(Sketch s)
    {
        const float x = 396, width = 288, y = 806, w = width / 4;
        // Joining the four strips gives the cloth one shadow instead of four that would darken
        // each other.
        Morning.Piece(s, Union([.. Enumerable.Range(0, 4).Select(i => Strip(x + i * w, i % 2))]), Hex("#8fabd6"), 26, .4f);
        for (var i = 1; i < 4; i++) s.Line($"M{x + i * w} {y + 18}V{y + 150}", SkyCloth.Shaded(.7f), 4, .4f, 1.5f);
        s.At(540, y + 76, 1.7f, () => Signs.Emblem(s, "#fff8ea"));
        // The rod covers y 794 to 811 and therefore the curtain's upper edge at 806.
        Plank(s, x - 26, y - 12, width + 52, 17, Oak, 8.5f, 4);

        static SKPath Strip(float a, int odd) => Round([V(a + 1, y), V(a + w - 1, y), V(a + w - 1 + odd * 2, y + 90), V(a + w - 5, y + 152), V(a + w / 2, y + 157),
            V(a + 5, y + 152), V(a + 1 - odd, y + 90)], 9);
    }

    /// <summary>Rows of round felt shingles, the front edge last.</summary>
    public static void Roof(Sketch s)
    {
        var colour = Hex("#84aea2");
        s.Fill(Round([V(210, 540), V(870, 540), V(1046, 760), V(34, 760)], 30), colour.Shaded(.5f));
        // Painting starts with the lowest row, at y 762, and climbs to about 589, so each row
        // hangs over the top of the one below it.
        for (var row = 5; row >= 0; row--)
        {
            float t = (row + 1) / 6f, y = 560 + 202 * MathF.Pow(t, 1.08f), left = 200 - 166 * t, right = 880 + 166 * t, w = (right - left) / 13, high = 50 + 6 * t;
            var shingles = new List<(SKPath, SKColor)>();
            for (var i = 0; i < 13 + row % 2; i++)
            {
                // Odd rows are shifted by half a shingle and have fourteen; clamping to the roof's
                // sides leaves a half one at either end.
                float a = MathF.Max(left + (i - row % 2 * .5f) * w, left), b = MathF.Min(left + (i + 1 - row % 2 * .5f) * w, right), m = (b - a) / 2;
                if (b - a < 8) continue;
                // Seeds come from the shingle's place, so its tone does not depend on how many
                // were drawn before it.
                var tone = Mix(Mix(colour, Hex("#6f9c94"), new Random(i * 9 + row * 31).NextSingle() * .5f), Hex("#b9d3b8"),
                    new Random(i * 5 + row * 17).NextSingle() * .38f);
                // The curve's lowest point is .065 of m above y, not at y: the control points lie
                // below the edge, but the curve doesn't reach them.
                shingles.Add((((Outline)$"M{a + .8f} {y - high}H{b - .8f}V{y - m * .62f}C{b - .8f} {y + m * .12f} {a + .8f} {y + m * .12f} {a + .8f} {y - m * .62f}Z").Path, tone));
            }
            var all = Union([.. shingles.Select(x => x.Item1)]);
            s.Shadow(all, 3, 10, 5, .36f);
            s.Felt(all, colour, 17, cloth => { foreach (var (shape, tone) in shingles) cloth.Fill(shape,
                Ink.Down((0, tone.Shaded(.4f)), (.5f, tone), (1, tone.Lit(.12f)))); });
        }
        s.Trim(Round([V(192, 530), V(888, 530), V(1066, 800), V(14, 800)], 6));
        foreach (var (a, b) in new[] { (V(186, 544), V(36, 768)), (V(894, 544), V(1044, 768)) })
        {
            var board = Tube([a, (a + b) / 2, b], [13, 14, 15]);
            s.Shadow(board, 5, 9, 6, .32f);
            s.Fill(board, Ink.Along(default, new(1, .6f), (0, Chestnut.Lit(.25f)), (1, Chestnut.Shaded(.3f))));
            s.Line(Segment(a - V(3, 4), b - V(3, 4)), "#ffe6c4", 3.5f, .5f);
        }
    }

    public static void Porch(Sketch s)
    {
        s.Fill(Box(330, Foot + 14, 440, 44, 18), Plum, .4f, 9);
        // The step is 376 wide at the back and 424 in front, which makes it look flat; the plank
        // then covers its last 4 px.
        s.Fill(Round([V(352, Foot - 12), V(728, Foot - 12), V(752, Foot + 26), V(328, Foot + 26)], 10), Ink.Down((0, "#e2b27c"), (1, "#f0c894")));
        Plank(s, 326, Foot + 22, 428, 24, Chestnut, 9, 12);
    }
}

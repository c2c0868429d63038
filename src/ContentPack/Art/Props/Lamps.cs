/*
 * Paints two paper lamps: Lantern hangs from a cord and is drawn in plain picture coordinates,
 * FloorLamp stands in the room's cells and is stacked from Blocks. Both lay their glow down first,
 * so the lamp covers its middle and the light shows around it.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Props;

static class Lamps
{
    /// <summary>Round paper lantern; x, y is its middle, the cord runs up.</summary>
    public static void Lantern(Sketch s, float x, float y, float size = 1, SKColor? paper = null, float cord = 80, bool mark = true, float glow = .5f)
    {
        var colour = paper ?? Hex("#ee9c86");
        float w = 40 * size, h = 50 * size;
        // The cord is not scaled by size: a caller gives its real length, and zero or less leaves
        // it out.
        if (cord > 0) s.Line($"M{x} {y - h - cord}V{y - h}", "#6f4a3c", 3);
        if (glow > 0) s.Fill(Oval(x, y, w * 2.3f, h * 1.9f), Ink.Glow("#ffdf9e", glow));
        var body = Spline([V(x - w * .5f, y - h), V(x + w * .5f, y - h), V(x + w * .93f, y - h * .55f), V(x + w, y), V(x + w * .93f, y + h * .55f),
            V(x + w * .5f, y + h), V(x - w * .5f, y + h), V(x - w * .93f, y + h * .55f), V(x - w, y), V(x - w * .93f, y - h * .55f)]);
        s.Fill(body, Ink.Round(new(.42f, .45f), .62f, (0, "#fff0c4"), (.45f, colour.Lit(.45f)), (1, colour)));
        // The ribs run the full width and rely on the clip to end at the curved sides. Their
        // control point is 8 lower, so at size 1 they sag by 4 in the middle.
        s.Clip(body, () =>
        {
            for (var i = -3; i < 4; i++)
                s.Line($"M{x - w} {y + i * h * .27f}Q{x} {y + i * h * .27f + 8 * size} {x + w} {y + i * h * .27f}", colour.Shaded(.4f), 1.8f * size, .4f);
            s.Fill(Oval(x + w * .75f, y + h * .3f, w * .5f, h), colour.Shaded(.5f), .35f, 7);
        });
        foreach (var q in new[] { -h, h }) s.Fill(Box(x - w * .55f, y + q - 5 * size, w * 1.1f, 10 * size, 4 * size), Ink.Across((0, "#a8714f"), (1, "#6b4535")));
        if (mark) s.At(x, y + 2, size, () => Signs.Emblem(s, "#8c4a40", .65f));
        s.Line($"M{x} {y + h + 4}v{14 * size}", Palette.CoralCloth, 5 * size);
    }

    /// <summary>Paper lamp that stands on the floor, 3.3 cells wide; a, b is its middle.</summary>
    public static void FloorLamp(Sketch s, float a, float b, float z = 0, float height = 132, SKColor? wood = null)
    {
        var frame = wood ?? Palette.Chestnut;
        var foot = Cell(a, b, z);
        s.Fill(Oval(foot.X, foot.Y - 74, 150, 130), Ink.Glow("#ffdf9e", .65f));
        Blocks.FloorShadow(s, a - 1.65f, b - 1.65f, 3.3f, 3.3f, 40);
        // Three blocks from the floor up, each starting where the last one ends: 12, the height,
        // then 10, which makes 154 by default. Blocks are placed by a corner, so half their width
        // is taken off a and b; base and cap stick out by .25 and .3 cells.
        Blocks.Block(s, a - 1.9f, b - 1.9f, 3.8f, 3.8f, 12, z, frame, corner: 4);
        Blocks.Block(s, a - 1.65f, b - 1.65f, 3.3f, 3.3f, height, z + 12, Hex("#a8714f"), Hex("#c58d5f").Lit(.2f), 6, left: Paper, right: Paper);
        Blocks.Block(s, a - 1.95f, b - 1.95f, 3.9f, 3.9f, 10, z + height + 12, frame, corner: 4);

        // Called by Block for the left and right face with that face's size, already clipped to it
        // and after the wood grain. The margin of 9 leaves the wood visible as a frame.
        void Paper(float w, float h)
        {
            s.Fill(Box(9, 9, w - 18, h - 18, 4), Ink.Round(new(.5f, .6f), .75f, (0, "#fffbe4"), (.5f, "#ffe9ac"), (1, "#f3c070")));
            s.Line($"M{w / 2} 9V{h - 9}M9 {h * .36f}H{w - 9}M9 {h * .65f}H{w - 9}", frame.Shaded(.15f), 4.5f);
        }
    }
}

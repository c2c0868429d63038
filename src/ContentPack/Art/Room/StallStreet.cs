/*
 * Paints a canal street as three layers: the ground with all that stands on it, the evening shade,
 * and the glow of the lamps. Whole gives them the same frame at different resolutions, so they
 * cover each other exactly. Floors.Point turns cells into drawing positions; cx rises from the
 * water, below 0, to the houses at 34. Draw places the lamps from the same tables that Lights
 * reads for Shade and Glow, so a lamp moved in a table takes its light along.
 */
using Hidamari.ContentPack.Art.MiniGames;
using Hidamari.Game.Field;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>The street by the canal where the first stall stands, in the evening. Cells are those of the stall's floor plan.</summary>
public sealed class StallStreet : IPictures
{
    /// <summary>
    /// BehindAwning is 14.32, the left window of the house that starts at 10. Lights compares it
    /// exactly, so it must be built from that same start and the same .27 of the width.
    /// </summary>
    const float Houses = 34, Square = 28, Walk = 6, Quay = 0, FarEnd = 40, HouseWidth = 16, HouseHeight = 400, BehindAwning = 10 + HouseWidth * .27f;

    static readonly float[] LampPosts = [-10, 8, 32, 52];
    /// <summary>
    /// Each X is below 0, which keeps the lamps on the water.
    /// </summary>
    static readonly (float X, float Y)[] PaperLamps = [(-7, 30), (-6.5f, 9), (-10, -1.5f), (-5, -10), (-16, 24), (-14, 40), (-5, 46), (-18, 12)];
    /// <summary>
    /// Starts are 16 apart, equal to HouseWidth, so the fronts join without gaps.
    /// </summary>
    static readonly (float From, string Wall, string Boards, SKColor Roof)[] Neighbours =
    [
        (-22, "#f3dcc8", "#b4cbb4", Palette.MustardCloth), (-6, "#f6e6cb", "#b7c6d6", Palette.SkyCloth), (10, "#f3d9c4", "#a9c2ac", Palette.CoralCloth),
        (26, "#f6e6cb", "#b4cbb4", Palette.SkyCloth), (42, "#f3dcc8", "#b7c6d6", Palette.SageCloth),
        (58, "#f6e6cb", "#b4cbb4", Palette.CoralCloth)
    ];

    /// <summary>
    /// Only the ground is graded. The two light layers hold soft shapes, so 6 pixels per unit are
    /// enough for them.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
        [Whole(FieldPictures.StallGround, 36, Draw, true), Whole(FieldPictures.StallShade, 6, Shade, false), Whole(FieldPictures.StallGlow, 6, Glow, false)];

    static Picture Whole(string path, float pixelsPerUnit, Action<Sketch> draw, bool graded)
    {
        var (middle, size) = (FieldPictures.StallMiddle * 48, FieldPictures.StallSize * 48);
        return new(path, () =>
        {
            // A unit is 48 px, so 36 pixels per unit become a scale of .75. Y is negated because
            // it points up in the field and down in the sketch.
            var picture = Sketch.Scene(middle.X - size.X / 2, -middle.Y - size.Y / 2, size.X, size.Y, pixelsPerUnit / 48, draw);
            return graded ? picture.Graded() : picture;
        }) { PixelsPerUnit = pixelsPerUnit };
    }

    /// <summary>
    /// Order is depth: the quay wall covers the near edge of the water, the kerbs cover the seams
    /// between pavings, and lamp posts come after the houses they may overlap.
    /// </summary>
    static void Draw(Sketch s)
    {
        Floors.Ground(s, -80, -80, 200, 260, Ink.Down((0, "#aebfd6"), (1, "#c3cfe2")));
        Water(s);
        Wall(s);
        Floors.Paving(s, Square, -60, Houses - Square, 180, Hex("#f4e9d6"), Hex("#ecdcc2"), 2);
        Floors.Paving(s, Walk, -60, Square - Walk, 180, Hex("#e2dce2"), Hex("#d8d2dc"), 2.75f);
        Floors.Paving(s, Quay, -60, Walk - Quay, 180, Hex("#f4e9d6"), Hex("#ecdcc2"), 2);
        foreach (var cx in new[] { Square, Walk })
        {
            var kerb = Along(cx);
            s.Line(Moved(kerb, 0, 6), Plum, 15, .2f, 5);
            s.Line(kerb, "#b9ccb4", 11);
            s.Line(Moved(kerb, 0, -3), "#e6efda", 4);
        }
        s.Line(Along(Quay), "#fbf3e2", 9);
        // Houses stand behind the upper walk.
        s.At(Floors.Point(Houses, FarEnd), 1, () =>
        {
            foreach (var (from, wall, boards, roof) in Neighbours) RunStreet.House(s, from, HouseWidth, Hex(wall), Hex(boards), roof, HouseHeight);
        });
        foreach (var cy in LampPosts) LampPost(s, Floors.Point(2.4f, cy));
        // The water lies 40 below the street; the quay wall goes down to 46, so it meets the
        // surface without a gap.
        foreach (var (cx, cy) in PaperLamps) Floating(s, Floors.Point(cx, cy, -40));
    }

    static SKPath Along(float cx) => Segment(Floors.Point(cx, -60), Floors.Point(cx, 120));

    static void Wall(Sketch s) =>
        s.Fill(Poly([Floors.Point(Quay, -60), Floors.Point(Quay, 120), Floors.Point(Quay, 120, -46), Floors.Point(Quay, -60, -46)]), "#a89aae");

    static void Water(Sketch s)
    {
        var random = new Random(8);
        for (var i = 0; i < 130; i++)
        {
            // Strokes run along the canal, 1.2 to 4.4 cells long, and start at -2 to stay off the
            // quay wall.
            float x = -2 - 44 * random.NextSingle(), y = -40 + 130 * random.NextSingle(), l = 1.2f + 3.2f * random.NextSingle();
            s.Line(Segment(Floors.Point(x, y, -40), Floors.Point(x, y + l, -40)), SKColors.White, 2.5f + 2.5f * random.NextSingle(), .3f + .4f * random.NextSingle());
        }
    }

    static void LampPost(Sketch s, Vector2 foot)
    {
        Blocks.SoftShadow(s, foot.X + 8, foot.Y + 2, 26, 12, .35f, 5);
        var wood = Ink.Across((0, "#d09a6c"), (1, "#7d4c37"));
        s.Fill(Box(foot.X - 7, foot.Y - 250, 14, 250, 6), wood);
        s.Line($"M{foot.X} {foot.Y - 246}h52", "#a06a46", 11);
        // Lights repeats this offset of 48 and -176; change both together.
        Lamps.Lantern(s, foot.X + 48, foot.Y - 176, .74f, Hex("#f3dca8"), 26);
    }

    /// <summary>Paper lamp that drifts on the water.</summary>
    static void Floating(Sketch s, Vector2 at)
    {
        // Ripples are half as high as wide, a circle seen at the slant of the street.
        foreach (var r in new[] { 76, 50 }) s.Line(Oval(at.X, at.Y, r, r * .5f), "#fff3cf", 3, .55f);
        s.At(at.X, at.Y, .62f, () => Lamps.FloorLamp(s, 0, 0, 0, 100));
    }

    /// <summary>Everything that shines, and how large its light is.</summary>
    static IEnumerable<(Vector2 At, float Reach)> Lights()
    {
        foreach (var cy in LampPosts) yield return (Floors.Point(2.4f, cy) + V(48, -176), 130);
        foreach (var (cx, cy) in PaperLamps) yield return (Floors.Point(cx, cy, -40) - V(0, 40), 110);
        // The two lanterns under the awning of the stall.
        foreach (var a in new[] { .2f, 14.8f }) yield return (Floors.Point(29, 28) + Iso.Cell(a, 6, 308), 110);
        // Windows sit at .27 and .73 of each front: for the house at -22 that is -17.68 and
        // -10.32. The one behind the awning gives no light.
        foreach (var house in Neighbours)
            foreach (var a in new[] { .27f, .73f }.Select(window => house.From + HouseWidth * window))
                if (a != BehindAwning) yield return (Floors.Point(Houses, FarEnd) + Iso.Cell(a, 0, HouseHeight - 142), 80);
    }

    /// <summary>Paler than the night in the house, since the lamps have just been lit.</summary>
    static void Shade(Sketch s)
    {
        // The even shade goes first, and the pools are then laid into it. It is far larger than
        // the picture, so no corner stays bright.
        s.Fill(Box(-9000, -9000, 18000, 18000), "#a297d6");
        var stall = Floors.Point(22, 20);
        s.Fill(Oval(stall.X, stall.Y - 130, 860, 760), FieldLight.Pool("#ffe8c8", 1));
        foreach (var cy in LampPosts)
        {
            var foot = Floors.Point(2.4f, cy);
            s.Fill(Oval(foot.X + 48, foot.Y - 90, 240, 250), FieldLight.Pool("#ffd6a0", .9f));
        }
        // Wider than the glow and a little lower: a reach of 130 gives 195 by 156 here, but a
        // circle of 130 in Glow.
        foreach (var (at, reach) in Lights()) s.Fill(Oval(at.X, at.Y + 10, reach * 1.5f, reach * 1.2f), FieldLight.Pool("#ffe0b4", .95f));
    }

    static void Glow(Sketch s)
    {
        foreach (var (at, reach) in Lights()) s.Fill(Circle(at.X, at.Y, reach), FieldLight.Pool("#ffb86a", .38f));
    }
}

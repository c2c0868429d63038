/*
 * Builds the sprites of the delivery run twice, once by day and once for the evening. Both sets
 * use the same sprite names and are told apart by their atlas alone. Within a set, `Part` makes
 * the long pieces of street that follow each other, and `Thing` the single objects that stand on
 * them. Both hand over a pivot counted from the bottom, though the drawings count y downwards, so
 * box and pivot have to be changed together.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.Game.MiniGames;
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>The market street by day (1) and on festival evenings (2).</summary>
public sealed class RunTilesets : IPictures
{
    const float PixelsPerUnit = 48;
    const int Bear = 900000002;

    public IEnumerable<Picture> Pictures => new[] { false, true }.SelectMany(Tileset);

    static IEnumerable<Picture> Tileset(bool evening)
    {
        // `evening` decides the atlas and the colours of the ground; houses, stalls and objects
        // are painted alike in both sets.
        var atlas = $"CatRun/Tilesets/catrun_tileset_{(evening ? 2 : 1)}";
        return
        [
            Part(0, s => { House(s, "#f6e6cb", "#b4cbb4", Palette.SkyCloth); RunStreet.Stall(s, 3, 10, Palette.CoralCloth, "#ef9a4c", "#e2705f", "#a9c46b"); Pots(s, 21.4f, 4, 12); }),
            Part(1, s =>
            {
                // Later drawings cover earlier ones, so the house at the back edge comes before
                // the stall in front of it.
                House(s, "#f3d9c4", "#a9c2ac", Palette.CoralCloth);
                RunStreet.Stall(s, 2.5f, 11, Palette.SkyCloth, "#f2c25a", "#b58fc7", "#e2705f", "#8fbf74");
                Pots(s, 21.4f, 9);
                // Here the road has something in the way, so two of them never follow each other closely.
                Boats.Draw(s, 3, 28, Bear);
            }),
            Part(2, s =>
            {
                House(s, "#f6e6cb", "#b7c6d6", Palette.SageCloth);
                // The stall takes 3.4 to 11.4 along the street, so pots at 1.5 and 13.6 stand free
                // on either side.
                Pots(s, 4, 1.5f, 13.6f);
                RunStreet.Stall(s, 3.4f, 8, Palette.MustardCloth, "#e2705f", "#f2c25a", "#8fbf74");
            }),
            Thing(RunSprites.Crates, 124, 130, 70, s => At(s, 2.9f, () => Workshop.Crates(s, new(2.9f, 2.9f, 60, 1, Look.Plain)))),
            Thing(RunSprites.Puddle, 130, 70, 70, Puddle),
            Thing(RunSprites.Barrels, 80, 100, 60, s => { foreach (var (x, y) in new[] { (-26, -12), (24, -6), (0, 16) }) Barrel(s, x, y); }),
            Thing(RunSprites.Cart, 170, 190, 110, s => At(s, 6, () => s.At(0, 20, .72f, () => Street.Cart(s, new(7, 4, 97, 1, Look.Plain))))),
            Thing(RunSprites.Flowers, 70, 150, 40, s => Greenery.PottedPlant(s, 0, 8, .7f, Palette.SkyCloth, seed: 7)),
            Thing(RunSprites.Coin, 34, 34, 36, s => Marks.Coin(s, 0, 0, 28))
        ];

        Picture Part(int index, Action<Sketch> buildings)
        {
            // From the roofs to the water, as far as two parts overlap.
            var start = Cell(0, RunStreet.Line);
            // The corners that reach farthest set the box: the water at b 40 on the left and
            // below, the roof's ridge near b -5 on the right. The extra .6 leaves room for the
            // roof, which hangs over the end by up to .4.
            float left = Cell(0, 40).X, top = -560, right = Cell(RunSprites.PartLength + .6f, -5).X, bottom = Cell(RunSprites.PartLength, 40).Y + 40;
            return new(RunSprites.Parts[index], () => Sketch.Picture(left, top, right - left, bottom - top, 1, s =>
            {
                // The ground is .1 cells longer than the part, so that the next one overlaps it
                // and no gap shows at the joint.
                RunStreet.Ground(s, 0, RunSprites.PartLength + .1f, evening);
                buildings(s);
            }).Graded())
            {
                // Holds the part at its beginning in the middle of the road. Parts set
                // `PartLength` cells apart along the street therefore join up.
                Atlas = atlas, PixelsPerUnit = PixelsPerUnit, Pivot = new((start.X - left) / (right - left), (bottom - start.Y) / (bottom - top))
            };
        }

        // The house fills the part from end to end, so the houses of neighbouring parts stand wall
        // to wall.
        void House(Sketch s, string wall, string boards, SKColor roof) => RunStreet.House(s, 0, RunSprites.PartLength, Hex(wall), Hex(boards), roof);

        // The drawing's origin becomes the pivot: crates with 130 above and 70 below get 70 / 200
        // = .35 from the bottom. Things are rendered 1.3 times finer, and 48 * 1.3 = 62.4 pixels
        // per unit brings them back to the scale of the street.
        Picture Thing(string name, float side, float above, float below, Action<Sketch> draw) =>
            new(name, () => Sketch.Fine(-side, -above, 2 * side, above + below, 1.3f, draw).Graded())
            {
                Atlas = atlas, PixelsPerUnit = PixelsPerUnit * 1.3f, Pivot = new(.5f, below / (above + below))
            };
    }

    /// <summary>Puts the middle of something square at the origin.</summary>
    static void At(Sketch s, float cells, Action draw) => s.At(-Cell(cells / 2, cells / 2), 1, draw);

    /// <param name="b">How far across the street they stand.</param>
    static void Pots(Sketch s, float b, params ReadOnlySpan<float> places)
    {
        foreach (var a in places)
        {
            // Colour and shape follow from the place, so a pot looks the same each time: a = 4 and
            // b = 21.4 give 25 % 3 = 1, hence the second colour and seed 5.
            var (foot, kind) = (Cell(a, b), (int)(a + b) % 3);
            Greenery.PottedPlant(s, foot.X, foot.Y, .85f, Hex(kind switch { 0 => "#e8a58f", 1 => "#9db4d6", _ => "#ecc272" }), seed: 3 + kind * 2);
        }
    }

    static void Barrel(Sketch s, float x, float y)
    {
        Blocks.SoftShadow(s, x + 8, y + 5, 30, 16, .4f, 5);
        Blocks.Cylinder(s, x, y, 25, 56, Hex("#c48a5a"), Hex("#e3b47e"));
        // The hoops are the front halves of ellipses, as wide as the barrel, at 12 and 42 above
        // its foot.
        foreach (var z in new[] { 12, 42 }) s.Line($"M{x - 25} {y - z}A25 14.4 0 0 0 {x + 25} {y - z}", "#8f98ad", 5);
    }

    internal static void Puddle(Sketch s)
    {
        // The points are fractions of an area of 5.4 x 4 cells, moved so that its middle is the
        // origin: (0, .4) becomes (-2.7, -.4).
        var shape = Spline(new[] { (0, .4f), (.15f, .06f), (.45f, .12f), (.7f, -.04f), (1, .28f), (.94f, .66f), (.72f, .94f), (.44f, .84f), (.16f, 1),
            (-.02f, .74f) }.Select(p => Cell(p.Item1 * 5.4f - 2.7f, p.Item2 * 4 - 2)));
        // Painted first and 3 higher, so only a narrow dark edge stays visible above the water.
        s.Fill(Moved(shape, 0, -3), "#8d8ca8", .55f);
        s.Fill(shape, Ink.Along(default, new(1, 1), (0, "#8fc3da"), (1, "#cdeaf0")));
        // The outline is moved right and down and clipped to the puddle, so it shades the upper
        // left inside the rim, while its lower right part falls outside.
        s.Clip(shape, () => s.Line(Moved(shape, 2, 4), "#5f93b0", 8, .5f, 3));
        foreach (var (a, b, l) in new[] { (-1.7f, -.4f, 1.6f), (.3f, -.4f, .4f), (0, .64f, 1.4f) }) s.Line(Segment(Cell(a, b), Cell(a + l, b)), SKColors.White, 5, .85f);
    }
}

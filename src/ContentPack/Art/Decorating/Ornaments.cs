/*
 * Draws decorations that stand on a room's floor, each painted onto a Sketch from a Piece that
 * gives its size, colours and motif. Except for FloorLamp, the public methods that take a Piece go
 * through Standing, so their numbers count from the middle of the piece's floor, with negative y
 * upwards. Later shapes cover earlier ones, so the order of statements is part of the picture.
 * Where chance is used its seed is fixed, and a piece looks the same each time it is drawn.
 */
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Furniture;
using static Hidamari.ContentPack.Art.Drawing.Iso;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Decorating;

/// <summary>Things that stand in corners of their own.</summary>
static partial class Ornaments
{
    /// <summary>Draws with the middle of the piece's floor as the origin.</summary>
    static void Standing(Sketch s, Piece p, float size, Action draw) => s.At(Cell(p.Width / 2, p.Depth / 2), size, draw);

    public static void Plant(Sketch s, Piece p) => Standing(s, p, .95f, () => Greenery.PottedPlant(s, 0, 8, 1, p.Look.Cloth, seed: 3));
    public static void BroadPlant(Sketch s, Piece p) => Standing(s, p, 1, () => Greenery.PottedPlant(s, 0, 8, 1.05f, p.Look.Cloth, Hex("#7fb092"), 8, 1.12f));
    /// <summary>
    /// Shares PottedTree with the lantern tree, the cherry tree and the pine; only the scale, the
    /// colours and the lanterns tell them apart.
    /// </summary>
    public static void Bonsai(Sketch s, Piece p) => Standing(s, p, .62f, () => Greenery.PottedTree(s, Hex("#efb9b4"), Palette.SageCloth, Hex("#f7cfca")));
    public static void LanternTree(Sketch s, Piece p) => Standing(s, p, .74f, () => Greenery.PottedTree(s, lanterns: true));
    public static void CherryTree(Sketch s, Piece p) => Standing(s, p, .8f, () => Greenery.PottedTree(s, Hex("#f3b6bb"), Hex("#c9a3c4"), Hex("#ffe3e2")));
    public static void Pine(Sketch s, Piece p) => Standing(s, p, .62f, () =>
    {
        Greenery.PottedTree(s, Hex("#8fb39a"), Hex("#9db4d6"));
        // Pale caps go on after the tree so that they lie on its crown. Their places are in the
        // tree's units before scaling: the top one at -354 ends about 219 above the floor at .62.
        // They are set by hand and must move if the tree's shape changes.
        foreach (var (x, y, w) in new[] { (-62, -304, 44), (66, -318, 46), (-122, -240, 38), (130, -262, 38), (4, -354, 52) })
            s.Felt(Oval(x, y, w, 13), Hex("#fbfbff"), 12);
    });

    /// <summary>
    /// Goes without Standing because the lamp takes its place on the floor as arguments; moving the
    /// origin as well would shift it twice.
    /// </summary>
    public static void FloorLamp(Sketch s, Piece p) => Lamps.FloorLamp(s, p.Width / 2, p.Depth / 2, 0, 84, p.Look.Wood);

    /// <summary>Pot of yellow field flowers.</summary>
    public static void FlowerPot(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        Blocks.SoftShadow(s, 12, 4, 46, 22, .38f, 7);
        Blocks.Cylinder(s, 0, 6, 30, 46, p.Look.Cloth, taper: 1.25f);
        s.Fill(Oval(0, -40, 33, 18), "#6b4a3e");
        // Stems and blossoms share this sequence, eleven numbers to a stem, so one more call
        // inside the loop changes the flowers that follow.
        var random = new Random(5);
        for (var i = 0; i < 15; i++)
        {
            // Fifteen stems run from x = -44 to about 44, with tips between 108 and 154 above the
            // floor.
            float x = -44 + i * 6.3f, tall = 64 + 46 * random.NextSingle();
            // The foot stands at .45 of the tip's x, at most 20 from the middle, which keeps it
            // inside the soil's radius of 33 while the tips fan out.
            s.Line($"M{x * .45f} -42Q{x * .6f} {-42 - tall * .5f} {x} {-44 - tall}", "#8fb36f", 4.4f);
            for (var k = 0; k < 5; k++)
                s.Fill(Circle(x - 8 + 16 * random.NextSingle(), -44 - tall + 14 * random.NextSingle() - 4, 6.4f), k % 2 == 0 ? "#ffd968" : "#f4be48");
        }
    });

    /// <summary>Cut bamboo with a light inside.</summary>
    public static void BambooLight(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        Blocks.SoftShadow(s, 12, 4, 50, 24, .38f, 7);
        // The glow comes before the canes so that it shines from behind them.
        s.Fill(Oval(0, -80, 110, 110), Ink.Glow("#ffdf9e", .6f));
        // Listed by rising y, so the short cane in front is painted last and overlaps the other
        // two.
        foreach (var (x, y, h) in new[] { (-20, -8, 132), (22, -4, 104), (0, 10, 78) })
        {
            var green = Hex("#a9c98a");
            Blocks.Cylinder(s, x, y, 19, h, green, Hex("#fff0c0"));
            // Joints sit 32 apart and stop 10 below the cut: a cane of 132 gets four, 104 three
            // and 78 two. The arc's width of 38 is twice the radius of 19, so change both
            // together.
            for (float z = 24; z < h - 10; z += 32) s.Line($"M{x - 19} {y - z}q19 12 38 0", green.Shaded(.55f), 3, .6f);
            // The column is i % 3 and the height grows with i, so the five dots climb in slanting
            // rows: 0, 9, 18, then 0 and 9 again.
            for (var i = 0; i < 5; i++) s.Fill(Circle(x - 10 + i % 3 * 9, y - h * .45f - i * 9, 3.6f), "#fff6cf");
            s.Fill(Oval(x, y - h, 13, 7), Ink.Round(new(.5f), .5f, (0, "#fffbe4"), (1, "#ffcf6b")));
        }
    });

    /// <summary>Bamboo with paper wishes, for the star festival.</summary>
    public static void WishBamboo(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        string[] papers = ["#f0a08f", "#f4cd7a", "#a9c9e6", "#c3b4dd", "#a9cfa9"];
        Blocks.SoftShadow(s, 12, 4, 44, 22, .38f, 7);
        Blocks.Cylinder(s, 0, 6, 26, 36, Hex("#9db4d6"), taper: 1.2f);
        var random = new Random(3);
        foreach (var (lean, tall) in new[] { (-34f, 170f), (6, 206), (44, 160) })
        {
            // Foot, middle and tip of a stem. The foot is at the pot's top, 6 - 36 = -30; the
            // tallest stem ends at (6, -236). Tube gets one width for each point.
            Vector2[] stem = [V(lean * .1f, -30), V(lean * .5f, -30 - tall * .5f), V(lean, -30 - tall)];
            s.Fill(Tube(stem, [5, 4.4f, 2.4f]), "#8fb36f");
            for (var i = 0; i < 9; i++)
            {
                // Lerp does not clamp, and the amount runs from -.25 to .75. The first two leaves
                // therefore fall below the middle point, the third right on it, and the last
                // quarter of the stem stays bare.
                var at = Vector2.Lerp(stem[1], stem[2], i / 8f - .25f);
                // The leaf is drawn pointing right from its stalk. Even ones keep to that side
                // with 10 to 49 degrees, odd ones swing over to the left with 130 to 169.
                s.At(at, 1, () => s.Felt("M0 0Q12 -13 34 -8Q18 6 0 0Z", Hex(i % 2 == 0 ? "#a5c98a" : "#8fb97c"), 8),
                    i % 2 == 0 ? random.Next(10, 50) : random.Next(130, 170));
            }
        }
        for (var i = 0; i < 8; i++)
        {
            // The remainder scatters the heights without chance: i = 0 to 4 adds 0, 37, 74, 21 and
            // 58, so papers hang between -186 and -107.
            float x = -58 + i * 17, y = -186 + i * 37 % 90;
            s.Line($"M{x} {y - 12}v12", "#fffaf0", 2);
            // The origin is the end of the thread, so a tilted paper stays tied to it.
            s.At(x, y, 1, () => s.Fill(Box(-7, 0, 14, 38, 3), Ink.Down((0, Hex(papers[i % 5]).Lit(.3f)), (1, Hex(papers[i % 5])))), i % 2 == 0 ? 6 : -7);
        }
    });

    /// <summary>Board on two legs with today's bowl.</summary>
    public static void MenuBoard(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        Blocks.SoftShadow(s, 12, 2, 56, 24, .38f, 7);
        s.Line("M-34 -10L-40 12M34 22L40 -2", Palette.Walnut, 9);
        // Slants the board along the floor: x shrinks to .866, and y gains half of x and rises by
        // 78, while upright lines stay upright. The point (40, 0) lands at about (34.6, -58).
        s.Through(new(.866f, 0, 0, .5f, 1, -78, 0, 0, 1), () =>
        {
            // The darker copy, shifted 2 right and 4 down, shows as the board's thickness.
            s.Fill(Box(-44, -48, 88, 118, 12), p.Look.Wood.Shaded(.3f));
            s.Fill(Box(-46, -52, 88, 118, 12), Ink.Down((0, p.Look.Wood.Lit(.3f)), (1, p.Look.Wood)));
            s.Fill(Box(-38, -44, 72, 102, 7), Hex("#5f7a6e"));
            s.At(-2, -16, () => Tableware.Bowl(s, 25, Hex("#e8907f"), tilt: .5f));
            s.Line("M-26 26H20M-26 40H6", "#f4efe0", 4.6f, .9f);
        });
    });

    /// <summary>Tall cloth banner on a pole.</summary>
    public static void Banner(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        Blocks.SoftShadow(s, 14, 4, 46, 22, .38f, 7);
        Blocks.Cylinder(s, 0, 6, 26, 16, Hex("#b9aeb4"));
        s.Line("M0 -8V-236", Ink.Across((0, "#d79a68"), (1, "#8a5a42")), 8);
        s.Line("M-4 -226H62", Ink.Down((0, "#d79a68"), (1, "#8a5a42")), 6);
        var cloth = Spline([V(4, -222), V(32, -221), V(61, -222), V(63, -160), V(58, -100), V(60, -44), V(32, -40), V(6, -44), V(3, -110), V(5, -170)], tension: .1f);
        s.Shadow(cloth, 6, 7, 5, .25f);
        s.Felt(cloth, p.Look.Cloth, 24, flat =>
        {
            // Bands start at 0 and are 66 wide, past the cloth's own points at 3 to 63, so that no
            // bare edge is left. The signs centre on 33, half of that width.
            flat.Fill(Box(0, -228, 66, 22), p.Look.Trim, .9f);
            flat.Fill(Box(0, -62, 66, 24), p.Look.Trim, .9f);
            flat.At(33, -166, 1.05f, () => Signs.Emblem(flat, p.Look.Trim));
            Motifs.Single(flat, p.Look.Motif, 33, -116, p.Look.Trim, 1, 1.3f);
            Motifs.Single(flat, p.Look.Motif, 33, -84, p.Look.Trim, 1, 1.3f);
        });
    });

    public static void Vase(Sketch s, Piece p) => Standing(s, p, .8f, () => BlossomVase(s, p.Look.Cloth, p.Look.Trim));

    /// <summary>
    /// Draws at the current origin with colours from the caller, so it needs no Piece. The body is
    /// painted after the twigs and hides their lower ends at -70 and -80, below the rim at -92.
    /// </summary>
    public static void BlossomVase(Sketch s, SKColor glaze, SKColor bloom)
    {
        Blocks.SoftShadow(s, 10, 0, 48, 15, .4f, 6);
        foreach (var (line, width) in new (Vector2[], float[])[] { ([V(0, -70), V(-10, -120), V(-44, -164), V(-52, -196)], [6, 5, 4, 3]),
            ([V(2, -80), V(14, -134), V(52, -170)], [6, 5, 3]), ([V(4, -116), V(2, -160), V(14, -206)], [4, 4, 3]) })
            s.Fill(Tube(line, width), "#8a5f48");
        var random = new Random(4);
        // Set by hand along the twigs, for example (-52, -198) at the tip (-52, -196); move a twig
        // and its blossoms must follow.
        foreach (var (x, y) in new[] { (-52, -198), (-40, -162), (-24, -142), (54, -172), (32, -154), (14, -208), (4, -172), (12, -134), (-62, -172), (34, -186),
            (-8, -192) })
        {
            float r = 9 + 3.5f * random.NextSingle();
            // Five circles 72 degrees apart become one outline. With r = 10 neighbouring centres
            // are about 9.4 apart and the radius is 6.2, so petals overlap. The colour goes at
            // most halfway to the pale tone.
            s.Felt(Union([.. Enumerable.Range(0, 5).Select(i => Circle(x + Cos(i * 72) * r * .8f, y + Sin(i * 72) * r * .8f, r * .62f))]),
                Mix(bloom, Hex("#fff0ec"), random.NextSingle() * .5f), 9);
            s.Fill(Circle(x, y, 3.6f), "#f0b95a");
        }
        s.Fill(Spline([V(-18, -92), V(18, -92), V(20, -80), V(44, -52), V(42, -20), V(24, 2), V(-24, 2), V(-42, -20), V(-44, -52), V(-20, -80)]), Tableware.Glaze(glaze));
        s.Fill(Oval(0, -92, 19, 6.5f), glaze.Lit(.45f));
        s.Fill(Oval(0, -91, 14, 4), glaze.Shaded(.8f));
        s.Line("M-43 -44Q0 -26 43 -44", "#fff6e4", 5, .85f);
        s.Fill(Oval(-23, -54, 6, 15, 14), SKColors.White, .6f);
    }
}

/*
 * Draws the larger decorations, each from flat fills, soft felt shapes and simple blocks. Many
 * hand their drawing to Standing as a callback and work in pixels around an origin at the foot,
 * with y negative upwards; the tower and the picnic boxes instead measure blocks in cells from the
 * piece's Width and Depth. Nothing sorts by depth, so the order of calls is the stacking: shadow
 * or glow first, then back to front. Fish, Drum and the second LuckyCat hold drawing that is
 * placed by other methods.
 */
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Furniture;
using static Hidamari.ContentPack.Art.Drawing.Iso;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Decorating;

// Proud pieces with two and three stars.
static partial class Ornaments
{
    /// <summary>Goldfish in a glass bowl on a wooden stand.</summary>
    public static void FishBowl(Sketch s, Piece p) => Standing(s, p, .74f, () =>
    {
        Blocks.SoftShadow(s, 12, 2, 66, 28, .4f, 7);
        Blocks.Cylinder(s, 0, 4, 42, 62, Palette.Chestnut, taper: 1.1f);
        // The stand rises 62 from y = 4 to -58. The glass reaches 2 below its own origin, so at
        // -64 it ends at -62 and seems to rest on the stand.
        s.At(0, -64, () => Fish(s));
    });

    static void Fish(Sketch s)
    {
        var glass = Oval(0, -72, 84, 74);
        s.Fill(glass, Ink.Round(new(.4f, .3f), .75f, (0, "#f4fbfb"), (.7f, "#d3e9ee"), (1, "#a9cbdc")));
        // Water, sand and weeds are drawn wider than the bowl, and the clip gives them its round
        // edge.
        s.Clip(glass, () =>
        {
            s.Fill(Box(-90, -98, 180, 110), Ink.Down((0, "#a9d8e2"), (1, "#79b3cd")));
            s.Fill(Oval(0, -98, 80, 15), "#cdeef1");
            s.Fill(Oval(0, 2, 80, 22), "#e9d2a4");
            foreach (var (x, c) in new[] { (-38, "#e8907f"), (-14, "#f3e3c0"), (20, "#a9c2ac"), (44, "#ecc272") }) s.Fill(Oval(x, -10, 13, 8), c);
            foreach (var (x, h) in new[] { (-56, 50), (-46, 34) }) s.Fill(Tube([V(x, -6), V(x + 8, -6 - h * .5f), V(x - 3, -6 - h)], [4, 6, 3]), "#7fae7b");
            foreach (var (x, y, size, c) in new[] { (16, -56, 1f, "#ef8a5f"), (-26, -76, -.72f, "#f2b45c") })
                s.Through(new(size, 0, x, 0, MathF.Abs(size), y, 0, 0, 1), () =>
                {
                    s.Fill(Spline([V(-22, 0), V(-46, -17), V(-40, 0), V(-46, 17)]), Hex(c).Lit(.4f));
                    s.Fill(Oval(0, 0, 27, 17), Ink.Down((0, Hex(c).Lit(.4f)), (1, Hex(c))));
                    s.Fill("M-4 -15q10 -15 18 -1z", Hex(c).Lit(.3f));
                    s.Fill(Circle(14, -3, 4.2f), "#46292b");
                    s.Fill(Circle(13, -4.6f, 1.5f), SKColors.White);
                });
        });
        // Outside the clip, because the rim reaches up to -150 and the glass ends at -146. The
        // smaller oval after it leaves a pale ring as the lip.
        s.Fill(Oval(0, -138, 50, 12), "#eaf6f7");
        s.Fill(Oval(0, -136, 42, 8), "#b7d6e0");
        s.Line("M-66 -84A62 58 0 0 1 -40 -120", SKColors.White, 10, .9f);
    }

    /// <summary>
    /// Puts the cat on its place; the overload without a Piece draws it around the origin of any
    /// sketch.
    /// </summary>
    public static void LuckyCat(Sketch s, Piece p) => Standing(s, p, .92f, () => LuckyCat(s));

    /// <summary>China cat that beckons guests, 130 x 190.</summary>
    public static void LuckyCat(Sketch s)
    {
        var china = Hex("#fffaf2");
        Blocks.SoftShadow(s, 12, 2, 66, 26, .42f, 8);
        s.Felt(Oval(0, -6, 66, 30), Palette.CoralCloth, 20, cloth => cloth.Line(Oval(0, -10, 54, 22), "#fff4e0", 4, dash: [10, 8]));
        var smooth = Felt.Fibre.Smooth;
        // Body and paws are merged before felting, so they are shaded as one form without seams.
        s.Felt(Union(Oval(0, -52, 50, 52), Oval(-26, -12, 20, 14), Oval(26, -12, 20, 14)), china, 44, fibre: smooth);
        // Comes before the head, which overlaps the inner side of the raised arm.
        s.Felt(Tube([V(40, -74), V(62, -106), V(56, -142)], [14, 14, 16]), china, 16, fibre: smooth);
        s.Line("M50 -150v8M60 -150v8", "#d9c3b4", 3);
        s.Felt(Union(Oval(0, -118, 56, 46), Round([V(-52, -128), V(-46, -176), V(-12, -156)], 9), Round([V(52, -128), V(46, -176), V(12, -156)], 9)), china, 46, face =>
        {
            face.Fill(Round([V(-42, -140), V(-42, -164), V(-22, -152)], 5), "#f2a79c");
            face.Fill(Round([V(42, -140), V(42, -164), V(22, -152)], 5), "#f2a79c");
            face.Fill(Oval(30, -150, 26, 18, 20), "#f0b47c");
            face.Fill(Oval(-34, -104, 10, 6), "#f6b9ac", .7f, 2);
            face.Fill(Oval(34, -104, 10, 6), "#f6b9ac", .7f, 2);
        }, smooth);
        s.Line("M-30 -116q8 -9 16 0M14 -116q8 -9 16 0M-7 -101q4 5 7 0q3 5 7 0", "#5b3a36", 4);
        s.Fill(Oval(0, -106, 4.4f, 3.2f), "#ee8f86");
        // The collar follows the head because it crosses the chin, and the bell then covers the
        // middle of the collar.
        s.Line("M-34 -80Q0 -66 34 -80", "#e0604e", 10);
        s.Fill(Circle(0, -70, 10), Ink.Sheen("#ffe59a", "#e9a52f"));
        // Drawn upright and tilted as a whole by the last argument. The darker oval 2 px lower
        // shows as the thickness of the coin.
        s.At(-6, -36, 1, () =>
        {
            s.Fill(Oval(0, 2, 20, 28), "#c98327");
            s.Fill(Oval(0, 0, 20, 28), Ink.Sheen("#ffe59a", "#f2b03c"));
            Signs.Paw(s, 0, 0, 1.1f, "#fff6d8");
        }, -8);
    }

    /// <summary>Festival tower with a drum under a striped roof.</summary>
    public static void FestivalTower(Sketch s, Piece p)
    {
        float w = p.Width, d = p.Depth;
        Blocks.FloorShadow(s, 0, 0, w, d, 110);
        Blocks.Block(s, 0, 0, w, d, 62, 0, Hex("#fbf0dc"), corner: 5, wood: false, left: Stripes, right: Stripes);
        // Levels add up: the base ends at 62, this deck at 71, and the posts start there and end
        // at 149, just inside the roof whose eaves are at 146. Change one height and the following
        // ones must move too.
        Blocks.Block(s, -.2f, -.2f, w + .4f, d + .4f, 9, 62, Palette.Chestnut, corner: 4);
        // Three posts stand behind or beside the drum. The fourth, at the largest x and y, is
        // nearest to the viewer and must wait until the drum is drawn.
        foreach (var (a, b) in new[] { (.2f, .2f), (w - .4f, .2f), (.2f, d - .4f) }) Blocks.Block(s, a, b, .25f, .25f, 78, 71, Palette.Chestnut, corner: 2);
        var drum = Cell(w / 2, d / 2, 74);
        Drum(s, drum.X, drum.Y, .5f);
        Blocks.Block(s, w - .4f, d - .4f, .25f, .25f, 78, 71, Palette.Chestnut, corner: 2);
        var top = Cell(w / 2, d / 2, 196);
        var roof = Area(-.5f, -.5f, w + 1, d + 1, 146);
        // The outline takes the peak and corners 1 to 3. The two faces in view share corner 2: the
        // one towards corner 1 is darkened, the one towards corner 3 gets the stripes.
        s.Felt(Round([top, roof[1], roof[2], roof[3]], 8), Hex("#ee8f7f"), 22, cloth =>
        {
            cloth.Fill(Poly([top, roof[1], roof[2]]), Hex("#ee8f7f").Shaded(.25f));
            // i is 1, 3 and 5, so the pale stripes cover the second, fourth and last sixth of the
            // eaves from corner 3 to corner 2.
            for (var i = 1; i < 6; i += 2)
                cloth.Fill(Poly([top, System.Numerics.Vector2.Lerp(roof[3], roof[2], i / 6f), System.Numerics.Vector2.Lerp(roof[3], roof[2], (i + 1) / 6f)]), "#fbf0dc");
        });
        foreach (var corner in new[] { roof[1], roof[2], roof[3] }) Lamps.Lantern(s, corner.X, corner.Y + 26, .3f, Hex("#f3c67a"), 4, false, .7f);

        static Ink Red() => "#ee8f7f";
        void Stripes(float a, float b)
        {
            // Bands of 13 with gaps of 13, starting at the left edge of the face: a face 52 wide
            // gets bands at 0 and 26.
            for (float x = 0; x < a; x += 26) s.Fill(Box(x, 0, 13, b), Red());
        }
    }

    /// <summary>
    /// Shared by the tower at half size and the festival drum at full size. The origin lies at the
    /// height where the sides end; the round bottom reaches 22 lower.
    /// </summary>
    static void Drum(Sketch s, float x, float y, float size) => s.At(x, y, size, () =>
    {
        s.Fill("M-58 -70C-72 -50 -72 -20 -58 0A58 22 0 0 0 58 0C72 -20 72 -50 58 -70Z", Ink.Across((0, "#e3a070"), (.4f, "#c4734c"), (1, "#7d4434")));
        // The studs follow the curve of the front rim: y is -40 in the middle and -49 at x = 51.
        // Max keeps the root from a negative number, which i = 4 would give.
        for (var i = -3; i < 4; i++) s.Fill(Circle(i * 17, -58 + MathF.Sqrt(MathF.Max(0, 1 - i * i / 12f)) * 18, 3.6f), "#f0c375");
        s.Fill(Oval(0, -70, 58, 22), "#c98d5e");
        s.Fill(Oval(0, -71, 53, 19), Ink.Round(new(.4f, .35f), .7f, (0, "#fffaf0"), (1, "#ecd9bd")));
        // Squeezed to .4 of its height so that the paw lies flat on the skin. At moves it there
        // first, so the squeeze does not change its place.
        s.At(0, -71, 1, () => s.Through(SKMatrix.CreateScale(1, .4f), () => Signs.Paw(s, 0, 0, 2.2f, "#e8a58f")));
    });

    public static void FestivalDrum(Sketch s, Piece p) => Standing(s, p, .74f, () =>
    {
        Blocks.SoftShadow(s, 12, 4, 70, 30, .42f, 8);
        // The upper ends of the legs are hidden by the drum, so they come first. The sticks come
        // last, with their tips on the skin.
        s.Line("M-44 -36L-56 8M44 -36L56 8M0 -20V22", Palette.Walnut, 13);
        Drum(s, 0, -34, 1);
        s.Line("M30 -118L72 -150M-26 -116L-66 -152", "#e3b47e", 8);
    });

    /// <summary>Lantern with cut-out stars on a tall foot.</summary>
    public static void StarLantern(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        var stone = Hex("#8f94c4");
        Blocks.SoftShadow(s, 12, 4, 46, 22, .4f, 7);
        s.Fill(Circle(0, -130, 120), Ink.Glow("#cdd6ff", .7f));
        // The foot is stacked by hand: 6 - 14 gives -8, where the pole starts, and the pole ends
        // at -74, inside the plate that starts at -72.
        Blocks.Cylinder(s, 0, 6, 36, 14, stone);
        Blocks.Cylinder(s, 0, -8, 13, 66, stone, taper: .9f);
        Blocks.Cylinder(s, 0, -72, 32, 12, stone, taper: 1.2f);
        s.Fill("M-30 -88L-34 -140H34L30 -88Q0 -72 -30 -88Z", Ink.Round(new(.5f), .7f, (0, "#fffbe4"), (.5f, "#ffe9ac"), (1, "#f3c070")));
        // In the colour of the stone, which makes them look like holes in the bright lantern.
        foreach (var (x, y, r) in new[] { (-14, -106, 10), (12, -120, 12), (14, -96, 6) }) s.Fill(Star(x, y, r), "#8f94c4");
        s.Fill("M-52 -136Q0 -112 52 -136Q26 -158 10 -176H-10Q-26 -158 -52 -136Z", Ink.Across((0, stone.Lit(.35f)), (1, stone.Shaded(.4f))));
        s.Fill(Star(0, -188, 17), Ink.Sheen("#fff3c0", "#f6c65f"));
        foreach (var (x, y, r) in new[] { (-66, -150, 7), (62, -178, 9), (-50, -206, 6), (72, -112, 6) }) s.Fill(Star(x, y, r), "#ffe9a0");
    });

    /// <summary>Snow hut with a light inside.</summary>
    public static void SnowHut(Sketch s, Piece p) => Standing(s, p, 1, () =>
    {
        Blocks.SoftShadow(s, 14, 6, 78, 34, .36f, 9);
        s.Felt("M-74 4C-78 -74 -40 -116 0 -116S78 -74 74 4Q0 44 -74 4Z", Hex("#f4f5ff"), 56);
        // The brightest point of the doorway sits low, at .8 of its height, to match the lantern
        // standing in it.
        s.Fill("M-40 14C-42 -40 -22 -62 -6 -60C14 -56 20 -30 18 22Q-12 28 -40 14Z", Ink.Round(new(.5f, .8f), .8f, (0, "#fff0b8"), (.6f, "#ffc877"), (1, "#c98a6a")));
        Lamps.Lantern(s, -10, -10, .34f, Hex("#f3c67a"), 0, false, .9f);
        foreach (var (x, y, r) in new[] { (-62, 8, 15), (48, 20, 18), (66, 6, 12) }) s.Felt(Circle(x, y, r), Hex("#fbfbff"), 12);
    });

    public static void MoonViewing(Sketch s, Piece p) => Standing(s, p, .9f, () =>
    {
        Blocks.SoftShadow(s, 12, 4, 60, 28, .4f, 8);
        s.Fill(Circle(0, -112, 66), Ink.Glow("#fff0b8", .9f));
        s.Felt(Circle(0, -112, 46), Hex("#f9dc95"), 40, moon =>
        {
            foreach (var crater in new[] { Circle(14, -100, 9), Circle(-16, -124, 6) }) moon.Fill(crater, "#efc878", .7f);
        });
        Blocks.Cylinder(s, 0, 6, 44, 22, Palette.Chestnut, Hex("#e3b47e"));
        // Listed from the bottom row of three to the single one on top, so each row overlaps the
        // one below.
        foreach (var (x, y) in new[] { (-22, -24), (22, -24), (0, -18), (-11, -40), (11, -40), (0, -56) })
            s.Fill(Circle(x, y, 13), Ink.Round(new(.35f, .3f), .6f, (0, "#ffffff"), (1, "#efe0d4")));
        foreach (var (x, lean) in new[] { (46, 16), (54, 32), (40, 4) })
        {
            s.Line($"M{x - 8} 4Q{x} -60 {x + lean} -112", "#b9c78a", 3.4f);
            // The plume starts beside the tip of the stalk and leans the same way: for x = 46 and
            // lean 16 the stalk ends at 62 and the plume runs from 59 to 67.
            s.Line($"M{x + lean - 3} -98L{x + lean + 5} -136", "#dbb27c", 8);
        }
    });

    public static void PicnicBoxes(Sketch s, Piece p)
    {
        Blocks.FloorShadow(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, 60);
        // Boxes 24 high at levels 0, 25 and 50 leave a seam of 1. Drawn from the bottom up, each
        // one covers the lid below it, so just the top pattern stays in view.
        for (var i = 0; i < 3; i++) Blocks.Block(s, .3f, .3f, p.Width - .6f, p.Depth - .6f, 24, i * 25, Hex("#c4574e"), Hex("#e88a78"), 7, false, left: Gold, right: Gold,
            onTop: (w, d) => Motifs.Draw(s, Motif.Blossoms, w, d, "#fff0ec"));

        void Gold(float w, float h) => s.Line($"M4 {h - 6}H{w - 4}", "#f0c375", 3.4f);
    }

    public static void Telescope(Sketch s, Piece p) => Standing(s, p, .9f, () =>
    {
        Blocks.SoftShadow(s, 12, 4, 52, 24, .4f, 7);
        s.Line("M0 -74L-42 4M0 -74L42 -2M0 -74L6 20", Ink.Down((0, "#c98d5e"), (1, "#80503a")), 9);
        // The tube is drawn level and turned as a whole by -28. Its parts overlap by 6 px so that
        // no gap opens between them, and the tripod drawn before it disappears under the tube.
        s.At(0, -86, 1, () =>
        {
            s.Fill(Box(-62, -17, 92, 34, 10), Ink.Down((0, "#b9bde6"), (.4f, "#8f94c4"), (1, "#5d5f96")));
            s.Fill(Box(24, -22, 40, 44, 10), Ink.Down((0, "#c9cdf0"), (.4f, "#9aa0d0"), (1, "#666aa0")));
            s.Fill(Box(-78, -10, 22, 20, 6), Ink.Down((0, "#ffe59a"), (1, "#d99a38")));
            s.Line("M-50 -17V17M20 -20V20", "#f0c375", 5);
            s.Fill(Star(-14, 0, 10), "#ffe9a0");
        }, -28);
    });

    public static void SnowRabbit(Sketch s, Piece p) => Standing(s, p, .95f, () =>
    {
        Blocks.Cylinder(s, 0, 6, 50, 14, Hex("#c4574e"), Hex("#e88a78"));
        s.Felt(Oval(0, -34, 50, 36), Hex("#fbfbff"), 40);
        // The half widths 4, 9 and 3 make a leaf that swells in the middle; two of them serve as
        // ears, the second over the first.
        s.Felt(Tube([V(-24, -58), V(-12, -78), V(14, -90)], [4, 9, 3]), Hex("#8fb97c"), 8);
        s.Felt(Tube([V(-8, -64), V(12, -76), V(40, -78)], [4, 9, 3]), Hex("#a5c98a"), 8);
        s.Fill(Circle(-38, -36, 5), "#d9525a");
        s.Fill(Circle(-14, -26, 5), "#d9525a");
    });
}

/*
 * Paints the outdoor pieces: a soup cart, its duckboard and awning, a table with a parasol and a
 * bar with lanterns. Each is built in layers, with later strokes covering earlier ones.
 * ParasolTable and LanternBar let Tables draw the table first and then stand their additions on
 * its top at p.Height. The awning leaves its cloth to Roof and passes it the heights of the upper
 * and lower edges.
 */
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Out of doors: the stall of the first steps, parasol, terrace lights.</summary>
static class Street
{
    /// <summary>Cart with a big wheel and a pot of soup.</summary>
    public static void Cart(Sketch s, Piece p)
    {
        const float clear = 16;
        var front = Palette.Chestnut;
        // The 13 px top rests on h, and the body fills the space from clear up to h, which leaves
        // a gap above the floor.
        var h = p.Height - 13;
        Blocks.FloorShadow(s, 0, 0, p.Width, p.Depth, 92);
        Blocks.Block(s, .4f, .4f, p.Width - .8f, p.Depth - .8f, h - clear, clear, front, left: (w, d) => Tables.Slats(s, w, d, front),
            right: (w, d) => Tables.Slats(s, w, d, front.Shaded(.3f)));
        s.OnLeft(Cell(p.Width * .42f, p.Depth - .4f, h), () =>
        {
            s.Felt(Round([V(0, 4), V(92, 4), V(90, 62), V(46, 66), V(3, 62)], 7), Palette.SkyCloth, 20);
            s.At(46, 36, () => Signs.Emblem(s, "#fff8ea", 1.1f));
        });
        Blocks.Block(s, 0, 0, p.Width, p.Depth, 13, h, Mix(Palette.TableTop, Palette.Oak, .3f), Palette.TableTop.Lit(.2f), 8);
        s.OnLeft(Cell(2.7f, p.Depth + .1f, 40), () =>
        {
            s.Fill(Circle(5, 2, 41), Palette.Chestnut.Shaded(.8f));
            // The rim reaches 36 + 5 = 41 px from an axle 40 px up, so the wheel meets the floor.
            // The dark disc before it has the same radius and peeps out to the side as its
            // thickness.
            s.Line(Circle(0, 0, 36), Palette.Oak, 10);
            for (var a = 0; a < 360; a += 45) s.Line(Segment(V(0, 0), V(Cos(a), Sin(a)) * 33), Palette.Oak, 6.5f);
            s.Fill(Circle(0, 0, 11), Palette.Oak.Lit(.3f));
            s.Fill(Circle(0, 0, 4.6f), Palette.Chestnut);
        });
        var pot = Cell(2.4f, p.Depth / 2, p.Height);
        Tableware.Pot(s, pot.X, pot.Y, 43, 60, Hex("#b6becb"), Hex("#f0c684"));
        foreach (var (a, c) in new[] { (p.Width - 2.4f, "#c96f5c"), (p.Width - 1.6f, "#e9c67a") })
        {
            var jar = Cell(a, p.Depth * .6f, p.Height);
            Tableware.Jar(s, jar.X, jar.Y, Hex(c), 10, 22);
        }
    }

    public static void Duckboard(Sketch s, Piece p) => Blocks.Block(s, 0, 0, p.Width, p.Depth, p.Height, 0, Palette.Oak, corner: 4,
        onTop: (w, d) => { for (float x = 0; x < w; x += 24) s.Line($"M{x} 0V{d}", Palette.Walnut, 3, .6f); });

    /// <summary>Lit back board with a shelf, posts and a striped felt roof that reaches over the cook.</summary>
    public static void Awning(Sketch s, Piece p)
    {
        const float board = 300;
        // The roof drops 64 px from its back edge to its front edge, which hangs 4 cells in front
        // of the piece.
        float w = p.Width, front = p.Depth + 4, high = p.Height + 20, low = p.Height - 44;
        Blocks.FloorShadow(s, 0, 0, w, p.Depth, 100);
        s.OnLeft(Cell(0, 1, board), () => s.Clip(Box(0, 0, w * Side, board), () =>
        {
            s.Fill(Box(0, 0, w * Side, board), Ink.Down((0, "#f3c98c"), (.5f, "#fbe3b4"), (1, "#e9b884")));
            s.Fill(Oval(w * Side / 2, 120, 210, 150), Ink.Glow("#fff6d6", .9f));
            for (float x = 0; x < w * Side; x += 44) s.Line($"M{x} 0V{board}", Palette.Chestnut, 2.6f, .28f);
        }));
        Blocks.Block(s, .5f, 1, w - 1, 1, 8, 168, Palette.Oak, corner: 4);
        string[] shelf = ["#e8907f", "#c9d6c4", "#9db4d6", "#ecc272", "#e8907f", "#c9d6c4", "#9db4d6"];
        // The shelf's upper side is at 168 + 8 = 176. Places are fixed from 1.4 to 13.4 cells and
        // do not scale with the width, so a narrower awning needs fewer things.
        for (var i = 0; i < 7; i++)
        {
            var at = Cell(1.4f + i * 2, 1.5f, 176);
            if (i % 2 > 0) Tableware.Jar(s, at.X, at.Y, Hex(shelf[i]), 13, 26);
            else Tableware.BowlAt(s, at.X, at.Y - 15, 19, Hex(shelf[i]), topping: Topping.None);
        }
        foreach (var a in new[] { 0, w })
        {
            var foot = Cell(a, p.Depth);
            // Posts stand behind the roof's front edge, where the slope is higher than low, hence
            // the extra 16 px. The roof comes afterwards and hides their tops.
            s.Fill(Box(foot.X - 8, foot.Y - low - 16, 16, low + 16, 7), Ink.Across((0, "#d09a6c"), (1, "#7d4c37")));
        }
        Roof(s, w, front, high, low);
        foreach (var a in new[] { .2f, w - .2f })
        {
            var hook = Cell(a, front, low);
            Lamps.Lantern(s, hook.X, hook.Y + 64, .74f, null, 22);
        }
    }

    static void Roof(Sketch s, float w, float front, float high, float low)
    {
        const int stripes = 13;
        var cloth = new List<(SKPath, SKColor)>();
        for (var i = 0; i < stripes; i++)
        {
            // Stripes share the width plus one cell of overhang at each end: at w = 11 each is 1
            // cell wide, from -1 to 12. The odd count gives both ends the same colour.
            float a = -1 + (w + 2) * i / stripes, b = -1 + (w + 2) * (i + 1) / stripes;
            var colour = Hex(i % 2 == 0 ? "#e98a78" : "#fbf0dd");
            // A hanging flap that dips to 38 px below the edge in its middle. It starts 2 px above
            // the edge, and the small additions to b overlap neighbours so that no seam opens.
            cloth.Add((Spline([Cell(a, front, low + 2), Cell(b + .02f, front, low + 2), Cell(b, front, low - 24), Cell((a + b) / 2, front, low - 38),
                Cell(a, front, low - 24)], tension: 1 / 9f), colour.Shaded(.12f)));
            cloth.Add((Poly([Cell(a, -1, high), Cell(b + .03f, -1, high), Cell(b + .03f, front, low), Cell(a, front, low)]), colour));
        }
        s.Shadow(Union([.. cloth.Select(c => c.Item1)]), 0, 30, 10, .22f);
        // False sorts before true, so the flaps precede the sloping panels. The test relies on
        // flaps being at most 120 px high in the picture and panels being higher; check this after
        // changing sizes.
        s.Felt(24, [.. cloth.OrderBy(c => c.Item1.TightBounds.Height > 120)]);
    }

    public static void ParasolTable(Sketch s, Piece p)
    {
        // The table loses its motif but keeps its colours; cloth and trim show on the parasol
        // instead.
        Tables.Square(s, p with { Look = p.Look with { Motif = Motif.None } });
        var m = Cell(p.Width / 2, p.Depth / 2, p.Height);
        const float r = 118, up = 172;
        s.Line($"M{m.X} {m.Y}v-{up}", Ink.Across((0, "#f4efe6"), (1, "#b9a9a0")), 8);
        s.Felt((SKPath)Dome(0, 8), p.Look.Cloth, 40, cloth =>
        {
            // Every second of the eight segments gets the trim's colour, over a dome of plain
            // cloth.
            for (var i = 0; i < 8; i += 2) cloth.Fill(Dome(i, i + 1), p.Look.Trim);
        });
        s.Fill(Circle(m.X, m.Y - up - 62, 7), "#f0c375");

        // The tip plus four steps of hem per segment: one segment has 5 hem points, the full dome
        // 33.
        SKPath Dome(int from, int to) => Poly([V(m.X, m.Y - up - 58), .. Enumerable.Range(0, (to - from) * 4 + 1).Select(i => Hem(from + i / 4f))]);

        // Here i runs from 0 at the left to 8 at the right. The root bends the hem down by 34 px
        // at i = 4, and the sine lifts the middle of each segment by 6 px. Max keeps rounding from
        // putting a negative number under the root.
        Vector2 Hem(float i) => V(m.X - r + i * r / 4, m.Y - up + MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(i / 4 - 1, 2))) * 34 - MathF.Sin(i % 1 * MathF.PI) * 6);
    }

    /// <summary>Narrow table with little lanterns over it.</summary>
    public static void LanternBar(Sketch s, Piece p)
    {
        Tables.Bar(s, p);
        var posts = p.Long ? (Cell(.4f, .5f, p.Height), Cell(p.Width - .4f, .5f, p.Height)) : (Cell(.5f, .4f, p.Height), Cell(.5f, p.Depth - .4f, p.Height));
        foreach (var post in new[] { posts.Item1, posts.Item2 }) s.Line($"M{post.X} {post.Y}v-120", Ink.Across((0, "#d79a68"), (1, "#8a5a42")), 7);
        var middle = (posts.Item1 + posts.Item2) / 2;
        // A quadratic curve goes halfway to its control point, so the cord hangs 17 px lower in
        // the middle, at 101 instead of 118 above the table.
        s.Line($"M{posts.Item1.X} {posts.Item1.Y - 118}Q{middle.X} {middle.Y - 84} {posts.Item2.X} {posts.Item2.Y - 118}", "#6f4a3c", 3);
        foreach (var (t, c) in new[] { (.2f, "#ee9c86"), (.5f, "#f3dca8"), (.8f, "#bcd8b4") })
        {
            var at = System.Numerics.Vector2.Lerp(posts.Item1, posts.Item2, t);
            Lamps.Lantern(s, at.X, at.Y - 78, .42f, Hex(c), 4, false);
        }
    }
}

/*
 * Supplies the sprites of the mini games' atlas: a dial with its knife, a gauge with mark and
 * arrow, bowls, phase signs and puzzle pieces. Pictures pairs the names with drawings by way of
 * two helpers: One for sprites drawn round their middle, Stretched for bodies that begin at 0, 0
 * and grow. Each Picture receives a delegate that makes its Sketch, so listing them paints nothing
 * by itself. The drawings share only a few colours and the outline of the puzzle piece. Order
 * within each drawing matters, as later paint covers earlier.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.Game.MiniGames;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>Dials, gauges and marks of the mini games.</summary>
public sealed class GameControls : IPictures
{
    /// <summary>
    /// Good and Best mark the outer and inner zone on both the dial and the drain mark, so a change
    /// of colour keeps the two alike.
    /// </summary>
    const string Good = "#9fd8c6", Empty = "#ecdcc8";
    static readonly Ink Best = Ink.Down((0, "#ffd36a"), (1, "#f2a93b"));

    public IEnumerable<Picture> Pictures =>
    [
        One(MiniGameSprites.DialFace, 520, 540, DialFace), One(MiniGameSprites.DialKnife, 130, 440, DialKnife),
        Stretched(MiniGameSprites.DrainGauge, 300, 130, 80, DrainGauge),
        One(MiniGameSprites.DrainMark, 110, 110, DrainMark), One(MiniGameSprites.DrainArrow, 90, 110, DrainArrow), One(MiniGameSprites.ToppingRing, 460, 460, ToppingRing),
        One(MiniGameSprites.PlainBowl, 340, 340, s => Bowl(s, isPlain: true)), One(MiniGameSprites.FullBowl, 340, 340, s => Bowl(s)),
        One(MiniGameSprites.Phase(1), 104, 104, s => s.At(0, 0, .8f, () => Cut(s))), One(MiniGameSprites.Phase(2), 104, 104, s => s.At(-28, 36, .66f, () => Strainer(s))),
        One(MiniGameSprites.Phase(3), 104, 104, s => s.At(0, 2, .8f, () => Topping(s))),
        Stretched(MiniGameSprites.PuzzleFrame, 200, 200, 70, PuzzleFrame), One(MiniGameSprites.PuzzlePiece, 64, 64, PuzzlePiece),
        One(MiniGameSprites.Drop, 40, 52, s => Drop(s, 15)), One(MiniGameSprites.Onion, 36, 32, Onion),
        One(MiniGameSprites.PuzzlePieceWhite, 64, 64, s => s.Fill(Piece, SKColors.White)), One(MiniGameSprites.PuzzlePieces, 264, 232, PuzzlePieces),
        One(MiniGameSprites.Up, 104, 104, s => s.Line("M0 40V-26M-34 0L0 -34L34 0", "#fffaf0", 20)),
        One(MiniGameSprites.Frill, 372, 372, Frill), One(MiniGameSprites.Crown, 150, 130, s => s.At(0, 0, 3, () => Marks.Crown(s)))
    ];

    /// <summary>
    /// Adds no margin, unlike Part.Fixed: shadows and rims have to fit into the width and height
    /// given.
    /// </summary>
    static Picture One(string name, float width, float height, Action<Sketch> draw) =>
        new(name, () => Sketch.Fine(-width / 2, -height / 2, width, height, 1, draw)) { Atlas = MiniGameSprites.Atlas };

    /// <param name="keep">Width of the ends, which keep their shape; the shadow takes 40 more.</param>
    static Picture Stretched(string name, float width, float height, float keep, Action<Sketch> draw)
    {
        // Must match on all sides, since the border below is counted from the sketch's edge and
        // not from the body's.
        const float margin = 40;
        // The cap leaves at least 2 of the height to stretch. The gauge is 130 high and asks for
        // 80, gets 64, and with the margin its border is 104.
        var keepY = margin + MathF.Min(keep, height / 2 - 1);
        return new(name, () => Sketch.Picture(-margin, -margin, width + 2 * margin, height + 2 * margin, 1, draw))
        {
            Atlas = MiniGameSprites.Atlas, Border = new(margin + keep, keepY, margin + keep, keepY)
        };
    }

    static void DialFace(Sketch s)
    {
        const float r = 178;
        s.Fill(Circle(0, 12, 234), Plum, .34f, 11);
        s.Fill(Circle(0, 8, 232), "#dcc6ae");
        s.Fill(Circle(0, 0, 232), Palette.Paper);
        // A stroke of 64 round radius 178 covers 146 to 210. Slice goes 32 to each side of the
        // same radius, so both numbers have to change together.
        s.Line(Circle(0, 0, r), Empty, 64);
        // Two zones face each other, at the top (-90) and the bottom (90). For the top, Good runs
        // from -124 to -56 degrees and Best, painted over it, from -103 to -77.
        foreach (var top in new[] { -90, 90 })
        {
            s.Fill(Slice(r, top - 34, top + 34), Good);
            s.Fill(Slice(r, top - 13, top + 13), Best);
            // The sign turns -90 and 90 into -1 and 1, which puts a star in the middle of each
            // zone.
            Marks.Star(s, 0, r * MathF.Sign(top), 22, Hex("#fff3cf"));
        }
        // A tick each 30 degrees, but none where a zone lies. The remainder by 180 treats both
        // halves alike, so 0, 30, 150, 180, 210 and 330 are left.
        for (var a = 0; a < 360; a += 30)
            if (a % 180 is not (60 or 90 or 120)) s.Line(Segment(V(Cos(a), Sin(a)) * (r - 9), V(Cos(a), Sin(a)) * (r + 9)), "#fffaf0", 6, .9f);
    }

    /// <summary>A part of the ring. Degrees run clockwise from the right.</summary>
    static SKPath Slice(float radius, float from, float to)
    {
        // 25 points make 24 steps. Even on the widest slice, 68 degrees, a step is under 3 degrees
        // and the straight pieces stray less than .1 from the true circle.
        var edge = Enumerable.Range(0, 25).Select(i => from + (to - from) * i / 24).Select(a => V(Cos(a), Sin(a))).ToArray();
        // Out along the outer edge and back along the inner one; without the reversal the outline
        // would cross itself.
        return Poly([.. edge.Select(p => p * (radius + 32)), .. edge.Reverse().Select(p => p * (radius - 32))]);
    }

    /// <summary>A knife across the board; both ends point.</summary>
    static void DialKnife(Sketch s)
    {
        const string blade = "M-15 30C-22 -40 -20 -120 0 -200C14 -190 17 -100 15 30Z", handle = "M-14 26H14C20 80 18 150 10 196Q0 206 -10 196C-18 150 -20 80 -14 26Z";
        // One shadow for the union: blade and handle overlap between 26 and 30, and two shadows
        // would be darker there.
        s.Shadow(Union(((Outline)blade).Path, ((Outline)handle).Path), 6, 8, 5, .34f);
        s.Fill(blade, Ink.Across((0, "#f6f8fb"), (.45f, "#d5dce6"), (1, "#a9b3c4")));
        s.Line("M-12 18C-17 -50 -14 -120 -2 -180", SKColors.White, 4, .9f);
        s.Fill(handle, Ink.Across((0, "#e0a878"), (1, "#8a5a42")));
        foreach (var y in new[] { 90, 130, 170 }) s.Fill(Circle(0, y, 4.5f), "#fbe6c4");
        // The hub hides the joint of blade and handle. It sits on the origin, which One places in
        // the middle of the sprite.
        s.Fill(Circle(0, 5, 44), "#c4594a");
        s.Fill(Circle(0, 0, 44), Ink.Down((0, "#f9a58e"), (1, "#ea7560")));
        Signs.Paw(s, 0, 2, 2, "#fffaf0");
    }

    static void DrainGauge(Sketch s)
    {
        var body = Box(0, 0, 300, 130, 65);
        s.Shadow(body, 0, 12, 10, .36f);
        s.Fill(Moved(body, 0, 7), "#dcc6ae");
        s.Fill(body, Palette.Paper);
        // Set in by 15, with radius 65 - 15 = 50, so the paper rim keeps the same width round the
        // ends.
        s.Fill(Box(15, 15, 270, 100, 50), Ink.Down((0, "#8fc6dc"), (.2f, "#aed8e6"), (1, "#cdeaf1")));
        s.Line("M58 32H242", SKColors.White, 6, .7f);
    }

    static void DrainMark(Sketch s)
    {
        s.Fill(Box(-46, -32, 92, 64, 26), Good);
        // Covers the middle 48 of 92 and leaves 22 of the outer zone on each side.
        s.Fill(Box(-24, -32, 48, 64, 20), Best);
        Marks.Star(s, 0, 0, 19, Hex("#fff3cf"));
    }

    /// <summary>
    /// Drawn with its point up and turned by 180 degrees at the end, so it points down. Shadow
    /// offset and gradient are therefore given upside down.
    /// </summary>
    static void DrainArrow(Sketch s) => s.At(0, 0, 1, () =>
    {
        const string shape = "M0 -46C10 -26 30 -10 30 12A30 30 0 0 1 -30 12C-30 -10 -10 -26 0 -46Z";
        s.Shadow(shape, -3, -7, 5, .34f);
        s.Line(shape, Palette.Paper, 10);
        s.Fill(shape, Ink.Down((0, "#e0604c"), (1, "#fba189")));
        s.Fill(Circle(0, 12, 11), "#fffaf0", .9f);
    }, 180);

    static void ToppingRing(Sketch s)
    {
        // A soft glow that is clear up to .8 and strongest at .885. Of radius 226 that is 200,
        // just where the ring runs; change the ring's radius and this stop together.
        s.Fill(Circle(0, 0, 226), Ink.Round(new(.5f), .5f, (0, Hex("#ffe08a").WithAlpha(0)), (.8f, Hex("#ffe08a").WithAlpha(0)),
            (.885f, Hex("#ffe08a").WithAlpha(170)), (1, Hex("#ffe08a").WithAlpha(0))));
        s.Line(Circle(0, 0, 200), Palette.Paper, 16);
        // 9 on 16 leaves a paper rim of 3.5 on both sides of the ring.
        s.Line(Circle(0, 0, 200), Best, 9);
        foreach (var a in new[] { 0, 90, 180, 270 }) s.At(200 * Cos(a), 200 * Sin(a), () => Marks.Star(s, 0, 0, 20, rim: true));
    }

    /// <summary>Seen from above, as whoever garnishes it sees it.</summary>
    static void Bowl(Sketch s, bool isPlain = false) =>
        s.At(0, -8, () => Tableware.Bowl(s, 150, Hex("#d9644f"), tilt: .86f, food: isPlain ? (r, ry) => Tableware.Noodles(s, r, ry) : null));

    static void Cut(Sketch s)
    {
        s.Fill(Box(-42, 18, 80, 26, 9), "#b98455");
        s.Fill(Box(-42, 12, 80, 26, 9), Ink.Down((0, "#f8e2b8"), (1, "#e3bd88")));
        // Slices are 16 wide but 12 apart, so each covers 4 of the one before it.
        foreach (var (x, c) in new[] { (-26, "#8fbb74"), (-14, "#b7d698"), (-2, "#8fbb74") })
        {
            s.Fill(Oval(x, 16, 8, 6), c);
            s.Fill(Oval(x, 15, 3.4f, 2.4f), "#eff7d8");
        }
        // The knife is drawn level round its own origin, then moved to 8, -8 and turned by -24
        // degrees. It comes last to lie over the slices.
        s.At(8, -8, 1, () =>
        {
            s.Fill("M-40 -10H12V16H-22Q-40 12 -40 -10Z", Ink.Along(default, new(.4f, 1), (0, "#f3f6f9"), (1, "#a9b3c4")));
            s.Fill(Box(10, -11, 30, 15, 7), Ink.Down((0, "#d79a68"), (1, "#8a5a42")));
        }, -24);
    }

    /// <summary>Deep noodle strainer; the hand is the origin.</summary>
    static void Strainer(Sketch s)
    {
        s.Line("M0 0L34 -74", Ink.Down((0, "#d79a68"), (1, "#8a5a42")), 10);
        // Starts below the end of the wooden handle, so the two overlap and no gap shows between
        // them.
        s.Line("M30 -66L42 -92", "#aab3c2", 7);
        s.At(72, -96, () =>
        {
            s.Fill("M-34 -4C-34 34 -22 52 0 52S34 34 34 -4Z", Ink.Along(default, new(1, .3f), (0, "#eef1f5"), (.6f, "#c3cad6"), (1, "#8f98ad")));
            // Five wires, 13 apart at the rim and 6 at the bottom, following the basket as it
            // narrows.
            for (var i = -2; i < 3; i++) s.Line($"M{i * 13} 0Q{i * 12} 30 {i * 6} 50", "#8791a6", 2.4f, .6f);
            // The ends move in by .26 for each unit down to stay on the basket's side: at 40 they
            // are at 23.6 instead of 34.
            foreach (var y in new[] { 14, 28, 40 }) s.Line($"M{-34 + y * .26f} {y}Q0 {y + 9} {34 - y * .26f} {y}", "#8791a6", 2.4f, .6f);
            // The opening is painted after the wires to cover their upper ends, and the noodles
            // after it so that they stand out of the basket.
            s.Fill(Oval(0, -4, 35, 15), "#e3e8ee");
            s.Fill(Oval(0, -3, 29, 11), "#8f98ad");
            for (var i = 0; i < 7; i++) s.Line($"M{-24 + i * 6} 0C{-26 + i * 7} -26 {-2 + i * 4} -30 {4 + i * 4} -2", i % 2 > 0 ? "#f7dfa0" : "#e8c47c", 6);
        });
    }

    static void Topping(Sketch s)
    {
        s.At(0, 10, () => Tableware.Bowl(s, 42, Hex("#d9705f"), tilt: .55f));
        s.Line("M-14 -42v12M14 -42v12M0 -50v16", "#f2b84b", 6);
    }

    /// <summary>The board's picture shows through the middle.</summary>
    static void PuzzleFrame(Sketch s)
    {
        // A real hole, not paint: the band is 26 wide, and fill and shadow are made from it. Its
        // inner corners end at 26 + 16 = 42, within the 70 that are kept.
        var frame = Box(0, 0, 200, 200, 40).Op(Box(26, 26, 148, 148, 16), SKPathOp.Difference);
        s.Fill(frame, Plum, .4f, 10);
        s.Fill(frame, Ink.Along(default, new(.6f, 1), (0, Palette.Chestnut.Lit(.4f)), (.5f, Palette.Chestnut), (1, Palette.Chestnut.Shaded(.25f))));
        s.Line(Box(5, 5, 190, 190, 35), "#f3cfa2", 4, .55f);
        s.Line(Box(24, 24, 152, 152, 17), Palette.Chestnut.Shaded(.5f), 4, .7f);
    }

    /// <summary>
    /// A square with a knob at the top and one on the right. Each knob's centre is 6 outside the
    /// edge, so with radius 9 it sinks 3 into the square and holds on. The coloured and the white
    /// sprite share this path and cover each other exactly.
    /// </summary>
    static SKPath Piece => Union(Box(-27, -12, 40, 40, 4), Circle(-7, -18, 9), Circle(19, 8, 9));

    static void PuzzlePiece(Sketch s) => s.Fill(Piece, Ink.Sheen("#f9a58e", "#ea7560"));

    /// <summary>Three pieces hold together; the fourth, with a paw on it, comes.</summary>
    static void PuzzlePieces(Sketch s)
    {
        const float cell = 88;
        // Hides the class's own Cut within this method. Side points use the sketch's coordinates,
        // so a knob and its socket can name the same circle: -16, -56 joins the first two pieces.
        SKPath Cut(float x, float y, params (float X, float Y, bool IsKnob)[] sides)
        {
            var path = Box(x, y, cell, cell, 7);
            // A knob is added to the square and a socket taken away, both with radius 13, which is
            // what makes them fit.
            foreach (var side in sides) path = path.Op(Circle(side.X, side.Y, 13), side.IsKnob ? SKPathOp.Union : SKPathOp.Difference);
            return path;
        }
        foreach (var (piece, light) in new[]
        {
            (Cut(-112, -100, (-24 + 8, -56, true), (-68, -12 + 8, true)), "#e9e9e9"), (Cut(-22, -100, (-24 + 8, -56, false), (22, -12 - 8, false)), "#ffffff"),
            (Cut(-112, -10, (-68, -12 + 8, false), (-24 - 8, 34, false)), "#ffffff"),
        })
        {
            // Shadow and felt go piece by piece, so a later piece throws its shadow on those
            // before it.
            s.Shadow(piece, 3, 6, 5, .3f);
            s.Felt(piece, Hex(light), 22);
        }
        s.At(56, 56, 1, () =>
        {
            // Has its own origin in the middle of the cell, since the piece is moved and turned.
            // Its knob on the left answers the socket on the right of the lower left piece.
            var piece = Cut(-44, -44, (-44 - 8, 0, true));
            s.Shadow(piece, 4, 9, 7, .36f);
            s.Felt(piece, Hex("#fffaf0"), 22);
            Signs.Paw(s, 0, 3, 1.6f, "#d5ccd2");
        }, 9);
    }

    static void Drop(Sketch s, float r)
    {
        // The tip is at -1.5 r and the half circle below ends at 1.45 r. For r = 15 that is -22.5
        // to 21.75, inside the sprite's height of 52.
        s.Fill($"M0 {-r * 1.5f}C{r * .5f} {-r * .7f} {r} {-r * .1f} {r} {r * .45f}A{r} {r} 0 0 1 {-r} {r * .45f}C{-r} {-r * .1f} {-r * .5f} {-r * .7f} 0 {-r * 1.5f}Z", Ink.Down((0, "#eaf7fb"), (1, "#8fc3da")));
        s.Fill(Circle(-r * .25f, r * .3f, r * .25f), SKColors.White);
    }

    static void Onion(Sketch s)
    {
        // Ovals from large to small, each leaving a ring of the one beneath. The first is 2 lower
        // and shows as the slice's thickness.
        s.Fill(Oval(0, 2, 15, 11), "#7fae66");
        s.Fill(Oval(0, 0, 15, 11), "#a9cf88");
        s.Fill(Oval(0, 0, 8, 5.4f), "#eff7d8");
        s.Fill(Oval(0, 0, 3.6f, 2.4f), "#b7d698");
    }

    /// <summary>A felt rosette with a stitched edge.</summary>
    static void Frill(Sketch s)
    {
        // 22 scallops of radius 22 sit about 42 apart, less than their width of 44, so they
        // overlap and the edge has no gaps. The float 360f matters: whole numbers would round the
        // angles and space them unevenly.
        var edge = Union([Circle(0, 0, 148), .. Enumerable.Range(0, 22).Select(i => i * 360f / 22).Select(a => Circle(148 * Cos(a), 148 * Sin(a), 22))]);
        s.Shadow(edge, 4, 10, 8, .3f);
        s.Felt(edge, Hex("#ee8b78"), 40);
        // The stitches follow the round core at 143, not the scallops.
        s.Line(Circle(0, 0, 143), "#fff1de", 5, dash: [15, 11]);
    }
}

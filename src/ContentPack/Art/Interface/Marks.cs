/*
 * Draws the small signs that stand beside numbers and gathers them as sprites for the interface
 * atlas. All pairs each sprite name and size with a drawing and hands both to Part.Fixed, which
 * wraps the drawing in a delegate and puts the origin in the sprite's middle. The drawing methods
 * keep no state: each paints on the Sketch it is given, from back to front, so the order of calls
 * inside a method decides what covers what. Some take a centre and radius, others have a fixed
 * size and rely on the caller to scale them. SmallIcons and GameControls draw with several of them
 * too.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Money, likes, hearts, medals, time: small signs that stand beside numbers.</summary>
static partial class Marks
{
    /// <summary>
    /// Built anew at each read. Sizes given here leave out the margin, which Part.Fixed adds by
    /// name.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        Part.Fixed(Sprites.Badge, 50, 50, Badge),
        Part.Fixed(Sprites.BadgeAlert, 50, 50, s =>
        {
            // The plain badge comes first as the ground; bar and dot of the exclamation mark go on
            // top.
            Badge(s);
            s.Line("M0 -10V2", SKColors.White, 6.5f);
            s.Fill(Circle(0, 11, 3.7f), SKColors.White);
        }),
        Part.Fixed(Sprites.NewMark, 124, 62, s =>
        {
            Surfaces.Surface(s, Box(-62, -31, 124, 62, 31), Ink.Down((0, "#ff8b7d"), (1, "#e54b4b")), 5, 5, .35f);
            // Set in by 3 and 5 wide, the line covers the band from .5 to 5.5 inside the edge, so
            // a hair of red stays outside it.
            s.Line(Box(-59, -28, 118, 56, 28), Palette.Paper, 5);
        }),
        Part.Fixed(Sprites.Coin, 76, 80, s => Coin(s, 0, -2, 36)), Part.Fixed(Sprites.Gem, 76, 80, s => Gem(s, 0, 0, 37)),
        Part.Fixed(Sprites.SparklingGem, 76, 80, s => Gem(s, 0, 0, 37, Icons.Valuables.Sparkling)),
        Part.Fixed(Sprites.Ticket, 96, 80, s => s.At(0, 0, .42f, () => Icons.Valuables.GachaTicket(s))),
        // On coloured buttons, with a paper rim.
        Part.Fixed(Sprites.CoinOnButton, 64, 64, s => { s.Fill(Circle(0, 0, 32), "#fff6e6"); Coin(s, 0, -1, 26); }),
        Part.Fixed(Sprites.GemOnButton, 64, 64, s => { s.Fill(Circle(0, 0, 32), "#fff6e6"); Gem(s, 0, 0, 26); }),
        Part.Fixed(Sprites.Thumb, 72, 80, Thumb), Part.Fixed(Sprites.Heart, 76, 76, s => Heart(s, Palette.Coral), 1.08f),
        Part.Fixed(Sprites.Crown, 70, 50, Crown), Part.Fixed(Sprites.Clock, 36, 36, s => Clock(s, Palette.PaleLettering)),
        Part.Fixed(Sprites.ClockRed, 36, 36, s => Clock(s, Hex("#e0694f"))),
        Part.Fixed(Sprites.Sun, 56, 56, Sun), Part.Fixed(Sprites.Moon, 48, 48, s => Moon(s, 24)), Part.Fixed(Sprites.Dial, 144, 82, s => s.At(0, 31, () => Dial(s))),
        Part.Fixed(Sprites.GachaPoint, 64, 64, s => GachaPoint(s, 30)), Part.Fixed(Sprites.Paw, 100, 92, s => Signs.Paw(s, 0, 2, 4.1f, SKColors.White)),
        Part.Fixed(Sprites.Stamp, 132, 132, Stamp), Part.Fixed(Sprites.Bowl, 60, 60, s => s.At(0, -10, () => Tableware.Bowl(s, 27, Hex("#e8806c")))),
        Part.Fixed(Sprites.Arrow, 60, 60, s => s.Line("M-20 0H20M4 -16L20 0L4 16", Palette.Coral, 10)),
        .. Enumerable.Range(0, 4).Select(type => Part.Fixed(Sprites.Medal(type), 104, 110, s => s.At(0, -2, () => Medal(s, 47, type)))),
        .. Enumerable.Range(1, 3).Select(rank => Part.Fixed(Sprites.RankMedal(rank), 88, 98, s => s.At(0, -4, () => Medal(s, 42, 4 - rank, () => Number(s, rank)))))
    ];

    /// <summary>
    /// Radii 25 and 21 leave a white rim of 4.
    /// </summary>
    static void Badge(Sketch s)
    {
        s.Fill(Circle(0, 0, 25), SKColors.White);
        s.Fill(Circle(0, 0, 21), Ink.Down((0, "#ff7f73"), (1, "#e54b4b")));
    }

    public static void Star(Sketch s, float x, float y, float radius, SKColor? colour = null, bool rim = false)
    {
        var c = colour ?? Hex("#f6bf4b");
        var shape = Forms.Star(x, y, radius);
        // The stroke lies half inside the outline, and the face painted later hides that half.
        // What shows is a rim of .23 of the radius: 4.6 for a star of radius 20.
        if (rim) s.Line(shape, Palette.Paper, radius * .46f);
        s.Fill(Moved(shape, 0, radius * .09f), c.Shaded(.5f));
        s.Fill(shape, Ink.Sheen(c.Lit(.6f), c));
    }

    /// <summary>
    /// The lowest disc sits a tenth of the radius further down and shows as the coin's edge, so a
    /// coin needs more room below than above. With radius 36 at y -2 it ends at -2 + 3.6 + 36 =
    /// 37.6, just inside the sprite's half height of 40.
    /// </summary>
    public static void Coin(Sketch s, float x, float y, float radius, bool silver = false)
    {
        s.Fill(Circle(x, y + radius * .1f, radius), silver ? "#8b95ad" : "#c98327");
        s.Fill(Circle(x, y, radius), silver ? Ink.Sheen("#f3f6fa", "#b4bed0") : Ink.Sheen("#ffe59a", "#f2b03c"));
        s.Fill(Circle(x, y, radius * .76f), silver ? Ink.Sheen("#bcc6d6", "#e9eef5") : Ink.Sheen("#f4b646", "#ffd873"));
        Signs.Paw(s, x, y + radius * .08f, radius / 24, "#fff6d8");
    }

    /// <summary>
    /// Facets must hold at least six colours, one for each wedge; a shorter array fails on its
    /// index.
    /// </summary>
    public static void Gem(Sketch s, float x, float y, float radius, string[]? facets = null)
    {
        string[] colours = facets ?? ["#8fc0f4", "#6c9fe6", "#5687d6", "#6fa4e8", "#a5d2fa", "#d3eeff"];
        // Corners run clockwise from the top, as y grows downwards. Wedge i lies between corner i
        // and the next, so the colours follow the same order.
        var corners = new[] { V(0, -1), V(.82f, -.42f), V(.82f, .36f), V(0, 1), V(-.82f, .36f), V(-.82f, -.42f) }.Select(c => V(x, y) + c * radius).ToArray();
        var middle = V(x - radius * .1f, y - radius * .08f);
        s.Clip(Round(corners, radius * .26f), () =>
        {
            // An undercoat for the whole clip, so that fine gaps between neighbouring wedges don't
            // let the background through. The remainder below joins corner 5 back to corner 0.
            s.Fill(Circle(x, y, radius * 1.1f), colours[2]);
            for (var i = 0; i < 6; i++) s.Fill(Poly([middle, corners[i], corners[(i + 1) % 6]]), colours[i]);
        });
        s.Fill(Round([V(x - radius * .42f, y - radius * .36f), V(x, y - radius * .62f), V(x + radius * .36f, y - radius * .34f), V(x, y + radius * .02f)], 3),
            "#ffffff", .8f);
    }

    /// <summary>A cat's paw giving a thumbs-up, 60 wide.</summary>
    public static void Thumb(Sketch s)
    {
        s.Fill(Box(-27, -5, 16, 40, 7), Palette.Mustard.Lit(.1f));
        s.Fill("M-7 -4C-1 -10 1 -18 1 -26C1 -35 14 -36 16 -26C18 -18 15 -11 14 -6H26C34 -6 36 3 31 6C35 9 34 17 29 18C32 22 28 28 24 28C24 33 20 35 15 35H2C-3 35 -7 33 -7 28Z",
            Ink.Down((0, Palette.Coral.Lit(.35f)), (1, Palette.Coral)));
        s.Line("M20 6H28M19 18H26", Palette.Coral.Shaded(.4f), 2.6f, .6f);
    }

    public static void Heart(Sketch s, SKColor colour)
    {
        // Fixed size, 64 wide; callers scale it. The same outline is painted twice, first 4 lower
        // and darker as the edge.
        const string shape = "M0 30C-14 18 -32 6 -32 -12C-32 -26 -21 -32 -13 -32C-6 -32 -2 -28 0 -23C2 -28 6 -32 13 -32C21 -32 32 -26 32 -12C32 6 14 18 0 30Z";
        s.At(0, 4, () => s.Fill(shape, colour.Shaded(.45f)));
        s.Fill(shape, Ink.Sheen(colour.Lit(.45f), colour));
        s.Line("M-21 -14Q-20 -23 -12 -24", SKColors.White, 6, .8f);
    }

    public static void Lock(Sketch s, SKColor colour)
    {
        // The shackle's legs end at -4, and the body, painted next, starts at -5 and covers their
        // ends.
        s.Line("M-11 -4V-12A11 11 0 0 1 11 -12V-4", colour, 6.5f);
        s.Fill(Box(-18, -5, 36, 28, 8), colour);
        s.Fill(Circle(0, 7, 4.4f), "#fffaf0");
        s.Fill(Box(-2, 8, 4, 8, 2), "#fffaf0");
    }

    public static void Crown(Sketch s)
    {
        const string shape = "M-22 14L-26 -10L-11 1L0 -17L11 1L26 -10L22 14Z";
        var gold = Ink.Down((0, "#ffdd83"), (1, "#f0ab36"));
        // A stroke of 6 in the fill's own gold makes the crown 3 larger all round.
        s.Line(shape, gold, 6);
        s.Fill(shape, gold);
        s.Line("M-17 11H17", "#fff4cf", 4, .8f);
    }

    static void Clock(Sketch s, SKColor colour)
    {
        s.Line(Circle(0, 0, 13.5f), colour, 4.4f);
        s.Line("M0 -7V1L5 4", colour, 4);
    }

    /// <param name="sign">In place of the paw.</param>
    public static void Medal(Sketch s, float radius, int type, Action? sign = null)
    {
        // Type 0 is the pale, flat medal with a dashed ring. It returns early, so a sign passed
        // with it is never drawn.
        if (type == 0)
        {
            s.Fill(Circle(0, 0, radius), Palette.Rule);
            s.Line(Circle(0, 0, radius * .74f), "#dccab6", 3.4f, dash: [5, 6]);
            Signs.Paw(s, 0, 0, radius / 23, "#dccab6");
            return;
        }
        // Types 1 and 2 have their own pair of colours; any other number but 0 gets the golden
        // one. Rank medals pass 4 - rank: rank 1 becomes type 3 and gold, rank 3 becomes type 1.
        var (light, dark) = ((string, string))(type switch { 1 => ("#e9b08a", "#b9764f"), 2 => ("#e6ebf2", "#a3aec2"), _ => ("#ffe08a", "#eca62f") });
        s.Fill(Circle(0, radius * .13f, radius), Hex(dark).Shaded(.35f));
        s.Fill(Circle(0, 0, radius), Ink.Sheen(light, dark));
        // Light and dark change places here, which makes the inner disc look sunk into the outer
        // one.
        s.Fill(Circle(0, 0, radius * .75f), Ink.Sheen(dark, light));
        // The sign is not told the radius, so it has to bring a size that fits.
        if (sign == null) Signs.Paw(s, 0, radius * .03f, radius / 22, "#fffaf0");
        else sign();
    }

    static void Number(Sketch s, int number)
    {
        // Centred by the bounds of its outline, not by its advance or baseline: if they run from 4
        // to 20, the middle is 12 and the word moves 12 to the left.
        var word = Lettering.Word($"{number}", 48);
        s.Fill(Moved(word, -word.TightBounds.MidX, -word.TightBounds.MidY), "#fffaf0");
    }

    static void Stamp(Sketch s)
    {
        const string red = "#ea6a58";
        s.Fill(Circle(0, 0, 62), "#fff8ee");
        s.Fill(Circle(0, 0, 58), red, .12f);
        // The stroke reaches 58 + 3.5 = 61.5, so the cream disc of 62 still lies under all of it.
        s.Line(Circle(0, 0, 58), red, 7);
        s.Line(Circle(0, 0, 48), red, 2.6f, .8f, dash: [7, 6]);
        Signs.Paw(s, 0, 2, 2.8f, red);
    }
}

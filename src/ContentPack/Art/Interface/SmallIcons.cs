/*
 * Draws the flat signs for buttons and setting rows and lists them as sprites of one common size.
 * All goes through Icon, which fixes the size and leaves the rest to Part.Fixed; a sign that needs
 * a colour or scale is wrapped in a small lambda. The drawings hold no state and paint from back
 * to front round the origin. Several borrow from RoundButtons, Marks, Signs or Grooming, so a
 * change of shape there shows up here as well.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Signs on buttons and setting rows, flat, about 76 wide, drawn round their middle.</summary>
static class SmallIcons
{
    public static IEnumerable<Picture> All =>
    [
        Icon(Sprites.HelpIcon, s => { s.Fill(Circle(0, 0, 32), Fade(Palette.Teal)); RoundButtons.QuestionMark(s, SKColors.White, 1.25f); }),
        Icon(Sprites.Info, s => { s.Fill(Circle(0, 0, 32), Fade(Palette.Sky)); s.Fill(Circle(0, -14, 5.4f), SKColors.White); s.Line("M0 0V15", SKColors.White, 9); }),
        Icon(Sprites.Gear, Gear), Icon(Sprites.Transfer, Transfer), Icon(Sprites.Home, Home), Icon(Sprites.Terms, Terms), Icon(Sprites.Broom, Broom),
        Icon(Sprites.Mail, Mail),
        Icon(Sprites.Note, s => Note(s, Palette.Coral)), Icon(Sprites.Effects, Effects), Icon(Sprites.Voice, Voice), Icon(Sprites.Picture, Landscape),
        Icon(Sprites.Language, Language), Icon(Sprites.Bin, Bin),
        Icon(Sprites.Brush, s => s.At(-9, -11, .235f, () => Grooming.Brush(s), -38)),
        Icon(Sprites.Sort, s => s.Line("M-22 -14H22M-22 0H12M-22 14H2", Palette.Teal, 7.5f)),
        Icon(Sprites.Descending, s => s.Line("M0 -18V18M-13 6L0 19L13 6", Palette.Teal, 7.5f)),
        Icon(Sprites.Ascending, s => s.Line("M0 18V-18M-13 -6L0 -19L13 -6", Palette.Teal, 7.5f)),
        Icon(Sprites.Pencil, s => Pencil(s, 1)), Icon(Sprites.Link, Phone), Icon(Sprites.Key, Key), Icon(Sprites.Stall, Stall), Icon(Sprites.Pass, Pass),
        Icon(Sprites.Hanger, Hanger),
        Icon(Sprites.Play, s => { s.Line("M-10 -15L16 0L-10 15Z", SKColors.White, 8); s.Fill("M-10 -15L16 0L-10 15Z", SKColors.White); }),
        Icon(Sprites.Copy, s => { s.Line(Box(-20, -20, 30, 34, 7), Palette.PaleLettering, 5.5f); s.Fill(Box(-9, -10, 32, 36, 8), Palette.PaleLettering); }),
        Icon(Sprites.Film, Film)
    ];

    /// <summary>
    /// The box reaches 44 from the middle on each side. The stall's awning, with its bar out to 41,
    /// comes close to that limit.
    /// </summary>
    static Picture Icon(string name, Action<Sketch> draw) => Part.Fixed(name, 88, 88, draw);

    /// <summary>
    /// From a lightened tone at the top to the colour itself at the bottom.
    /// </summary>
    static Ink Fade(SKColor c) => Ink.Down((0, c.Lit(.38f)), (1, c));

    public static void Film(Sketch s)
    {
        s.Fill(Box(-32, -24, 64, 48, 10), Fade(Palette.Lavender));
        // The stroke adds 3 round the triangle and the fill closes its middle; both use the same
        // path and have to change together.
        s.Line("M-7 -11L13 0L-7 11Z", SKColors.White, 6);
        s.Fill("M-7 -11L13 0L-7 11Z", SKColors.White);
    }

    static void Gear(Sketch s)
    {
        // Eight teeth, 45 degrees apart. Each box starts at 16 from the middle, and the disc of 26
        // painted next hides the inner ends.
        for (var a = 0; a < 360; a += 45) s.Fill(Turned(Box(-8, -34, 16, 18, 5), a), "#a08578");
        s.Fill(Circle(0, 0, 26), Ink.Down((0, "#c3b3a8"), (1, "#947a70")));
        s.Fill(Circle(0, 0, 10.5f), Palette.Paper);
        s.Line("M-17 -8A19 19 0 0 1 -6 -18", SKColors.White, 4.4f, .7f);
    }

    static void Transfer(Sketch s)
    {
        s.Fill(Box(-38, -27, 33, 54, 9), Ink.Down((0, "#a6dccf"), (1, "#5fb0a4")));
        s.Fill(Box(5, -27, 33, 54, 9), Ink.Down((0, "#b5cdf0"), (1, "#7ea6dc")));
        s.Fill(Box(-32, -19, 21, 32, 4), "#fffaf0");
        s.Fill(Box(11, -19, 21, 32, 4), "#fffaf0");
        // Last, because the arrow crosses from one device to the other over the gap of 10 between
        // them.
        s.Line("M-21 -3H19M10 -13L20 -3L10 7", Palette.Coral, 7);
    }

    static void Home(Sketch s)
    {
        s.Fill(Box(-25, -10, 50, 43, 7), Ink.Down((0, "#fff3dc"), (1, "#f3d9b4")));
        s.Fill("M-9 33V12Q-9 5 0 5T9 12V33Z", Palette.Chestnut);
        // The roof is one thick stroke, painted after the wall to cover its upper edge.
        s.Line("M-33 -8L0 -33L33 -8", Palette.Coral, 12);
    }

    static void Terms(Sketch s)
    {
        s.Fill(Box(-25, -33, 50, 66, 11), Ink.Along(default, new(1, 1), (0, "#ffe9c8"), (1, "#f3cf98")));
        // The third line stops at -1 to stay clear of the seal, whose left edge is at 13 - 12 = 1.
        s.Line("M-13 -17H13M-13 -3H13M-13 11H-1", "#b98455", 5.5f);
        s.Fill(Circle(13, 18, 12), Palette.Coral);
        Signs.Paw(s, 13, 18.5f, .72f, "#fff6e6");
    }

    static void Broom(Sketch s)
    {
        // The handle comes first, so that the bristles and the coral band cover its lower end.
        s.Line("M22 -35L2 2", Ink.Down((0, "#d79a68"), (1, "#a5673f")), 8.5f);
        s.Fill("M-10 -6L14 7L6 34Q-16 36 -34 20Z", Ink.Along(default, new(.3f, 1), (0, "#ffd98a"), (1, "#eda93f")));
        s.Line("M-13 -9L17 8", Palette.Coral, 8);
        // The small l is relative: the first bristle line runs from -18, 25 to -11, 11.
        s.Line("M-18 25l7 -14M-5 30l4 -14", "#c98327", 3.4f);
        Marks.Star(s, 28, 14, 10, Hex("#8fc7e8"));
    }

    static void Mail(Sketch s)
    {
        s.Fill(Box(-35, -25, 70, 50, 12), Ink.Down((0, "#ffc9ba"), (1, "#ee8d7a")));
        s.Line("M-29 -17L0 7L29 -17", "#fffaf0", 6.5f);
    }

    public static void Note(Sketch s, SKColor colour)
    {
        s.Line("M-9 18V-20L17 -26V12", colour, 7);
        // The heads' right ends, at -6 and 20, nearly meet the outer edges of the stems at -5.5
        // and 20.5. Move a stem and its head together.
        s.Fill(Oval(-17, 19, 11, 8.6f), colour);
        s.Fill(Oval(9, 13, 11, 8.6f), colour);
    }

    static void Effects(Sketch s)
    {
        const string horn = "M-26 -9H-14L2 -23V23L-14 9H-26Z";
        s.Line(horn, Palette.Mustard, 6);
        s.Fill(horn, Palette.Mustard);
        s.Line("M14 -11Q21 0 14 11M24 -20Q37 0 24 20", Palette.Mustard, 6.5f);
    }

    public static void Voice(Sketch s)
    {
        var yellow = Ink.Down((0, "#ffd27a"), (1, "#f2ae43"));
        // The bubble's tail starts at 14, above the bubble's lower edge at 21. Painted first, it
        // loses its upper part under the bubble and seems to grow out of it.
        s.Fill("M-14 14L-18 36L8 16Z", "#f2ae43");
        s.Fill(Box(-36, -31, 72, 52, 23), yellow);
        s.Line("M-15 -9V-1M0 -17V7M15 -11V1", "#fffaf0", 7.5f);
    }

    static void Landscape(Sketch s)
    {
        s.Fill(Box(-29, -24, 58, 48, 10), Ink.Down((0, "#b5cdf0"), (1, "#7ea6dc")));
        s.Fill(Box(-22, -17, 44, 34, 4), "#eef6fb");
        s.Fill(Circle(10, -6, 5.5f), "#f2b84b");
        // The hills' lower corners are rounded by 4 like the picture's own, else they would stick
        // out over the frame.
        s.Fill("M-22 13V7L-9 -6L3 8L9 3L22 13Q22 17 18 17H-18Q-22 17 -22 13Z", "#7fb08c");
    }

    static void Language(Sketch s)
    {
        s.Fill(Circle(0, 0, 28), Fade(Palette.Lavender));
        s.Line(Oval(0, 0, 11, 27), "#fffaf0", 4.6f);
        // At these heights the globe of radius 28 is between 26 and 27 wide to each side, so lines
        // to 26 end just inside its edge.
        s.Line("M-26 -8H26M-26 9H26", "#fffaf0", 4.6f);
    }

    static void Bin(Sketch s)
    {
        var red = Hex("#e8786c");
        s.Fill("M-18 -12H18L15 22Q14 28 8 28H-8Q-14 28 -15 22Z", Fade(red));
        s.Line("M-24 -16H24M-8 -24H8", red, 8);
        s.Line("M-6 -2V16M6 -2V16", "#fffaf0", 5);
    }

    /// <summary>
    /// Drawn upright, then turned by 40 degrees as a whole. The rubber, shaft and point overlap by
    /// 1 or 2, which keeps seams from opening between them.
    /// </summary>
    public static void Pencil(Sketch s, float size) => s.At(0, 0, size, () =>
    {
        s.Fill(Box(-8, -32, 16, 12, 5), Palette.Coral);
        s.Fill(Box(-8, -22, 16, 36), Ink.Across((0, "#ffd98a"), (1, "#eda93f")));
        s.Fill("M-8 13H8L1.5 30Q0 33 -1.5 30Z", "#f7e3c4");
        s.Fill("M-3.4 25H3.4L1.5 30Q0 33 -1.5 30Z", Palette.Lettering);
    }, 40);

    static void Phone(Sketch s) => s.At(0, 0, .78f, () =>
    {
        s.Fill(Box(-30, -46, 60, 92, 16), Ink.Down((0, "#a6dccf"), (1, "#5fb0a4")));
        s.Fill(Box(-21, -35, 42, 62, 7), "#fffaf0");
        s.Fill(Circle(0, 36, 5), "#e6f6f1");
        // Scales multiply: .46 within .78 makes about .36, so the heart of 64 is some 23 wide
        // here.
        s.At(0, -5, .46f, () => Marks.Heart(s, Palette.Coral));
    });

    /// <summary>
    /// Drawn lying along the x axis and then turned by -42 degrees. The hole in the bow is cream
    /// paint, not an opening.
    /// </summary>
    static void Key(Sketch s) => s.At(-2, 3, .66f, () =>
    {
        s.Line("M-12 1H48M34 0V18M48 0V14", "#eda93f", 13);
        s.Fill(Circle(-28, 0, 26), Ink.Down((0, "#ffdd83"), (1, "#eda93f")));
        s.Fill(Circle(-28, 0, 10), "#fff6e2");
    }, -42);

    static void Stall(Sketch s)
    {
        s.Fill(Box(-32, -8, 64, 42, 7), Ink.Down((0, "#e9c08c"), (1, "#c98d5e")));
        s.Fill(Box(-20, 4, 40, 30, 5), "#fff3dd");
        // Four stripes of 20 start at -40, -20, 0 and 20 and end in half circles of radius 10. The
        // small letters in the path are relative, so only the starting point changes. The bar
        // painted next hides their upper edges.
        for (var i = 0; i < 4; i++) s.Fill($"M{-40 + i * 20} -34h20v28a10 10 0 0 1 -20 0z", i % 2 == 0 ? "#f0846f" : "#fffaf0");
        s.Fill(Box(-41, -38, 82, 9, 4.5f), "#c9604c");
    }

    static void Pass(Sketch s) => s.At(0, 0, 1, () =>
    {
        s.Fill(Box(-37, -27, 74, 54, 11), Ink.Down((0, "#b9a8ea"), (1, "#8d78cb")));
        s.Line(Box(-30, -20, 60, 40, 7), "#efe8ff", 3, dash: [7, 6]);
        // The star is inside the turned drawing, so it tilts by -8 degrees with the card.
        Marks.Star(s, 0, 1, 17);
    }, -8);

    public static void Hanger(Sketch s)
    {
        s.Line("M-5 -20A8 8 0 1 1 2 -11V-4", Palette.Lavender.Shaded(.2f), 6);
        // A closed outline without a fill: what lies behind the icon shows through the hanger.
        s.Line("M0 -4L32 15Q35 21 28 21H-28Q-35 21 -32 15Z", Ink.Down((0, Palette.Lavender.Lit(.2f)), (1, Palette.Lavender.Shaded(.2f))), 8);
    }
}

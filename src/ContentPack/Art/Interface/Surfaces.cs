/*
 * Builds the grounds on which the interface stands: cards, rows, ribbons, tags and the footer's
 * wood, nearly all of them stretchable. All lists them through small recipes that set size, radius
 * and colours and pass on to Part.Stretched. There the body starts at 0, 0 and shadows fall into
 * the sprite's margin. The widths to keep are part of each recipe: corners and other details have
 * to lie inside them, because whatever is between them gets stretched. Wood alone builds its
 * Picture directly.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Paper cards, rows, ribbons, pills, tags and the wooden foot.</summary>
static class Surfaces
{
    /// <summary>
    /// One ink shared by the teal card and the teal pill.
    /// </summary>
    static readonly Ink TealFace = Ink.Down((0, "#7ccabb"), (1, "#5fb0a4"));

    public static IEnumerable<Picture> All =>
    [
        Shaded(Sprites.Card, 112, 112, 44, Palette.Paper, 7, 9, .26f),
        Shaded(Sprites.CardTeal, 112, 112, 48, TealFace, 7, 9, .3f),
        Part.Stretched(Sprites.Dialog, 132, 132, 62, 62, s =>
        {
            Surface(s, Box(0, 0, 132, 132, 56), "#fffaf0", 14, 18, .5f);
            s.Line(Box(16, 16, 100, 100, 42), "#f1dfc6", 4);
        }),
        Coupon, NameCard,
        Part.Stretched(Sprites.Sheet, 132, 132, 62, 62, s => Surface(s, Box(0, 0, 132, 132, 56), Palette.Paper, -7, 12, .32f)),
        Plain(Sprites.RowPlain, 76, 30, Palette.Row),
        Ready(Sprites.RowReady, "#fdeccb", "#f6cf86", 5), Ready(Sprites.RowPass, "#fff3cf", "#f2b84b", 6),
        Ready(Sprites.RowSilver, "#edf0f6", "#c9d2e2", 5), Ready(Sprites.RowBronze, "#f8e4d6", "#e6b796", 5),
        Plain(Sprites.Tile, 88, 36, Palette.Row), Plain(Sprites.TileYellow, 88, 36, "#fdeccb"), Plain(Sprites.TilePink, 88, 36, "#fbe1d6"),
        Plain(Sprites.IconTile, 84, 26, Ink.Down((0, "#fffdf8"), (1, "#f6e3ca"))),
        Ribbon(Sprites.Ribbon, "#f79a83", "#ea7560", "#ffd9c9"), Ribbon(Sprites.RibbonSky, "#9d94dc", "#756cbe", "#d9d2f6"),
        Headline(Sprites.HeadlineCoral, "#fba189", "#ea7058", "#ffd9c9", "#d9614f", "#b84a43"),
        Headline(Sprites.HeadlineViolet, "#9d94dc", "#756cbe", "#d9d2f6", "#6f68b4", "#514a90"),
        Shaded(Sprites.Pill, 108, 88, 44, Palette.Paper, 7, 9, .26f), Shaded(Sprites.PillTeal, 72, 52, 26, TealFace, 4, 5, .26f),
        Plain(Sprites.TagInk, 52, 26, Palette.Lettering, 40), Plain(Sprites.TagTeal, 52, 26, Palette.Teal, 40), Plain(Sprites.TagCoral, 52, 26, Palette.Coral, 40),
        Plain(Sprites.TagMustard, 52, 26, Palette.Mustard, 40), Plain(Sprites.TagPaper, 52, 26, "#fffaf0", 40), Plain(Sprites.TagRule, 52, 26, Palette.Rule, 40),
        Plain(Sprites.FrameCream, 76, 30, "#fff6e6"), Plain(Sprites.FrameWhite, 76, 30, "#fffefa"), Plain(Sprites.FrameGrey, 76, 30, "#ddd3ca"),
        Part.Stretched(Sprites.Line, 8, 4, 3, 1, s => s.Fill(Box(0, 0, 8, 4, 2), Palette.Rule)),
        Part.Stretched(Sprites.DottedLine, 600, 6, 3, 3, s => s.Line("M3 3H597.5", "#e6cfae", 5, dash: [.1f, 14.86f])),
        Wood(Sprites.Wood, "#c98a5c", "#a5673f", "#f0c695"), Wood(Sprites.WoodNight, "#8d6286", "#62426a", "#c9a3c4"),
        Ribbon(Sprites.RankingOpen, "#f79a83", "#ea7560", "#ffd9c9"), Ribbon(Sprites.RankingTotal, "#b5a3ea", "#8d78cb", "#e6dcff"), Ribbon(Sprites.RankingClose, "#d3c5b6", "#bba994", "#f4e9dc"),
        RankingButton
    ];

    /// <summary>
    /// The shadow has to come before the fill, or it would darken the shape. A negative down throws
    /// it upwards, as the sheet does with -7.
    /// </summary>
    public static void Surface(Sketch s, SKPath shape, Ink fill, float down = 7, float blur = 9, float opacity = .26f)
    {
        s.Shadow(shape, 0, down, blur, opacity);
        s.Fill(shape, fill);
    }

    /// <summary>
    /// Keeps the corner and 4 more. The height is capped so that at least 2 remain to stretch: the
    /// pill, 88 high with radius 44, would keep 48 at each end but gets 43.
    /// </summary>
    static Picture Shaded(string name, float width, float height, float radius, Ink fill, float down, float blur, float opacity) =>
        Part.Stretched(name, width, height, radius + 4, MathF.Min(radius + 4, height / 2 - 1),
            s => Surface(s, Box(0, 0, width, height, radius), fill, down, blur, opacity));

    /// <summary>
    /// Without a height the body is a square, and then the width also sets the cap for the upper
    /// and lower ends.
    /// </summary>
    static Picture Plain(string name, float width, float radius, Ink fill, float? height = null) =>
        Part.Stretched(name, width, height ?? width, radius + 2, MathF.Min(radius + 2, (height ?? width) / 2 - 1),
            s => s.Fill(Box(0, 0, width, height ?? width, radius), fill));

    /// <summary>Notched where it is torn off. Only the paper to the right of the notches stretches.</summary>
    static Picture Coupon => Part.Stretched(Sprites.Coupon, 440, 268, 380, 133, s =>
    {
        // The notches are half circles of radius 26 round x 330. The left 380 are kept and so are
        // the right 48, which hold the corner of 44; that leaves 440 - 380 - 48 = 12 to stretch.
        var paper = (Outline)"M44 0H304A26 26 0 0 0 356 0H396A44 44 0 0 1 440 44V224A44 44 0 0 1 396 268H356A26 26 0 0 0 304 268H44A44 44 0 0 1 0 224V44A44 44 0 0 1 44 0Z";
        Surface(s, paper.Path, Palette.Paper);
        s.Line("M330 45V226", "#e6cfae", 5, dash: [.1f, 14.86f]);
    }, keepRight: 48);

    static Picture NameCard => Part.Stretched(Sprites.NameCard, 132, 200, 60, 90, s =>
    {
        Surface(s, Box(0, 0, 132, 200, 56), "#fffaf0", 12, 14, .4f);
        // Repeats the card's upper corners of 56 to fit them exactly. It ends at 84, within the
        // upper 90 that are kept, so the coloured head doesn't grow with the card.
        s.Fill("M0 84V56A56 56 0 0 1 56 0H76A56 56 0 0 1 132 56V84Z", Ink.Down((0, "#f79a83"), (1, "#ea7560")));
    });

    /// <summary>Row that stands out, such as one with something to collect.</summary>
    static Picture Ready(string name, string fill, string line, float width) => Part.Stretched(name, 80, 80, 34, 34, s =>
    {
        s.Fill(Box(0, 0, 80, 80, 30), fill);
        // Set in by half its width, the stroke ends at the body's edge: with 5 it runs from 0 to
        // 5.
        s.Line(Box(width / 2, width / 2, 80 - width, 80 - width, 28), line, width);
    });

    /// <summary>Title ribbon with a stitch. Long, so that the stitches hardly change when it is stretched to another title.</summary>
    static Picture Ribbon(string name, string top, string bottom, string thread) => Part.Stretched(name, 580, 96, 60, 46, s =>
    {
        // The round ends of 48 lie within the 60 kept at each side; 460 of the length can stretch.
        Surface(s, Box(0, 0, 580, 96, 48), Ink.Down((0, top), (1, bottom)), 8, 8, .34f);
        s.Line(Box(12, 10, 556, 76, 38), thread, 3, dash: [11, 9.03f]);
    });

    /// <summary>Large ribbon with tails. The body is 888 x 172, the tails reach out by 64 at its sides and 18 below.</summary>
    static Picture Headline(string name, string top, string bottom, string thread, string tail, string tailEnd) => Part.Stretched(name, 1016, 190, 170, 94, s =>
    {
        // Mirrors one tail about the middle at 508: side 1 spans 888 to 1016, side -1 spans 128 to
        // 0.
        foreach (var side in new[] { -1, 1 })
        {
            string shape = $"M{508 + side * 380} 70L{508 + side * 508} 56L{508 + side * 474} 122L{508 + side * 508} 190L{508 + side * 380} 182Z";
            s.Line(shape, Mix(Hex(tail), Hex(tailEnd), .4f), 10);
            s.Fill(shape, Ink.Down((0, tail), (1, tailEnd)));
        }
        // After the tails, to cover their inner 64. Its round ends stop at 64 + 86 = 150, inside
        // the 170 that are kept.
        Surface(s, Box(64, 0, 888, 172, 86), Ink.Down((0, top), (1, bottom)), 10, 11, .42f);
        s.Line(Box(80, 16, 856, 140, 70), thread, 4, dash: [15, 11.94f]);
    });

    /// <summary>The way to an event's ranking, with a stitch like its ribbons.</summary>
    static Picture RankingButton => Part.Stretched(Sprites.RankingButton, 580, 152, 60, 70, s =>
    {
        var shape = Box(0, 0, 580, 152, 48);
        s.Shadow(shape, 0, 15, 8, .3f);
        // The darker copy hangs 9 below the body and reaches into the margin as the button's
        // thickness.
        s.Fill(Moved(shape, 0, 9), "#6b58a6");
        s.Fill(shape, Ink.Down((0, "#b5a3ea"), (1, "#8d78cb")));
        s.Line(Box(12, 12, 556, 128, 37), "#e6dcff", 3, .85f, dash: [11, 9.03f]);
    });

    /// <summary>The edge under the footer's buttons: 1080 wide, highest in the middle.</summary>
    static Picture Wood(string name, string top, string bottom, string line) => new(name, () => Sketch.Picture(0, -28, 1080, 210, 1, s =>
    {
        // Starts and ends 20 outside the picture, and the closing V230 lies below its lower edge
        // at 182. So the sides and bottom of the closed shape are never seen.
        const string edge = "M-20 48C160 12 340 0 540 0S920 12 1100 48";
        s.Shadow(edge + "V230H-20Z", 0, -6, 10, .3f);
        s.Fill(edge + "V230H-20Z", Ink.Down((0, top), (1, bottom)));
        // The same curve about 4 lower, so the light line of 6 lies inside the wood and not on its
        // rim.
        s.Line("M-20 52C160 16 340 4 540 4S920 16 1100 52", line, 6);
    })) { Atlas = Sprites.Atlas, Border = new(0, 8, 0, 96) };
}

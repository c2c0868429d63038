/*
 * Makes the round buttons of the interface atlas: paper discs with a sign, and coloured rings that
 * come in a normal and an active version. Paper lays shadow and disc and then calls the sign's
 * delegate, so a sign always paints over the paper and works round the origin. Rings yields two
 * sprites for one name and colour, both resting on the same local Rim. Chevron and QuestionMark
 * are open to other drawings and take their size from the caller.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Round paper buttons with one sign, and the coloured rings of footer and title.</summary>
static class RoundButtons
{
    public static IEnumerable<Picture> All =>
    [
        Paper(Sprites.RoundPaper, 46, _ => { }),
        Paper(Sprites.Back, 46, s => Chevron(s, 180, 17)),
        Paper(Sprites.Previous, 46, s => Chevron(s, 180, 17)),
        Paper(Sprites.Next, 46, s => Chevron(s, 0, 17)),
        Paper(Sprites.Pause, 46, s => s.Line("M-11 -15V15M11 -15V15", Palette.Lettering, 11)),
        Paper(Sprites.Help, 46, s => QuestionMark(s, Palette.Teal, 1.1f)),
        Paper(Sprites.Close, 46, s =>
        {
            // Radius 38 on a button of 46 leaves a paper rim of 8.
            s.Fill(Circle(0, 0, 38), Ink.Down((0, "#b98a72"), (1, "#94634f")));
            s.Line("M-13 -13L13 13M13 -13L-13 13", "#fffaf0", 9);
        }),
        Paper(Sprites.Plus, 56, s => Cross(s, Palette.Teal, 20, 11)),
        Paper(Sprites.Minus, 56, s => s.Line("M-20 0H20", Palette.Teal, 11)),
        Paper(Sprites.PlaceHere, 34, s => Cross(s, Palette.Teal, 13, 8)),
        Paper(Sprites.Edit, 36, s =>
        {
            // As large as the button itself, so it hides the paper and only the shadow remains of
            // the ground.
            s.Fill(Circle(0, 0, 36), Ink.Down((0, "#84cfc0"), (1, Palette.Teal)));
            s.At(0, 1, 1, () => s.Fill("M-7 -28Q-7 -31 -4 -31H4Q7 -31 7 -28V-23H-7ZM-7 -20H7V11L1.5 22Q0 24 -1.5 22L-7 11Z", SKColors.White), 40);
        }),
        Part.Fixed(Sprites.SmallHelp, 42, 42, s =>
        {
            s.Fill(Circle(0, 0, 21), Ink.Down((0, Palette.Teal.Lit(.25f)), (1, Palette.Teal)));
            QuestionMark(s, SKColors.White, .62f);
        }),
        .. Rings(Sprites.RingCoral, Palette.Coral), .. Rings(Sprites.RingLavender, Palette.Lavender), .. Rings(Sprites.RingMustard, Palette.Mustard),
        .. Rings(Sprites.RingTeal, Palette.Teal), .. Rings(Sprites.RingSky, Palette.Sky), .. Rings(Sprites.RingWood, Hex("#d3a077"))
    ];

    /// <summary>
    /// Points right at 0 and left at 180 degrees. The tip lies at .6 and the arms at -.4 of the
    /// size, so for 17 it spans -6.8 to 10.2 before the stroke's width.
    /// </summary>
    public static void Chevron(Sketch s, float turn, float size, SKColor? colour = null) =>
        s.At(0, 0, 1, () => s.Line($"M{-size * .4f} {-size}L{size * .6f} 0L{-size * .4f} {size}", colour ?? Palette.Lettering, size * .57f), turn);

    /// <summary>
    /// Size is a factor, not a length; it scales the stroke and the dot along with the curve.
    /// </summary>
    public static void QuestionMark(Sketch s, SKColor colour, float size) => s.At(0, 0, size, () =>
    {
        s.Line("M-9 -10A10 10 0 1 1 5 0Q0 3 0 8", colour, 7.5f);
        s.Fill(Circle(0, 19, 4.8f), colour);
    });

    static void Cross(Sketch s, SKColor colour, float reach, float width) => s.Line($"M{-reach} 0H{reach}M0 {-reach}V{reach}", colour, width);

    /// <summary>
    /// The sprite is just as wide as the disc; the shadow has only the margin that Part.Fixed adds
    /// for this name.
    /// </summary>
    static Picture Paper(string name, float radius, Action<Sketch> sign) => Part.Fixed(name, radius * 2, radius * 2, s =>
    {
        s.Shadow(Circle(0, 0, radius), 0, 7, 8, .28f);
        s.Fill(Circle(0, 0, radius), Palette.Paper);
        sign(s);
    });

    /// <summary>146 wide, ring 8. The active one is filled with the colour of its ring.</summary>
    static IEnumerable<Picture> Rings(string name, SKColor colour)
    {
        // Half of 146. Both versions have the same size and rim, so one can take the other's place
        // without a shift.
        const float radius = 73;
        return
        [
            Part.Fixed(name, 146, 146, s =>
            {
                Rim(s);
                s.Fill(Circle(0, 0, radius - 8), Ink.Down((0, "#fffefa"), (1, "#fff1de")));
            }),
            Part.Fixed(Sprites.Active(name), 146, 146, s =>
            {
                Rim(s);
                s.Fill(Circle(0, 0, radius - 8), Ink.Down((0, colour.Lit(.5f)), (1, colour.Lit(.12f))));
                // Runs from 67.5 to 72.5 on a ring that spans 65 to 73, so most of the ring turns
                // cream and thin edges of colour remain.
                s.Line(Circle(0, 0, radius - 3), "#fffaf0", 5);
            })
        ];

        void Rim(Sketch s)
        {
            s.Shadow(Circle(0, 0, radius), 0, 8, 8, .34f);
            // The darker disc has to come before the face: only the 5 by which it hangs lower may
            // show, as the button's thickness.
            s.Fill(Circle(0, 5, radius), colour.Shaded(.35f));
            s.Fill(Circle(0, 0, radius), colour);
        }
    }
}

/*
 * Paints the parts of form controls from a few shared shapes. Fixed pictures are drawn round the
 * point 0, 0, while stretched ones start at their upper left corner, so coordinates can't be
 * carried from one kind to the other. Bar makes the flat strips, Lit the filled ones with a shine,
 * and Field the white, outlined body shared by text fields, the dropdown and the empty check box.
 * Arrows are left to RoundButtons and differ here by angle and colour.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Tabs, switches, sliders, gauges, fields, scroll bars.</summary>
static class Controls
{
    static readonly Ink Empty = "#ecdcc8", Filled = Ink.Across((0, "#8fd0b8"), (1, "#5fb0a4")), TabFace = Ink.Down((0, "#7ccabb"), (1, "#5fb0a4"));

    public static IEnumerable<Picture> All =>
    [
        Part.Stretched(Sprites.TabOn, 104, 84, 46, 41, s => Surfaces.Surface(s, Box(0, 0, 104, 84, 42), TabFace, 5, 6, .22f)),
        Part.Stretched(Sprites.TabOff, 104, 84, 46, 41, s => Surfaces.Surface(s, Box(0, 0, 104, 84, 42), Palette.Paper, 5, 6, .22f)),
        Part.Fixed(Sprites.CheckOff, 68, 68, s => Field(s, -34, -34, 68, 68, 20, "#dccab6")),
        Part.Fixed(Sprites.CheckOn, 68, 68, s =>
        {
            // Same box and radius as CheckOff, so the outline holds still when the two are
            // swapped.
            s.Fill(Box(-34, -34, 68, 68, 20), TabFace);
            s.Line("M-15 1L-4 12L16 -11", SKColors.White, 9);
        }),
        Part.Stretched(Sprites.SwitchTrack, 100, 84, 44, 41, s => s.Fill(Box(0, 0, 100, 84, 42), "#ecdcc8")),
        Part.Stretched(Sprites.SwitchKnob, 88, 72, 38, 35, s => Surfaces.Surface(s, Box(0, 0, 88, 72, 36), TabFace, 4, 5, .26f)),
        Bar(Sprites.Track, 24, Empty), Lit(Sprites.TrackFill, 24, 4.4f),
        Part.Fixed(Sprites.Knob, 68, 68, s =>
        {
            s.Shadow(Circle(0, 0, 34), 0, 7, 8, .28f);
            s.Fill(Circle(0, 0, 34), Palette.Paper);
            Signs.Paw(s, 0, 1, 1.5f, Palette.Teal);
        }),
        Bar(Sprites.Gauge, 18, Empty), Lit(Sprites.GaugeFill, 18, 3.6f), Bar(Sprites.GaugeRest, 18, "#cfe5dc"), Bar(Sprites.GaugeFrame, 42, Palette.Paper),
        Input(Sprites.Input, Palette.Rule, false), Input(Sprites.InputActive, Palette.Teal, true), Input(Sprites.InputError, Palette.Red, true),
        Part.Stretched(Sprites.Dropdown, 72, 84, 34, 40, s => Field(s, 0, 0, 72, 84, 30, "#e6d3bd")),
        Part.Stretched(Sprites.DropdownRow, 56, 56, 26, 26, s => s.Fill(Box(0, 0, 56, 56, 24), "#dff1ec")),
        Bar(Sprites.ScrollTrack, 12, "#f0e3d3"), Bar(Sprites.ScrollHandle, 12, "#d8bfa6"),
        Part.Fixed(Sprites.PageDot, 20, 20, s => s.Fill(Circle(0, 0, 10), "#e6d3bd")),
        Part.Stretched(Sprites.PageDotActive, 24, 20, 11, 9, s => s.Fill(Box(0, 0, 24, 20, 10), Palette.Coral)),
        Chevron(Sprites.ChevronUp, -90), Chevron(Sprites.ChevronDown, 90), Chevron(Sprites.ChevronLeft, 180), Chevron(Sprites.ChevronRight, 0),
        Part.Fixed(Sprites.ChevronOnButton, 44, 44, s => RoundButtons.Chevron(s, 0, 13, Hex("#fffaf0")))
    ];

    /// <summary>
    /// The last two numbers, taken off both sides, leave 2 each way at any height: for 24 that is
    /// 28 - 2 * 13 and 24 - 2 * 11.
    /// </summary>
    static Picture Bar(string name, float height, Ink fill) =>
        Part.Stretched(name, height + 4, height, height / 2 + 1, height / 2 - 1, s => s.Fill(Box(0, 0, height + 4, height, height / 2), fill));

    /// <summary>The filled part of a bar, with a line of light. Long, so that its colours run evenly.</summary>
    static Picture Lit(string name, float height, float line) => Part.Stretched(name, 200, height, height, height / 2 - 1, s =>
    {
        s.Fill(Box(0, 0, 200, height, height / 2), Filled);
        // Begins and stops half a height from the ends, where the round caps meet the straight
        // part: from 12 to 188 for a height of 24.
        s.Line($"M{height / 2} {height * .3f}H{200 - height / 2}", SKColors.White, line, .55f);
    });

    static void Field(Sketch s, float x, float y, float width, float height, float radius, Ink line)
    {
        s.Fill(Box(x, y, width, height, radius), SKColors.White);
        // Moved in by half its width of 4, the line ends flush with the white body; the radius
        // shrinks by the same 2 to keep the corners parallel.
        s.Line(Box(x + 2, y + 2, width - 4, height - 4, radius - 2), line, 4);
    }

    /// <summary>Text field with a halo of 7 outside its body, which is there in every state so that the size stays the same.</summary>
    static Picture Input(string name, SKColor line, bool halo) => Part.Stretched(name, 90, 118, 38, 57, s =>
    {
        // The field is painted over the middle, so only the outer 7 of this faint fill stay in
        // view.
        if (halo) s.Fill(Box(0, 0, 90, 118, 31), line, .16f);
        Field(s, 7, 7, 76, 104, 26, line);
    });

    /// <summary>
    /// A turn of 0 points right and positive angles go clockwise, so 90 points down.
    /// </summary>
    static Picture Chevron(string name, float turn) => Part.Fixed(name, 44, 44, s => RoundButtons.Chevron(s, turn, 13, Palette.PaleLettering));
}

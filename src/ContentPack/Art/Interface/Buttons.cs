/*
 * Draws pill buttons in a resting and a pressed state, plus a few single pictures that go with
 * them. Large and Small fix the measures, Both turns one set of colours into two pictures under
 * paired names, and Face paints either state. The round action button has a painter of its own and
 * borrows only the Coral colours. All is put together anew at each read.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Pill buttons with a lip below and a line of light on top.</summary>
static class Buttons
{
    /// <summary>Upper and lower colour of the face, the lip, the line of light; without a lip the button is switched off.</summary>
    sealed record Colours(string Top, string Bottom, string? Lip, string? Line);

    static readonly Colours
        Teal = new("#84cfc0", "#5fb0a4", "#3f8c82", "#d3f2ea"),
        Coral = new("#f9a58e", "#ec7761", "#c2574a", "#ffdccf"),
        Mustard = new("#ffd27a", "#f2ae43", "#c47f2c", "#fff2cf"),
        Paper = new("#fffefa", "#fcf1e0", "#dcc6ae", "#ffffff"),
        Off = new("#d9cdbf", "#d9cdbf", null, null);

    public static IEnumerable<Picture> All =>
    [
        .. Large(Sprites.LargeTeal, Teal), .. Large(Sprites.LargeCoral, Coral), .. Large(Sprites.LargeMustard, Mustard), .. Large(Sprites.LargePaper, Paper),
        .. Large(Sprites.LargeOff, Off),
        .. Small(Sprites.SmallTeal, Teal), .. Small(Sprites.SmallCoral, Coral), .. Small(Sprites.SmallMustard, Mustard), .. Small(Sprites.SmallPaper, Paper),
        .. Small(Sprites.SmallOff, Off),
        Part.Stretched(Sprites.StartButton, 300, 124, 80, 60, s =>
        {
            // The light rim reaches 14 past the face at the top and sides but 20 below it, because
            // the lip takes 9 of that and 11 still have to show.
            s.Fill(Box(-14, -14, 328, 158, 80), "#fffaf0", .9f);
            Face(s, Coral, 300, 124, 9, false);
        }),
        // Round a large button that is held.
        Part.Stretched(Sprites.HoldRing, 132, 108, 60, 52, s =>
        {
            s.Line(Box(-11, -11, 154, 130, 65), "#f2b84b", 6);
            s.Line(Box(-23, -23, 178, 154, 77), "#f2b84b", 6, .5f);
        }),
        Part.Fixed(Sprites.ActionButton, 302, 302, Action),
        Part.Fixed(Sprites.Pressed(Sprites.ActionButton), 302, 302, s => Action(s, 8))
    ];

    static IEnumerable<Picture> Large(string name, Colours colours) => Both(name, colours, 132, 108, 9);
    static IEnumerable<Picture> Small(string name, Colours colours) => Both(name, colours, 96, 72, 6);

    /// <summary>
    /// For the large size the last two numbers are 108 / 2 + 6 = 60 and 108 / 2 - 2 = 52, the same
    /// pair HoldRing passes, so ring and button should change together.
    /// </summary>
    static IEnumerable<Picture> Both(string name, Colours colours, float width, float height, float lip) =>
    [
        Part.Stretched(name, width, height, height / 2 + 6, height / 2 - 2, s => Face(s, colours, width, height, lip, false)),
        Part.Stretched(Sprites.Pressed(name), width, height, height / 2 + 6, height / 2 - 2, s => Face(s, colours, width, height, lip, true))
    ];

    static void Face(Sketch s, Colours colours, float w, float h, float lip, bool pressed)
    {
        // Colours without a lip have nothing to sink into, so their pressed picture comes out the
        // same as the resting one.
        pressed &= colours.Lip != null;
        var shape = Box(0, 0, w, h, h / 2);
        if (colours.Lip != null)
        {
            s.Shadow(shape, 0, lip + (pressed ? 2 : 6), pressed ? 4 : 7, .24f);
            s.Fill(Moved(shape, 0, lip), colours.Lip);
        }
        // When pressed, the face drops by lip - 2 while the lip stays: 7 of 9 on a large button,
        // which leaves 2 of the lip in view.
        s.At(0, pressed ? lip - 2 : 0, () =>
        {
            var (top, bottom) = pressed ? (Hex(colours.Top).Shaded(.1f), Hex(colours.Bottom).Shaded(.1f)) : (Hex(colours.Top), Hex(colours.Bottom));
            s.Fill(shape, Ink.Down((0, top), (1, bottom)));
            if (colours.Line != null) s.Line($"M{h * .5f} {h * .13f}H{w - h * .5f}", colours.Line, h > 90 ? 7 : 5, pressed ? .4f : .7f);
        });
    }

    /// <summary>The one big round button of a mini game.</summary>
    static void Action(Sketch s) => Action(s, 0);

    static void Action(Sketch s, float sunk)
    {
        s.Shadow(Circle(0, 0, 150), 0, 16, 12, .4f);
        s.Fill(Circle(0, 4, 151), Palette.Paper);
        s.Fill(Circle(0, 7, 138), Coral.Lip!);
        // At rest the face ends at -5 + 137 = 132 and the lip at 7 + 138 = 145, so 13 of it show;
        // sunk by 8, only 5 do.
        s.Fill(Circle(0, sunk - 5, 137), Ink.Down((0, Coral.Top), (1, Coral.Bottom)));
        s.At(0, sunk, () => s.Line("M-80 -91A117 117 0 0 1 80 -91", Coral.Line!, 8, .75f));
    }
}

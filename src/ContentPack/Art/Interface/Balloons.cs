using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>What points at somebody or something: speech, pop-ups, markers over cats and facilities.</summary>
static class Balloons
{
    public static IEnumerable<Picture> All =>
    [
        Part.Stretched(Sprites.Speech, 124, 124, 58, 58, s => Surfaces.Surface(s, Box(0, 0, 124, 124, 56), Palette.Paper, 7, 9, .3f)),
        Part.Stretched(Sprites.Popup, 124, 124, 60, 60, s => Surfaces.Surface(s, Box(0, 0, 124, 124, 56), Palette.Paper, 9, 12, .36f)),
        // Tails lie over the lower or left edge of their balloon; the first pixels hide in it.
        Part.Fixed(Sprites.SpeechTailDown, 52, 52, s => Tail(s, "M-23 -26L0 26L23 -26Z")),
        Part.Fixed(Sprites.SpeechTailLeft, 52, 52, s => Tail(s, "M26 -23L-26 12L26 23Z")),
        Part.Fixed(Sprites.PopupTail, 72, 40, s => Tail(s, "M-34 -20L0 18L34 -20Z")),
        Level(Sprites.LevelPill, Palette.Paper, "#efe4d6", "#c3ab9c"),
        Level(Sprites.LevelPillReady, Ink.Down((0, "#ffd578"), (1, "#f4ab3d")), "#ffffff", "#ef9a2c"),
        LevelPill(Sprites.LevelPillFull, 16, 90, Palette.Paper, _ => { }),
        Round(Sprites.Marker, "#9dbbe6", _ => { }),
        Part.Fixed(Sprites.MarkerGood, 112, 116, GoodMarker),
        Round(Sprites.MarkerBrush, "#d9d3f0", s =>
        {
            s.At(2, -4, .27f, () => Grooming.Brush(s), -38);
            s.At(38, -46, .5f, () => Marks.Heart(s, Palette.Coral), 12);
        })
    ];

    static void Tail(Sketch s, string shape)
    {
        s.Fill(shape, Palette.Paper);
        s.Line(shape, Palette.Paper, 6);
    }

    /// <summary>Level of a facility, 122 x 50, with a tail that points down at it. Gold: can be raised now.</summary>
    static Picture Level(string name, Ink fill, string disc, string arrow) => LevelPill(name, 0, 122, fill, s =>
    {
        s.Fill(Circle(97, 25, 16), disc);
        s.Line("M97 32V18M90 24L97 17L104 24", arrow, 4.8f);
    });

    static Picture LevelPill(string name, float left, float width, Ink fill, Action<Sketch> arrow) => Part.Fixed(name, 122, 64, s => s.At(-61, -32, () =>
    {
        Surfaces.Surface(s, Felt.Shape.Union(Box(left, 0, width, 50, 25), ((Outline)"M72 46L61 63L50 46Z").Path), fill, 5, 6, .3f);
        arrow(s);
    }));

    /// <summary>Over a happy guest.</summary>
    public static void GoodMarker(Sketch s) => Marker(s, "#ffe0cc", s =>
    {
        s.At(-3, 0, .86f, () => Marks.Thumb(s));
        Marks.Star(s, -60, -40, 11, Hex("#ffd45e"));
        Marks.Star(s, 60, -38, 13, Hex("#ffd45e"));
    });

    static Picture Round(string name, string tint, Action<Sketch> picture) => Part.Fixed(name, 112, 116, s => Marker(s, tint, picture));

    /// <summary>Round marker over a cat; its tip is at the lower edge.</summary>
    public static void Marker(Sketch s, string tint, Action<Sketch> picture)
    {
        Surfaces.Surface(s, ((Outline)"M0 58C-6 46 -14 44 -22 42A52 52 0 1 1 22 42C14 44 6 46 0 58Z").Path, Palette.Paper, 7, 8, .34f);
        s.At(0, -6, () =>
        {
            s.Fill(Circle(0, 0, 43), Ink.Round(new(.5f), .5f, (0, Hex(tint).Lit(.6f)), (1, Hex(tint))));
            picture(s);
        });
    }
}

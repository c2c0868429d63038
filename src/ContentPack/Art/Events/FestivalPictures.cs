/*
 * Lists the pictures of each theme, with a path and a function that describes the painting, so
 * listing them paints nothing. Backgrounds, banners and promotions are scenes painted past their
 * edges and cut, while logos, signs and the centrepiece are drawn round an origin on a clear
 * ground. The banners and the promotion share one order: ground or rays first, then centrepiece,
 * air and figures, and words last, since later strokes cover earlier ones.
 */
using Hidamari.Client.Assets;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Events;

/// <summary>Logo, square, banners and signs of every festival. What carries words exists in both languages.</summary>
public sealed class FestivalPictures : IPictures
{
    public IEnumerable<Picture> Pictures => Theme.All.SelectMany(Of);

    static IEnumerable<Picture> Of(Theme theme)
    {
        // Folder and file name both carry the id in four digits: theme 3 gives
        // Images/Event/0003/logo_event_0003. The promotion's path takes the id unpadded.
        var folder = $"Images/Event/{theme.Id:D4}/";
        string Name(string picture) => $"{folder}{picture}_{theme.Id:D4}";
        return
        [
            new(Name("bg_event"), () => Sketch.Scene(0, 0, 1080, 1920, 1, s => Square.Draw(s, theme)).Graded()),
            new(Name("bg_event_soft"), () => Sketch.Scene(0, 0, 1080, 1920, .5f, s => s.At(-292, -46, 1.3f, () => Square.Draw(s, theme))).Graded().OutOfFocus(4.5f)) { PixelsPerUnit = .5f },
            new(Name("centrepiece_event"), () => Sketch.Fine(-260, -450, 520, 500, 1, theme.Centrepiece).Graded()) { Pivot = new(.5f, .1f) },
            .. Worded(Name("logo_event"), (path, english) => new(path, () => Sketch.Fine(-340, -220, 680, 440, 1, s => Logo(s, theme, english, .96f)).Graded())),
            .. Worded(Name("banner_event"), (path, english) => Wide(path, 960, 264, s => Banner(s, theme, english))),
            .. Worded(Name("banner_gacha"), (path, english) => Wide(path, 960, 264, s => GachaBanner(s, theme, english))),
            .. Worded(Name("banner_event_pass"), (path, english) => Wide(path, 992, 236, s => Pass(s, theme, english))),
            new(Name("air_event"), () => Sketch.Fine(-50, -50, 100, 100, 1, theme.Drifting)),
            Sign(Name("icon_event"), Like), Sign(Name("icon_event_ranking"), s =>
            {
                // The theme's point moves down to leave room for the crown, which is drawn second
                // and so lies on top.
                s.At(0, 24, 1.06f, () => theme.Point(s));
                s.At(0, -70, 1.8f, () => Marks.Crown(s));
            }),
            .. Worded($"Images/Promotion/Dialogs/promotion_event_{theme.Id}", (path, english) => Wide(path, 840, 1000, s => Promotion(s, theme, english)))
        ];
    }

    /// <summary>The picture and its English twin.</summary>
    internal static IEnumerable<Picture> Worded(string path, Func<string, bool, Picture> make) => [make(path, false), make(path + AssetLanguage.En.AsSuffix(), true)];

    /// <summary>
    /// Scene paints a rim of 80 units round the frame at this scale and cuts it off, so a drawing
    /// has to reach beyond its width and height to fill the edges.
    /// </summary>
    static Picture Wide(string path, float width, float height, Action<Sketch> draw) => new(path, () => Sketch.Scene(0, 0, width, height, 1, draw).Graded());

    /// <summary>
    /// The drawing has its origin in the middle and 110 units to each side. At .8 it becomes 176
    /// pixels wide, and PixelsPerUnit repeats that scale so that the sign still counts as 220
    /// units. It isn't graded.
    /// </summary>
    static Picture Sign(string path, Action<Sketch> draw) => new(path, () => Sketch.Fine(-110, -110, 220, 220, .8f, draw)) { PixelsPerUnit = .8f };

    /// <summary>What hangs over the guests of every festival: "blue likes" to the texts. The points of the mission pass come from missions, and look otherwise.</summary>
    internal static void Like(Sketch s)
    {
        s.Fill(Circle(0, 0, 94), Ink.Down((0, "#a5c4ec"), (1, "#7ba3d6")));
        s.Fill(Circle(0, 0, 76), "#fffaf0");
        s.At(0, 0, 1.75f, () => Marks.Thumb(s));
    }

    /// <summary>
    /// Drawn round the origin; the banners place it with At.
    /// </summary>
    static void Logo(Sketch s, Theme theme, bool english, float size) => s.At(0, 0, size, () => FeltWords.Draw(s, theme.Accent, english ? theme.EnglishName : theme.Name));

    /// <summary>The square, moved so that its disc stands behind the picture's middle.</summary>
    static void Ground(Sketch s, Theme theme, float width, float height, float size, float up) =>
        s.At(width / 2 - 620 * size, height - up * size, size, () => Square.Draw(s, theme));

    internal static void Banner(Sketch s, Theme theme, bool english)
    {
        // Ground puts x = 620 of the square at the banner's middle and y = 800 at its lower edge:
        // the square's origin lands at 480 - 558 = -78 and 264 - 720 = -456.
        Ground(s, theme, 960, 264, .9f, 800);
        s.At(700, 256, .56f, () => theme.Centrepiece(s));
        theme.Air(s, 960, 264);
        Outdoors.Stand(s, theme.Wearing(Actors.Momo), 540, 268, .68f, "action", .6f);
        Outdoors.Stand(s, theme.Wearing(Actors.Kuro), 862, 268, .68f, "lip", .3f);
        s.At(222, 132, () => Logo(s, theme, english, .62f));
    }

    static void GachaBanner(Sketch s, Theme theme, bool english)
    {
        Outdoors.Rays(s, 960, 264, theme.Accent, .7f, .6f);
        theme.Air(s, 960, 264);
        s.At(640, 252, .56f, () => theme.Centrepiece(s));
        foreach (var (x, y, r, c) in new[] { (486, 206, 46, theme.Second), (812, 200, 52, theme.Accent), (898, 220, 38, Hex("#7ba3d6")) })
            s.At(x, y, () => Marks.Capsule(s, r, c));
        // These words are the same for every festival, unlike the logo's; only their colours come
        // from the theme.
        s.At(220, 132, () => FeltWords.Draw(s, theme.Accent,
            english ? [new("Event", theme.Second, 74), new("Gacha", theme.Accent.Shaded(.15f), 88)]
                : [new("イベント", theme.Second, 84), new("ガチャ", theme.Accent.Shaded(.15f), 92)]));
    }

    static void Pass(Sketch s, Theme theme, bool english)
    {
        Ground(s, theme, 992, 236, .9f, 760);
        s.At(752, 226, .52f, () => theme.Centrepiece(s));
        theme.Air(s, 992, 236);
        Outdoors.Stand(s, theme.Wearing(Actors.Yuzu), 606, 262, .72f, "action", .6f);
        Outdoors.Stand(s, theme.Wearing(Actors.Sora), 896, 262, .72f, "lip", .3f);
        var shade = theme.Shade;
        // A veil that keeps the words readable over the scene. It starts at -90, outside the rim
        // of 80, so its left, upper and lower edges are cut away. Gradient places are fractions of
        // the box: .68 of 650 is 442, so alpha is 235 at x = 352 and fades to nothing at 560.
        s.Fill(Box(-90, -90, 650, 420), Ink.Across((0, shade), (.68f, shade.WithAlpha(235)), (1, shade.WithAlpha(0))));
        var (call, prize) = english ? theme.EnglishCall : theme.Call;
        foreach (var (words, y, colour) in new[] { (call, 88, Hex("#fffaf0")), (prize, 150, Hex("#ffe9a0")) })
        {
            var line = Lettering.Word(words, english ? 42 : 44);
            // Word centres its path on the origin, so both lines are moved to start at x = 44
            // whatever their length: a left edge of -100 is shifted by 144. The y is the middle of
            // the line, not its baseline.
            line = Moved(line, 44 - line.TightBounds.Left, y);
            // The shadow goes first, so that the letters cover it.
            s.Shadow(line, 1, 3, 3, .4f);
            s.Fill(line, colour);
        }
    }

    static void Promotion(Sketch s, Theme theme, bool english)
    {
        // At size 1 the square's upper edge lands at 1000 - 1080 = -80, just at the outer edge of
        // the scene's rim. A smaller last number would move it down towards the frame.
        Ground(s, theme, 840, 1000, 1, 1080);
        s.At(430, 800, 1.12f, () => theme.Centrepiece(s));
        theme.Air(s, 840, 1000);
        Outdoors.Stand(s, theme.Wearing(Actors.Momo), 190, 960, 1.18f, "action", .6f);
        Outdoors.Stand(s, theme.Wearing(Actors.Yuzu), 660, 960, 1.18f, "lip", .3f);
        s.At(420, 196, () => Logo(s, theme, english, .98f));
    }
}

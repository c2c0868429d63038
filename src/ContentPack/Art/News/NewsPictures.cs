/*
 * Maps the picture names of the articles to functions that paint them. Filling the table works out
 * names but paints nothing; a picture is drawn when its function is called. Worded makes a banner
 * for each asset language and Photo a single wordless picture, and both go through Still and then
 * Rounded. Names must be unique, since ToDictionary throws on a repeated key and the class could
 * then not be initialised.
 */
using Hidamari.Client.Assets;
using Hidamari.ContentPack.Art.Events;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Shops;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.News;

/// <summary>Pictures of the notice board by the names that its articles use. Banners are 960 x 264, photographs 900 wide.</summary>
public static class NewsPictures
{
    /// <summary>Only what this week's articles show is ever painted.</summary>
    public static readonly IReadOnlyDictionary<string, Func<Painting>> All = new[]
    {
        Theme.All.SelectMany(theme => Worded($"festival_{theme.Id}", (s, english) => FestivalPictures.Banner(s, theme, english)).Append(Photo($"festival_{theme.Id}_square", s => Square(s, theme)))),
        Worded("welcome", Welcome),
        [("welcome_noon", () => Moments.Noon.Picture(900, 440, HouseView.World(-9, 20), .72f).Rounded(36))],
        Worded("exchange", Exchange),
        [Photo("exchange_front", Keeper)],
        CatPost.All.SelectMany(letter => Worded(letter.Picture, letter.Banner).Append(Photo($"{letter.Picture}_photo", letter.Photo))),
    }.SelectMany(pictures => pictures).ToDictionary(picture => picture.Item1, picture => picture.Item2);

    /// <summary>
    /// Adds the language's suffix to the name, so two languages with the same suffix would collide
    /// in the table. English gets the English words and any other language the Japanese ones.
    /// </summary>
    static IEnumerable<(string, Func<Painting>)> Worded(string name, Action<Sketch, bool> draw) =>
        Enum.GetValues<AssetLanguage>().Select(language => (name + language.AsSuffix(), (Func<Painting>)(() => Still(960, 264, s => draw(s, language == AssetLanguage.En)).Rounded(30))));

    /// <summary>
    /// Cuts the corners in place: it draws on the bitmap it is given and hands the same one back.
    /// The radius is in the step's label, so cuts of 30 and 36 are told apart.
    /// </summary>
    static Painting Rounded(this Painting picture, float radius) => picture.Then($"rounded {radius}", whole =>
    {
        using var canvas = new SKCanvas(whole);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn, IsAntialias = true };
        using var kept = new SKPaint { IsAntialias = true };
        // The layer is what clears the corners. DstIn is applied when Restore lays the whole layer
        // over the picture, so pixels outside the rounded shape meet an empty layer and turn
        // transparent. Drawn straight onto the picture, the shape would leave them untouched.
        canvas.SaveLayer(cut);
        canvas.DrawRoundRect(SKRect.Create(whole.Width, whole.Height), radius, radius, kept);
        canvas.Restore();
        return whole;
    });

    static (string, Func<Painting>) Photo(string name, Action<Sketch> draw) => (name, () => Still(900, 440, draw).Rounded(36));

    /// <summary>
    /// Grading happens here, before the callers round the corners, so it works on the full
    /// rectangle.
    /// </summary>
    static Painting Still(float width, float height, Action<Sketch> draw) => Sketch.Scene(0, 0, width, height, 1, draw).Graded();

    /// <summary>The festival's pride with two who came to see it.</summary>
    static void Square(Sketch s, Theme theme)
    {
        // Puts the point (620, 860) of the square's own drawing at the middle of the lower edge:
        // 620 and 860 shrink to 496 and 688, so the origin goes to (-46, -248).
        s.At(450 - 620 * .8f, 440 - 860 * .8f, .8f, () => Events.Square.Draw(s, theme));
        s.At(450, 416, .94f, () => theme.Centrepiece(s));
        theme.Air(s, 900, 440);
        Outdoors.Stand(s, theme.Wearing(Actors.Sora), 176, 428, .94f, "action", .5f);
        Outdoors.Stand(s, theme.Wearing(Actors.Hai), 724, 428, .94f, "lip", .3f);
    }

    static void Welcome(Sketch s, bool english)
    {
        Outdoors.Rays(s, 960, 264, Hex("#f6b98a"), .7f, .7f);
        // Places run from right to left, at x 896, 772, 648 and 524, so a later cat overlaps its
        // neighbour on the right. Latte and Yuzu get "action", the other two "lip".
        foreach (var (i, cat) in new[] { Actors.Latte, Actors.Kuro, Actors.Yuzu, Actors.Momo }.Index()) Outdoors.Stand(s, cat, 896 - i * 124, 300, .74f, i % 2 == 0 ? "action" : "lip", .5f);
        Words(s, Hex("#ee8873"), english ? [new("Welcome", Hex("#ee8873"), 104)] : [new("ようこそ", Hex("#ee8873"), 100)]);
    }

    static void Exchange(Sketch s, bool english)
    {
        Outdoors.Rays(s, 960, 264, Hex("#8cc4ba"), .7f, .7f);
        foreach (var (item, x, y) in new[] { ("105000005", 520, 84), ("115000001", 876, 92), ("108000001", 884, 210) }) s.At(x, y, .62f, () => Valuables.All[item](s));
        Outdoors.Stand(s, Actors.Sora, 700, 300, .86f, "action", .6f);
        Words(s, Hex("#5fb0a4"), english ? [new("Shops", Hex("#3f9a8c"), 96), new("Open", Hex("#f0a94b"), 84)] : [new("ショップ", Hex("#3f9a8c"), 92), new("オープン", Hex("#f0a94b"), 84)]);
    }

    /// <summary>Felt letters at the left of a banner.</summary>
    internal static void Words(Sketch s, SKColor rim, params FeltLine[] lines) => s.At(232, 132, .78f, () => FeltWords.Draw(s, rim, lines));

    /// <summary>
    /// Shop and cat share one shrunken space, so they keep their places to each other. The cat's
    /// (540, 690) ends near (450, 425), in the middle of the photograph and just above its lower
    /// edge.
    /// </summary>
    static void Keeper(Sketch s) => s.At(0, -150, .834f, () =>
    {
        ShopPictures.Front(s, 3);
        Outdoors.Stand(s, Actors.Sora, 540, 690, 1.2f, "lip", .3f);
    });
}

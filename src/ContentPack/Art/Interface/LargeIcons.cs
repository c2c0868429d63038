/*
 * Draws the icons of menu and footer out of simple shapes, painted from back to front, so the
 * order of the calls in a method decides what hides what. Tile and Part.Fixed take drawings made
 * round 0, 0, while Whole fits a drawing made elsewhere, such as a tree or a costume, into a
 * picture. Gift and Pouch can be recoloured by their callers; they are wrapped in lambdas in the
 * list because a method with optional parameters doesn't convert to Action<Sketch>.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Icons;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Pictures of functions for menu tiles and the footer: toys, drawn round their middle.</summary>
static partial class LargeIcons
{
    /// <summary>
    /// First throws if no costume has this id, and as All looks it up while building its list, the
    /// other icons would then be missing too.
    /// </summary>
    const int FestivalCoat = 103020004;

    static readonly Ink Gold = Ink.Along(default, new(1, .35f), (0, "#fff0b4"), (.3f, "#ffd873"), (.75f, "#f2ae3c"), (1, "#d98f2c"));

    public static IEnumerable<Picture> All =>
    [
        Tile(Sprites.Bell, Bell, 1.28f), Tile(Sprites.Gift, s => Gift(s), 1.28f), Tile(Sprites.Shop, Shop), Tile(Sprites.Pouch, s => Pouch(s)), Tile(Sprites.Album, Album),
        Tile(Sprites.Profile, Profile), Tile(Sprites.Cup, Cup), Tile(Sprites.Password, Password),
        Whole(Sprites.Tree, s => Greenery.PottedTree(s, lanterns: true)), Whole(Sprites.Clothes, Costumes.All.First(c => c.Id == FestivalCoat).Draw),
        Part.Fixed(Sprites.Sofa, 100, 84, Sofa), Part.Fixed(Sprites.Capsules, 100, 100, Capsules), Part.Fixed(Sprites.Missions, 90, 92, Missions),
        Part.Fixed(Sprites.Menu, 80, 76, Menu)
    ];

    /// <summary>
    /// The box grows with the scale, so a drawing keeps to 122 x 136 units, 61 and 68 each way from
    /// the middle, whatever the scale; 1.28 gives 156.16 x 174.08.
    /// </summary>
    static Picture Tile(string name, Action<Sketch> draw, float scale = 1.2f) => Part.Fixed(name, 122 * scale, 136 * scale, draw, scale);

    /// <summary>A thing of the restaurant, made as large as a tile allows.</summary>
    static Picture Whole(string name, Action<Sketch> draw) => new(name, () => Fitted.Draw(400, 160, .9f, draw).Graded()) { Atlas = Sprites.Atlas };

    static void Bell(Sketch s)
    {
        // Painted before the bell, whose lower edge at 42 hides the upper half of the clapper; 13
        // of it stay in view.
        s.Fill(Circle(0, 42, 13), "#c98327");
        s.Fill(Circle(0, 39, 12), "#ffe08a");
        s.Fill("M-50 34C-38 22 -36 4 -34 -12C-31 -36 -18 -48 0 -48S31 -36 34 -12C36 4 38 22 50 34Q50 42 42 42H-42Q-50 42 -50 34Z", Gold);
        s.Line("M-44 29Q0 40 44 29", "#fff4cc", 5, .8f);
        s.Line("M-20 -14Q-18 -32 -6 -36", "#fffbe8", 8, .9f);
        var bow = Palette.CoralCloth;
        s.Felt(12, (Oval(-19, -51, 19, 12, 24), bow), (Oval(19, -51, 19, 12, -24), bow), (Oval(0, -48, 10, 10), bow.Lit(.25f)));
    }

    public static void Gift(Sketch s, SKColor? paper = null, SKColor? ribbon = null)
    {
        var (c, band) = (paper ?? Palette.CoralCloth, ribbon ?? Palette.MustardCloth);
        s.Felt(26, (Box(-42, -12, 84, 62, 12), c), (Box(-11, -12, 22, 62, 3), band));
        // Shade under the lid: the lid, painted next, ends at -2, so only the strip from there to
        // 4 shows on the box.
        s.Fill(Box(-44, -6, 88, 10), Plum, .3f, 3);
        s.Felt(16, (Box(-50, -30, 100, 28, 10), c.Lit(.22f)), (Box(-12, -30, 24, 28, 3), band.Lit(.2f)));
        s.Felt(13, (Oval(-20, -42, 23, 13, 24), band), (Oval(20, -42, 23, 13, -24), band));
        s.Fill(Oval(-21, -42, 11, 4.4f, 24), band.Shaded(.5f), .5f);
        s.Fill(Oval(21, -42, 11, 4.4f, -24), band.Shaded(.5f), .5f);
        s.Felt(Oval(0, -36, 11, 10), band.Lit(.25f), 8);
    }

    static void Shop(Sketch s)
    {
        s.Fill(Box(-43, -26, 86, 50), Ink.Down((0, "#8d5f4c"), (1, "#b98a6c")));
        // The three lower balls come first, so the two upper ones seem to lie on them. The
        // counter, painted later from 14 down, hides the last 6 of the lower row.
        foreach (var (x, y, c) in new[] { (-25, 9, "#f0846f"), (-2, 9, "#f2b84b"), (22, 9, "#8fc09a"), (-13, -3, "#f6c08a"), (10, -3, "#b9a6e8") })
            s.Fill(Circle(x, y, 11), Ink.Round(new(.35f, .3f), .5f, (0, Hex(c).Lit(.5f)), (1, Hex(c))));
        s.Fill(Box(-50, 14, 100, 36, 9), Ink.Down((0, Palette.Oak.Lit(.25f)), (1, Palette.Chestnut)));
        s.Line("M-41 20H41", "#ffe6c0", 4.5f, .7f);
        Signs.Paw(s, 0, 35, 1, "#fff1dc");
        s.Fill(Box(-52, -22, 104, 20), Plum, .3f, 4);
        // Five strips of 22.4 span -56 to 56, each ending in a half circle of radius 11.2. It has
        // to be a constant, as the static local function below can't capture a variable.
        const float w = 112 / 5f;
        s.Felt(18, [.. Enumerable.Range(0, 5).Select(i => (Awning(-56 + i * w), Hex(i % 2 == 0 ? "#ee9a8c" : "#fbf0dc")))]);

        static SKPath Awning(float x) => ((Outline)$"M{x} -50H{x + w}V-18A{w / 2} {w / 2} 0 0 1 {x} -18Z").Path;
    }

    public static void Pouch(Sketch s, SKColor? cloth = null, SKColor? cord = null)
    {
        var (c, string_) = (cloth ?? Palette.SageCloth, cord ?? Palette.MustardCloth);
        s.Felt("M-18 -22C-30 -34 -34 -46 -26 -50Q-18 -44 -12 -51Q-4 -45 2 -52Q10 -45 16 -50Q24 -44 29 -48C34 -40 28 -32 18 -22Z", c.Lit(.3f), 22);
        s.Felt("M-20 -22C-46 -8 -54 18 -48 36Q-44 50 -26 50H26Q44 50 48 36C54 18 46 -8 20 -22Z", c, 30);
        // Covers the join at -22 between ruffle and body, so it comes after both.
        s.Line("M-23 -21Q0 -13 23 -21", string_, 9);
        s.Line("M20 -19q16 8 13 24M18 -19q4 12 -2 24", string_, 5.5f);
        Signs.Paw(s, -4, 21, 2.1f, "#fff6e4");
    }

    static void Album(Sketch s)
    {
        var c = Hex("#b5a6de");
        // Back cover, pages and front cover follow each other from back to front. Past the front
        // cover, the pages stick out 2 at the right and below, the back cover 6 and 8.
        s.Fill(Box(-38, -42, 88, 92, 10), c.Shaded(.55f));
        s.Fill(Box(-34, -42, 80, 86, 6), "#fff6e6");
        s.Felt(Box(-48, -50, 92, 92, 12), c, 24);
        s.Fill(Box(-42, -50, 9, 92), c.Shaded(.5f), .35f);
        s.Fill(Box(-26, -38, 62, 62, 7), Palette.Paper);
        // Sky and hills run past the edge of the photo; the clip trims them to its rounded
        // corners.
        s.Clip(Box(-20, -32, 50, 44, 4), () =>
        {
            s.Fill(Box(-20, -32, 56, 50), Ink.Down((0, "#bfe0ee"), (1, "#e9f4ea")));
            s.Fill(Circle(22, -19, 8), "#ffd873");
            s.Fill("M-24 22V4L-6 -10L10 6L20 -2L40 14V22Z", "#8fb98c");
        });
    }

    static void Profile(Sketch s)
    {
        s.Fill(Box(-54, -34, 108, 78, 14), Palette.Sky.Shaded(.5f));
        s.Fill(Box(-54, -38, 108, 78, 14), Ink.Down((0, "#fffefa"), (1, "#fdeedb")));
        s.Fill("M-54 -18V-24Q-54 -38 -40 -38H40Q54 -38 54 -24V-18Z", Ink.Down((0, "#a9c6ee"), (1, "#7ea6dc")));
        s.Fill(Box(-13, -33, 26, 8, 4), Palette.Paper);
        s.Fill(Circle(-24, 11, 24), "#fbe3bd");
        Signs.Paw(s, -24, 11, 1.6f, "#f0a58f");
        s.Line("M10 0H40M10 14H40M10 28H28", "#dcc3ab", 6.5f);
    }

    public static void Cup(Sketch s)
    {
        // Handles first, so that the bowl covers their inner ends. The stem's top at 8 disappears
        // in the same way behind the bowl, which reaches down to 16.
        s.Line("M-33 -32H-46Q-52 -32 -51 -24C-49 -6 -38 2 -24 2M33 -32H46Q52 -32 51 -24C49 -6 38 2 24 2", "#e9a33a", 9);
        s.Fill(Box(-30, 34, 60, 18, 7), Ink.Down((0, Palette.Chestnut.Lit(.3f)), (1, Palette.Chestnut)));
        s.Fill("M-9 8H9L14 36H-14Z", "#e09a33");
        s.Fill("M-36 -42Q-36 -48 -30 -48H30Q36 -48 36 -42C36 -8 24 14 0 16C-24 14 -36 -8 -36 -42Z", Gold);
        s.Line("M-25 -36C-25 -20 -21 -8 -14 -1", "#fffbe8", 7, .9f);
        Marks.Star(s, 4, -19, 16, Hex("#fff3c8"));
    }

    static void Password(Sketch s)
    {
        s.Line("M-24 26L-30 52L4 30Z", Palette.Sky, 6);
        s.Fill("M-24 26L-30 52L4 30Z", Palette.Sky);
        s.Fill(Box(-52, -46, 104, 80, 30), Ink.Down((0, Palette.Sky.Lit(.45f)), (1, Palette.Sky)));
        s.Fill(Box(-42, -36, 84, 60, 22), Palette.Paper);
        // The key is drawn level with its ring at the left and then turned by -38 degrees, so its
        // parts can be placed on straight axes.
        s.At(-2, -4, 1, () =>
        {
            s.Line(Circle(-17, 0, 13), "#f2ae3c", 9);
            s.Line("M-4 0H34M22 2V13M33 2V11", "#f2ae3c", 9);
            s.Line("M-25 -9A12 12 0 0 1 -13 -12", "#fff0b4", 4);
        }, -38);
    }

    static void Sofa(Sketch s)
    {
        s.Line("M-28 30V37M28 30V37", "#8a5a42", 7);
        s.Felt(26, (Box(-32, -30, 64, 44, 18), Hex("#f6b3a2")), (Box(-42, -8, 20, 36, 10), Hex("#f09a88")), (Box(22, -8, 20, 36, 10), Hex("#f09a88")),
            (Box(-26, 4, 52, 22, 9), Hex("#fbd0bf")));
    }

    static void Capsules(Sketch s)
    {
        s.Fill("M-24 8H24L30 40Q30 44 26 44H-26Q-30 44 -30 40Z", Ink.Along(default, new(1, 1), (0, "#b9a6e8"), (1, "#8d78cb")));
        s.Fill(Box(-28, 3, 56, 10, 5), "#fff3dd");
        s.Fill(Circle(0, -18, 27), Ink.Round(new(.35f, .3f), .5f, (0, "#ffffff"), (1, "#d9e8f4")));
        // Each ball must stay inside the glass of radius 27 round 0, -18: the one at -16, -24 is
        // about 17.1 away and with its own 8.4 reaches 25.5.
        foreach (var (x, y, c) in new[] { (-11, -10, "#f0846f"), (7, -8, "#f2b84b"), (-2, -22, "#5fb0a4"), (14, -21, "#7ea6dc"), (-16, -24, "#f6b3c0") })
            s.Fill(Circle(x, y, 8.4f), Ink.Round(new(.35f, .3f), .5f, (0, Hex(c).Lit(.55f)), (1, Hex(c))));
        s.Line("M-19 -28A22 22 0 0 1 -6 -39", SKColors.White, 5);
        s.Fill(Circle(0, 26, 9.5f), "#fff3dd");
        s.Line("M-5 26H5", "#f2b84b", 5);
    }

    static void Missions(Sketch s)
    {
        s.Fill(Box(-30, -33, 60, 72, 11), Ink.Down((0, "#d79a68"), (1, "#b5774c")));
        s.Fill(Box(-23, -25, 46, 57, 6), "#fffaf0");
        s.Fill(Box(-14, -40, 28, 15, 7), "#8fa6c4");
        s.Line("M-15 -8L-10 -3L-1 -13M-15 13L-10 18L-1 8", Palette.Coral, 5.4f);
        s.Line("M6 -5H17M6 16H17", "#d9c6b4", 5);
    }

    static void Menu(Sketch s)
    {
        // Bars 14 high every 22 leave gaps of 8 and run from -29 to 29, even about the middle.
        foreach (var (y, c) in new[] { (-29, "#7fb8ac"), (-7, "#f0b35a"), (15, "#ee8d7a") }) s.Fill(Box(-31, y, 62, 14, 7), Ink.Down((0, Hex(c).Lit(.3f)), (1, Hex(c))));
    }
}

/*
 * Holds the four festivals as values plus drawing delegates: All is built once, and its lambdas
 * run only when something is drawn. Square.Draw reads Sky by index from 0 to 3, so a theme needs
 * at least four colours there. Id is more than a label: Point finds its drawing by it, and Square
 * picks stars and roof colour from it. A new festival therefore needs an entry in Valuables.All
 * and a look at those cases.
 */
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Events;

/// <summary>How a festival looks.</summary>
/// <param name="Sky">From top to horizon.</param>
/// <param name="Sun">The large disc in the sky.</param>
/// <param name="Costume">Number of what the crew wears.</param>
sealed record Theme(int Id, string[] Sky, string Sun, SKColor Stone, SKColor Hill, SKColor Accent, SKColor Second, int Costume, FeltLine[] Name, FeltLine[] EnglishName)
{
    /// <summary>The festival's pride, foot at the origin, about 380 high.</summary>
    public required Action<Sketch> Centrepiece { get; init; }

    /// <summary>What is collected, in a frame 220 wide.</summary>
    public Action<Sketch> Point => Valuables.All[$"{109000000 + Id}"];

    /// <summary>What falls or rises through the air.</summary>
    public required Action<Sketch, float, float> Air { get; init; }

    /// <summary>One piece of that, 100 wide, for what really moves.</summary>
    public required Action<Sketch> Drifting { get; init; }

    /// <summary>What the pass calls out, and what it promises.</summary>
    public required (string Call, string Prize) Call { get; init; }
    public required (string Call, string Prize) EnglishCall { get; init; }

    /// <summary>Behind pale words.</summary>
    public required SKColor Shade { get; init; }

    /// <summary>
    /// Costume is what cat 1 wears and the others follow on: in theme 3, with Costume 5, cats 1 and
    /// 2 wear 5 and 6.
    /// </summary>
    public int Wearing(int cat) => cat - 1 + Costume;

    /// <summary>
    /// Must stand above All: static fields are set in the order of the text, and the entries of All
    /// read these colours at once, not later as their lambdas do.
    /// </summary>
    static readonly SKColor Coral = Hex("#ee8873"), Violet = Hex("#8a86cf"), Gold = Hex("#f5c069"), Pink = Hex("#f0939e"), Blue = Hex("#7ba3d6"), Green = Hex("#84b88f");

    /// <summary>
    /// In the order of Id, which starts at 1: the theme with Id 3 is All[2].
    /// </summary>
    public static readonly Theme[] All =
    [
        new(1, ["#8f95d6", "#b4a8dd", "#ecbcc0", "#ffdcb0"], "#ffeab4", Hex("#f0d3bb"), Hex("#a3a6c6"), Gold, Coral, 4,
            [new("あかり", Coral, X: -46), new("まつり", Violet, X: 40)], [new("Lantern", Coral, 128), new("Festival", Violet, 128)])
        {
            Centrepiece = s => Greenery.PottedTree(s, lanterns: true),
            Air = (s, w, h) => Scatter(s, w, h, 8, () => Lamps.Lantern(s, 0, 0, .3f, Hex("#f3c67a"), 0, false, .8f), .3f, 0),
            Drifting = s => s.At(0, 0, .62f, () => Lamps.Lantern(s, 0, 0, 1, Hex("#f3c67a"), 0, false, .6f)),
            Call = ("あかりを ともして", "ごほうび ゲット！"), EnglishCall = ("Light the lanterns,", "win the rewards!"), Shade = Hex("#7d76c0")
        },
        new(2, ["#9fcfe8", "#cfe6ee", "#fbe3dc", "#fff0e0"], "#fff3c8", Hex("#f2ddc8"), Hex("#c3d8ae"), Pink, Green, 4,
            [new("はなみ", Pink, X: -40), new("の会", Green, X: 60)], [new("Blossom", Pink, 128), new("Picnic", Green, 128)])
        {
            Centrepiece = s => Greenery.PottedTree(s, Hex("#f3b6bb"), Hex("#c9a3c4"), Hex("#ffe3e2")),
            Air = (s, w, h) => Memories.Petals(s, "#f6b9bf", 34, w, h),
            Drifting = s => s.At(0, 0, 2, () => s.Fill("M0 18C-12 12 -16 -4 -7 -14Q-3 -18 0 -12Q3 -18 7 -14C16 -4 12 12 0 18Z", Ink.Down((0, "#ffe3e2"), (1, "#f6a9b4")))),
            Call = ("はなびらを あつめて", "ごほうび ゲット！"), EnglishCall = ("Catch the petals,", "win the rewards!"), Shade = Hex("#cf7f8e")
        },
        new(3, ["#39407f", "#5a5fa6", "#8d86c4", "#d3b6d0"], "#fbe9ad", Hex("#c9c0dc"), Hex("#7780b4"), Violet, Gold, 5,
            [new("ほし", Gold, X: -70), new("まつり", Blue, X: 36)], [new("Star", Gold, 128, -60), new("Festival", Blue, 128, 20)])
        {
            Centrepiece = s => s.At(0, 0, 1.7f, () => Ornaments.WishBamboo(s, Floor)),
            Air = (s, w, h) => Scatter(s, w, h * .7f, 30, () => Motifs.Single(s, Motif.Stars, 0, 0, "#ffe9a0"), .8f, 40),
            Drifting = s => { s.Fill(Forms.Circle(0, 0, 48), Ink.Glow("#ffe7a0", .7f)); Valuables.Twinkle(s, 0, 0, 44); },
            Call = ("ながれぼしに ねがって", "ごほうび ゲット！"), EnglishCall = ("Wish on the stars,", "win the rewards!"), Shade = Hex("#4a5196")
        },
        new(4, ["#9db4dc", "#c3d3ec", "#e6ecf8", "#fdf3ea"], "#fffbe8", Hex("#e8ecf6"), Hex("#dfe7f4"), Blue, Coral, 4,
            [new("ゆきみ", Blue, X: -30), new("市", Coral, X: 60)], [new("Snow", Blue, 132, -40), new("Market", Coral, 128, 20)])
        {
            Centrepiece = s => s.At(0, -20, 2, () => Ornaments.SnowHut(s, Floor)),
            Air = (s, w, h) => Memories.Flakes(s, 70, w, h),
            Drifting = s => Motifs.Single(s, Motif.Snow, 0, 0, SKColors.White, 1, 3.6f),
            Call = ("ゆきだまを ころがして", "ごほうび ゲット！"), EnglishCall = ("Roll the snowballs,", "win the rewards!"), Shade = Hex("#6f8fc4")
        }
    ];

    /// <summary>
    /// Can stand below All because only lambdas use it there, and they read the field when called.
    /// An entry that read it directly would get it before it is set.
    /// </summary>
    static readonly Piece Floor = new(0, 0, 0, 1, Look.Plain);

    /// <summary>
    /// Strews count copies over w x h. The size is a middle value, since each copy takes .5 to 1.5
    /// times of it: .3 gives .15 to .45. Theme 3 passes h * .7 and so keeps the lowest part free of
    /// starting points.
    /// </summary>
    static void Scatter(Sketch s, float w, float h, int count, Action draw, float size, int turn)
    {
        // Seeded anew on each call, so equal arguments give the same arrangement every time.
        var random = new Random(6);
        // Next leaves out its upper bound, so turn + 1 lets both extremes occur; turn 0 becomes
        // Next(0, 1), which is 0.
        for (var i = 0; i < count; i++) s.At(random.Next((int)w), random.Next((int)h), size * (.5f + random.NextSingle()), draw, random.Next(-turn, turn + 1));
    }
}

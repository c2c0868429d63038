/*
 * Draws the small things a player owns and lists them by item name. ItemIcons runs over the list
 * and paints each entry into a frame that reaches 110 to each side of the origin, so drawings have
 * to stay within that. Related items share a base, such as Heap, Ticket, ClubCard or Koban, and
 * differ in colours or in the sign passed in as an action. Several drawings are public for use at
 * other sizes, as the comet particle does with ShootingStar.
 */
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Interface;

namespace Hidamari.ContentPack.Art.Icons;

/// <summary>Money, tickets, brushes, event points: everything small. Drawn round the middle of a frame 220 wide.</summary>
static class Valuables
{
    /// <summary>Rose and gold instead of blue.</summary>
    public static readonly string[] Sparkling = ["#ffc9d2", "#f497ae", "#e8799b", "#f7a6ba", "#ffd9c9", "#fff3e6"];

    /// <summary>
    /// A key becomes the end of the picture's path, so one with a slash lands in a subfolder.
    /// Entries are set through the indexer: a repeated key would silently replace the earlier
    /// drawing instead of failing.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Sketch>> All = new Dictionary<string, Action<Sketch>>
    {
        ["101000001"] = s => Heap(s, (x, y, r) => Marks.Coin(s, x, y, r)),
        ["101000002"] = s => Heap(s, (x, y, r) => Marks.Gem(s, x, y, r)),
        ["101000003"] = s =>
        {
            Heap(s, (x, y, r) => Marks.Gem(s, x, y, r, Sparkling));
            foreach (var (x, y, r) in new[] { (-52, -44, 16f), (58, -30, 12), (30, -66, 10) }) Twinkle(s, x, y, r);
        },
        ["104000001"] = s => Brush(s, () => Grooming.Brush(s)),
        ["104000002"] = s => Brush(s, () => Grooming.Comb(s)),
        ["104000003"] = s => Brush(s, () => Grooming.RubberBrush(s)),
        ["104000004"] = s => Brush(s, () => Grooming.Slicker(s)),
        ["105000001"] = s => Ticket(s, Hex("#7fb8ac"), () => s.At(-2, -10, .3f, () => Grooming.Brush(s), -30)),
        ["105000002"] = s => Ticket(s, Hex("#a9c2ac"), () => Stars(s, 1)), ["105000003"] = s => Ticket(s, Hex("#9db4d6"), () => Stars(s, 2)),
        ["105000004"] = s => Ticket(s, Hex("#ecb85c"), () => Stars(s, 3)),
        ["105000005"] = s => GachaTicket(s),
        ["105000006"] = s => Ticket(s, Hex("#b5a3de"), () => s.At(0, 2, .95f, () => SmallIcons.Hanger(s))),
        ["108000001"] = s => s.At(0, -2, 1.5f, () => LargeIcons.Pouch(s)),
        ["109000001"] = s => s.At(0, 0, 3, () => Glow(s)),
        ["109000002"] = Petals, ["109000003"] = ShootingStar, ["109000004"] = Snowballs,
        ["114000001"] = s => ClubCard(s, "#8ad2c3", "#4f9f94", () => Signs.Paw(s, 0, 2, 2.3f, "#fff8ec")),
        ["114000002"] = s => ClubCard(s, "#ffd889", "#eda83a", () => s.At(0, 2, 1.5f, () => Marks.Star(s, 0, 0, 20, Hex("#f0846f"), rim: true))),
        ["115000001"] = s => Koban(s, "#ffe59a", "#eda83a", "#c98327", "#b9762a"),
        ["115000002"] = s => Koban(s, "#ffd0bd", "#ee8a72", "#b9504a", "#fff3df"),
        ["Common/voice_common"] = s => s.At(0, 4, 2.1f, () => SmallIcons.Voice(s)),
        ["Common/anime_cut_common"] = s => s.At(0, 0, 2, () => SmallIcons.Film(s))
    };

    /// <summary>
    /// Calls the piece three times with middle and radius: two at the back, then the largest over
    /// both. The piece must therefore draw round the point it is given.
    /// </summary>
    static void Heap(Sketch s, Action<float, float, float> piece)
    {
        Blocks.SoftShadow(s, 3, 66, 74, 14, .32f, 7);
        piece(-42, 24, 42);
        piece(43, 27, 40);
        piece(2, -18, 54);
    }

    /// <summary>
    /// The star reaches 42 up and down before scaling, so r is nearly its half height: 16 gives a
    /// scale of .4 and a reach of 16.8.
    /// </summary>
    public static void Twinkle(Sketch s, float x, float y, float r) => s.At(x, y, r / 40, () => s.Fill("M0 -42Q7 -7 33 0Q7 7 0 42Q-7 7 -33 0Q-7 -7 0 -42Z", "#fffaf0"));

    /// <summary>
    /// One scale and slant for all four grooming tools, so that they look like a set.
    /// </summary>
    static void Brush(Sketch s, Action draw) => s.At(-30, -36, .62f, draw, -38);

    /// <summary>Stub with a perforated end; the sign on it tells what it is for.</summary>
    public static void GachaTicket(Sketch s) => Ticket(s, Hex("#f0907c"), () => s.At(0, 0, () => Marks.GachaPoint(s, 27)));

    /// <summary>
    /// The sign is drawn round its own origin, which lands in the middle of the pale disc. At a
    /// scale of .82 the disc's radius of 27 leaves it about 33 units each way.
    /// </summary>
    public static void Ticket(Sketch s, SKColor colour, Action sign) => s.At(0, 0, 1.62f, () =>
    {
        const string shape = "M-50 -30H50V-10A11 11 0 0 0 50 12V32H-50V12A11 11 0 0 0 -50 -10Z";
        s.Shadow(shape, 2, 7, 4, .3f);
        // Stroked before the fill, which covers the inner half, so a light rim of 3 remains
        // outside.
        s.Line(shape, colour.Lit(.2f), 6);
        s.Fill(shape, Ink.Down((0, colour.Lit(.4f)), (1, colour)));
        // Perforation at 30: what lies right of it, up to 50, is the stub with the paw.
        s.Line("M30 -24V27", "#fff3e0", 3, dash: [5, 6]);
        s.Fill(Circle(-10, 1, 27), "#fff8ec", .55f);
        s.At(-10, 1, .82f, sign);
        Signs.Paw(s, 40, 2, .62f, "#fff3e0", 90);
    }, -10);

    /// <summary>What a member of the club carries.</summary>
    static void ClubCard(Sketch s, string top, string bottom, Action sign) => s.At(0, 0, 1, () =>
    {
        // Centred on the origin, so a sign drawn round 0, 0 sits in the middle of the card.
        var card = Box(-84, -57, 168, 114, 20);
        s.Shadow(card, 4, 10, 7, .32f);
        s.Fill(card, Ink.Down((0, top), (1, bottom)));
        s.Line(Box(-73, -46, 146, 92, 13), "#fff8ec", 4, .8f, dash: [10, 8]);
        sign();
    }, -8);

    static void Stars(Sketch s, int count)
    {
        // Lays out one to three stars. One has radius 26 in the middle; two have radius 16 at -13
        // and 13; three have radius 14 at -20, 0 and 20, with the middle one raised to -11 and the
        // others at 8.
        for (var i = 0; i < count; i++)
            Marks.Star(s, count == 1 ? 0 : (i - (count - 1) / 2f) * (count == 3 ? 20 : 26), count == 3 && i == 1 ? -11 : count == 3 ? 8 : 0,
                count == 1 ? 26 : count == 2 ? 16 : 14, rim: true);
    }

    /// <summary>Point of the lantern festival: a little paper lantern.</summary>
    public static void Glow(Sketch s)
    {
        s.Fill(Circle(0, 0, 34), Ink.Glow("#ffdf9e", .8f));
        s.Fill(Box(-11, -25, 22, 9, 4), "#8a5a42");
        s.Fill(Box(-11, 16, 22, 9, 4), "#8a5a42");
        // Comes after the two caps and overlaps their inner edges, so the paper seems to be held
        // by them.
        s.Fill(Box(-21, -19, 42, 38, 17), Ink.Round(new(.42f, .45f), .62f, (0, "#fff3c4"), (.5f, "#ffc98a"), (1, "#f0896f")));
        s.Line("M-20 -6Q0 0 20 -6M-20 6Q0 12 20 6", "#c9604c", 2.6f, .55f);
        s.Line("M-12 -10Q-9 -14 -4 -14", SKColors.White, 4, .85f);
    }

    /// <summary>One whole blossom: it is also seen 20 px wide.</summary>
    static void Petals(Sketch s)
    {
        Blocks.SoftShadow(s, 4, 70, 56, 12, .25f, 7);
        // Five petals at steps of 72 degrees turn about the origin, where they all have their
        // root. The yellow middle has to come last to cover the place where they meet.
        for (var turn = 0; turn < 360; turn += 72) s.At(0, 0, 1, () =>
        {
            s.Felt("M0 4C-38 -18 -42 -58 -22 -78Q-10 -88 0 -70Q10 -88 22 -78C42 -58 38 -18 0 4Z", Hex("#f7a9b4"), 26);
            s.Line("M0 -20V-46", "#fff0ee", 5, .8f);
        }, turn);
        s.Felt(Circle(0, 0, 19), Hex("#f8d27a"), 16);
    }

    public static void ShootingStar(Sketch s)
    {
        // Tails run 62 right and 62 down, from clear to full colour, and the star painted next
        // covers their ends.
        foreach (var (x, y, w) in new[] { (-58, -50, 15f), (-74, -16, 11), (-30, -74, 11) })
            s.Line($"M{x} {y}L{x + 62} {y + 62}", Ink.Along(default, new(1, 1), (0, Hex("#cdd6ff").WithAlpha(0)), (1, "#aebaf6")), w);
        s.At(22, 20, 1, () => Marks.Star(s, 0, 0, 58), 12);
        s.Line("M4 4q4 -10 12 -13", SKColors.White, 7, .8f);
    }

    static void Snowballs(Sketch s)
    {
        Blocks.SoftShadow(s, 4, 62, 66, 13, .3f, 7);
        // The largest ball is last and lies over the other two; the snowflake below uses its
        // middle, 2 and -16, so move them together.
        foreach (var (x, y, r) in new[] { (-36, 26, 34), (38, 28, 32), (2, -16, 44) }) 
        {
            // Sky blue signs carry it, too.
            s.Fill(Circle(x, y, r + 6), "#6d8fc8");
            s.Felt(Circle(x, y, r), Hex("#fdfdff"), r);
        }
        Motifs.Single(s, Motif.Snow, 2, -16, "#7f9fd8", .9f, 2.2f);
    }

    /// <summary>Oval gold coin with a stamped paw.</summary>
    static void Koban(Sketch s, string light, string dark, string edge, string sign) => s.At(0, 0, 1, () =>
    {
        s.Shadow(Oval(0, 0, 56, 80), 4, 10, 7, .32f);
        // The same oval 7 lower in the edge colour gives the coin its thickness once the face
        // covers the rest.
        s.Fill(Oval(0, 7, 56, 80), edge);
        s.Fill(Oval(0, 0, 56, 80), Ink.Sheen(light, dark));
        s.Line(Oval(0, 0, 46, 69), edge, 3.4f, .5f);
        // Nine grooves from -52 to 52. The disc drawn next hides the middle of them and reverses
        // the sheen, which sets the stamp off from the face.
        for (var y = -52; y < 60; y += 13) s.Line($"M-20 {y}Q0 {y + 6} 20 {y}", edge, 3, .3f);
        s.Fill(Circle(0, 0, 29), Ink.Sheen(dark, light));
        Signs.Paw(s, 0, 1, 1.9f, sign);
        s.Line("M-40 -30Q-34 -54 -18 -64", SKColors.White, 7, .7f);
    }, 16);
}

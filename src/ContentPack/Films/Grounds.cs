/*
 * Paints the backdrops of films straight onto a Sketch, back to front, so the order of the calls
 * decides what covers what. Heights are mostly shares of h, while widths are fixed for a stage of
 * 1080. Fills begin at -90 and are 1260 wide, which is more than the 60 units that Film.Ground
 * draws beyond the stage by default. Lane is built from House, Windows and Stars, and Evening and
 * AtNight are Lane with other colours.
 */
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Films;

/// <summary>Places in which films play, over a stage of 1080 units and any height.</summary>
static class Grounds
{
    /// <summary>A lane between small houses. The floor begins 64 % down.</summary>
    /// <param name="light">What the hour does to all colours; none at noon.</param>
    public static void Lane(Sketch s, float h, string[] sky, string? light = null, float strength = .5f, bool lit = false)
    {
        // At a height of 1920 the floor lies at about 1229.
        var floor = h * .64f;
        s.Fill(Box(-90, -90, 1260, h + 180), Ink.Down((0, sky[0]), (.35f, sky[1]), (.62f, sky[2])));
        foreach (var (x, y, r, c) in new[] { (120f, .04f, 330f, "#b9d0a6"), (900, .02f, 380, "#abc79c"), (520, .07f, 300, "#c6d9b0") }) s.Felt(Oval(x, floor + h * y, r, r * .66f), Hex(c), 60);
        House(s, 30, floor, 290, 330, "#f4dfc2", "#c98a74", lit);
        House(s, 1010, floor, 320, 380, "#f1e3cf", "#7fa6a0", lit);
        House(s, 300, floor + 4, 210, 236, "#e9d4c6", "#9a93c4", lit);
        House(s, 770, floor + 4, 220, 252, "#f3e0bd", "#d9a45f", lit);
        // Moves the paving so that its own y of 1160 meets the floor, whatever the height.
        s.At(0, floor - 1160, () => Morning.Paving(s));
        // Multiplying darkens all that is painted so far. Stars, glow and lit windows must
        // therefore come after it, or they would be dimmed too.
        if (light != null) s.Fill(Box(-90, -90, 1260, h + 180), light, strength, mode: SKBlendMode.Multiply);
        if (!lit) return;
        // Compares the array itself, not its colours: only the Night field brings out the stars,
        // and a copy of it would not.
        if (sky == Night) Stars(s, h * .56f);
        foreach (var (x, y) in new[] { (30f, 190f), (1010, 230), (300, 140), (770, 150) }) s.Fill(Circle(x, floor - y * .62f, 150), Ink.Glow("#ffd98c", .55f));
        // Repeats the places and sizes from the House calls above, so change both together.
        foreach (var (x, w, high) in new[] { (30f, 290f, 330f), (1010, 320, 380), (300, 210, 236), (770, 220, 252) }) Windows(s, x, floor, w, high, "#ffe3a0");
    }

    /// <summary>With the moon among them.</summary>
    static void Stars(Sketch s, float low)
    {
        // The fixed seed gives the same sky at every drawing. Another call to random in the loop
        // would move all later stars.
        var random = new Random(7);
        for (var i = 0; i < 120; i++) s.Fill(Circle(random.Next(-60, 1140), random.Next(-60, (int)low), 1.5f + 3 * random.NextSingle()), "#fffdf0", .35f + .6f * random.NextSingle());
        s.Fill(Circle(820, low * .28f, 260), Ink.Glow("#fff3c0", .65f));
        s.Felt(Circle(820, low * .28f, 104), Hex("#f9e2a0"), 84);
    }

    /// <summary>
    /// The wall reaches from .68 of h down to slightly below the foot. The roof starts at .6, so it
    /// overlaps the wall, and its curve peaks at .91 of h, about 300 for a house of 330.
    /// </summary>
    static void House(Sketch s, float x, float foot, float w, float h, string wall, string roof, bool lit)
    {
        s.Fill(Oval(x + 14, foot + 4, w * .58f, 22), Plum, .3f, 10);
        s.Fill(Box(x - w / 2, foot - h * .68f, w, h * .7f, 14), Ink.Along(default, new(1, .2f), (0, Hex(wall).Lit(.3f)), (1, Hex(wall).Shaded(.2f))));
        s.Felt($"M{x - w * .6f} {foot - h * .6f}Q{x} {foot - h * 1.22f} {x + w * .6f} {foot - h * .6f}Q{x} {foot - h * .7f} {x - w * .6f} {foot - h * .6f}Z", Hex(roof), 36);
        // A lit house gets its windows from Lane, after the colour of the hour is laid over it.
        if (!lit) Windows(s, x, foot, w, h, "#cfe3ea");
        s.Fill(Box(x - w * .1f, foot - h * .26f, w * .2f, h * .27f, 12), "#a9704e");
    }

    /// <summary>
    /// Two windows, mirrored .28 of the width from the middle. The frame is .02 of the width larger
    /// than the glass on every side.
    /// </summary>
    static void Windows(Sketch s, float x, float foot, float w, float h, string glass)
    {
        foreach (var side in new[] { -1, 1 })
        {
            s.Fill(Box(x + side * w * .28f - w * .095f, foot - h * .47f, w * .19f, w * .2f, 10), "#a9704e");
            s.Fill(Box(x + side * w * .28f - w * .075f, foot - h * .47f + w * .02f, w * .15f, w * .16f, 7), glass);
        }
    }

    /// <summary>
    /// Lane reads three colours, from the top of the sky down to the horizon.
    /// </summary>
    public static readonly string[] Dusk = ["#5f69a8", "#c38fa8", "#f6c79c"], Night = ["#2f3568", "#565a9a", "#8f83b8"], Noon = ["#93c9e6", "#d6ecea", "#fff0cf"];

    /// <summary>The same lane at the hours in which films play.</summary>
    public static void Evening(Sketch s, float h) => Lane(s, h, Dusk, "#8d7bb0", .62f, lit: true);
    public static void AtNight(Sketch s, float h) => Lane(s, h, Night, "#5a5c9c", .8f, lit: true);

    /// <summary>Warm and without place, for faces seen near.</summary>
    public static void Warm(Sketch s, float h, string colour = "#f3b98a") => Outdoors.Rays(s, Film.Width, h, Hex(colour), .5f, .6f);

    /// <summary>Hills under the stars.</summary>
    public static void Hills(Sketch s, float h)
    {
        s.Fill(Box(-90, -90, 1260, h + 180), Ink.Down((0, "#2b3166"), (.5f, "#5b5fa2"), (.8f, "#a596c8")));
        // At 1920 the stars end at 1152, above the highest hill top at about 1290. On a low stage
        // they reach further down, and the hills painted next cover them.
        Stars(s, h * .6f);
        foreach (var (x, y, r, c) in new[] { (150f, .78f, 460f, "#6a76ac"), (930, .8f, 520, "#606ca4"), (520, .9f, 640, "#7884b4") }) s.Felt(Oval(x, h * y, r, r * .45f), Hex(c), 90);
        s.Felt(Box(-100, h * .72f, 1280, h, 0), Hex("#8793bd"), 70);
    }

    /// <summary>The kitchen behind its counter: wall of tiles, shelves with bowls, a window.</summary>
    public static void Kitchen(Sketch s, float h)
    {
        s.Fill(Box(-90, -90, 1260, h + 180), Ink.Down((0, "#f7e3c4"), (1, "#f2d5ae")));
        var tiles = h * .34f;
        // Tiles of 90 by 68 on steps of 96 by 74 leave joints of 6. Odd rows shift by half a step,
        // and starting at -1 fills the left edge.
        for (var row = 0; row < 5; row++)
            for (var i = -1; i < 13; i++)
                s.Fill(Box(i * 96 - 40 + row % 2 * 48, tiles + row * 74, 90, 68, 12), Ink.Along(default, new(1, 1), (0, Hex("#c9ddd0")), (1, Hex((i + row) % 5 == 0 ? "#9cc2b6" : "#b3cfc2"))));
        foreach (var (x, y, w) in new[] { (60f, .14f, 390f), (640, .14f, 390), (60, .27f, 390), (640, .27f, 390) })
        {
            s.Fill(Box(x, h * y + 8, w, 26, 10), Plum, .3f, 7);
            s.Fill(Box(x, h * y, w, 22, 9), Ink.Down((0, Palette.Oak.Lit(.3f)), (1, Palette.Oak.Shaded(.25f))));
            // Both values of x divide by 5, so the first of four places stays empty on each shelf.
            // The height shifts the colours: the upper shelves begin with coral, the lower ones
            // with mustard.
            for (var i = 0; i < 4; i++)
                if ((i + (int)x) % 5 != 0) Tableware.BowlAt(s, x + 58 + i * 92, h * y - 34, 36, new[] { Palette.CoralCloth, Palette.SkyCloth, Palette.MustardCloth, Palette.SageCloth }[(i + (int)(y * 50)) % 4], topping: Topping.None);
        }
        s.Fill(Box(-90, tiles - 14, 1260, 18), Palette.Oak);
        s.Fill(Circle(540, h * .2f, 420), Ink.Glow("#fff3cf", .5f));
    }

    /// <summary>A table's edge in front of everybody.</summary>
    public static void Counter(Sketch s, float top, float h)
    {
        s.Fill(Box(-90, top - 22, 1260, 60), Plum, .28f, 14);
        s.Fill(Box(-90, top, 1260, h - top + 90), Ink.Down((0, Palette.Oak.Shaded(.05f)), (1, Palette.Oak.Shaded(.4f))));
        s.Fill(Box(-90, top - 8, 1260, 74, 20), Ink.Down((0, Palette.Oak.Lit(.45f)), (1, Palette.Oak)));
        s.At(-80, top, () => Wood.Grain(s, 1240, 60, Palette.Oak, 5));
        // Joints between boards, every 120 units, starting below the slab that ends at top + 66.
        for (var x = 0; x <= 1080; x += 120) s.Line($"M{x} {top + 78}V{h + 90}", Palette.Oak.Shaded(.75f), 5, .45f);
        s.Fill(Box(-90, top + 66, 1260, 26), Plum, .3f, 8);
        // Centres the emblem between slab and stage bottom: top 1500 and h 1920 give 1743. The
        // disc needs about 150 units there to be seen whole.
        var middle = (top + 66 + h) / 2;
        s.Fill(Circle(540, middle + 5, 76), Plum, .3f, 6);
        s.Fill(Circle(540, middle, 74), "#fff4e0");
        s.Line(Circle(540, middle, 62), "#e9c7a4", 4, dash: [11, 8]);
        s.At(540, middle + 7, 1.7f, () => Signs.Emblem(s, Palette.CoralCloth));
    }
}

/*
 * Maps the number of each memory to the action that paints it, from the backdrop through the cat
 * to what floats or stands before it. The helpers below scatter stars, petals and flakes with
 * random numbers from fixed seeds, so a picture comes out the same at each painting. Petals and
 * Flakes take a size of their own and can serve pictures of other measures.
 */
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Furniture;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>A picture of each cat for its best friends, 960 x 960.</summary>
static class Memories
{
    const float Side = 960;

    public static readonly IReadOnlyDictionary<int, Action<Sketch>> All = new Dictionary<int, Action<Sketch>>
    {
        [112000001] = s => // Momo and the first bowl
        {
            Outdoors.Rays(s, Side, Side, Hex("#f6b98a"));
            Outdoors.Stand(s, Actors.Momo, 480, 850, 2.1f, "action", .6f);
            Outdoors.Table(s, Side, Side, 1);
        },
        [112000002] = s => // Yuzu among blossoms
        {
            Outdoors.Meadow(s, Side, Side, .6f);
            s.At(190, 800, 1.35f, () => Greenery.PottedTree(s, Hex("#f3b6bb"), Hex("#c9a3c4"), Hex("#ffe3e2")));
            Outdoors.Stand(s, Actors.Yuzu, 590, 880, 1.95f, "lip", .4f);
            // Last, so that petals also fall before the cat and the tree.
            Petals(s, "#f6b9bf");
        },
        [112000003] = s => // Kuro under the stars
        {
            Sky(s, "#454a86", "#8f86c0");
            s.Fill(Circle(720, 220, 210), Ink.Glow("#fff3c0", .7f));
            s.Felt(Circle(720, 220, 96), Hex("#f9e2a0"), 80);
            // The centre of the hill lies at 1000, below the edge of 960, so just its upper part
            // shows as ground.
            s.Felt(Oval(480, 1000, 760, 240), Hex("#6d79a8"), 90);
            Outdoors.Stand(s, Actors.Kuro, 400, 890, 1.95f, "idle", 1.4f);
        },
        [112000004] = s => // Sora and the umbrella of the terrace
        {
            Outdoors.Meadow(s, Side, Side, .58f);
            Outdoors.Stand(s, Actors.Sora, 480, 880, 2, "action", .5f);
            // The side decides the colour: the balloon at 150 is blue, those at 800 and 840 are
            // yellow.
            foreach (var (x, y, size) in new[] { (150, 300, 1.1f), (800, 250, .9f), (840, 560, .7f) }) s.At(x, y, size, () => Balloon(s, x > 500 ? "#f2b84b" : "#7ea6dc"));
        },
        [112000005] = s => // Latte's cake day
        {
            Outdoors.Rays(s, Side, Side, Hex("#c9b4e6"));
            Outdoors.Stand(s, Actors.Latte, 480, 850, 2, "lip", .3f);
            Outdoors.Table(s, Side, Side, 26, 27, 24);
        },
        [112000006] = s => // Hai in the snow
        {
            Sky(s, "#9db4dc", "#e6ecf8");
            s.Felt(Oval(480, 1010, 780, 260), Hex("#f4f6ff"), 100);
            s.At(240, 830, 1.9f, () => Ornaments.SnowHut(s, new(0, 0, 0, 1, Look.Plain)));
            Outdoors.Stand(s, Actors.Hai, 610, 880, 2.1f, "action", .7f);
            Flakes(s);
        }
    };

    static void Sky(Sketch s, string top, string bottom)
    {
        s.Fill(Box(-4, -4, Side + 8, Side + 8), Ink.Down((0, top), (1, bottom)));
        var random = new Random(4);
        // Stars keep to heights below 560, clear of the hills that are painted over the lower part
        // afterwards.
        for (var i = 0; i < 46; i++) s.Fill(Circle(random.Next(960), random.Next(560), 2 + 3 * random.NextSingle()), "#fffdf0", .8f);
    }

    /// <summary>
    /// Every petal takes four random numbers in a fixed order: x, y, size from .5 to 1.2, and turn.
    /// A higher count therefore adds petals and leaves the earlier ones in place, while one more
    /// random call inside the loop would move nearly all of them. A negative width or height makes
    /// Next throw.
    /// </summary>
    public static void Petals(Sketch s, string colour, int count = 26, float width = Side, float height = Side)
    {
        var random = new Random(9);
        for (var i = 0; i < count; i++)
            s.At(random.Next((int)width), random.Next((int)height), .5f + random.NextSingle() * .7f,
                () => s.Fill("M0 18C-12 12 -16 -4 -7 -14Q-3 -18 0 -12Q3 -18 7 -14C16 -4 12 12 0 18Z", colour, .9f), random.Next(360));
    }

    /// <summary>
    /// Radius, from 4 to 12, and opacity, from .5 to .9, are drawn apart, so large flakes may be
    /// faint.
    /// </summary>
    public static void Flakes(Sketch s, int count = 40, float width = Side, float height = Side)
    {
        var random = new Random(5);
        for (var i = 0; i < count; i++)
            s.Fill(Circle(random.Next((int)width), random.Next((int)height), 4 + 8 * random.NextSingle()), SKColors.White, .5f + .4f * random.NextSingle());
    }

    static void Balloon(Sketch s, string colour)
    {
        // The string starts at the lowest point of the balloon, (0, 74), and is painted first, so
        // that the balloon covers its end.
        s.Line("M0 74Q14 130 -6 190", "#fffaf0", 4);
        s.Felt("M0 74C-58 40 -62 -62 0 -66C62 -62 58 40 0 74Z", Hex(colour), 50);
        Signs.Paw(s, 0, 0, 2, "#fffaf0");
    }
}

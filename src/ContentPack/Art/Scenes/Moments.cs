namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>The restaurant at certain moments.</summary>
static class Moments
{
    const int Guests = 900000001;

    static Vector2 At(float cx, float cy) => new(cx, cy);

    /// <summary>A busy noon: everybody at work, guests at the bar and at the window.</summary>
    public static readonly HouseView Noon = new()
    {
        Rooms = [1],
        Guests =
        [
            new(Actors.Momo, At(35, 61.5f), "SW", "pour1", .9f, At: 1011), new(Actors.Kuro, At(35, 45.5f), "SW", "cut", .5f, At: 1014),
            new(Actors.Yuzu, At(34.5f, 36.5f), "SW", "stand1", 1.2f),
            new(Actors.Sora, At(20.5f, 50), "SE", "walk_tray", .2f),
            new(Guests, At(21, 36), "SW", "eat_counter", .5f, 4, 1031), new(Guests + 3, At(21, 27), "SW", "eat_counter", 1.6f, 4, 1031),
            new(Guests + 2, At(4.5f, 41.5f), "SE", "sit_idle", .4f, 3.2f), new(Guests + 1, At(10.5f, 35.5f), "SW", "sit_idle", 1.3f, 3.2f),
            new(Guests + 4, At(4.5f, 16), "SW", "stand1", .3f), new(Guests + 5, At(11, 16), "SW", "stand1", 1.4f)
        ],
        Bowls = [(At(16, 34.6f), 7, "#d9705f"), (At(16, 25.6f), 7, "#7fa6c8"), (At(5, 37.6f), 5, "#7f9f86"), (At(6.6f, 35), 5, "#e6a94e")]
    };

    /// <summary>After closing: nobody but the crew, on four legs and without its work clothes.</summary>
    public static readonly HouseView Night = new()
    {
        Rooms = [1], Night = true,
        Guests =
        [
            new(Actors.Latte, At(21, 55), "SE", "play4", .6f), new(Actors.Momo, At(24, 30), "SW", "run4", .12f), new(Actors.Yuzu, At(8, 17), "SW", "sleep", .5f),
            new(Actors.Kuro, At(25, 41), "SW", "sit4", .4f),
            new(Actors.Sora, At(15, 46.5f), "SE", "doze4", .5f)
        ]
    };

    /// <summary>The same hall with proud decorations in every place.</summary>
    public static readonly HouseView Decorated = new()
    {
        Rooms = [1], Variant = place => place switch { 105 => 2, 104 => 2, 107 => 2, 109 => 2, _ => 3 },
        Guests = [new(Actors.Momo, At(21, 50), "SW", "happy", .5f), new(Actors.Hai, At(15, 46), "SE", "wave", .6f)]
    };
}

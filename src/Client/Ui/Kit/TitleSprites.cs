namespace Hidamari.Client.Ui.Kit;

/// <summary>A part of a picture that is put together on the screen, in units of the 1080 x 1920 stage.</summary>
/// <param name="X">With Y the upper left corner, counted from the upper left of the whole.</param>
public sealed record Layer(string Sprite, float X, float Y, float Width, float Height)
{
    public float MiddleX => X + Width / 2;
    public float MiddleY => Y + Height / 2;
}

/// <summary>The shop in the morning and the logo, in parts that can move. They ship with the program, like the interface atlas.</summary>
public static class TitleSprites
{
    public const string Atlas = "Images/SpriteAtlas/Title";

    /// <summary>What covers longer waits is needed throughout the game, the title only at its beginning.</summary>
    public const string LoadingAtlas = "Images/SpriteAtlas/Loading";

    /// <summary>From back to front. The crew stands in front of all of them, except the light.</summary>
    public static readonly Layer
        Sky = new("sky", 0, 0, 1080, 1300), Sun = new("sun", -26, -6, 404, 404),
        CloudRight = new("cloud_right", 800, 64, 270, 160), CloudLeft = new("cloud_left", -66, 478, 264, 156), CloudLow = new("cloud_low", 888, 540, 240, 140),
        CloudHigh = new("cloud_high", 486, 28, 150, 90),
        Hills = new("hills", 0, 780, 1080, 440), Paving = new("paving", 0, 1140, 1080, 780), Shop = new("shop", 60, 690, 1020, 560),
        Curtain = new("curtain", 356, 780, 368, 220), Roof = new("roof", 0, 500, 1080, 330),
        LanternLeft = new("lantern_left", 292, 742, 116, 190), LanternRight = new("lantern_right", 672, 742, 116, 190),
        Grass = new("grass", 0, 1100, 1080, 130), Porch = new("porch", 300, 1150, 480, 110), PlantLeft = new("plant_left", -70, 1040, 290, 262),
        PlantRight = new("plant_right", 880, 1040, 290, 262),
        Light = new("light", 0, 0, 1080, 1920);

    /// <summary>The logo, from back to front, counted from the middle of its plate. On the title screen its middle is at 540, 362 and its size .87.</summary>
    public static readonly Layer
        Plate = new("logo_plate", -460, -400, 920, 780), Steam = new("logo_steam", -310, -16, 136, 92), Bowl = new("logo_bowl", -354, 40, 220, 186),
        Ribbon = new("logo_ribbon", -256, 204, 512, 114);

    /// <summary>The six letters of the logo, each a sprite of its own round its middle.</summary>
    public static readonly IReadOnlyList<Layer> Letters =
    [
        new("logo_1", -388, -224, 240, 240), new("logo_2", -200, -254, 240, 240), new("logo_3", -8, -254, 240, 240), new("logo_4", 166, -226, 240, 240),
        new("logo_5", -122, -32, 260, 260), new("logo_6", 118, -32, 260, 260)
    ];

    public static readonly IReadOnlyList<Layer> Logo = [Plate, Steam, Bowl, .. Letters, Ribbon];

    /// <summary>Loading screen: ground with paw prints that repeats every 360 units, the sun disc behind the runner, lines of speed.</summary>
    public const string LoadingGround = "loading_ground", LoadingDisc = "loading_disc", SpeedLine = "speed_line", Dust = "dust";

    /// <summary>Photographs beside the tips, 360 x 360: the hall at noon and at night, its decorations, the cooks.</summary>
    public const string TipHall = "tip_hall", TipNight = "tip_night", TipDecorations = "tip_decorations", TipKitchen = "tip_kitchen";

    /// <summary>Name of a cat's figure, by the item that stands for the cat: it looks at the player.</summary>
    public static string Figure(int characterItemId) => $"Prefab/Title/{characterItemId}";

    /// <summary>The cat that runs with a bowl while the player waits.</summary>
    public const string Runner = "Prefab/Title/runner";
}

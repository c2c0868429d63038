namespace Hidamari.Client.Ui.Kit;

/// <summary>Soft and wooden things that stand on screens beside the controls. One pixel is one unit of the stage.</summary>
public static class PropSprites
{
    public const string Atlas = "Images/SpriteAtlas/Props";

    /// <summary>Shows where to tap: the pivot is the tip of its finger, which points up.</summary>
    public const string Hand = "hand";

    /// <summary>Capsules of the gacha, each with a star in it; the pivot is the middle. The colour tells how rare the find is, from one star to three.</summary>
    public static string Capsule(int stars) => $"capsule_{stars}";
    public const string CapsuleCoral = "capsule_coral";

    public const float CapsuleRadius = 100;

    // Pivot: the middle of the foot.
    public const string
        GiftBox = "gift_box", GiftSky = "gift_sky", GiftSage = "gift_sage", PhoneTeal = "phone_teal", PhoneSky = "phone_sky", Vase = "vase", Stamper = "stamper",
        Podium = "podium", Trophy = "trophy", GemHeap = "gem_heap";

    /// <summary>Large coins on each other, 2, 3 or 5; the pivot is the middle of the lowest, and each is <see cref="CoinHeight"/> high.</summary>
    public static string CoinTower(int coins) => $"coin_tower_{coins}";

    public const float CoinHeight = 44;

    /// <summary>The wooden box in which the diner's bowls travel. Comes with the program.</summary>
    public const string Carrier = "carrier";

    /// <summary>A large pouch, 500 wide, between whose back and front a cat sits.</summary>
    public const string PouchBack = "pouch_back", PouchFront = "pouch_front";

    /// <summary>Round, and large enough to sleep on; the pivot is its middle.</summary>
    public const string Cushion = "cushion";

    /// <summary>Strap of the profile card, which hangs from the upper edge of the screen, and the clip in the card's slot; paper print with tapes round a picture of 760 x 540.</summary>
    public const string Strap = "strap", StrapClip = "strap_clip", Print = "print";

    /// <summary>Open book that a cat reads behind a card, 390 wide; the pivot is the middle of its upper edge.</summary>
    public const string Handbook = "handbook";

    /// <summary>Felt mat under a cat that is shown large; the pivot is its middle. Lavender closet with rail and hanger, 456 wide.</summary>
    public const string Mat = "mat", Closet = "closet";

    /// <summary>Clock of a brushing, 192 wide, and its ring, to be filled from the top.</summary>
    public const string Timer = "timer", TimerFill = "timer_fill";

    /// <summary>
    /// Change between day and night: the sky in its paper rim, 900 wide, turns round its middle. Sun and moon lie on it at <see cref="SunPlace"/> and <see cref="MoonPlace"/>, y downwards,
    /// and white clouds, to be coloured by the hour.
    /// The hill with two of the crew does not turn; it has the wheel's middle as its pivot.
    /// </summary>
    public const string SkyWheel = "sky_wheel", Sun = "sky_sun", Moon = "sky_moon", Cloud = "sky_cloud", Hill = "sky_hill";

    public static readonly System.Numerics.Vector2 SunPlace = new(-238, 40), MoonPlace = new(206, -186);

    /// <summary>Flying fur, 1 to 3; white, to be coloured like the cat.</summary>
    public static string FurTuft(int shape) => $"fur_tuft_{shape}";

    /// <summary>A paw that holds the upper edge of a card; the pivot lies on the edge.</summary>
    public static string Paw(int catItemId) => $"paw_{catItemId}";
}

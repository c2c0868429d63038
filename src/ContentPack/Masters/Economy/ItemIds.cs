namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>An item id is a 1, two digits of its kind and six digits; those of cats have two for the cat and four for the number.</summary>
public static class ItemIds
{
    public const int Coin = 101000001, Gem = 101000002, SparklingGem = 101000003;
    public const int BrushingTicket = 105000001, OneStarTicket = 105000002, TwoStarTicket = 105000003, ThreeStarTicket = 105000004;
    public const int GachaTicket = 105000005, CostumeTicket = 105000006;
    public const int Pouch = 108000001, Koban = 115000001, FestivalKoban = 115000002;

    public static int Decoration(int decoration) => 102000000 + decoration;

    public static int Costume(int cat, int number) => 103000000 + cat * 10000 + number;

    public static int Brush(int brush) => 104000000 + brush;

    public static int Cat(int cat) => 106000001 + cat * 10000;

    public static int Facility(int facility) => 107000000 + facility;

    public static int EventPoint(int eventId) => 109000000 + eventId;

    public static int EventPass(int eventId) => 110000000 + eventId;

    public static int Voice(int cat, int number) => 111000000 + cat * 10000 + number;

    public static int Illustration(int number) => 112000000 + number;

    public static int Comic(int number) => 113000000 + number;
}

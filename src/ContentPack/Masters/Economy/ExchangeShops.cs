/*
 * Writes the rows of the exchange shops: a ShopMaster for each shop, a ShopItemGroupMaster for
 * each offer and a ShopItemMaster for each thing in it. Add sets up the everyday shops and their
 * offers, and Festivals calls AddShop and Offer for its stalls and for its decorations sold for
 * gacha points. An offer finds its shop through its own id, and takes its name and description
 * from the item unless they are given. Item, decoration and costume rows must therefore be in
 * MasterRows before an offer asks for them.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;
using static Hidamari.Masters.Codes.ShopConsumeType;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Shops where things are traded for things. The client knows the five everyday ones by their ids.</summary>
static class ExchangeShops
{
    /// <summary>
    /// These numbers are also the thousands of the offer ids below, so changing one here would
    /// leave its offers pointing at the old shop.
    /// </summary>
    const int Clothing = 1, Brushes = 2, Items = 3, Furnishings = 4;
    public const int GachaPoints = 10;

    /// <summary>Stalls of events look alike.</summary>
    const int FirstStall = 101;

    /// <summary>In koban, for each cat: an evening brings the first.</summary>
    static readonly int[] happiPrices = [40, 60, 80, 80, 100, 120];

    /// <summary>Offers of everyday decorations: for their tickets, and for gacha points. Festivals have theirs from 10014 to 10025.</summary>
    static readonly Dictionary<int, int> forTickets = new()
    {
        [1022] = 4004, [1032] = 4005, [1042] = 4006, [1052] = 4007, [1062] = 4008, [1072] = 4009, [1082] = 4010, [1092] = 4011, [1102] = 4012, [2012] = 4013,
        [2022] = 4014, [2032] = 4015, [2042] = 4016, [3022] = 4017, [3032] = 4018, [4012] = 4019, [4022] = 4020, [4032] = 4021, [4042] = 4022, [4052] = 4023,
        [5012] = 4024, [5022] = 4025, [11012] = 4026, [11032] = 4027, [11042] = 4028, [12012] = 4029, [12032] = 4030, [12042] = 4031, [13032] = 4032,
        [13042] = 4033, [14012] = 4034, [14032] = 4035, [14042] = 4036, [1023] = 4037, [1033] = 4038, [1063] = 4039, [1083] = 4040, [1103] = 4041, [2023] = 4042,
        [4023] = 4043, [4053] = 4044, [11023] = 4045, [12023] = 4046, [13023] = 4047, [14023] = 4048,
    },
    forPoints = new()
    {
        [1023] = 10001, [1033] = 10002, [1063] = 10003, [1083] = 10004, [1103] = 10005, [2023] = 10006, [4023] = 10007, [4053] = 10008, [11023] = 10009,
        [12023] = 10010, [13023] = 10011, [14023] = 10012,
    };

    public static void Add(MasterRows rows)
    {
        AddShop(rows, Clothing, ("いしょう", "Costumes"), 50);
        AddShop(rows, Brushes, ("ブラシ", "Brushes"), 40);
        AddShop(rows, Items, ("アイテム", "Items"), 60);
        AddShop(rows, Furnishings, ("かざり", "Decorations"), 70);
        AddShop(rows, GachaPoints, ("ガチャポイント", "Gacha Points"), 30);

        // Each cat has two ids in a row: cat 1 gets 1001 for koban and 1002 for a costume ticket,
        // cat 6 gets 1011 and 1012. A cat with an id above 6 needs another entry in happiPrices,
        // or the index runs out of range.
        foreach (var cat in Cats.All)
        {
            Offer(rows, 999 + 2 * cat.Id, Costume(cat.Id, 4), Item, happiPrices[cat.Id - 1], Koban, limit: 1);
            Offer(rows, 1000 + 2 * cat.Id, Costume(cat.Id, 5), Item, 1, CostumeTicket, limit: 1);
        }
        Offer(rows, 2001, Brush(2), Item, 40, Koban, limit: 1);
        Offer(rows, 2002, Brush(3), Item, 60, Koban, limit: 1);
        Offer(rows, 2003, Brush(4), Item, 80, Koban, limit: 1);

        Offer(rows, 3001, BrushingTicket, MixedCurrency, 50);
        Offer(rows, 3002, GachaTicket, Item, 40, Koban);
        Offer(rows, 3003, CostumeTicket, PaidCurrencyOnly, 400, limit: 1);
        Offer(rows, 3004, [(GachaTicket, 12)], PaidCurrencyOnly, 600, limit: 1, name: ("ガチャ券 12枚", "12 Gacha Tickets"));
        Offer(rows, 3005, GachaTicket, Item, 10, BrushingTicket);

        Offer(rows, 4001, [(OneStarTicket, 3), (TwoStarTicket, 1)], Item, 1, Pouch, name: ("かざり券の セット", "Decoration Ticket Set"),
            about: ("★1の券 3枚と ★2の券 1枚", "Three ★1 tickets and one ★2 ticket"));
        // Eight tickets make one of the next kind, so a three-star ticket costs 64 one-star
        // tickets by this way.
        Offer(rows, 4002, TwoStarTicket, Item, 8, OneStarTicket);
        Offer(rows, 4003, ThreeStarTicket, Item, 8, TwoStarTicket);
        // Offer ids come from the table and not from a running number, so a new decoration leaves
        // the old ids alone. The price is in tickets of the same stars: three for two stars, two
        // for three stars. A decoration that WithStars returns but forTickets lacks stops the
        // build with a KeyNotFoundException.
        foreach (var (stars, price, ticket) in new[] { (2, 3, TwoStarTicket), (3, 2, ThreeStarTicket) })
            foreach (var id in Decorations.WithStars(stars)) Offer(rows, forTickets[id], Decoration(id), Item, price, ticket);

        // The points are those of gacha group 1, the one without an end. Each id found here needs
        // an entry in forPoints as well as in forTickets, since three-star decorations are sold
        // both ways.
        foreach (var id in Decorations.WithStars(3)) Offer(rows, forPoints[id], Decoration(id), GachaPoint, 100, pays: 1);
        Offer(rows, 10013, GachaTicket, GachaPoint, 20, pays: 1);
    }

    /// <summary>
    /// Shops from 101 on share the pictures numbered 101, while smaller ids have their own. The
    /// priority is cast to a byte, so keep it from 0 to 255.
    /// </summary>
    public static void AddShop(MasterRows rows, int id, Words name, int priority, int eventId = 0, string start = "", string end = "") => rows.Add(new ShopMaster
    {
        Id = id, EventId = eventId, Name = rows.Text(name), StartAt = start, EndAt = end, Priority = (byte)priority,
        IconImagePath = $"Images/Shop/shop_icon_{Math.Min(id, FirstStall)}", BackgroundImagePath = $"Images/Shop/shop_bg_{Math.Min(id, FirstStall)}",
    });

    /// <param name="id">The shop's number, three digits for the offer. What players have bought is kept by it, so it never goes to another offer.</param>
    /// <param name="pays">The item that pays, or the gacha group whose points do.</param>
    public static void Offer(MasterRows rows, int id, int item, ShopConsumeType consume, int price, int pays = 0, int limit = 0, string start = "",
        string end = "") =>
        Offer(rows, id, [(item, 1)], consume, price, pays, limit, null, null, start, end);

    /// <summary>
    /// The public overload wraps its single item and ends here too. Goods must hold at least one
    /// entry, because the first lends the offer its name and description. What pays goes into the
    /// gacha group column or the item column according to consume; for the currencies both stay 0.
    /// </summary>
    static void Offer(MasterRows rows, int id, (int Item, int Count)[] goods, ShopConsumeType consume, int price, int pays = 0, int limit = 0,
        Words? name = null, Words? about = null, string start = "", string end = "")
    {
        // First throws when the item has no row yet, so a wrong order of building fails here and
        // not in the game.
        var first = rows.Of<ItemMaster>().First(item => item.Id == goods[0].Item);
        rows.Add(new ShopItemGroupMaster
        {
            Id = id, ShopId = id / 1000, Name = name is { } given ? rows.Text(given) : first.Name,
            Description = about is { } words ? rows.Text(words) : About(rows, first),
            MaxBuyLimit = limit, ConsumeType = (int)consume, ConsumeGachaGroupId = consume == GachaPoint ? pays : 0, ConsumeItemId = consume == Item ? pays : 0,
            ConsumeValue = price,
            StartAt = start, EndAt = end,
        });
        // Offer 4001 gets the rows 40011 and 40012. Ten goods fit; the row of an eleventh, 40021,
        // would collide with the first of offer 4002.
        for (var i = 0; i < goods.Length; i++)
            rows.Add(new ShopItemMaster { Id = id * 10 + i + 1, ShopItemGroupId = id, ItemId = goods[i].Item, Value = goods[i].Count });
    }

    /// <summary>What counts when somebody chooses.</summary>
    static string About(MasterRows rows, ItemMaster item)
    {
        // Decorations show the lower end of their effect and costumes their one value. Other kinds
        // give 0, which falls back to the item's own description below.
        var effect = (ItemType)item.Type switch
        {
            ItemType.Decoration => rows.Of<DecorationMaster>().First(row => row.ItemId == item.Id).EffectMin,
            ItemType.Costume => rows.Of<CostumeMaster>().First(row => row.ItemId == item.Id).EffectValue,
            _ => 0,
        };
        return effect > 0 ? rows.Text($"いいね効果 +{effect}", $"Like Bonus +{effect}") : item.Description;
    }
}

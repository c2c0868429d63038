using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;
using static Hidamari.Masters.Codes.ShopConsumeType;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Shops where things are traded for things. The client knows the five everyday ones by their ids.</summary>
static class ExchangeShops
{
    const int Clothing = 1, Brushes = 2, Items = 3, Furnishings = 4;
    public const int GachaPoints = 10;

    /// <summary>Stalls of events look alike.</summary>
    const int FirstStall = 101;

    public static void Add(MasterRows rows)
    {
        AddShop(rows, Clothing, ("いしょう", "Costumes"), 50);
        AddShop(rows, Brushes, ("ブラシ", "Brushes"), 40);
        AddShop(rows, Items, ("アイテム", "Items"), 60);
        AddShop(rows, Furnishings, ("かざり", "Decorations"), 70);
        AddShop(rows, GachaPoints, ("ガチャポイント", "Gacha Points"), 30);

        foreach (var cat in Cats.All)
        {
            Offer(rows, Clothing, Costume(cat.Id, 4), Item, 80, Koban, limit: 1);
            Offer(rows, Clothing, Costume(cat.Id, 5), Item, 1, CostumeTicket, limit: 1);
        }
        foreach (var (brush, price) in new[] { (2, 40), (3, 60), (4, 80) }) Offer(rows, Brushes, Brush(brush), Item, price, Koban, limit: 1);

        Offer(rows, Items, BrushingTicket, MixedCurrency, 50);
        Offer(rows, Items, GachaTicket, Item, 40, Koban);
        Offer(rows, Items, CostumeTicket, PaidCurrencyOnly, 400, limit: 1);
        Offer(rows, Items, [(GachaTicket, 12)], PaidCurrencyOnly, 600, limit: 1, name: ("ガチャチケット 12枚", "12 Gacha Tickets"));

        Offer(rows, Furnishings, [(OneStarTicket, 3), (TwoStarTicket, 1)], Item, 1, Pouch, name: ("かざり券の セット", "Decoration Ticket Set"));
        Offer(rows, Furnishings, TwoStarTicket, Item, 8, OneStarTicket);
        Offer(rows, Furnishings, ThreeStarTicket, Item, 8, TwoStarTicket);
        foreach (var (stars, price, ticket) in new[] { (2, 3, TwoStarTicket), (3, 2, ThreeStarTicket) })
            foreach (var id in Decorations.WithStars(stars)) Offer(rows, Furnishings, Decoration(id), Item, price, ticket);

        foreach (var id in Decorations.WithStars(3)) Offer(rows, GachaPoints, Decoration(id), GachaPoint, 100, pays: 1);
        Offer(rows, GachaPoints, GachaTicket, GachaPoint, 20, pays: 1);
    }

    public static void AddShop(MasterRows rows, int id, Words name, int priority, int eventId = 0, string start = "", string end = "") => rows.Add(new ShopMaster
    {
        Id = id, EventId = eventId, Name = rows.Text(name), StartAt = start, EndAt = end, Priority = (byte)priority,
        IconImagePath = $"Images/Shop/shop_icon_{Math.Min(id, FirstStall)}", BackgroundImagePath = $"Images/Shop/shop_bg_{Math.Min(id, FirstStall)}",
    });

    public static void Offer(MasterRows rows, int shop, int item, ShopConsumeType consume, int price, int pays = 0, int limit = 0, string start = "",
        string end = "") =>
        Offer(rows, shop, [(item, 1)], consume, price, pays, limit, null, start, end);

    /// <param name="pays">The item that pays, or the gacha group whose points do.</param>
    static void Offer(MasterRows rows, int shop, (int Item, int Count)[] goods, ShopConsumeType consume, int price, int pays = 0, int limit = 0,
        Words? name = null, string start = "", string end = "")
    {
        var first = rows.Of<ItemMaster>().First(item => item.Id == goods[0].Item);
        var id = shop * 1000 + rows.Of<ShopItemGroupMaster>().Count(offer => offer.ShopId == shop) + 1;
        rows.Add(new ShopItemGroupMaster
        {
            Id = id, ShopId = shop, Name = name is { } given ? rows.Text(given) : first.Name, Description = goods.Length == 1 ? About(rows, first) : "",
            MaxBuyLimit = limit, ConsumeType = (int)consume, ConsumeGachaGroupId = consume == GachaPoint ? pays : 0, ConsumeItemId = consume == Item ? pays : 0,
            ConsumeValue = price,
            StartAt = start, EndAt = end,
        });
        for (var i = 0; i < goods.Length; i++)
            rows.Add(new ShopItemMaster { Id = id * 10 + i + 1, ShopItemGroupId = id, ItemId = goods[i].Item, Value = goods[i].Count });
    }

    /// <summary>What counts when somebody chooses.</summary>
    static string About(MasterRows rows, ItemMaster item)
    {
        var effect = (ItemType)item.Type switch
        {
            ItemType.Decoration => rows.Of<DecorationMaster>().First(row => row.ItemId == item.Id).EffectMin,
            ItemType.Costume => rows.Of<CostumeMaster>().First(row => row.ItemId == item.Id).EffectValue,
            _ => 0,
        };
        return effect > 0 ? rows.Text($"いいね効果 +{effect}", $"Like Bonus +{effect}") : item.Description;
    }
}

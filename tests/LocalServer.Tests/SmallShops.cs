/*
 * Builds the shop rows and the notices that tests run against. AppendShops adds a voucher, two
 * shops, their offers and the goods, with Offer and Goods filling in single rows. The version
 * decides when shop 1 opens: its first character is cut off and the rest completes the year, so
 * "v1" gives 2021/01/01 and only one digit may follow the letter. Board doesn't depend on the
 * version and is handed out separately.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Tests;

/// <summary>A shop that is open, a stall whose festival is over, and a notice board.</summary>
static class SmallShops
{
    /// <summary>
    /// MostVouchers is the possession limit in the voucher's ticket row, low enough to be reached
    /// with a few purchases of one.
    /// </summary>
    public const int Voucher = 105000009, MostVouchers = 5;

    /// <summary>Offers, the last one at the stall.</summary>
    public const int ForAnyGems = 10, ForPaidGems = 11, Late = 12, ForVouchers = 13, ForPoints = 14, AtTheStall = 20;

    /// <summary>
    /// Serves as start and as end, which leaves a period without length that is long over.
    /// </summary>
    const string Past = "2020/01/01 00:00:00";

    /// <summary>
    /// Built once and shared by all who read it. The first notice has only a Japanese page and is
    /// over; the second has pages in two languages.
    /// </summary>
    public static NoticeBoard Board { get; } = new(
    [
        new(1, 1, Past, Past, new Dictionary<string, NoticePage> { ["Ja"] = new("まつり", "", []) }),
        new(2, 4, "2026/03/01 12:00:00", "2099/12/31 23:59:59", new Dictionary<string, NoticePage>
        {
            ["Ja"] = new("ようこそ", "/Notices/door.png", [new("「こんにちは」", null), new(null, "/Notices/cat.png")]), ["En"] = new("Welcome", "/Notices/door.png", [new("Hello", null)]),
        }),
    ]);

    /// <param name="version">With each new one the shop opens for another season.</param>
    public static SmallRows AppendShops(this SmallRows rows, string version) => rows
        .Append([new ItemMaster { Id = Voucher, Name = "", Description = "", Type = (int)ItemType.Ticket }])
        .Append([new TicketMaster { Id = 9, ItemId = Voucher, PossessionLimit = MostVouchers }])
        .Append([new ShopMaster { Id = 1, StartAt = $"202{version[1..]}/01/01 00:00:00" }, new ShopMaster { Id = 2, StartAt = Past, EndAt = Past }])
        .Append([Offer(ForAnyGems, ShopConsumeType.MixedCurrency, 20000), Offer(ForPaidGems, ShopConsumeType.PaidCurrencyOnly, 20000, limit: 3), Offer(Late, ShopConsumeType.MixedCurrency, 1, end: Past),
            Offer(ForVouchers, ShopConsumeType.Item, 2), Offer(ForPoints, ShopConsumeType.GachaPoint, 1), Offer(AtTheStall, ShopConsumeType.MixedCurrency, 1, shop: 2)])
        .Append([Goods(ForAnyGems, Voucher), Goods(ForPaidGems, SmallContent.Lamp), Goods(ForVouchers, SmallContent.Lamp), Goods(ForPoints, SmallContent.Lamp)]);

    /// <summary>
    /// Voucher and gacha group 1 are filled in for every kind of offer; the kind tells which of
    /// them is meant.
    /// </summary>
    static ShopItemGroupMaster Offer(int id, ShopConsumeType kind, int price, int limit = 0, int shop = 1, string end = "") => new()
    {
        Id = id, ShopId = shop, Name = "", Description = "", ConsumeType = (int)kind, ConsumeItemId = Voucher, ConsumeGachaGroupId = 1, ConsumeValue = price, MaxBuyLimit = limit, EndAt = end,
    };

    /// <summary>
    /// Takes the offer's id for its own, so an offer can have one row of goods here.
    /// </summary>
    static ShopItemMaster Goods(int offer, int item) => new() { Id = offer, ShopItemGroupId = offer, ItemId = item, Value = 1 };
}

/*
 * Adds five small gacha machines to a test's master data, from the currency that pays for them to
 * the weight of each thing inside. AppendGachas makes one Append per table, and since Append joins
 * rows to those already there, other subsystems can fill the same tables before or after it.
 * Thing, Group and Way build single rows and set the columns that hardly differ. The rows find
 * each other by number alone, so an id can't be changed without the ids derived from it.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Tests;

/// <summary>Machines with five things in them.</summary>
static class SmallGachas
{
    /// <summary>
    /// The paid gems a player begins with, by way of the InitCurrencyMaster row, and the cost of
    /// one draw; a draw of ten costs 10 * 5 = 50.
    /// </summary>
    public const int Gems = 60_500, Price = 5;

    /// <summary>Ways to draw: the everyday machine, an event's, the one that closed, the one for coins.</summary>
    public const int Free = 11, Once = 12, Ten = 13, ByTicket = 14, Sparkling = 21, Event = 31, Closed = 41, ForCoins = 51;

    const int Ticket = 105000005, PaidGem = 101000004;

    /// <summary>
    /// Only group 3 takes the two dates. Each group holds the same five things, and a row's id
    /// joins both numbers: thing 102 in group 3 is 3102, with weight 3 where the others have 1.
    /// </summary>
    public static SmallRows AppendGachas(this SmallRows rows, string eventEnd, string pointsEnd) => rows
        .Append([new CurrencyMaster { Id = PaidGem, ItemId = PaidGem, PossessionLimit = 9999999 }])
        .Append([new InitCurrencyMaster { Id = 2, CurrencyId = PaidGem, Value = Gems }])
        .Append(Enumerable.Range(2, 3).Select(kind => new ItemMaster { Id = 105000000 + kind, Name = "", Description = "", Type = (int)ItemType.Ticket }))
        .Append(Enumerable.Range(2, 3).Select(kind => new TicketMaster { Id = 100 + kind, ItemId = 105000000 + kind, PossessionLimit = 99999, Type = kind }))
        .Append([Thing(101, 1), Thing(102, 1), Thing(201, 2), Thing(202, 2), Thing(301, 3)])
        .Append([Group(1, GachaType.Normal, "point"), Group(2, GachaType.Limited), Group(3, GachaType.Limited, "point", eventEnd, pointsEnd), Group(4, GachaType.Limited, end: "2020/01/02 00:00:00"), Group(5, GachaType.Coin)])
        .Append([Way(Free, GachaConsumeType.Free, 0, perDay: 1), Way(Once, GachaConsumeType.Mix, Price), Way(Ten, GachaConsumeType.Mix, 10 * Price, draws: 10), Way(ByTicket, GachaConsumeType.Ticket, 1),
            Way(Sparkling, GachaConsumeType.PaidGem, 100, perDay: 1), Way(Event, GachaConsumeType.Mix, Price), Way(Closed, GachaConsumeType.Mix, Price), Way(ForCoins, GachaConsumeType.Coin, 0)])
        .Append([new GachaUseCoinMaster { Id = 1, PullNumber = 1, Coin = 100 }, new GachaUseCoinMaster { Id = 2, PullNumber = 2, Coin = 900 }, new GachaUseCoinMaster { Id = 3, PullNumber = 3, Coin = 5000 }])
        .Append(Enumerable.Range(1, 5).SelectMany(group => new[] { (101, 1), (102, 3), (201, 1), (202, 1), (301, 1) }
            .Select(thing => new GachaDecorationMaster { Id = group * 1000 + thing.Item1, GachaGroupId = group, DecorationId = thing.Item1, Weight = thing.Item2 })));

    /// <summary>
    /// The first digit of the id repeats the stars, and the item's id is derived from it: 101
    /// becomes 102000101.
    /// </summary>
    static DecorationMaster Thing(int id, byte stars) => new() { Id = id, ItemId = 102000000 + id, Rarity = stars, PlaceId = id, BreakLimit = 8 };

    /// <summary>
    /// The three weights add up to 100, so they read as percentages.
    /// </summary>
    static GachaGroupMaster Group(int id, GachaType type, string icon = "", string end = "", string pointsEnd = "") => new()
    {
        Id = id, GachaType = (int)type, RarityWeight_1 = 70, RarityWeight_2 = 24, RarityWeight_3 = 6, StartAt = "2020/01/01 00:00:00", EndAt = end, PointExpireAt = pointsEnd,
        TicketItemId = Ticket, GachaPointIconName = icon,
    };

    /// <summary>
    /// Whole-number division finds the group: 14 / 10 is 1 and 51 / 10 is 5. A new way therefore
    /// needs an id that begins with its group's number.
    /// </summary>
    static GachaMaster Way(int id, GachaConsumeType consume, int price, byte draws = 1, byte perDay = 0) =>
        new() { Id = id, GachaGroupId = id / 10, Name = "", Description = "", ConsumeType = (int)consume, Price = price, PullNumber = draws, DayNumber = perDay };
}

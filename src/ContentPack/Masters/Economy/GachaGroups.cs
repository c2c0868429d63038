/*
 * Writes the gacha rows: groups with their chances by stars, the draws that can be bought in each,
 * and the decorations inside. Add sets up groups 1, 3 and 4 by hand and then gives each festival a
 * group under the number in its GachaGroup. AddGroup, AddDraw and AddContents each write one kind
 * of row, and the rows are tied together by ids that contain the group's number.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>One gacha for ever, one for sparkling gems, one for coins, and one for each event.</summary>
static class GachaGroups
{
    /// <summary>
    /// One row for each pull number: the first costs 1,000 coins and the tenth 50,000,000. Draw 41
    /// itself carries the price 0, so the amounts are found only in these rows.
    /// </summary>
    static readonly int[] coinPrices = [1000, 5000, 20000, 80000, 300000, 1000000, 3000000, 8000000, 20000000, 50000000];

    static readonly Words once = ("1回", "1 Draw"), onceByTicket = ("券で 1回", "1 Draw by Ticket"), tenTimes = ("10回", "10 Draws");

    public static void Add(MasterRows rows)
    {
        AddGroup(rows, 1, GachaType.Normal, (70, 24, 6), 30, "gacha_point_1");
        AddDraw(rows, 11, ("1日1回 無料", "Free Once a Day"), GachaConsumeType.Free, 0, perDay: 1, priority: 10);
        AddDraw(rows, 12, once, GachaConsumeType.Mix, 300);
        // The price is for the whole draw, so ten cost 3000, the same 300 each as a single one.
        AddDraw(rows, 13, tenTimes, GachaConsumeType.Mix, 3000, draws: 10);
        AddDraw(rows, 14, onceByTicket, GachaConsumeType.Ticket, 1, priority: 5);
        AddContents(rows, 1, Everyday(1, 2, 3));

        // No weight for one star here, and none for three stars in the coin gacha. The stars
        // passed to Everyday match that; change both together, or a rarity has a chance but no
        // decorations.
        AddGroup(rows, 3, GachaType.Limited, (0, 80, 20), 20);
        AddDraw(rows, 31, ("きらめき 1回", "1 Sparkling Draw"), GachaConsumeType.PaidGem, 100, perDay: 1);
        AddContents(rows, 3, Everyday(2, 3));

        AddGroup(rows, 4, GachaType.Coin, (92, 8, 0), 5);
        AddDraw(rows, 41, ("コインで 1回", "1 Draw for Coins"), GachaConsumeType.Coin, 0);
        AddContents(rows, 4, Everyday(1, 2));
        for (var number = 1; number <= coinPrices.Length; number++)
            rows.Add(new GachaUseCoinMaster { Id = number, PullNumber = number, Coin = coinPrices[number - 1] });

        foreach (var festival in Festivals.All) AddFestival(rows, festival);
    }

    static IEnumerable<(int Id, int Weight)> Everyday(params int[] stars) => stars.SelectMany(Decorations.WithStars).Select(id => (id, 1));

    static void AddFestival(MasterRows rows, Festivals.Festival festival)
    {
        var group = festival.GachaGroup;
        AddGroup(rows, group, GachaType.Limited, (70, 24, 6), 40, $"gacha_point_{group}", pickup: true,
            rows.Events.Noon(festival.Id, 0), rows.Events.Noon(festival.Id, EventCalendar.Days), rows.Events.Noon(festival.Id, EventCalendar.DaysShown));
        AddDraw(rows, group * 10 + 1, onceByTicket, GachaConsumeType.Ticket, 1, priority: 5);
        AddDraw(rows, group * 10 + 2, once, GachaConsumeType.Mix, 300);
        AddDraw(rows, group * 10 + 3, ("券で 10回", "10 Draws by Ticket"), GachaConsumeType.Ticket, 10, draws: 10, priority: 5);
        AddDraw(rows, group * 10 + 4, tenTimes, GachaConsumeType.Mix, 3000, draws: 10);
        // Only the hall's decorations beside the event's own, so that those come often enough.
        var own = Decorations.Of(festival).Select(piece => (piece.Id, piece.Stars == 3 ? 8 : 4));
        // The filter comes before Concat on purpose: the festival's own pieces have ids above 2000
        // too, and would be lost after it. Own pieces weigh 4, or 8 with three stars, against 1
        // for each everyday one.
        AddContents(rows, group, Everyday(1, 2, 3).Where(piece => piece.Id < 2000).Concat(own));
    }

    /// <summary>
    /// An icon does two things: it names the picture and turns IsCeiling on. Groups 1 and those of
    /// festivals pass one, and theirs are the points that the exchange offers take.
    /// </summary>
    static void AddGroup(MasterRows rows, int id, GachaType kind, (int One, int Two, int Three) weights, int priority, string icon = "",
        bool pickup = false, string start = EventCalendar.Always, string end = "", string pointsEnd = "") => rows.Add(new GachaGroupMaster
    {
        Id = id, GachaType = (int)kind, IsPickup = pickup, IsCeiling = icon.Length > 0, RarityWeight_1 = weights.One, RarityWeight_2 = weights.Two,
        RarityWeight_3 = weights.Three,
        StartAt = start, EndAt = end, PointExpireAt = pointsEnd, Priority = (byte)priority, TicketItemId = ItemIds.GachaTicket, GachaPointIconName = icon,
    });

    /// <summary>
    /// The group is the id without its last digit, so draw 24 belongs to group 2 and a group has
    /// room for ten draws. Draws, perDay and priority must fit into a byte.
    /// </summary>
    static void AddDraw(MasterRows rows, int id, Words name, GachaConsumeType consume, int price, int draws = 1, int perDay = 0, int priority = 1) =>
        rows.Add(new GachaMaster
    {
        Id = id, GachaGroupId = id / 10, Name = rows.Text(name), Description = "", ConsumeType = (int)consume, Price = price,
        PullNumber = (byte)draws, DayNumber = (byte)perDay, Priority = (byte)priority,
    });

    /// <summary>
    /// Decoration 1023 in group 4 would be row 401023. A decoration may come only once in a group,
    /// or its id repeats.
    /// </summary>
    static void AddContents(MasterRows rows, int group, IEnumerable<(int Id, int Weight)> decorations)
    {
        foreach (var (decoration, weight) in decorations)
            rows.Add(new GachaDecorationMaster { Id = group * 100000 + decoration, GachaGroupId = group, DecorationId = decoration, Weight = weight });
    }
}

/*
 * Builds everything that belongs to an event out of the short list in All. Add first writes the
 * rewards, which the festivals share, and then takes each festival through its event rows,
 * mini-games, missions and stall. Ids are worked out from the festival's id and a place in a
 * table, so the order of those tables matters. Dishes and GachaGroups walk the same list for the
 * festival's dish and gacha. The stall's offers look up items and decorations, so those rows must
 * exist before Add runs.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>The four events of the calendar, with their points, passes, rankings, missions, games and stalls.</summary>
static class Festivals
{
    /// <summary>
    /// Id counts from 1 and goes into nearly every id made here: festival 2 has stall 102 and pass
    /// levels 201 to 210. GachaGroup is the group that GachaGroups fills for the festival, and its
    /// points pay for the offers at the end of AddStall.
    /// </summary>
    public sealed record Festival(int Id, Words Name, Words Point, int GachaGroup);

    /// <summary>
    /// Groups 1, 3 and 4 belong to the gachas without a festival, so a new festival needs a number
    /// other than those and the ones used here.
    /// </summary>
    public static readonly IReadOnlyList<Festival> All =
    [
        new(1, ("あかりまつり", "Lantern Festival"), ("あかり", "Glow"), 2),
        new(2, ("はなみの会", "Blossom Picnic"), ("はなびら", "Petals"), 5),
        new(3, ("ほしまつり", "Star Festival"), ("ながれぼし", "Shooting Stars"), 6),
        new(4, ("ゆきみ市", "Snow Market"), ("ゆきだま", "Snowballs"), 7),
    ];

    /// <summary>Offers of the festival's own decorations, by their places: at its stall, and for gacha points, where each festival has the next three.</summary>
    static readonly Dictionary<int, int> atStall = new() { [107] = 1, [109] = 2, [405] = 3, [108] = 4 },
        forPoints = new() { [405] = 10014, [108] = 10015, [110] = 10016 };

    const int PointLimit = 99999;
    public const int RankingPresentText = 5;

    /// <summary>Event points at which each level of a pass is reached, and its two rewards.</summary>
    static readonly (int Points, (int Item, int Count) Normal, (int Item, int Count) Premium)[] pass =
    [
        (30, (Gem, 50), (FestivalKoban, 10)), (70, (BrushingTicket, 2), (Gem, 50)), (120, (GachaTicket, 1), (FestivalKoban, 20)), (180, (Gem, 100), (OneStarTicket, 3)),
        (250, (Koban, 20), (FestivalKoban, 20)), (330, (GachaTicket, 1), (Gem, 100)), (420, (Gem, 150), (Pouch, 1)), (520, (TwoStarTicket, 1), (FestivalKoban, 30)),
        (630, (GachaTicket, 2), (SparklingGem, 100)), (690, (ThreeStarTicket, 1), (GachaTicket, 3)),
    ];

    /// <summary>
    /// A place in this list, counted from 1, is the RewardId. AddRewards writes the gifts under it
    /// and AddEvent points each festival's borders to it, so both follow when the list changes.
    /// </summary>
    static readonly (int Border, (int Item, int Count)[] Gifts)[] ranks =
    [
        (1, [(SparklingGem, 300), (ThreeStarTicket, 1)]), (3, [(SparklingGem, 200), (ThreeStarTicket, 1)]), (10, [(SparklingGem, 100), (GachaTicket, 5)]),
        (30, [(GachaTicket, 5), (Gem, 300)]), (100, [(GachaTicket, 2), (Gem, 150)]),
    ];

    public static void Add(MasterRows rows)
    {
        AddRewards(rows);
        foreach (var festival in All)
        {
            AddEvent(rows, festival);
            AddGames(rows, festival.Id);
            AddMissions(rows, festival);
            AddStall(rows, festival);
        }
    }

    /// <summary>
    /// Called once and not for each festival, as the ids hold no festival and would repeat. Normal
    /// pass rewards get 101 to 110 and premium ones 201 to 210, so a pass of more than 100 levels
    /// would run from one range into the other.
    /// </summary>
    static void AddRewards(MasterRows rows)
    {
        for (var level = 1; level <= pass.Length; level++)
        {
            var (_, normal, premium) = pass[level - 1];
            rows.Add(new EventMissionPassRewardMaster { Id = 100 + level, RewardId = 100 + level, ItemId = normal.Item, ItemCount = normal.Count });
            rows.Add(new EventMissionPassRewardMaster { Id = 200 + level, RewardId = 200 + level, ItemId = premium.Item, ItemCount = premium.Count });
        }
        for (var rank = 1; rank <= ranks.Length; rank++)
            for (var i = 0; i < ranks[rank - 1].Gifts.Length; i++)
            {
                var (item, count) = ranks[rank - 1].Gifts[i];
                // The second gift of the second border gets id 22 and RewardId 2; one RewardId can
                // so carry several gifts.
                rows.Add(new EventRankingRewardMaster { Id = rank * 10 + i + 1, RewardId = rank, ItemId = item, ItemCount = count });
            }
    }

    static void AddEvent(MasterRows rows, Festival festival)
    {
        var (id, name, point, _) = festival;
        // The event itself ends after Days, while its calculation period and the offers for gacha
        // points run to DaysShown.
        var (start, end, shown) = (rows.Events.Noon(id, 0), rows.Events.Noon(id, EventCalendar.Days), rows.Events.Noon(id, EventCalendar.DaysShown));
        rows.Add(new EventMaster
        {
            Id = id, StartAt = start, EndAt = end, CalcStartAt = start, CalcEndAt = shown,
            MaxSuddenlyGood = Balance.Rules.EventSignsPerDay, BgmPath = "bgm_event", BgmCueName = "bgm_event", EventDecorationHelpId = 1000 + id,
        });
        rows.AddItem(EventPoint(id), ItemType.EventPoint, point, ($"「{name.Ja}」の ミッションで たまります。", $"Collected in the missions of the {name.En}."), true);
        rows.Add(new EventPointMaster { Id = id, ItemId = EventPoint(id), EventId = id, PossessionLimit = PointLimit });
        rows.AddItem(EventPass(id), ItemType.EventMissionPass, ($"{name.Ja} パス", $"{name.En} Pass"), ("ごほうびの みちしるべ。", "Shows the way to the rewards."));
        rows.Add(new EventMissionPassMaster { Id = id, ItemId = EventPass(id), EventId = id });
        // Festival 3 gets the levels 301 to 310, but its reward ids stay 101 to 110 and 201 to 210
        // like everybody's.
        for (var level = 1; level <= pass.Length; level++)
            rows.Add(new EventMissionPassLevelMaster
            {
                Id = id * 100 + level, EventId = id, Level = level, NormalRewardId = 100 + level, PremiumRewardId = 200 + level,
                NextUpgradePoint = pass[level - 1].Points,
            });
        for (var rank = 1; rank <= ranks.Length; rank++)
            rows.Add(new EventRankingMaster { Id = id * 10 + rank, EventId = id, RankBorder = ranks[rank - 1].Border, RewardId = rank,
                PresentTextId = RankingPresentText });

        // Three everyday decorations help too, so that nobody starts with nothing.
        var helpers = Decorations.Of(festival).Append((1071, 1)).Append((1091, 1)).Append((1082, 2)).ToArray();
        for (var i = 0; i < helpers.Length; i++)
        {
            // The stars choose the range of the effect: one star gives 1 to 2, two stars 2 to 4,
            // and three stars 5 to 10. The festival's own pieces come first in helpers, so the ids
            // of the everyday three depend on how many there are.
            var (low, high) = helpers[i].Item2 switch { 1 => (1, 2), 2 => (2, 4), _ => (5, 10) };
            rows.Add(new EventDecorationMaster { Id = id * 100 + i + 1, DecorationId = helpers[i].Item1, EventId = id, Type = 1, EffectMin = low, EffectMax = high });
        }
    }

    static void AddGames(MasterRows rows, int id)
    {
        // Delivery Run hands over to the cooking game at the same noon, so there is neither a gap
        // nor an overlap. The division drops a remainder, so with an odd number of days the second
        // half is the longer one.
        const int half = EventCalendar.Days / 2;
        // Festival 1 gets the games 111 to 113 and festival 4 gets 141 to 143, clear of the
        // everyday games 1 to 4.
        MiniGames.Add(rows, id * 10 + 101, MiniGameType.Tower, id, rows.Events.Noon(id, 0), rows.Events.Noon(id, EventCalendar.Days));
        MiniGames.Add(rows, id * 10 + 102, MiniGameType.CatRun, id, rows.Events.Noon(id, 0), rows.Events.Noon(id, half));
        MiniGames.Add(rows, id * 10 + 103, MiniGameType.Cooking, id, rows.Events.Noon(id, half), rows.Events.Noon(id, EventCalendar.Days));
    }

    static void AddMissions(MasterRows rows, Festival festival)
    {
        // The four missions that give points pay 300, 140, 180 and 160, together 780, and the last
        // pass level asks for 690. Shortening a list of scores or lowering an amount eats into
        // that spare 90.
        var point = EventPoint(festival.Id);
        Add(1, MissionAchieveType.EventGood, ("青い「いいね」を {0}こ あつめる", "Collect {0} blue event likes"), [5, 20, 40, 70, 100, 140, 180, 220, 260, 300], point, 30);
        Add(2, MissionAchieveType.Login, ("{0}日 あそびに くる", "Days played: {0}"), [1, 2, 3, 5, 7, 9, 11], point, 20);
        Add(3, MissionAchieveType.MiniGame, ("イベントの ミニゲームを {0}回 あそぶ", "Event mini-games: {0}"), [1, 3, 6, 10, 15, 20], point, 30);
        Add(4, MissionAchieveType.Noodle, ("麺を {0}杯 売る", "Sell {0} bowls of noodles"), [200, 800, 2000, 4000], point, 40);
        Add(5, MissionAchieveType.Gacha, ("イベントガチャを {0}回 ひく", "Event gacha draws: {0}"), [1, 5, 10], Gem, 100);

        // Each score becomes a step with the same gift, so seven login scores at 20 points make
        // 140. The mission id holds the festival and the number: festival 2, number 3 is 1203.
        void Add(int number, MissionAchieveType counts, Words text, int[] scores, int gift, int amount) =>
            Missions.Add(rows, 1000 + festival.Id * 100 + number, MissionCategory.Event, counts, text, [.. scores.Select(score => (score, gift, amount))],
                festival.Id, rows.Events.Noon(festival.Id, 0), rows.Events.Noon(festival.Id, EventCalendar.Days));
    }

    static void AddStall(MasterRows rows, Festival festival)
    {
        var (id, name, _, gachaGroup) = festival;
        var (start, shown) = (rows.Events.Noon(id, 0), rows.Events.Noon(id, EventCalendar.DaysShown));
        // Offers must begin with this number, since ExchangeShops divides their ids by 1000 to
        // find the shop: 101005 leads back to stall 101.
        var stall = 100 + id;
        // It closes with the festival, as the way to it does. Every offer begins with it, so that the hub can mark a stall that is new.
        ExchangeShops.AddShop(rows, stall, ($"{name.Ja}の 屋台", $"{name.En} Stall"), 90, id, start, rows.Events.Noon(id, EventCalendar.Days));
        // Dividing by 10 drops the last digit, so decorations 4050 to 4059 are all looked up as
        // 405. A piece of one or two stars whose place is missing from atStall throws.
        foreach (var (decoration, stars) in Decorations.Of(festival).Where(found => found.Stars < 3))
            ExchangeShops.Offer(rows, stall * 1000 + atStall[decoration / 10], Decoration(decoration), ShopConsumeType.Item, stars == 1 ? 15 : 40, FestivalKoban,
                Decorations.Copies, start);
        // Places 5 and 6 follow the four that atStall gives to decorations, so a further
        // decoration has to start at 7.
        ExchangeShops.Offer(rows, stall * 1000 + 5, GachaTicket, ShopConsumeType.Item, 25, FestivalKoban, 5, start);
        ExchangeShops.Offer(rows, stall * 1000 + 6, BrushingTicket, ShopConsumeType.Item, 10, FestivalKoban, 5, start);
        // These ids begin with 10, which puts the offers into the gacha point shop and not the
        // stall. Each festival moves on by three: place 405 is 10014 for the first and 10023 for
        // the fourth. Two-star pieces are sold here as well as at the stall. The offers stop at
        // DaysShown, the moment that GachaGroups sets for the points to expire.
        foreach (var (decoration, stars) in Decorations.Of(festival).Where(found => found.Stars > 1))
            ExchangeShops.Offer(rows, forPoints[decoration / 10] + 3 * (id - 1), Decoration(decoration), ShopConsumeType.GachaPoint, stars == 2 ? 20 : 60,
                gachaGroup, Decorations.Copies, start, shown);
    }
}

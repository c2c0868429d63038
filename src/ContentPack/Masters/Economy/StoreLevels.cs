using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Twenty store levels: what each asks for, brings, and how many guests it sees.</summary>
static class StoreLevels
{
    public const int Top = 20;

    /// <summary>A lucky day has so many times the usual guests.</summary>
    const double FullHouse = 1.08;

    /// <summary>All facility levels together that make store level 2, 3 and so on: steps of a day at first, of a week later.</summary>
    static readonly int[] totals = [6, 15, 26, 36, 56, 85, 122, 160, 195, 228, 258, 286, 312, 336, 358, 379, 399, 418, 436];

    static readonly (int Item, int Count)[] gifts =
    [
        (ItemIds.Facility(4), 1), (ItemIds.Facility(5), 1), (ItemIds.Facility(8), 1), (ItemIds.Cat(6), 1), (ItemIds.Facility(6), 1), (ItemIds.Facility(7), 1),
        (ItemIds.Comic(2), 1), (ItemIds.GachaTicket, 2), (ItemIds.CostumeTicket, 1), (ItemIds.GachaTicket, 2), (ItemIds.TwoStarTicket, 2), (ItemIds.Comic(3), 1),
        (ItemIds.GachaTicket, 3), (ItemIds.CostumeTicket, 1), (ItemIds.TwoStarTicket, 3), (ItemIds.GachaTicket, 3), (ItemIds.Comic(4), 1), (ItemIds.GachaTicket, 5),
        (ItemIds.ThreeStarTicket, 1),
    ];

    /// <summary>After how many level-ups of facilities the store rises. Those that it starts with or is given count for its levels, but nobody raised them.</summary>
    public static IEnumerable<int> LevelUps =>
        totals.Select((total, step) => total - Facilities.FirstLevels - gifts.Take(step).Count(gift => Facilities.Owns(gift.Item)));

    public static void Add(MasterRows rows)
    {
        for (var level = 1; level <= Top; level++)
        {
            var parties = Guests.PartiesOfDay(level);
            rows.Add(new StoreMaster
            {
                Id = level, Level = level, LotteryFrequency = (int)Math.Round(parties.Sum()),
                MaxVisitorCount = (int)Math.Round(FullHouse * parties.Select((count, i) => count * (i + 1)).Sum()),
                CookingSpeed = (float)Math.Round(1 + (level - 1) / 38.0, 2),
            });
            if (level > 1) AddStep(rows, level);
        }
        rows.Add(new InitStoreMaster { Id = 1, Level = 1 });
    }

    /// <summary>Grows evenly from the first level to the last.</summary>
    public static double Between(double first, double last, int level) => first + (last - first) * (level - 1) / (Top - 1);

    static void AddStep(MasterRows rows, int level)
    {
        // The server adds up all levels and all conditions, so nobody can raise the wrong facility.
        var ready = Enumerable.Range(1, Facilities.All.Count).Where(facility => Facilities.All[facility - 1].Opens < level).ToArray();
        var shares = Shares.Split(totals[level - 2], [.. ready.Select(_ => 1)]);
        for (var i = 0; i < ready.Length; i++)
            rows.Add(new StoreUpgradeConditionMaster { Id = level * 100 + ready[i], Level = level, FacilityId = ready[i], FacilityLevel = shares[i] });

        List<(int Item, int Count)> rewards = [(ItemIds.Gem, 100 + 20 * (level / 5 * 5)), gifts[level - 2]];
        if (level == 3) rewards.Add((ItemIds.Comic(1), 1));
        for (var i = 0; i < rewards.Count; i++)
            rows.Add(new StoreRewardMaster { Id = level * 100 + i + 1, Level = level, ItemId = rewards[i].Item, ItemCount = rewards[i].Count });
    }
}

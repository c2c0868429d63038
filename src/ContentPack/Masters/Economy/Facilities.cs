using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Eight facilities of eighty levels: coins go in, likes are worth more.</summary>
static class Facilities
{
    const int TopLevel = 80;

    /// <summary>Percent is both the strength and the price; Opens is the store level that brings it.</summary>
    public static readonly IReadOnlyList<(Words Name, int Percent, int Opens)> All =
    [
        (("スープなべ", "Soup Pots"), 100, 1), (("ゆでがま", "Noodle Boiler"), 100, 1), (("レジ", "Till"), 100, 1), (("カウンター", "Counter"), 110, 2),
        (("まどぎわの テーブル", "Window Table"), 120, 3), (("麺マシン", "Noodle Machine"), 150, 6), (("ながし", "Sink"), 160, 7), (("大広間の テーブル", "Tatami Room Tables"), 130, 4),
    ];

    /// <summary>Of those that the store opens with. The soup pots keep their guided level-up.</summary>
    static readonly int[] firstLevels = [2, 1, 1];

    public static int FirstLevels => firstLevels.Sum();

    public static bool Owns(int item) => Enumerable.Range(1, All.Count).Any(facility => ItemIds.Facility(facility) == item);

    public static void Add(MasterRows rows)
    {
        for (var facility = 1; facility <= All.Count; facility++)
        {
            var (name, percent, _) = All[facility - 1];
            rows.AddItem(ItemIds.Facility(facility), ItemType.Facility, name, ("レベルが 上がると いいね効果も 上がります。", "Each level makes every like worth more."));
            rows.Add(new FacilityMaster { Id = facility, LevelLimit = TopLevel, ItemId = ItemIds.Facility(facility) });
            for (var level = 1; level <= TopLevel; level++)
                rows.Add(new FacilityLevelMaster
                {
                    Id = facility * 1000 + level, FacilityId = facility, Level = level,
                    // The last level has no next one; a price that nobody can hold keeps its marker away.
                    NextUpgradeCost = level == TopLevel ? Possessions.FullPurse : Tidy(Price(level) * percent / 100),
                    GoodIncreaseCoefficient = (int)Math.Round(Strength(level) * percent / 100),
                });
        }
        for (var facility = 1; facility <= firstLevels.Length; facility++)
            rows.Add(new InitFacilityMaster { Id = facility, FacilityId = facility, Level = firstLevels[facility - 1] });
    }

    static double Strength(int level) => 4 * level + .2 * level * level;

    static double Price(int level) => 900 * level * Math.Pow(1 + (level - 1) / 10.0, 2) * (1 + Math.Pow(level / 93.0, 3));

    /// <summary>Two leading digits, so that prices are easy to read: 1,234,567 becomes 1,200,000.</summary>
    static decimal Tidy(double value)
    {
        var unit = Math.Pow(10, Math.Max(0, (int)Math.Log10(value) - 1));
        return (decimal)(Math.Floor(value / unit + .5) * unit);
    }
}

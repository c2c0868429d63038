/*
 * Checks levels, prices, draws, missions, events and offers for values that contradict each other.
 * Run handles the simple tables itself and passes gachas, missions and events to a method each.
 * They share no state but the problem list, and a failed check doesn't stop the next, so one run
 * reports them together. IsLadder demands the numbers from 1 up without gaps or repeats, while
 * Rises only demands that each value exceeds the one before.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Ladders without gaps, draws that can give something, offers that can be bought.</summary>
static class EconomyCheck
{
    /// <summary>
    /// Integer division drops the last six digits of an item id: 101000001 / 1000000 is 101, which
    /// fits only an item of type 1.
    /// </summary>
    const int KindsStart = 100, KindsUnit = 1000000;

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        foreach (var item in db.ItemMasterTable.All) problems.Unless(item.Id / KindsUnit == KindsStart + item.Type, item, "the id does not tell its kind");
        foreach (var facility in db.FacilityMasterTable.All)
            problems.Unless(IsLadder(db.FacilityLevelMasterTable.FindByFacilityId(facility.Id).Select(row => row.Level), facility.LevelLimit), facility,
                "its levels have gaps");
        // With the row count as the top, both gaps and repeats show: levels 1, 2, 4 are three
        // rows, but 1, 2, 3 is expected.
        if (!IsLadder(db.StoreMasterTable.All.Select(row => row.Level), db.StoreMasterTable.Count)) problems.Add("the store levels have gaps");
        if (!IsLadder(db.GachaUseCoinMasterTable.All.Select(row => row.PullNumber), db.GachaUseCoinMasterTable.Count))
            problems.Add("the prices of coin draws have gaps");
        foreach (var bonus in db.LoginBonusMasterTable.All)
        {
            // Several rows may share a day, so repeats are dropped first. No days at all would
            // pass as a ladder up to 0, hence the separate check of the length.
            var days = db.LoginBonusSheetMasterTable.FindByLoginBonusId(bonus.Id).Select(row => (int)row.Day).Distinct().ToArray();
            problems.Unless(IsLadder(days, days.Length) && days.Length is > 0 and <= 8, bonus, "needs one to eight days without gaps");
        }
        CheckGachas(db, problems);
        CheckMissions(db, problems);
        CheckEvents(db, problems);
        foreach (var offer in db.ShopItemGroupMasterTable.All)
            problems.Unless(offer.ConsumeType != (int)ShopConsumeType.None && offer.ConsumeValue > 0
                && db.ShopItemMasterTable.FindByShopItemGroupId(offer.Id).Count > 0, offer, "needs goods and a price");
        // A piece is as wide as the picture's width divided by its columns, and the height must be
        // a multiple of that. 600 wide in 4 columns gives 150, so a height of 450 passes and 500
        // doesn't.
        foreach (var stage in db.MiniGamePuzzleStageMasterTable.All)
            problems.Unless(stage.ImageWidth % stage.HorizontalPieceCount == 0 && stage.ImageHeight % (stage.ImageWidth / stage.HorizontalPieceCount) == 0, stage,
                "the picture can't be cut into square pieces");
        foreach (var code in new[] { 0, 2, 101, 201, 202, 400, 500, 4401, 4402, 4403, 100001, 600013, 600014, 1100001, 1300000, 1500000, 1500001, 1500002, 1500003,
            1600000 })
            if (db.ErrorMasterTable.FindById(code) is { } error) problems.Add(error, "the game answers this code by itself; a row would hide that");
    }

    static void CheckGachas(MemoryDatabase db, ProblemList problems)
    {
        foreach (var group in db.GachaGroupMasterTable.All)
        {
            var contents = db.GachaDecorationMasterTable.FindRangeByGachaGroupIdAndDecorationId((group.Id, 0), (group.Id, int.MaxValue));
            // A weight of 0 means that nothing of that rarity is needed. Otherwise one row with a
            // weight of its own must lead to a decoration of that rarity; a decoration that isn't
            // found has none and doesn't count.
            foreach (var (stars, weight) in new[] { (1, group.RarityWeight_1), (2, group.RarityWeight_2), (3, group.RarityWeight_3) })
                problems.Unless(weight == 0 || contents.Any(row => row.Weight > 0 && db.DecorationMasterTable.FindById(row.DecorationId)?.Rarity == stars), group,
                    $"has nothing with {stars} stars to give");
        }
        // A draw may have a DayNumber or a LimitedCount, but not both.
        foreach (var draw in db.GachaMasterTable.All)
            problems.Unless(draw.ConsumeType != (int)GachaConsumeType.FreeGem && (draw.DayNumber == 0 || draw.LimitedCount == 0), draw,
                "such a draw or such limits make the whole group fail");
    }

    static void CheckMissions(MemoryDatabase db, ProblemList problems)
    {
        foreach (var mission in db.MissionMasterTable.All)
        {
            var score = 0;
            var seen = new HashSet<int>();
            // Follows the steps from one to the next until the id 0; a mission that starts with 0
            // has no steps and passes.
            for (var next = mission.FirstContentsId; next != 0;)
            {
                // Scores must rise strictly from above 0: 5, 10, 10 breaks at the third step. Only
                // the first break of a mission is reported, since nothing after it can be
                // followed.
                if (db.MissionContentsMasterTable.FindById(next) is not { } step || !seen.Add(next) || step.ClearScore <= score || step.MissionId != mission.Id)
                {
                    problems.Add(mission, $"its chain breaks at {next}");
                    break;
                }
                (score, next) = (step.ClearScore, step.NextContentsId);
            }
        }
        // An item that isn't found gives null, which matches none of these types, so only the kind
        // of an existing item is judged here.
        foreach (var step in db.MissionContentsMasterTable.All)
            problems.Unless(db.ItemMasterTable.FindById(step.RewardItemId)?.Type is not ((int)ItemType.None or (int)ItemType.EventMissionPass or (int)ItemType.Subscription), step, "such a reward has no picture");
    }

    static void CheckEvents(MemoryDatabase db, ProblemList problems)
    {
        foreach (var group in db.EventMasterTable.All)
        {
            // Sorted by level, so that the points are compared in the order in which levels are
            // reached. An event without levels would pass both tests, hence the check of the
            // length.
            var levels = db.EventMissionPassLevelMasterTable.FindByEventId(group.Id).OrderBy(row => row.Level).ToArray();
            problems.Unless(levels.Length > 0 && IsLadder(levels.Select(row => row.Level), levels.Length) && Rises(levels.Select(row => row.NextUpgradePoint)), group,
                "the levels of its pass don't rise evenly");
            problems.Unless(Rises(db.EventRankingMasterTable.FindByEventId(group.Id).OrderBy(row => row.Id).Select(row => row.RankBorder)), group,
                "its ranking borders don't rise");
        }
    }

    static bool IsLadder(IEnumerable<int> levels, int top) => levels.Order().SequenceEqual(Enumerable.Range(1, top));

    /// <summary>
    /// Compares neighbours, so equal values fail, and a list of none or one passes.
    /// </summary>
    static bool Rises(IEnumerable<int> values) => values.Zip(values.Skip(1)).All(pair => pair.First < pair.Second);
}

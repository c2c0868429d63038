/*
 * Walks the finished tables in three independent passes and reports to the shared ProblemList,
 * changing no row. The first replays the store levels and keeps a growing set of owned facilities.
 * The second holds the goals of missions against the most that the tables can yield. The third
 * holds the items that are given against those that something takes.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Nobody gets stuck, and no reward is worth nothing.</summary>
static class ProgressCheck
{
    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        CheckStoreLevels(db, problems);
        CheckMissionEnds(db, problems);
        CheckUses(db, problems);
    }

    /// <summary>Each level must be in reach of the facilities that the levels before it have brought.</summary>
    static void CheckStoreLevels(MemoryDatabase db, ProblemList problems)
    {
        // Starts with the facilities of a new player and grows level by level, so the loop relies
        // on the stores coming in rising order of Level.
        var owned = db.InitFacilityMasterTable.All.Select(row => row.FacilityId).ToHashSet();
        var before = 0;
        foreach (var store in db.StoreMasterTable.All.Where(store => store.Level > 1))
        {
            // The need is a total: the FacilityLevel of all conditions of this level added up.
            var needed = db.StoreUpgradeConditionMasterTable.All.Where(row => row.Level == store.Level).Sum(row => row.FacilityLevel);
            // Equal to the level before is already too little, and a level without conditions sums
            // to 0 and is reported too. With two owned facilities of LevelLimit 10 the need may be
            // 20 at most; an owned id without a row counts as 0.
            problems.Unless(needed > before && needed <= owned.Sum(facility => db.FacilityMasterTable.FindById(facility)?.LevelLimit ?? 0), store, "is out of reach");
            before = needed;

            var rewards = db.StoreRewardMasterTable.All.Where(row => row.Level == store.Level).Select(row => row.ItemId).ToHashSet();
            problems.Unless(rewards.Count > 0, store, "brings nothing");
            // Only now, after the check, do the rewards count: a level can't be reached with a
            // facility that it brings itself.
            owned.UnionWith(db.FacilityMasterTable.All.Where(facility => rewards.Contains(facility.ItemId)).Select(facility => facility.Id));
        }
        foreach (var facility in db.FacilityMasterTable.All) problems.Unless(owned.Contains(facility.Id), facility, "can never be had");
    }

    static void CheckMissionEnds(MemoryDatabase db, ProblemList problems)
    {
        // Facilities start at level 1, so a LevelLimit of 10 leaves nine upgrades. A place holds
        // one decoration at a time, so only its best EffectMax counts towards the deck.
        var most = new Dictionary<MissionAchieveType, int>
        {
            [MissionAchieveType.Facility] = db.FacilityMasterTable.All.Sum(facility => facility.LevelLimit - 1),
            [MissionAchieveType.GetDecoType] = db.DecorationMasterTable.Count,
            [MissionAchieveType.DecoDeck] = db.DecorationMasterTable.All.GroupBy(row => row.PlaceId).Sum(place => place.Max(row => row.EffectMax)),
        };
        // Kinds of mission without an entry above are passed over, and a mission without steps
        // holds.
        foreach (var mission in db.MissionMasterTable.All)
            if (most.TryGetValue((MissionAchieveType)mission.AchieveType, out var limit))
                problems.Unless(db.MissionContentsMasterTable.All.Where(step => step.MissionId == mission.Id).All(step => step.ClearScore <= limit), mission,
                    $"can't be finished: {limit} is the most there is");
    }

    static void CheckUses(MemoryDatabase db, ProblemList problems)
    {
        int[] rewards =
        [
            .. db.MissionContentsMasterTable.All.Select(row => row.RewardItemId), .. db.StoreRewardMasterTable.All.Select(row => row.ItemId),
            .. db.LoginBonusSheetMasterTable.All.Select(row => row.ItemId),
            .. db.ShopItemMasterTable.All.Select(row => row.ItemId), .. db.EventMissionPassRewardMasterTable.All.Select(row => row.ItemId),
            .. db.EventRankingRewardMasterTable.All.Select(row => row.ItemId),
            .. db.PhraseRewardMasterTable.All.Select(row => row.ItemId), .. MasterData.Rules.FriendshipRewards.Select(row => row.ItemId),
            .. MasterData.Rules.WelcomePresent.Select(gift => gift.ItemId),
        ];
        // Of the tickets only those for brushing count as a use here; others need a shop, gacha,
        // event point or currency row that takes them.
        HashSet<int> used =
        [
            .. db.ShopItemGroupMasterTable.All.Select(row => row.ConsumeItemId), .. db.GachaGroupMasterTable.All.Select(row => row.TicketItemId),
            .. db.EventPointMasterTable.All.Select(row => row.ItemId),
            .. db.CurrencyMasterTable.All.Select(row => row.ItemId),
            .. db.TicketMasterTable.All.Where(row => row.Type == (int)TicketType.Brushing).Select(row => row.ItemId),
        ];
        // The same item is given in many places; Distinct reports it once.
        foreach (var id in rewards.Distinct())
        {
            if (db.ItemMasterTable.FindById(id) is not { } item) problems.Add($"a reward names item {id}, which is missing");
            else problems.Unless(!item.IsConsumable || used.Contains(id), item, "is given, but good for nothing");
        }
    }
}

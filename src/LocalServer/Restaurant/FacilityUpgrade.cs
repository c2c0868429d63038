/*
 * Answers the call that raises one facility to a named level, paid in coins. Answer does its
 * checks first, then spends, stores the new level, counts the mission and hands over to
 * RaiseStore. That method compares the sum of the facility levels with the store's conditions,
 * moves the store up as many levels as they allow and gives the rewards of each level passed.
 * IsReached decides on a single store level, and Items turns reward rows into what the client is
 * shown.
 */
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>Raises a facility for coins. When all facilities together are good enough, the store rises too and brings rewards.</summary>
static class FacilityUpgrade
{
    public static FacilitiesResponse Answer(Call call)
    {
        var target = call.Read<FacilitiesLevelRequest>().Level;
        var (player, masters) = (call.Player, call.Masters);
        var owned = player.Facilities.Find(Inventory.FacilityRecord(call.Id)) ?? throw new Refusal(StatusCode.FACILITY_NOT_OWNED);
        // Checked before the level owned, so a target above the limit is refused even when the
        // call is a repeat.
        if (target > masters.FacilityMasterTable.FindById(call.Id)!.LevelLimit) throw new Refusal(StatusCode.FACILITY_LEVEL_LIMIT);
        if (target <= owned.Level)
        {
            // The call names the level to reach, so one that is repeated has nothing left to do.
            player.Facilities.Resend(owned);
            return new FacilitiesResponse();
        }

        var inventory = new Inventory(player, masters, call.Now);
        // Each row holds the price of leaving its level, so the level owned counts and the target
        // does not: from 3 to 5 the rows 3 and 4 are summed.
        var price = masters.FacilityLevelMasterTable.FindByFacilityId(call.Id).Where(row => row.Level >= owned.Level && row.Level < target).Sum(row => row.NextUpgradeCost);
        if (price > inventory.Held(Inventory.Coin)) throw new Refusal(StatusCode.USER_LACK_OF_COINS);
        inventory.Spend(Inventory.Coin, price);
        // Has to come before RaiseStore, which reads the levels back from player.Facilities. The
        // variable owned keeps the old level, which the mission count in the next step needs: from
        // 3 to 5 counts 2.
        player.Facilities.Put(owned with { Level = target });
        new MissionBook(call).Count(MissionAchieveType.Facility, target - owned.Level);
        return new FacilitiesResponse { Reward = RaiseStore(call, inventory) };
    }

    /// <summary>Null when the store stays at its level: the client shows rewards only with a new one.</summary>
    static Reward? RaiseStore(Call call, Inventory inventory)
    {
        var (player, masters) = (call.Player, call.Masters);
        var store = player.Store.Only!;
        // One upgrade can lift the store by several levels. The loop stops at the first level that
        // has no row in the store table or asks for more than the sum, so no level is skipped.
        var reached = store.Level;
        while (IsReached(masters, reached + 1, player.Facilities.Sum(facility => facility.Level))) reached++;
        if (reached == store.Level) return null;

        player.Store.Put(store with { Level = reached });
        // Covers each level passed: from 4 to 6 the rows of 5 and 6 count, that of 4 does not.
        // Rows with item 0 must stay out, since the item lookup below expects a row for each id.
        var rewards = masters.StoreRewardMasterTable.All.Where(row => row.Level > store.Level && row.Level <= reached && row.ItemId != 0).ToList();
        foreach (var reward in rewards) inventory.Give(reward.ItemId, reward.ItemCount);

        // A lookup gives an empty sequence for a kind that did not occur, so the lists below need
        // no check for missing kinds.
        var kinds = rewards.ToLookup(reward => (ItemType)masters.ItemMasterTable.FindById(reward.ItemId)!.Type);
        return new Reward
        {
            Itmes = [.. kinds.Where(kind => kind.Key is not (ItemType.Character or ItemType.Facility or ItemType.Decoration)).SelectMany(Items)],
            PlayableCharacterIds = [.. kinds[ItemType.Character].Select(reward => masters.PlayableCharacterMasterTable.FindByItemId(reward.ItemId)!.Id)],
            FacilityIds = [.. kinds[ItemType.Facility].Select(reward => masters.FacilityMasterTable.All.First(row => row.ItemId == reward.ItemId).Id)],
            Decorations = [.. Items(kinds[ItemType.Decoration])],
        };
    }

    /// <summary>All facility levels together count, so that nobody can raise the wrong one.</summary>
    static bool IsReached(MemoryDatabase masters, int storeLevel, int facilityLevels) =>
        masters.StoreMasterTable.All.Any(row => row.Level == storeLevel)
        && facilityLevels >= masters.StoreUpgradeConditionMasterTable.All.Where(row => row.Level == storeLevel).Sum(row => row.FacilityLevel);

    static IEnumerable<RewardItem> Items(IEnumerable<StoreRewardMaster> rewards) =>
        rewards.Select(reward => new RewardItem { ItemId = reward.ItemId, Count = reward.ItemCount });
}

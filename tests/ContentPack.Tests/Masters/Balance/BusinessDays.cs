/*
 * Simulates one business day and returns the guests served and the money taken. Draw picks
 * customer groups by weight, seats those that still fit, and lets each guest order a main dish and
 * sometimes a side dish. All chance comes from the Random passed in, through the weighted Pick, so
 * an equal seed and equal rows give an equal day.
 */
using Hidamari.ContentPack.Masters;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>Draws the guests and dishes of a business day as the game server does.</summary>
sealed class BusinessDays(MemoryDatabase db)
{
    public (int Bowls, int Sales) Draw(int level, int eventId, Random random)
    {
        var store = db.StoreMasterTable.FindById(level)!;
        var groups = db.StoreCustomerMasterTable.All.Where(row => row.Level == level).ToArray();
        var eventStart = db.EventMasterTable.FindById(eventId)?.StartAt;
        // A limited dish is on the menu only while the event that shares its start is running.
        var menu = db.MenuMasterTable.All.Where(dish => dish.ReleaseStoreLevel <= level
            && (!dish.IsLimited || dish.StartAt == eventStart)).ToLookup(dish => dish.IsSide);
        var (guests, sales) = (0, 0);
        var came = new HashSet<int>();
        for (var i = 0; i < store.LotteryFrequency; i++)
        {
            var group = random.Pick(groups, row => row.Weight).CustomerGroupId;
            // A group that does not fit uses up its turn, but a smaller one can still come later.
            if (guests + db.CustomerGroupMasterTable.FindById(group)!.SeatsNum > store.MaxVisitorCount) continue;
            var first = db.CustomerSetMasterTable.FindByCustomerGroupId(group).First.CustomerId;
            // A unique guest comes once a day; a repeat is replaced by the first group of the
            // level.
            if (db.CustomerMasterTable.FindById(first)!.CustomerType == (int)CustomerType.Unique && !came.Add(group)) group = groups[0].CustomerGroupId;
            for (var seats = db.CustomerGroupMasterTable.FindById(group)!.SeatsNum; seats > 0; seats--, guests++)
            {
                sales += random.Pick(menu[false], dish => dish.Weight).Price;
                if (random.Next(100) < MasterData.Rules.SideDishPercent) sales += random.Pick(menu[true], dish => dish.Weight).Price;
            }
        }
        return (guests, sales);
    }
}

static class RandomPicks
{
    public static T Pick<T>(this Random random, IEnumerable<T> choices, Func<T, int> weight)
    {
        // With weights 2, 3 and 5 the draw is 0 to 9. A draw of 4 leaves 2 after the first choice
        // and -1 after the second, which wins. A weight of 0 never wins. The choices are walked
        // twice and must keep their order.
        var draw = random.Next(choices.Sum(weight));
        return choices.First(choice => (draw -= weight(choice)) < 0);
    }
}

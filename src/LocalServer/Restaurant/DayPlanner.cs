using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>Draws who visits a restaurant on one day and what they order.</summary>
sealed class DayPlanner(MemoryDatabase masters, GameRules rules)
{
    /// <summary>The field of the first steps has tables of its own.</summary>
    const int RestaurantField = 2;

    /// <summary>So many groups may be in the restaurant at once: nobody should meet himself there.</summary>
    const int GroupsAtOnce = 10, MostTries = 40;

    /// <param name="seed">The same seed and store level give the same day.</param>
    public GeneratedMainGameData Plan(string seed, int storeLevel, long opensAt)
    {
        var random = Seeded.Random(seed);
        var dishes = masters.MenuMasterTable.All
            .Where(dish => dish.ReleaseStoreLevel <= storeLevel && JapanTime.IsWithin(dish.StartAt, dish.EndAt, opensAt)).ToLookup(dish => dish.IsSide);
        var (mains, sides) = (new Lottery<MenuMaster>(dishes[false], dish => dish.Weight), new Lottery<MenuMaster>(dishes[true], dish => dish.Weight));

        var groups = DrawGroups(storeLevel, random).Select(group => new CustomerGroupInfo
        {
            CustomerGroupId = group.Id,
            CustomerNum = group.SeatsNum,
            CustomerInfo = [.. masters.CustomerSetMasterTable.FindByCustomerGroupId(group.Id).OrderBy(member => member.Id).Select(member => new CustomerInfo
            {
                CustomerId = member.CustomerId,
                OrderedMenuId = mains.Draw(random)!.Id,
                SideMenuId = random.Next(100) < rules.SideDishPercent ? sides.Draw(random)?.Id ?? 0 : 0,
            })],
        }).ToList();

        return new GeneratedMainGameData
        {
            WinningData = new WinningData
            {
                TotalCustomerNum = groups.Sum(group => group.CustomerNum),
                TotalCustomerGroupNum = groups.Count,
                CustomerGroupInfo = groups,
                SuddenlyGoodTimeline = [.. Enumerable.Range(0, rules.GoodSignsPerDay).Select(sign => opensAt + (2 * sign + 1) * OpeningHours.Open / (2 * rules.GoodSignsPerDay))],
            },
            OrderedMenuListDesc =
            [
                .. groups.SelectMany(group => group.CustomerInfo!).SelectMany(guest => new[] { guest.OrderedMenuId, guest.SideMenuId }).Where(dish => dish != 0)
                    .CountBy(dish => dish).OrderByDescending(dish => dish.Value).ThenBy(dish => dish.Key)
                    .Select(dish => new OrderedMenuListDesc { OrderMenuId = dish.Key, Sum = dish.Value }),
            ],
        };
    }

    IEnumerable<CustomerGroupMaster> DrawGroups(int storeLevel, Random random)
    {
        var store = masters.StoreMasterTable.All.First(row => row.Level == storeLevel);
        // A group waits for a table with exactly its number of seats; without one it would wait all day.
        var tables = masters.MainMapTableMasterTable.All.Where(table => table.FieldId == RestaurantField && table.OpenStoreLevel <= storeLevel)
            .CountBy(table => table.SeatCount).ToDictionary();
        var groups = masters.CustomerGroupMasterTable;
        var rows = masters.StoreCustomerMasterTable.All
            .Where(row => row.Level == storeLevel && tables.ContainsKey(groups.FindById(row.CustomerGroupId)!.SeatsNum)).ToList();
        if (rows.Count == 0) yield break;
        // Parties of one size share few tables: by luck alone they would come all at once and leave those tables empty for the rest of the day.
        var parties = new Rotation<Lottery<StoreCustomerMaster>>([.. rows.GroupBy(row => groups.FindById(row.CustomerGroupId)!.SeatsNum)
            .Select(size => (new Lottery<StoreCustomerMaster>(size, row => row.Weight), size.Sum(row => row.Weight)))], random);

        var visitors = 0;
        var lastParties = new Dictionary<int, int>();
        for (var number = 0; number < store.LotteryFrequency; number++)
        {
            if (Invite(parties.Next(), number) is not { } group || visitors + group.SeatsNum > store.MaxVisitorCount) continue;
            visitors += group.SeatsNum;
            foreach (var guest in Members(group)) lastParties[guest] = number;
            yield return group;
        }

        // The circle of guests is small, so that at times the one who left first is the best choice.
        CustomerGroupMaster? Invite(Lottery<StoreCustomerMaster> party, int number)
        {
            var (best, longest) = (default(CustomerGroupMaster), 0);
            for (var tries = 0; tries < MostTries && longest < GroupsAtOnce; tries++)
            {
                if (party.Draw(random) is not { } row) break;
                var group = groups.FindById(row.CustomerGroupId)!;
                var away = Members(group).Min(guest => !lastParties.TryGetValue(guest, out var last) ? GroupsAtOnce : IsSpecial(guest) ? 0 : number - last);
                if (away > longest) (best, longest) = (group, away);
            }
            return best;
        }
    }

    int[] Members(CustomerGroupMaster group) => [.. masters.CustomerSetMasterTable.FindByCustomerGroupId(group.Id).Select(member => member.CustomerId)];

    /// <summary>Special guests come once a day.</summary>
    bool IsSpecial(int customerId) => masters.CustomerMasterTable.FindById(customerId)!.CustomerType == (int)CustomerType.Unique;
}

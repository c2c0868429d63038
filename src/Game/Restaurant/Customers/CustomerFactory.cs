/*
 * Builds customers and groups from the master tables at each call, without a cache. A group
 * collects its members by its id from the set table, and each member takes its name and figure
 * from the unplayable character that its row points to.
 */
using Hidamari.Game.Domain;
using Hidamari.Game.Restaurant.Menus;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Restaurant.Customers;

public sealed class CustomerFactory(MasterContainer masterContainer)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public Customer GetCustomerData(int customerId)
    {
        var row = Masters.CustomerMasterTable.FindById(customerId).Found(customerId);
        var name = Masters.UnplayableCharacterMasterTable.FindById(row.UnplayableCharacterId).Found(row.UnplayableCharacterId).Name;
        return new(row.Id, (CustomerType)row.CustomerType, name, row.UnplayableCharacterId);
    }

    /// <summary>The group with its members, who order and come as the day says.</summary>
    public CustomerGroupData GetCustomerGroupData(int customerGroupId, List<MainMenu> menus, long spawnTime)
    {
        var row = Masters.CustomerGroupMasterTable.FindById(customerGroupId).Found(customerGroupId);
        // One guest for each matching row. The query is lazy and runs when the list below is
        // filled.
        var members = Masters.CustomerSetMasterTable.All.Where(member => member.CustomerGroupId == customerGroupId).Select(member => GetCustomerData(member.CustomerId));
        return new(new(row.Id, row.Name, row.SeatsNum), [.. members], menus, spawnTime);
    }
}

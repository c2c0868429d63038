/*
 * Turns rows of the loaded master tables into the domain's customers, groups and sets. The Create
 * methods map a row they are given; the Get methods find rows by id, or take a whole table, and
 * hand them on to be mapped. A group with its members is put together from the set rows, each of
 * which ties one customer to one group.
 */
using Hidamari.Client.Domain;
using Hidamari.Client.Domain.Customers;

namespace Hidamari.Game.Restaurant.Service.Customers;

public sealed class CustomerFactory(MasterContainer masterContainer)
{
    /// <summary>
    /// Read anew at each use, so no earlier database is held on to here.
    /// </summary>
    MemoryDatabase Masters => masterContainer.Loaded;

    public CustomerGroup CreateCustomerGroupData(CustomerGroupMaster row) => new(row.Id, row.Name, row.SeatsNum);
    public CustomerSet CreateCustomerSetData(CustomerSetMaster row) => new(row.Id, row.CustomerGroupId, row.CustomerId);

    public Customer CreateCustomerData(CustomerMaster row)
    {
        // The name is that of the unplayable character, so two customers who point to the same one
        // share it.
        var name = Masters.UnplayableCharacterMasterTable.FindById(row.UnplayableCharacterId).Found(row.UnplayableCharacterId).Name;
        return new(row.Id, (CustomerType)row.CustomerType, name, row.RigPath, row.UnplayableCharacterId);
    }

    public CustomerGroup GetCustomerGroupData(int groupId) => CreateCustomerGroupData(Masters.CustomerGroupMasterTable.FindById(groupId).Found(groupId));
    public CustomerSet GetCustomerSetData(int setId) => CreateCustomerSetData(Masters.CustomerSetMasterTable.FindById(setId).Found(setId));
    public Customer GetCustomerData(int customerId) => CreateCustomerData(Masters.CustomerMasterTable.FindById(customerId).Found(customerId));

    public List<CustomerGroup> GetAllCustomerGroup() => [.. Masters.CustomerGroupMasterTable.All.Select(CreateCustomerGroupData)];
    public List<CustomerSet> GetAllCustomerSet() => [.. Masters.CustomerSetMasterTable.All.Select(CreateCustomerSetData)];
    public List<Customer> GetAllCustomer() => [.. Masters.CustomerMasterTable.All.Select(CreateCustomerData)];

    /// <summary>The group with its members. What they order, and when they come, is the day's matter.</summary>
    public CustomerGroupData GetCustomerGroupData(CustomerGroup group) =>
        new(group, [.. Masters.CustomerSetMasterTable.FindByCustomerGroupId(group.Id).Select(member => GetCustomerData(member.CustomerId))]);
}

using Hidamari.Game.Restaurant.Menus;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Restaurant.Customers;

/// <param name="CustomerType">A rare one stays away for a while after each visit.</param>
/// <param name="CharacterId">The figure that it shows.</param>
public sealed record Customer(int Id, CustomerType CustomerType, string Name, int CharacterId);

/// <param name="SeatsNum">It only sits down at a table with exactly so many seats.</param>
public sealed record CustomerGroup(int Id, string Name, int SeatsNum);

/// <summary>Guests who come together.</summary>
/// <param name="MenuList">What they order, with all that goes beside it.</param>
/// <param name="SpawnTime">Unix seconds from which on they may come in.</param>
public sealed record CustomerGroupData(CustomerGroup CustomerGroup, List<Customer> CustomerList, List<MainMenu> MenuList, long SpawnTime)
{
    /// <summary>Its place in the plan of its day.</summary>
    public int Number { get; init; }
    public int Price => MenuList.Sum(menu => menu.Price);
}

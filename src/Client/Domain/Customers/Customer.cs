using Hidamari.Client.Domain.Restaurant;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Customers;

/// <param name="CustomerType">A rare one stays away for a while after each visit.</param>
/// <param name="RigPath">Where its figure lies.</param>
/// <param name="CharacterId">The character that it is.</param>
public sealed record Customer(int Id, CustomerType CustomerType, string Name, string RigPath, int CharacterId);

/// <param name="SeatsNum">It only sits down at a table with exactly so many seats.</param>
public sealed record CustomerGroup(int Id, string Name, int SeatsNum);

/// <summary>One guest of a group.</summary>
public sealed record CustomerSet(int Id, int CustomerGroupId, int CustomerId);

/// <summary>Guests who come together.</summary>
public sealed record CustomerGroupData(CustomerGroup CustomerGroup, List<Customer> CustomerList)
{
    /// <summary>What they order, with all that goes beside it.</summary>
    public List<MainMenu> MainMenuList { get; init; } = [];

    /// <summary>Unix seconds from which on they may come in.</summary>
    public long SpawnTime { get; init; }

    /// <summary>Its place in the plan of its day.</summary>
    public int Number { get; init; }
    public int Price => MainMenuList.Sum(menu => menu.Price);
}

using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Items;

/// <summary>Anything that the player can hold, pay with, win or buy.</summary>
public interface IItem
{
    /// <summary>Row of the item master.</summary>
    int ItemId { get; }
    ItemType ItemType { get; }

    /// <summary>Held or granted, as whoever made the item says.</summary>
    decimal Qty { get; }
    string Name { get; }
    string Description { get; }

    /// <summary>0 where the kind knows no limit.</summary>
    decimal PossessionLimit { get; }
    bool IsConsumable { get; }

    /// <summary>None for what never expires.</summary>
    DateTime? EndAt => null;
}

using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Decorating;

/// <summary>A furnishing that the player collects and places. Each belongs to one place of the floor.</summary>
public sealed class Decoration() : Item(ItemType.Decoration)
{
    public int DecorationId { get; set; }
    public Rarity Rarity { get; set; }
    public byte Genre { get; set; }

    /// <summary>Copies that the player has, 1 for the first; 0 when it is not owned.</summary>
    public int BreakLimitCount { get; set; }
    public int MaxBreakLimitCount { get; set; }
    public bool IsMaxBreakLimit => BreakLimitCount == MaxBreakLimitCount;

    /// <summary>Of the player's own copy, which the server drew between the two limits.</summary>
    public int EffectValue { get; set; }
    public int EffectMax { get; set; }
    public int EffectMin { get; set; }

    public bool IsAnimation { get; set; }
    public int PlaceId { get; set; }

    /// <summary>Whether it stands in the restaurant.</summary>
    public bool IsPlace { get; set; }
    public int PositionX { get; set; }
    public int PositionY { get; set; }
    public int PositionZ { get; set; }
    public int SizeX { get; set; }
    public int SizeY { get; set; }
    public int SizeZ { get; set; }
    public RoomType RoomNumber { get; set; }
    public DateTime CreateAt { get; set; }
    public DateTime LastObtainedAt { get; set; }
    public bool IsNewDecoration { get; set; }
}

/// <summary>What a place shows while the player has put nothing there.</summary>
public sealed record DefaultDecoration(
    int DecorationId, int PlaceId, int PositionX, int PositionY, int PositionZ, int SizeX, int SizeY, int SizeZ);

/// <summary>A decoration just obtained, with its limit breaks before and after, which count from the second copy.</summary>
/// <param name="IsConvertedToTicket">The player could not hold another copy.</param>
public readonly record struct DropDecoration(int ItemId, bool IsConvertedToTicket, int BeforeBreakLimit, int AfterBreakLimit)
{
    public bool IsAcquiredFirstTime => BeforeBreakLimit == 0 && AfterBreakLimit == 0;
    public bool IsCountUpBreakLimit => BeforeBreakLimit < AfterBreakLimit;
    public bool IsCountUpBleakLimitFirstTime => BeforeBreakLimit == 0 && AfterBreakLimit == 1;
}

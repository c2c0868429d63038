using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Service.Tables;

/// <summary>A table on the floor, with the guests at it.</summary>
public sealed class MainAreaTable
{
    public MainAreaTable(TableSpot spot, MainMapTable tableData)
    {
        TableData = tableData;
        ClerkPosition = spot.Clerk ?? throw new InvalidOperationException($"Nobody can serve {spot.Name}.");
        LockIconPosition = spot.LockIcon;
        FurnitureArea = spot.FurnitureArea is { } place ? new(place) : null;
        SeatList = [.. spot.Seats.Select(seat => new Seat(seat, tableData.SeatList.First(data => data.Id == seat.Id)))];
        foreach (var seat in SeatList) seat.PremiseSeat = SeatList.FirstOrDefault(other => other.SeatData.Id == seat.SeatData.PremiseSeat?.Id);
    }

    public MainMapTable TableData { get; }
    public int TableId => TableData.Id;

    /// <summary>In the order in which guests sit down.</summary>
    public IReadOnlyList<Seat> SeatList { get; }

    /// <summary>Where a cat stands to serve.</summary>
    public Mark ClerkPosition { get; }

    /// <summary>Draws the cat who serves; none at a table that stands free.</summary>
    public HeightFurnitureArea? FurnitureArea { get; }

    /// <summary>Where the screen shows that the table is not open yet.</summary>
    public Mark? LockIconPosition { get; }

    public TableState State { get; set; }
    public int CustomerGroupId { get; set; }

    /// <summary>When the group was led to it, in Unix seconds.</summary>
    public long TakenAt { get; set; }

    /// <summary>The last group, in the order of the seats, and its dishes. They outlast <see cref="Clear"/>, since the guests still have to go.</summary>
    public IReadOnlyList<MainCharacter> CustomerList { get; set; } = [];
    public IReadOnlyList<MainMenu> MainMenuList { get; set; } = [];

    /// <summary>What the guests at it owe.</summary>
    public int Price => State == TableState.Empty ? 0 : MainMenuList.Sum(menu => menu.Price);

    public void Clear()
    {
        foreach (var seat in SeatList) (seat.Customer, seat.IsSitting) = (null, false);
        (State, CustomerGroupId) = (TableState.Empty, 0);
    }

    public bool IsValidTable(int storeLevel) => storeLevel >= TableData.OpenStoreLevel;

    /// <summary>Where the cat holds the bowls that it puts down; none for guests who come back to their meal.</summary>
    public Vector2? ServedFrom { get; private set; }

    /// <summary>The bowls are on the table. Too late for guests who have eaten.</summary>
    public void OnServed(Vector2? from = null)
    {
        ServedFrom = from;
        if (State is TableState.Assigned or TableState.Arrived or TableState.Ordered or TableState.Eating) State = TableState.Served;
    }
}

public sealed class Seat(SeatSpot spot, MainMapSeat seatData)
{
    public MainMapSeat SeatData => seatData;

    /// <summary>Where a guest stands before it sits down.</summary>
    public Mark EnterPosition => spot.Enter;

    /// <summary>Where one looks who sits here.</summary>
    public FieldConstant.Direction Face => spot.Sit.Face;

    /// <summary>Draws who sits here: the stool, or the whole booth.</summary>
    public FurnitureModelBase? FurnitureModelBase { get; set; }

    /// <summary>The outer seat of a bench, over which this one is reached.</summary>
    public Seat? PremiseSeat { get; set; }

    public MainCharacter? Customer { get; set; }
    public bool IsUsed => Customer != null;

    /// <summary>Somebody is sitting down here, sliding or standing up.</summary>
    public bool IsSitting { get; set; }

    /// <summary>On the picture. Small and large figures sit at places of their own.</summary>
    public Vector2 SitPositionOf(int characterId)
    {
        if (!seatData.SitPositionData.TryGetValue(characterId, out var place) && !seatData.SitPositionData.TryGetValue(0, out place)) return spot.Sit.Place;
        return place.AsVector2();
    }
}

namespace Hidamari.Game.Field.Plan;

/// <param name="FurnitureArea">The booth that draws the cat who serves; none at a free table.</param>
/// <param name="Clerk">Where a cat stands to serve.</param>
/// <param name="Top">The piece of furniture on which the bowls stand.</param>
public sealed record TableSpot(int Id, string Name, int OpenStoreLevel, int SeatCount, bool Counter, IReadOnlyList<SeatSpot> Seats,
    int? FurnitureArea = null, Mark? Clerk = null, Mark? LockIcon = null, int Top = 0);

/// <param name="FurniturePlace">Draws the guest: the stool, or the whole booth.</param>
/// <param name="Premise">The seat over which a guest slides to this one, or -1.</param>
/// <param name="Enter">Where a guest stands before it sits down.</param>
public sealed record SeatSpot(int Id, string Type, int FurniturePlace, int Premise, Mark Sit, Mark Enter);

public sealed record FacilitySpot(int Id, string Name, IReadOnlyList<float> Cell, float Lift);

/// <summary>Where the staff works and waits. Furniture is named by its place.</summary>
public sealed record StaffPlan(ChefSpot Chef, ToppingSpot Topping, ClerkSpot Clerk, WasherSpot Washer);

public sealed record ChefSpot(Mark Home, Mark Wait, Mark Soup, int SoupFurniture, Mark Drain, int DrainFurniture);
public sealed record ToppingSpot(Mark Home, Mark Wait, int PrepareFurniture);

/// <param name="Stroll">Rectangles in which it walks about while there is nothing to do.</param>
public sealed record ClerkSpot(Mark Home, Mark Wait, IReadOnlyList<int[]> Stroll);
public sealed record WasherSpot(Mark Wait, int WashFurniture);

/// <param name="Pots">Their openings, from which it steams by day; the last one is the noodle boiler.</param>
public sealed record ServicePlan(CashierSpot Cashier, DishUpSpot DishUp, NoodleMachineSpot NoodleMachine, IReadOnlyList<Mark>? Pots = null);
public sealed record CashierSpot(Mark Clerk, Mark Customer, QueueSpot Queue);

/// <param name="Bowls">Places on the counter.</param>
public sealed record DishUpSpot(int Furniture, Mark Clerk, Mark Topping, IReadOnlyList<Mark> Bowls);
public sealed record NoodleMachineSpot(Mark Table, int TableFurniture, Mark Machine, int MachineFurniture);

/// <param name="Spawn">The rectangle in which guests appear.</param>
public sealed record GuestPlan(IReadOnlyList<int> Spawn, Mark Exit, QueueSpot Queue);

/// <param name="Top">One end of the street as a rectangle of cells, out of sight; passers-by go from there to the other end, or back.</param>
/// <param name="Chef">Where the chef waits at the stove.</param>
/// <param name="View">What the camera looks at.</param>
public sealed record StreetPlan(IReadOnlyList<int> Top, IReadOnlyList<int> Bottom, Mark Chef, Mark Clerk, Mark View, float ViewSize);

/// <summary>Where people stand in line.</summary>
/// <param name="Points">From the head of the line on.</param>
/// <param name="Last">For all who find no place there.</param>
public sealed record QueueSpot(IReadOnlyList<Mark> Points, Mark Last)
{
    public Mark At(int index) => index < Points.Count ? Points[index] : Last;
}

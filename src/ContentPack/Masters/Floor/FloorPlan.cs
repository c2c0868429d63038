using System.Text.Json;

namespace Hidamari.ContentPack.Masters.Floor;

/// <summary>
/// Where everything stands. A cell is [cx, cy]: +cx runs up-right, +cy up-left, the smaller is nearer to the viewer.
/// A rectangle is [cx, cy, size along cx, size along cy]; heights are in levels.
/// </summary>
public sealed record FloorPlan(
    IReadOnlyList<DecorationSpot> DecorationPlaces,
    IReadOnlyList<FurnitureSpot> FurniturePlaces,
    IReadOnlyList<TableSpot> Tables,
    IReadOnlyList<FacilitySpot> Facilities)
{
    private const float HalfWidth = 0.5f, HalfHeight = 0.288675f, LevelHeight = 0.2886836f;

    private static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web);

    public IReadOnlyList<AreaSpot> Areas { get; init; } = [];

    public IReadOnlyList<WallSpot> Walls { get; init; } = [];

    public static FloorPlan Restaurant { get; } = Load("restaurant.json");

    /// <summary>The street stall of the first steps.</summary>
    public static FloorPlan Stall { get; } = Load("stall.json");

    /// <summary>The point of the world that a mark names.</summary>
    public static (float X, float Y) World(IReadOnlyList<float> cell, float lift) =>
        ((cell[0] - cell[1]) * HalfWidth, (cell[0] + cell[1]) * HalfHeight + lift * LevelHeight);

    private static FloorPlan Load(string name)
    {
        using var stream = typeof(FloorPlan).Assembly.GetManifestResourceStream(typeof(FloorPlan), name) ?? throw new FileNotFoundException(name);
        return JsonSerializer.Deserialize<FloorPlan>(stream, json)!;
    }
}

/// <summary>A place that shows one decoration at a time; its own is there while the player has put nothing.</summary>
public sealed record DecorationSpot(int Id, int Room, string Name, IReadOnlyList<int> Cells, int Height, bool Exchangeable, int DefaultDecoration);

/// <summary>One piece of a decoration.</summary>
public sealed record FurnitureSpot(int Id, int Place, string Kind, string Name, IReadOnlyList<int> Cells, int Height, int Level = 0,
    IReadOnlyList<int>? Includes = null)
{
    public bool IsWall => Height >= 60;
}

public sealed record AreaSpot(int Id, int Room, bool Shared);

public sealed record WallSpot(int Id, int Area, int FurniturePlace);

public sealed record TableSpot(int Id, string Name, int OpenStoreLevel, int SeatCount, bool Counter, IReadOnlyList<SeatSpot> Seats);

public sealed record SeatSpot(int Id, string Type, int FurniturePlace, int Premise, Mark Sit);

public sealed record FacilitySpot(int Id, string Name, IReadOnlyList<float> Cell, float Lift);

public sealed record Mark(IReadOnlyList<float> Cell, float Lift);

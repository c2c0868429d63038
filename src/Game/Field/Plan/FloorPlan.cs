using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Plan;

/// <summary>
/// Where everything stands on a floor, and where everybody goes. A cell is [cx, cy]: +cx runs up-right, +cy up-left, the smaller is
/// nearer to the viewer. A rectangle is [cx, cy, size along cx, size along cy]; heights are in levels.
/// </summary>
public sealed record FloorPlan(
    IReadOnlyList<DecorationSpot> DecorationPlaces,
    IReadOnlyList<FurnitureSpot> FurniturePlaces,
    IReadOnlyList<TableSpot> Tables,
    IReadOnlyList<FacilitySpot> Facilities)
{
    // The stall has few of these; what its file leaves out arrives as null.
    public IReadOnlyList<AreaSpot> Areas { get; init => field = value ?? []; } = [];
    public IReadOnlyList<WallSpot> Walls { get; init => field = value ?? []; } = [];
    public IReadOnlyList<WalkableSpot> Walkable { get; init => field = value ?? []; } = [];
    public IReadOnlyList<LinkSpot> Links { get; init => field = value ?? []; } = [];
    /// <summary>Where paper lamps stand at night.</summary>
    public IReadOnlyList<Mark> Lamps { get; init => field = value ?? []; } = [];
    public ViewPlan Camera { get; init => field = value ?? new([]); } = new([]);
    public StaffPlan? Staff { get; init; }
    public ServicePlan? Service { get; init; }
    public GuestPlan? Guests { get; init; }

    /// <summary>Only at the stall of the first evening.</summary>
    public StreetPlan? Street { get; init; }

    /// <summary>Load path of the floor of the restaurant, and of the stall of the first steps.</summary>
    public const string RestaurantPath = "Floor/restaurant", StallPath = "Floor/stall";

    public static FloorPlan Read(ReadOnlySpan<byte> file) => JsonSerializer.Deserialize(file, FloorPlanJson.Default.FloorPlan)!;

    /// <summary>The point of the world that a mark names.</summary>
    public static (float X, float Y) World(IReadOnlyList<float> cell, float lift) =>
        ((cell[0] - cell[1]) * GridController.SIZE_X, (cell[0] + cell[1]) * GridController.SIZE_Y + lift * GridController.HEIGHT);
}

/// <summary>Reads a plan by code of its own: finding out about all these records at run time would stop the curtain before the restaurant.</summary>
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, UseStringEnumConverter = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(FloorPlan))]
sealed partial class FloorPlanJson : JsonSerializerContext;

/// <summary>A point of the floor and where a figure looks that stands there.</summary>
/// <param name="Lift">Levels by which the picture lies above the floor.</param>
/// <param name="Level">Of the floor itself.</param>
public sealed record Mark(IReadOnlyList<float> Cell, float Lift = 0, FieldConstant.Direction Face = default, int Level = 0)
{
    /// <summary>On the picture.</summary>
    public Vector2 Place => FloorPlan.World(Cell, Lift) is var (x, y) ? new(x, y) : default;

    /// <summary>For walkers, to whom a higher floor has a smaller z.</summary>
    public Vector3 Position => new(Place, -Level);
}

/// <summary>What the camera may look at, as points of the world.</summary>
public sealed record ViewPlan(IReadOnlyList<float[]> Outline);

/// <summary>A place that shows one decoration at a time; its own is there while the player has put nothing.</summary>
public sealed record DecorationSpot(int Id, int Room, string Name, IReadOnlyList<int> Cells, int Height, bool Exchangeable, int DefaultDecoration);

/// <summary>One piece of a decoration.</summary>
/// <param name="Within">The piece that it stands in or on.</param>
/// <param name="StandOn">Cats walk on it.</param>
public sealed record FurnitureSpot(int Id, int Place, string Kind, string Name, IReadOnlyList<int> Cells, int Height, int Level = 0,
    IReadOnlyList<int>? Includes = null, int? Within = null, bool StandOn = false)
{
    public bool IsWall => Height >= 60;
}

/// <param name="Territory">Where the camera looks at this area.</param>
/// <param name="Pieces">Where figures stroll and signs appear.</param>
public sealed record AreaSpot(int Id, int Room, bool Shared, IReadOnlyList<int[]> Territory, IReadOnlyList<PieceSpot> Pieces);

public sealed record PieceSpot(IReadOnlyList<int> Cells, int Level = 0, int Property = 0);

public sealed record WallSpot(int Id, int Area, int FurniturePlace);

/// <summary>A floor to walk on, before the furniture is taken off.</summary>
public sealed record WalkableSpot(int Id, IReadOnlyList<int> Cells, int Level);

/// <summary>A way between two floors that do not touch, or through a door.</summary>
public sealed record LinkSpot(int Id, Map.MainMapLinkType Type, float Speed, Mark Start, Mark End);

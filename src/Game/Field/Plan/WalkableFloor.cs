using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Field.Plan;

/// <summary>Where cats and guests can walk: the floors less the furniture, and the doors and jumps between them.</summary>
public static class WalkableFloor
{
    static readonly Vector2 column = new(GridController.SIZE_X, GridController.SIZE_Y), row = new(-GridController.SIZE_X, GridController.SIZE_Y);

    /// <summary>Rows before the first one: guests come from out of doors.</summary>
    const int Outside = 12;

    /// <summary>The owner of each link is a <see cref="MainMapNavMeshLink"/>.</summary>
    public static NavFloor Build(FloorPlan plan)
    {
        var cells = Cells(plan);
        var (columns, rows) = (cells.GetLength(0), cells.GetLength(1));
        // A figure needs a free cell on all sides of the point where it stands, so ways run along the corners between four free cells.
        var floor = new NavFloor(new(-(column + row) / 2 - row * Outside, column, row, columns, rows));
        for (var x = 1; x < columns; x++)
            for (var y = 1; y < rows; y++)
                if (cells[x, y] is { } height && cells[x - 1, y] == height && cells[x, y - 1] == height && cells[x - 1, y - 1] == height) floor.Open(x, y, 1, 1, height);
        foreach (var link in plan.Links)
        {
            var owner = new MainMapNavMeshLink(link.Type, link.Speed);
            floor.Add(new(link.Start.Position, link.End.Position, owner));
            // A door leads both ways; of jumps each has its own places.
            if (link.Type == MainMapLinkType.Door) floor.Add(new(link.End.Position, link.Start.Position, owner));
        }
        floor.Close(margin: 0);
        return floor;
    }

    /// <summary>The height of each free cell.</summary>
    static float?[,] Cells(FloorPlan plan)
    {
        var cells = new float?[FieldConstant.RestaurantSize.Width, FieldConstant.RestaurantSize.Depth + Outside];
        foreach (var floor in plan.Walkable.Where(floor => floor.Level == 0)) Fill(cells, floor.Cells, 0);
        foreach (var piece in plan.FurniturePlaces)
            if (piece is { Height: > 0, IsWall: false, Within: null }) Fill(cells, piece.Cells, null);
        // These lie on furniture.
        foreach (var floor in plan.Walkable.Where(floor => floor.Level > 0)) Fill(cells, floor.Cells, -floor.Level);
        return cells;
    }

    static void Fill(float?[,] cells, IReadOnlyList<int> box, float? height)
    {
        for (var x = box[0]; x < Math.Min(box[0] + box[2], cells.GetLength(0)); x++)
            for (var y = box[1] + Outside; y < Math.Min(box[1] + box[3] + Outside, cells.GetLength(1)); y++) cells[x, y] = height;
    }
}

using System.Numerics;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field;

/// <summary>How the cells of the floor lie in the world. A world point's z carries the level; on the picture it lifts a thing.</summary>
public sealed class GridController : Component
{
    /// <summary>How far one level lifts a thing.</summary>
    public const float HEIGHT = 0.2886836f;

    /// <summary>Half a cell, as the picture shows it.</summary>
    public const float SIZE_X = .5f, SIZE_Y = .288675f;

    /// <summary>The near corner of the cell, with its level as z.</summary>
    public Vector3 CellToWorld(Cell cell) => new((cell.X - cell.Y) * SIZE_X, (cell.X + cell.Y) * SIZE_Y, cell.Z);

    /// <summary>The cell that holds the point.</summary>
    public Cell World2Cell(Vector3 world)
    {
        var place = InCells(world);
        return new((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y), (int)MathF.Floor(world.Z));
    }

    /// <summary>Columns and rows from the near corner of the floor, with their fractions.</summary>
    public static Vector2 InCells(Vector3 world)
    {
        var (across, along) = (world.X / SIZE_X, world.Y / SIZE_Y);
        return new((along + across) / 2, (along - across) / 2);
    }

    /// <summary>Where the picture shows the near corner of the cell at its level.</summary>
    public Vector3 Cell2World(Cell cell)
    {
        var at = CellToWorld(cell);
        return new(at.X, at.Y + CellZ2LocalPositionY(cell), 0);
    }

    public float CellZ2LocalPositionY(Cell cell) => cell.Z * HEIGHT;

    public static float GetWidth() => SIZE_X;

    /// <summary>What a box covers on the picture.</summary>
    public static Rect PictureOf(ContentRect floor, int level, int height)
    {
        float left = (floor.Left - floor.Top - 1) * SIZE_X, low = (floor.Left + floor.Bottom) * SIZE_Y + level * HEIGHT;
        return new(left, low, (floor.Right + 1 - floor.Bottom) * SIZE_X - left, (floor.Right + floor.Top + 2) * SIZE_Y + (level + height) * HEIGHT - low);
    }

    /// <summary>The middle of a box on the picture.</summary>
    public Vector2 GetMassCenterPosition(Cell position, ContentSize size)
    {
        var (low, high) = Outline(position, size);
        return (low + high) / 2;
    }

    /// <summary>Width and height of a box on the picture.</summary>
    public Vector2 GetWorldResolution(Cell position, ContentSize size)
    {
        var (low, high) = Outline(position, size);
        return high - low;
    }

    (Vector2 Low, Vector2 High) Outline(Cell at, ContentSize size)
    {
        int farX = at.X + size.Width - 1, farY = at.Y + size.Depth - 1;
        return (
            new(CellToWorld(at with { Y = farY }).X, Cell2World(at).Y),
            new(CellToWorld(at with { X = farX }).X, Cell2World(at with { X = farX, Y = farY }).Y + HEIGHT * size.Height));
    }
}

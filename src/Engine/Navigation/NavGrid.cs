using System.Numerics;

namespace Hidamari.Engine.Navigation;

/// <summary>How the cells of a floor lie in the world: a slanted grid shows an isometric room.</summary>
public readonly record struct NavGrid(Vector2 Origin, Vector2 Column, Vector2 Row, int Columns, int Rows)
{
    public Vector2 ToWorld(Vector2 cell) => Origin + Column * cell.X + Row * cell.Y;

    /// <summary>Fractions tell where in the cell the point lies.</summary>
    public Vector2 ToCell(Vector2 world)
    {
        var p = world - Origin;
        var area = Column.X * Row.Y - Column.Y * Row.X;
        return new((p.X * Row.Y - p.Y * Row.X) / area, (Column.X * p.Y - Column.Y * p.X) / area);
    }

    /// <summary>What the picture shows of one step over the floor in a direction, measured by a step along a row: a slanted floor is flatter than it is wide.</summary>
    public float Shown(Vector2 direction)
    {
        var cells = ToCell(Origin + direction).Length();
        return cells < 1e-6f ? 1 : direction.Length() / (cells * Column.Length());
    }

    public bool Contains(int x, int y) => x >= 0 && y >= 0 && x < Columns && y < Rows;
}

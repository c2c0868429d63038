using System.Numerics;

namespace Hidamari.Engine.Navigation;

/// <summary>
/// Where figures can walk: cells at their heights, less what stands on them, and the links between separate parts. Heights run towards
/// the camera: a higher floor has a smaller z. Finish with <see cref="Close"/> before use.
/// </summary>
public sealed class NavFloor(NavGrid grid)
{
    const float Nowhere = float.NaN;

    readonly float[] heights = NewHeights(grid);
    readonly List<NavLink> links = [];
    readonly List<(int Cell, float Height)> covered = [];
    float[] walkable = [];

    public NavGrid Grid { get; } = grid;
    public IReadOnlyList<NavLink> Links => links;

    static float[] NewHeights(NavGrid grid)
    {
        var heights = new float[grid.Columns * grid.Rows];
        Array.Fill(heights, Nowhere);
        return heights;
    }

    public void Open(int x, int y, int columns, int rows, float height = 0) => Set(x, y, columns, rows, height);
    public void Block(int x, int y, int columns, int rows) => Set(x, y, columns, rows, Nowhere);

    void Set(int x, int y, int columns, int rows, float height)
    {
        for (var row = Math.Max(0, y); row < Math.Min(Grid.Rows, y + rows); row++)
            for (var column = Math.Max(0, x); column < Math.Min(Grid.Columns, x + columns); column++)
                heights[row * Grid.Columns + column] = height;
    }

    public void Add(NavLink link) => links.Add(link);

    /// <summary>Leaves out the cells that are too close to an edge for a figure that needs so many free cells around it.</summary>
    public void Close(int margin = 1)
    {
        walkable = (float[])heights.Clone();
        for (var y = 0; y < Grid.Rows; y++)
            for (var x = 0; x < Grid.Columns; x++)
                if (!IsFreeAround(x, y, margin)) walkable[y * Grid.Columns + x] = Nowhere;
    }

    bool IsFreeAround(int x, int y, int margin)
    {
        var height = heights[y * Grid.Columns + x];
        for (var row = y - margin; row <= y + margin; row++)
            for (var column = x - margin; column <= x + margin; column++)
                if (!Grid.Contains(column, row) || heights[row * Grid.Columns + column] != height) return false;
        return true;
    }

    /// <summary>Takes a round piece off the floor until <see cref="Uncover"/>.</summary>
    /// <param name="radius">Measured along a row.</param>
    internal void Cover(Vector2 middle, float radius)
    {
        var (at, reach) = (Grid.ToCell(middle), radius / Grid.Column.Length());
        for (var y = (int)(at.Y - reach); y <= at.Y + reach; y++)
            for (var x = (int)(at.X - reach); x <= at.X + reach; x++)
            {
                if (!Grid.Contains(x, y) || !IsWalkable(Index(x, y)) || Vector2.Distance(at, new(x + .5f, y + .5f)) > reach) continue;
                covered.Add((Index(x, y), Height(Index(x, y))));
                walkable[Index(x, y)] = Nowhere;
            }
    }

    internal void Uncover()
    {
        foreach (var (cell, height) in covered) walkable[cell] = height;
        covered.Clear();
    }

    internal int Index(int x, int y) => y * Grid.Columns + x;
    internal bool IsWalkable(int index) => !float.IsNaN(walkable[index]);
    internal float Height(int index) => walkable[index];

    public bool IsWalkable(Vector2 world)
    {
        var (x, y) = CellAt(world);
        return Grid.Contains(x, y) && IsWalkable(Index(x, y));
    }

    internal (int X, int Y) CellAt(Vector2 world)
    {
        var cell = Grid.ToCell(world);
        return ((int)MathF.Floor(cell.X), (int)MathF.Floor(cell.Y));
    }

    internal Vector3 CenterOf(int index) =>
        new(Grid.ToWorld(new(index % Grid.Columns + .5f, index / Grid.Columns + .5f)), walkable[index]);

    /// <summary>The walkable cell nearest to a point, or -1 when there is none within so many cells. The point's own height counts first.</summary>
    internal int Nearest(Vector3 world, int reach = 12)
    {
        var (cx, cy) = CellAt(world.AsVector2());
        for (var ring = 0; ring <= reach; ring++)
        {
            var (best, bestDistance) = (-1, float.MaxValue);
            for (var y = cy - ring; y <= cy + ring; y++)
            {
                var step = Math.Abs(y - cy) == ring ? 1 : Math.Max(1, 2 * ring);
                for (var x = cx - ring; x <= cx + ring; x += step)
                {
                    if (!Grid.Contains(x, y) || !IsWalkable(Index(x, y))) continue;
                    var center = CenterOf(Index(x, y));
                    var distance = Vector2.DistanceSquared(center.AsVector2(), world.AsVector2()) + (center.Z == world.Z ? 0 : 4);
                    if (distance < bestDistance) (best, bestDistance) = (Index(x, y), distance);
                }
            }
            if (best >= 0) return best;
        }
        return -1;
    }

    /// <summary>Whether the straight way between two points stays on walkable cells of one height.</summary>
    internal bool IsStraight(Vector2 from, Vector2 to)
    {
        Vector2 a = Grid.ToCell(from), b = Grid.ToCell(to);
        var steps = (int)MathF.Ceiling(Vector2.Distance(a, b) * 3) + 1;
        var height = float.NaN;
        for (var i = 0; i <= steps; i++)
        {
            var p = Vector2.Lerp(a, b, i / (float)steps);
            int x = (int)MathF.Floor(p.X), y = (int)MathF.Floor(p.Y);
            if (!Grid.Contains(x, y) || !IsWalkable(Index(x, y))) return false;
            var here = Height(Index(x, y));
            if (i > 0 && here != height) return false;
            height = here;
        }
        return true;
    }
}

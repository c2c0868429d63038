namespace Hidamari.Client.Domain.Restaurant;

/// <summary>A place on the floor: x runs up-right on the picture, y up-left, z in levels upwards. Smaller x and y are nearer to the viewer.</summary>
public readonly record struct Cell(int X, int Y, int Z = 0)
{
    public override string ToString() => $"({X}, {Y}, {Z})";
}

/// <summary>The box that a thing fills: cells along x, levels upwards, cells along y.</summary>
public readonly record struct ContentSize(int Width, int Height, int Depth)
{
    /// <summary>From the near corner to the cell in the middle.</summary>
    public Cell CalculateRoomItemOffset() => new(Math.Max(Width - 1, 0) / 2, Math.Max(Depth - 1, 0) / 2);

    public override string ToString() => $"RestaurantContentRect  width{Width}, height{Height}, depth{Depth}";
}

/// <summary>The cells of the floor below a thing, both ends included.</summary>
public readonly record struct ContentRect
{
    public int Left { get; private init; }
    public int Right { get; private init; }
    public int Top { get; private init; }
    public int Bottom { get; private init; }

    public static ContentRect Set(int left, int right, int top, int bottom) =>
        new() { Left = Math.Min(left, right), Right = Math.Max(left, right), Top = Math.Max(top, bottom), Bottom = Math.Min(top, bottom) };

    public static ContentRect Of(Cell cell) => Set(cell.X, cell.X, cell.Y, cell.Y);

    public override string ToString() => $"RestaurantContentRect  top{Top}, bottom{Bottom}, right{Right} left{Left},";
}

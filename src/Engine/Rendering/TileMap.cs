using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Rendering;

/// <summary>One picture that a tile map shows in any number of cells.</summary>
public sealed class Tile(Sprite sprite)
{
    public Sprite Sprite => sprite;
}

/// <summary>A floor made of few pictures, each with its pivot on the corner of its cell. Those lower on the picture lie in front.</summary>
public sealed class TileMap : Renderer
{
    readonly List<(Vector2 At, int X, int Y, Tile Tile)> cells = [];
    Rect box;

    /// <summary>From one cell to the next, in units of the object.</summary>
    public Vector2 AxisX { get; init; } = Vector2.UnitX;
    public Vector2 AxisY { get; init; } = Vector2.UnitY;

    /// <summary>Each tile once.</summary>
    public Tile[] Tiles => [.. cells.Select(cell => cell.Tile).Distinct()];

    public Tile? this[int x, int y]
    {
        get => cells.Find(cell => cell.X == x && cell.Y == y).Tile;
        set
        {
            cells.RemoveAll(cell => cell.X == x && cell.Y == y);
            var at = x * AxisX + y * AxisY;
            if (value != null) cells.Insert(cells.FindIndex(cell => cell.At.Y < at.Y) is >= 0 and var next ? next : cells.Count, (at, x, y, value));
            Measure();
        }
    }

    /// <summary>Puts a tile wherever another one is.</summary>
    public void SwapTile(Tile old, Tile next)
    {
        for (var i = 0; i < cells.Count; i++)
            if (cells[i].Tile == old) cells[i] = cells[i] with { Tile = next };
        Measure();
    }

    public override Rect Bounds => WorldBox.Of(box, Transform.Flat);

    void Measure() => box = Rect.Around(cells.Select(cell => BoxOf(cell.Tile.Sprite, cell.At)));

    static Rect BoxOf(Sprite sprite, Vector2 at) => new(at.X - sprite.Pivot.X * sprite.Size.X, at.Y - sprite.Pivot.Y * sprite.Size.Y, sprite.Size.X, sprite.Size.Y);

    protected override void Draw(DrawList list)
    {
        foreach (var (at, _, _, tile) in cells) list.Sprite(tile.Sprite, BoxOf(tile.Sprite, at), Color.White, Color.Clear);
    }
}

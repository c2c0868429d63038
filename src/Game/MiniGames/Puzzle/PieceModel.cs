using System.Numerics;
using Hidamari.Client.Domain.MiniGames.Puzzle;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>One piece of the picture. Row 0 is the top one, column 0 the left one.</summary>
/// <param name="Cell">Size of a cell of the board.</param>
public sealed record PieceModel(int Row, int Column, Vector2 Cell, ShapeType Top, ShapeType Right, ShapeType Bottom, ShapeType Left)
{
    /// <summary>It lies where it belongs.</summary>
    public bool IsCorrected { get; set; }

    /// <summary>Where its middle belongs, from the upper left corner of the board; y grows upwards.</summary>
    public Vector2 CorrectPosition => new Vector2(Column + .5f, -Row - .5f) * Cell;

    /// <summary>A piece that is let go here finds its place by itself.</summary>
    public bool Fits(Vector2 middle)
    {
        var way = Vector2.Abs(middle - CorrectPosition);
        return way.X <= Cell.X / 2 && way.Y <= Cell.Y / 2;
    }

    /// <summary>Cuts a picture of so many pieces. Sides that meet fit into each other; which one has the knob is up to luck.</summary>
    public static PieceModel[] Cut(int rows, int columns, Vector2 board)
    {
        var pieces = new PieceModel[rows * columns];
        var cell = board / new Vector2(columns, rows);
        for (var i = 0; i < pieces.Length; i++)
        {
            var (row, column) = (i / columns, i % columns);
            pieces[i] = new(row, column, cell,
                Top: row == 0 ? ShapeType.Flat : pieces[i - columns].Bottom.Reverse(), Right: column == columns - 1 ? ShapeType.Flat : Any(),
                Bottom: row == rows - 1 ? ShapeType.Flat : Any(), Left: column == 0 ? ShapeType.Flat : pieces[i - 1].Right.Reverse());
        }
        return pieces;
    }

    static ShapeType Any() => Random.Shared.Next(2) == 0 ? ShapeType.Positive : ShapeType.Negative;
}

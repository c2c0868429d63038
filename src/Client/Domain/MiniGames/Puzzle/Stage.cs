using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Domain.MiniGames.Puzzle;

/// <summary>A picture that is cut into pieces.</summary>
public sealed record Stage
{
    public required int Id { get; init; }
    public required string Name { get; init; }
    public required int ColumnCount { get; init; }
    public required string ImagePath { get; init; }
    public required string BackgroundImagePath { get; init; }

    /// <summary>Only its ratio to the height counts.</summary>
    public required int ImageWidth { get; init; }
    public required int ImageHeight { get; init; }

    /// <summary>Seconds in which it should be done.</summary>
    public required int NormaTime { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
    public required int Priority { get; init; }
    public required Color Color { get; init; }

    /// <summary>Pieces are square: as many rows as fit.</summary>
    public int RowCount => (int)((long)ImageHeight * ColumnCount / ImageWidth);

    public int TotalPieceCount => ColumnCount * RowCount;
}

/// <summary>A side of a piece: a hole, straight, or a tab.</summary>
public enum ShapeType { Negative, Flat, Positive }

public static class ShapeTypeExtensions
{
    /// <summary>The side that fits against this one.</summary>
    public static ShapeType Reverse(this ShapeType self) => Enum.IsDefined(self) ? ShapeType.Positive - (int)self
        : throw new ArgumentOutOfRangeException(nameof(self), self, null);
}

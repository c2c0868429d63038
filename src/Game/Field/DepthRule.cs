using Hidamari.Client.Domain.Restaurant;
using System.Numerics;

namespace Hidamari.Game.Field;

/// <summary>Tells which of two things hides the other. Things far apart hide neither, so this is no order by itself.</summary>
public static class DepthRule
{
    /// <summary>Of a cat's picture, in cells across and in levels.</summary>
    const int FigureHalfWidth = 5, FigureHeight = 26;

    /// <summary>By so much the feet of one of two figures must be lower before they change places, or those who walk side by side would do it with every step.</summary>
    const float SideBySide = .35f;

    /// <summary>What a figure covers on the picture.</summary>
    public static Rect FigureAt(Vector2 feet) => new(feet.X - 2.6f, feet.Y - .5f, 5.2f, 6.5f);

    /// <summary>1 for a figure before the piece, -1 for one behind it, 0 where neither hides the other.</summary>
    public static int SideOf(ContentBase figure, ContentBase piece)
    {
        // Who touches only somebody who sits there passes a guest, not a seat.
        if (!figure.OwnCover.Overlaps(piece.OwnCover) && SideOfThoseIn(piece, figure, figure.Rank) is { } side) return side;
        if (IsDepthFront(figure, piece)) return 1;
        if (IsDepthFront(piece, figure)) return -1;
        if (SideOfThoseIn(piece, figure, figure.Rank) is { } beside) return beside;
        return IsBesideFront(figure, piece) is { } isFront ? isFront ? 1 : -1 : 0;
    }

    /// <param name="rank">Of the figure, or of the piece that it is part of.</param>
    static int? SideOfThoseIn(ContentBase piece, ContentBase figure, int rank)
    {
        foreach (var inside in piece.InclusionContentList)
            if (inside.Feet != null && figure.OwnCover.Overlaps(inside.OwnCover)) return SideOfFeet(figure, rank, inside, piece.Rank);
        return null;
    }

    /// <summary>The same for two seats that do not touch, though those who sit there do; none for others.</summary>
    public static int? SideOfGuests(ContentBase seat, ContentBase other)
    {
        if (seat.InclusionContentList.Count == 0 || other.InclusionContentList.Count == 0 || seat.OwnCover.Overlaps(other.OwnCover)) return null;
        foreach (var guest in seat.InclusionContentList)
            if (guest.Feet != null && SideOfThoseIn(other, guest, seat.Rank) is { } side) return side;
        return null;
    }

    /// <summary>1 for the first before the second. On one level the lower feet are nearer.</summary>
    public static int SideOfFigures(ContentBase one, ContentBase other)
    {
        if (one.Cell.Z != other.Cell.Z && IsDepthFront(one, other)) return 1;
        return one.Cell.Z != other.Cell.Z && IsDepthFront(other, one) ? -1 : SideOfFeet(one, one.Rank, other, other.Rank);
    }

    static int SideOfFeet(ContentBase one, int rank, ContentBase other, int otherRank)
    {
        var lower = other.Feet!.Value.Y - one.Feet!.Value.Y;
        return MathF.Abs(lower) < SideBySide ? rank.CompareTo(otherRank) : lower.CompareTo(0);
    }

    public static bool IsDepthFront(ContentBase a, ContentBase b)
    {
        if (a.ContentSize.Height <= 0) return b.ContentSize.Height <= 0 && a.Area < b.Area;
        if (b.ContentSize.Height < 1) return true;
        ContentRect one = a.ContentRect, other = b.ContentRect;
        var overlap = IsOverlapRect(one, other);
        if (a.Cell.Z > b.Cell.Z) return overlap || one.Top <= other.Top && one.Right <= other.Right;
        if (a.Cell.Z == b.Cell.Z && overlap)
        {
            if (!IsContainRect(one, other) && !IsContainRect(other, one)) return false;
            if (one.Left < other.Left && one.Top <= other.Top) return true;
            return one.Bottom < other.Bottom && one.Right < other.Right;
        }
        if (one.Top < other.Bottom && one.Left <= other.Right) return true;
        return one.Right < other.Left && one.Bottom <= other.Top;
    }

    /// <summary>
    /// Beside the end of a long piece neither hides the other by its cells. But a figure is wider than the cell on which it stands, and
    /// lies in front when its foot is lower on the picture. A hint only, and none elsewhere: the rule above goes first.
    /// </summary>
    public static bool? IsBesideFront(ContentBase figure, ContentBase piece)
    {
        ContentRect one = figure.ContentRect, other = piece.ContentRect;
        if (one.Left != one.Right || one.Top != one.Bottom || figure.Cell.Z != piece.Cell.Z) return null;
        var (x, y) = (one.Left, one.Top);
        // The end of the piece that is nearer to the figure.
        var (endX, endY, gap) = x < other.Left && y > other.Top ? (other.Left, other.Top, other.Left - other.Top - (x - y))
            : x > other.Right && y < other.Bottom ? (other.Right, other.Bottom, x - y - (other.Right - other.Bottom)) : (0, 0, int.MaxValue);
        var lower = endX + endY - (x + y);
        if (gap > FigureHalfWidth || lower > FigureHeight || -lower > piece.ContentSize.Height) return null;
        return lower > 0;
    }

    /// <summary>Whether they share a cell.</summary>
    public static bool IsOverlapRect(ContentRect one, ContentRect other) =>
        other.Right >= one.Left && one.Right >= other.Left && one.Top >= other.Bottom && other.Top >= one.Bottom;

    public static bool IsContainRect(ContentRect inner, ContentRect outer) =>
        outer.Right >= inner.Right && inner.Left >= outer.Left && outer.Top >= inner.Top && inner.Bottom >= outer.Bottom;
}

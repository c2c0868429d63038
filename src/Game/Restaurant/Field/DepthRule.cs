/*
 * Compares two things on the field by their height, their layer Z and the cells they cover. Flat
 * things are settled first, then a higher layer, then overlap on the same layer, and last the
 * position of rectangles that lie apart.
 */
namespace Hidamari.Game.Restaurant.Field;

/// <summary>Tells which of two things hides the other. Things far apart hide neither, so this is no order by itself.</summary>
public static class DepthRule
{
    public static bool IsDepthFront(ContentBase a, ContentBase b)
    {
        // A thing without height is in front only of another such thing with a larger area: area 1
        // beats area 4, and equal areas give false both ways.
        if (a.ContentSize.Height <= 0) return b.ContentSize.Height <= 0 && a.Area < b.Area;
        if (b.ContentSize.Height < 1) return true;
        ContentRect one = a.ContentRect, other = b.ContentRect;
        var overlap = IsOverlapRect(one, other);
        if (a.Cell.Z > b.Cell.Z) return overlap || one.Top <= other.Top && one.Right <= other.Right;
        if (a.Cell.Z == b.Cell.Z && overlap)
        {
            // Partial overlap on one layer gives no order. Equal rectangles pass this test, as
            // each contains the other, but fail both strict comparisons below.
            if (!IsContainRect(one, other) && !IsContainRect(other, one)) return false;
            if (one.Left < other.Left && one.Top <= other.Top) return true;
            return one.Bottom < other.Bottom && one.Right < other.Right;
        }
        // A lower thing that overlaps a higher one also gets here, and both tests then fail.
        if (one.Top < other.Bottom && one.Left <= other.Right) return true;
        return one.Right < other.Left && one.Bottom <= other.Top;
    }

    /// <summary>Whether they share a cell.</summary>
    public static bool IsOverlapRect(ContentRect one, ContentRect other) =>
        other.Right >= one.Left && one.Right >= other.Left && one.Top >= other.Bottom && other.Top >= one.Bottom;

    public static bool IsContainRect(ContentRect inner, ContentRect outer) =>
        outer.Right >= inner.Right && inner.Left >= outer.Left && outer.Top >= inner.Top && inner.Bottom >= outer.Bottom;
}

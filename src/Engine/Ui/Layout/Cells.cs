/*
 * Lays active children out in a grid whose column count is fixed or worked out from the element's
 * own width. Wish reports the size the grid needs, and Arrange places the children through
 * LayoutPlacing. Both read the current width, so axis 0 has to be settled before axis 1.
 */
using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Layout;

/// <summary>Places the children in cells of one size, row by row.</summary>
public sealed class Cells : Component, IArranger, ISizeWish
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Gap { get; set; }
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }
    /// <summary>0 takes as many as fit.</summary>
    public int Columns { get; set; }
    /// <summary>Where a row lies when room is left, from 0 at the left to 1 at the right.</summary>
    public float Align { get; set; }

    protected override void OnEnable() => Layouts.Renew(Object);

    /// <summary>
    /// A row of n cells has n - 1 gaps, so one gap is added to the room before dividing: width 320,
    /// cells of 100 and gaps of 10 give 330.01 / 110 = 3. The .01 keeps rounding from losing a
    /// column that just fits.
    /// </summary>
    int ColumnsIn(float width) => Columns > 0 ? Columns : Math.Max(1, (int)((width - Padding.X - Padding.Z + Gap.X + .01f) / (CellSize.X + Gap.X)));

    int Count
    {
        get
        {
            var count = 0;
            foreach (var child in Object.Children) if (child.Active) count++;
            return count;
        }
    }

    public SizeWish Wish(int axis)
    {
        var columns = ColumnsIn(((RectTransform)Transform).Size.X);
        // Rows are rounded up: 7 children in 3 columns give (7 + 2) / 3 = 3.
        var cells = axis == 0 ? (Columns > 0 ? Columns : Math.Min(Count, columns)) : (Count + columns - 1) / columns;
        var size = cells * CellSize[axis] + Math.Max(0, cells - 1) * Gap[axis] + (axis == 0 ? Padding.X + Padding.Z : Padding.Y + Padding.W);
        return new(size, size);
    }

    public void Arrange(int axis)
    {
        var width = ((RectTransform)Transform).Size.X;
        var columns = ColumnsIn(width);
        // Negative when fixed columns are wider than the element; the clamp below then starts them
        // at the left padding.
        var left = width - Padding.X - Padding.Z - columns * CellSize.X - (columns - 1) * Gap.X;
        var index = 0;
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Transform is not RectTransform place) continue;
            var from = axis == 0
                ? Padding.X + Math.Max(0, left) * Align + index % columns * (CellSize.X + Gap.X)
                : Padding.W + index / columns * (CellSize.Y + Gap.Y);
            LayoutPlacing.Put(place, axis, from, CellSize[axis]);
            index++;
        }
    }
}

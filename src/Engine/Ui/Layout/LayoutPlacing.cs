namespace Hidamari.Engine.Ui.Layout;

static class LayoutPlacing
{
    /// <summary>Ties a child to the upper left corner; "from" counts from the left or from the top.</summary>
    public static void Put(RectTransform child, int axis, float from, float size)
    {
        var (min, max, place) = (child.AnchorMin, child.AnchorMax, child.AnchoredPosition);
        min[axis] = max[axis] = axis;
        (child.AnchorMin, child.AnchorMax) = (min, max);
        child.SetSize(axis, size);
        place[axis] = axis == 0 ? from + size * child.Pivot.X : -from - size * (1 - child.Pivot.Y);
        child.AnchoredPosition = place;
    }
}

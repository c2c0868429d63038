using System.Numerics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A long list of equal cells in one or more columns; only those in view exist. Cells are components with IListCell&lt;TItem&gt; on an
/// object of their own: new ListBox&lt;Present&gt;(place, new(960, 180), () => new PresentCell().Object) and then list.Items = presents.
/// </summary>
public sealed class ListBox<TItem> : Component, ICompound
{
    readonly RecyclingList<TItem> list;

    public ListBox(RectTransform place, Vector2 cellSize, Func<SceneObject> newCell, int columns = 1, Vector2? gap = null)
    {
        var content = Place.Sized(100, 100).WithPivot(0, 1);
        Area = new ScrollArea { Content = content };
        list = new RecyclingList<TItem> { Area = Area, NewCell = newCell, CellSize = cellSize, Columns = columns, Gap = gap ?? new(14) };
        _ = new SceneObject("List", place)
        {
            this, new SceneObject("View", Place.Fill()) { Area, list, new ClipBox(), new SoftEnds(), new TouchArea(), new SceneObject("Content", content) }, new ScrollBar(Area, -16),
        };
    }

    public ScrollArea Area { get; }
    public int Columns { get => list.Columns; set => list.Columns = value; }

    public IReadOnlyList<TItem> Items
    {
        get => list.Items;
        set
        {
            Center();
            list.Items = value;
        }
    }

    /// <summary>Room above and below the cells within the scrolling content.</summary>
    public float Margin { get; init; } = 12;

    public void JumpTo(int index) => list.JumpTo(index);

    protected override void OnEnable() => Center();

    /// <summary>What is left of the width lies on both sides.</summary>
    void Center()
    {
        var width = Area.View.Size.X;
        Area.Content!.SetSize(0, width);
        var left = Math.Max(0, (width - list.Columns * (list.CellSize.X + list.Gap.X) + list.Gap.X) / 2);
        list.Padding = new(left, Margin, left, Margin);
    }
}

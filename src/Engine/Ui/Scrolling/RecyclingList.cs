using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Layout;
using R3;
using System.Numerics;

namespace Hidamari.Engine.Ui.Scrolling;

/// <summary>A cell of a long list; it shows one item after another.</summary>
public interface IListCell<in TItem>
{
    void UpdateContent(TItem item, int index);
}

/// <summary>
/// Shows any number of items with the few cells that fit the view, in one or more columns. Takes items at any time, also before the
/// list was ever seen.
/// </summary>
public sealed class RecyclingList<TItem> : Component
{
    readonly Dictionary<int, SceneObject> shown = [];
    readonly Stack<SceneObject> spare = new();
    readonly List<int> gone = [];
    IReadOnlyList<TItem> items = [];
    IDisposable? following;

    /// <summary>Moves the cells, which lie in its content.</summary>
    public ScrollArea? Area { get; set; }

    /// <summary>Makes a cell: an object with an <see cref="IListCell{TItem}"/>.</summary>
    public Func<SceneObject>? NewCell { get; set; }

    public Vector2 CellSize { get; set; } = new(960, 160);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }

    public IReadOnlyList<TItem> Items
    {
        get => items;
        set
        {
            items = value;
            Refresh();
        }
    }

    float RowHeight => CellSize.Y + Gap.Y;
    int Rows => (items.Count + Columns - 1) / Columns;

    /// <summary>Shows everything anew, for items that changed within.</summary>
    public void Refresh()
    {
        foreach (var cell in shown.Values) Rest(cell);
        shown.Clear();
        Resize();
        Fill();
    }

    /// <summary>Brings an item to the top of the view, as far as the list reaches.</summary>
    public void JumpTo(int index)
    {
        if (Area == null) return;
        Area.Stop();
        Area.Offset = new(0, Math.Clamp(index / Columns * RowHeight, 0, Area.Room.Y));
        Fill();
    }

    protected override void OnEnable()
    {
        following = Area?.Moved.Subscribe(this, static (_, list) => list.Fill());
        Resize();
        Fill();
    }

    protected override void OnDisable() => following?.Dispose();

    void Resize()
    {
        if (Area?.Content is not { } content) return;
        content.SetSize(1, Padding.Y + Padding.W + Math.Max(0, Rows * RowHeight - Gap.Y));
        Area.Offset = Vector2.Min(Area.Offset, Area.Room);
    }

    void Fill()
    {
        if (Area?.Content is not { } content || NewCell == null || Columns < 1) return;
        var top = Area.Offset.Y - Padding.W;
        var first = Math.Max(0, (int)MathF.Floor(top / RowHeight)) * Columns;
        var last = Math.Min(items.Count, ((int)MathF.Ceiling((top + Area.View.Size.Y) / RowHeight) + 1) * Columns);

        gone.Clear();
        foreach (var index in shown.Keys)
            if (index < first || index >= last) gone.Add(index);
        foreach (var index in gone)
        {
            Rest(shown[index]);
            shown.Remove(index);
        }
        for (var index = first; index < last; index++)
            if (!shown.ContainsKey(index)) shown[index] = Show(index, content);
    }

    SceneObject Show(int index, RectTransform content)
    {
        if (!spare.TryPop(out var cell))
        {
            cell = NewCell!();
            content.Object.Add(cell);
        }
        var place = (RectTransform)cell.Transform;
        LayoutPlacing.Put(place, 0, Padding.X + index % Columns * (CellSize.X + Gap.X), CellSize.X);
        LayoutPlacing.Put(place, 1, Padding.W + index / Columns * RowHeight, CellSize.Y);
        cell.Active = true;
        cell.Get<IListCell<TItem>>()!.UpdateContent(items[index], index);
        return cell;
    }

    void Rest(SceneObject cell)
    {
        cell.Active = false;
        spare.Push(cell);
    }
}

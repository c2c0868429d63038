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
/// Shows any number of items with the few cells that fit the view, in one or more columns, or in rows that run across. Takes items at
/// any time, also before the list was ever seen.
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

    /// <summary>It runs from left to right, and its columns are rows.</summary>
    public bool IsAcross { get; set; }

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

    int Way => IsAcross ? 0 : 1;
    Vector2 Step => CellSize + Gap;
    Vector2 Start => new(Padding.X, Padding.W);
    Vector2 End => new(Padding.Z, Padding.Y);
    int Rows => (items.Count + Columns - 1) / Columns;

    /// <summary>Shows everything anew, for items that changed within.</summary>
    public void Refresh()
    {
        foreach (var cell in shown.Values) Rest(cell);
        shown.Clear();
        Resize();
        Fill();
    }

    /// <summary>The cell that shows an item now, if it is in view.</summary>
    public SceneObject? CellOf(int index) => shown.GetValueOrDefault(index);

    /// <summary>Brings an item to the top of the view, as far as the list reaches.</summary>
    public void JumpTo(int index)
    {
        if (Area == null) return;
        Area.Stop();
        Area.Offset = Vector2.Clamp(new(index / Columns * Step[Way]), Vector2.Zero, Area.Room);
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
        content.SetSize(Way, Start[Way] + End[Way] + Math.Max(0, Rows * Step[Way] - Gap[Way]));
        Area.Offset = Vector2.Min(Area.Offset, Area.Room);
    }

    void Fill()
    {
        if (Area?.Content is not { } content || NewCell == null || Columns < 1) return;
        var from = Area.Offset[Way] - Start[Way];
        var first = Math.Max(0, (int)MathF.Floor(from / Step[Way])) * Columns;
        var last = Math.Min(items.Count, ((int)MathF.Ceiling((from + Area.View.Size[Way]) / Step[Way]) + 1) * Columns);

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
        LayoutPlacing.Put(place, Way, Start[Way] + index / Columns * Step[Way], CellSize[Way]);
        LayoutPlacing.Put(place, 1 - Way, Start[1 - Way] + index % Columns * Step[1 - Way], CellSize[1 - Way]);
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

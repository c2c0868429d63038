using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Select;

/// <summary>All postures or all brushes, of which one is chosen. A brush may be one that the player has yet to buy.</summary>
public sealed class BrushingChoices
{
    /// <param name="wasLast">Tells what was chosen last time. That may be gone since.</param>
    public BrushingChoices(IReadOnlyList<BrushingSelectItemModel> items, Func<BrushingSelectItemModel, bool> wasLast)
    {
        Items = items;
        foreach (var item in items) item.OnTap = () => Select(item);
        var usable = items.Where(item => item.State.Value == BrushingSelectItemState.Select).ToList();
        Selected = new(usable.FirstOrDefault(wasLast) ?? usable[0]);
        Selected.Value.IsSelected.Value = true;
    }

    public IReadOnlyList<BrushingSelectItemModel> Items { get; }
    public ReactiveProperty<BrushingSelectItemModel> Selected { get; }

    void Select(BrushingSelectItemModel item)
    {
        if (item.State.Value == BrushingSelectItemState.NotReleased) return;
        Selected.Value.IsSelected.Value = false;
        item.IsSelected.Value = true;
        Selected.Value = item;
    }
}

/*
 * Draws one cell of the list from a BrushingSelectItemModel. UpdateContent binds the cell to an
 * item and Show redraws it whenever the item's state or selection changes.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Select;

/// <summary>One posture or brush of the list. A posture that the cat does not take yet shows a lock with the level that opens it.</summary>
public sealed class BrushingSelectItemView : Component, IListCell<BrushingSelectItemModel>
{
    public required ItemIconView ItemIconView { get; init; }
    public required SceneObject Unreleased { get; init; }
    public required Label ReleaseLevelText { get; init; }

    readonly SerialDisposable subscriptions = new();

    protected override void OnDestroy() => subscriptions.Dispose();

    public void UpdateContent(BrushingSelectItemModel item, int index)
    {
        ItemIconView.Initialize(item.Icon);
        ReleaseLevelText.Text = $"Lv {item.Posture?.RequiredFriendshipLv}";
        // Assigning to the SerialDisposable ends the previous subscription, so a cell that gets
        // another item no longer reacts to the old one.
        subscriptions.Disposable = item.State.CombineLatest(item.IsSelected, (state, isSelected) => (state, isSelected)).Subscribe(now => Show(now.state, now.isSelected));
    }

    void Show(BrushingSelectItemState state, bool isSelected)
    {
        ItemIconView.Object.Active = state != BrushingSelectItemState.NotReleased;
        Unreleased.Active = state == BrushingSelectItemState.NotReleased;
        // A brush still to be bought stays grey even when selected; only its "not possessed" text
        // gives way to the selection.
        ItemIconView.EnableGrayOut(state != BrushingSelectItemState.Select);
        ItemIconView.EnableGrayText(state == BrushingSelectItemState.NotPurchased && !isSelected, SceneText.Brushing.NotPossessed.ToText());
        ItemIconView.EnableSelect(isSelected);
    }
}

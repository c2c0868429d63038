using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Listing;

public sealed class DecorationListCellView : Component, IListCell<DecorationListCellPresenter>
{
    public required DecorationItemIconView DecorationItemIcon { get; init; }

    /// <summary>Below the icon, where it hides nothing of the picture.</summary>
    public required Label EffectValueText { get; init; }

    public void UpdateContent(DecorationListCellPresenter item, int index)
    {
        DecorationItemIcon.Initialize(item.DecorationIconPresenter);
        EffectValueText.Text = item.IsOwned ? AmountText.Of($"+{item.EffectValue}") : "";
        DecorationItemIcon.EnableSelect(item.IsDecoDeck);
    }
}

/*
 * Fills one cell of the decoration list from its presenter by handing everything on to the item
 * icon.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Domain.Decorations;
using Hidamari.Game.Ui.Icons;

namespace Hidamari.Game.Restaurant.Decorating.Listing;

public sealed class DecorationListCellView : Component, IListCell<DecorationListCellPresenter>
{
    public required DecorationItemIconView DecorationItemIcon { get; init; }

    public void UpdateContent(DecorationListCellPresenter item, int index)
    {
        DecorationItemIcon.Initialize(item.DecorationIconPresenter);
        // Only an owned decoration gets the effect value as its sort type; for others the icon
        // stays as Initialize left it.
        if (item.IsOwned) DecorationItemIcon.SetSortType(DecorationSortType.EffectValue);
        DecorationItemIcon.EnableSelect(item.IsDecoDeck);
    }
}

/*
 * Fills the item icon screen once its presenter has prepared. Two icons are already in the scene
 * and only receive their presenter; for the rest, the view makes a new SampleItemIcon for each
 * presenter, adds it to the grid and initializes it.
 */
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Samples.ItemIcons;

public sealed class ItemIconSampleView : Component, ISceneView
{
    public required DecorationItemIconView DecorationItemIconView { get; init; }
    public required CompositeItemView CompositeItemView { get; init; }
    public required Func<SampleItemIcon> ItemIconTemplate { get; init; }
    public required SceneObject ItemIconRoot { get; init; }

    /// <summary>
    /// Set by Constructor, which must run before PrepareAsync.
    /// </summary>
    ItemIconSamplePresenter presenter = null!;

    void Constructor(ItemIconSamplePresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        DecorationItemIconView.Initialize(presenter.DecorationItemIconPresenter);
        CompositeItemView.Initialize(presenter.CompositeItemPresenter);
        foreach (var item in presenter.CompositeItemPresenters)
        {
            var icon = ItemIconTemplate();
            ItemIconRoot.Add(icon);
            icon.Initialize(item);
        }
    }
}

/// <summary>Any item, on a place of its own.</summary>
public sealed class SampleItemIcon : Component, ICompound
{
    readonly CompositeItemView compositeItemView = new(Place.Center(ItemIconView.Side, ItemIconView.Side), new(new()));

    /// <summary>
    /// Puts this component and the icon it wraps into one object of the icon's size, so a new
    /// instance comes complete.
    /// </summary>
    public SampleItemIcon() => _ = new SceneObject("ItemIcon", Place.Sized(ItemIconView.Side, ItemIconView.Side)) { this, compositeItemView };

    public void Initialize(CompositeItemPresenter presenter) => compositeItemView.Initialize(presenter);
}

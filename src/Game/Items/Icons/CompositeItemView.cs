/*
 * Holds up to three icon views, one for each kind of item, and shows the one for which the
 * presenter has a sub-presenter. Initialize builds a view when its kind first turns up and keeps
 * it for later items, so that a list can reuse the whole. The setters pass on to whichever views
 * exist by then.
 */
namespace Hidamari.Game.Items.Icons;

/// <summary>Shows any item with the icon that suits its kind.</summary>
public sealed class CompositeItemView : Component, ICompound
{
    readonly DecorationItemIconOption option;
    ItemIconView? item;
    DecorationItemIconView? decoration;
    CostumeItemIconView? costume;

    /// <param name="option">For all kinds; what only decorations have is left out by the others.</param>
    public CompositeItemView(RectTransform place, DecorationItemIconOption option)
    {
        this.option = option;
        _ = new SceneObject("AnyItem", place) { this };
    }

    public RectTransform RectTransform => (RectTransform)Transform;

    public void Initialize(CompositeItemPresenter presenter)
    {
        // All are hidden first, since the view of the previous item may be of another kind and
        // would otherwise stay visible beside the new one.
        foreach (var kind in Object.Children) kind.Active = false;
        if (presenter.ItemPresenter != null)
        {
            item ??= Add(new ItemIconView(Place.Center(0, 0), option.ItemIconOption));
            item.Initialize(presenter.ItemPresenter);
            // A plain item view does not know the place around it, so it is fitted from here; the
            // other two fit themselves when they take their option.
            item.FitInto(RectTransform, option.ItemIconOption.IconSize);
            item.Object.Active = true;
        }
        else if (presenter.DecoPresenter != null)
        {
            decoration ??= Add(new DecorationItemIconView(Place.Fill(), option));
            decoration.Initialize(presenter.DecoPresenter);
            decoration.Object.Active = true;
        }
        else if (presenter.CostumePresenter != null)
        {
            costume ??= Add(new CostumeItemIconView(Place.Fill(), option.ItemIconOption));
            costume.Initialize(presenter.CostumePresenter);
            costume.Object.Active = true;
        }
    }

    T Add<T>(T kind) where T : Component
    {
        Object.Add(kind.Object);
        return kind;
    }

    /// <summary>
    /// Lasts until the next Initialize, which goes back to the size in the option.
    /// </summary>
    public void SetIconSize(ItemIconSize size)
    {
        item?.FitInto(RectTransform, size);
        decoration?.SetIconSize(size);
        costume?.SetIconSize(size);
    }

    public void EnableQtyText(bool isEnable)
    {
        // Costumes are left out because they show no quantity.
        item?.EnableQtyText(isEnable);
        decoration?.EnableQtyText(isEnable);
    }

    public void EnableGrayOut(bool isEnable)
    {
        item?.EnableGrayOut(isEnable);
        decoration?.EnableGrayOut(isEnable);
        costume?.EnableGrayOut(isEnable);
    }

    public void EnableGrayText(bool isEnable, string text)
    {
        item?.EnableGrayText(isEnable, text);
        decoration?.EnableGrayText(isEnable, text);
        costume?.EnableGrayText(isEnable, text);
    }
}

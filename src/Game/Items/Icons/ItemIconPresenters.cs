/*
 * Stands between the icon models and views: taps go down to the model, and the loaded picture
 * comes up through IconSprite. The presenters for decorations and costumes add their domain object
 * and leave the rest to an inner ItemIconPresenter. Prepare has to be called for a picture to
 * appear, as the item views only subscribe.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Items.Icons;

public sealed class ItemIconPresenter(ItemIconModel model, IAssetManager assetManager)
{
    /// <summary>
    /// Gives a new subscriber its current value and then each change, so a view may be initialized
    /// before or after the picture arrives.
    /// </summary>
    readonly ReactiveProperty<Sprite?> iconSprite = new();

    public IItem Item => model.Item;

    /// <summary>None until it is loaded.</summary>
    public ReadOnlyReactiveProperty<Sprite?> IconSprite => iconSprite;

    /// <summary>Queues the picture; it comes with the screen's other content.</summary>
    /// <param name="overrideAssetPath">In place of the item's own picture.</param>
    public void Prepare(string overrideAssetPath = "") => assetManager.LoadPicture(
        overrideAssetPath.Length > 0 ? overrideAssetPath : AssetPath.Item.GetIconPath(Item.ItemType, Item.ItemId), sprite => iconSprite.Value = sprite);

    public void OnClickButton() => model.OnClickButton();
    public void OnLongTapButton() => model.OnLongTapButton();
}

public sealed class DecorationItemIconPresenter(DecorationItemIconModel model, IAssetManager assetManager)
{
    public Decoration Decoration => model.Decoration;
    /// <summary>
    /// Built on the decoration model's inner ItemIconModel, so taps come back to the decoration's
    /// own actions.
    /// </summary>
    public ItemIconPresenter ItemIconPresenter { get; } = new(model.ItemIconModel, assetManager);

    public void Prepare() => ItemIconPresenter.Prepare();
}

public sealed class CostumeItemIconPresenter(CostumeItemIconModel model, IAssetManager assetManager)
{
    public Costume Costume => model.Costume;
    public ItemIconPresenter ItemIconPresenter { get; } = new(model.ItemIconModel, assetManager);

    public void Prepare() => ItemIconPresenter.Prepare();
}

/// <summary>Has the one presenter that the item's icon needs.</summary>
public sealed class CompositeItemPresenter(CompositeItemModel model, IAssetManager assetManager)
{
    /// <summary>
    /// Mirrors the model: a sub-presenter exists just where its model does, and CompositeItemView
    /// picks its view by which one is not null.
    /// </summary>
    public ItemIconPresenter? ItemPresenter { get; } = model.Item is { } item ? new(item, assetManager) : null;
    public DecorationItemIconPresenter? DecoPresenter { get; } = model.Decoration is { } decoration ? new(decoration, assetManager) : null;
    public CostumeItemIconPresenter? CostumePresenter { get; } = model.Costume is { } costume ? new(costume, assetManager) : null;

    public void Prepare()
    {
        // A voice names its own picture, which goes before the path made from type and id.
        ItemPresenter?.Prepare(model.Voice?.IconImagePath ?? "");
        DecoPresenter?.Prepare();
        CostumePresenter?.Prepare();
    }
}

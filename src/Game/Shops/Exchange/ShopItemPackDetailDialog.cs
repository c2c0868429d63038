/*
 * Shows what an offer of several things contains: a picture of the pack, icons for the first few
 * things and a text line for each of them. PrepareAsync loads the picture of the pack, prepares
 * the icons, waits for their pictures and only then builds the icon views and fills the sheet. The
 * result carries no data; closing merely completes it, so that whoever awaits the dialog can go
 * on.
 */
using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>Tells what is inside an offer of several things.</summary>
public sealed class ShopItemPackDetailDialog : DialogBase
{
    public sealed record Input(ShopItem ShopItem) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class ShopItemPackDetailDialogModel(ShopItemPackDetailDialog.Input input, IDialogManager dialogManager) : DialogModelBase
{
    public ShopItem ShopItem => input.ShopItem;

    /// <summary>
    /// Lazy: each walk through it makes new models, so walk it once and keep what comes of it.
    /// </summary>
    public IEnumerable<CompositeItemModel> Items => ShopItem.InnerItems.Select(item => new CompositeItemModel(item, dialogManager));

    /// <summary>One line for each thing. Nobody needs a costume more than once.</summary>
    public string Description => string.Concat(ShopItem.InnerItems.Select(item => (item.ItemType == ItemType.Costume
        ? SceneText.ShopItemPackDetailDialog.ItemPackDetailsWithoutValueFormat.ToText(item.Name)
        : SceneText.ShopItemPackDetailDialog.ItemPackDetailsFormat.ToText(item.Name, item.Qty.ToString("0.##", CultureInfo.InvariantCulture))) + "\n"));

    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new ShopItemPackDetailDialog.Output());
}

public sealed class ShopItemPackDetailDialogView : DetailDialogView
{
    /// <summary>As many as find room beside the picture of the whole; the text has them all.</summary>
    const int MostIcons = 4;

    const float IconSize = 116;

    public required Image ItemIcon { get; init; }

    /// <summary>Pictures of what is inside.</summary>
    public required SceneObject Contents { get; init; }

    ShopItemPackDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    /// <summary>
    /// Must be called before PrepareAsync, as both fields are null until then.
    /// </summary>
    void Constructor(ShopItemPackDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        ItemIcon.Sprite = await assetManager.LoadPictureNowAsync(ShopItemPresenter.PackPath(model.ShopItem));
        // An array, because the presenters prepared before the wait must be the same ones that the
        // views get after it; a lazy sequence would make new, unprepared ones on the second walk.
        // Of six things the first four get an icon.
        CompositeItemPresenter[] items = [.. model.Items.Take(MostIcons).Select(item => new CompositeItemPresenter(item, assetManager))];
        // All are prepared before the one wait below, so that it covers the pictures of them all.
        foreach (var item in items) item.Prepare();
        await assetManager.WaitAsync();
        foreach (var item in items)
        {
            // The with expression makes a copy, so the shared Plain option keeps its own quantity
            // setting.
            var icon = new CompositeItemView(Place.Sized(IconSize, IconSize), new(ItemIconOption.Plain with { EnableQuantity = true }));
            Contents.Add(icon);
            icon.Initialize(item);
        }
        Sheet.Show(model.ShopItem.Name, model.Description);
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class ShopItemPackDetailDialogLayout : DialogLayout<ShopItemPackDetailDialog, ShopItemPackDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var icon = new Image { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        var frame = new SceneObject("Icon", Place.Center(240, 240)) { new Skin(Sprites.Frame(0)), new SceneObject("Picture", Place.Fill(14, 14, 14, 14)) { icon } };
        // Left empty here, since the number of icons is known only when the view is prepared.
        var contents = new SceneObject("Contents", Place.Sized(0, 120)) { new Row { Gap = 16, Align = new(0, .5f), KeepSizes = true } };
        var sheet = new DetailSheet(SceneText.ShopItemPackDetailDialog.Title, frame, room: 200) { contents };
        sheet.Guest = DinerCat.Latte;
        // The view gets the very object that the sheet holds, so icons added to Contents later
        // appear in the sheet.
        return (new ShopItemPackDetailDialogView { ItemIcon = icon, Contents = contents, Sheet = sheet }, sheet.Object);
    }
}

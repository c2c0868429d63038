/*
 * Fills the dialog that explains an item, with optional rows for quantity and expiration. The
 * layout builds both rows in every case; PrepareAsync decides through their texts which of them
 * remain visible. It relies on Constructor having set model and asset manager, and waits for the
 * icon's pictures before it touches the controls.
 */
using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

public sealed class ItemDetailDialogView : DetailDialogView
{
    public required ItemIconView ItemIconView { get; init; }
    public required DetailFact Quantity { get; init; }
    public required DetailFact Expiration { get; init; }

    ItemDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(ItemDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var icon = new ItemIconPresenter(model.ItemIconModel, assetManager);
        // The path is empty for everything but a voice, which brings its own picture.
        icon.Prepare(model.IconPath);
        await assetManager.WaitAsync();
        ItemIconView.Initialize(icon);
        // An empty text switches the whole row off, caption included. A quantity of 0 gives "0"
        // and keeps the row.
        Quantity.Text = model.EnableQuantity ? model.Qty.ToString(CultureInfo.InvariantCulture) : "";
        // The row can vanish even when enabled: the text is also empty for an item without an end,
        // or with one more than a year ahead.
        Expiration.Text = model.EnableExpiration ? model.ExpirationText : "";
        Sheet.Show(model.Name, model.Description);
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class ItemDetailDialogLayout : DialogLayout<ItemDetailDialog, ItemDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // Here the icon only displays the item; tap and long tap are both turned off.
        var icon = new ItemIconView(Place.Center(0, 0), new() { IconSize = ItemIconSize.L, EnableButtonTap = false, EnableButtonLongTap = false });
        DetailFact quantity = new(SceneText.ItemDetailDialog.HaveCount), expiration = new(SceneText.ItemDetailDialog.Expiration);
        var sheet = new DetailSheet(SceneText.ItemDetailDialog.Title, new("Icon", Place.Center(280, 280)) { icon }) { quantity, expiration };
        return (new ItemDetailDialogView { ItemIconView = icon, Quantity = quantity, Expiration = expiration, Sheet = sheet }, sheet.Object);
    }
}

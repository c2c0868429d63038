using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Items.Details;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>Tells what is inside an offer of several things.</summary>
public sealed class ShopItemPackDetailDialog : DialogBase
{
    public sealed record Input(ShopItem ShopItem) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class ShopItemPackDetailDialogModel(ShopItemPackDetailDialog.Input input) : DialogModelBase
{
    public ShopItem ShopItem => input.ShopItem;

    /// <summary>One line for each thing. Nobody needs a costume more than once.</summary>
    public string Description => string.Concat(ShopItem.InnerItems.Select(item => (item.ItemType == ItemType.Costume
        ? SceneText.ShopItemPackDetailDialog.ItemPackDetailsWithoutValueFormat.ToText(item.Name)
        : SceneText.ShopItemPackDetailDialog.ItemPackDetailsFormat.ToText(item.Name, item.Qty.ToString("0.##", CultureInfo.InvariantCulture))) + "\n"));

    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new ShopItemPackDetailDialog.Output());
}

public sealed class ShopItemPackDetailDialogView : DetailDialogView
{
    public required Image ItemIcon { get; init; }

    ShopItemPackDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(ShopItemPackDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        ItemIcon.Sprite = await assetManager.LoadPictureNowAsync(ShopItemPresenter.PackPath(model.ShopItem));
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
        var sheet = new DetailSheet(SceneText.ShopItemPackDetailDialog.Title, frame, room: 260);
        return (new ShopItemPackDetailDialogView { ItemIcon = icon, Sheet = sheet }, sheet.Object);
    }
}

using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Text;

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

public sealed class ShopItemPackDetailDialogView : DialogViewBase
{
    public required Image ItemIcon { get; init; }
    public required Label NameText { get; init; }
    public required ScrollText DescriptionText { get; init; }
    public required TextButton CloseButton { get; init; }

    ShopItemPackDetailDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(ShopItemPackDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        ItemIcon.Sprite = await assetManager.LoadPictureNowAsync(ShopItemPresenter.PackPath(model.ShopItem));
        (NameText.Text, DescriptionText.Text) = (model.ShopItem.Name, model.Description);
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnCloseButton()).AddTo(this);
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class ShopItemPackDetailDialogLayout : DialogLayout<ShopItemPackDetailDialog, ShopItemPackDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new ShopItemPackDetailDialogView
        {
            ItemIcon = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true }, NameText = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f }),
            DescriptionText = new(Place.Fill(80, 400, 80, 200), TextLook.Text(38)),
            CloseButton = new(SceneText.Common.CloseButton, ButtonLook.Paper, Place.Bottom(0, 116, 480, 108)) { Sound = AppButton.SeType.Cancel },
        };
        return (view, new DialogFrame(980, 860, SceneText.ShopItemPackDetailDialog.Title)
        {
            new SceneObject("Icon", Place.TopLeft(210, 230, 240, 240)) { new Skin(Sprites.Frame(0)), new SceneObject("Picture", Place.Fill(14, 14, 14, 14)) { view.ItemIcon } },
            new SceneObject("Name", Place.TopLeft(650, 230, 560, 160)) { view.NameText }, view.DescriptionText, view.CloseButton,
        }.Object);
    }
}

/*
 * Fills and runs the window in which the player chooses how often to take an offer. PrepareAsync
 * requests the pictures, waits for them together and then fills in texts, cost rows and controls.
 * From there on the model's ExchangeCount is the one source of the number: buttons and slider only
 * ask for a change, the model keeps it in range, and a subscription writes the accepted number
 * back to the controls. Constructor must run before PrepareAsync, since both fields are null until
 * then.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;
using System.Globalization;

namespace Hidamari.Game.Shops.Exchange;

public sealed class ShopExchangeDialogView : DialogViewBase
{
    public required CompositeItemView ItemView { get; init; }
    public required Image ItemPackIcon { get; init; }
    public required Label ItemNameText { get; init; }
    public required Label UserQuantityText { get; init; }
    public required Label ExchangeCountText { get; init; }
    public required ValueSlider Slider { get; init; }
    public required TextButton MaxButton { get; init; }
    public required RoundButton Less { get; init; }
    public required RoundButton More { get; init; }

    /// <summary>The ground below the number and its slider.</summary>
    public required SceneObject Count { get; init; }
    public required SceneObject Costs { get; init; }
    public required SceneObject Notice { get; init; }
    public required TextButton ExchangeButton { get; init; }

    /// <summary>The paper.</summary>
    public RectTransform Window { get; set; } = null!;

    ShopExchangeDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(ShopExchangeDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var offer = model.TargetShopItem;
        // Filled by the callback while pictures load, so it is read only after the wait.
        Sprite? price = null;
        assetManager.LoadPicture(ShopItemPresenter.PricePath(offer, offer.ConsumeType), sprite => price = sprite);
        // A mixed price has a model for free gems inside the one for paid gems and gives two rows,
        // free first; OfType drops the null that other prices have there.
        CostLine[] costs = [.. new[] { model.ConsumeCostModel.SubConsumeCostModel, model.ConsumeCostModel }.OfType<ShopConsumeCostModel>().Select(cost => new CostLine(cost, offer.ConsumeItemName))];
        // Asks by the row's own type, because the offer's MixedCurrency stands for both rows.
        foreach (var cost in costs) assetManager.LoadPicture(ShopItemPresenter.PricePath(offer, cost.ConsumeType), sprite => cost.Currency.Sprite = sprite);
        if (offer.IsItemPack) assetManager.LoadPicture(ShopItemPresenter.PackPath(offer), sprite => ItemPackIcon.Sprite = sprite);
        // Null for a pack, and that null later decides which of the two pictures is shown.
        var item = model.TargetShopItemModel.CompositeItemModel is { } single ? new CompositeItemPresenter(single, assetManager) : null;
        item?.Prepare();
        await assetManager.WaitAsync();

        if (item != null) ItemView.Initialize(item);
        // The parent carries the frame around the picture, so switching it off hides both.
        ItemPackIcon.Object.Parent!.Active = item == null;
        ItemNameText.Text = offer.Name;
        // UserQuantity is a plain 0 for a pack, which would read as owning none, so a fixed text
        // takes its place.
        UserQuantityText.Text = SceneText.ShopExchangeDialog.QuantityFormat.ToText(offer.IsItemPack
            ? SceneText.ShopExchangeDialog.QuantityDisable.ToText() : Amount(model.TargetShopItemModel.UserQuantity));
        ExchangeButton.Picture = price;
        foreach (var cost in costs) Costs.Add(cost);
        Notice.Active = offer.ConsumeType == ShopConsumeType.MixedCurrency;
        Notice.SiblingIndex = Costs.Children.Count - 1;
        // Must come before Arrange, which picks a height by whether the slider is active.
        PrepareCount();
        Arrange(costs.Length);
    }

    /// <summary>The paper is as high as what it has to tell.</summary>
    void Arrange(int costs)
    {
        // With a slider and a mixed price the costs take 2 * 84 + 54 = 222, and the paper 336 +
        // 268 + 24 + 222 + 24 + 206 = 1080, the height the layout starts with.
        const float top = 336, line = 84, gap = 24, button = 206;
        var count = (RectTransform)Count.Transform;
        var room = (RectTransform)Costs.Transform;
        (count.Height, room.Height) = (Slider.Object.Active ? 268 : 188, costs * line + (Notice.Active ? 54 : 0));
        // The position is that of the centre, so half the height is added to the distance from the
        // top: 336 + 134 = 470.
        count.AnchoredPosition = new(0, -top - count.Height / 2);
        room.AnchoredPosition = new(0, -top - count.Height - gap - room.Height / 2);
        Window.Height = top + count.Height + gap + room.Height + gap + button;
    }

    void PrepareCount()
    {
        // With a maximum of 1 there is nothing to choose: slider and Max button go away, while the
        // step buttons are only disabled.
        Slider.Object.Active = MaxButton.Object.Active = Less.IsEnable = More.IsEnable = model.MaxExchangeCount > 1;
        Slider.SetRange(1, model.MaxExchangeCount);
        Slider.Changed.Subscribe(model.OnChangeSlider).AddTo(this);
        // Also runs at once with the current count, which gives the controls their first texts.
        model.ExchangeCount.Subscribe(count =>
        {
            ExchangeCountText.Text = Amount(count);
            // Should the slider report this as a change, OnChangeSlider ignores a value equal to
            // the count, so the two don't chase each other.
            Slider.Value = count;
            ExchangeButton.Text = ButtonFormat(model.TargetShopItem.ConsumeType).ToText(PriceName, Amount(model.TotalCost));
            ExchangeButton.IsEnable = model.CanExchange;
        }).AddTo(this);
    }

    /// <summary>
    /// Needs no check of its own, as the model clamps the sum: -1 at a count of 1 stays at 1.
    /// </summary>
    public void Step(int by) => model.SetExchangeCount(model.ExchangeCount.CurrentValue + by);
    public void OnMaxButton() => model.SetExchangeCount(model.MaxExchangeCount);
    public void OnExchangeButton() => model.OnExchangeButton();
    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();

    string PriceName => model.TargetShopItem.ConsumeType == ShopConsumeType.PaidCurrencyOnly ? SceneText.Shop.ConsumePaidCurrency.ToText() : model.TargetShopItem.ConsumeItemName;

    /// <summary>
    /// Shows two decimals at most and none for whole numbers, so 1234.5 becomes 1,234.5 whatever
    /// the machine's language.
    /// </summary>
    static string Amount(decimal number) => number.ToString("#,0.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// Throws for a type not listed, which would stop the preparation of the dialog; a new kind of
    /// price needs its format here.
    /// </summary>
    static SceneTextId ButtonFormat(ShopConsumeType consumeType) => consumeType switch
    {
        ShopConsumeType.MixedCurrency or ShopConsumeType.FreeCurrencyOnly or ShopConsumeType.PaidCurrencyOnly => SceneText.ShopExchangeDialog.ConsumeGemExchangeButtonFormat,
        ShopConsumeType.Item => SceneText.ShopExchangeDialog.ConsumeItemExchangeButtonFormat,
        ShopConsumeType.GachaPoint => SceneText.ShopExchangeDialog.ConsumeGachaPointExchangeButtonFormat,
        _ => throw new ArgumentOutOfRangeException(nameof(consumeType), consumeType, null),
    };
}

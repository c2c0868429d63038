/*
 * Draws one offer of the shop list as a row that can be refilled. The row holds the controls for a
 * single item and for a pack, and for an offer that can be had and one that can't; UpdateContent
 * switches between them and rewrites every text. It also keeps the presenter, so that a later
 * press reaches the model now on show. Because a row may have shown another offer before, each
 * state is set both ways and not only switched on.
 */
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>An offer in the list. What can't be had any more is grey; what only costs too much can still be looked at.</summary>
public sealed class ShopItemView : Component, ICompound, IListCell<ShopItemPresenter>
{
    public const float Width = 1008, Height = 178;

    readonly CompositeItemView item = new(Frame(), new(new()));
    /// <summary>
    /// Placed with zeros only; ShowPack fits it into packFrame at each update.
    /// </summary>
    readonly ItemIconView pack = new(Place.Center(0, 0, 0, 0), new() { EnableQuantity = false });
    readonly Label name = new("", TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left });
    readonly Label description = new("", TextLook.Text(26, TextLook.SoftInk) with { SmallestSize = 20, LineSpacing = 1.2f });
    readonly Label limit = new("", TextLook.Text(26)), price = new("", TextLook.Title(38) with { Horizontal = HorizontalAlignment.Left });
    readonly Image currency = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Tag paidOnly = new(SceneText.Shop.ConsumePaidCurrency, Sprites.TagMustard, Place.Sized(0, 34));
    /// <summary>
    /// Made in the constructor because its callback is an instance method, which a field
    /// initializer can't refer to.
    /// </summary>
    readonly TextButton exchange;
    readonly Label whyNot = new("", TextLook.Title(28, TextLook.SoftInk));
    readonly SceneObject packFrame, gone;
    /// <summary>
    /// Null until the first UpdateContent; a press before that does nothing.
    /// </summary>
    ShopItemPresenter? presenter;

    public ShopItemView()
    {
        exchange = new(SceneText.Shop.ExchangeButton, ButtonLook.Teal, Place.Right(140, 36, 236, 72), Exchange);
        packFrame = new("Pack", Frame()) { pack };
        // Has the same place as the exchange button, and UpdateContent keeps just one of the two
        // active.
        gone = new("Gone", Place.Right(140, 36, 236, 72)) { whyNot };
        _ = new SceneObject("Offer", Place.Sized(Width, Height))
        {
            this, new Skin(Sprites.RowPlain), item, packFrame,
            new SceneObject("Name", Place.TopLeft(460, 44, 560, 50)) { name }, new SceneObject("Description", Place.TopLeft(460, 98, 560, 58)) { description },
            new SceneObject("Terms", Place.TopLeft(460, 148, 560, 34)) { new Row { Gap = 16, KeepSizes = true }, paidOnly, new SceneObject("Limit", Place.Sized(300, 34)) { limit } },
            new SceneObject("Currency", Place.TopRight(214, 48, 56, 56)) { currency }, new SceneObject("Price", Place.TopRight(104, 50, 160, 52)) { price },
            exchange, gone,
        };
    }

    /// <summary>
    /// Calls the action that the model was created with. Whether the player can pay is not asked
    /// here, so an offer that is too dear still gets through to it.
    /// </summary>
    public void Exchange() => presenter?.Model.Exchange(presenter.Model);

    /// <summary>Tells what is inside, as a tap on the picture does.</summary>
    public void ShowPack() => presenter?.ItemPackIconPresenter?.OnClickButton();

    /// <summary>
    /// Shared by item and packFrame, so that both kinds of picture appear in the same spot.
    /// </summary>
    static RectTransform Frame() => Place.TopLeft(89, 87, 134, 134);

    public void UpdateContent(ShopItemPresenter presenter, int index)
    {
        this.presenter = presenter;
        var (model, offer) = (presenter.Model, presenter.Model.ShopItem);
        // Read once, because each read looks anew at the repository and its clock; the whole row
        // then follows a single answer.
        var canExchange = model.CanExchange;
        (name.Text, description.Text, limit.Text) = (offer.Name, offer.Description, model.IsShowExchangeLimit ? SceneText.Shop.BuyLimitFormat.ToText(model.RemainingExchangeCount) : "");
        (price.Text, currency.Sprite) = (PriceFormat(offer.ConsumeType).ToText(AmountText.Of($"{offer.ConsumeValue}")), presenter.ConsumeItemSprite);
        // Marks the price only where money is all that is lacking: with 30 held against a price of
        // 50 the colour changes, but the button stays. An offer that can't be had keeps plain ink.
        price.Color = canExchange && !model.IsAffordable ? TextLook.Price : TextLook.Ink;
        paidOnly.Object.Active = offer.ConsumeType == ShopConsumeType.PaidCurrencyOnly;
        (exchange.Object.Active, gone.Active) = (canExchange, !canExchange);
        // Written in any case, though seen only while gone is active. A costume already held reads
        // as owned; an offer that is sold out or past its time gets the general text, unless it is
        // owned as well.
        whyNot.Text = (model.IsOwned ? SceneText.Shop.Owned : SceneText.Shop.Unexchangeable).ToText();
        (item.Object.Active, packFrame.Active) = (!offer.IsItemPack, offer.IsItemPack);
        // A pack is known by its icon presenter; without one, the row relies on
        // CompositeItemPresenter being there.
        if (presenter.ItemPackIconPresenter is { } set) ShowPack(set, canExchange);
        else ShowItem(presenter.CompositeItemPresenter!, model, canExchange);
    }

    void ShowPack(ItemIconPresenter set, bool canExchange)
    {
        pack.Initialize(set);
        pack.FitInto((RectTransform)packFrame.Transform, ItemIconSize.Free);
        // Called with false too, which takes the grey of an earlier offer away.
        pack.EnableGrayOut(!canExchange);
    }

    void ShowItem(CompositeItemPresenter single, ShopItemModel model, bool canExchange)
    {
        item.Initialize(single);
        // At most one of the two numbers shows: five pieces have the normal one while they can be
        // had and the grey one after that, and a single piece has neither.
        item.EnableQtyText(model.IsShowQty && canExchange);
        item.EnableGrayOut(!canExchange);
        item.EnableGrayText(model.IsShowQty && !canExchange, SceneText.Common.NumSymbol.ToText(model.ShopItem.DefaultItem.Qty));
    }

    /// <summary>
    /// A type outside this list throws and leaves the row half filled, so a new kind of price needs
    /// its format here first.
    /// </summary>
    static SceneTextId PriceFormat(ShopConsumeType consumeType) => consumeType switch
    {
        ShopConsumeType.MixedCurrency or ShopConsumeType.FreeCurrencyOnly or ShopConsumeType.PaidCurrencyOnly => SceneText.Shop.ConsumeGemUnitFormat,
        ShopConsumeType.Item => SceneText.Shop.ConsumeItemUnitFormat,
        ShopConsumeType.GachaPoint => SceneText.Shop.ConsumeGachaPointUnitFormat,
        _ => throw new ArgumentOutOfRangeException(nameof(consumeType), consumeType, null),
    };
}

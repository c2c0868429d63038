/*
 * Builds the window for choosing how often an offer is taken, and the rows that show its cost.
 * Build makes the view with its controls, places them in a frame and gives the frame's transform
 * back to the view, which later fits the height to the content. Presses go to the view, which
 * passes them to the model. CostLine is the row for one kind of payment: it writes the balance
 * before once and follows the balance after by subscription.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Shops.Exchange;

sealed class ShopExchangeDialogLayout : DialogLayout<ShopExchangeDialog, ShopExchangeDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var pack = new Image { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        // Declared ahead because the lambdas below capture it; they read it only when a button is
        // pressed, and by then it holds the finished view.
        ShopExchangeDialogView view = null!;
        // The places of Count and Costs are provisional: the view's Arrange sets their heights and
        // positions anew once the number of cost rows is known.
        view = new ShopExchangeDialogView
        {
            ItemView = new(Place.TopLeft(162, 198, 204, 204), new(new())), ItemPackIcon = pack,
            ItemNameText = new("", TextLook.Title(44) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.15f }), UserQuantityText = new("", TextLook.Text(29, TextLook.SoftInk)),
            ExchangeCountText = new("", TextLook.Title(112)), Slider = new(Place.Top(-92, 556, 528, 0), 1),
            MaxButton = new(SceneText.ShopExchangeDialog.Max, ButtonLook.Paper, Place.Top(308, 552, 140, 72), () => view.OnMaxButton()),
            Less = new(Sprites.Minus, Place.Top(-304, 430, 112, 112), () => view.Step(-1)),
            More = new(Sprites.Plus, Place.Top(304, 430, 112, 112), () => view.Step(1)),
            Count = new("Count", Place.Top(0, 470, 808, 268)) { new Skin(Sprites.RowPlain) },
            Costs = new("Costs", Place.Top(0, 750, 808, 250)) { new Column { Gap = 10, Align = new(.5f, .5f), KeepSizes = true } },
            Notice = new("Notice", Place.Sized(808, 44)) { new Label(SceneText.ShopExchangeDialog.ConsumeNotice.ToText(), TextLook.Text(27, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) },
            ExchangeButton = new("Exchange", ButtonLook.Coral, Place.Bottom(0, 132, 648, 116), () => view.OnExchangeButton()),
        };
        // Goes in before any cost row exists; the view appends the rows later and then moves the
        // notice behind them.
        view.Costs.Add(view.Notice);
        var frame = new DialogFrame(928, 1080, SceneText.ShopExchangeDialog.Title)
        {
            view.ItemView, new SceneObject("Pack", Place.TopLeft(162, 198, 204, 204)) { new Skin(Sprites.Frame(0)), new SceneObject("Picture", Place.Fill(12, 12, 12, 12)) { pack } },
            new SceneObject("Name", Place.TopLeft(590, 160, 560, 110)) { view.ItemNameText }, new SceneObject("Owned", Place.TopLeft(590, 240, 560, 44)) { view.UserQuantityText },
            view.Count, view.Less, view.More, new SceneObject("Number", Place.Top(0, 426, 440, 130)) { view.ExchangeCountText }, view.Slider, view.MaxButton,
            view.Costs, view.ExchangeButton,
            view.ClosedBy(RoundButton.Close(22, 22)),
        };
        // The keeper's cap needs room above.
        ((RectTransform)frame.Transform).AnchoredPosition = new(0, -130);
        frame.Guest = DinerCat.Latte;
        // Arrange sets the height of the paper through this, so it must be assigned before the
        // view is prepared.
        view.Window = (RectTransform)frame.Transform;
        return (view, frame.Object);
    }
}

/// <summary>What the player has now and what will be left.</summary>
sealed class CostLine : Component, ICompound
{
    readonly Label after = new("", TextLook.Title(44) with { Horizontal = HorizontalAlignment.Right });

    /// <summary>
    /// Not MixedCurrency, even for a mixed price: the cost model turns that into PaidCurrencyOnly
    /// and keeps the free gems in a model of their own.
    /// </summary>
    public ShopConsumeType ConsumeType { get; }
    /// <summary>
    /// Has no sprite until the view has loaded the one for ConsumeType.
    /// </summary>
    public Image Currency { get; } = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };

    public CostLine(ShopConsumeCostModel cost, string itemName)
    {
        ConsumeType = cost.ConsumeType;
        // Free and paid gems are told apart by texts of their own, as a mixed price shows a row
        // for each; other kinds take the name from the offer.
        var name = cost.ConsumeType switch
        {
            ShopConsumeType.FreeCurrencyOnly => SceneText.ShopExchangeDialog.ConsumeFreeCurrency.ToText(),
            ShopConsumeType.PaidCurrencyOnly => SceneText.ShopExchangeDialog.ConsumePaidCurrency.ToText(),
            _ => itemName,
        };
        _ = new SceneObject("Cost", Place.Sized(808, 74))
        {
            this, new SceneObject("Currency", Place.Left(32, 0, 46, 46)) { Currency },
            new SceneObject("Name", Place.Left(220, 0, 300, 60)) { new Label(name, TextLook.Title(30) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Before", Place.Right(348, 0, 200, 60)) { new Label(BalanceText.Of(cost.BeforeQuantity), TextLook.Title(37, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }) },
            new SceneObject("Arrow", Place.Right(212, 0, 30, 40)) { Pictures.Of(Sprites.ChevronRight) }, new SceneObject("After", Place.Right(92, 0, 184, 60)) { after },
        };
        // Runs at once with the current value and again whenever the chosen count changes it. The
        // paid row of a mixed price can fall below zero: 30 free and 20 paid gems against a price
        // of 80 leave 0 free and -30 paid.
        cost.AfterQuantity.Subscribe(left =>
        {
            after.Text = BalanceText.Of(left);
            after.Color = BalanceText.ColorOf(left);
        }).AddTo(this);
    }
}

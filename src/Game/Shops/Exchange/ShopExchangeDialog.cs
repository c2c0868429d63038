using Hidamari.Client.Domain.Shops;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>Asks how many times an offer is taken, and shows what the player will have left.</summary>
public sealed class ShopExchangeDialog : DialogBase
{
    public sealed record Input(ShopItemModel TargetShopItemModel) : IDialogInput<Output>;

    /// <param name="ExchangeCount">0 when the player closed the dialog.</param>
    public sealed record Output(bool DoExchange, int ExchangeCount);
}

public sealed class ShopExchangeDialogModel : DialogModelBase, IDisposable
{
    readonly ReactiveProperty<int> exchangeCount = new();

    public ShopExchangeDialogModel(ShopExchangeDialog.Input input, IShopRepository repository)
    {
        TargetShopItemModel = input.TargetShopItemModel;
        ConsumeCostModel = new(TargetShopItem.ConsumeType, TargetShopItem.ConsumeTargetId, repository);
        var remaining = TargetShopItemModel.RemainingExchangeCount;
        var affordable = TargetShopItem.ConsumeValue < 1 ? remaining : ConsumeCostModel.BeforeCountSum / TargetShopItem.ConsumeValue;
        // What can be had only so often shows how often that is, also to those who can't pay for all of it.
        MaxExchangeCount = TargetShopItem.MaxBuyLimit > 0 ? remaining : (int)Math.Max(1, Math.Min(affordable, remaining));
        SetExchangeCount(1);
    }

    public ShopItemModel TargetShopItemModel { get; }
    public ShopItem TargetShopItem => TargetShopItemModel.ShopItem;
    public ShopConsumeCostModel ConsumeCostModel { get; }
    public int MaxExchangeCount { get; }
    public ReadOnlyReactiveProperty<int> ExchangeCount => exchangeCount;
    public decimal TotalCost => (decimal)exchangeCount.Value * TargetShopItem.ConsumeValue;
    public bool CanExchange => ConsumeCostModel.BeforeCountSum >= TotalCost;

    public void SetExchangeCount(int count)
    {
        var chosen = Math.Max(1, Math.Min(count, MaxExchangeCount));
        ConsumeCostModel.UpdateConsumeValue((decimal)chosen * TargetShopItem.ConsumeValue);
        exchangeCount.Value = chosen;
    }

    /// <summary>A slider can't name every large number, so what it only echoes changes nothing.</summary>
    public void OnChangeSlider(float value)
    {
        if (value != exchangeCount.Value) SetExchangeCount((int)value);
    }

    public void OnExchangeButton() => ResultCompletionSource.TrySetResult(new ShopExchangeDialog.Output(true, exchangeCount.Value));
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new ShopExchangeDialog.Output(false, 0));

    public void Dispose()
    {
        exchangeCount.Dispose();
        ConsumeCostModel.Dispose();
    }
}

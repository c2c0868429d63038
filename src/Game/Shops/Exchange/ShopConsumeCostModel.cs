namespace Hidamari.Game.Shops.Exchange;

/// <summary>What the player has of the kind that a price asks for, before and after he has paid.</summary>
public sealed class ShopConsumeCostModel : IDisposable
{
    readonly ReactiveProperty<decimal> afterQuantity = new();
    readonly bool allowMinusValue;

    public ShopConsumeCostModel(ShopConsumeType consumeType, int consumeTargetId, IShopRepository repository) : this(consumeType, consumeTargetId, repository, allowMinusValue: true)
    {
        if (consumeType != ShopConsumeType.MixedCurrency) return;
        SubConsumeCostModel = new(ShopConsumeType.FreeCurrencyOnly, consumeTargetId, repository, allowMinusValue: false);
    }

    ShopConsumeCostModel(ShopConsumeType consumeType, int consumeTargetId, IShopRepository repository, bool allowMinusValue)
    {
        this.allowMinusValue = allowMinusValue;
        ConsumeType = consumeType == ShopConsumeType.MixedCurrency ? ShopConsumeType.PaidCurrencyOnly : consumeType;
        BeforeQuantity = repository.GetUserConsumeItemQuantity(ConsumeType, consumeTargetId);
    }

    public ShopConsumeType ConsumeType { get; }

    /// <summary>The free gems of a price that takes any: they go first, and what is missing then shows as a debt of the others.</summary>
    public ShopConsumeCostModel? SubConsumeCostModel { get; }

    public decimal BeforeQuantity { get; }
    public decimal BeforeCountSum => BeforeQuantity + (SubConsumeCostModel?.BeforeQuantity ?? 0);
    public ReadOnlyReactiveProperty<decimal> AfterQuantity => afterQuantity;

    public void UpdateConsumeValue(decimal price)
    {
        SubConsumeCostModel?.UpdateConsumeValue(price);
        var after = BeforeQuantity - Math.Max(0, price - (SubConsumeCostModel?.BeforeQuantity ?? 0));
        afterQuantity.Value = allowMinusValue ? after : Math.Max(0, after);
    }

    public void Dispose()
    {
        SubConsumeCostModel?.Dispose();
        afterQuantity.Dispose();
    }
}

using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>An offer as the player finds it now. Every rule looks anew at what he holds and at the clock.</summary>
public sealed class ShopItemModel
{
    readonly IShopRepository repository;

    public ShopItemModel(ShopItem shopItem, IDialogManager dialogManager, IShopRepository repository, Action<ShopItemModel> exchange)
    {
        (ShopItem, this.repository, Exchange) = (shopItem, repository, exchange);
        if (shopItem.IsItemPack) ItemPackIconModel = new(shopItem.DefaultItem, dialogManager, _ => ShowPack(), _ => ShowPack());
        else CompositeItemModel = new(shopItem.DefaultItem, dialogManager);

        void ShowPack() => dialogManager.ShowAsync(new ShopItemPackDetailDialog.Input(shopItem)).Forget();
    }

    public ShopItem ShopItem { get; }

    /// <summary>For a single thing.</summary>
    public CompositeItemModel? CompositeItemModel { get; }

    /// <summary>For several things in one. It tells what is inside.</summary>
    public ItemIconModel? ItemPackIconModel { get; }

    public Action<ShopItemModel> Exchange { get; }

    public int RemainingStock => (HasBuyLimit ? ShopItem.MaxBuyLimit : int.MaxValue) - repository.GetAlreadyExchangeCount(ShopItem.Id);
    public bool HasStock => !HasBuyLimit || RemainingStock > 0;
    public bool CanDisplay => HasStock || !ShopItem.HideSoldOut;
    public decimal UserQuantity => ShopItem.IsItemPack ? 0 : repository.GetUserQuantity(ShopItem.DefaultItem.ItemId);

    /// <summary>What nobody can have too much of sets no limit.</summary>
    public int RemainingExchangeCount => (int)Math.Max(0, ShopItem.InnerItems.Where(item => item.PossessionLimit > 0)
        .Select(item => item.PossessionLimit - repository.GetUserQuantity(item.ItemId)).Append(RemainingStock).Min());

    public bool CanExchange => HasStock && RemainingExchangeCount > 0 && DateTimeUtility.IsWithIn(repository.CurrentTime, ShopItem.StartAt, ShopItem.EndAt);

    /// <summary>Nobody needs a second one, or of a decoration more copies than make it better.</summary>
    public bool IsOwned => ShopItem.DefaultItem switch
    {
        { ItemType: ItemType.Costume or ItemType.Brush } => UserQuantity > 0,
        { ItemType: ItemType.Decoration, PossessionLimit: > 0 and var most } => UserQuantity >= most,
        _ => false,
    };

    public bool IsAffordable => UserConsumeQuantity >= ShopItem.ConsumeValue;

    /// <summary>What there is to pay with.</summary>
    public decimal UserConsumeQuantity => repository.GetUserConsumeItemQuantity(ShopItem.ConsumeType, ShopItem.ConsumeTargetId);

    /// <summary>What can be had just once needs no number.</summary>
    public bool IsShowExchangeLimit => ShopItem.MaxBuyLimit > 1;
    public bool IsShowQty => !ShopItem.IsItemPack && ShopItem.DefaultItem.Qty > 1;

    bool HasBuyLimit => ShopItem.MaxBuyLimit > 0;
}

using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>Has the pictures of all shops ready before the screen opens, so that tabs change at once.</summary>
public sealed class ShopPresenter(ShopModel model, IAssetManager assetManager)
{
    /// <summary>Seen where no shop is open, as at the stall of a festival that is over.</summary>
    const string ClosedFront = "Images/Shop/shop_bg_closed";

    public ShopModel Model => model;
    public Sprite? EmptyFront { get; private set; }
    public IReadOnlyList<ShopTabPresenter> Tabs { get; private set; } = [];
    IReadOnlyDictionary<ShopItemModel, ShopItemPresenter> items = new Dictionary<ShopItemModel, ShopItemPresenter>();

    public Observable<IReadOnlyList<ShopItemPresenter>> CurrentShopItems =>
        model.CurrentShopItems.Select(shown => (IReadOnlyList<ShopItemPresenter>)[.. shown.Select(item => items[item])]);

    public async Task PrepareAsync()
    {
        model.Prepare();
        Tabs = [.. model.Shops.Select(shop => new ShopTabPresenter(shop, model.CurrentTime, assetManager))];
        if (Tabs.Count == 0) assetManager.LoadPicture(ClosedFront, sprite => EmptyFront = sprite);
        items = model.ItemsAll.ToDictionary(item => item, item => new ShopItemPresenter(item, assetManager));
        await assetManager.WaitAsync();
    }
}

public sealed class ShopTabPresenter
{
    readonly Shop shop;

    public ShopTabPresenter(Shop shop, DateTime now, IAssetManager assetManager)
    {
        this.shop = shop;
        if (shop.EndAt.Date <= now.Date.AddYears(1)) TimeLeft = TextOf(shop.EndAt - now);
        assetManager.LoadPicture(shop.IconImagePath, sprite => Icon = sprite);
        if (shop.BackgroundImagePath.Length > 0) assetManager.LoadPicture(shop.BackgroundImagePath, sprite => Background = sprite);
    }

    /// <summary>On the last day the hours count.</summary>
    static string TextOf(TimeSpan left) =>
        left.Days > 0 ? SceneText.Shop.BuyLimitRemainingDate.ToText(left.Days) : EventPeriodUtility.GetPeriodText(PeriodType.Open, new(left));

    public string Name => shop.Name;

    /// <summary>None for a shop that stays.</summary>
    public string? TimeLeft { get; }

    public Sprite? Icon { get; private set; }

    /// <summary>None for a shop without a front of its own.</summary>
    public Sprite? Background { get; private set; }
}

public sealed class ShopItemPresenter
{
    public ShopItemPresenter(ShopItemModel model, IAssetManager assetManager)
    {
        Model = model;
        if (model.ItemPackIconModel is { } pack) (ItemPackIconPresenter = new(pack, assetManager)).Prepare(PackPath(model.ShopItem));
        if (model.CompositeItemModel is { } item) (CompositeItemPresenter = new(item, assetManager)).Prepare();
        assetManager.LoadPicture(PricePath(model.ShopItem, model.ShopItem.ConsumeType), sprite => ConsumeItemSprite = sprite);
    }

    public ShopItemModel Model { get; }
    public CompositeItemPresenter? CompositeItemPresenter { get; }
    public ItemIconPresenter? ItemPackIconPresenter { get; }
    public Sprite? ConsumeItemSprite { get; private set; }

    /// <summary>Paid gems sparkle, so that nobody takes them for the others.</summary>
    public static string PricePath(ShopItem shopItem, ShopConsumeType consumeType) =>
        consumeType == ShopConsumeType.PaidCurrencyOnly ? AssetPath.Item.GetIconPath(ItemType.Currency, ItemConstants.PAID_GEM_ID) : shopItem.ConsumeItemIconName;

    /// <summary>Each set of things has a picture of its own.</summary>
    public static string PackPath(ShopItem shopItem) => $"Images/Shop/item_pack_icon_{shopItem.Id:D4}";
}

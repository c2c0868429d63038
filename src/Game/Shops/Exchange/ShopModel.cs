/*
 * Holds the state of the exchange shop and carries out exchanges. Prepare has to run first: it
 * loads the shops, makes a model for each item and starts to follow the active tab. From then on a
 * change of tab or a finished exchange leads to UpdateShopItems, which publishes a new list for
 * the screen. The item models receive Exchange as a callback, so a wish to trade comes back here.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Shops.Exchange;

public sealed class ShopModel(
    ShopScene.Input input, ISceneController sceneController, IDialogManager dialogManager, IShopRepository repository, ILoader loader,
    DropDecorationPerformanceModel dropDecorationPerformanceModel, EventShopLocalSaveData eventShopLocalSaveData) : IDisposable
{
    readonly ReactiveProperty<IReadOnlyList<ShopItemModel>> currentShopItems = new([]);
    /// <summary>
    /// By item id, filled once in Prepare. ShopPresenter keys its presenters by these models, so a
    /// published list may only hold models from here.
    /// </summary>
    IReadOnlyDictionary<int, ShopItemModel> items = new Dictionary<int, ShopItemModel>();
    IDisposable? following;
    bool isExchanging;

    /// <summary>The most important first.</summary>
    public IReadOnlyList<Shop> Shops { get; private set; } = [];
    public IEnumerable<ShopItemModel> ItemsAll => items.Values;
    public TabListModel TabListModel { get; private set; } = new(0);

    /// <summary>None when nothing is open.</summary>
    public Shop? CurrentShop => Shops.ElementAtOrDefault(TabListModel.ActiveTabIndex.CurrentValue);

    /// <summary>What the open shop offers, in the order of its list.</summary>
    public ReadOnlyReactiveProperty<IReadOnlyList<ShopItemModel>> CurrentShopItems => currentShopItems;

    /// <summary>Of a festival.</summary>
    public bool IsStall => input.EventId > 0;

    /// <summary>The everyday shops are left by the footer.</summary>
    public bool EnableBackButton => IsStall;

    public DateTime CurrentTime => repository.CurrentTime;

    public void Prepare()
    {
        Shops = [.. repository.GetShopAll(input.EventId).OrderByDescending(shop => shop.Priority)];
        // An item id may occur only once across the loaded shops, as ToDictionary throws on a
        // second.
        items = Shops.SelectMany(shop => shop.ShopItems).ToDictionary(item => item.Id, item => new ShopItemModel(item, dialogManager, repository, Exchange));
        if (input.EventId > 0) eventShopLocalSaveData.SaveLastEventShopDisplayDate(input.EventId, CurrentTime);
        // FindIndex gives -1 for an id that isn't there, which Max lifts to 0. With shops 7, 3, 9
        // in order of priority, ShopId 9 opens tab 2 and ShopId 0 opens tab 0.
        TabListModel = new(Shops.Count, Math.Max(0, Shops.ToList().FindIndex(shop => shop.Id == input.ShopId)));
        // Subscribing reports the current tab at once, which fills the first list; items and
        // TabListModel must be set by then.
        following = TabListModel.ActiveTabIndex.Subscribe(_ => UpdateShopItems());
    }

    /// <summary>
    /// What can be exchanged comes first, then lower ids: 2, 4 and 9, of which 2 can't be
    /// exchanged, give 4, 9, 2.
    /// </summary>
    void UpdateShopItems() => currentShopItems.OnNext([.. (CurrentShop?.ShopItems ?? []).Select(item => items[item.Id])
        .Where(item => item.CanDisplay).OrderByDescending(item => item.CanExchange).ThenBy(item => item.ShopItem.Id)]);

    /// <summary>One at a time: another press meanwhile means nothing.</summary>
    void Exchange(ShopItemModel item)
    {
        if (!isExchanging) ExchangeAsync(item).Forget();
    }

    async Task ExchangeAsync(ShopItemModel item)
    {
        // Set before the first await, so a second press already finds it.
        isExchanging = true;
        try
        {
            var choice = await dialogManager.ShowAsync(new ShopExchangeDialog.Input(item));
            if (!choice.DoExchange) return;
            IEnumerable<DropDecoration> drops;
            // The loader is shown only during the request and is gone before the message opens. If
            // the request throws, the message and the performance are skipped, and the finally
            // block still allows the next exchange.
            using (loader.ShowConnection()) drops = await repository.ExecuteShopApiAsync(item.ShopItem.Id, choice.ExchangeCount);
            await dialogManager.TellAsync(SceneText.Common.Confirm, SceneText.Shop.ExchangeComplete.ToText(item.ShopItem.Name, choice.ExchangeCount));
            dropDecorationPerformanceModel.ShowDropDecorationPerformance(drops);
            UpdateShopItems();
        }
        finally { isExchanging = false; }
    }

    public void OnBack() => sceneController.BackOr(SceneName.Menu);

    public void Dispose()
    {
        // The subscription ends first, so that no change of tab reaches the disposed property. It
        // is null if Prepare never ran.
        following?.Dispose();
        currentShopItems.Dispose();
    }
}

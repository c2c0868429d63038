/*
 * Shows the shops, the dialog for buying and the dialog for a pack. ShopExhibit opens the game,
 * gives the player Savings and goes to one shop; its descendants choose another shop or act on the
 * open screen in UseAsync. The DialogExhibit classes need no shop screen and build their offer
 * through ShopFactory instead.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Input;
using Hidamari.Game.Shops.Exchange;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A shop, with a player who has saved for a while.</summary>
class ShopExhibit(string name, int shop, int eventId = 0) : ScreenExhibit(name, SceneName.Shop)
{
    /// <summary>
    /// Showing creates exhibits through Activator without arguments, so a class that is not
    /// abstract needs a constructor that takes none.
    /// </summary>
    public ShopExhibit() : this("shop", ShopConstant.ITEM_SHOP) { }

    protected override async Task OpenAsync(World world)
    {
        // The order matters: the savings go to a game that is already running, and the shop is
        // entered after them, with the input that names event and shop.
        await base.OpenAsync(world);
        RunningGame.Give(world, Savings);
        await RunningGame.GoAsync(world, new ShopScene.Input(eventId, shop));
    }

    /// <summary>
    /// Every read builds new data. The tickets get uneven amounts from 17 % (ticket + 3): 1, 2, 5,
    /// 3, 1 and 8 for tickets 1 to 6.
    /// </summary>
    internal static ApiUserData Savings => new()
    {
        UserCurrency = [new() { Id = "currency-101000001", CurrencyId = 101000001, Value = 128450 }, new() { Id = "currency-101000002", CurrencyId = 101000002, Value = 1180 }, new() { Id = "currency-101000004", CurrencyId = 101000004, Value = 100 }],
        userOvalCoins = [new() { Id = "oval-coin-1", OvalCoinId = 1, Value = 95 }, new() { Id = "oval-coin-2", OvalCoinId = 2, Value = 60 }],
        UserTicket = [.. Enumerable.Range(1, 6).Select(ticket => new UserTicket { Id = $"ticket-{ticket}", TicketId = ticket, Value = 17 % (ticket + 3) })],
        UserPouch = [new() { Id = "pouch-1", PouchId = 1, Value = 2 }], UserBrush = [new() { Id = "brush-2", BrushId = 2 }],
        UserShopItemGroups = [new() { Id = "offer-2001", ShopItemGroupId = 2001, BuyCount = 1 }],
    };
}

sealed class DecorationShopExhibit() : ShopExhibit("shop-decorations", ShopConstant.DECO_SHOP);

/// <summary>The player has the first of them.</summary>
sealed class BrushShopExhibit() : ShopExhibit("shop-brushes", ShopConstant.BRUSH_SHOP);

/// <summary>The stall of a festival that is over. Stalls have a way back.</summary>
sealed class ClosedStallExhibit() : ShopExhibit("shop-closed", 0, eventId: 9);

/// <summary>How often, and what will be left: gems of both kinds.</summary>
class ExchangeExhibit(string name, int shop, int offer, int more) : ShopExhibit(name, shop)
{
    /// <summary>
    /// The first offer of the item shop, raised by two steps.
    /// </summary>
    public ExchangeExhibit() : this("shop-exchange", ShopConstant.ITEM_SHOP, 0, 2) { }

    protected override async Task UseAsync(GameHost host)
    {
        // The offer counts from 0 in the order of the views below the shop, so a shop with fewer
        // offers makes ElementAt throw.
        host.World.Scenes.Find<ShopView>()!.Object.AllBelow<ShopItemView>().ElementAt(offer).Exchange();
        // The dialog may not exist yet when Exchange returns, and Step needs its view. The pause
        // after it lets the dialog settle before the steps.
        await Wait.Until(() => host.World.Scenes.Find<ShopExchangeDialogView>() != null);
        await Wait.Seconds(.3);
        for (var i = 0; i < more; i++) host.World.Scenes.Find<ShopExchangeDialogView>()!.Step(1);
    }
}

/// <summary>Only one can be had, and it costs too much.</summary>
sealed class DearExhibit() : ExchangeExhibit("shop-exchange-dear", ShopConstant.ITEM_SHOP, 2, 0);

/// <summary>Several things in one.</summary>
sealed class PackExchangeExhibit() : ExchangeExhibit("shop-exchange-pack", ShopConstant.DECO_SHOP, 0, 1);

sealed class PackDetailExhibit() : ShopExhibit("shop-pack", ShopConstant.DECO_SHOP)
{
    protected override Task UseAsync(GameHost host)
    {
        // Takes the first offer on the screen, whatever it is, so this relies on the decoration
        // shop beginning with a pack.
        host.World.Scenes.Find<ShopView>()!.Object.AllBelow<ShopItemView>().First().ShowPack();
        return Task.CompletedTask;
    }
}

/// <summary>The questions of the shop over the restaurant, where all texts of dialogs are tried.</summary>
sealed class ExchangeDialogExhibit() : DialogExhibit("exchange")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new ShopExchangeDialog.Input(new(OfferOf(services, ShopConstant.ITEM_SHOP, isPack: false), dialogs, services.Resolve<IShopRepository>(), _ => { })));

    /// <summary>
    /// The first offer that is or is not a pack, as asked, in the shop as it stands at the current
    /// time of the game. Throws when the shop has none.
    /// </summary>
    internal static ShopItem OfferOf(ILifetimeScope services, int shop, bool isPack) =>
        services.Resolve<ShopFactory>().CreateShop(shop, services.Resolve<AppDateTime>().Now).ShopItems.First(offer => offer.IsItemPack == isPack);
}

sealed class PackDialogExhibit() : DialogExhibit("exchange-pack")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new ShopItemPackDetailDialog.Input(ExchangeDialogExhibit.OfferOf(services, ShopConstant.DECO_SHOP, isPack: true)));
}

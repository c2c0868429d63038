/*
 * Sells the offers of the shops. Answer makes its checks in turn, with payment as the last step
 * that can refuse, and then records the purchase, counts the mission and gives the goods.
 * Purchases keeps the counts per run of an offer, and a hook before calls sets aside those of past
 * runs.
 */
using Hidamari.LocalServer.Gachas;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Shops;

/// <summary>Takes the price of an offer and hands out its goods, as often as asked for: all of it or nothing.</summary>
sealed class Exchange : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.Before(call => new Purchases(call).LeaveOutPastRuns());
        api.On(Endpoints.Shop, Answer);
    }

    static ShopResponse Answer(Call call)
    {
        var (id, count) = call.Read<ShopRequest>();
        // A negative count would turn the price and the goods negative.
        if (count < 1) throw new BadRequest("nothing can be exchanged less than once");
        var masters = call.Masters;
        if (masters.ShopItemGroupMasterTable.FindById(id) is not { } offer || !IsOpen(call, offer)) throw new Refusal(StatusCode.SHOP_NOT_OPEN);

        var (purchases, inventory) = (new Purchases(call), new Inventory(call.Player, masters, call.Now));
        var goods = masters.ShopItemMasterTable.FindByShopItemGroupId(id);
        // A limit of 0 means none. With a limit of 5 and 3 made, 2 are left and a count of 3 is
        // refused. Subtracting avoids the overflow that adding a huge count to those made could
        // cause.
        if (offer.MaxBuyLimit > 0 && count > offer.MaxBuyLimit - purchases.Made(offer)) throw new Refusal(StatusCode.SHOP_BUY_LIMIT);
        if (goods.Any(item => count > inventory.Use(item.ItemId))) throw new Refusal(StatusCode.SHOP_BUY_LIMIT);
        // Decimal keeps large products exact: 50,000 times 50,000 is already more than an int
        // holds.
        if (!TryPay(call, inventory, offer, (decimal)offer.ConsumeValue * count)) throw new Refusal(StatusCode.SHOP_COSTS_NOT_ENOUGH);

        purchases.Add(offer, count);
        new MissionBook(call).Count(MissionAchieveType.Shop, count);
        // The goods are given while this list is built, so the Give call must run even if nobody
        // reads the decorations. An item of value 10 taken 3 times gives 30.
        return new ShopResponse { DropDecorations = [.. goods.SelectMany(item => inventory.Give(item.ItemId, (decimal)item.Value * count).Decorations)] };
    }

    /// <summary>
    /// Both the offer and its shop must be within their times; an offer whose shop has no row is
    /// closed.
    /// </summary>
    static bool IsOpen(Call call, ShopItemGroupMaster offer) =>
        JapanTime.IsWithin(offer.StartAt, offer.EndAt, call.Now)
        && call.Masters.ShopMasterTable.FindById(offer.ShopId) is { } shop && JapanTime.IsWithin(shop.StartAt, shop.EndAt, call.Now);

    /// <summary>
    /// False means that the player cannot pay. An unknown kind of price throws, so nothing is
    /// handed out for it.
    /// </summary>
    static bool TryPay(Call call, Inventory inventory, ShopItemGroupMaster offer, decimal price) => (ShopConsumeType)offer.ConsumeType switch
    {
        ShopConsumeType.MixedCurrency => inventory.TrySpendGems(price),
        ShopConsumeType.FreeCurrencyOnly => inventory.TrySpend(Inventory.FreeGem, price),
        ShopConsumeType.PaidCurrencyOnly => inventory.TrySpend(Inventory.PaidGem, price),
        ShopConsumeType.Item => inventory.TryUse(offer.ConsumeItemId, price),
        ShopConsumeType.GachaPoint => new GachaPoints(call).TrySpend(offer.ConsumeGachaGroupId, (int)price),
        var kind => throw new NotSupportedException($"offer {offer.Id} has no price that is known: {kind}"),
    };
}

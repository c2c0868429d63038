/*
 * Finds the price of a draw and compares it with what the player holds at the given moment. Of
 * picks the currency by consume type and Pay does the comparison. Coin draws take their price from
 * a table of steps, where the draw about to be made counts: after 3 draws the price of the 4th
 * applies.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Gachas;

/// <summary>What a draw costs and whether the player can pay it.</summary>
sealed class GachaPrices(MemoryDatabase masters, ItemFactory itemFactory, DateTime now)
{
    /// <summary>Draws for coins get dearer with each one, up to this number.</summary>
    public int CoinSteps => masters.GachaUseCoinMasterTable.All is { Count: > 0 } steps ? steps[^1].PullNumber
        : throw new InvalidOperationException("Draws for coins have no prices.");

    /// <summary>
    /// Mix accepts free and paid gems together. Free, ad and subscription draws have nothing to pay
    /// with and are never short.
    /// </summary>
    public GachaConsumeItemInfo Of(GachaMaster row, int coinPullCount) => (GachaConsumeType)row.ConsumeType switch
    {
        GachaConsumeType.Mix => Pay(row.Price, ItemConstants.FREE_GEM_ID, ItemConstants.PAID_GEM_ID),
        GachaConsumeType.PaidGem => Pay(row.Price, ItemConstants.PAID_GEM_ID),
        GachaConsumeType.Ticket => Pay(row.Price, masters.GachaGroupMasterTable.FindById(row.GachaGroupId).Found(row.GachaGroupId).TicketItemId),
        GachaConsumeType.Coin => Pay(CoinPrice(coinPullCount), ItemConstants.COIN_ID),
        GachaConsumeType.Free or GachaConsumeType.Ad or GachaConsumeType.Subscription => new([], row.Price, IsItemShortage: false),
        _ => throw new InvalidOperationException("対応していない消費タイプが指定されました"),
    };

    /// <summary>
    /// Holdings are added up across the items: at a price of 300, 200 free and 100 paid gems
    /// suffice, and one fewer is a shortage.
    /// </summary>
    GachaConsumeItemInfo Pay(decimal price, params int[] itemIds)
    {
        IItem[] purse = [.. itemIds.Select(itemId => itemFactory.CreateUserItemData(itemId, now))];
        return new(purse, price, price > purse.Sum(item => item.Qty));
    }

    /// <summary>After the last step its price stays on show.</summary>
    decimal CoinPrice(int coinPullCount) =>
        masters.GachaUseCoinMasterTable.FindClosestByPullNumber(Math.Min(coinPullCount + 1, CoinSteps), selectLower: false)!.Coin;
}

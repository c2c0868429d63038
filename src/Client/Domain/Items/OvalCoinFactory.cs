/*
 * Builds oval coins as plain items, with a given quantity or with what the player holds. The work
 * ends in GetOvalCoinByOvalCoinId, so an item id is first turned into the coin's own id by IdOf.
 * An id without a row throws, while a coin that the player has no record of comes back with
 * quantity 0.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Tables;

namespace Hidamari.Client.Domain.Items;

public sealed class OvalCoinFactory(MasterContainer masterContainer, UserData userData)
{
    OvalCoinMasterTable Table => masterContainer.Loaded.OvalCoinMasterTable;

    public Item GetOvalCoinByOvalCoinId(int ovalCoinId, decimal quantity)
    {
        var row = Table.FindById(ovalCoinId).Found(ovalCoinId);
        return masterContainer.Loaded.Describe(row.ItemId, quantity, new Item(ItemType.OvalCoin, row.PossessionLimit));
    }

    public Item GetOvalCoinByItemId(int itemId, decimal quantity) => GetOvalCoinByOvalCoinId(IdOf(itemId), quantity);

    /// <summary>
    /// A record whose coin has no row is logged and left out, so that the other coins still show.
    /// </summary>
    public Item[] GetAllUserOvalCoins() => [.. userData.UserOvalCoins.Values.CreateEach(record => GetOvalCoinByOvalCoinId(record.OvalCoinId, record.Value))];

    public Item GetUserOvalCoinByOvalCoinId(int ovalCoinId) =>
        GetOvalCoinByOvalCoinId(ovalCoinId, userData.UserOvalCoins.Values.FirstOrDefault(record => record.OvalCoinId == ovalCoinId)?.Value ?? 0);

    public Item GetUserOvalCoinByItemId(int itemId) => GetUserOvalCoinByOvalCoinId(IdOf(itemId));

    int IdOf(int itemId) => Table.FindByItemId(itemId).Found(itemId).Id;
}

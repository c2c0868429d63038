/*
 * Builds pouches from an item id, with a given quantity or with what the player holds. The pouch
 * id and the limit come from the pouch master, the name and kind from the item master; a row
 * missing in either throws.
 */
using Hidamari.Client.Domain.Users;

namespace Hidamari.Client.Domain.Items;

/// <summary>A bag of decorations.</summary>
public sealed class Pouch : Item
{
    public int PouchId { get; set; }
}

public sealed class PouchFactory(MasterContainer masterContainer, UserData userData)
{
    public Pouch CreatePouchFromItemId(int itemId, decimal quantity)
    {
        var row = Find(itemId);
        return masterContainer.Loaded.Describe(itemId, quantity, new Pouch { PouchId = row.Id, PossessionLimit = row.PossessionLimit });
    }

    public Pouch CreateUserPouchFromItemId(int itemId)
    {
        // The player's records carry the pouch id, so the item id is translated first; without a
        // record the quantity is 0.
        var pouchId = Find(itemId).Id;
        return CreatePouchFromItemId(itemId, userData.UserPouches.Values.FirstOrDefault(record => record.PouchId == pouchId)?.Value ?? 0);
    }

    PouchMaster Find(int itemId) => masterContainer.Loaded.PouchMasterTable.FindByItemId(itemId).Found(itemId);
}

/*
 * Builds subscriptions, which are held or not: the player's quantity is 1 when a record names the
 * subscription and 0 otherwise.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Items;

public sealed class PurchaseSubscription() : Item(ItemType.Subscription, possessionLimit: 1);

public sealed class PurchaseSubscriptionFactory(MasterContainer masterContainer, UserData userData)
{
    public PurchaseSubscription GetUserPurchaseSubscriptionByItemId(int itemId)
    {
        // Throws when the item has no row in the subscription master.
        // CreatePurchaseSubscriptionByItemId looks only in the item master, so it does not make
        // this check.
        var subscriptionId = masterContainer.Loaded.SubscriptionMasterTable.FindByItemId(itemId).Found(itemId).Id;
        return CreatePurchaseSubscriptionByItemId(itemId, userData.UserSubscriptions.Values.Any(record => record.SubscriptionId == subscriptionId) ? 1 : 0);
    }

    public PurchaseSubscription CreatePurchaseSubscriptionByItemId(int itemId, decimal quantity) =>
        masterContainer.Loaded.Describe(itemId, quantity, new PurchaseSubscription());
}

/*
 * Builds event points from an item id, with a given quantity or with what the player holds. The
 * event and the limit come from the event point master, the name and kind from the item master, so
 * an id that lacks a row in either table throws.
 */
using Hidamari.Client.Domain.Users;

namespace Hidamari.Client.Domain.Items;

/// <summary>What an event's missions pay out.</summary>
public sealed class EventPoint : Item
{
    public int EventId { get; set; }
}

public sealed class EventPointFactory(MasterContainer masterContainer, UserData userData)
{
    public EventPoint CreateEventPointFromItemId(int itemId, decimal quantity)
    {
        var row = Find(itemId);
        return masterContainer.Loaded.Describe(itemId, quantity, new EventPoint { EventId = row.EventId, PossessionLimit = row.PossessionLimit });
    }

    public EventPoint CreateUserEventPointFromItemId(int itemId)
    {
        // The player's records carry the point's own id, not the item id, so it is looked up
        // first; without a record the quantity is 0.
        var pointId = Find(itemId).Id;
        return CreateEventPointFromItemId(itemId, userData.UserEventPoints.Values.FirstOrDefault(record => record.EventPointId == pointId)?.Value ?? 0);
    }

    EventPointMaster Find(int itemId) => masterContainer.Loaded.EventPointMasterTable.FindByItemId(itemId).Found(itemId);
}

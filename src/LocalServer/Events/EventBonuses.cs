using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Events;

/// <summary>Decorations that make each good sign of an event count for more, whether they are on display or not.</summary>
static class EventBonuses
{
    public static UserEventDecoration[] Of(Player player, MemoryDatabase masters, int eventId) =>
    [
        .. from row in masters.EventDecorationMasterTable.FindByEventId(eventId)
           let owned = player.Decorations.Find(Inventory.DecorationRecord(row.DecorationId))
           where owned is not null
           let decoration = masters.DecorationMasterTable.FindById(row.DecorationId)
           select new UserEventDecoration { DecorationId = row.DecorationId, EffectValue = Inventory.EffectOf(decoration, owned.Value, row.EffectMin, row.EffectMax) },
    ];

    /// <summary>What those that the player lacks would add at least, so that he sees which are worth having.</summary>
    public static IEnumerable<UserEventDecoration> Missing(Player player, MemoryDatabase masters, int eventId) =>
        from row in masters.EventDecorationMasterTable.FindByEventId(eventId)
        where player.Decorations.Find(Inventory.DecorationRecord(row.DecorationId)) is null
        select new UserEventDecoration { DecorationId = row.DecorationId, EffectValue = row.EffectMin };
}

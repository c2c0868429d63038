/*
 * Builds the decorations that take part in an event by joining the event's master rows with what
 * the player owns and the effect values from the server. The list methods pick the rows, of one
 * event or of all, and pass each through CreateEventDecorationCore, which does the joining.
 * Nothing is kept between calls, so a result reflects the user data and master data at the time of
 * the call.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Users;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

/// <summary>A decoration that earns more points at an event.</summary>
/// <param name="EffectValue">As the server last told; 0 when it did not.</param>
public sealed record EventDecoration(int EventId, Decoration Decoration, int EffectValue, bool IsOwned);

public sealed record EventDecorationInfo(int EffectTotalValue, EventDecoration[] EventDecorations, int EventDecorationHelpId);

/// <summary>What the list of decorations shows; both maps go by decoration id.</summary>
/// <param name="DecorationIds">Those that make the deck.</param>
public sealed record DecorationListInfo(
    IReadOnlyDictionary<int, Decoration> DecorationsAll, IReadOnlyDictionary<int, EventDecoration> EventDecorations, int DeckEffectValue,
    int[] DecorationIds, int DecorationListHelpId);

/// <summary>
/// Needs user data for ownership and a DecorationFactory for the decoration itself.
/// </summary>
public sealed class EventDecorationFactory(MasterContainer masterContainer, UserData userData, DecorationFactory decorationFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public EventDecoration[] GetUserEventDecorationAllEvent(DateTime now, UserEventDecoration[]? effects = null) =>
        [.. Masters.EventDecorationMasterTable.All.CreateEach(row => CreateEventDecorationCore(row, now, effects))];

    public EventDecoration[] GetUserEventDecorationAll(int eventId, DateTime now, UserEventDecoration[]? effects = null) =>
        [.. Masters.EventDecorationMasterTable.FindByEventId(eventId).CreateEach(row => CreateEventDecorationCore(row, now, effects))];

    /// <summary>
    /// The total comes straight from the response and is not summed from the rows, so the two need
    /// not agree. The rows take their effect values from the same response.
    /// </summary>
    public EventDecorationInfo CreateEventDecorationListInfoFromResponse(int eventId, DateTime now, EventRankingTopResponse response) => new(
        response.EventDecorationTotalValue, GetUserEventDecorationAll(eventId, now, response.UserEventDecorations),
        Masters.EventMasterTable.FindById(eventId).Found(eventId).EventDecorationHelpId);

    /// <summary>One that the player lacks shows as it would be granted.</summary>
    public EventDecoration CreateEventDecorationCore(EventDecorationMaster row, DateTime now, UserEventDecoration[]? effects)
    {
        // Matched by decoration id; null means not owned, which decides both the decoration below
        // and IsOwned.
        var owned = userData.UserDecorations.FirstOrDefault(record => record.DecorationId == row.DecorationId);
        // The default is looked up by item id, not decoration id, hence the detour through the
        // decoration master.
        var decoration = owned != null ? decorationFactory.GetUserDecoration(owned, now)
            : decorationFactory.GetDecorationDataAsDefault(Masters.DecorationMasterTable.FindById(row.DecorationId).Found(row.DecorationId).ItemId, 1);
        // Falls to 0 both when no effects were passed and when the list has no entry for this
        // decoration.
        return new(row.EventId, decoration, effects?.FirstOrDefault(effect => effect.DecorationId == row.DecorationId)?.EffectValue ?? 0, owned != null);
    }
}

/*
 * Makes the player's rooms match the list of decorations in the request. All checks come first,
 * for a missing list, for ownership and for two decorations in one place, so a refused edit
 * changes nothing.
 */
using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>Places the decorations that the request names, and puts all others away.</summary>
static class DecorationEdit
{
    public static ApiResponseBase Answer(Call call)
    {
        var player = call.Player;
        // An empty list is valid and puts everything away; only a missing one is rejected.
        var ids = call.Read<ExecuteDecorationEditRequest>().DecorationIds ?? throw new BadRequest("a list is missing, which would clear the restaurant");
        // Without Distinct, an id sent twice would clash with itself in the place check. ToList
        // makes the ownership check run here, before anything is changed.
        var chosen = ids.Distinct()
            .Select(id => player.Decorations.Find(Inventory.DecorationRecord(id)) ?? throw new Refusal(StatusCode.DECORATION_NOT_OWNED)).ToList();
        if (chosen.GroupBy(owned => call.Masters.DecorationMasterTable.FindById(owned.DecorationId)!.PlaceId).Any(place => place.Count() > 1))
            throw new Refusal(StatusCode.DECORATION_SAME_PLACE);

        // The room's id comes from the decoration's, so rooms can be compared by key: with 3 and 5
        // placed and [5, 8] asked for, room-3 goes, room-5 keeps its record and room-8 is added.
        var rooms = chosen.ToDictionary(owned => $"room-{owned.DecorationId}", owned => owned.Id);
        player.Rooms.RemoveAll(room => !rooms.ContainsKey(room.Id));
        foreach (var (id, decoration) in rooms)
            if (player.Rooms.Find(id) is null) player.Rooms.Put(new UserRoom { Id = id, UserId = player.Id, UserDecorationId = decoration });
        return new ApiResponseBase();
    }
}

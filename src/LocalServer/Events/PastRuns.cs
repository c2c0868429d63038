using Hidamari.LocalServer.Api;
using Hidamari.Masters;

namespace Hidamari.LocalServer.Events;

/// <summary>Event points and pass levels end with their run. The records carry its beginning in their id, so that those of another one are known.</summary>
static class PastRuns
{
    public static string IdOf(EventPointMaster points, MemoryDatabase masters) => $"event-point-{points.Id}/{BeginningOf(points.EventId, masters)}";

    public static string IdOfPass(int eventId, MemoryDatabase masters) => $"pass-level-{eventId}/{BeginningOf(eventId, masters)}";

    /// <summary>The client takes the first record that it has of an event, whichever run it is from.</summary>
    public static void Forget(Call call)
    {
        var (player, masters) = (call.Player, call.Masters);
        foreach (var old in player.EventPoints.Where(held => masters.EventPointMasterTable.FindById(held.EventPointId) is { } row && held.Id != IdOf(row, masters)).ToList())
            player.EventPoints.Put(old with { IsDeleted = true });
        foreach (var old in player.MissionPassLevels.Where(held => held.Id != IdOfPass(held.EventId, masters)).ToList())
            player.MissionPassLevels.Put(old with { IsDeleted = true });
    }

    static long BeginningOf(int eventId, MemoryDatabase masters) => EventRun.Find(masters, eventId)?.StartAt ?? 0;
}

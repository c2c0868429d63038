namespace Hidamari.LocalServer.Events;

/// <summary>Event points and pass levels end with their run.</summary>
static class PastRuns
{
    public static string IdOf(EventPointMaster points, MemoryDatabase masters) => $"event-point-{points.Id}/{BeginningOf(points.EventId, masters)}";

    public static string IdOfPass(int eventId, MemoryDatabase masters) => $"pass-level-{eventId}/{BeginningOf(eventId, masters)}";

    /// <summary>The client takes the first record that it has of an event, whichever run it is from.</summary>
    public static void Forget(Call call)
    {
        var (player, masters) = (call.Player, call.Masters);
        player.EventPoints.RemoveAll(held => masters.EventPointMasterTable.FindById(held.EventPointId) is { } row && held.Id != IdOf(row, masters));
        player.MissionPassLevels.RemoveAll(held => held.Id != IdOfPass(held.EventId, masters));
    }

    static long BeginningOf(int eventId, MemoryDatabase masters) => Runs.BeginningOf(masters.EventMasterTable.FindById(eventId)?.StartAt);
}

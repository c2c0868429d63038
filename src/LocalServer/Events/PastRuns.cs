using Hidamari.LocalServer.Missions;

namespace Hidamari.LocalServer.Events;

/// <summary>Event points and pass levels end with their run.</summary>
static class PastRuns
{
    public static string IdOf(EventPointMaster points, long start) => $"event-point-{points.Id}/{start}";

    public static string IdOfPass(int eventId, long start) => $"pass-level-{eventId}/{start}";

    public static long BeginningOf(int eventId, MemoryDatabase masters) => Runs.BeginningOf(masters.EventMasterTable.FindById(eventId)?.StartAt);

    /// <summary>
    /// Whatever a run that is over still holds for the player goes to the present box. Then its records are left out: the client takes the first one
    /// that it has of an event, whichever run it is from.
    /// </summary>
    public static void Close(Call call)
    {
        var (player, masters) = (call.Player, call.Masters);
        new MissionBook(call).TurnPages();
        foreach (var held in player.EventPoints.ToList())
        {
            if (masters.EventPointMasterTable.FindById(held.EventPointId) is not { } points || Runs.BeginningIn(held.Id) is not { } start) continue;
            if (!IsPast(held, masters) && EventRun.Find(masters, points.EventId) is { } run && call.Now < run.EndAt) continue;
            new MissionPass(call, points.EventId, start).SendRest();
        }
        player.EventPoints.Turn(held => IsPast(held, masters));
        player.MissionPassLevels.Turn(held => held.Id != IdOfPass(held.EventId, BeginningOf(held.EventId, masters)));
    }

    static bool IsPast(UserEventPoint held, MemoryDatabase masters) =>
        masters.EventPointMasterTable.FindById(held.EventPointId) is { } points && held.Id != IdOf(points, BeginningOf(points.EventId, masters));
}

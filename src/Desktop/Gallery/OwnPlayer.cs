using Hidamari.Desktop.Bench.Days;
using Hidamari.LocalServer;

namespace Hidamari.Desktop.Gallery;

/// <summary>The server and the new player of one exhibit. Both go when the next exhibit comes or the program ends.</summary>
static class OwnPlayer
{
    static (LocalServerHost Server, string Folder)? current;

    static OwnPlayer() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Task.Run(LeaveAsync).Wait();

    /// <param name="isNew">Begins at the very beginning, without a restaurant.</param>
    /// <param name="day">What the server takes for now, when it is another day than that of the run.</param>
    public static Task ComeAsync(World world, bool isNew = false, DateTimeOffset? day = null) => world.Tasks.Outside(Task.Run(async () =>
    {
        await LeaveAsync();
        var folder = AppFacts.PersistentDataPath = Directory.CreateTempSubdirectory("exhibit").FullName;
        current = (await OwnServer.StartAsync(folder + "/server", startAfterTutorial: !isNew, clock: new RunClock(world.Clock, (day ?? world.Clock.Now) - world.Clock.Now), random: new Random(1)), folder);
    }));

    /// <summary>Time goes by for the server alone.</summary>
    public static void Wait(TimeSpan time) => current!.Value.Server.ClockShift += time;

    public static ServerBooks Books => new(current!.Value.Folder + "/server/players.db");

    static async Task LeaveAsync()
    {
        if (current is not { } leaving) return;
        current = null;
        await leaving.Server.DisposeAsync();
        Directory.Delete(leaving.Folder, recursive: true);
    }

    /// <summary>Days of business pass as fast as the run does.</summary>
    sealed class RunClock(Clock clock, TimeSpan shift) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => clock.Now + shift;
    }
}

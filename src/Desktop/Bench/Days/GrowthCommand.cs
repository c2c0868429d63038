using System.Diagnostics;
using System.Globalization;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>
/// ./bench growth [30] [--level N] plays so many days in a row and never ends the game. At some noons, each after a round through all
/// screens, it tells what the game costs by then. No column may climb.
/// </summary>
static class GrowthCommand
{
    public static int Run(string[] arguments)
    {
        if (Options.Read(arguments, ["--level"]) is not { } options) return 2;
        var days = options.First(30);
        if (!CheckedPack.Prepare()) return 1;
        using var game = new SimulatedGame(OwnServer.Content, isPainted: true);
        using var player = new RestlessPlayer(game, new Random(1), new Findings());
        player.Begin(options.Find("--level", 1));
        Console.WriteLine("day | frame, longest (ms) | objects, pictures, program (MB) | saves (KB) | server starts in (ms)");
        for (var day = 1; day <= days && game.Errors.Count == 0; day++)
        {
            var isTold = day <= 3 || day % 5 == 0;
            if (isTold) player.VisitAll();
            player.SpendDay();
            if (isTold) Console.WriteLine(Measure(game, day));
        }
        foreach (var error in game.Errors) Console.WriteLine(error);
        return game.Errors.Count == 0 ? 0 : 1;
    }

    static string Measure(SimulatedGame game, int day)
    {
        var cost = FrameCost.Of(game.Player.Host);
        SpareMemory.GiveBack();
        var (objects, program) = (GC.GetTotalMemory(false), Environment.WorkingSet);
        var watch = Stopwatch.StartNew();
        game.RestartServer();
        return string.Create(CultureInfo.InvariantCulture,
            $"{day,3} | {cost} | {objects >> 20,4} {game.Player.Host.Window!.Graphics.TextureBytes >> 20,4} {program >> 20,5} | {game.SizeOfSaves >> 10,4} | {watch.ElapsedMilliseconds,4}");
    }
}

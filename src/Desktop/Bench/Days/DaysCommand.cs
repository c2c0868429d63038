using System.Diagnostics;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>
/// ./bench days [30] [--seed N] [--level N] plays so many days in a row, in simulated time, with a player who comes and goes at random.
/// The same seed has the same ideas and the same guests.
/// </summary>
static class DaysCommand
{
    public static int Run(string[] arguments)
    {
        if (Options.Read(arguments, ["--seed", "--level"]) is not { } options) return 2;
        var days = options.First(30);
        var (seed, level) = (options.Find("--seed", Random.Shared.Next(1, 10_000)), options.Find("--level", 1));
        Console.WriteLine($"{days} days with seed {seed}, from level {level} on");

        if (!CheckedPack.Prepare()) return 1;
        var (findings, real) = (new Findings(), Stopwatch.StartNew());
        using var game = new SimulatedGame(OwnServer.Content, seed: seed);
        using var player = new RestlessPlayer(game, new Random(seed), findings);
        try { Play(game, player, days, level, real); }
        catch (Exception e) when (e is TimeoutException or InvalidOperationException) { findings.Errors.Add(e.ToString()); }
        findings.Errors.AddRange(game.Errors);
        findings.Errors.AddRange(game.Calls.Where(call => call.Contains("failed:") || call.Contains("refused:")));
        player.Dispose();
        Console.WriteLine($"\r{days} days in {real.Elapsed.TotalMinutes:0.0} minutes, {player.WholeDays} of them watched from opening to closing; {player.Served} groups had their bowls, the slowest after {player.LongestMeal:0} s");
        Console.WriteLine(findings);
        return findings.Count == 0 ? 0 : 1;
    }

    static void Play(SimulatedGame game, RestlessPlayer player, int days, int level, Stopwatch real)
    {
        player.Begin(level);
        while (player.Days < days && game.Errors.Count == 0)
        {
            var what = player.DoSomething();
            Console.Error.Write($"\rday {player.Days:0.0} of {days}, {real.Elapsed.TotalMinutes:0.0} minutes: the player {what,-30}");
        }
        player.Leave(3600);
    }
}

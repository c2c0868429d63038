using Hidamari.Desktop.Bench.Days;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>
/// ./bench motion [240] [--level 12] [--seed N] [--night] looks at every figure of a business day or of the night after it, frame by frame for so many
/// seconds, and counts what the eye takes for a fault: flicker, halts, jerks, sliding feet, guests who eat in step.
/// </summary>
static class MotionCommand
{
    /// <summary>Seconds from a new player's first step into the restaurant until its cats have taken over.</summary>
    const double Nightfall = 640;

    public static int Run(string[] arguments)
    {
        if (Options.Read(arguments, ["--seed", "--level"], ["--night"]) is not { } options) return 2;
        var seconds = options.First(240);
        var (seed, level) = (options.Find("--seed", Random.Shared.Next(1, 10_000)), options.Find("--level", 12));
        if (!CheckedPack.Prepare()) return 1;
        using var game = new SimulatedGame(OwnServer.Content, seed: seed);
        game.Enter();
        new ServerBooks(game.Records).RaiseStore(level);
        game.ComeBackAfter(TimeSpan.FromSeconds(1));
        game.Enter();
        if (options.Has("--night")) game.Player.Pass(Nightfall);
        var watch = new FigureWatch(game);
        using (game.Player.Host.World.Every(FramePhase.Drawn, watch.Look)) game.Player.Pass(seconds);
        Console.WriteLine($"{seconds} seconds of a {(watch.IsDay ? "day" : "night")} at level {level}, seed {seed}");
        foreach (var measure in watch.Measures) Console.WriteLine(measure);
        foreach (var error in game.Errors) Console.Error.WriteLine(error);
        return game.Errors.Count == 0 ? 0 : 1;
    }
}

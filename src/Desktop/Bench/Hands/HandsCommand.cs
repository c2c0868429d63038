using System.Diagnostics;
using Hidamari.Desktop.Bench.Days;

namespace Hidamari.Desktop.Bench.Hands;

/// <summary>
/// ./bench hands [100] [--seed N] [--level N] [--festival] [--evening] lets an impatient player use everything that can be touched, and looks
/// after each round whether he finds back into the restaurant. The same seed touches the same things.
/// </summary>
static class HandsCommand
{
    const int Gem = 101000002;

    public static int Run(string[] arguments)
    {
        if (Options.Read(arguments, ["--seed", "--level"], ["--festival", "--evening"]) is not { } options) return 2;
        if (options.Has("--evening") && (options.Has("--level") || options.Has("--festival")))
        {
            Console.Error.WriteLine("--evening begins with a new player, who has neither a level nor a festival: leave out --level and --festival.");
            return 2;
        }
        var (rounds, seed, level) = (options.First(100), options.Find("--seed", Random.Shared.Next(1, 10_000)), options.Find("--level", 1));
        if (!CheckedPack.Prepare()) return 1;
        var (found, watch) = (0, Stopwatch.StartNew());
        // Pages of the web would open on this machine.
        Engine.Hosting.WebBrowser.Opener = _ => { };
        using var game = new SimulatedGame(OwnServer.Content, beginsAtStall: options.Has("--evening"), seed: seed);
        if (options.Has("--evening")) game.EnterStory();
        else Prepare(game, level, options.Has("--festival"));
        game.ExpectsErrors = true;
        var player = new ImpatientPlayer(game, new Random(seed));
        for (var round = 1; round <= rounds; round++)
        {
            foreach (var finding in player.PlayRound())
            {
                found++;
                Console.WriteLine($"\n[seed {seed}, level {level}, round {round}] {finding}");
            }
            Console.Error.Write($"\rround {round} of {rounds}, {watch.Elapsed.TotalMinutes:0.0} minutes ");
        }
        Console.WriteLine($"\nseed {seed}: {found} findings in {rounds} rounds on {player.Seen.Count} screens: {string.Join(", ", player.Seen.Order(StringComparer.Ordinal))}");
        return found == 0 ? 0 : 1;
    }

    /// <summary>Whoever is poor sees little.</summary>
    static void Prepare(SimulatedGame game, int level, bool isFestival)
    {
        game.Enter();
        var books = new ServerBooks(game.Records);
        books.Give(Gem, 30_000);
        if (level > 1) books.RaiseStore(level);
        if (isFestival) game.EnterFestival();
        else game.Restart();
    }
}

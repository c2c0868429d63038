using System.Globalization;
using Hidamari.Desktop.Gallery;

namespace Hidamari.Desktop.Bench;

/// <summary>
/// Measures what a picture costs to paint: CPU time of all threads, since the processor draws here as on old laptops. The ways of
/// painting take turns every few frames, so other work on the machine meets all of them alike. It also looks whether what is kept
/// from frame to frame is the same picture as one painted at once.
/// </summary>
static class PaintingCommand
{
    const int Turns = 12, FramesInATurn = 10;

    static readonly (string Name, Action<GameHost> Prepare)[] ways =
    [
        ("as played", _ => { }),
        ("all of it", host => host.Kept.Forget()),
    ];

    public static int Run(string[] arguments)
    {
        var chosen = Showing.Find(arguments.FirstOrDefault());
        if (chosen.Length == 0) return 2;
        if (!CheckedPack.Prepare()) return 1;
        return chosen.Count(showing => !Measure(showing)) == 0 ? 0 : 1;
    }

    /// <returns>False when the picture is wrong.</returns>
    static bool Measure(Showing showing)
    {
        using var host = showing.Open(540, 960);
        host.Skip(showing.Exhibit.Seconds);
        var (costs, wrong) = (new double[ways.Length], 0);
        for (var turn = 0; turn < (Turns + 1) * ways.Length; turn++)
        {
            // Another order in each round, or a motion that comes back in time with the turns would meet the same way again and again.
            var way = (turn + turn / ways.Length) % ways.Length;
            ways[way].Prepare(host);
            host.Frame();
            var start = Environment.CpuUsage.TotalTime;
            for (var i = 0; i < FramesInATurn; i++)
            {
                ways[way].Prepare(host);
                host.Frame();
            }
            // Waits for the threads that draw.
            host.Window!.Graphics.Read();
            // The first round pays for what the graphics library compiles at first sight.
            if (turn >= ways.Length) costs[way] += (Environment.CpuUsage.TotalTime - start).TotalMilliseconds / (Turns * FramesInATurn);
            wrong = Math.Max(wrong, WrongPixels.Count(host));
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{showing.Name}: {string.Join(", ", ways.Zip(costs, (way, cost) => $"{way.Name} {cost:0.0} ms"))}, share {costs[0] / costs[1]:0.00}{(wrong > 0 ? $", {wrong} WRONG PIXELS" : "")}"));
        return wrong == 0;
    }
}

using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Hidamari.Desktop.Gallery;

namespace Hidamari.Desktop.Bench;

/// <summary>Lists the frames of an exhibit, from its first one, in which the game's code takes longer than a frame can spare.</summary>
static class LongFrames
{
    const double Most = 4;

    public static int Run(string name, double seconds)
    {
        if (Showing.Find(name) is not [var showing, ..] || !CheckedPack.Prepare()) return 2;
        using var host = showing.Open(540, 960);
        // The first one hands the whole screen to the graphics card.
        host.Frame();
        for (var frame = 2; frame <= seconds * GameHost.FramesPerSecond; frame++)
        {
            host.World.Tasks.StandStill();
            var (clock, work, compiling, collecting) = (Stopwatch.GetTimestamp(), ThreadClock.Milliseconds, JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
            host.Frame();
            var (whole, own) = (Stopwatch.GetElapsedTime(clock).TotalMilliseconds, ThreadClock.Milliseconds - work);
            if (own <= Most) continue;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{frame / (double)GameHost.FramesPerSecond,6:0.00} s: {own:0.0} ms of work in {whole:0.0} ms, {(JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds:0.0} ms of compiling, {(GC.GetTotalPauseDuration() - collecting).TotalMilliseconds:0.0} ms of collecting"));
        }
        return 0;
    }
}

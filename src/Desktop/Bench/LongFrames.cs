using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using System.Runtime.InteropServices;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Hosting;

namespace Hidamari.Desktop.Bench;

/// <summary>Lists the frames of an exhibit, from its first one, in which the game's code takes longer than a frame can spare.</summary>
static unsafe partial class LongFrames
{
    const double Most = 4;
    const int ThreadTime = 3;

    public static int Run(string name, double seconds)
    {
        if (Showing.Find(name) is not [var showing, ..] || !CheckedPack.Prepare()) return 2;
        using var host = showing.Open(540, 960);
        // The first one hands the whole screen to the graphics card.
        host.Frame();
        for (var frame = 2; frame <= seconds * GameHost.FramesPerSecond; frame++)
        {
            host.World.Tasks.StandStill();
            var (clock, work, compiling, collecting) = (Stopwatch.GetTimestamp(), Work(), JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
            host.Frame();
            var (whole, own) = (Stopwatch.GetElapsedTime(clock).TotalMilliseconds, Work() - work);
            if (own <= Most) continue;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{frame / (double)GameHost.FramesPerSecond,6:0.00} s: {own:0.0} ms of work in {whole:0.0} ms, {(JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds:0.0} ms of compiling, {(GC.GetTotalPauseDuration() - collecting).TotalMilliseconds:0.0} ms of collecting"));
        }
        return 0;
    }

    /// <summary>Milliseconds that this thread has worked, whatever else the machine does.</summary>
    static double Work()
    {
        var time = stackalloc long[2];
        _ = clock_gettime(ThreadTime, time);
        return time[0] * 1e3 + time[1] / 1e6;
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, long* time);
}

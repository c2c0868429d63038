using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Hidamari.Desktop.Bench;

/// <summary>Runs only while this thread works, so that nothing else on the machine counts.</summary>
static unsafe partial class ThreadClock
{
    /// <summary>The number that the system gives to this clock.</summary>
    static readonly int id = OperatingSystem.IsMacOS() ? 16 : 3;

    public static double Milliseconds
    {
        get
        {
            // Only there other work counts too.
            if (OperatingSystem.IsWindows()) return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            var time = stackalloc long[2];
            _ = clock_gettime(id, time);
            return time[0] * 1e3 + time[1] / 1e6;
        }
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, long* secondsAndNanoseconds);
}

using System.Globalization;
using System.Runtime.InteropServices;

namespace Hidamari.Desktop.Bench;

/// <summary>Milliseconds that the game's own thread works for a frame, painting left out. Other work on the machine does not count.</summary>
readonly partial record struct FrameCost(double Median, double Longest)
{
    /// <summary>A minute: by then all pictures were looked at whether they are held too large.</summary>
    const int Frames = 3600;

    [LibraryImport("libc")]
    private static unsafe partial int clock_gettime(int clock, long* secondsAndNanoseconds);

    static unsafe double ThreadTime
    {
        get
        {
            var time = stackalloc long[2];
            _ = clock_gettime(OperatingSystem.IsMacOS() ? 16 : 3, time);
            return time[0] * 1e3 + time[1] / 1e6;
        }
    }

    public static FrameCost Of(GameHost host)
    {
        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            host.Window!.Graphics.BeginFrame();
            var start = ThreadTime;
            host.World.Step();
            host.BuildPicture();
            times[i] = ThreadTime - start;
        }
        Array.Sort(times);
        return new(times[Frames / 2], times[^1]);
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Median:0.00} {Longest,5:0.0}");
}

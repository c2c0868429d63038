using Hidamari.Engine.Hosting;

namespace Hidamari.Desktop.Bench;

/// <summary>Milliseconds of processor time that the game's code takes for a frame, painting left out. Other work on the machine does not count.</summary>
readonly record struct FrameCost(double Median, double Longest)
{
    /// <summary>A minute: by then all pictures were looked at whether they are held too large.</summary>
    const int Frames = 3600;

    public static FrameCost Of(GameHost host)
    {
        var times = new double[Frames];
        // Waits for the threads that draw.
        host.Window!.Graphics.Read();
        for (var i = 0; i < Frames; i++)
        {
            host.Window.Graphics.BeginFrame();
            var start = Environment.CpuUsage.TotalTime;
            host.World.Step();
            host.BuildPicture();
            times[i] = (Environment.CpuUsage.TotalTime - start).TotalMilliseconds;
        }
        Array.Sort(times);
        return new(times[Frames / 2], times[^1]);
    }

    public override string ToString() => string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{Median:0.00} {Longest,5:0.0}");
}

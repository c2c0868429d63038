using System.Globalization;

namespace Hidamari.Desktop.Bench;

/// <summary>Milliseconds that the game's own thread works for a frame, painting left out.</summary>
readonly record struct FrameCost(double Median, double Longest)
{
    /// <summary>A minute: by then all pictures were looked at whether they are held too large.</summary>
    const int Frames = 3600;

    public static FrameCost Of(GameHost host)
    {
        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            host.Window!.Graphics.BeginFrame();
            var start = ThreadClock.Milliseconds;
            host.World.Step();
            host.BuildPicture();
            times[i] = ThreadClock.Milliseconds - start;
        }
        Array.Sort(times);
        return new(times[Frames / 2], times[^1]);
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Median:0.00} {Longest,5:0.0}");
}

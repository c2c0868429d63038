using Hidamari.Engine.Graphics;

namespace Hidamari.Desktop.Bench;

/// <summary>Compares what a window has kept of earlier frames with the same frame painted at once.</summary>
static class WrongPixels
{
    /// <returns>How many pixels are more than one step of 255 apart.</returns>
    public static int Count(GameHost host)
    {
        var graphics = host.Window!.Graphics;
        // What rests below a blur is meant to be late.
        host.TakePicture();
        var kept = graphics.Read(host.Kept.Picture).Pixels;
        graphics.Clear(GameHost.Ground);
        graphics.Draw(host.Picture);
        var atOnce = graphics.Read().Pixels;
        var wrong = 0;
        for (var i = 0; i < kept.Length; i += 4)
            if (Apart(i) || Apart(i + 1) || Apart(i + 2)) wrong++;
        return wrong;

        bool Apart(int at) => Math.Abs(kept[at] - atOnce[at]) > 1;
    }
}

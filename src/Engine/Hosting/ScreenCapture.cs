using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Hosting;

/// <summary>Lets the game itself take a picture of its window.</summary>
public static class ScreenCapture
{
    static readonly ConditionalWeakTable<World, Func<Snapshot>> cameras = [];

    internal static void Set(World world, Func<Snapshot> take) => cameras.AddOrUpdate(world, take);

    /// <summary>What the window shows after the next drawing, so with all that was changed before the call.</summary>
    public static async Task<Snapshot> CaptureAsync()
    {
        var world = World.Current;
        await Wait.For(FramePhase.Drawn);
        return cameras.TryGetValue(world, out var take) ? take() : throw new InvalidOperationException("This world runs without a host, so there is nothing to see.");
    }
}

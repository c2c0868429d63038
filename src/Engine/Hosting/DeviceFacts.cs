/*
 * Collects name and value pairs that describe the machine and the process, read anew at each call;
 * numbers are written the same way in every culture.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Hosting;

/// <summary>The machine as far as it explains how a program behaves on it.</summary>
public static class DeviceFacts
{
    /// <summary>
    /// Whole-number division drops the rest: 1,572,864 bytes become 1.
    /// </summary>
    const long Megabyte = 1 << 20;

    /// <summary>
    /// Whatever the four tests do not recognise counts as Linux.
    /// </summary>
    public static string Platform =>
        OperatingSystem.IsAndroid() ? "Android" : OperatingSystem.IsIOS() ? "IPhonePlayer" : OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "Mac" : "Linux";

    /// <summary>
    /// The memory size is what the collector may use, so a limit set on the process can make it
    /// smaller than the machine's. Without a device the graphics entry reads "none".
    /// </summary>
    public static (string Name, string Value)[] Of(World world) =>
    [
        ("deviceName", Environment.MachineName),
        ("operatingSystem", AppFacts.OperatingSystem),
        ("processorType", $"{RuntimeInformation.ProcessArchitecture}"),
        ("processorCount", Text(Environment.ProcessorCount)),
        ("systemMemorySize", Text(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte)),
        ("usedMemorySize", Text(Environment.WorkingSet / Megabyte)),
        ("graphicsDeviceName", DrawingAhead.Of(world).Device?.Name ?? "none"),
        ("screenSize", string.Create(CultureInfo.InvariantCulture, $"{Stage.Of(world).WindowSize.X} x {Stage.Of(world).WindowSize.Y}")),
        ("runtime", RuntimeInformation.FrameworkDescription),
    ];

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}

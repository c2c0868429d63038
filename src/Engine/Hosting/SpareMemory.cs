using System.Runtime.InteropServices;

namespace Hidamari.Engine.Hosting;

/// <summary>
/// Memory that nothing uses any more and the program still keeps: the collector's, and that of the C library, where pictures lie when
/// the processor draws.
/// </summary>
public static partial class SpareMemory
{
    const int TrimThreshold = -1, OwnRoomFrom = -3, MostPools = -8;

    /// <summary>Once, before anything is drawn.</summary>
    public static void Limit()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Room of their own for pictures, which goes back as soon as they do; what each frame takes anew stays below.
            _ = SetOption(OwnRoomFrom, 1 << 18);
            _ = SetOption(TrimThreshold, 1 << 24);
            // Else every thread that draws or unpacks has a pool, and all of them keep what was once needed.
            _ = SetOption(MostPools, 2);
        }
        catch (EntryPointNotFoundException) { /* Another C library, which has its own ways. */ }
    }

    /// <summary>Only while nothing moves: it takes as long as several frames.</summary>
    public static void GiveBack()
    {
        // Only this kind of collection gives the system back what a load needed for a moment, more than a hundred megabytes.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux()) return;
        try { _ = Trim(0); }
        catch (EntryPointNotFoundException) { /* As above. */ }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}

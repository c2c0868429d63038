using System.Globalization;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Hosting;

/// <summary>
/// Memory that nothing uses any more and the program still keeps: the collector's, that of the C library, where pictures lie when the
/// processor draws, and the compiler with which it draws.
/// </summary>
public static partial class SpareMemory
{
    const int TrimThreshold = -1, OwnRoomFrom = -3, MostPools = -8;
    const int NotNeeded = 4;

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
        LeaveCompiler();
    }

    /// <summary>
    /// Where the processor draws, the driver compiles each new way of drawing, mostly while a screen opens. Until the next one, 50 MB of its
    /// program lie idle. Nothing writes to them, so the system can fetch them from the file again.
    /// </summary>
    static void LeaveCompiler()
    {
        foreach (var line in File.ReadLines("/proc/self/maps"))
        {
            if (!line.Contains("/libLLVM") || !line.Contains(" r-xp ")) continue;
            var range = line[..line.IndexOf(' ')].Split('-');
            nuint start = nuint.Parse(range[0], NumberStyles.HexNumber), end = nuint.Parse(range[1], NumberStyles.HexNumber);
            _ = Advise(start, end - start, NotNeeded);
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nuint start, nuint length, int advice);
}

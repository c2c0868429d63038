using System.Runtime.InteropServices;

namespace Hidamari.ContentPack.Building;

/// <summary>Gives a file a second name, so that versions with the same pictures take their room only once. Never write into such a file.</summary>
static partial class SharedFile
{
    public static void Create(string source, string target)
    {
        // Some disks know no second names; a copy does the same for more room.
        if (!TryLink(source, target)) File.Copy(source, target);
    }

    static bool TryLink(string source, string target) =>
        OperatingSystem.IsWindows() ? CreateHardLink(target, source, 0) : Link(source, target) == 0;

    [LibraryImport("libc", EntryPoint = "link", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Link(string source, string target);

    [LibraryImport("kernel32", EntryPoint = "CreateHardLinkW", StringMarshalling = StringMarshalling.Utf16)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool CreateHardLink(string target, string source, nint security);
}

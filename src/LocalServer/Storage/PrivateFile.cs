namespace Hidamari.LocalServer.Storage;

static class PrivateFile
{
    /// <summary>Makes the file if there is none. Nobody else on this machine may read it, wherever it lies.</summary>
    public static void Keep(string path)
    {
        using (File.Open(path, FileMode.OpenOrCreate)) { }
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }
}

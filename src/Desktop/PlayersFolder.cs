namespace Hidamari.Desktop;

/// <summary>The folder with the player's progress: his alone, and for one game at a time.</summary>
static class PlayersFolder
{
    static readonly string lockFile = "running";

    /// <summary>Two games would write over each other's records. The system gives the folder back, however the program ends.</summary>
    /// <returns>None while another game has it.</returns>
    public static FileStream? Take()
    {
        var folder = AppFacts.PersistentDataPath;
        Directory.CreateDirectory(folder);
        // Whoever can read in there can play in the player's place.
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        FileStream taken;
        try { taken = new(Path.Combine(folder, lockFile), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException) when (File.Exists(Path.Combine(folder, lockFile))) { return null; }
        CheckRights(folder);
        return taken;
    }

    /// <summary>A single start by another user, such as with sudo, leaves files that this one cannot use. Later nobody would guess why nothing works.</summary>
    static void CheckRights(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            try { File.Open(file, FileMode.Open, FileAccess.ReadWrite).Dispose(); }
            catch (IOException) { /* In use, by this game or by one that plays on another server: no question of rights. */ }
        }
    }
}

namespace Hidamari.Desktop;

/// <summary>The pack of those who work on the game. They open exhibits all the time, so it is only looked through again when a recipe can have changed.</summary>
static class CheckedPack
{
    static readonly string note = OwnServer.Content + ".checked", current = Path.Combine(OwnServer.Content, "current");

    /// <returns>False when it could not be built; then it was said why.</returns>
    public static bool Prepare()
    {
        if (!File.Exists(current) || !File.Exists(note) || File.ReadAllText(note) != State())
        {
            if (!PackCommand.BuildApart(OwnServer.Content)) return false;
            File.WriteAllText(note, State());
        }
        OwnServer.FindShippedFiles();
        return true;
    }

    /// <summary>The version in force, the day on which events depend, and the age of the programs that hold recipes.</summary>
    static string State()
    {
        var makers = Directory.GetFiles(AppContext.BaseDirectory, "Hidamari.*.dll").Where(file => Path.GetFileName(file) is not ("Hidamari.Desktop.dll" or "Hidamari.LocalServer.dll"));
        return $"{File.ReadAllText(current)} {DateTime.Today:yyyy-MM-dd} {makers.Max(File.GetLastWriteTimeUtc):O}";
    }
}

using Hidamari.ContentPack.Building;

namespace Hidamari.Desktop;

/// <summary>The pack, which is only looked through again when a recipe, the day or a file in it can have changed: that takes a second of every start.</summary>
static class CheckedPack
{
    static readonly string note = OwnServer.Content + ".checked", current = Path.Combine(OwnServer.Content, "current");

    /// <param name="tellsGaps">Whoever builds the game hears each time what its rows ask for in vain; players don't.</param>
    /// <returns>False when it could not be built; then it was said why.</returns>
    public static bool Prepare(bool tellsGaps = true)
    {
        if (!File.Exists(current) || !File.Exists(note) || File.ReadAllText(note) != State())
        {
            if (!PackCommand.BuildApart(OwnServer.Content)) return false;
            File.WriteAllText(note, State());
        }
        OwnServer.FindShippedFiles();
        if (tellsGaps)
            foreach (var gap in PackBuilder.ReadGaps(OwnServer.Content).Distinct()) Console.Error.WriteLine(gap);
        return true;
    }

    /// <summary>The version in force with its files, the day on which events depend, and the age of the programs that hold recipes.</summary>
    static string State()
    {
        // Wine finds nothing by a mask with two dots.
        var makers = Directory.GetFiles(AppContext.BaseDirectory).Where(file => Path.GetFileName(file) is var name && name.StartsWith("Hidamari.", StringComparison.Ordinal)
            && !name.StartsWith("Hidamari.Desktop.", StringComparison.Ordinal) && !name.StartsWith("Hidamari.LocalServer.", StringComparison.Ordinal));
        var version = File.ReadAllText(current);
        var files = new[] { version, "shipped" }.Select(folder => new DirectoryInfo(Path.Combine(OwnServer.Content, folder)))
            .SelectMany(folder => folder.Exists ? folder.EnumerateFiles("*", SearchOption.AllDirectories) : []).ToArray();
        return $"{version} {DateTime.Today:yyyy-MM-dd} {makers.Max(File.GetLastWriteTimeUtc):O} {files.Length} {files.Sum(file => file.Length)} {files.Select(file => file.LastWriteTimeUtc).DefaultIfEmpty().Max():O}";
    }
}

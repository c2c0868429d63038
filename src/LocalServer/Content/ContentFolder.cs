using System.Text.RegularExpressions;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Content;

/// <summary>
/// The published content. The file "current" names the version in force; each version is a folder with the files that clients download
/// ("iOS/Assets/…", "Notices/…") and, beside them, the rules of the game server and its notice board. Write "current" last, and a running server goes over to the new version.
/// </summary>
public sealed partial class ContentFolder(string root)
{
    public const string CurrentFile = "current";
    public const string MasterDataFile = "MasterData.bin";
    public const string GameRulesFile = "GameRules.json";
    public const string NoticeBoardFile = "Notices.json";

    Edition? edition;

    internal Edition Current
    {
        get
        {
            var version = File.ReadAllText(Path.Combine(root, CurrentFile)).Trim();
            return edition is { } loaded && loaded.Version == version ? loaded : edition = Load(version);
        }
    }

    /// <summary>The file that a client asks for, or null when this version has no such file.</summary>
    internal string? Find(string area, string path, string? version)
    {
        version ??= Current.Version;
        if (!VersionText().IsMatch(version)) return null;
        var folder = Path.GetFullPath(Path.Combine(root, version, area)) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(Path.Combine(folder, path));
        return file.StartsWith(folder, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }

    Edition Load(string version)
    {
        // Clients make file names of it.
        if (!VersionText().IsMatch(version)) throw new InvalidDataException($"\"{version}\" is no version of the content");
        var folder = Path.Combine(root, version);
        return new(version, new MemoryDatabase(File.ReadAllBytes(Path.Combine(folder, MasterDataFile))),
            GameRules.Read(File.ReadAllBytes(Path.Combine(folder, GameRulesFile))), NoticeBoard.Read(File.ReadAllBytes(Path.Combine(folder, NoticeBoardFile))).Notices);
    }

    [GeneratedRegex(@"^[0-9A-Za-z_-][0-9A-Za-z._-]*$")]
    private static partial Regex VersionText();
}

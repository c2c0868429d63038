using Hidamari.Desktop;

namespace Hidamari.Game.Tests;

/// <summary>The exhibits run in the folder of the project, and so do the tests that open them; the content is built once for all tests.</summary>
public sealed class ProjectFolder
{
    static readonly Lazy<string> pack = new(() =>
    {
        Directory.SetCurrentDirectory(Root);
        PackCommand.Build(OwnServer.Content);
        return OwnServer.Content;
    });

    public ProjectFolder()
    {
        _ = Pack;
        OwnServer.FindShippedFiles();
    }

    public static string Root
    {
        get
        {
            var folder = AppContext.BaseDirectory;
            while (!File.Exists(Path.Combine(folder, "Hidamari.slnx"))) folder = Path.GetDirectoryName(folder)!;
            return folder;
        }
    }

    /// <summary>All that the game shows and plays, of today.</summary>
    public static string Pack => pack.Value;
}

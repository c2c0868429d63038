using Hidamari.Desktop;

namespace Hidamari.Desktop.Tests;

/// <summary>The commands run in the folder of the project, and so do these tests; the content is built once for all of them.</summary>
public sealed class ProjectFolder
{
    public ProjectFolder()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Hidamari.slnx"))) folder = folder.Parent!;
        Directory.SetCurrentDirectory(folder.FullName);
        PackCommand.Build(OwnServer.Content);
        OwnServer.FindShippedFiles();
    }
}

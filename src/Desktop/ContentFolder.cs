namespace Hidamari.Desktop;

/// <summary>Where the content that is built on this machine lies.</summary>
static class ContentFolder
{
    /// <summary>
    /// In the folder of the project, or beside a program that was taken elsewhere. Whoever may not write there, such as further accounts of a
    /// family, has one of his own, or his game would end with the day.
    /// </summary>
    public static string Find()
    {
        var shared = Path.Combine(Home(), "artifacts", "pack");
        try
        {
            Directory.CreateDirectory(shared);
            File.Create(Path.Combine(shared, $"{Guid.NewGuid():n}.temp"), 1, FileOptions.DeleteOnClose).Dispose();
            return shared;
        }
        catch (UnauthorizedAccessException)
        {
            return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "HidamariDiner", "Content");
        }
        catch (IOException) { return shared; /* A full disk. Whoever builds there says so. */ }
    }

    static string Home()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Hidamari.slnx"))) return folder.FullName;
        return AppContext.BaseDirectory;
    }
}

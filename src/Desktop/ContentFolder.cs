namespace Hidamari.Desktop;

/// <summary>Where the content that is built on this machine lies.</summary>
static class ContentFolder
{
    /// <summary>On Linux and macOS, and on Windows.</summary>
    const int DiskIsFull = 28, WindowsDiskIsFull = unchecked((int)0x80070070);

    /// <summary>
    /// In the folder of the project, or beside a program that was taken elsewhere. Whoever may not write there, such as further accounts of a
    /// family or the owner of a read-only disk, has one of his own, or his game would end with the day.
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
        // Whoever builds on a full disk says so.
        catch (IOException fault) when (fault.HResult is DiskIsFull or WindowsDiskIsFull) { return shared; }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "HidamariDiner", "Content");
        }
    }

    static string Home()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Hidamari.slnx"))) return folder.FullName;
        return AppContext.BaseDirectory;
    }
}

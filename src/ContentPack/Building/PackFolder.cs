namespace Hidamari.ContentPack.Building;

/// <summary>
/// What lies where in the output folder. The server reads "current" and the folder of that version; the program's own files are in
/// "shipped"; "made" keeps everything that the next run can use again, and may be deleted.
/// </summary>
sealed class PackFolder(string root)
{
    public string Current => Path.Combine(root, "current");
    public string Shipped => Path.Combine(root, "shipped");
    public string Drawn => Path.Combine(root, "made", "drawn");
    public string Files => Path.Combine(root, "made", "files");
    public string Index => Path.Combine(root, "made", "index.json");
    public string Version(string version) => Path.Combine(root, version);

    /// <summary>Two programs may start at once; the second finds the first one's work done.</summary>
    public FileStream Lock(CancellationToken token)
    {
        Directory.CreateDirectory(root);
        while (true)
        {
            token.ThrowIfCancellationRequested();
            try { return new FileStream(Path.Combine(root, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) when (File.Exists(Path.Combine(root, "lock"))) { Thread.Sleep(100); }
        }
    }

    /// <summary>A killed builder must leave no half file under the final name.</summary>
    public static void WriteWhole(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = $"{path}.{Guid.NewGuid():n}.temp";
        try
        {
            File.WriteAllBytes(unfinished, bytes);
            File.Move(unfinished, path, overwrite: true);
        }
        finally { File.Delete(unfinished); }
    }

    /// <summary>Leaves the version in force and the one before, which a running client may still use, and drops pictures that no run has used for a week.</summary>
    public void Prune(string version, IEnumerable<string> storedFiles)
    {
        var old = new DirectoryInfo(root).GetDirectories().Where(folder => folder.Name != version && File.Exists(Path.Combine(folder.FullName, GameContent.RulesFile)))
            .OrderByDescending(folder => folder.LastWriteTimeUtc).Skip(1);
        foreach (var folder in old) folder.Delete(recursive: true);

        var wanted = storedFiles.ToHashSet();
        foreach (var file in Directory.EnumerateFiles(Files))
            if (!wanted.Contains(Path.GetFileName(file))) File.Delete(file);
        if (!Directory.Exists(Drawn)) return;
        foreach (var file in Directory.EnumerateFiles(Drawn))
            if (File.GetLastWriteTimeUtc(file) < DateTime.UtcNow.AddDays(-7)) File.Delete(file);
    }
}

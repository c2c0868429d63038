using System.Text.Json;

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

    /// <summary>A killed builder must leave no half file under the final name. What is there already is not written again: the disk may be full by now.</summary>
    public static void WriteWhole(string path, byte[] bytes)
    {
        if (Holds(path, bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = $"{path}.{Guid.NewGuid():n}.temp";
        try
        {
            File.WriteAllBytes(unfinished, bytes);
            File.Move(unfinished, path, overwrite: true);
        }
        finally { File.Delete(unfinished); }
    }

    /// <summary>Empty when nothing was made yet, or by a killed run or an older builder: then all is made anew.</summary>
    public static Dictionary<string, T> ReadIndex<T>(string path)
    {
        try { return JsonSerializer.Deserialize<Dictionary<string, T>>(File.ReadAllBytes(path), JsonSerializerOptions.Strict) ?? []; }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException or JsonException) { return []; }
    }

    public static bool Holds(string path, ReadOnlySpan<byte> bytes) => HasSize(path, bytes.Length) && bytes.SequenceEqual(File.ReadAllBytes(path));

    /// <summary>A power cut leaves files short that the system had yet to write.</summary>
    public static bool HasSize(string path, long size) => new FileInfo(path) is { Exists: true } file && file.Length == size;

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

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Writes whole files so that a reader finds the old or the new content, never a part, whenever the process ends.</summary>
static class RecordFiles
{
    public static void Write(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var draft = path + ".new";
        using (var stream = new FileStream(draft, FileMode.Create, FileAccess.Write))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        File.Move(draft, path, overwrite: true);
    }

    public static void Delete(string path)
    {
        if (File.Exists(path)) File.Delete(path);
    }

    public static void SetAside(string path)
    {
        if (File.Exists(path)) File.Move(path, path + ".unreadable", overwrite: true);
    }
}

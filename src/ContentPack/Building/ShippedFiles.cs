/*
 * Keeps the folder of files that ship with the program in step with the parts, through an index of
 * keys and hashes. Write checks the parts in parallel, takes over what still fits and makes the
 * rest, then deletes strangers and saves the index last.
 */
using System.Collections.Concurrent;
using System.IO.Hashing;
using System.Text.Json;
using Hidamari.Client.Assets;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Building;

/// <summary>Writes what comes with the program: raw files under their own paths, containers as <see cref="BuiltInContent"/> opens them.</summary>
sealed class ShippedFiles(PackFolder folder)
{
    sealed record Entry(string Key, string? Contents, string File, ulong Hash);

    /// <summary>
    /// Cuts off the root with its slash and the last extension: Title/logo.png below the asset
    /// directory becomes Title/logo.
    /// </summary>
    public static string LoadPath(PackPart part)
    {
        var root = part.IsRaw ? BundleConstant.RawAssetDirectoryPath : AssetTargetFactory.AssetDirectory;
        return Path.ChangeExtension(part.ProjectPath[(root.Length + 1)..], null);
    }

    public void Write(IEnumerable<PackPart> parts, Action<string> mistake)
    {
        Directory.CreateDirectory(folder.Shipped);
        var index = Path.Combine(folder.Shipped, "index.json");
        var known = PackFolder.ReadIndex<Entry>(index);
        var written = new ConcurrentDictionary<string, Entry>();
        Parallel.ForEach(parts.Where(part => part.Shipped), part =>
        {
            try
            {
                // A missing or damaged file counts as no entry, so it is made again even if its
                // key is unchanged.
                var old = known.TryGetValue(part.ProjectPath, out var entry) && IsWhole(entry) ? entry : null;
                written[part.ProjectPath] = old?.Key == part.Key ? old : Write(part, old);
            }
            catch (Exception e) { mistake($"{part.ProjectPath}: {e.Message}"); }
        });
        // The game opens whatever lies there. An index that cannot be read knows nothing of older files.
        var wanted = written.Values.Select(entry => Path.GetFullPath(Path.Combine(folder.Shipped, entry.File))).Append(Path.GetFullPath(index)).ToHashSet();
        // A part that failed is not in written: its older file goes as well, and the next run
        // starts it afresh.
        foreach (var file in Directory.EnumerateFiles(folder.Shipped, "*", SearchOption.AllDirectories))
            if (!wanted.Contains(Path.GetFullPath(file))) File.Delete(file);
        PackFolder.WriteWhole(index, JsonSerializer.SerializeToUtf8Bytes(new SortedDictionary<string, Entry>(written, StringComparer.Ordinal)));
    }

    bool IsWhole(Entry entry) =>
        Path.Combine(folder.Shipped, entry.File) is var path && File.Exists(path) && XxHash3.HashToUInt64(File.ReadAllBytes(path)) == entry.Hash;

    Entry Write(PackPart part, Entry? old)
    {
        var draft = part.Begin(LoadPath(part));
        // Same contents under a new key: only the key in the index changes, and nothing is made.
        if (draft.Contents != null && draft.Contents == old?.Contents) return old with { Key = part.Key };
        var bytes = draft.Make().Bytes;
        // Raw files keep their path; the name of a container also depends on its checksum.
        var file = part.IsRaw ? part.ProjectPath[(BundleConstant.RawAssetDirectoryPath.Length + 1)..] : BuiltInContent.FileName(LoadPath(part), ContainerWriter.Crc(bytes));
        PackFolder.WriteWhole(Path.Combine(folder.Shipped, file), bytes);
        return new(part.Key, draft.Contents, file, XxHash3.HashToUInt64(bytes));
    }
}

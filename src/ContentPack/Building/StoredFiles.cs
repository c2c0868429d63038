using System.Collections.Concurrent;
using System.Text.Json;
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Streams;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Building;

/// <summary>Finished files as they are served, scrambled, and what the catalog says of them. A file with the same key is taken over, and one with the same contents too.</summary>
sealed class StoredFiles
{
    public sealed record Entry(string Key, string? Contents, string VersionedFileName, long Size, ContentHash Hash, uint Crc, IReadOnlyList<string> Names);

    readonly PackFolder folder;
    readonly DateTime indexed;
    readonly Dictionary<string, Entry> known;
    readonly ConcurrentDictionary<string, Entry> used = [];
    readonly AssetEncodeStreamFactory scrambling = new();

    public StoredFiles(PackFolder folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder.Files);
        indexed = File.GetLastWriteTimeUtc(folder.Index);
        known = PackFolder.ReadIndex<Entry>(folder.Index);
    }

    public IReadOnlyCollection<Entry> Used => [.. used.Values];

    /// <summary>A version that has the file as it was must be laid out anew.</summary>
    public bool HasWritten { get; private set; }

    /// <summary>Tells roughly how long a file takes to make; 0 if there was none.</summary>
    public long LastSize(string loadPath) => known.GetValueOrDefault(loadPath)?.Size ?? 0;

    /// <summary>Makes the file unless it is there. Safe to call on several threads for different load paths.</summary>
    public CatalogItem Get(PackPart part, string loadPath, string name)
    {
        var old = known.TryGetValue(loadPath, out var entry) && IsWhole(Item(part, loadPath, entry)) ? entry : null;
        return Item(part, loadPath, used[loadPath] = old?.Key == part.Key ? old : Make(part, loadPath, name, old));
    }

    /// <summary>What was touched after the index was written is read through: it may be a copy, or damaged.</summary>
    bool IsWhole(CatalogItem item)
    {
        var path = PathOf(item.VersionedFileName);
        if (!PackFolder.HasSize(path, item.Size)) return false;
        if (File.GetLastWriteTimeUtc(path) <= indexed) return true;
        using var plain = scrambling.CreateAssetStream(File.OpenRead(path), EncryptionInfo.Of(item));
        var bytes = new byte[item.Size];
        plain.ReadExactly(bytes);
        return RuntimeUtility.GetXxHash64(bytes) == item.Hash;
    }

    static CatalogItem Item(PackPart part, string loadPath, Entry entry) => new()
    {
        LoadPath = loadPath, AssetPath = part.ProjectPath, FileName = FileName(loadPath), VersionedFileName = entry.VersionedFileName,
        IsBundle = !part.IsRaw, Size = entry.Size, OriginalSize = entry.Size, Hash = entry.Hash, Crc = entry.Crc,
    };

    static string FileName(string loadPath) => RuntimeUtility.TextToMd5(loadPath) + ".asset";

    Entry Make(PackPart part, string loadPath, string name, Entry? old)
    {
        var draft = part.Begin(name);
        if (draft.Contents != null && draft.Contents == old?.Contents) return old with { Key = part.Key };
        var (bytes, names) = draft.Make();
        var hash = RuntimeUtility.GetXxHash64(bytes);
        // The key of the scrambling follows from the load path: equal contents of two load paths must not share one stored file.
        var entry = new Entry(part.Key, draft.Contents, $"{RuntimeUtility.TextToMd5(loadPath)}{hash.Y:x8}{hash.X:x8}", bytes.Length, hash, part.IsRaw ? 0 : ContainerWriter.Crc(bytes), names);
        var scrambled = new MemoryStream(bytes.Length);
        using (var to = scrambling.CreateAssetStream(scrambled, EncryptionInfo.Of(Item(part, loadPath, entry)))) to.Write(bytes, 0, bytes.Length);
        PackFolder.WriteWhole(PathOf(entry.VersionedFileName), scrambled.ToArray());
        HasWritten = true;
        return entry;
    }

    public string PathOf(string versionedFileName) => Path.Combine(folder.Files, versionedFileName);

    public void SaveIndex() => PackFolder.WriteWhole(folder.Index, JsonSerializer.SerializeToUtf8Bytes(new SortedDictionary<string, Entry>(used)));
}

using System.Text.Json.Serialization;

namespace Hidamari.Client.Assets.Sevrane.Catalogs;

/// <summary>
/// One file of a resource version. Items are told apart by identity: counts and caches have them as keys, so this must not become a
/// record. Nothing changes an item once its catalog is read, and every thread may read it.
/// </summary>
public sealed class CatalogItem
{
    /// <summary>What screens ask for; unique within a catalog.</summary>
    [JsonPropertyName("loadPath")] public string LoadPath { get; set; } = "";

    /// <summary>The name of the object inside its container.</summary>
    [JsonPropertyName("assetPath")] public string AssetPath { get; set; } = "";

    /// <summary>The name on the content server, and the text behind the file's first scrambling key.</summary>
    [JsonPropertyName("fileName")] public string FileName { get; set; } = "";

    /// <summary>The name in the local store; a file counts as downloaded when one of this name exists.</summary>
    [JsonPropertyName("versionedFileName")] public string VersionedFileName { get; set; } = "";

    /// <summary>A content container; otherwise a raw file.</summary>
    [JsonPropertyName("isAssetBundle")] public bool IsBundle { get; set; }

    /// <summary>Bytes as served and stored.</summary>
    [JsonPropertyName("size")] public long Size { get; set; }

    /// <summary>Bytes of the unscrambled content.</summary>
    [JsonPropertyName("originalSize")] public long OriginalSize { get; set; }

    [JsonPropertyName("hash")] public ContentHash Hash { get; set; }
    [JsonPropertyName("crc")] public uint Crc { get; set; }
    [JsonPropertyName("downloadStep")] public int DownloadStep { get; set; }

    /// <summary>Load paths of containers that must be loaded with this one.</summary>
    [JsonPropertyName("dependencies")] public List<string>? Dependencies { get; set; }

    public override string ToString() =>
        $"loadPath: {LoadPath}, assetPath: {AssetPath}, fileName: {FileName}, versionedFileName: {VersionedFileName}, isAssetBundle: {IsBundle}, "
        + $"size: {Size}, hash: {Hash}, crc: {Crc}, downloadStep: {DownloadStep}, dependencies: {string.Join(" ", Dependencies ?? [])}";
}

/// <summary>The XXH3 64-bit hash of the unscrambled bytes: <paramref name="X"/> holds its low half, <paramref name="Y"/> the high one.</summary>
public readonly record struct ContentHash([property: JsonPropertyName("x")] uint X, [property: JsonPropertyName("y")] uint Y);

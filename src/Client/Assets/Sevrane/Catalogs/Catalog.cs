using System.Text.Json;
using System.Text.Json.Serialization;

namespace Hidamari.Client.Assets.Sevrane.Catalogs;

/// <summary>Every downloadable file of one resource version.</summary>
public sealed class Catalog
{
    public static readonly Catalog Empty = new();

    [JsonPropertyName("items"), JsonRequired] public List<CatalogItem> Items { get; set; } = [];
    [JsonPropertyName("totalSize")] public long TotalSize { get; set; }

    /// <summary>None for no bytes at all: the index refuses that, where an empty catalog would hide the damage.</summary>
    public static Catalog? FromJson(ReadOnlySpan<byte> utf8) => utf8.IsEmpty ? null : JsonSerializer.Deserialize<Catalog>(utf8);

    public byte[] ToJson() => JsonSerializer.SerializeToUtf8Bytes(this);
}

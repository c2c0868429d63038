using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets;

/// <summary>The scrambling of the game's files. The client reads and the pack builder writes through it, so the two cannot drift apart.</summary>
public sealed class AssetEncodeStreamFactory : IAssetEncodeStreamFactory
{
    /// <summary>The content server scrambles its catalogs with these two texts.</summary>
    const string CatalogKey1 = "content-catalog-key-", CatalogKey2 = "catalog";

    public Stream CreateAssetStream(Stream baseStream, EncryptionInfo info) => !info.IsBundle && IsPlain(info.LoadPath)
        ? baseStream
        : new EncryptStream(baseStream, CreateHash(info.FileName), CreateHash(info.FileSize.ToString(CultureInfo.InvariantCulture)));

    public Stream CreateCatalogStream(Stream baseStream) => new EncryptStream(baseStream, CreateHash(CatalogKey1), CreateHash(CatalogKey2));

    /// <summary>Sounds and movies are opened by their players, which know nothing of the scrambling.</summary>
    static bool IsPlain(string loadPath) =>
        loadPath.StartsWith("Sounds", StringComparison.Ordinal) || loadPath.StartsWith("Movies", StringComparison.Ordinal);

    static byte[] CreateHash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));
}

namespace Hidamari.Client.Assets.Sevrane.Streams;

/// <summary>Gives the plain bytes of stored files. The caller owns the result, and with it the base stream.</summary>
public interface IAssetEncodeStreamFactory
{
    Stream CreateAssetStream(Stream baseStream, EncryptionInfo info);
    Stream CreateCatalogStream(Stream baseStream);
}

/// <summary>What is known of a file when it is opened.</summary>
/// <param name="FileSize">Bytes as stored.</param>
public readonly record struct EncryptionInfo(string AssetPath, string LoadPath, string FileName, long FileSize, bool IsBundle)
{
    public static EncryptionInfo Of(Catalogs.CatalogItem item) => new(item.AssetPath, item.LoadPath, item.FileName, item.Size, item.IsBundle);
}

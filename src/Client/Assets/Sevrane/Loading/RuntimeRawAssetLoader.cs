/*
 * Produces a RawAsset per request, with the path alone or with the bytes read through ItemFiles.
 * Bytes are checked by length and hash before they are handed out, and a failure other than
 * cancellation becomes a RawAssetBrokenException that names the file.
 */
using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>Hands out raw files: their paths alone, unread, or with their plain bytes.</summary>
/// <param name="isChecked">Compares the bytes with the catalog's hash.</param>
public sealed class RuntimeRawAssetLoader(ItemFiles files, bool deleteFileWhenException, bool isChecked = true)
{
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) =>
        ItemFiles.LoadAllAsync(requests.Select(LoadRawAssetAsync), deleteFileWhenException);

    public async Task<RawAsset> LoadRawAssetAsync(RawAssetRequest request)
    {
        var item = request.CatalogItem;
        var path = files.PathOf(item);
        // Without data the file is not even opened, so neither its existence nor its hash is
        // checked here.
        if (!request.WithData) return new RawAsset(path, null);
        try
        {
            await using var stream = await files.OpenAsync(item);
            // Only scrambled files are measured: with an OriginalSize of 100, a stream of 96 bytes
            // fails before anything is read.
            if (files.AreScrambled && stream.Length != item.OriginalSize) throw new InvalidDataException($"The file has {stream.Length} bytes in place of {item.OriginalSize}.");
            var (data, isRight) = await World.Current.Tasks.Outside(Task.Run(() =>
            {
                var bytes = new byte[stream.Length];
                stream.ReadExactly(bytes);
                // With isChecked off the hash is not computed at all.
                return (bytes, !isChecked || RuntimeUtility.GetXxHash64(bytes) == item.Hash);
            }));
            return isRight ? new RawAsset(path, data) : throw new RawAssetBrokenException("アセットのハッシュがカタログと一致しませんでした。", item, path);
        }
        catch (Exception e) when (e is not (OperationCanceledException or RawAssetBrokenException))
        {
            throw new RawAssetBrokenException("アセットをロードできませんでした。", item, path, e);
        }
    }
}

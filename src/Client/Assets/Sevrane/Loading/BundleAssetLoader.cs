/*
 * Takes one object per request out of already opened containers, with the requests of a call
 * started side by side. A missing object or a failure becomes a NullAssetException that carries
 * the item and the type, while cancellation passes through.
 */
using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>Takes objects out of loaded containers.</summary>
public sealed class BundleAssetLoader
{
    public Task<object[]> LoadAssetsAsync(IReadOnlyList<BundleAssetRequest> requests) => Together.All([.. requests.Select(LoadAssetAsync)]);

    public static async Task<object> LoadAssetAsync(BundleAssetRequest request)
    {
        var (item, bundle, type) = request;
        try
        {
            // Null never leaves as a result, so the caller may cache what it gets unchecked.
            return await World.Current.Content.TakeAsync(bundle, item.AssetPath, type)
                ?? throw new NullAssetException("アセットバンドルから取り出したアセットがnullでした。", item, type);
        }
        // Only the end of its manager closes a container in use.
        catch (ObjectDisposedException e) { throw new OperationCanceledException(null, e); }
        catch (Exception e) when (e is not (OperationCanceledException or NullAssetException))
        {
            throw new NullAssetException("アセットの取り出しに失敗しました", item, type, e);
        }
    }
}

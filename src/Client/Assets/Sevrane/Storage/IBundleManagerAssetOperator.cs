using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Storage;

/// <summary>
/// All that the catalog-driven manager wants of disk, network and engine. Results come in the order of the requests. It ends with its
/// manager, and with it all downloads: those of the next one write the same files.
/// </summary>
public interface IBundleManagerAssetOperator : IDisposable
{
    /// <summary>The version text that was made current last, unchanged.</summary>
    Task<string> LoadCatalogVersionAsync();
    Task WriteCatalogVersionAsync(string version);
    Task<Catalog?> LoadCatalogAsync(string version);
    Task DeleteCatalogAsync(string version);

    Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items);
    Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests);
    Task<object[]> LoadBundleAssets(IReadOnlyList<BundleAssetRequest> requests);
    Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests);

    Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests);
    Task DownloadCatalogAsync(string version);

    bool ExistsFile(CatalogItem item);
    Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token);
    Task<CatalogItem[]> CollectNotDownloadedCatalogItems(IReadOnlyCollection<CatalogItem> items, CancellationToken token);
    Task DeleteFiles(IReadOnlyList<AssetFileInfo> files, CancellationToken token);
}

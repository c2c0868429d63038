using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets.Sevrane.Storage;

/// <summary>The local store with a downloader. A stored file that fails to load is deleted, so that it is fetched again.</summary>
public sealed class BundleManagerAssetOperator(FileAddressProvider addressProvider, IDownloader downloader, IAssetEncodeStreamFactory encodeStreamFactory)
    : IBundleManagerAssetOperator
{
    readonly BundleAssetLoader bundleAssetLoader = new();
    readonly RuntimeSceneLoader sceneLoader = new();
    readonly CatalogOperator catalogOperator = new(addressProvider, encodeStreamFactory);
    readonly CatalogVersionOperator catalogVersionOperator = new(addressProvider);
    readonly BundleLoader bundleLoader = new(new(addressProvider, encodeStreamFactory), deleteFileWhenException: true);
    readonly RuntimeRawAssetLoader rawAssetLoader = new(new(addressProvider, encodeStreamFactory), deleteFileWhenException: true);
    readonly AssetFileOperator assetFileOperator = new(addressProvider);

    public Task<string> LoadCatalogVersionAsync() => catalogVersionOperator.ReadVersionAsync();
    public Task WriteCatalogVersionAsync(string version) => catalogVersionOperator.WriteVersionAsync(version);
    public Task<Catalog?> LoadCatalogAsync(string version) => catalogOperator.LoadCatalogAsync(version);
    public Task DeleteCatalogAsync(string version) => catalogOperator.DeleteCatalogAsync(version);
    public Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items) => bundleLoader.LoadBundlesAsync(items);
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) => rawAssetLoader.LoadRawAssetsAsync(requests);
    public Task<object[]> LoadBundleAssets(IReadOnlyList<BundleAssetRequest> requests) => bundleAssetLoader.LoadAssetsAsync(requests);
    public Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests) => sceneLoader.LoadScenesAsync(requests);
    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => downloader.DownloadCatalogItemsAsync(version, requests);
    public Task DownloadCatalogAsync(string version) => downloader.DownloadCatalogAsync(version);
    public bool ExistsFile(CatalogItem item) => assetFileOperator.ExistsFile(item);
    public Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token) => assetFileOperator.CollectAssetFileInfoAsync(token);
    public Task<CatalogItem[]> CollectNotDownloadedCatalogItems(IReadOnlyCollection<CatalogItem> items, CancellationToken token) =>
        assetFileOperator.CollectNotDownloadedCatalogItemsAsync(items, token);
    public Task DeleteFiles(IReadOnlyList<AssetFileInfo> files, CancellationToken token) => assetFileOperator.DeleteFilesAsync(files, token);
    public void Dispose() => downloader.Dispose();
}

/*
 * Joins the parts of a local store behind one interface: catalog and version files, the loaders,
 * the stored item files and the downloader. Most calls are handed straight on. Loads that read
 * item files pass through LoadAsync, which cleans the store when a file proves broken and then
 * lets the failure go on to the caller. For that it needs the sizes from the catalog, so
 * LoadCatalogAsync remembers the one it loaded last.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets.Sevrane.Storage;

/// <summary>
/// The local store with a downloader. A stored file that fails to load is deleted, so that it is fetched again, and with it all that have not their
/// size: a bad disk seldom harms one alone, and the player would have to start again for each.
/// </summary>
public sealed class BundleManagerAssetOperator(FileAddressProvider addressProvider, IDownloader downloader, IAssetEncodeStreamFactory encodeStreamFactory)
    : IBundleManagerAssetOperator
{
    readonly BundleAssetLoader bundleAssetLoader = new();
    readonly RuntimeSceneLoader sceneLoader = new();
    readonly CatalogOperator catalogOperator = new(addressProvider, encodeStreamFactory);
    readonly CatalogVersionOperator catalogVersionOperator = new(addressProvider);
    /// <summary>
    /// The loader is told to delete the file that failed; LoadAsync looks after the others.
    /// </summary>
    readonly BundleLoader bundleLoader = new(new(addressProvider, encodeStreamFactory), deleteFileWhenException: true);
    readonly RuntimeRawAssetLoader rawAssetLoader = new(new(addressProvider, encodeStreamFactory), deleteFileWhenException: true);
    readonly AssetFileOperator assetFileOperator = new(addressProvider);
    /// <summary>
    /// Null until a catalog was loaded; the cleanup then knows no sizes and deletes nothing. A load
    /// that throws leaves the former one in place.
    /// </summary>
    Catalog? catalog;

    public Task<string> LoadCatalogVersionAsync() => catalogVersionOperator.ReadVersionAsync();
    public Task WriteCatalogVersionAsync(string version) => catalogVersionOperator.WriteVersionAsync(version);
    public async Task<Catalog?> LoadCatalogAsync(string version) => catalog = await catalogOperator.LoadCatalogAsync(version);
    public Task DeleteCatalogAsync(string version) => catalogOperator.DeleteCatalogAsync(version);
    public Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items) => LoadAsync(bundleLoader.LoadBundlesAsync(items));
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) => LoadAsync(rawAssetLoader.LoadRawAssetsAsync(requests));
    /// <summary>
    /// Not wrapped in LoadAsync: it takes objects out of containers that are already loaded.
    /// </summary>
    public Task<object[]> LoadBundleAssets(IReadOnlyList<BundleAssetRequest> requests) => bundleAssetLoader.LoadAssetsAsync(requests);
    public Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests) => sceneLoader.LoadScenesAsync(requests);
    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => downloader.DownloadCatalogItemsAsync(version, requests);
    public Task DownloadCatalogAsync(string version) => downloader.DownloadCatalogAsync(version);
    public bool ExistsFile(CatalogItem item) => assetFileOperator.ExistsFile(item);
    public Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token) => assetFileOperator.CollectAssetFileInfoAsync(token);
    public Task<CatalogItem[]> CollectNotDownloadedCatalogItems(IReadOnlyCollection<CatalogItem> items, CancellationToken token) =>
        assetFileOperator.CollectNotDownloadedCatalogItemsAsync(items, token);
    public Task DeleteFiles(IReadOnlyList<AssetFileInfo> files, CancellationToken token) => assetFileOperator.DeleteFilesAsync(files, token);
    /// <summary>
    /// The downloader is handed in from outside, yet it ends here, so it must not be shared with
    /// another operator.
    /// </summary>
    public void Dispose() => downloader.Dispose();

    /// <summary>
    /// Only an AggregateException with at least one IBrokenFile among its direct inner exceptions
    /// starts the cleanup; other failures pass through untouched.
    /// </summary>
    async Task<T> LoadAsync<T>(Task<T> load)
    {
        try { return await load; }
        catch (AggregateException failures) when (failures.InnerExceptions.Any(failure => failure is IBrokenFile))
        {
            // Several items may name the same stored file, and ToDictionary would throw on the
            // second.
            var sizes = (catalog?.Items ?? []).DistinctBy(item => item.VersionedFileName).ToDictionary(item => item.VersionedFileName, item => item.Size);
            // No token is passed here or to the deletion, so the cleanup cannot be cancelled
            // halfway.
            var stored = await CollectAssetFileInfoAsync(default);
            // With 4096 in the catalog, a stored file of 1024 bytes goes and one of 4096 stays,
            // even if its contents are damaged. A file the catalog does not name stays too, as
            // there is no size to compare.
            await DeleteFiles([.. stored.Where(file => sizes.TryGetValue(file.FileName, out var size) && size != file.Size)], default);
            // The load still fails after the cleanup: nothing is fetched or tried again here.
            throw;
        }
    }
}

/*
 * Serves the catalog-driven manager from files that shipped with the application. Reads go through
 * the same operators and loaders as in a local store, but these are told that the files are
 * packaged, and that a failed load must not delete anything. Whatever would download, delete or
 * list stored files completes at once with nothing done. The answers fit together: each item
 * exists, so none is left to download, and no file is offered for deletion.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets.Sevrane.Packaged;

/// <summary>Content inside an application package, which can only be read, file by file: everything counts as there, nothing is ever deleted.</summary>
public sealed class AndroidBundleManagerAssetOperator(FileAddressProvider addressProvider, IAssetEncodeStreamFactory encodeStreamFactory) : IBundleManagerAssetOperator
{
    readonly CatalogOperator catalogOperator = new(addressProvider, encodeStreamFactory, isPackaged: true);
    readonly CatalogVersionOperator catalogVersionOperator = new(addressProvider, isPackaged: true);
    /// <summary>
    /// Deletion after a failure pays only where a file can be fetched again; here
    /// DownloadCatalogItemsAsync brings nothing back.
    /// </summary>
    readonly BundleLoader bundleLoader = new(new(addressProvider, encodeStreamFactory, isPackaged: true), deleteFileWhenException: false);
    readonly BundleAssetLoader bundleAssetLoader = new();
    readonly RuntimeRawAssetLoader rawAssetLoader = new(new(addressProvider, encodeStreamFactory, isPackaged: true), deleteFileWhenException: false, isChecked: false);
    readonly RuntimeSceneLoader sceneLoader = new();

    public Task<string> LoadCatalogVersionAsync() => catalogVersionOperator.ReadVersionAsync();
    /// <summary>
    /// Completes without writing, as the operator was made with isPackaged. A later
    /// LoadCatalogVersionAsync still gives the shipped text.
    /// </summary>
    public Task WriteCatalogVersionAsync(string version) => catalogVersionOperator.WriteVersionAsync(version);
    public Task<Catalog?> LoadCatalogAsync(string version) => catalogOperator.LoadCatalogAsync(version);
    public Task DeleteCatalogAsync(string version) => Task.CompletedTask;
    public Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items) => bundleLoader.LoadBundlesAsync(items);
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) => rawAssetLoader.LoadRawAssetsAsync(requests);
    public Task<object[]> LoadBundleAssets(IReadOnlyList<BundleAssetRequest> requests) => bundleAssetLoader.LoadAssetsAsync(requests);
    public Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests) => sceneLoader.LoadScenesAsync(requests);
    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => Task.CompletedTask;
    public Task DownloadCatalogAsync(string version) => Task.CompletedTask;
    /// <summary>
    /// Answers without a look into the package, so it says nothing about whether the item can
    /// really be read.
    /// </summary>
    public bool ExistsFile(CatalogItem item) => true;
    public Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token) => Task.FromResult<AssetFileInfo[]>([]);
    /// <summary>
    /// Must agree with ExistsFile: an item reported here would be waited for, while the download
    /// methods do nothing.
    /// </summary>
    public Task<CatalogItem[]> CollectNotDownloadedCatalogItems(IReadOnlyCollection<CatalogItem> items, CancellationToken token) => Task.FromResult<CatalogItem[]>([]);
    public Task DeleteFiles(IReadOnlyList<AssetFileInfo> files, CancellationToken token) => Task.CompletedTask;
    /// <summary>
    /// Holds no downloader, so there are no transfers to end.
    /// </summary>
    public void Dispose() { }
}

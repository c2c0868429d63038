/*
 * Forwards content requests to one replaceable inner manager, so callers can keep the same object
 * while what stands behind it changes. Initialize must come first; it disposes the manager held
 * before and takes over the new one. Requests then go through the Manager property, which checks
 * the state before it hands out the inner manager. Unload takes a path of its own and is still
 * accepted after Dispose. Dispose is final: a later Initialize throws.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets;

/// <summary>What the whole game asks for content. Each start-up hands it the managers that it built; it owns them.</summary>
public sealed class AppAssetManager : IAssetManager
{
    /// <summary>
    /// Null before the first Initialize and again after Dispose; the two flags tell these cases
    /// apart.
    /// </summary>
    IAssetManager? manager;
    /// <summary>
    /// Neither flag is ever reset. After Dispose both can be true, which is how Unload passes its
    /// check at that point.
    /// </summary>
    bool isInitialized, isDisposed;

    public void Initialize(IAssetManager assetManager)
    {
        // Checked before anything is taken over: when this throws, the caller still owns the
        // manager that it passed in.
        CheckDisposed();
        // The old manager goes before the new one is stored, so loads made through it are not
        // carried over.
        manager?.Dispose();
        (manager, isInitialized) = (assetManager, true);
    }

    IAssetManager Manager
    {
        get
        {
            // The order decides the error: an object disposed without ever being initialized
            // reports InvalidOperationException, one disposed after use ObjectDisposedException.
            CheckInitialized();
            CheckDisposed();
            return manager!;
        }
    }

    void CheckInitialized()
    {
        if (!isInitialized) throw new InvalidOperationException("初期化されていません");
    }

    void CheckDisposed()
    {
        if (isDisposed) throw new ObjectDisposedException(nameof(AppAssetManager), "Dispose済みです");
    }

    /// <summary>
    /// The members that return no task throw a failed check straight at the caller, before any
    /// callback is registered.
    /// </summary>
    public void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class => Manager.Load(loadPath, onAssetLoaded);
    public void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded) => Manager.LoadRaw(loadPath, withData, onAssetLoaded);
    public void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded) => Manager.LoadScene(loadPath, sceneParameters, onSceneLoaded);
    public void Download(string loadPath) => Manager.Download(loadPath);

    // Awaitable operations report a failed check through their task, so they are async although they only forward.
    public async Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class => await Manager.LoadImmediatelyAsync<T>(loadPath);
    public async Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData) => await Manager.LoadRawImmediatelyAsync(loadPath, withData);
    public async Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters) => await Manager.LoadSceneImmediatelyAsync(loadPath, sceneParameters);
    public async Task DownloadImmediatelyAsync(string loadPath) => await Manager.DownloadImmediatelyAsync(loadPath);
    public async Task WaitAsync() => await Manager.WaitAsync();

    /// <summary>Screens that outlive the managers give their loads back in vain, without an error.</summary>
    public void Unload(string loadPath)
    {
        // Only a missing Initialize is an error here. After Dispose the manager is null and the
        // call does nothing, whereas Load would throw.
        CheckInitialized();
        manager?.Unload(loadPath);
    }

    public async Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token) =>
        await Manager.GetCatalogItemsAsync(downloadStep, includeDownloadedFile, token);
    public async Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token) =>
        await Manager.GetAllCatalogItemsAsync(includeDownloadedFile, token);
    public async Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token) => await Manager.CollectUnusableAssetFilesAsync(token);
    public async Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token) => await Manager.CollectAllAssetFilesAsync(token);
    public async Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token) => await Manager.DeleteFilesAsync(deleteFileInfo, token);
    public async Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems) => await Manager.DownloadCatalogItemsAsync(catalogItems);
    public bool ExistsInCatalog(string loadPath) => Manager.ExistsInCatalog(loadPath);
    public bool HasDownloaded(string loadPath) => Manager.HasDownloaded(loadPath);
    public bool HasVersion() => Manager.HasVersion();
    public async Task UpdateVersionAsync(string version) => await Manager.UpdateVersionAsync(version);
    public bool ShouldUpdate(string version) => Manager.ShouldUpdate(version);

    public void Dispose()
    {
        // A second call finds null and only sets the flag again.
        manager?.Dispose();
        (manager, isDisposed) = (null, true);
    }
}

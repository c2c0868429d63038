/*
 * Serves assets, raw files and scenes from built-in content through an IEmbedManagerAssetOperator.
 * Load calls only queue orders; WaitAsync takes the whole queue and hands it to RunAsync, while
 * the immediate loads give RunAsync a queue of their own. RunAsync has CacheAssetsAsync count the
 * references and fill the caches, then loads the scenes and answers the orders. Unload takes one
 * reference back, and the last one removes the entry from its cache. Calls about downloads,
 * versions and stored files have nothing to do here.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Assets.Sevrane.Embedded;

/// <summary>Content that is built into the application: nothing to download or to update, and nothing depends on anything.</summary>
public sealed class EmbedAssetManager : IAssetManager
{
    readonly IAssetReferenceCounter referenceCounter;
    readonly IEmbedManagerAssetOperator assetOperator;
    readonly CatalogManager catalogManager = new();
    readonly OrderQueue queue = new();
    readonly AssetCache<object> assetCache = new();
    readonly AssetCache<RawAsset> rawAssetCache = new();

    /// <summary>Load paths of scenes that hold loads; the scenes themselves belong to the engine.</summary>
    readonly AssetCache<int> sceneCache = new();
    /// <summary>
    /// WaitAsync holds a slot of batches for its whole run and enters caching within it; immediate
    /// loads enter only caching. A batch has left caching before its callbacks run.
    /// </summary>
    readonly Slots batches = new(), caching = new();
    bool isDisposed;

    EmbedAssetManager(Catalog? catalog, IEmbedManagerAssetOperator assetOperator, IAssetReferenceCounter referenceCounter)
    {
        (this.assetOperator, this.referenceCounter) = (assetOperator, referenceCounter);
        catalogManager.SetCatalog(catalog);
    }

    /// <summary>
    /// The catalog has to be awaited before the object exists, which a constructor cannot do.
    /// </summary>
    public static async Task<EmbedAssetManager> CreateAsync(IEmbedManagerAssetOperator assetOperator, IAssetReferenceCounter referenceCounter) =>
        new(await assetOperator.LoadCatalogAsync(), assetOperator, referenceCounter);

    /// <summary>
    /// Runs when an order is made, not when it is carried out, so a disposed manager refuses at the
    /// Load call and nothing is queued.
    /// </summary>
    CatalogItem Find(string loadPath)
    {
        Throw.IfDisposed(isDisposed);
        return catalogManager.GetCatalogItemWithoutDependencies(loadPath);
    }

    public void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class => queue.Assets.Add(new AssetOrder<T>(Find(loadPath), onAssetLoaded));
    public void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded) => queue.RawAssets.Add(new(Find(loadPath), withData, onAssetLoaded));
    public void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded) =>
        queue.Scenes.Add(new(Find(loadPath), sceneParameters, onSceneLoaded));

    public async Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class
    {
        // The order never enters the shared queue, so this call neither takes other callers'
        // orders along nor leaves its own behind when it fails.
        var order = new AssetOrder<T>(Find(loadPath));
        await RunAsync(new OrderQueue { Assets = { order } });
        return order.Result;
    }

    public async Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData)
    {
        var order = new RawAssetOrder(Find(loadPath), withData);
        await RunAsync(new OrderQueue { RawAssets = { order } });
        return order.Result!;
    }

    public async Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters)
    {
        var order = new SceneOrder(Find(loadPath), sceneParameters);
        await RunAsync(new OrderQueue { Scenes = { order } });
        return order.Result!;
    }

    public async Task WaitAsync()
    {
        Throw.IfDisposed(isDisposed);
        // The queue is emptied only after the slot is entered, so orders that an earlier batch put
        // back after a failure are taken along by this one.
        using var turn = await batches.EnterAsync();
        var batch = queue.TakeAll();
        try { await RunAsync(batch); }
        catch
        {
            // The orders stay wanted: the next WaitAsync tries them again.
            queue.PutBack(batch);
            throw;
        }
    }

    /// <summary>
    /// Callbacks come last: scenes first, then assets, then raw files, each kind in the order it
    /// was queued.
    /// </summary>
    async Task RunAsync(OrderQueue orders)
    {
        await CacheAssetsAsync(orders);
        if (orders.Scenes.Count > 0)
        {
            // Scenes are not made distinct: two orders for one path are two requests, and each
            // gets the result at its own index.
            var scenes = await assetOperator.LoadScenesAsync([.. orders.Scenes.Select(order => new SceneRequest(order.CatalogItem, order.SceneParameters))]);
            for (var i = 0; i < scenes.Length; i++) orders.Scenes[i].OnSceneLoad(scenes[i]);
        }
        foreach (var order in orders.Assets) order.OnAssetLoad(assetCache.Get(order.CatalogItem.LoadPath));
        foreach (var order in orders.RawAssets) order.OnAssetLoad(rawAssetCache.Get(order.CatalogItem.LoadPath));
    }

    async Task CacheAssetsAsync(OrderQueue orders)
    {
        string[] paths = [.. orders.Assets.Select(order => order.CatalogItem.LoadPath), .. orders.RawAssets.Select(order => order.CatalogItem.LoadPath),
            .. orders.Scenes.Select(order => order.CatalogItem.LoadPath)];
        // One count for each order, before the first await: an Unload in the meantime then cannot
        // take the last reference of a path that is already cached. Two orders for the same path
        // add 2.
        foreach (var path in paths) referenceCounter.Increase(path, 1);
        // Lets the finally block run even when entering fails and no slot was taken.
        Slots.Slot turn = default;
        try
        {
            turn = await caching.EnterAsync();
            // The cache is asked only after the slot is entered, since another run may have loaded
            // the same path during the wait. Of several orders for one item the first stays, and
            // its type is the one that is loaded.
            AssetRequest[] wanted = [.. orders.Assets.DistinctBy(order => order.CatalogItem).Where(order => !assetCache.Has(order.CatalogItem.LoadPath))
                .Select(order => new AssetRequest(order.CatalogItem, order.Type))];
            RawAssetRequest[] wantedRaw = [.. orders.RawAssets.DistinctBy(order => order.CatalogItem).Where(order => !rawAssetCache.Has(order.CatalogItem.LoadPath))
                .Select(order => new RawAssetRequest(order.CatalogItem, order.WithData))];
            var assets = wanted.Length > 0 ? await assetOperator.LoadAssetsAsync(wanted) : [];
            var raws = wantedRaw.Length > 0 ? await assetOperator.LoadRawAssetsAsync(wantedRaw) : [];
            // Nothing is cached until both loads have succeeded, so a failed raw file leaves no
            // assets behind without references. Results are matched to requests by index.
            for (var i = 0; i < assets.Length; i++) assetCache.Add(wanted[i].CatalogItem.LoadPath, assets[i]);
            for (var i = 0; i < raws.Length; i++) rawAssetCache.Add(wantedRaw[i].CatalogItem.LoadPath, raws[i]);
            // Only the presence of the key matters, to Unload and Release; the 0 is not read.
            foreach (var path in orders.Scenes.Select(order => order.CatalogItem.LoadPath).Distinct())
                if (!sceneCache.Has(path)) sceneCache.Add(path, 0);
        }
        catch
        {
            // Takes back exactly what was counted above, duplicates included. Entries that others
            // still hold stay cached.
            foreach (var path in paths) Release(path);
            throw;
        }
        finally { turn.Dispose(); }
    }

    public void Unload(string loadPath)
    {
        Throw.IfDisposed(isDisposed);
        // A path in no cache leaves the counter untouched, so one Unload too many ends in a
        // warning.
        if (assetCache.Has(loadPath) || rawAssetCache.Has(loadPath) || sceneCache.Has(loadPath)) Release(loadPath);
        else Log.Warning($"キャッシュに存在しないアセットのUnloadが行われました。Unloadを呼び過ぎている可能性があります。 LoadPath:{loadPath}");
    }

    void Release(string loadPath)
    {
        // After three loads of a path the first two releases end here, and the third removes it
        // from the cache.
        if (!referenceCounter.Decrease(loadPath, 1)) return;
        if (assetCache.Has(loadPath)) assetCache.Remove(loadPath);
        else if (rawAssetCache.Has(loadPath)) rawAssetCache.Remove(loadPath);
        else if (sceneCache.Has(loadPath)) sceneCache.Remove(loadPath);
    }

    public void Download(string loadPath) => Throw.IfDisposed(isDisposed);

    /// <summary>
    /// Being async, it puts the exception into the task, while Download throws at the call.
    /// </summary>
    public async Task DownloadImmediatelyAsync(string loadPath) => Throw.IfDisposed(isDisposed);

    public async Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token) =>
        [.. (await GetAllCatalogItemsAsync(includeDownloadedFile, token)).Where(item => item.DownloadStep == downloadStep)];

    /// <summary>All of them are there, so none is missing.</summary>
    public async Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token)
    {
        Throw.IfDisposed(isDisposed);
        token.ThrowIfCancellationRequested();
        // Leaving out what is already there leaves nothing, so the result is empty without a look
        // at the catalog.
        return includeDownloadedFile ? [.. catalogManager.GetAllCatalogItems()] : [];
    }

    public async Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token)
    {
        Throw.IfDisposed(isDisposed);
        return await CollectAllAssetFilesAsync(token);
    }

    public async Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        // Built-in content has no files in the store that could be listed or deleted.
        return [];
    }

    public async Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token) => token.ThrowIfCancellationRequested();
    public Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems) => Task.CompletedTask;
    public bool ExistsInCatalog(string loadPath) => catalogManager.ExistsInCatalog(loadPath);
    /// <summary>
    /// Whatever the catalog knows is built in, so being listed is enough.
    /// </summary>
    public bool HasDownloaded(string loadPath) => ExistsInCatalog(loadPath);
    public bool HasVersion() => true;
    public Task UpdateVersionAsync(string version) => Task.CompletedTask;
    public bool ShouldUpdate(string version) => false;

    public void Dispose()
    {
        if (isDisposed) return;
        // Set before the rest is torn down, so that methods which check it refuse from here on and
        // a second Dispose returns at once.
        isDisposed = true;
        foreach (var stage in (Slots[])[batches, caching]) stage.Dispose();
        referenceCounter.Reset();
        assetCache.RemoveAll();
        rawAssetCache.RemoveAll();
        sceneCache.RemoveAll();
    }
}

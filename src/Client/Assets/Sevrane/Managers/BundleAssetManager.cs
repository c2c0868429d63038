/*
 * Takes orders for catalog content, runs them in batches and keeps the results until they are
 * given back. Load, LoadRaw, LoadScene and Download only queue; WaitAsync runs the queue as one
 * batch, while the Immediately methods run a batch of their own past the queue. All batches share
 * the caches and counters. A load raises counts that one Unload of the same path lowers, and a
 * file leaves its cache when its own count reaches zero. Instances come from CreateAsync, which
 * takes up the stored catalog first.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>Loads what the catalog lists. Containers and raw files stay loaded as long as loads of them are outstanding.</summary>
public sealed partial class BundleAssetManager : IAssetManager
{
    readonly IBundleManagerAssetOperator assetOperator;
    readonly CatalogManager catalogManager = new();
    readonly bool isCatalogEmbed;

    /// <summary>Loads with all that they depend on, by load path, in the whole process.</summary>
    readonly IAssetReferenceCounter loadPathCounter;

    /// <summary>This manager's part of them, the same by file, and the loads themselves, which alone can be given back.</summary>
    readonly AssetReferenceCounter ownCounter = new(), fileNameCounter = new(), orderCounter = new();

    /// <summary>
    /// Both caches are keyed by FileName, as is fileNameCounter, which decides when an entry goes.
    /// </summary>
    readonly BundleResourceCache bundleResourceCache = new();
    readonly AssetCache<RawAsset> rawAssetsCache = new();
    readonly OrderQueue queue = new();
    readonly Dictionary<CatalogItem, int> checkBuffer = [];
    /// <summary>
    /// Each batch resets its logger at the start, so an immediate load with the shared one would
    /// spoil the times of a running WaitAsync.
    /// </summary>
    readonly NullWaitTimeLogger noWaitTimeLogger = new();
    IWaitTimeLogger waitTimeLogger = new NullWaitTimeLogger();
    /// <summary>
    /// Null as long as no catalog was read from storage or fetched by an update.
    /// </summary>
    string? version;

    BundleAssetManager(IBundleManagerAssetOperator assetOperator, IAssetReferenceCounter loadPathCounter, bool isCatalogEmbed)
    {
        ArgumentNullException.ThrowIfNull(loadPathCounter);
        ArgumentNullException.ThrowIfNull(assetOperator);
        (this.assetOperator, this.loadPathCounter, this.isCatalogEmbed) = (assetOperator, loadPathCounter, isCatalogEmbed);
    }

    /// <param name="isCatalogEmbed">The catalog ships with the application and never changes.</param>
    public static async Task<BundleAssetManager> CreateAsync(IBundleManagerAssetOperator assetOperator, IAssetReferenceCounter assetReferenceCounter, bool isCatalogEmbed)
    {
        var manager = new BundleAssetManager(assetOperator, assetReferenceCounter, isCatalogEmbed);
        await manager.InitializeAsync();
        return manager;
    }

    public bool IsDisposed { get; private set; }

    public void SetAssetLoadTimeLogger(IWaitTimeLogger logger) => waitTimeLogger = logger;

    /// <summary>
    /// The item is looked up now, but its dependencies only when the batch runs. Nothing is loaded
    /// or counted before that.
    /// </summary>
    public void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class
    {
        CheckOrder(loadPath, onAssetLoaded);
        queue.Assets.Add(new AssetOrder<T>(catalogManager.GetCatalogItemWithoutDependencies(loadPath), onAssetLoaded));
    }

    public void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded)
    {
        CheckOrder(loadPath, onAssetLoaded);
        queue.RawAssets.Add(new RawAssetOrder(catalogManager.GetCatalogItemWithoutDependencies(loadPath), withData, onAssetLoaded));
    }

    public void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded)
    {
        CheckOrder(loadPath, onSceneLoaded);
        queue.Scenes.Add(new SceneOrder(catalogManager.GetCatalogItemWithoutDependencies(loadPath), sceneParameters, onSceneLoaded));
    }

    public void Download(string loadPath)
    {
        Check(loadPath);
        queue.Downloads.Add(loadPath);
    }

    void Check(string loadPath)
    {
        Throw.IfDisposed(IsDisposed);
        ArgumentNullException.ThrowIfNull(loadPath);
    }

    /// <summary>
    /// The caller's own argument name ends up in the exception: onAssetLoaded from Load,
    /// onSceneLoaded from LoadScene.
    /// </summary>
    void CheckOrder(string loadPath, Delegate callback, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(callback))] string? callbackName = null)
    {
        Check(loadPath);
        ArgumentNullException.ThrowIfNull(callback, callbackName);
    }

    /// <summary>
    /// Does not enter the batches slot, so it need not wait for a running WaitAsync, only for its
    /// turn at each stage. The load counts like a queued one and is given back with Unload. A
    /// failed order is not queued again.
    /// </summary>
    public async Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class
    {
        Check(loadPath);
        var order = new AssetOrder<T>(catalogManager.GetCatalogItemWithoutDependencies(loadPath));
        await RunAsync(DownloadMethod.Immediately, new OrderQueue { Assets = { order } }, noWaitTimeLogger);
        return order.Result;
    }

    public async Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData)
    {
        Check(loadPath);
        var order = new RawAssetOrder(catalogManager.GetCatalogItemWithoutDependencies(loadPath), withData);
        await RunAsync(DownloadMethod.Immediately, new OrderQueue { RawAssets = { order } }, noWaitTimeLogger);
        return order.Result!;
    }

    public async Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters)
    {
        Check(loadPath);
        var order = new SceneOrder(catalogManager.GetCatalogItemWithoutDependencies(loadPath), sceneParameters);
        await RunAsync(DownloadMethod.Immediately, new OrderQueue { Scenes = { order } }, noWaitTimeLogger);
        return order.Result!;
    }

    /// <summary>
    /// Raises no count, so no Unload belongs to it.
    /// </summary>
    public async Task DownloadImmediatelyAsync(string loadPath)
    {
        Check(loadPath);
        await RunAsync(DownloadMethod.Immediately, new OrderQueue { Downloads = { loadPath } }, noWaitTimeLogger);
    }

    /// <summary>
    /// One batch after another takes all that is queued. Screens and dialogs share the queue, so an order may travel in the batch of
    /// another; its own caller then still waits here until that batch is over.
    /// </summary>
    public async Task WaitAsync()
    {
        Throw.IfDisposed(IsDisposed);
        // The queue is emptied only once the turn has come. Say a batch with orders 1 and 2 runs,
        // order 3 arrives and a second caller waits here: it takes 3, or 1, 2 and 3 if the first
        // batch failed.
        using var turn = await batches.EnterAsync();
        var batch = queue.TakeAll();
        try { await RunAsync(DownloadMethod.Wait, batch, waitTimeLogger); }
        catch
        {
            // This happens before the turn is released, so the next caller in line already finds
            // the orders in the queue.
            queue.PutBack(batch);
            throw;
        }
    }

    /// <summary>
    /// Gives back one load. After two loads of a path the first call lowers its order count from 2
    /// to 1 and the second removes it; a third only logs a warning. The order count guards this,
    /// because the other counters also include what was loaded as a dependency.
    /// </summary>
    public void Unload(string loadPath)
    {
        Check(loadPath);
        var items = new Dictionary<CatalogItem, int>();
        catalogManager.GetCatalogItems(loadPath, items);
        // A load that was never made, or is given back twice, must not take the content from those who still show it.
        if (!orderCounter.Has(loadPath))
        {
            Log.Warning("キャッシュに存在しないアセットのUnloadが行われました。Unloadを呼び過ぎている可能性があります。 "
                + $"catalogItem:{catalogManager.GetCatalogItemWithoutDependencies(loadPath)}");
            return;
        }
        orderCounter.Decrease(loadPath, 1);
        foreach (var (item, count) in items) Release(item, count);
    }

    /// <summary>
    /// Lowers the three counters that Count raises per item. Only the file count decides about the
    /// cache, since other items may lie in the same file.
    /// </summary>
    void Release(CatalogItem item, int count)
    {
        loadPathCounter.Decrease(item.LoadPath, count);
        ownCounter.Decrease(item.LoadPath, count);
        if (!fileNameCounter.Decrease(item.FileName, count)) return;
        // The count can reach zero before the file is cached, when its load failed or Unload came
        // during it. Remove would throw then, so Has is asked first.
        if (item.IsBundle && bundleResourceCache.Has(item.FileName)) bundleResourceCache.Remove(item.FileName);
        else if (!item.IsBundle && rawAssetsCache.Has(item.FileName)) rawAssetsCache.Remove(item.FileName);
    }

    public void Dispose()
    {
        if (IsDisposed) return;
        // Set before anything is closed: work that breaks off because of the closing is then
        // reported as cancelled, and LoadFilesAsync leaves the counts to this method.
        IsDisposed = true;
        assetOperator.Dispose();
        foreach (var stage in (Slots[])[batches, downloads, loads, scenes, extractions]) stage.Dispose();
        // Removal closes each container, whoever still uses it. A later read of its Bundle throws
        // ObjectDisposedException.
        bundleResourceCache.RemoveAll();
        // What follows subtracts only this manager's share: of a process-wide count of 5 with 2 of
        // its own, 3 remain. ownCounter keeps its values, so no Release may run after this.
        rawAssetsCache.RemoveAll();
        // The next start-up's manager may count already.
        foreach (var (loadPath, count) in ownCounter.Counter) loadPathCounter.Decrease(loadPath, count);
    }
}

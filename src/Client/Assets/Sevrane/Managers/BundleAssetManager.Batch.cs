/*
 * Runs the stages that turn an OrderQueue into loaded content and callbacks. LoadAllAsync resolves
 * the orders to catalog items, downloads the files that are absent, fills the caches, and only
 * then loads scenes and takes objects out, since both need their containers loaded. Each stage has
 * its own Slots, so one batch can download while another extracts. After every wait for a turn the
 * caches or the storage are looked at again, because the batch before may have done part of the
 * work.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>A batch: resolve, download, load files, load scenes, take objects out, call back. Overlapping batches take turns at each stage.</summary>
public sealed partial class BundleAssetManager
{
    readonly Slots batches = new(), downloads = new(), loads = new(), scenes = new(), extractions = new();

    Task RunAsync(DownloadMethod method, OrderQueue orders, IWaitTimeLogger logger) => WhileAliveAsync(() => LoadAllAsync(method, orders, logger));

    /// <summary>After a restart the world that some work was done for is gone. However it ends then, it is nobody's error.</summary>
    async Task WhileAliveAsync(Func<Task> work)
    {
        // IsDisposed is read when the failure arrives, not when the work starts. A batch that
        // outlives Dispose thus ends as cancelled with the real cause inside, while errors of a
        // live manager pass unchanged.
        try { await work(); }
        catch (Exception e) when (IsDisposed && e is not OperationCanceledException) { throw new OperationCanceledException(null, e); }
    }

    async Task LoadAllAsync(DownloadMethod method, OrderQueue orders, IWaitTimeLogger logger)
    {
        logger.Reset();
        Dictionary<CatalogItem, int> containers = [], raws = [], others = [];
        // Assets and scenes share one dictionary, since both come out of containers. Its values
        // are the counts that LoadFilesAsync raises.
        catalogManager.GetCatalogItems(orders.Assets.Select(order => order.CatalogItem.LoadPath), containers);
        catalogManager.GetCatalogItems(orders.Scenes.Select(order => order.CatalogItem.LoadPath), containers);
        catalogManager.GetCatalogItems(orders.RawAssets.Select(order => order.CatalogItem.LoadPath), raws);
        catalogManager.GetCatalogItems(orders.Downloads, others);

        // The same item can be ordered for loading and for download alone; Distinct keeps it from
        // being requested twice.
        CatalogItem[] needed = [.. containers.Keys.Concat(raws.Keys).Concat(others.Keys).Distinct()];
        if (needed.Length > 0)
        {
            logger.StartDownload();
            await DownloadAsync(needed, method, shouldCheckFileExistence: true);
            logger.FinishDownload();
        }
        // A batch of nothing but Downloads skips all this: it raises no counts and calls nobody
        // back.
        if (containers.Count > 0 || orders.RawAssets.Count > 0)
        {
            logger.StartBundleAndRawAssetLoad();
            await LoadFilesAsync(containers, orders);
            logger.FinishBundleAndRawAssetLoad();
            if (orders.Scenes.Count > 0) await LoadScenesAsync(orders.Scenes, logger);
            logger.StartAssetLoad();
            await TakeAssetsAsync(orders.Assets);
            logger.FinishAssetLoad();
            CallBack(orders, logger);
        }
        logger.Log();
    }

    /// <summary>
    /// The existence check runs inside the turn, so files that the batch before has just fetched
    /// are left out. Without the check every item is fetched, stored or not. Items that share a
    /// file lead to one request.
    /// </summary>
    async Task DownloadAsync(IEnumerable<CatalogItem> items, DownloadMethod method, bool shouldCheckFileExistence)
    {
        using var turn = await downloads.EnterAsync();
        DownloadRequest[] requests = [.. items
            .Where(item => !shouldCheckFileExistence || !assetOperator.ExistsFile(item))
            .DistinctBy(item => item.FileName)
            .Select(item => new DownloadRequest(item, method))];
        if (requests.Length > 0) await assetOperator.DownloadCatalogItemsAsync(version ?? "", requests);
    }

    async Task LoadFilesAsync(Dictionary<CatalogItem, int> containers, OrderQueue orders)
    {
        // Counting comes before the first await. Otherwise an Unload by someone else during the
        // wait could drop a cached file that this batch is about to skip as loaded.
        Count(containers, orders);
        BundleResource[] loaded = [];
        Slots.Slot turn = default;
        try
        {
            // Entered inside the try, so that the counts are taken back even when the wait for the
            // turn fails.
            turn = await loads.EnterAsync();
            // Two items can lie in one file, and the cache throws on a second Add of the same
            // name, hence the DistinctBy.
            CatalogItem[] bundles = [.. containers.Keys.Where(item => !bundleResourceCache.Has(item.FileName)).DistinctBy(item => item.FileName)];
            RawAssetRequest[] raws = [.. orders.RawAssets.Where(order => !rawAssetsCache.Has(order.CatalogItem.FileName))
                .DistinctBy(order => order.CatalogItem.FileName).Select(order => new RawAssetRequest(order.CatalogItem, order.WithData))];
            if (bundles.Length > 0) loaded = await assetOperator.LoadBundlesAsync(bundles);
            var rawAssets = raws.Length > 0 ? await assetOperator.LoadRawAssetsAsync(raws) : [];
            // Dispose has emptied the caches by then, and a container added afterwards would stay
            // open. Throwing leads to the catch, which closes it.
            Throw.IfDisposed(IsDisposed);
            for (var i = 0; i < bundles.Length; i++) bundleResourceCache.Add(bundles[i].FileName, loaded[i]);
            for (var i = 0; i < raws.Length; i++) rawAssetsCache.Add(raws[i].CatalogItem.FileName, rawAssets[i]);
        }
        catch
        {
            // None of them is in the cache yet, so nobody else would close them.
            foreach (var resource in loaded) resource.Dispose();
            // Dispose has already returned this manager's whole share to the process-wide counter,
            // so a second return would take counts that belong to others.
            if (!IsDisposed) TakeBackCounts(containers, orders);
            throw;
        }
        finally { turn.Dispose(); }
    }

    /// <summary>
    /// Files are counted across items: two items in one file with counts 1 and 2 give the file 3,
    /// and it stays cached until all three are released. Orders count 1 each, apart from what they
    /// depend on.
    /// </summary>
    void Count(Dictionary<CatalogItem, int> containers, OrderQueue orders)
    {
        foreach (var (item, count) in containers.Concat(orders.RawAssets.Select(order => KeyValuePair.Create(order.CatalogItem, 1))))
        {
            loadPathCounter.Increase(item.LoadPath, count);
            ownCounter.Increase(item.LoadPath, count);
            fileNameCounter.Increase(item.FileName, count);
        }
        foreach (var loadPath in LoadPaths(orders)) orderCounter.Increase(loadPath, 1);
    }

    /// <summary>
    /// The exact mirror of Count. Both must change together, or Decrease throws or files stay
    /// loaded.
    /// </summary>
    void TakeBackCounts(Dictionary<CatalogItem, int> containers, OrderQueue orders)
    {
        foreach (var (item, count) in containers) Release(item, count);
        foreach (var order in orders.RawAssets) Release(order.CatalogItem, 1);
        foreach (var loadPath in LoadPaths(orders)) orderCounter.Decrease(loadPath, 1);
    }

    /// <summary>
    /// Downloads are left out because they keep nothing loaded; an Unload for a path that was only
    /// downloaded ends in the warning.
    /// </summary>
    static IEnumerable<string> LoadPaths(OrderQueue orders) => orders.Assets.Select(order => order.CatalogItem.LoadPath)
        .Concat(orders.Scenes.Select(order => order.CatalogItem.LoadPath)).Concat(orders.RawAssets.Select(order => order.CatalogItem.LoadPath));

    async Task LoadScenesAsync(List<SceneOrder> orders, IWaitTimeLogger logger)
    {
        logger.StartSceneLoad();
        Engine.Objects.Scene[] loaded;
        // The turn covers the loading alone and is over before the callbacks run.
        using (await scenes.EnterAsync())
            loaded = await assetOperator.LoadScenesAsync([.. orders.Select(order => new SceneRequest(order.CatalogItem, order.SceneParameters))]);
        logger.FinishSceneLoad();
        logger.StartSceneOrder();
        for (var i = 0; i < loaded.Length; i++) orders[i].OnSceneLoad(loaded[i]);
        logger.FinishSceneOrder();
    }

    /// <summary>An object is taken out once and handed to all who ask while its container stays loaded.</summary>
    async Task TakeAssetsAsync(List<IAssetOrder> orders)
    {
        using var turn = await extractions.EnterAsync();
        // One entry per item, and only if its object is not cached yet, because CacheAsset throws
        // on a duplicate. Get throws if the container is not loaded, so LoadFilesAsync has to come
        // first.
        var missing = orders.DistinctBy(order => order.CatalogItem)
            .Select(order => (Order: order, From: bundleResourceCache.Get(order.CatalogItem.FileName)))
            .Where(one => !one.From.TryGetAsset(one.Order.CatalogItem, out _)).ToArray();
        var assets = await assetOperator.LoadBundleAssets([.. missing.Select(one => new BundleAssetRequest(one.Order.CatalogItem, one.From.Bundle, one.Order.Type))]);
        for (var i = 0; i < missing.Length; i++) missing[i].From.CacheAsset(missing[i].Order.CatalogItem, assets[i]);
    }

    /// <summary>
    /// Goes through the orders, not the distinct items: three orders of one asset get three
    /// callbacks with the same object.
    /// </summary>
    void CallBack(OrderQueue orders, IWaitTimeLogger logger)
    {
        logger.StartAssetOrder();
        foreach (var order in orders.Assets)
            if (bundleResourceCache.Get(order.CatalogItem.FileName).TryGetAsset(order.CatalogItem, out var asset)) order.OnAssetLoad(asset);
        logger.FinishAssetOrder();
        logger.StartRawAssetOrder();
        foreach (var order in orders.RawAssets) order.OnAssetLoad(rawAssetsCache.Get(order.CatalogItem.FileName));
        logger.FinishRawAssetOrder();
    }
}

/*
 * Wraps another asset operator and puts the player's decisions around its downloads and loads. A
 * download first passes the check for free space, then the question about its size, and then
 * repeats until it succeeds or the player gives up. Loads aren't repeated: an error is logged,
 * told and ends the work. Each way of giving up runs through GoBack, which starts the return to
 * the first scene and supplies the exception to throw. The remaining calls go straight to the
 * wrapped operator.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Core.Storage;

namespace Hidamari.Game.Startup.Content;

/// <summary>
/// What the player sees of downloads and loads: too little space, the size of a download, another try, broken data. Whoever declines
/// goes back to the first scene, and the work that asked ends as cancelled.
/// </summary>
/// <param name="goFirst">Starts the return to the first scene.</param>
public sealed class KivoBundleManagerAssetOperator(
    IBundleManagerAssetOperator assetOperator, AssetDialogs dialogs, Action goFirst, BundleLocalSaveData bundleLocalSaveData, AssetOperatorHandler assetOperatorHandler,
    IStorage storage) : IBundleManagerAssetOperator
{
    /// <summary>Bytes that must stay free.</summary>
    public const long MinDeviceFreeSpaceSize = 256 * StorageConstants.MB;

    /// <summary>Larger downloads always ask.</summary>
    public const long DownloadSizeConfirmationThreshold = 50 * StorageConstants.MB;

    public async Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests)
    {
        var size = requests.Sum(request => request.CatalogItem.Size);
        // Free space is read anew in each round, so a player who clears some can go on. With 300
        // MB free, a download of 50 MB would leave 250 and asks; one of 44 MB would leave exactly
        // 256 and still asks; 43 MB passes.
        while (storage.GetAvailableSize() - size <= MinDeviceFreeSpaceSize)
            if (!await dialogs.AskAfterStorageShortageAsync(size)) throw GoBack("Cancel asset files download.");
        if (!await ConfirmSizeAsync(size)) throw GoBack("Cancel asset files download.");

        // Retries are rebuilt from the failed items alone, so the method is kept here from the
        // first request. An empty batch has no first request and takes the default.
        var method = requests.Count > 0 ? requests[0].DownloadMethod : default;
        while (true)
        {
            try
            {
                await assetOperator.DownloadCatalogItemsAsync(version, requests);
                return;
            }
            catch (AggregateException e) when (e.InnerExceptions.All(one => one is DownloadFailedException { CatalogItem: not null }))
            {
                // Only what failed is requested again: if 2 of 10 files fail, the next round asks
                // for those 2. The filter above lets the whole exception through as soon as one
                // failure is of another kind or names no item.
                requests = [.. e.InnerExceptions.Cast<DownloadFailedException>().Select(one => new DownloadRequest(one.CatalogItem!, method))];
            }
            if (!await dialogs.AskForRetryAsync()) throw GoBack();
        }
    }

    async Task<bool> ConfirmSizeAsync(long size)
    {
        // The size alone asks only above the threshold: exactly 50 MB doesn't, one byte more does.
        // The saved choice can ask for any size.
        var isAsked = bundleLocalSaveData.GetShouldConfirmDownload() || size > DownloadSizeConfirmationThreshold;
        // The handler's switch outranks both reasons. It starts as false, so nothing is asked
        // until a screen allows it.
        if (!assetOperatorHandler.IsDownloadConfirmationAllowed || !isAsked) return true;
        // Before the first choice the switch of the dialog proposes not to be asked again.
        var proposal = bundleLocalSaveData.HasSetShouldConfirmDownload() && bundleLocalSaveData.GetShouldConfirmDownload();
        var answer = await dialogs.ConfirmSizeAsync(size, DownloadSizeConfirmationThreshold, proposal);
        // Saved only on agreement; declining leaves the earlier choice untouched.
        if (answer.IsAgreed) bundleLocalSaveData.SetShouldConfirmDownload(answer.ShouldConfirm);
        return answer.IsAgreed;
    }

    public async Task DownloadCatalogAsync(string version)
    {
        // No catalog size is known here, so only the reserve itself is checked.
        while (storage.GetAvailableSize() <= MinDeviceFreeSpaceSize)
            if (!await dialogs.AskAfterStorageShortageForCatalogAsync()) throw GoBack("Cancel catalog download.");
        while (true)
        {
            try
            {
                await assetOperator.DownloadCatalogAsync(version);
                return;
            }
            catch (DownloadFailedException) { /* Offered again below. */ }
            if (!await dialogs.AskForRetryAsync()) throw GoBack();
        }
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers write "throw GoBack()" and the
    /// compiler sees that the path ends there.
    /// </summary>
    OperationCanceledException GoBack(string? message = null)
    {
        goFirst();
        return new OperationCanceledException(message);
    }

    /// <summary>
    /// Cancellation passes through untouched, without a dialog or a second return to the first
    /// scene. Any other error is replaced by a cancellation, which makes the log entry the place
    /// where its cause survives.
    /// </summary>
    async Task<T> LoadAsync<T>(Task<T> load)
    {
        try { return await load; }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Engine.Logging.Log.Error($"Content could not be loaded: {e}");
            await dialogs.TellLoadErrorAsync();
            throw GoBack();
        }
    }

    public Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items) => LoadAsync(assetOperator.LoadBundlesAsync(items));
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) => LoadAsync(assetOperator.LoadRawAssetsAsync(requests));
    public Task<object[]> LoadBundleAssets(IReadOnlyList<BundleAssetRequest> requests) => LoadAsync(assetOperator.LoadBundleAssets(requests));
    public Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests) => LoadAsync(assetOperator.LoadScenesAsync(requests));

    /// <summary>
    /// From here on failures reach the caller as they are, without a dialog.
    /// </summary>
    public Task<string> LoadCatalogVersionAsync() => assetOperator.LoadCatalogVersionAsync();
    public Task WriteCatalogVersionAsync(string version) => assetOperator.WriteCatalogVersionAsync(version);
    public Task<Catalog?> LoadCatalogAsync(string version) => assetOperator.LoadCatalogAsync(version);
    public Task DeleteCatalogAsync(string version) => assetOperator.DeleteCatalogAsync(version);
    public bool ExistsFile(CatalogItem item) => assetOperator.ExistsFile(item);
    public Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token) => assetOperator.CollectAssetFileInfoAsync(token);
    public Task<CatalogItem[]> CollectNotDownloadedCatalogItems(IReadOnlyCollection<CatalogItem> items, CancellationToken token) =>
        assetOperator.CollectNotDownloadedCatalogItems(items, token);
    public Task DeleteFiles(IReadOnlyList<AssetFileInfo> files, CancellationToken token) => assetOperator.DeleteFiles(files, token);
    /// <summary>
    /// Disposing this wrapper also disposes the operator it was given.
    /// </summary>
    public void Dispose() => assetOperator.Dispose();
}

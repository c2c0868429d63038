/*
 * Stands in for a download by copying the catalog and its items from a local folder into the local
 * store. Both public methods run under BatchProgress, which reports to the receiver, and both do
 * the actual work through CopyAsync. Items are copied one after another, and each counts as
 * finished only once its file is complete.
 */
using Hidamari.Engine.Frames;
using Hidamari.Game.Assets.Sevrane.Orders;
using Hidamari.Game.Assets.Sevrane.Storage;

namespace Hidamari.Game.Assets.Sevrane.Downloads;

/// <summary>Copies from a folder that is laid out like the content server. It holds one catalog, whatever the version.</summary>
public sealed class LocalRepositoryDownloader(
    RepositoryAddressProvider repositoryAddressProvider, FileAddressProvider fileAddressProvider, IDownloadProgressReceiver receiver) : IDownloader
{
    readonly BatchProgress progress = new(receiver);

    /// <summary>
    /// The version only decides where the copy goes; the source is the same for each version.
    /// </summary>
    public Task DownloadCatalogAsync(string version) => BatchProgress.WatchCatalog(receiver, () =>
        CopyAsync(repositoryAddressProvider.CatalogFilePath, fileAddressProvider.GetCatalogFilePath(version)));

    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => progress.Watch(async () =>
    {
        progress.Start(requests);
        foreach (var item in requests.Select(request => request.CatalogItem))
        {
            var folder = item.IsBundle ? repositoryAddressProvider.BundleDirectoryPath : repositoryAddressProvider.RawAssetDirectoryPath;
            // An error here ends the whole batch, and the items after it are not copied.
            await CopyAsync($"{folder}/{item.FileName}", fileAddressProvider.GetCatalogItemFilePath(item));
            progress.FinishOne(progress.ShareOf(item.Size));
        }
    });

    static Task<long> CopyAsync(string source, string destination) => World.Current.Tasks.Outside(Task.Run(async () =>
    {
        await using var from = new FileStream(source, FileMode.Open, FileAccess.Read, FileShare.Read, RuntimeConstants.FileStreamBufferSize, FileOptions.Asynchronous);
        using var to = new FileStreamDownloadHandler(destination, from.Length);
        var buffer = new byte[RuntimeConstants.FileStreamBufferSize];
        // A read of 0 bytes means the end of the file. Only the part that was filled is passed on,
        // since a read may bring less than the buffer holds.
        for (int count; (count = await from.ReadAsync(buffer)) > 0;) await to.ReceiveDataAsync(buffer.AsMemory(0, count));
        // Reached only when the whole source has been read; an error on the way skips it. An empty
        // source comes straight here.
        to.Complete();
        return to.DownloadSize;
    }));
}

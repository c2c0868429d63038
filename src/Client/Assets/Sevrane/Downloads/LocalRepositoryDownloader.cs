/*
 * Copies files from a repository folder into the local store, one after another in the order of
 * the requests. BatchProgress wraps both downloads and tells the receiver of start, end, failure
 * and cancellation, while CopyAsync does the work on a worker and writes through a
 * FileStreamDownloadHandler. The first file that fails ends the batch.
 */
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>Copies from a folder that is laid out like the content server. It holds one catalog, whatever the version.</summary>
public sealed class LocalRepositoryDownloader(
    RepositoryAddressProvider repositoryAddressProvider, FileAddressProvider fileAddressProvider, IDownloadProgressReceiver receiver) : IDownloader
{
    readonly BatchProgress progress = new(receiver);
    readonly CancellationTokenSource end = new();

    public Task DownloadCatalogAsync(string version) => BatchProgress.WatchCatalog(receiver, () =>
        CopyAsync(repositoryAddressProvider.CatalogFilePath, fileAddressProvider.GetCatalogFilePath(version)));

    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => progress.Watch(async () =>
    {
        progress.Start(requests);
        foreach (var item in requests.Select(request => request.CatalogItem))
        {
            var folder = item.IsBundle ? repositoryAddressProvider.BundleDirectoryPath : repositoryAddressProvider.RawAssetDirectoryPath;
            await CopyAsync($"{folder}/{item.FileName}", fileAddressProvider.GetCatalogItemFilePath(item), item.Size);
            // The share is added only when a file is whole: files of 30 and 70 bytes report about
            // 0.3 and then 1.
            progress.FinishOne(progress.ShareOf(item.Size));
        }
    });

    Task<long> CopyAsync(string source, string destination, long? size = null) => World.Current.Tasks.Outside(Task.Run(async () =>
    {
        await using var from = new FileStream(source, FileMode.Open, FileAccess.Read, FileShare.Read, RuntimeConstants.FileStreamBufferSize, FileOptions.Asynchronous);
        // A catalog comes without a size, so the source's own length is what Complete compares
        // with.
        using var to = new FileStreamDownloadHandler(destination, size ?? from.Length);
        var buffer = new byte[RuntimeConstants.FileStreamBufferSize];
        for (int count; (count = await from.ReadAsync(buffer, end.Token)) > 0;) await to.ReceiveDataAsync(buffer.AsMemory(0, count));
        // Must come before the handler is disposed, which would otherwise delete the temporary
        // file.
        to.Complete();
        return to.DownloadSize;
    }, end.Token));

    public void Dispose() => end.Cancel();
}

using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>Adds up the shares of a batch's files for the receiver. One object serves one batch after another.</summary>
sealed class BatchProgress(IDownloadProgressReceiver receiver)
{
    DownloadMethod method;
    int totalCount, downloadedCount;
    long totalSize;
    float progress;

    DownloadProgressData Now => new(totalCount, totalSize, downloadedCount, progress);
    DownloadProgressData Whole => new(totalCount, totalSize, totalCount, 1);

    public void Start(IReadOnlyList<DownloadRequest> requests)
    {
        (method, totalCount, downloadedCount, progress) = (requests[0].DownloadMethod, requests.Count, 0, 0);
        totalSize = requests.Sum(request => request.CatalogItem.Size);
        receiver.OnStart(method, Now);
    }

    /// <summary>A file's part of the whole; empty files have none.</summary>
    public float ShareOf(long size) => totalSize > 0 ? (float)size / totalSize : 0;

    public void Add(float share)
    {
        if (share == 0) return;
        progress += share;
        receiver.OnProgress(Now);
    }

    /// <param name="share">What was not yet reported of the file.</param>
    public void FinishOne(float share = 0)
    {
        downloadedCount++;
        progress += share;
        receiver.OnProgress(Now);
    }

    /// <summary>Runs a batch and tells the receiver how it ended.</summary>
    public async Task Watch(Func<Task> batch)
    {
        await Guard(receiver, batch);
        receiver.OnProgress(Whole);
        receiver.OnComplete(Whole);
    }

    /// <summary>The same for a catalog, whose size is known afterwards.</summary>
    public static async Task WatchCatalog(IDownloadProgressReceiver receiver, Func<Task<long>> download)
    {
        long size = 0;
        await Guard(receiver, async () =>
        {
            receiver.OnStart(DownloadMethod.Catalog, new(1, -1, 0, 0));
            size = await download();
        });
        receiver.OnComplete(new(1, size, 1, 1));
    }

    static async Task Guard(IDownloadProgressReceiver receiver, Func<Task> action)
    {
        try { await action(); }
        catch (OperationCanceledException)
        {
            receiver.OnCancel();
            throw;
        }
        catch
        {
            receiver.OnError();
            throw;
        }
    }
}

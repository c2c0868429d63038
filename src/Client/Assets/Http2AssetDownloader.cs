/*
 * Downloads catalogs and the files listed in them into the local store over a shared HTTP client.
 * A batch is copied, shuffled and started as a whole; its files share one SilenceLimit and one
 * BatchProgress. Batches and catalogs both end in DownloadFileAsync, which writes the file and
 * wraps errors. Dispose cancels the token that was given to each SilenceLimit.
 */
using System.Net;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets;

/// <summary>Fetches all files of a batch at once over one connection. It does not try again: that is left to the caller.</summary>
public sealed class Http2AssetDownloader(DownloadUrlProvider urlProvider, FileAddressProvider fileAddressProvider, IDownloadProgressReceiver receiver) : IDownloader
{
    const int MaxBufferSize = 32_768;
    /// <summary>
    /// Shared by all instances, so Dispose leaves it alone.
    /// </summary>
    static readonly HttpClient httpClient = CreateClient();
    readonly BatchProgress progress = new(receiver);
    readonly CancellationTokenSource end = new();

    static HttpClient CreateClient()
    {
        var client = new HttpClient
        {
            DefaultRequestVersion = HttpVersion.Version20, DefaultVersionPolicy = HttpVersionPolicy.RequestVersionOrLower,
            // The last files of a large batch wait long for their turn on the connection.
            Timeout = Timeout.InfiniteTimeSpan,
        };
        NetworkUtility.SetHttpClientDefaultBehaviour(client);
        return client;
    }

    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests)
    {
        // Shuffling works on a copy; the caller's list keeps its order.
        DownloadRequest[] shuffled = [.. requests];
        RuntimeUtility.ShuffleList(shuffled);
        return progress.Watch(async () =>
        {
            progress.Start(shuffled);
            // Lives until the whole batch has ended, because each download in it uses this one
            // object.
            using var silence = new SilenceLimit(SilenceLimit.Usual, end.Token);
            await Together.All([.. shuffled.Select(request => DownloadItemAsync(version, request.CatalogItem, silence))]);
        });
    }

    async Task DownloadItemAsync(string version, CatalogItem item, SilenceLimit silence)
    {
        // Taken before the transfer starts: the count callback posts to it, so progress is changed
        // there and not wherever a piece arrives.
        var context = World.Current.Tasks;
        await DownloadFileAsync(urlProvider.GetCatalogItemUrl(version, item), fileAddressProvider.GetCatalogItemFilePath(item), silence, item,
            count => context.Post(_ => progress.Add(progress.ShareOf(count)), null));
        // Reached only when the file was fetched without an exception.
        progress.FinishOne();
    }

    public Task DownloadCatalogAsync(string version) => BatchProgress.WatchCatalog(receiver, async () =>
    {
        using var silence = new SilenceLimit(SilenceLimit.Usual, end.Token);
        // No item is passed, so the target gets no expected size and no pieces are reported; the
        // byte count is the result.
        return await DownloadFileAsync(urlProvider.GetCatalogUrl(version), fileAddressProvider.GetCatalogFilePath(version), silence);
    });

    async Task<long> DownloadFileAsync(string url, string filePath, SilenceLimit silence, CatalogItem? item = null, Action<int>? onPiece = null)
    {
        try
        {
            using var target = new FileStreamDownloadHandler(filePath, item?.Size);
            // The buffer follows the file size within limits: 10,000 bytes give 10,000, a megabyte
            // gives 32,768, zero gives 1, and an unknown size gives 32,768.
            await World.Current.Tasks.Outside(WebFile.GetAsync(httpClient, url, target, (int)Math.Clamp(item?.Size ?? MaxBufferSize, 1, MaxBufferSize), silence, onPiece));
            return target.DownloadSize;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // Cancellation is not wrapped, so callers can tell it from a failed download, which
            // carries its address and item.
            throw new DownloadFailedException("ファイルのダウンロード時にエラーが発生しました", url, item, e);
        }
    }

    public void Dispose() => end.Cancel();
}

using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>Fetches from the content server: a few files at once, in random order, each tried a few times.</summary>
public sealed class WebRequestDownloader(
    DownloadUrlProvider urlProvider, FileAddressProvider fileAddressProvider, IDownloadProgressReceiver receiver, WebRequestDownloader.Settings settings) : IDownloader
{
    public sealed class Settings
    {
        /// <summary>Tries after the first.</summary>
        public int MaxRetryNumber { get; set; } = 2;
        public int ParallelDownloadNumber { get; set; } = 6;
        public int MaxDownloadBufferSize { get; set; } = 65_536;
        public bool IsDownloadRandom { get; set; } = true;

        /// <summary>A try fails when nothing comes for so long.</summary>
        public TimeSpan LongestSilence { get; set; } = SilenceLimit.Usual;
    }

    readonly Slots slots = new(settings.ParallelDownloadNumber);
    readonly BatchProgress progress = new(receiver);
    readonly CancellationTokenSource end = new();

    /// <summary>How much has come so far, for whichever file.</summary>
    int pieces;

    /// <summary>The server kept silent through all tries of a file and sent nothing for any other. Hundreds more that each wait for it would keep the player for hours.</summary>
    TimeoutException? deadSilence;

    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests)
    {
        if (settings.IsDownloadRandom)
        {
            var shuffled = requests.ToArray();
            RuntimeUtility.ShuffleList(shuffled);
            requests = shuffled;
        }
        return progress.Watch(() =>
        {
            deadSilence = null;
            progress.Start(requests);
            return Together.All([.. requests.Select(request => DownloadAssetAsync(urlProvider.GetCatalogItemUrl(version, request.CatalogItem), request))]);
        });
    }

    async Task DownloadAssetAsync(string url, DownloadRequest request)
    {
        var item = request.CatalogItem;
        var (share, reported) = (progress.ShareOf(item.Size), 0f);
        var bufferSize = (int)Math.Clamp(item.Size, 1, settings.MaxDownloadBufferSize);
        using var slot = await slots.EnterAsync();
        var heard = pieces;
        try
        {
            if (deadSilence != null) throw new RetriesUsedUpException(deadSilence);
            await TryAsync(url, () => new(fileAddressProvider.GetCatalogItemFilePath(item), item.Size), bufferSize, Report);
        }
        catch (RetriesUsedUpException e)
        {
            if (heard == pieces) deadSilence = e.InnerException as TimeoutException;
            throw new DownloadFailedException("アセットファイルのダウンロード時にエラーが発生しました。リトライ上限に達したためダウンロードを中断します。", url, item, e.InnerException);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            throw new DownloadFailedException("アセットファイルのダウンロード時に例外が発生しました。", url, item, e);
        }
        Report(1);
        progress.FinishOne();

        // A new try starts from its own beginning and takes back what the failed one had reported.
        void Report(float now)
        {
            progress.Add(share * (now - reported));
            reported = now;
        }
    }

    public Task DownloadCatalogAsync(string version) => BatchProgress.WatchCatalog(receiver, async () =>
    {
        var url = urlProvider.GetCatalogUrl(version);
        try
        {
            return await TryAsync(url, () => new(fileAddressProvider.GetCatalogFilePath(version)), settings.MaxDownloadBufferSize);
        }
        catch (RetriesUsedUpException e)
        {
            throw new DownloadFailedException(
                "カタログファイルのダウンロード時にエラーが発生しました。リトライ上限に達したためダウンロードを中断します。 "
                + $"Url:{url}, リトライ上限{settings.MaxRetryNumber},　ErrorMessage:{e.InnerException!.Message}", url, null, e.InnerException);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            throw new DownloadFailedException("カタログファイルのダウンロード中にWebリクエスト内で例外が発生しました。", url, null, e);
        }
    });

    sealed class RetriesUsedUpException(Exception last) : Exception(last.Message, last);

    /// <summary>Gives the received bytes. A target that cannot be made fails at once: another try would not help.</summary>
    async Task<long> TryAsync(string url, Func<FileStreamDownloadHandler> open, int bufferSize, Action<float>? report = null)
    {
        var world = World.Current;
        for (var i = 0; ; i++)
        {
            using var target = open();
            using var silence = new SilenceLimit(settings.LongestSilence, end.Token);
            using var watching = report == null ? null : world.Every(FramePhase.Begin, () =>
            {
                if (target.Progress is var now and < 1) report(now);
            });
            try
            {
                await world.Tasks.Outside(WebFile.GetAsync(WebFile.PlainClient, url, target, bufferSize, silence, _ => Interlocked.Increment(ref pieces)));
                return target.DownloadSize;
            }
            catch (Exception e) when (e is not OperationCanceledException)
            {
                if (i >= settings.MaxRetryNumber) throw new RetriesUsedUpException(e);
            }
        }
    }

    public void Dispose()
    {
        slots.Dispose();
        end.Cancel();
    }
}

/*
 * Answers each call with a finished task, so callers can await it like a real download; no
 * receiver hears of it.
 */
using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>For content that is there already.</summary>
public sealed class NullDownloader : IDownloader
{
    public Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests) => Task.CompletedTask;
    public Task DownloadCatalogAsync(string version) => Task.CompletedTask;
    public void Dispose() { }
}

using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>Brings files into the local store. Disposing it breaks off what is under way.</summary>
public interface IDownloader : IDisposable
{
    /// <summary>All files or one error with the failure of each missing one. The list is never empty.</summary>
    Task DownloadCatalogItemsAsync(string version, IReadOnlyList<DownloadRequest> requests);
    Task DownloadCatalogAsync(string version);
}

/// <param name="TotalSize">Bytes; -1 for a catalog, whose size is not known before it arrives.</param>
/// <param name="Progress">0 to 1.</param>
public readonly record struct DownloadProgressData(int TotalCount, long TotalSize, int DownloadedCount, float Progress)
{
    public override string ToString() => $"TotalCount: {TotalCount}, TotalSize: {TotalSize}, DownloadedCount: {DownloadedCount}, Progress: {Progress}";
}

/// <summary>Shows how a download gets on. Called on the loop's thread.</summary>
public interface IDownloadProgressReceiver
{
    void OnStart(DownloadMethod method, DownloadProgressData data);
    void OnProgress(DownloadProgressData data);
    void OnComplete(DownloadProgressData data);
    void OnError();
    void OnCancel();
}

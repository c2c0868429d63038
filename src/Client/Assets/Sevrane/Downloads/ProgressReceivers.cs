/*
 * Two ends for progress reports: one drops them, the other writes each as one line to the log.
 * Neither keeps state between calls.
 */
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

public sealed class NullDownloadProgressReceiver : IDownloadProgressReceiver
{
    public void OnStart(DownloadMethod method, DownloadProgressData data) { }
    public void OnProgress(DownloadProgressData data) { }
    public void OnComplete(DownloadProgressData data) { }
    public void OnError() { }
    public void OnCancel() { }
}

public sealed class ConsoleDownloadProgressReceiver : IDownloadProgressReceiver
{
    /// <summary>
    /// The data goes through its own ToString, so a catalog's start reads "OnStart: Catalog,
    /// TotalCount: 1, TotalSize: -1, DownloadedCount: 0, Progress: 0".
    /// </summary>
    public void OnStart(DownloadMethod method, DownloadProgressData data) => Write($"OnStart: {method}, {data}");
    public void OnProgress(DownloadProgressData data) => Write($"OnProgress: {data}");
    public void OnComplete(DownloadProgressData data) => Write($"OnComplete: {data}");
    public void OnError() => Write("OnError");
    public void OnCancel() => Write("OnCancel");

    static void Write(string text) => Log.Info($"[{nameof(ConsoleDownloadProgressReceiver)}] {text}");
}

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>
/// A server can fall silent without closing the connection, and then nothing would ever end the wait. Transfers that share a connection
/// share this too, since most of them only wait for their turn.
/// </summary>
public sealed class SilenceLimit : IDisposable
{
    /// <summary>A line that works is never quiet for so long, and after a few tries the player should hear of it.</summary>
    public static readonly TimeSpan Usual = TimeSpan.FromSeconds(10);

    readonly TimeSpan longest;
    readonly CancellationToken end;
    readonly CancellationTokenSource source;

    /// <param name="end">Breaks the transfers off for other reasons.</param>
    public SilenceLimit(TimeSpan longest, CancellationToken end)
    {
        (this.longest, this.end, source) = (longest, end, CancellationTokenSource.CreateLinkedTokenSource(end));
        Break();
    }

    /// <summary>Something has come: the time begins anew.</summary>
    public void Break() => source.CancelAfter(longest);

    /// <exception cref="TimeoutException">Nothing came for too long.</exception>
    public async Task Watch(Func<CancellationToken, Task> transfer)
    {
        try { await transfer(source.Token); }
        catch (OperationCanceledException e) when (!end.IsCancellationRequested) { throw new TimeoutException($"Nothing came for {longest.TotalSeconds} s.", e); }
    }

    public void Dispose() => source.Dispose();
}

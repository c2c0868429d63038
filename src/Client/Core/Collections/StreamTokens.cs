namespace Hidamari.Client.Core.Collections;

public static class StreamTokens
{
    /// <summary>Cancelled when the stream ends or, on wish, with its first value; also with the linked token.</summary>
    public static CancellationToken ToCancellationToken<T>(this Observable<T> source, bool useFirstValue = false, CancellationToken linkToken = default)
    {
        var cancelling = CancellationTokenSource.CreateLinkedTokenSource(linkToken);
        var stream = useFirstValue ? source.Take(1) : source;
        var subscription = stream.Subscribe(_ => { }, _ => cancelling.Cancel());
        cancelling.Token.Register(subscription.Dispose);
        return cancelling.Token;
    }
}

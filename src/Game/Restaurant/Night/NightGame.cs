namespace Hidamari.Game.Restaurant.Night;

/// <summary>Two cats who play together. As soon as one of them leaves, the game is over for both, so that nobody waits in vain.</summary>
public sealed class NightGame(NightTimeMainCharacter host, NightTimeMainCharacter guest)
{
    readonly CancellationTokenSource over = new();
    readonly TaskCompletionSource hostIsThere = new(), guestIsThere = new();

    public CancellationToken Over => over.Token;
    public bool IsOver => over.IsCancellationRequested;

    /// <summary>Who had the idea.</summary>
    public NightTimeMainCharacter Host => host;

    public NightTimeMainCharacter FriendOf(NightTimeMainCharacter cat) => cat == host ? guest : host;

    /// <summary>Called by each cat at the place. Ends when both are there.</summary>
    public Task GatherAsync(NightTimeMainCharacter cat)
    {
        (cat == host ? hostIsThere : guestIsThere).TrySetResult();
        return Task.WhenAll(hostIsThere.Task, guestIsThere.Task);
    }

    public void End() => over.Cancel();
}

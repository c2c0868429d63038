namespace Hidamari.LocalServer;

/// <summary>The server's time: that of the given clock, moved by a shift.</summary>
sealed class ServerClock(TimeProvider source)
{
    long shift;

    public TimeSpan Shift
    {
        get => new(Interlocked.Read(ref shift));
        set => Interlocked.Exchange(ref shift, value.Ticks);
    }

    /// <summary>Unix seconds, rounded down: a client whose clock runs ahead would ask for the new day before it begins.</summary>
    public long Now => (source.GetUtcNow() + Shift).ToUnixTimeSeconds();
}

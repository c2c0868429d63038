namespace Hidamari.Engine.Frames;

/// <summary>
/// Work whose length real time decides: files, decoding, requests. Simulated frames are so fast that they would run minutes ahead
/// of it, so a simulated run stands still until such work has handed over its result.
/// </summary>
public sealed partial class FrameTasks
{
    /// <summary>Work that itself waits for frames must still get them.</summary>
    static readonly TimeSpan longestStandstill = TimeSpan.FromMilliseconds(100);

    readonly ManualResetEventSlim arrived = new();
    int outside;

    /// <summary>Wraps the wait for such work: <c>await world.Tasks.Outside(Task.Run(Decode))</c>.</summary>
    public async Task<T> Outside<T>(Task<T> work)
    {
        Interlocked.Increment(ref outside);
        try { return await work; }
        finally { Interlocked.Decrement(ref outside); }
    }

    /// <inheritdoc cref="Outside{T}(Task{T})"/>
    public async Task Outside(Task work)
    {
        Interlocked.Increment(ref outside);
        try { await work; }
        finally { Interlocked.Decrement(ref outside); }
    }

    /// <summary>Waits a moment for such work, if there is any.</summary>
    public void StandStill()
    {
        while (Volatile.Read(ref outside) > 0)
        {
            arrived.Reset();
            if (posted.IsEmpty && !arrived.Wait(longestStandstill)) return;
            RunPosted();
        }
    }
}

namespace Hidamari.Engine.Frames;

/// <summary>
/// Work whose length real time decides: files, decoding, requests. Simulated frames are so fast that they would run minutes ahead
/// of it, so a simulated run stands still until such work has handed over its result.
/// </summary>
public sealed partial class FrameTasks
{
    /// <summary>Work that itself waits for frames must still get them.</summary>
    static readonly TimeSpan longestStandstill = TimeSpan.FromMilliseconds(100);

    /// <summary>A busy machine may take that long for any work.</summary>
    static readonly TimeSpan longestTurn = TimeSpan.FromSeconds(20);

    readonly ManualResetEventSlim arrived = new();
    readonly Queue<(Task Work, TaskCompletionSource Turn)> turns = [];
    int outside;

    /// <summary>Hands over results in the order in which the work began, and before the next frame: a run then goes the same way however busy the machine is.</summary>
    public bool KeepsOrder { get; init; }

    /// <summary>What lies between such work and whoever waits for it, in a simulated run: it may take its time, or fail. Otherwise nothing.</summary>
    public Func<Task, Task>? Way { get; set; }

    /// <summary>Wraps the wait for such work: <c>await world.Tasks.Outside(Task.Run(Decode))</c>.</summary>
    public async Task<T> Outside<T>(Task<T> work)
    {
        await ArrivalOf(work);
        return await work;
    }

    /// <inheritdoc cref="Outside{T}(Task{T})"/>
    public Task Outside(Task work) => ArrivalOf(work);

    async Task ArrivalOf(Task work)
    {
        Interlocked.Increment(ref outside);
        try
        {
            await TurnOf(work);
            await work;
        }
        finally { Interlocked.Decrement(ref outside); }
        if (Way != null && IsOwnThread) await Way(work);
    }

    /// <summary>Work that workers wait for is part of something that has its turn.</summary>
    Task TurnOf(Task work)
    {
        if (!KeepsOrder || !IsOwnThread) return Task.CompletedTask;
        var turn = new TaskCompletionSource();
        turns.Enqueue((work, turn));
        return turn.Task;
    }

    void GiveTurns()
    {
        while (turns.TryDequeue(out var next))
        {
            while (!posted.IsEmpty) RunPosted();
            if (Task.WaitAny([next.Work], longestTurn) == 0) next.Turn.SetResult();
            else next.Work.ContinueWith(_ => Post(_ => next.Turn.SetResult(), null), TaskScheduler.Default);
        }
    }

    /// <summary>Waits a moment for such work, if there is any.</summary>
    public void StandStill()
    {
        GiveTurns();
        while (Volatile.Read(ref outside) > 0)
        {
            arrived.Reset();
            if (posted.IsEmpty && !arrived.Wait(longestStandstill)) return;
            RunPosted();
            GiveTurns();
        }
    }
}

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

    /// <summary>Wraps the wait for such work: <c>await world.Tasks.Outside(Task.Run(Decode))</c>.</summary>
    public async Task<T> Outside<T>(Task<T> work)
    {
        Interlocked.Increment(ref outside);
        try
        {
            await TurnOf(work);
            return await work;
        }
        finally { Interlocked.Decrement(ref outside); }
    }

    /// <inheritdoc cref="Outside{T}(Task{T})"/>
    public async Task Outside(Task work)
    {
        Interlocked.Increment(ref outside);
        try
        {
            await TurnOf(work);
            await work;
        }
        finally { Interlocked.Decrement(ref outside); }
    }

    /// <summary>What lies between the game and whoever answers its calls, in a simulated run: it may take its time, or lose a call. Otherwise nothing.</summary>
    public Func<object, Task>? Line { get; set; }

    /// <summary>Such work far away: the line lies on the way there and on the way back.</summary>
    public async Task<T> Outside<T>(object call, Func<Task<T>> send)
    {
        if (Line != null) await Line(call);
        var answer = await Outside(send());
        if (Line != null) await Line(call);
        return answer;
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

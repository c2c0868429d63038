using System.Collections.Concurrent;

namespace Hidamari.Engine.Frames;

/// <summary>
/// Brings every awaited continuation back to the thread of the frame loop and lets code wait for frames, times and conditions.
/// A finished source resumes its waiter at once when it is finished on this thread.
/// </summary>
public sealed partial class FrameTasks : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> posted = new();
    readonly List<Waiter>[] waiters = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Waiter>())];
    readonly List<Waiter> due = [];
    readonly int thread = Environment.CurrentManagedThreadId;

    /// <summary>Returning true ends the wait.</summary>
    sealed record Waiter(Func<bool> Test, TaskCompletionSource Source, CancellationToken Token);

    public bool IsOwnThread => Environment.CurrentManagedThreadId == thread;

    public override SynchronizationContext CreateCopy() => this;

    public override void Post(SendOrPostCallback call, object? state)
    {
        posted.Enqueue((call, state));
        arrived.Set();
    }

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (IsOwnThread) { call(state); return; }
        using var done = new ManualResetEventSlim();
        Post(_ => { try { call(state); } finally { done.Set(); } }, null);
        done.Wait();
    }

    /// <summary>Waits until the test holds; it is asked once a frame in the given phase, for the first time in the next one that comes.</summary>
    public Task Until(Func<bool> test, CancellationToken token = default, FramePhase phase = FramePhase.Tasks)
    {
        if (token.IsCancellationRequested) return Task.FromCanceled(token);
        var waiter = new Waiter(test, new TaskCompletionSource(), token);
        waiters[(int)phase].Add(waiter);
        return waiter.Source.Task;
    }

    internal void Run(FramePhase phase)
    {
        if (phase == FramePhase.Tasks) RunPosted();
        var list = waiters[(int)phase];
        if (list.Count == 0) return;

        // Whoever resumes may wait again at once: that wait belongs to the next frame.
        var batch = due.Count == 0 ? due : [];
        batch.AddRange(list);
        list.Clear();
        foreach (var waiter in batch) Test(waiter, list);
        batch.Clear();
        if (phase == FramePhase.Tasks) RunPosted();
    }

    static void Test(Waiter waiter, List<Waiter> again)
    {
        if (waiter.Token.IsCancellationRequested) { waiter.Source.TrySetCanceled(waiter.Token); return; }
        bool over;
        try { over = waiter.Test(); }
        catch (Exception e) { waiter.Source.TrySetException(e); return; }
        if (over) waiter.Source.TrySetResult();
        else again.Add(waiter);
    }

    void RunPosted()
    {
        // Only what is there now: a flow that posts without end must not stop the picture.
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var next); count--)
        {
            try { next.Call(next.State); }
            catch (Exception e) { Unobserved.Report(e); }
        }
    }
}

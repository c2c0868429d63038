namespace Hidamari.Engine.Frames;

/// <summary>
/// Lets so many flows in at once; the others wait in the order of their arrival. With one slot it is a lock for flows that wait
/// inside. Belongs to the thread of the frame loop. Use: <c>using (await slots.EnterAsync()) …</c>
/// </summary>
public sealed class Slots(int count = 1) : IDisposable
{
    readonly Queue<TaskCompletionSource<Slot>> waiting = [];
    int free = count;
    bool disposed;

    /// <summary>A place inside. Giving it back lets the next one in at once.</summary>
    public readonly struct Slot(Slots owner) : IDisposable
    {
        public void Dispose() => owner?.Leave();
    }

    /// <summary>Fails once this was disposed; whoever waits at that moment is cancelled.</summary>
    public Task<Slot> EnterAsync()
    {
        if (disposed) return Task.FromException<Slot>(new ObjectDisposedException(nameof(Slots)));
        if (free > 0)
        {
            free--;
            return Task.FromResult(new Slot(this));
        }
        var source = new TaskCompletionSource<Slot>();
        waiting.Enqueue(source);
        return source.Task;
    }

    void Leave()
    {
        if (waiting.TryDequeue(out var next)) next.SetResult(new Slot(this));
        else free++;
    }

    public void Dispose()
    {
        disposed = true;
        while (waiting.TryDequeue(out var source)) source.SetCanceled();
    }
}

/*
 * Runs one background thread that asks each reader in turn for a block and sleeps only after a
 * round without work. Add, IsResting and Dispose wake it. The gate guards the list, but decoding
 * happens outside it, so Add need not wait for a block.
 */
namespace Hidamari.Engine.Sound;

/// <summary>Keeps the rings of all long waves filled.</summary>
sealed class DecodingThread : IDisposable
{
    const int RestMilliseconds = 40;

    readonly Lock gate = new();
    readonly List<StreamReader> readers = [];
    readonly AutoResetEvent wake = new(false);
    readonly Thread thread;
    volatile bool isEnding;

    public DecodingThread()
    {
        thread = new Thread(Run) { IsBackground = true, Name = "Sound decoding", Priority = ThreadPriority.AboveNormal };
        thread.Start();
    }

    /// <summary>While nobody hears anything, no ring gets emptier.</summary>
    public bool IsResting
    {
        get;
        set
        {
            field = value;
            wake.Set();
        }
    }

    public void Add(StreamReader reader)
    {
        lock (gate) readers.Add(reader);
        wake.Set();
    }

    void Run()
    {
        while (!isEnding)
        {
            var worked = false;
            for (var i = 0; Next(i) is { } reader; i++) worked |= reader.DecodeBlock();
            // A Set that comes before this wait is kept by the event, so no wake is lost.
            if (!worked) wake.WaitOne(IsResting || IsIdle ? Timeout.Infinite : RestMilliseconds);
        }
        lock (gate) readers.ForEach(reader => reader.Release());
    }

    bool IsIdle { get { lock (gate) return readers.Count == 0; } }

    StreamReader? Next(int index)
    {
        lock (gate)
        {
            // Released on the decoding thread, so not in the middle of DecodeBlock. The next
            // reader slides into the same index, hence the loop.
            while (index < readers.Count && readers[index].IsClosed)
            {
                readers[index].Release();
                readers.RemoveAt(index);
            }
            return index < readers.Count ? readers[index] : null;
        }
    }

    public void Dispose()
    {
        isEnding = true;
        // Without this, Join could wait forever for a resting thread.
        wake.Set();
        thread.Join();
        wake.Dispose();
    }
}

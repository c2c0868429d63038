namespace Hidamari.Engine.Movies;

/// <summary>Decodes the next pictures of a movie while the last one is seen. When it is late it leaves pictures out rather than fall behind.</summary>
sealed class FramesAhead : IDisposable
{
    /// <summary>The picture that is wanted and the one after it; a third place is for one that comes late.</summary>
    const int Ahead = 2, None = -1;

    sealed class Slot(int bytes)
    {
        public readonly byte[] Pixels = new byte[bytes];
        public int Frame = None;
    }

    readonly FrameDecoder decoder;
    readonly int frames;
    readonly Slot[] slots;
    readonly Thread thread;
    readonly object gate = new();
    int wanted, shown = None;
    bool isEnding;

    public FramesAhead(FrameDecoder decoder, int frames)
    {
        (this.decoder, this.frames) = (decoder, frames);
        slots = [.. Enumerable.Range(0, Ahead + 1).Select(_ => new Slot(decoder.PixelBytes))];
        thread = new Thread(Run) { IsBackground = true, Name = "Movie decoding" };
        thread.Start();
    }

    /// <summary>Asks for a picture; true when it is there.</summary>
    public bool Prepare(int frame)
    {
        lock (gate)
        {
            Want(frame);
            return Array.Exists(slots, slot => slot.Frame == frame);
        }
    }

    /// <summary>Copies the newest picture up to that frame, unless it was the last one copied.</summary>
    public void Show(int frame, Action<byte[]> copy)
    {
        lock (gate)
        {
            Want(frame);
            Slot? newest = null;
            foreach (var slot in slots)
                if (slot.Frame <= frame && slot.Frame > (newest?.Frame ?? None)) newest = slot;
            if (newest == null || newest.Frame == shown) return;
            shown = newest.Frame;
            copy(newest.Pixels);
        }
    }

    void Want(int frame)
    {
        if (frame == wanted) return;
        if (frame < wanted) // It went round, or was moved back.
        {
            shown = None;
            foreach (var slot in slots) slot.Frame = None;
        }
        wanted = frame;
        Monitor.Pulse(gate);
    }

    void Run()
    {
        while (true)
        {
            Slot slot;
            int next;
            lock (gate)
            {
                while ((next = FindMissing()) == None && !isEnding) Monitor.Wait(gate);
                if (isEnding) return;
                slot = slots.Where(slot => !IsAhead(slot.Frame)).MinBy(slot => slot.Frame)!;
                slot.Frame = None;
            }
            decoder.Decode(next, slot.Pixels);
            lock (gate)
                if (next < wanted + Ahead) slot.Frame = next;
        }
    }

    bool IsAhead(int frame) => frame >= wanted && frame < wanted + Ahead;

    int FindMissing()
    {
        for (var frame = wanted; frame < Math.Min(wanted + Ahead, frames); frame++)
            if (!Array.Exists(slots, slot => slot.Frame == frame)) return frame;
        return None;
    }

    public void Dispose()
    {
        lock (gate)
        {
            isEnding = true;
            Monitor.Pulse(gate);
        }
        thread.Join();
    }
}

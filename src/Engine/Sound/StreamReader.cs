using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Sound;

/// <summary>
/// Reads a long wave while it is being decoded. One thread decodes ahead into a ring, another takes from it; without a decoding
/// thread the reader decodes what it needs itself, so that the same samples come in every run.
/// </summary>
sealed class StreamReader(Wave wave, DecodingThread? decoding) : WaveReader(wave.Info)
{
    const int RingSamples = 1 << 15, BlockSamples = 2048, SamplesToStart = 8192;

    readonly float[] ring = new float[RingSamples * 2];
    readonly float[] block = new float[BlockSamples * 2];
    OggDecoder? decoder;
    long written, taken;
    int start;
    volatile bool isComplete, isClosed;

    public override bool IsReady => decoding == null || isComplete || Volatile.Read(ref written) >= SamplesToStart;
    public bool IsClosed => isClosed;

    public override void MoveTo(int sample)
    {
        start = sample;
        decoder?.Dispose();
        decoder = null;
        written = taken = 0;
        isComplete = false;
    }

    public override int Read(Span<float> stereo)
    {
        var wanted = stereo.Length / 2;
        if (decoding == null) while (written - taken < wanted && DecodeBlock()) { }

        // Asked before the count: what was written before the end was announced is then seen.
        var complete = isComplete;
        var run = (int)Math.Min(wanted, Volatile.Read(ref written) - taken);
        var from = (int)(taken % RingSamples);
        var first = Math.Min(run, RingSamples - from);
        ring.AsSpan(from * 2, first * 2).CopyTo(stereo);
        ring.AsSpan(0, (run - first) * 2).CopyTo(stereo[(first * 2)..]);
        Volatile.Write(ref taken, taken + run);
        if (run == wanted || complete) return run;

        stereo[(run * 2)..].Clear(); // The decoder is late: a short silence is better than an end.
        return wanted;
    }

    /// <summary>Decodes a little more; false when the ring is full or everything is decoded.</summary>
    public bool DecodeBlock()
    {
        if (isComplete || written - Volatile.Read(ref taken) > RingSamples - BlockSamples) return false;
        try
        {
            if (decoder == null) Open(start);
            var read = decoder!.Read(block);
            if (read == 0 && Wave.Loops && decoder.Position > Wave.LoopStart)
            {
                Open(Wave.LoopStart);
                read = decoder.Read(block);
            }
            if (read == 0) isComplete = true;
            Append(read);
        }
        catch (InvalidDataException e)
        {
            Log.Exception(e);
            isComplete = true;
        }
        return !isComplete;
    }

    void Open(int sample)
    {
        decoder?.Dispose();
        decoder = wave.Open();
        decoder.SkipTo(sample);
    }

    void Append(int samples)
    {
        var to = (int)(written % RingSamples);
        var first = Math.Min(samples, RingSamples - to);
        block.AsSpan(0, first * 2).CopyTo(ring.AsSpan(to * 2));
        block.AsSpan(first * 2, (samples - first) * 2).CopyTo(ring);
        Volatile.Write(ref written, written + samples);
    }

    /// <summary>The decoding thread lets go of it later.</summary>
    public override void Dispose()
    {
        isClosed = true;
        if (decoding == null) Release();
    }

    public void Release()
    {
        decoder?.Dispose();
        decoder = null;
    }
}

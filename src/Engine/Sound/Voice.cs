namespace Hidamari.Engine.Sound;

/// <summary>
/// One sound in the mixer. The program's thread sets the wishes, the mixing thread follows them and tells how far it is; neither
/// waits for the other.
/// </summary>
internal sealed class Voice(WaveReader reader, CueWave wave, Bus bus, bool canStretch, int start) : IDisposable
{
    readonly Resampler resampler = new();
    readonly TimeStretch? stretch = canStretch ? new TimeStretch(reader) : null;

    // Wishes.
    volatile float gain = 1, tempo = 1, pitch = 1, fadePerSample;
    volatile bool isHeld = true;

    // Told by the mixing thread.
    double position = start;
    volatile bool isOver;

    // Of the mixing thread alone.
    float level, fade = 1;
    bool hasSounded, wasSkipped;

    public float Gain { set => gain = value; }
    public float Tempo { set => tempo = value; }
    public float Pitch { set => pitch = value; }

    /// <summary>Stands still, silently. Every voice begins so.</summary>
    public bool IsHeld { get => isHeld; set => isHeld = value; }
    public bool IsReady => reader.IsReady;
    public bool IsOver => isOver;
    public bool IsFading => fadePerSample > 0;

    /// <summary>In seconds of the sound, whatever its tempo.</summary>
    public double Position => Volatile.Read(ref position) / wave.Rate;

    public double Length => (double)wave.End / wave.Rate;
    public bool Loops => wave.Loops;

    /// <summary>Ends the voice; a shorter fade takes over from a longer one.</summary>
    public void FadeOut(float seconds) => fadePerSample = Math.Max(fadePerSample, 1 / (Math.Max(seconds, .005f) * Mixer.Rate));

    /// <summary>Adds the next samples to the bus.</summary>
    public void Mix(Span<float> scratch)
    {
        if (!Advance(scratch.Length / 2, out var from, out var to, out var step)) return;
        if (wasSkipped) MoveReader();
        ISamples source = stretch == null ? reader : stretch;
        resampler.Read(source, step, scratch);
        bus.Add(scratch, from, to);
    }

    /// <summary>Lets time pass without a sound.</summary>
    public void Skip(int samples)
    {
        if (isHeld) level = 0;
        wasSkipped |= Advance(samples, out _, out _, out _);
    }

    bool Advance(int samples, out float from, out float to, out double step)
    {
        from = level;
        step = Math.Clamp((double)pitch * wave.Rate / Mixer.Rate, .01, Resampler.HighestStep);
        if (IsFading) fade = Math.Max(0, fade - fadePerSample * samples);
        to = level = isHeld ? 0 : gain * fade * fade;
        if (isHeld && from == 0)
        {
            isOver |= IsFading;
            return false;
        }
        if (!hasSounded && start == 0) from = to; // The attack of a sound from its start stays whole.
        hasSounded = true;

        if (stretch != null) stretch.Tempo = tempo;
        var next = position + samples * step * (stretch == null ? 1 : tempo);
        if (wave.Loops && next >= wave.LoopEnd) next = wave.LoopStart + (next - wave.LoopEnd) % (wave.LoopEnd - wave.LoopStart);
        Volatile.Write(ref position, Math.Min(next, wave.End));
        isOver |= next >= wave.End || fade == 0;
        return true;
    }

    void MoveReader()
    {
        wasSkipped = false;
        reader.MoveTo((int)position);
        resampler.Clear();
        stretch?.Clear();
    }

    public void Dispose() => reader.Dispose();
}

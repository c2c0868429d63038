namespace Hidamari.Engine.Sound;

/// <summary>
/// One sound in the mixer. The program's thread sets the wishes, the mixing thread follows them and tells how far it is; neither
/// waits for the other.
/// </summary>
sealed class Voice(WaveReader reader, CueWave wave, Bus bus, bool canStretch, int start) : IDisposable
{
    /// <summary>Music that goes round rings with its last bar before the first beat: at its first start it comes in softly.</summary>
    const float RiseSeconds = .08f, LongSeconds = 8;

    /// <summary>A fifth of the volume is left by then.</summary>
    const float FaintFade = .45f;

    readonly Resampler resampler = new();
    readonly TimeStretch? stretch = canStretch ? new TimeStretch(reader) : null;

    // Wishes.
    volatile float gain = 1, tempo = 1, pitch = 1, fadePerSample;
    volatile bool isHeld = true;
    volatile Voice? next, after;

    // Told by the mixing thread.
    double position = start;
    volatile bool isOver;

    // Of the mixing thread alone.
    float level, fade = 1, rise = wave.Loops && wave.End > LongSeconds * wave.Rate && start == 0 ? 0 : 1;
    int wait;
    bool hasSounded, wasSkipped;

    public float Gain { set => gain = value; }
    public float Tempo { set => tempo = value; }
    public float Pitch { set => pitch = value; }

    /// <summary>Stands still, silently. Every voice begins so.</summary>
    public bool IsHeld { get => isHeld; set => isHeld = value; }
    public bool IsReady => reader.IsReady;
    public bool IsOver => isOver;
    public bool IsFading => fadePerSample > 0;

    /// <summary>Stands still until little is left of that one.</summary>
    public Voice? After { set => after = value; }

    /// <summary>In seconds of the sound, whatever its tempo.</summary>
    public double Position => Volatile.Read(ref position) / wave.Rate;

    public double Length => (double)wave.End / wave.Rate;
    public bool Loops => wave.Loops;

    /// <summary>Ends the voice; a shorter fade takes over from a longer one.</summary>
    public void FadeOut(float seconds) => fadePerSample = Math.Max(fadePerSample, 1 / (Math.Max(seconds, .005f) * Mixer.Rate));

    /// <summary>Takes over at the very sample at which a round of this loop is over.</summary>
    public Voice? Next { set => next = value; }

    /// <summary>The one that has just taken over, once. It has not been in the mixer before.</summary>
    public Voice? TakeStarted()
    {
        var taken = started;
        started = null;
        return taken;
    }

    Voice? started;

    /// <summary>Adds the next samples to the bus.</summary>
    public void Mix(Span<float> scratch)
    {
        var begin = Wait(scratch.Length / 2);
        scratch = scratch[(begin * 2)..];
        if (scratch.Length == 0 || !Advance(scratch.Length / 2, out var from, out var to, out var step)) return;
        if (wasSkipped) MoveReader();
        ISamples source = stretch == null ? reader : stretch;
        resampler.Read(source, step, scratch);
        bus.Add(scratch, begin, from, to);
    }

    bool StandsStill()
    {
        if (after is { isOver: false, fade: >= FaintFade }) return true;
        after = null;
        return isHeld;
    }

    /// <returns>Of so many samples, those before the beginning.</returns>
    int Wait(int samples)
    {
        var waited = Math.Min(wait, samples);
        wait -= waited;
        return waited;
    }

    /// <summary>Lets time pass without a sound.</summary>
    public void Skip(int samples)
    {
        samples -= Wait(samples);
        if (StandsStill()) level = 0;
        wasSkipped |= Advance(samples, out _, out _, out _);
    }

    bool Advance(int samples, out float from, out float to, out double step)
    {
        from = level;
        var stands = StandsStill();
        step = Math.Clamp((double)pitch * wave.Rate / Mixer.Rate, .01, Resampler.HighestStep);
        if (IsFading) fade = Math.Max(0, fade - fadePerSample * samples);
        if (stands && from == 0)
        {
            to = 0;
            isOver |= IsFading;
            return false;
        }
        var isSoft = rise < 1;
        rise = Math.Min(1, rise + samples / (RiseSeconds * Mixer.Rate));
        to = level = stands ? 0 : gain * fade * fade * rise;
        if (!hasSounded && start == 0 && !isSoft) from = to; // The attack of a sound from its start stays whole.
        hasSounded = true;

        if (stretch != null) stretch.Tempo = tempo;
        var pace = step * (stretch == null ? 1 : tempo);
        var reached = position + samples * pace;
        if (wave.Loops && reached >= wave.LoopEnd)
        {
            HandOver((int)((wave.LoopEnd - position) / pace));
            reached = wave.LoopStart + (reached - wave.LoopEnd) % (wave.LoopEnd - wave.LoopStart);
        }
        Volatile.Write(ref position, Math.Min(reached, wave.End));
        isOver |= reached >= wave.End || fade == 0;
        return true;
    }

    void HandOver(int samples)
    {
        if (next is not { IsReady: true } taking || IsFading) return;
        (next, started, taking.wait, taking.isHeld) = (null, taking, samples, false);
        FadeOut(RiseSeconds);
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

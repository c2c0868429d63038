using System.Collections.Concurrent;

namespace Hidamari.Engine.Sound;

/// <summary>
/// Voices run into the bus of their category, the buses into the effects and the output: 48 kHz, stereo. Whoever needs samples
/// calls <see cref="Mix"/>, always one thread at a time; it neither waits nor allocates.
/// </summary>
public sealed class Mixer
{
    public const int Rate = 48000;
    internal const int BlockSamples = Resampler.MostSamples;
    const int MostVoices = 128;

    readonly ConcurrentQueue<Voice> arriving = new();
    readonly Voice[] voices = new Voice[MostVoices];
    readonly float[] scratch = new float[BlockSamples * 2], sent = new float[BlockSamples * 2];
    readonly EffectBus effects = new();
    volatile Bus[] buses = [];
    int count;

    /// <summary>What does not belong to a category.</summary>
    public const string Main = "";

    /// <summary>The bus of a category, made when it is first asked for.</summary>
    public Bus this[string category]
    {
        get
        {
            foreach (var bus in buses)
                if (bus.Name == category) return bus;
            var added = new Bus(category) { Send = effects.Setting.Sends?.GetValueOrDefault(category) ?? 0 };
            buses = [.. buses, added];
            return added;
        }
    }

    public EffectSetting Effects
    {
        get => effects.Setting;
        set
        {
            effects.Setting = value;
            foreach (var bus in buses) bus.Send = value.Sends?.GetValueOrDefault(bus.Name) ?? 0;
        }
    }

    internal void Add(Voice voice) => arriving.Enqueue(voice);

    /// <summary>Fills the span with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        for (; stereo.Length > 0; stereo = stereo[Math.Min(stereo.Length, BlockSamples * 2)..])
        {
            var block = stereo[..Math.Min(stereo.Length, BlockSamples * 2)];
            TakeArriving();
            for (var i = 0; i < count; i++)
            {
                voices[i].Mix(scratch.AsSpan(0, block.Length));
                TakeStarted(voices[i]);
            }
            foreach (var bus in buses) bus.MakeRoom(block.Length / 2);
            foreach (var bus in buses) bus.Mix(block, sent.AsSpan(0, block.Length));
            effects.Mix(sent.AsSpan(0, block.Length), block);
            Soften(block);
            DropEnded();
        }
    }

    /// <summary>Lets time pass without making a sound: for runs that nobody hears.</summary>
    public void Skip(int samples)
    {
        TakeArriving();
        for (var i = 0; i < count; i++)
        {
            voices[i].Skip(samples);
            TakeStarted(voices[i]);
        }
        DropEnded();
    }

    void TakeArriving()
    {
        while (count < MostVoices && arriving.TryDequeue(out var voice)) voices[count++] = voice;
    }

    /// <summary>Whoever took over has its turn in the same block.</summary>
    void TakeStarted(Voice voice)
    {
        if (voice.TakeStarted() is not { } started) return;
        if (count < MostVoices) voices[count++] = started;
        else arriving.Enqueue(started);
    }

    void DropEnded()
    {
        for (var i = count - 1; i >= 0; i--)
        {
            if (!voices[i].IsOver) continue;
            voices[i] = voices[--count];
            voices[count] = null!;
        }
    }

    // Many loud sounds at once bend instead of breaking: nothing reaches full level, and what is softer than the knee stays untouched.
    static void Soften(Span<float> block)
    {
        const float knee = .8f, room = 1 - knee;
        for (var i = 0; i < block.Length; i++)
        {
            var size = Math.Abs(block[i]);
            if (size > knee) block[i] = MathF.CopySign(knee + room * (1 - 1 / (1 + (size - knee) / room)), block[i]);
        }
    }
}

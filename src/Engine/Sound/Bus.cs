namespace Hidamari.Engine.Sound;

/// <summary>What all voices of one category run through.</summary>
public sealed class Bus(string name)
{
    readonly float[] samples = new float[Mixer.BlockSamples * 2];
    volatile float volume = 1, send;
    float level = 1, sendLevel;

    public string Name { get; } = name;

    /// <summary>Can change at any time; what sounds follows at once, without a click.</summary>
    public float Volume { get => volume; set => volume = value; }

    /// <summary>The share that also goes through the effects.</summary>
    public float Send { get => send; set => send = value; }

    internal void Add(ReadOnlySpan<float> sound, float from, float to)
    {
        var step = (to - from) / (sound.Length / 2);
        for (var i = 0; i < sound.Length; i += 2)
        {
            from += step;
            samples[i] += sound[i] * from;
            samples[i + 1] += sound[i + 1] * from;
        }
    }

    /// <summary>Hands its sound on and is empty again.</summary>
    internal void Mix(Span<float> output, Span<float> effects)
    {
        var (step, sendStep) = ((volume - level) / (output.Length / 2), (send - sendLevel) / (output.Length / 2));
        for (var i = 0; i < output.Length; i += 2)
        {
            level += step;
            sendLevel += sendStep;
            var (left, right) = (samples[i] * level, samples[i + 1] * level);
            output[i] += left;
            output[i + 1] += right;
            effects[i] += left * sendLevel;
            effects[i + 1] += right * sendLevel;
        }
        (level, sendLevel) = (volume, send);
        Array.Clear(samples);
    }
}

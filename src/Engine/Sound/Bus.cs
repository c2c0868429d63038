namespace Hidamari.Engine.Sound;

/// <summary>What all voices of one category run through.</summary>
public sealed class Bus(string name)
{
    const float StepBackSeconds = .08f, ReturnSeconds = .6f;

    readonly float[] samples = new float[Mixer.BlockSamples * 2];
    volatile float volume = 1, send, share = 1;
    volatile (Bus Other, float Share)[] rules = [];
    float level = 1, sendLevel, room = 1;
    bool sounds;

    public string Name { get; } = name;

    /// <summary>Can change at any time; what sounds follows at once, without a click.</summary>
    public float Volume { get => volume; set => volume = value; }

    /// <summary>The share that also goes through the effects.</summary>
    public float Send { get => send; set => send = value; }

    /// <summary>Of its volume, for as long as it has to step back. It goes there as it does for another bus.</summary>
    public float Share { get => share; set => share = value; }

    /// <summary>Steps back to a share of its volume while the other one sounds.</summary>
    public void GiveWayTo(Bus other, float share) => rules = [.. rules.Where(rule => rule.Other != other), (other, share)];

    internal void Add(ReadOnlySpan<float> sound, int begin, float from, float to)
    {
        sounds = true;
        var step = (to - from) / (sound.Length / 2);
        var place = samples.AsSpan(begin * 2);
        for (var i = 0; i < sound.Length; i += 2)
        {
            from += step;
            place[i] += sound[i] * from;
            place[i + 1] += sound[i + 1] * from;
        }
    }

    /// <summary>Asked of all buses before any of them is mixed.</summary>
    internal void MakeRoom(int samples)
    {
        var wanted = share;
        foreach (var (other, share) in rules)
            if (other is { sounds: true, volume: > 0 }) wanted = Math.Min(wanted, share);
        var farthest = samples / ((wanted < room ? StepBackSeconds : ReturnSeconds) * Mixer.Rate);
        room += Math.Clamp(wanted - room, -farthest, farthest);
    }

    /// <summary>Hands its sound on and is empty again.</summary>
    internal void Mix(Span<float> output, Span<float> effects)
    {
        var target = volume * room;
        var (step, sendStep) = ((target - level) / (output.Length / 2), (send - sendLevel) / (output.Length / 2));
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
        (level, sendLevel, sounds) = (target, send, false);
        Array.Clear(samples);
    }
}

using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

/// <summary>What came out of a mixer, with measures for it.</summary>
sealed class Heard(float[] samples)
{
    public static Heard From(SoundSystem sounds, double seconds)
    {
        var samples = new float[(int)(seconds * Mixer.Rate) * 2];
        sounds.Mixer.Mix(samples);
        return new Heard(samples);
    }

    /// <summary>Root of the mean square between two moments.</summary>
    public double Level(double from = 0, double? to = null)
    {
        var end = to is { } seconds ? (int)(seconds * Mixer.Rate) * 2 : samples.Length;
        var part = samples.AsSpan(((int)(from * Mixer.Rate) * 2)..end);
        var sum = 0.0;
        foreach (var sample in part) sum += sample * sample;
        return Math.Sqrt(sum / part.Length);
    }

    /// <summary>The largest bend of the curve: a click is a sharp one.</summary>
    public double SharpestBend()
    {
        var sharpest = 0.0;
        for (var i = 4; i < samples.Length; i += 2) sharpest = Math.Max(sharpest, Math.Abs(samples[i] - 2 * samples[i - 2] + samples[i - 4]));
        return sharpest;
    }

    /// <summary>Waves a second, counted where the curve crosses zero upwards.</summary>
    public double Pitch(double from, double to)
    {
        var crossings = 0;
        for (var i = (int)(from * Mixer.Rate) * 2 + 2; i < (int)(to * Mixer.Rate) * 2; i += 2)
            if (samples[i - 2] < 0 && samples[i] >= 0) crossings++;
        return crossings / (to - from);
    }
}

namespace Hidamari.Engine.Sound;

/// <summary>A short sound, decoded. Hundreds of them wait in memory, so it has two bytes a sample and no second channel that is like the first.</summary>
sealed class Clip
{
    /// <summary>Of the full level, which peaks may exceed.</summary>
    const float Step = 1f / (1 << 14);

    readonly short[] samples;
    readonly int channels;

    /// <exception cref="InvalidDataException">The sound is damaged or ends too early.</exception>
    public Clip(string name, OggDecoder from, int length)
    {
        channels = from.Channels;
        samples = new short[length * channels];
        Span<float> block = stackalloc float[4096];
        for (var at = 0; at < samples.Length;)
        {
            var read = from.Read(block);
            if (read == 0) throw new InvalidDataException($"{name}: the sound ends too early.");
            // A single channel comes as both.
            for (var i = 0; i < read * 2; i += 2 / channels) samples[at++] = (short)Math.Clamp(MathF.Round(block[i] / Step), short.MinValue, short.MaxValue);
        }
    }

    /// <summary>Left and right in turn, from a sample on.</summary>
    public void Copy(int start, Span<float> stereo)
    {
        var from = samples.AsSpan(start * channels, stereo.Length * channels / 2);
        if (channels == 2) for (var i = 0; i < from.Length; i++) stereo[i] = from[i] * Step;
        else for (var i = 0; i < from.Length; i++) stereo[i * 2] = stereo[i * 2 + 1] = from[i] * Step;
    }
}

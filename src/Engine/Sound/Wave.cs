namespace Hidamari.Engine.Sound;

/// <summary>One ogg in memory. Short ones are decoded once and shared; long ones are decoded anew by whoever plays them.</summary>
sealed class Wave(string name, CueWave info, ReadOnlyMemory<byte> ogg)
{
    const int LongestDecodedSeconds = 8;
    readonly Lock gate = new();
    float[]? samples;

    public CueWave Info { get; } = info;
    public bool IsLong => Info.End > LongestDecodedSeconds * Info.Rate;

    public OggDecoder Open() => new(name, ogg, Info.End);

    /// <summary>Left and right in turn.</summary>
    public float[] Decode()
    {
        lock (gate)
        {
            if (samples != null) return samples;
            using var decoder = Open();
            var all = new float[Info.End * 2];
            if (decoder.Read(all) < Info.End) throw new InvalidDataException($"{name}: the sound ends too early.");
            return samples = all;
        }
    }
}

namespace Hidamari.Engine.Sound;

/// <summary>One ogg. Short ones are decoded once and shared; long ones are decoded anew by whoever plays them.</summary>
sealed class Wave(string name, CueWave info, Func<Stream> open)
{
    const int LongestDecodedSeconds = 8;
    readonly Lock gate = new();
    Clip? clip;

    public CueWave Info { get; } = info;
    public bool IsLong => Info.End > LongestDecodedSeconds * Info.Rate;

    public OggDecoder Open() => new(name, open, Info.End);

    public Clip Decode()
    {
        lock (gate)
        {
            if (clip != null) return clip;
            using var decoder = Open();
            return clip = new(name, decoder, Info.End);
        }
    }
}

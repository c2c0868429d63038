namespace Hidamari.Engine.Sound;

/// <summary>Puts a cue sheet together. The same sound given twice is stored once.</summary>
public sealed class CueSheetWriter(string category)
{
    readonly List<Cue> cues = [];
    readonly MemoryStream waves = new();
    readonly Dictionary<byte[], CueWave> stored = [];

    public void Add(Cue cue) => cues.Add(cue);

    /// <param name="samples">Exact length; 0 takes that of the ogg.</param>
    public CueWave Store(byte[] ogg, int samples = 0, int loopStart = 0, int loopEnd = 0, string? label = null)
    {
        if (!stored.TryGetValue(ogg, out var place))
        {
            using var decoder = new OggDecoder($"a sound for {category}", () => new MemoryStream(ogg), int.MaxValue);
            place = new CueWave((int)waves.Position, ogg.Length, decoder.Rate, (int)decoder.Samples);
            waves.Write(ogg);
            stored.Add(ogg, place);
        }
        return place with { Samples = samples > 0 ? samples : place.Samples, LoopStart = loopStart, LoopEnd = loopEnd, Label = label };
    }

    /// <summary>Sheet and waves in one file.</summary>
    public byte[] Write() => CueSheetFile.Write(category, [.. cues], waves.ToArray(), apart: false).Sheet;

    public (byte[] Sheet, byte[] Waves) WriteApart()
    {
        var (sheet, apart) = CueSheetFile.Write(category, [.. cues], waves.ToArray(), apart: true);
        return (sheet, apart!);
    }
}

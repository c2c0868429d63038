namespace Hidamari.Engine.Sound;

/// <summary>The cues of one file. Their short sounds lie decoded in memory, long ones are read while they play.</summary>
public sealed class CueSheet
{
    readonly Dictionary<string, Cue> cues;
    readonly Dictionary<CueWave, Wave> waves = [];

    readonly Dictionary<string, int> turns = [];

    internal CueSheet(string name, string category, Cue[] cues, Func<CueWave, Stream> open)
    {
        Name = name;
        Category = category;
        this.cues = cues.ToDictionary(cue => cue.Name);
        foreach (var wave in cues.SelectMany(cue => cue.Waves))
            waves.TryAdd(wave, new Wave($"{name}, wave {wave.Offset}", wave, () => open(wave)));
    }

    public string Name { get; }

    /// <summary>The bus that all cues of the sheet play on.</summary>
    public string Category { get; }
    public IReadOnlyCollection<Cue> Cues => cues.Values;

    public Cue? Find(string cue) => cues.GetValueOrDefault(cue);

    /// <summary>The wave with the chosen label, or the next in turn; none when the cue has no sound of its own.</summary>
    internal CueWave? Choose(Cue cue, IReadOnlyDictionary<string, string> labels)
    {
        if (cue.Waves.Length == 0) return null;
        if (cue.Selector != null) return Array.Find(cue.Waves, wave => wave.Label == labels.GetValueOrDefault(cue.Selector)) ?? cue.Waves[0];
        var turn = turns.GetValueOrDefault(cue.Name);
        turns[cue.Name] = turn + 1;
        return cue.Waves[turn % cue.Waves.Length];
    }

    internal Wave WaveOf(CueWave wave) => waves[wave];

    /// <summary>Takes its time; fails with <see cref="InvalidDataException"/> when a sound is damaged.</summary>
    public void DecodeShortWaves()
    {
        foreach (var wave in waves.Values)
            if (!wave.IsLong) wave.Decode();
    }
}

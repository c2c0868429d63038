using Hidamari.Engine.Sound;

namespace Hidamari.ContentPack.Sounds;

/// <summary>A line of <c>cues.json</c>. Lengths count samples of the recording.</summary>
/// <param name="Stops">Cues of the sheet that fade out over <paramref name="FadeSeconds"/> when this one starts.</param>
/// <param name="TempoVariable">A number of the game, 0 to 1, that plays the cue up to one and a half times as fast.</param>
/// <param name="InTurnWith">Cues whose recordings are heard in turn with this one's.</param>
sealed record RecordedCue(string Category, string Sheet, string Cue, string? File = null, int Samples = 0, int LoopStart = 0, int LoopEnd = 0,
    string[]? Stops = null, float FadeSeconds = 0, string? TempoVariable = null, string[]? InTurnWith = null)
{
    const float FastestTempo = 1.5f;

    public Cue ToCue(IReadOnlyDictionary<string, CueWave> recordings) => new(Cue)
    {
        Waves = File == null ? [] : [recordings[Cue], .. (InTurnWith ?? []).Select(other => recordings[other])],
        ReleaseSeconds = Category switch { "Bgm" or "Env" => .4f, "Me" => .2f, _ => .06f },
        Stops = Stops ?? [],
        StopSeconds = FadeSeconds,
        Variables = TempoVariable == null ? [] : [new(TempoVariable, CueControl.Tempo, 1, FastestTempo)],
    };
}

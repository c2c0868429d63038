namespace Hidamari.Engine.Sound;

/// <summary>Prepares cues, with the choices that were set on it. It keeps them from sound to sound.</summary>
public sealed class CuePlayer(SoundSystem sounds) : IDisposable
{
    readonly Dictionary<string, string> labels = [];
    readonly Dictionary<string, float> controls = [];
    float volume = 1;

    internal IReadOnlyDictionary<string, string> Labels => labels;

    /// <summary>Where the next prepared sound begins.</summary>
    public double StartSeconds { get; set; }

    /// <summary>Of everything that it plays, also of what sounds already.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            sounds.FollowVariables(this);
        }
    }

    public void SetLabel(string selector, string label) => labels[selector] = label;
    public void ClearLabels() => labels.Clear();

    /// <summary>Like a variable of the program, but for the sounds of this player alone.</summary>
    public void SetControl(string name, float value)
    {
        controls[name] = value;
        sounds.FollowVariables(this);
    }

    internal float? GetControl(string name) => controls.TryGetValue(name, out var value) ? value : null;

    /// <summary>None when there is no such sheet or cue.</summary>
    public Playback? Prepare(string sheet, string cue) => sounds.Prepare(sheet, cue, this);

    /// <summary>From a sheet that the program keeps itself.</summary>
    public Playback? Prepare(CueSheet sheet, string cue) => sounds.Prepare(sheet, cue, this);

    public void StopAll(bool atOnce = false) => sounds.StopAll(this, atOnce);

    public void Dispose() => StopAll(atOnce: true);
}

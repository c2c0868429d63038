namespace Hidamari.Engine.Sound;

public enum CueSourceState { Stopped, Preparing, Playing, Ended }

/// <summary>A place that sounds come from, one at a time: a new one ends the old one with its release.</summary>
public sealed class CueSource(SoundSystem sounds) : IDisposable
{
    readonly CuePlayer player = new(sounds);
    Playback? playback;
    bool isStopped = true;

    public string SheetName { get; set; } = "";
    public string CueName { get; set; } = "";

    public float Volume { get => player.Volume; set => player.Volume = value; }
    public void SetControl(string name, float value) => player.SetControl(name, value);

    public CueSourceState State => isStopped ? CueSourceState.Stopped : playback?.State switch
    {
        PlaybackState.Preparing => CueSourceState.Preparing,
        PlaybackState.Playing => CueSourceState.Playing,
        _ => CueSourceState.Ended,
    };

    public bool IsPaused
    {
        get => playback is { IsPaused: true, State: not PlaybackState.Over };
        set
        {
            if (value) playback?.Pause();
            else playback?.Resume();
        }
    }

    /// <summary>Without such a cue what sounds goes on.</summary>
    public void Play()
    {
        if (player.Prepare(SheetName, CueName) is not { } next) return;
        next.Start(inPlaceOf: playback);
        playback = next;
        isStopped = false;
    }

    public void Stop()
    {
        playback?.Stop();
        isStopped = true;
    }

    public void Dispose() => player.Dispose();
}

using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Sound;

public enum PlaybackState
{
    /// <summary>Its first samples are still being decoded.</summary>
    Preparing,
    /// <summary>Sounds, or waits silently for its start or for the end of a pause.</summary>
    Playing,
    Over,
}

/// <summary>A cue that was prepared to sound once. It is silent until <see cref="Start"/>.</summary>
public sealed class Playback
{
    const float SecondsAhead = 3;

    readonly SoundSystem sounds;
    Voice? voice, nextVoice, lastVoice;
    Playback? replaced;
    bool isEnding, isFinished;
    double lastPosition = -1;

    internal Playback(SoundSystem sounds, CuePlayer player, CueSheet sheet, Cue cue)
    {
        (this.sounds, Player, Sheet, Cue) = (sounds, player, sheet, cue);
        voice = sounds.MakeVoice(this, player.StartSeconds);
        if (voice != null) sounds.Mixer.Add(voice);
        State = voice is { IsReady: false } ? PlaybackState.Preparing : PlaybackState.Playing;
        FollowVariables();
    }

    public CueSheet Sheet { get; }
    public Cue Cue { get; }
    internal CuePlayer Player { get; }

    public PlaybackState State { get; private set; }
    public bool IsStarted { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>Raised once, when the sound has ended or was stopped.</summary>
    public event Action? Ended;

    /// <summary>In seconds of the sound, whatever its tempo.</summary>
    public double Position => voice?.Position ?? 0;
    public double Length => voice?.Length ?? 0;
    public bool Loops => voice is { Loops: true };

    /// <summary>Lets a prepared sound be heard. Does nothing to one that was started before.</summary>
    /// <param name="inPlaceOf">Goes on until this one is ready to be heard, so that a long load is no silence.</param>
    public void Start(Playback? inPlaceOf = null)
    {
        if (IsStarted || isEnding) return;
        IsStarted = true;
        replaced = inPlaceOf;
        sounds.StopOthers(this);
        if (State != PlaybackState.Preparing) TakePlace();
        Hold();
    }

    void TakePlace()
    {
        if (replaced == null) return;
        replaced.Stop();
        replaced = null;
        // Two pieces of music at once are noise.
        if (voice is { Loops: true }) voice.After = sounds.FindLeaving(Player)?.voice;
    }

    internal bool IsLeaving => isEnding && voice is { Loops: true, IsOver: false, Position: > 0 };

    public void Pause()
    {
        IsPaused = true;
        Hold();
    }

    /// <summary>Ends a pause. A sound that was only prepared stays silent.</summary>
    public void Resume()
    {
        IsPaused = false;
        Hold();
    }

    /// <param name="atOnce">Leaves out the cue's release.</param>
    public void Stop(bool atOnce = false) => FadeOut(atOnce ? 0 : Cue.ReleaseSeconds, atOnce);

    /// <summary>Does nothing to a sound that fades already, unless it has to end at once.</summary>
    internal void FadeOut(float seconds, bool atOnce = false)
    {
        if (isEnding && !atOnce) return;
        isEnding = true;
        TakePlace();
        voice?.FadeOut(seconds);
        nextVoice?.FadeOut(0);
    }

    void Hold()
    {
        if (voice != null) voice.IsHeld = !IsStarted || IsPaused || State == PlaybackState.Preparing;
    }

    internal void FollowVariables()
    {
        if (voice != null) FollowVariables(voice);
        if (nextVoice != null) FollowVariables(nextVoice);
    }

    void FollowVariables(Voice voice)
    {
        var (gain, tempo) = (Cue.Gain * Player.Volume, 1f);
        foreach (var variable in Cue.Variables)
        {
            if ((Player.GetControl(variable.Name) ?? sounds.GetVariable(variable.Name)) is not { } value) continue;
            if (variable.Control == CueControl.Gain) gain *= variable.At(value);
            else tempo *= variable.At(value);
        }
        voice.Gain = gain;
        voice.Tempo = tempo;
    }

    internal void Update(Action<CueMark>? marked)
    {
        if (State == PlaybackState.Preparing && voice!.IsReady)
        {
            State = PlaybackState.Playing;
            if (IsStarted) TakePlace();
            Hold();
        }
        var position = Position;
        if (marked != null && IsStarted && Cue.Marks.Length > 0) TellMarks(marked, position);
        if (Cue.TakesTurns && Loops && !isEnding) TakeTurns();
        if (IsStarted) lastPosition = Position;
        if (voice?.IsOver ?? IsStarted || isEnding) State = PlaybackState.Over;
    }

    /// <summary>When a round is over, the next wave begins: the mixing thread does it by itself, whatever the frames do.</summary>
    void TakeTurns()
    {
        if (nextVoice == null && Length - Position < SecondsAhead && (nextVoice = sounds.MakeVoice(this, 0)) != null)
        {
            FollowVariables(nextVoice);
            voice!.Next = nextVoice;
        }
        if (nextVoice is not { IsHeld: false }) return;
        lastVoice?.Dispose();
        (lastVoice, voice, nextVoice) = (voice, nextVoice, null);
    }

    void TellMarks(Action<CueMark> marked, double now)
    {
        foreach (var mark in Cue.Marks)
        {
            var passed = now >= lastPosition ? mark.Seconds > lastPosition && mark.Seconds <= now : mark.Seconds > lastPosition || mark.Seconds <= now;
            if (passed) marked(mark);
        }
    }

    internal void Finish()
    {
        if (isFinished) return;
        isFinished = true;
        State = PlaybackState.Over;
        voice?.Dispose();
        nextVoice?.Dispose();
        lastVoice?.Dispose();
        if (Ended != null) Guarded.Run(Ended);
    }
}

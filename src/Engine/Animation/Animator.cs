using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Animation;

/// <summary>
/// Plays the states of a plan on its object. A trigger stays set until a way uses it, also while the animator rests or was never awake;
/// hiding the object returns to the default state and forgets the triggers, while bools stay.
/// </summary>
public sealed class Animator : Component
{
    readonly HashSet<string> triggers = [];
    readonly Dictionary<string, bool> bools = [];
    readonly Dictionary<ClipTrack, Action<float>?> bound = new(ReferenceEqualityComparer.Instance);
    AnimatorPlan plan = AnimatorPlan.Of(new AnimatorState(""));
    AnimatorState state = new("");
    IDisposable? stepping;
    int entry;
    bool isBound;

    public AnimatorPlan Plan
    {
        get => plan;
        set
        {
            plan = value;
            state = value.States[0];
            (Time, isBound) = (0, false);
        }
    }

    /// <summary>0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    public string State => state.Name;
    public string? ClipName => state.Clip?.Name;
    public float Length => state.Clip?.Length ?? 0;

    /// <summary>Seconds since the state was entered, also over several passes. A window may be open for weeks, which a float can't count.</summary>
    public double Time { get; private set; }

    /// <summary>0 without a clip; 1 and more when the clip is over, never by rounding: its last event would be left out.</summary>
    public float NormalizedTime => state.Clip == null ? 0 : Length <= 0 ? 1 : Time < Length ? MathF.Min((float)(Time / Length), MathF.BitDecrement(1)) : (float)(Time / Length);

    public void SetTrigger(string name) => triggers.Add(name);
    public void ResetTrigger(string name) => triggers.Remove(name);
    public void SetBool(string name, bool value) => bools[name] = value;
    public bool GetBool(string name) => bools.GetValueOrDefault(name);

    /// <summary>Enters a state. The current one is left alone, even when its clip is over, unless a start time is given.</summary>
    public void Play(string name, float? normalizedTime = null)
    {
        var next = Find(name) ?? throw new ArgumentException($"{Name} has no state named {name}.", nameof(name));
        if (next == state && normalizedTime is { } jump && jump * Length > Time) { Advance(jump * Length - Time); return; }
        if (next == state && normalizedTime == null) return;
        Enter(next, normalizedTime ?? 0);
    }

    AnimatorState? Find(string name) => Array.Find(plan.States, state => state.Name == name);

    /// <summary>Back to the default state, shown at once.</summary>
    public void Restart()
    {
        triggers.Clear();
        Enter(plan.States[0], 0);
        Pose();
    }

    void Enter(AnimatorState next, float normalizedTime)
    {
        entry++;
        state = next;
        Time = normalizedTime * Length;
        if (IsRunning) Pose();
        if (Length <= 0) Raise(-1, float.MaxValue);
    }

    protected override void OnEnable()
    {
        stepping = World.Every(FramePhase.Animation, Step);
        Pose();
    }

    protected override void OnDisable()
    {
        stepping?.Dispose();
        if (!Enabled || Object.IsEnding) return;
        // Hidden half-way: whoever waits for the end of this clip must not wait for ever.
        var clip = state.Clip;
        var from = Time;
        state = plan.States[0];
        Time = 0;
        triggers.Clear();
        if (clip is not { Loops: false }) return;
        foreach (var happening in clip.Events)
            if (happening.Always && happening.Time >= from && from < Math.Max(clip.Length, 1e-6f)) ClipCalls.Call(Object, happening);
    }

    void Step()
    {
        Advance(World.Clock.Delta * Speed * state.Speed);
        // One way a frame, so that a circle of ways cannot hang it.
        foreach (var way in plan.Ways)
        {
            if (!IsOpen(way)) continue;
            if (way.Trigger != null) triggers.Remove(way.Trigger);
            Enter(Find(way.To)!, 0);
            break;
        }
    }

    bool IsOpen(AnimatorWay way) =>
        (way.From == null ? way.To != state.Name || way.Trigger != null : way.From == state.Name)
        && (way.Trigger == null || triggers.Contains(way.Trigger))
        && (way.Bool == null || GetBool(way.Bool) == way.Is)
        && (!way.AtEnd || NormalizedTime >= 1 || state.Clip == null);

    void Advance(double seconds)
    {
        if (state.Clip is not { } clip || seconds <= 0 || Length <= 0) return;
        if (!clip.Loops && Time >= Length) return;
        var (before, mine) = (Time, entry);
        Time += seconds;
        Pose();
        if (!clip.Loops) { Raise(before, Math.Min(Time, Length)); return; }
        for (var pass = Math.Floor(before / Length); pass * Length < Time && mine == entry; pass++)
            Raise(before - pass * Length, Math.Min(Time - pass * Length, Length));
    }

    /// <summary>Each event after "from" up to "to"; the first moment of a clip counts as after its beginning.</summary>
    void Raise(double from, double to)
    {
        if (state.Clip is not { } clip) return;
        var mine = entry;
        for (var i = 0; i < clip.Events.Count && mine == entry; i++)
        {
            var happening = clip.Events[i];
            if ((happening.Time > from || from == 0 && happening.Time == 0) && happening.Time <= to) ClipCalls.Call(Object, happening);
        }
    }

    void Pose()
    {
        if (state.Clip is not { } clip) return;
        if (!isBound)
        {
            isBound = true;   // rest values are those of the first pose, for all clips
            foreach (var one in plan.States)
                foreach (var track in one.Clip?.Tracks ?? []) bound[track] = track.Bind(Object);
        }
        var at = clip.Loops && Length > 0 ? Time % Length : Math.Min(Time, Length);
        foreach (var track in clip.Tracks) bound[track]?.Invoke(track.Curve.At((float)at));
    }
}

namespace Hidamari.Engine.Skeletons;

/// <summary>
/// What plays on each track and what comes next. Callbacks run inside <see cref="Advance"/> and may change any track, also the one that
/// calls: what is left of a replaced entry is then dropped, except its end.
/// </summary>
sealed class Tracks(SkeletonData data, Action<float> mix, Action<TrackEntry, MotionEvent> happened)
{
    readonly List<TrackEntry?> playing = [];
    readonly Queue<TrackEntry> over = [];

    /// <summary>Of the figure over the floor; movements that walk keep up with it. None leaves them their own.</summary>
    public float? FloorSpeed { get; set; }

    public int Count => playing.Count;
    public TrackEntry? this[int track] => track >= 0 && track < playing.Count ? playing[track] : null;

    public TrackEntry Set(int track, string name, bool loop)
    {
        var motion = data.Find(name);
        var entry = new TrackEntry(name, motion, track, loop, motion.Seconds);
        Play(entry);
        return entry;
    }

    public TrackEntry Add(int track, string name, bool loop, float delay)
    {
        var motion = data.Find(name);
        return Queue(new(name, motion, track, loop, motion.Seconds) { Delay = delay });
    }

    public TrackEntry AddRest(int track, float mixSeconds, float delay) =>
        Queue(new("", null, track, false, mixSeconds) { Delay = delay, MixSeconds = mixSeconds });

    public void Clear(int track)
    {
        if (this[track] is not { } entry) return;
        playing[track] = null;
        over.Enqueue(entry);
        TellEnded();
    }

    public void ClearAll()
    {
        for (var i = 0; i < playing.Count; i++) Clear(i);
    }

    public static void DropNext(TrackEntry entry) => entry.Next = null;

    TrackEntry Queue(TrackEntry entry)
    {
        if (this[entry.Track] is not { } last)
        {
            Play(entry);
            entry.Time = -entry.Delay;   // nothing to wait for but the delay
            return entry;
        }
        while (last.Next != null) last = last.Next;
        last.Next = entry;
        last.NextAt = double.NaN;
        return entry;
    }

    void Play(TrackEntry entry)
    {
        while (playing.Count <= entry.Track) playing.Add(null);
        var before = playing[entry.Track];
        if (before != null) over.Enqueue(before);
        mix(entry.MixSeconds ?? data.MixOf(before?.Motion, entry.Motion!));
        playing[entry.Track] = entry;
    }

    public void Advance(float seconds)
    {
        TellEnded();
        for (var track = 0; track < playing.Count; track++)
        {
            if (playing[track] is not { } entry) continue;
            var to = entry.Time + seconds * entry.Speed * Pace(entry);
            if (entry.Next != null && double.IsNaN(entry.NextAt)) entry.NextAt = PassEnd(entry) + entry.Next.Delay;
            var next = entry.Next != null && to >= entry.NextAt ? entry.Next : null;
            if (!MoveTo(entry, next == null ? to : Math.Max(entry.Time, entry.NextAt)) || next == null || entry.Next != next) continue;
            Play(next);
            MoveTo(next, entry.Speed > 0 ? Math.Max(0, to - entry.NextAt) / entry.Speed * next.Speed : 0);
        }
        TellEnded();
    }

    float Pace(TrackEntry entry) => FloorSpeed is { } speed && entry.Motion is { FloorSpeed: > 0 } walk ? speed / walk.FloorSpeed : 1;

    /// <summary>End of the pass that runs now; of a motion that is over, now.</summary>
    static double PassEnd(TrackEntry entry) =>
        entry.Loop && entry.Length > 0 ? entry.Length * Math.Max(1, Math.Ceiling(entry.Time / entry.Length)) : Math.Max(entry.Length, entry.Time);

    /// <summary>Tells the events and the ends of passes on the way, in their order. False when a callback replaced the entry.</summary>
    bool MoveTo(TrackEntry entry, double time)
    {
        var (after, upTo) = entry.MoveTo(time);
        if (entry.Motion == null || upTo <= after) return true;
        double length = entry.Length;
        for (var pass = entry.Loop ? Math.Max(0, (int)(after / length)) : 0; ; pass++)
        {
            var start = pass * length;
            foreach (var moment in entry.Motion.Events)
            {
                if (start + moment.Time <= after || start + moment.Time > upTo) continue;
                happened(entry, moment);
                if (!IsPlaying(entry)) return false;
            }
            var end = start + length;
            if (end > upTo) return true;
            if (end > after)
            {
                entry.Complete();
                if (!IsPlaying(entry)) return false;
            }
            if (!entry.Loop) return true;
        }
    }

    bool IsPlaying(TrackEntry entry) => this[entry.Track] == entry;

    void TellEnded()
    {
        while (over.TryDequeue(out var entry)) entry.End();
    }
}

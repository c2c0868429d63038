namespace Hidamari.Engine.Skeletons;

/// <summary>A motion that plays, or waits, on a track.</summary>
public sealed class TrackEntry
{
    internal TrackEntry(string name, Motion? motion, int track, bool loop, float length)
    {
        Name = name;
        Motion = motion;
        Track = track;
        Loop = loop;
        Length = length;
    }

    /// <summary>The name that was asked for; empty for the way back to rest.</summary>
    public string Name { get; }

    public Motion? Motion { get; }
    public int Track { get; }
    public bool Loop { get; set; }

    /// <summary>Times the speed of the player.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>
    /// Seconds since its start, also over several passes; in a window that is open for days more than a float can count. Setting it skips
    /// the events between.
    /// </summary>
    public double Time
    {
        get => time;
        set
        {
            time = value;
            told = value > 0 ? value : -1;
        }
    }

    double time, told = -1;

    /// <summary>True from the end of the first pass on, also for a loop.</summary>
    public bool IsComplete => Time >= Length;

    /// <summary>After each pass.</summary>
    public event Action<TrackEntry>? Completed;

    /// <summary>Once, when it no longer plays: replaced, cleared or followed by the next. Comes with the player's next update.</summary>
    public event Action<TrackEntry>? Ended;

    /// <summary>Over with the pass that runs now. False when something else took its place before.</summary>
    public async Task<bool> WaitUntilEndAsync(CancellationToken token = default)
    {
        var end = new TaskCompletionSource<bool>();
        void Complete(TrackEntry _) => end.TrySetResult(true);
        void GiveWay(TrackEntry _) => end.TrySetResult(false);
        Completed += Complete;
        Ended += GiveWay;
        await using var cancelling = token.Register(() => end.TrySetCanceled(token));
        try { return await end.Task; }
        finally
        {
            Completed -= Complete;
            Ended -= GiveWay;
        }
    }

    internal float Length { get; }

    /// <summary>Seconds between the end of the entry before and the start of this one.</summary>
    internal float Delay { get; init; }

    internal float? MixSeconds { get; init; }
    internal TrackEntry? Next { get; set; }

    /// <summary>When the next entry takes over, in this entry's time.</summary>
    internal double NextAt { get; set; }

    /// <summary>Moves on; gives the range whose events are due, without its first moment.</summary>
    internal (double After, double UpTo) MoveTo(double to)
    {
        time = to;
        var range = (told, to);
        told = Math.Max(told, to);
        return range;
    }

    internal void Complete() => Completed?.Invoke(this);
    internal void End() => Ended?.Invoke(this);

    /// <summary>Seconds into the current pass; a motion that is over stays at its end.</summary>
    internal float PassTime => (float)(Loop && Time > Length ? Time % Length : Math.Min(Time, Length));
}

namespace Hidamari.Engine.Frames;

/// <summary>What flows of the game wait for. Each wait ends on the thread of the frame loop.</summary>
public static class Wait
{
    static World World => World.Current;

    public static Task NextFrame(CancellationToken token = default) => Frames(1, token);

    /// <summary>Goes on in the task phase after so many frames.</summary>
    public static Task Frames(int count, CancellationToken token = default)
    {
        var clock = World.Clock;
        var last = clock.Frame + count;
        return World.Tasks.Until(() => clock.Frame >= last, token);
    }

    /// <summary>Scaled seconds.</summary>
    public static Task Seconds(double seconds, CancellationToken token = default)
    {
        var clock = World.Clock;
        var end = clock.Time + seconds;
        return World.Tasks.Until(() => clock.Time >= end, token);
    }

    public static Task RealSeconds(double seconds, CancellationToken token = default)
    {
        var clock = World.Clock;
        var end = clock.RealTime + seconds;
        return World.Tasks.Until(() => clock.RealTime >= end, token);
    }

    /// <summary>Asked once a frame.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default) => World.Tasks.Until(condition, token);

    /// <summary>The next moment of that kind, in this frame or a later one.</summary>
    public static Task For(FramePhase phase, CancellationToken token = default) => World.Tasks.Until(static () => true, token, phase);
}

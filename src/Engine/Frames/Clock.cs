namespace Hidamari.Engine.Frames;

/// <summary>
/// The times of one frame loop, fixed for the length of a frame. A simulated run supplies all of them, the real ones included,
/// so game code reads time only here.
/// </summary>
public sealed class Clock(DateTimeOffset start)
{
    /// <summary>A long pause must not hurl everything forward at once.</summary>
    const double LongestStep = .25;

    public const float FixedStep = 1 / 60f;

    /// <summary>At least 1 in every frame that components see; never starts anew.</summary>
    public int Frame { get; private set; }

    /// <summary>Seconds since the last frame, scaled.</summary>
    public float Delta { get; private set; }

    /// <summary>Unscaled. After a long pause it is shorter than what <see cref="RealTime"/> has gone on.</summary>
    public float RealDelta { get; private set; }

    /// <summary>Scaled seconds since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Unscaled seconds since the start.</summary>
    public double RealTime { get; private set; }

    public float Scale { get; set; } = 1;

    public DateTimeOffset Now => start.AddSeconds(RealTime);

    internal void Advance(double seconds)
    {
        Frame++;
        RealTime += seconds;
        RealDelta = (float)Math.Min(seconds, LongestStep);
        Delta = RealDelta * Scale;
        Time += Delta;
    }
}

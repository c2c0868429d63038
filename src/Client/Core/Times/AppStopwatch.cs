/*
 * Adds up the seconds of finished runs in elapsed and, while running, the time since start, so
 * Stop followed by Start continues the count.
 */
namespace Hidamari.Client.Core.Times;

/// <summary>Measures time by the frame loop's clock.</summary>
/// <param name="unscaled">Also runs while the game stands still.</param>
public sealed class AppStopwatch(bool unscaled)
{
    readonly Clock clock = World.Current.Clock;
    double elapsed, start;

    public bool IsUnscaled { get; } = unscaled;
    public bool IsRunning { get; private set; }

    double Now => IsUnscaled ? clock.RealTime : clock.Time;

    /// <summary>
    /// Rounded to whole milliseconds: 1.5 s stored and a run from 10 to 10.25 give 1750 ms.
    /// </summary>
    public TimeSpan Elapsed => TimeSpan.FromMilliseconds(Math.Round((elapsed + (IsRunning ? Now - start : 0)) * 1000));

    public static AppStopwatch StartNew(bool unscaled)
    {
        var watch = new AppStopwatch(unscaled);
        watch.Start();
        return watch;
    }

    public void Start()
    {
        // A second call while running must not move start, or the time since the first would be
        // lost.
        if (!IsRunning) (IsRunning, start) = (true, Now);
    }

    public void Stop()
    {
        if (IsRunning) (IsRunning, elapsed) = (false, elapsed + Now - start);
    }

    /// <summary>
    /// Also stops the watch, which lets Start in Restart take a new starting point.
    /// </summary>
    public void Reset() => (IsRunning, elapsed) = (false, 0);

    public void Restart()
    {
        Reset();
        Start();
    }
}

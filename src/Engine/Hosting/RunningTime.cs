using System.Diagnostics;

namespace Hidamari.Engine.Hosting;

/// <summary>Seconds since it was made, sleep of the machine included: on some systems a stopwatch stands still meanwhile.</summary>
sealed class RunningTime
{
    /// <summary>Seconds by which the calendar must have run ahead. Time servers set it by less, and that is no sleep.</summary>
    public const double ShortestSleep = 60;

    readonly Stopwatch awake = Stopwatch.StartNew();
    DateTime lastDate = DateTime.UtcNow;
    double lastAwake, asleep;

    /// <summary>Ask for it all the time: a sleep shows only between two looks.</summary>
    public double Now
    {
        get
        {
            var (seconds, date) = (awake.Elapsed.TotalSeconds, DateTime.UtcNow);
            var missed = (date - lastDate).TotalSeconds - (seconds - lastAwake);
            if (missed > ShortestSleep) asleep += missed;
            (lastAwake, lastDate) = (seconds, date);
            return seconds + asleep;
        }
    }
}

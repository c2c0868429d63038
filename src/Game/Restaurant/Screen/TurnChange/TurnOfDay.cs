using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen.Revenue;

namespace Hidamari.Game.Restaurant.Screen.TurnChange;

/// <summary>Lets day and night turn into each other. The player reads what the day earned while the picture hides the room.</summary>
public sealed class TurnOfDay(DayNightScheduler clock, TurnChangeAnimator animator, RevenueCollection revenue) : IDisposable
{
    readonly CancellationTokenSource leaving = new();
    IDisposable? countdown;

    /// <summary>The first value may still be the last one of a half that is over: it would close the one that has just begun.</summary>
    public void Start() => countdown = clock.SecondsUntilNextCycle.Skip(1).Subscribe(seconds =>
    {
        // Whoever sleeps over the report of the day may wake up at dawn: one picture must be over before the next one begins, or it never ends.
        if (seconds < 0 || seconds > animator.TimeOffset || animator.IsPlaying) return;
        animator.WillChangeCycle(new(clock.CurrentTimeCycleData, IsBlur: true, IsLoopWait: true, OnEndIn: ending => OnEndInAsync(ending).Forget(), OnEndAnimation: BeginDay));
    });

    /// <summary>
    /// The opening part of the animation is over. The picture waits until the clock has turned, to whichever half: the machine may have slept
    /// through the next one.
    /// </summary>
    async Task OnEndInAsync(TimeCycleData ending)
    {
        await Wait.Until(() => clock.CurrentTimeCycleData.CycleId != ending.CycleId && !revenue.IsTelling, leaving.Token);
        animator.ContinueCurrentAnimation();
    }

    /// <summary>A morning of the restaurant is a good moment for one of the calendar.</summary>
    void BeginDay(TimeCycleData _)
    {
        if (clock.IsDayTime) clock.BeginNewDayAsync().Forget();
    }

    public void Dispose()
    {
        countdown?.Dispose();
        leaving.Cancel();
    }
}

using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen.Revenue;

namespace Hidamari.Game.Restaurant.Screen.TurnChange;

/// <summary>Lets day and night turn into each other, and pays the day while the picture hides the room.</summary>
public sealed class TurnOfDay(DayNightScheduler clock, TurnChangeAnimator animator, RevenueCollection revenue) : IDisposable
{
    readonly CancellationTokenSource leaving = new();
    IDisposable? countdown;

    public void Start() => countdown = clock.SecondsUntilNextCycle.Subscribe(seconds =>
    {
        if (seconds < 0 || seconds > animator.TimeOffset) return;
        animator.WillChangeCycle(new(clock.CurrentTimeCycleData, IsBlur: true, IsLoopWait: true, OnEndIn: ending => OnEndInAsync(ending).Forget(), OnEndAnimation: BeginDay));
    });

    /// <summary>The opening part of the animation is over. The picture waits until the clock has turned and the work is done.</summary>
    async Task OnEndInAsync(TimeCycleData ending)
    {
        var isDayOver = ending.TimeCycle == TimeCycle.Day;
        await Wait.Until(() => isDayOver ? clock.IsNightTime : clock.IsDayTime, leaving.Token);
        try
        {
            if (isDayOver) await revenue.ReceiveDayAsync();
        }
        finally { animator.ContinueCurrentAnimation(); }
    }

    /// <summary>A morning of the restaurant is a good moment for one of the calendar.</summary>
    void BeginDay(TimeCycleData ended)
    {
        if (ended.TimeCycle == TimeCycle.Night) clock.BeginNewDayAsync().Forget();
    }

    public void Dispose()
    {
        countdown?.Dispose();
        leaving.Cancel();
    }
}

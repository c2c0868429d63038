using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Clock;
using Hidamari.Protocol;

namespace Hidamari.Game.Hud.Clock;

/// <summary>
/// Notices each day that has ended, on whatever screen and however long nobody looked, and fetches its pay once. The restaurant tells what it finds here.
/// </summary>
public sealed class DayPay(ITimeCycleRepository repository, IPushNotification notification) : IDisposable
{
    readonly Subject<Unit> onDayEnded = new();
    long closedDays;

    /// <summary>From the title on, until the restaurant has told what the player's absence earned: the days that end meanwhile are paid with it.</summary>
    public bool IsAbsenceOpen { get; set; } = true;

    /// <summary>What the last day brought, until the player has been told.</summary>
    public ReceiveRevenue? Untold { get; set; }

    /// <summary>Over once the last day's pay is there.</summary>
    public Task Fetching { get; private set; } = Task.CompletedTask;

    /// <summary>Before the coins come.</summary>
    public Observable<Unit> OnDayEnded => onDayEnded;

    /// <summary>Once a frame. A clock that was set back closes no day, and the next dusk counts again.</summary>
    public void Update(TimeCycleData now)
    {
        var before = closedDays;
        closedDays = now.DayId + (now.TimeCycle == TimeCycle.Night ? 1 : 0);
        if (closedDays <= before || IsAbsenceOpen) return;
        Fetching = FetchAsync();
        Fetching.Forget();
        onDayEnded.OnNext(Unit.Default);
    }

    async Task FetchAsync()
    {
        await repository.RequestSaveSuddenGoodSignAsync();
        if (await repository.RequestReceiveRevenueAsync() is { } revenue) Untold = revenue;
        // Nobody saw that day, so it counts to an absence, if a short one.
        else IsAbsenceOpen = true;
        PushNotificationUtility.UpdateLeaveMaxPushNotification(repository.CurrentTime, notification, repository.GetNextPushNotificationTime());
    }

    public void Dispose() => onDayEnded.Dispose();
}

using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.AwayReport;
using Hidamari.Game.Restaurant.Screen.Promotions;

namespace Hidamari.Game.Restaurant.Screen.Revenue;

/// <summary>Tells the player in the restaurant what it earned by day and while he was away, and brings it into the purse.</summary>
public sealed class RevenueCollection(
    IMainRepository repository, DayPay pay, DayNightScheduler clock, ILoader loader, IDialogManager dialogManager, IHeaderController header, HeaderAnimator headerAnimator, IAdvertisingRepository advertisingRepository,
    IPushNotification pushNotification, AppDateTime dateTime, CurrentPromotions promotions) : IDisposable
{
    /// <summary>What the open report of the absence promises.</summary>
    readonly ReactiveProperty<decimal> absence = new();

    readonly CancellationTokenSource leaving = new();
    IDisposable? following;
    Task telling = Task.CompletedTask, report = Task.CompletedTask;

    /// <summary>Whether a day has ended whose report is still to be read.</summary>
    public bool IsTelling => !telling.IsCompleted;

    /// <summary>From now on each day is celebrated as it ends.</summary>
    public void Start() => following = pay.OnDayEnded.Subscribe(_ =>
    {
        telling = CelebrateDayAsync();
        telling.Forget();
    });

    public async Task SendLikesAsync()
    {
        using var cover = loader.ShowConnection();
        await repository.RequestSaveSuddenGoodSignAsync();
    }

    async Task CelebrateDayAsync()
    {
        await FillPurseAsync(CoinGetAnimationType.CoinGetSingle, async () =>
        {
            using (loader.ShowConnection()) await pay.Fetching;
            if (pay.Untold == null) return false;
            // Nobody could read it below another dialog.
            if (!promotions.IsOpen && !clock.IsNoticeOpen) await TellOfDayAsync();
            return true;
        });
        if (pay.IsAbsenceOpen) await ReceiveLeavingRevenueAsync();
    }

    /// <summary>Also the pay of a day that ended while the player was elsewhere is celebrated. Its coins are in the purse by then.</summary>
    public async Task TellOfDayAsync()
    {
        // Whoever slept over one report reads it before the next.
        await Wait.Until(() => report.IsCompleted, leaving.Token);
        if (pay.Untold is not { } revenue) return;
        pay.Untold = null;
        report = dialogManager.ShowAsync(repository.CreateSalesReportDialogInputFromReceiveRevenue(revenue));
        await report;
    }

    public async Task ReceiveLeavingRevenueAsync()
    {
        try
        {
            using (loader.ShowConnection())
            {
                await AskForAbsenceAsync();
                UpdatePushNotifications();
            }
            // The game may have been started anew meanwhile.
            leaving.Token.ThrowIfCancellationRequested();
            if (absence.Value > 0) await FillPurseAsync(CoinGetAnimationType.CoinGetDouble, async () =>
            {
                // The report may stay open for a whole sleep of the machine.
                using var turns = clock.OnTimeCycleChanged.Subscribe(_ => AskForAbsenceAsync().Forget());
                await dialogManager.ShowAsync(new LeavingReportDialog.Input(absence, repository.GetSettingDialogDurationTime()));
                await FinishLeavingRevenue();
                return true;
            });
        }
        // What could not be received waits on the server, and must not keep the next day from being paid.
        finally { pay.IsAbsenceOpen = false; }
    }

    async Task AskForAbsenceAsync() => absence.Value = await repository.RequestCheckLeaveRevenueAsync();

    /// <summary>The player gets twice what the cats earned alone, whichever way the report was closed.</summary>
    async Task FinishLeavingRevenue()
    {
        using var cover = loader.ShowConnection();
        await advertisingRepository.AdvertisingView("game", 0);
        await repository.RequestReceiveLeaveRevenueAsync();
        UpdatePushNotifications();
    }

    /// <summary>The purse stands still until its coins have flown in; when none come, whatever the reason, it goes on at once.</summary>
    /// <param name="earn">Whether there are coins.</param>
    async Task FillPurseAsync(CoinGetAnimationType coins, Func<Task<bool>> earn)
    {
        var hasEarned = false;
        header.SetEnableAutoRefrectUserData(false);
        try { hasEarned = await earn(); }
        finally
        {
            if (!hasEarned) header.SetEnableAutoRefrectUserData(true);
        }
        if (hasEarned) headerAnimator.PlayCoinGetAnimation(coins, () => header.SetEnableAutoRefrectUserData(true));
    }

    void UpdatePushNotifications() =>
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, pushNotification, repository.GetNextPushNotificationTime());

    public void Dispose()
    {
        following?.Dispose();
        leaving.Cancel();
    }
}

using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.AwayReport;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Screen.Revenue;

/// <summary>Brings into the purse what the restaurant earned by day and while the player was away.</summary>
public sealed class RevenueCollection(
    IMainRepository repository, ILoader loader, IDialogManager dialogManager, IHeaderController header, HeaderAnimator headerAnimator, IAdvertisingRepository advertisingRepository,
    IPushNotification pushNotification, AppDateTime dateTime, CurrentPromotions promotions)
{
    /// <summary>Set until it is clear what the absence earned: a day that ends meanwhile is paid with it.</summary>
    public bool IsAbsenceOpen { get; set; }

    /// <summary>What the open report of the absence promises.</summary>
    readonly ReactiveProperty<decimal> absence = new();

    public async Task SendLikesAsync()
    {
        using var cover = loader.ShowConnection();
        await repository.RequestSaveSuddenGoodSignAsync();
    }

    public async Task ReceiveDayAsync()
    {
        if (IsAbsenceOpen)
        {
            if (absence.Value > 0) absence.Value = await repository.RequestCheckLeaveRevenueAsync();
            return;
        }
        await FillPurseAsync(CoinGetAnimationType.CoinGetSingle, async () =>
        {
            if (await ReceiveRevenueAsync() is not { } revenue) return false;
            repository.UntoldRevenue = revenue;
            if (!promotions.IsOpen) await TellOfDayAsync();
            return true;
        });
    }

    /// <summary>Also the pay of a day that ended while the player was elsewhere is celebrated. Its coins are in the purse by then.</summary>
    public async Task TellOfDayAsync()
    {
        if (repository.UntoldRevenue is not { } revenue) return;
        repository.UntoldRevenue = null;
        await dialogManager.ShowAsync(repository.CreateSalesReportDialogInputFromReceiveRevenue(revenue));
    }

    /// <summary>None when the day was already paid for.</summary>
    async Task<ReceiveRevenue?> ReceiveRevenueAsync()
    {
        using var cover = loader.ShowConnection();
        await repository.RequestSaveSuddenGoodSignAsync();
        ReceiveRevenue? revenue = null;
        try { revenue = await repository.RequestReceiveRevenueAsync(); }
        catch (ApiStatusCodeException) { }
        UpdatePushNotifications();
        return revenue;
    }

    public async Task ReceiveLeavingRevenueAsync()
    {
        try
        {
            using (loader.ShowConnection())
            {
                absence.Value = await repository.RequestCheckLeaveRevenueAsync();
                UpdatePushNotifications();
            }
            if (absence.Value > 0) await FillPurseAsync(CoinGetAnimationType.CoinGetDouble, async () =>
            {
                await dialogManager.ShowAsync(new LeavingReportDialog.Input(absence, repository.GetSettingDialogDurationTime()));
                await FinishLeavingRevenue();
                return true;
            });
        }
        // What could not be received waits on the server, and must not keep the next day from being paid.
        finally { IsAbsenceOpen = false; }
    }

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
}

using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.AwayReport;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Screen;

/// <summary>What the restaurant earned by day and while the player was away.</summary>
public sealed partial class MainModel
{
    /// <summary>The opening part of the turn's animation is over. The picture waits until the clock has turned and the work is done.</summary>
    public async Task OnEndInAsync(TimeCycleData ending)
    {
        if (ending.TimeCycle == TimeCycle.Day)
        {
            await Wait.Until(() => dayNightScheduler.IsNightTime, cancellationTokenSource.Token);
            await OnFinishDayScycle();
            return;
        }
        await Wait.Until(() => dayNightScheduler.IsDayTime, cancellationTokenSource.Token);
        turnChangeAnimator.ContinueCurrentAnimation();
    }

    public async Task OnFinishDayScycle()
    {
        try
        {
            if (!isSkipReceiveRevenueAPI) await CollectDayAsync();
        }
        finally { turnChangeAnimator.ContinueCurrentAnimation(); }
    }

    Task CollectDayAsync() => FillPurseAsync(CoinGetAnimationType.CoinGetSingle, async () =>
    {
        if (await ReceiveRevenueAsync() is not { } revenue) return false;
        if (!isOpenPromotionPopup)
            await dialogManager.ShowAsync(repository.CreateSalesReportDialogInputFromReceiveRevenue(revenue));
        return true;
    });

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
            decimal coins;
            using (loader.ShowConnection())
            {
                coins = await repository.RequestCheckLeaveRevenueAsync();
                UpdatePushNotifications();
            }
            if (coins > 0) await FillPurseAsync(CoinGetAnimationType.CoinGetDouble, async () =>
            {
                await dialogManager.ShowAsync(new LeavingReportDialog.Input(coins, repository.GetSettingDialogDurationTime()));
                await FinishLeavingRevenue();
                return true;
            });
        }
        // What could not be received waits on the server, and must not keep the next day from being paid.
        finally { isSkipReceiveRevenueAPI = false; }
        await OpenPromoteDialog();
    }

    /// <summary>The player gets twice what the cats earned alone, whichever way the report was closed.</summary>
    public async Task FinishLeavingRevenue()
    {
        using var cover = loader.ShowConnection();
        await advertisingRepository.AdvertisingView("game", 0);
        await repository.RequestReceiveLeaveRevenueAsync();
        UpdatePushNotifications();
    }
}

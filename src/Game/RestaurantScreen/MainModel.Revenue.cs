using Hidamari.Engine.Frames;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.RestaurantScreen.AwayReport;
using Hidamari.Game.RestaurantScreen.SalesReport;
using Hidamari.Game.Server.Requests;
using Hidamari.Game.Ui.Header;
using Hidamari.Protocol;

namespace Hidamari.Game.RestaurantScreen;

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

    async Task CollectDayAsync()
    {
        // The numbers stand still until the coins have flown into the purse.
        header.SetEnableAutoRefrectUserData(false);
        if (await ReceiveRevenueAsync() is not { } revenue)
        {
            header.SetEnableAutoRefrectUserData(true);
            return;
        }
        if (!isOpenPromotionPopup)
            await dialogManager.ShowAsync<SalesReportDialog, SalesReportDialog.Output>(repository.CreateSalesReportDialogInputFromReceiveRevenue(revenue));
        headerAnimator.PlayCoinGetAnimation(CoinGetAnimationType.CoinGetSingle, () => header.SetEnableAutoRefrectUserData(true));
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
        decimal coins;
        using (loader.ShowConnection())
        {
            coins = await repository.RequestCheckLeaveRevenueAsync();
            UpdatePushNotifications();
        }
        if (coins <= 0)
        {
            isSkipReceiveRevenueAPI = false;
            await OpenPromoteDialog();
            return;
        }
        header.SetEnableAutoRefrectUserData(false);
        await dialogManager.ShowAsync<LeavingReportDialog, LeavingReportDialog.Output>(new LeavingReportDialog.Input(coins, repository.GetSettingDialogDurationTime()));
        await FinishLeavingRevenue();
    }

    /// <summary>The player gets twice what the cats earned alone, whichever way the report was closed.</summary>
    public async Task FinishLeavingRevenue()
    {
        using (loader.ShowConnection())
        {
            await advertisingRepository.AdvertisingView("game", 0);
            await repository.RequestReceiveLeaveRevenueAsync();
            UpdatePushNotifications();
            isSkipReceiveRevenueAPI = false;
        }
        headerAnimator.PlayCoinGetAnimation(CoinGetAnimationType.CoinGetDouble, () => header.SetEnableAutoRefrectUserData(true));
        await OpenPromoteDialog();
    }
}

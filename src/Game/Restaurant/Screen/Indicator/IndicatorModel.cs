/*
 * Gathers level, progress, sales and time of day into reactive properties that IndicatorView
 * draws. PrepareAsync subscribes to the sources, and Run then reads what might not have been
 * announced yet. A single flag, isAutoRefresh, gates these subscriptions so that a presentation
 * can hold the card still and set the level itself; Coin and Like come straight from
 * DailySalesManager and keep moving meanwhile.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Users;
using Hidamari.Game.Hud.Clock;

namespace Hidamari.Game.Restaurant.Screen.Indicator;

/// <summary>The restaurant's card in the upper corner.</summary>
public interface IIndicatorController
{
    /// <summary>While off, the card stands still, for a presentation that turns the level over itself.</summary>
    void SetEnableAutoRefrectUserData(bool isEnable);
    void SetDisplayIndicator(bool isDisplay);
    /// <summary>
    /// Goes past the gate, so it works while refreshing is off. The next refresh replaces it with
    /// the level in the player's records.
    /// </summary>
    void SetStoreLevel(int level);
}

public sealed class IndicatorModel(DayNightScheduler dayNightScheduler, DailySalesManager dailySales, UserData userData, FacilityFactory facilities) : IIndicatorController, IDisposable
{
    readonly ReactiveProperty<int> level = new();
    readonly ReactiveProperty<TimeCycle> timeCycle = new();
    readonly ReactiveProperty<float> levelProgress = new(), timeGaugeProgress = new();
    readonly ReactiveProperty<bool> isDisplayIndicator = new(true);
    readonly CompositeDisposable subscriptions = [];
    /// <summary>
    /// A flag and not a count: one call that turns refreshing on undoes any number that turned it
    /// off.
    /// </summary>
    bool isAutoRefresh = true;

    public ReadOnlyReactiveProperty<int> Level => level;

    /// <summary>From 0 after a new level to 1 at the next one.</summary>
    public ReadOnlyReactiveProperty<float> LevelProgress => levelProgress;

    /// <summary>What the running half of the day has brought so far.</summary>
    public ReadOnlyReactiveProperty<decimal> Coin => dailySales.TotalCoin;
    public ReadOnlyReactiveProperty<float> Like => dailySales.TotalLike;
    public ReadOnlyReactiveProperty<TimeCycle> TimeCycle => timeCycle;

    /// <summary>From 0 at the beginning of the day or night to 1 at its end.</summary>
    public ReadOnlyReactiveProperty<float> TimeGaugeProgress => timeGaugeProgress;
    public ReadOnlyReactiveProperty<bool> IsDisplayIndicator => isDisplayIndicator;

    public Task PrepareAsync()
    {
        // What arrives while refreshing is off is dropped, not kept for later;
        // SetEnableAutoRefrectUserData reads the current state instead.
        dayNightScheduler.OnTimeCycleChanged.Where(_ => isAutoRefresh).Subscribe(next => timeCycle.Value = next).AddTo(subscriptions);
        dayNightScheduler.NextToggleCycleTimeRate.Where(_ => isAutoRefresh).Subscribe(rate => timeGaugeProgress.Value = rate).AddTo(subscriptions);
        userData.OnUpdateUserMission.Where(_ => isAutoRefresh).Subscribe(_ => UpdateProgress()).AddTo(subscriptions);
        userData.StoreLevel.Where(_ => isAutoRefresh).Subscribe(next => level.Value = next).AddTo(subscriptions);
        return Task.CompletedTask;
    }

    void UpdateProgress() => levelProgress.Value = facilities.GetStoreProgress();

    /// <summary>
    /// The level is missing here because StoreLevel hands over its current value on subscription,
    /// in PrepareAsync.
    /// </summary>
    public void Run()
    {
        UpdateProgress();
        timeCycle.Value = dayNightScheduler.CurrentTimeCycle;
    }

    /// <summary>
    /// Turning off leaves the values as they are. If the restaurant rises from 4 to 5 meanwhile,
    /// the card says 4 until SetStoreLevel(5) or until refreshing is on again. The time gauge is
    /// not caught up here but takes the scheduler's next rate.
    /// </summary>
    public void SetEnableAutoRefrectUserData(bool isEnable)
    {
        isAutoRefresh = isEnable;
        if (!isEnable) return;
        UpdateProgress();
        level.Value = userData.StoreLevel.CurrentValue;
        timeCycle.Value = dayNightScheduler.CurrentTimeCycle;
    }

    public void SetDisplayIndicator(bool isDisplay) => isDisplayIndicator.Value = isDisplay;
    public void SetStoreLevel(int level) => this.level.Value = level;

    public void Dispose() => subscriptions.Dispose();
}

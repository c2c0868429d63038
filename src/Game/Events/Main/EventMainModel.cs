using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Events.Passes;
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Game.Events.Street;
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.MiniGames.Results;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Events.Main;

public sealed class EventMainModel(
    ShownEvent shown, ISceneController sceneController, IDialogManager dialogManager, ILoader loader, IEventMainRepository repository, MiniGameResults results,
    ITimeCycleRepository likes)
{
    int EventId => shown.EventId;

    /// <summary>As it stood when the screen was opened.</summary>
    public EventMain EventMain { get; private set; } = null!;

    public async Task PrepareAsync()
    {
        await results.SendUnsentAsync();
        using var overlay = loader.ShowConnection();
        // The restaurant tells its likes when it has faded out, too late for the rank.
        await likes.RequestSaveSuddenGoodSignAsync();
        EventMain = await repository.GetEventMain(EventId);
    }

    public bool HasUncheckedEventShopItems => repository.HasUncheckedEventShopItems(EventId);
    public bool HasUnclaimedRewards => repository.HasUnclaimedRewardsByEventId(EventId);

    /// <summary>The ranking can be looked at as long as the event itself.</summary>
    public void OnRankingEventBanner() => GoNext(new EventRankingTopScene.Input { EventId = EventId });

    bool IsOpen => DateTimeUtility.IsWithIn(repository.CurrentTime, EventMain.Event.StartAt, EventMain.Event.EndAt);

    /// <summary>The festival may have ended while the player was at its stall.</summary>
    public void CatchUp()
    {
        if (!IsOpen && EventMain.Event.PeriodType == PeriodType.Open) sceneController.Reload();
    }

    public async Task OnEventShopBannerAsync()
    {
        if (!await ReloadIfEventFinishedAsync()) GoNext(new ShopScene.Input(EventId, 0));
    }

    public async Task OnMissionPassBannerAsync()
    {
        if (!await ReloadIfEventFinishedAsync()) GoNext(new EventMissionPassScene.Input { EventId = EventId });
    }

    /// <summary>Its end may have passed while the player was looking.</summary>
    async Task<bool> ReloadIfEventFinishedAsync()
    {
        if (IsOpen) return false;
        await dialogManager.ShowAsync(new CommonButtonDialog.Input(SceneText.Common.Error.ToText(), SceneText.EventCommon.ErrorEventFinished.ToText(), DialogButtonType.Positive));
        sceneController.Reload();
        return true;
    }

    public void ShowGameHelp() => dialogManager.ShowAsync(new MiniGameHelpDialog.Input([.. EventMain.MiniGameEvents.Select(game => game.MiniGame.Id)])).Forget();

    public void OnAndroidBackKey() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    void GoNext(ISceneInput input) => sceneController.GoNext(SceneHistoryBehaviour.Keep, input);
}

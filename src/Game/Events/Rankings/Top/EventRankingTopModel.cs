/*
 * Holds the ranking overview of one event and opens the screens around it. PrepareAsync must have
 * finished before RankingState or the decoration button is used, since both read EventRanking,
 * which is null until then. RankingState is worked out at every read, so it can change from one
 * read to the next as the clock passes the banner's end.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Events.Decorations;
using Hidamari.Game.Events.Helps;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Rankings.Board;
using Hidamari.Game.Events.Rankings.Rewards;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Top;

public sealed class EventRankingTopModel(EventRankingTopScene.Input input, ISceneController sceneController, IEventRankingTopRepository repository, ILoader loader, AppDateTime dateTime)
{
    public int EventId => input.EventId;
    public EventRanking EventRanking { get; private set; } = null!;

    /// <summary>As the server told it; but the event may end while somebody looks at it.</summary>
    public RankingState RankingState =>
        EventRanking.RankingEventBanner is { RankingState: RankingState.InProgress } banner && dateTime.Now >= banner.EndAt ? RankingState.Aggregating : EventRanking.RankingEventBanner.RankingState;

    public async Task PrepareAsync()
    {
        // The using ends the loading display when the answer is there, and also when the request
        // throws.
        using (loader.ShowConnection()) EventRanking = await repository.RequestEventRankingTopApiAsync(EventId);
    }

    public void OnEventDecorationButton() => Open(new EventDecorationListScene.Input(EventId, EventRanking.EventDecorationInfo));
    public void OnEventRankingButton() => Open(new EventRankingScene.Input(EventId));
    public void OnRewardButton() => Open(new EventRankingRewardListScene.Input(EventId));
    public void OnHelpButton() => Open(new EventHelpScene.Input(EventId));
    public void OnBackButton() => sceneController.BackOr(new EventMainScene.Input { EventId = EventId });

    /// <summary>
    /// Keeps this screen in the scene history, so the screens opened from here can lead back to it.
    /// </summary>
    void Open(ISceneInput input) => sceneController.GoNext(SceneHistoryBehaviour.Keep, input);
}

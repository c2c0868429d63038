using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Events.Decorations;
using Hidamari.Game.Events.Helps;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Rankings.Board;
using Hidamari.Game.Events.Rankings.Rewards;

namespace Hidamari.Game.Events.Rankings.Top;

public sealed class EventRankingTopModel(EventRankingTopScene.Input input, ISceneController sceneController, IEventRankingTopRepository repository, ILoader loader)
{
    public int EventId => input.EventId;
    public EventRanking EventRanking { get; private set; } = null!;

    public async Task PrepareAsync()
    {
        using (loader.ShowConnection()) EventRanking = await repository.RequestEventRankingTopApiAsync(EventId);
    }

    public void OnEventDecorationButton() => Open(new EventDecorationListScene.Input(EventId, EventRanking.EventDecorationInfo));
    public void OnEventRankingButton() => Open(new EventRankingScene.Input(EventId));
    public void OnRewardButton() => Open(new EventRankingRewardListScene.Input(EventId));
    public void OnHelpButton() => Open(new EventHelpScene.Input(EventId));
    public void OnBackButton() => sceneController.BackOr(new EventMainScene.Input { EventId = EventId });

    void Open(ISceneInput input) => sceneController.GoNext(SceneHistoryBehaviour.Keep, input);
}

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

    public void OnEventDecorationButton() => Open(SceneName.EventDecorationList, new EventDecorationListScene.Input(EventId, EventRanking.EventDecorationInfo));
    public void OnEventRankingButton() => Open(SceneName.EventRanking, new EventRankingScene.Input(EventId));
    public void OnRewardButton() => Open(SceneName.EventRankingRewardList, new EventRankingRewardListScene.Input(EventId));
    public void OnHelpButton() => Open(SceneName.EventHelp, new EventHelpScene.Input(EventId));
    public void OnBackButton() => sceneController.BackOr(SceneName.EventMain, new EventMainScene.Input { EventId = EventId });

    void Open(string scene, object input) => sceneController.GoNext(SceneHistoryBehaviour.Keep, scene, input);
}

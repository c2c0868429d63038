/*
 * Keeps the overall ranking together with the time it was fetched, and leads on to the past events
 * or back to the menu.
 */
using Hidamari.Client.Domain.Events;

namespace Hidamari.Game.Events.Rankings.Regular;

public sealed class RegularRankingModel(ISceneController sceneController, IRegularRankingRepository repository)
{
    public Ranking Ranking { get; private set; } = new([], null);

    /// <summary>When it was so.</summary>
    public DateTime CurrentTime { get; private set; }

    public async Task PrepareAsync()
    {
        Ranking = await repository.GetRankingAsync();
        // Read only after the answer has arrived, so it dates the answer and not the request.
        CurrentTime = repository.CurrentTime;
    }

    public void OnClickEventRankingHistoryButton() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.EventRankingHistory);

    public void OnAndroidBackKey() => sceneController.BackOr(SceneName.Menu);
}

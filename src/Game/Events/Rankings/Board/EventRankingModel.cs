/*
 * Holds the ranking of one event for its screen. Ranking is an empty list without an own place
 * until PrepareAsync has replaced it with the repository's answer, so await that before showing
 * it.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Rankings.Top;

namespace Hidamari.Game.Events.Rankings.Board;

public sealed class EventRankingModel(EventRankingScene.Input input, ISceneController sceneController, IEventRankingRepository repository)
{
    public int EventId => input.EventId;

    /// <summary>The event is over for good.</summary>
    public bool IsHistory => input.IsHistory;

    public Ranking Ranking { get; private set; } = new([], null);

    public async Task PrepareAsync() => Ranking = await repository.GetRankingAsync(EventId);

    public void OnBackButton() => sceneController.BackOr(new EventRankingTopScene.Input { EventId = EventId });
}

/*
 * Takes the closed events once, at construction, and opens the ranking of a chosen one marked as
 * history, while this screen stays in the scene history to come back to.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Rankings.Board;

namespace Hidamari.Game.Events.Rankings.History;

public sealed class EventRankingHistoryModel(ISceneController sceneController, EventFactory eventFactory, AppDateTime dateTime)
{
    /// <summary>As they stood when the screen was opened.</summary>
    public IReadOnlyList<Event> EventData { get; } = eventFactory.GetClosedEvents(dateTime.Now);

    public void OnClickBanner(Event past) =>
        sceneController.GoNext(SceneHistoryBehaviour.Keep, new EventRankingScene.Input(past.EventId, IsHistory: true));
}

/*
 * Requests an event's ranking overview and has the factory build it. The event id and the time are
 * added here, and the time is read after the answer has arrived, not when the request is sent.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Top;

public interface IEventRankingTopRepository
{
    Task<EventRanking> RequestEventRankingTopApiAsync(int eventId);
}

public sealed class EventRankingTopRepository(IRequestRunnerManager requestRunnerManager, AppDateTime dateTime, EventRankingFactory eventRankingFactory) : IEventRankingTopRepository
{
    public async Task<EventRanking> RequestEventRankingTopApiAsync(int eventId)
    {
        var answer = await requestRunnerManager.GetAsync<EventRankingTopResponse>(Endpoints.EventRanking.For(eventId));
        return eventRankingFactory.CreateEventRankingFromResponse(eventId, dateTime.Now, answer);
    }
}

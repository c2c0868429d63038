/*
 * Fetches an event's ranking from the endpoint built for its id and lets the factory turn the
 * player's own entry and the others into a Ranking. No answer is kept here: a second call asks the
 * request runner again.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Board;

public interface IEventRankingRepository
{
    /// <summary>Also of events that are over.</summary>
    Task<Ranking> GetRankingAsync(int eventId);
}

public sealed class EventRankingRepository(IRequestRunnerManager requestRunnerManager, RankingFactory rankingFactory) : IEventRankingRepository
{
    public async Task<Ranking> GetRankingAsync(int eventId)
    {
        var answer = await requestRunnerManager.GetAsync<RankingResponse>(Endpoints.EventRankingTop.For(eventId));
        return rankingFactory.CreateRankingFromResponse(answer.MySelf, answer.Others);
    }
}

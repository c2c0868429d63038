/*
 * Requests the overall ranking and has the factory build it from the answer. CurrentTime follows
 * the clock at every read and is not stored with an answer, so a caller that needs a fixed moment
 * must copy it.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Regular;

public interface IRegularRankingRepository
{
    DateTime CurrentTime { get; }
    Task<Ranking> GetRankingAsync();
}

public sealed class RegularRankingRepository(IRequestRunnerManager requestRunnerManager, RankingFactory rankingFactory, AppDateTime dateTime) : IRegularRankingRepository
{
    public DateTime CurrentTime => dateTime.Now;

    public async Task<Ranking> GetRankingAsync()
    {
        var answer = await requestRunnerManager.GetAsync<RankingResponse>(Endpoints.RankingTop);
        return rankingFactory.CreateRankingFromResponse(answer.MySelf, answer.Others);
    }
}

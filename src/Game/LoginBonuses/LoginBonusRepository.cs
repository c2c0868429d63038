/*
 * Asks the server for the login bonuses that are active now and turns its answer into the data the
 * screen shows, with the factory doing both the choice of ids and the conversion.
 */
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.LoginBonuses;

public interface ILoginBonusRepository
{
    /// <summary>Has today's stamps set and the gifts handed out.</summary>
    Task<LoginBonusData[]> RequestLoginBonusApiAsync();
}

public sealed class LoginBonusRepository(IRequestRunnerManager requestRunnerManager, AppDateTime dateTime, LoginBonusFactory factory) : ILoginBonusRepository
{
    public async Task<LoginBonusData[]> RequestLoginBonusApiAsync()
    {
        var ids = factory.GetActiveLoginBonusIds(dateTime.Now);
        // Callers must ask while a bonus is active; with no ids the request is not sent.
        if (ids.Length == 0) throw new InvalidOperationException("受け取れるログインボーナスがありません。status:101の時のみAPIを叩いてください");
        var answer = await requestRunnerManager.PostAsync<ReceiveLoginBonusRequest, ReceiveLoginBonusResponse>(Endpoints.LoginBonus, new() { LoginBonusIds = ids });
        // A missing list becomes an empty one, which the model reports as no current bonus.
        return factory.CreateLoginBonusData(answer.ReceivedLoginBonuses ?? []);
    }
}

/*
 * Registers the calls for missions, day break, login bonuses and phrases. Each handler builds its
 * MissionBook or BonusCards from the call, so the handlers share nothing but the player's data
 * behind it. Day break only announces a waiting bonus; the login bonus call is the one that stamps
 * the cards.
 */
using Hidamari.LocalServer.Progression.LoginBonuses;
using Hidamari.LocalServer.Progression.Missions;

namespace Hidamari.LocalServer.Progression;

sealed class ProgressionEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.Missions, call => new MissionListResponse { Missions = new MissionBook(call).List() });
        api.On(Endpoints.ReceiveMissions, ReceiveMissions);
        api.On(Endpoints.DayBreak, BreakDay);
        api.On(Endpoints.LoginBonus, call => new ReceiveLoginBonusResponse
        {
            ReceivedLoginBonuses = [.. new BonusCards(call).Stamp().Select(sheet => new ReceivedLoginBonus { SheetId = sheet })],
        });
        api.On(Endpoints.Phrase, SecretWords.Answer);
    }

    /// <summary>Sends players to the screen of the daily gifts as long as one waits.</summary>
    static ApiResponseBase BreakDay(Call call)
    {
        // The news travels in the status of the call, since the body is the same either way.
        if (new BonusCards(call).Waiting.Any()) call.Status = StatusCode.LOGIN_BONUS_IS_RECEIVABLE;
        return new ApiResponseBase();
    }

    static ReceiveMissionRewardResponse ReceiveMissions(Call call)
    {
        var book = new MissionBook(call);
        // A request without ids counts as an empty list.
        var (rewards, inPresentBox) = book.Receive(call.Read<ReceiveMissionRewardRequest>().MissionIds ?? []);
        return new ReceiveMissionRewardResponse { Missions = book.List(), Rewards = rewards, PresentRewards = inPresentBox };
    }
}

namespace Hidamari.LocalServer.LoginBonuses;

sealed class LoginBonusEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.DayBreak, BreakDay);
        api.On(Endpoints.LoginBonus, call => new ReceiveLoginBonusResponse
        {
            ReceivedLoginBonuses = [.. new BonusCards(call).Stamp().Select(sheet => new ReceivedLoginBonus { SheetId = sheet })],
        });
    }

    /// <summary>Sends players to the screen of the daily gifts as long as one waits.</summary>
    static ApiResponseBase BreakDay(Call call)
    {
        if (new BonusCards(call).Waiting.Any()) call.Status = StatusCode.LOGIN_BONUS_IS_RECEIVABLE;
        return new ApiResponseBase();
    }
}

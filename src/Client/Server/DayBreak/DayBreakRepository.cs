using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.DayBreak;

/// <summary>Tells the server that the player may have come into a new day.</summary>
public interface IDayBreakRepository
{
    /// <summary>Whoever declares status 101 hears of a login bonus that waits.</summary>
    Task RequestDayBreakApiAsync(int[] controllableStatusCodes);
}

public sealed class DayBreakRepository(IRequestRunnerManager requestRunnerManager) : IDayBreakRepository
{
    public Task RequestDayBreakApiAsync(int[] controllableStatusCodes) =>
        requestRunnerManager.PostAsync<ApiResponseBase>(Endpoints.DayBreak, controllableStatusCodes);
}

public static class DayBreakQuestion
{
    /// <summary>Tells of the day and hears whether a login bonus waits, which has a screen of its own.</summary>
    public static async Task<bool> IsLoginBonusReceivableAsync(this IDayBreakRepository dayBreakRepository)
    {
        try
        {
            await dayBreakRepository.RequestDayBreakApiAsync([StatusCode.LOGIN_BONUS_IS_RECEIVABLE]);
            return false;
        }
        catch (ApiStatusCodeException e) when (e.StatusCode == StatusCode.LOGIN_BONUS_IS_RECEIVABLE) { return true; }
    }
}

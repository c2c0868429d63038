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

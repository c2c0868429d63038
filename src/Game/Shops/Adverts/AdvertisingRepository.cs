using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Shops.Adverts;

public interface IAdvertisingRepository
{
    /// <summary>Reports a watched advert, which opens what it was watched for.</summary>
    /// <param name="type">"brushing", "gacha" or "game".</param>
    /// <param name="id">The cat or the way to draw; 0 for the game.</param>
    Task AdvertisingView(string type, int id, int[]? controllableStatusCodes = null);
}

public sealed class AdvertisingRepository(IRequestRunnerManager requestRunnerManager) : IAdvertisingRepository
{
    public Task AdvertisingView(string type, int id, int[]? controllableStatusCodes) =>
        requestRunnerManager.PostAsync<AdvertisingViewRequest, ApiResponseBase>(Endpoints.AdvertViews, new(type, id), controllableStatusCodes);
}

/*
 * Reports one view of an advert to the server by posting its type and id, and passes the caller's
 * controllable status codes on unchanged.
 */
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Shops.Adverts;

public sealed class AdvertisingRepository(IRequestRunnerManager requestRunnerManager) : IAdvertisingRepository
{
    public Task AdvertisingView(string type, int id, int[]? controllableStatusCodes) =>
        requestRunnerManager.PostAsync<AdvertisingViewRequest, ApiResponseBase>(Endpoints.AdvertViews, new(type, id), controllableStatusCodes);
}

/*
 * Serves the gacha list, the draw and the odds of one group. The list moves expired points before
 * the offers are built, draws go straight to GachaDraw, and odds asked for an unknown group end in
 * a BadRequest.
 */
using Hidamari.LocalServer.Api;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Gacha;

internal sealed class GachaEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.Gachas, List);
        api.On(Endpoints.DrawGacha, GachaDraw.Answer);
        api.On(Endpoints.GachaRates, call => new GachaProvisionRateResponse
        {
            GachaRate = new Prizes(call.Masters, call.Masters.GachaGroupMasterTable.FindById(call.Id) ?? throw new BadRequest($"there is no gacha group {call.Id}")).Rates,
        });
    }

    private static GachaListResponse List(Call call)
    {
        new GachaPoints(call).MoveExpired();
        return new GachaListResponse { GachaGroups = [.. new GachaOffers(call).All] };
    }
}

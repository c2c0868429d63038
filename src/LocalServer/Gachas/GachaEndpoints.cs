/*
 * Serves the gacha list, the draw and the odds of a group, and registers through api.Before the
 * step that moves expired points, so the list handler only reads the offers.
 */
namespace Hidamari.LocalServer.Gachas;

sealed class GachaEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.Before(call => new GachaPoints(call).MoveExpired());
        api.On(Endpoints.Gachas, call => new GachaListResponse { GachaGroups = [.. new GachaOffers(call).All] });
        api.On(Endpoints.DrawGacha, GachaDraw.Answer);
        api.On(Endpoints.GachaRates, call => new GachaProvisionRateResponse
        {
            GachaRate = new Prizes(call.Masters, call.Masters.GachaGroupMasterTable.FindById(call.Id) ?? throw new BadRequest($"there is no gacha group {call.Id}")).Rates,
        });
    }
}

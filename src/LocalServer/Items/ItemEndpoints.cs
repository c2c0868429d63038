/*
 * Wires the advert and present calls to their handlers; a step registered through Before drops
 * expired presents, and each present call builds a PresentBox of its own.
 */
namespace Hidamari.LocalServer.Items;

sealed class ItemEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.Before(call => new PresentBox(call).LeaveOutExpired());
        api.On(Endpoints.AdvertViews, Adverts.Answer);
        api.On(Endpoints.Presents, call => new PresentBox(call).List());
        api.On(Endpoints.PresentHistories, call => new PresentBox(call).History());
        api.On(Endpoints.ReceivePresents, call => new PresentBox(call).Receive(call.Read<PresentRequest>().PresentIds ?? throw new BadRequest("no presents are named")));
    }
}

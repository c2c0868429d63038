using Hidamari.LocalServer.Api;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Items;

internal sealed class ItemEndpoints : IAnswers
{
    public void AddTo(GameApi api) => api.On(Endpoints.AdvertViews, Adverts.Answer);
}

/*
 * Connects the brushing-right call to the BrushingRights of this same namespace.
 */
using Hidamari.LocalServer.Api;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Cats;

internal sealed class CatEndpoints : IAnswers
{
    public void AddTo(GameApi api) => api.On(Endpoints.BrushingRight, BrushingRights.Answer);
}

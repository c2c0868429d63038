/*
 * Connects the two brushing calls, right and finish, to the static methods that answer them.
 */
namespace Hidamari.LocalServer.Brushing;

sealed class BrushingEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.BrushingRight, BrushingRights.Answer);
        api.On(Endpoints.BrushingFinish, BrushingFinish.Answer);
    }
}

/*
 * Hands the costume-change call to CostumeChange.Answer, with the default player access.
 */
namespace Hidamari.LocalServer.Costumes;

sealed class CostumeEndpoints : IAnswers
{
    public void AddTo(GameApi api) => api.On(Endpoints.ChangeCostume, CostumeChange.Answer);
}

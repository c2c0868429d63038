/*
 * Registers the record update that precedes calls, and sends both result calls to MiniGameRun,
 * event 0 for regular games.
 */
namespace Hidamari.LocalServer.MiniGames;

sealed class MiniGameEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.Before(call => new HighScores(call).BringUpToDate());
        api.On(Endpoints.MiniGameResult, call => MiniGameRun.Answer(call, eventId: 0));
        api.On(Endpoints.EventMiniGameResult, call => MiniGameRun.Answer(call, call.Id));
    }
}

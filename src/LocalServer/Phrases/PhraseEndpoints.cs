/*
 * Routes the phrase call to SecretWords.Answer, which makes every check itself.
 */
namespace Hidamari.LocalServer.Phrases;

sealed class PhraseEndpoints : IAnswers
{
    public void AddTo(GameApi api) => api.On(Endpoints.Phrase, SecretWords.Answer);
}

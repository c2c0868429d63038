/*
 * Sends a secret word to the server and turns the answer into a result, whether the word was
 * accepted or refused for a known reason.
 */
using Hidamari.Client.Domain.Phrases;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;
using static Hidamari.Client.Domain.Phrases.PhraseRequestResultType;

namespace Hidamari.Game.Phrases;

public sealed class WatchwordRepository(IRequestRunnerManager requestRunnerManager, PhraseFactory phraseFactory)
{
    /// <summary>
    /// Serves twice: its keys are handed along with the request, and its values translate the
    /// status code of the exception. A new refusal needs only an entry here.
    /// </summary>
    static readonly Dictionary<int, PhraseRequestResultType> refusals = new()
    {
        [StatusCode.STATUS_PHRASE_BEFORE_PERIOD] = ErrorBeforePhraseValidityPeriod,
        [StatusCode.STATUS_PHRASE_AFTER_PERIOD] = ErrorAfterPhraseValidityPeriod, [StatusCode.STATUS_PHRASE_INVALID] = InvalidPhraseError,
        [StatusCode.STATUS_PHRASE_ALREADY_RECEIVED] = AlreadyReceived,
    };

    /// <param name="code">Exactly as it was typed.</param>
    public async Task<PhraseRequestResult> ExecutePhraseApiAsync(string code)
    {
        // Only the listed status codes become a result; other failures pass through to the caller.
        try
        {
            var phrase = (await requestRunnerManager.PostAsync<PhraseRequest, PhraseResponse>(Endpoints.Phrase, new() { Phrase = code }, [.. refusals.Keys])).ReceivePhraseId;
            return new(Success, phrase, phraseFactory.GetPhraseData(phrase));
        }
        catch (ApiStatusCodeException e) when (refusals.TryGetValue(e.StatusCode, out var refusal)) { return new(refusal); }
    }
}

/*
 * Trades a typed word for its rewards, once per player. Answer finds the word's row, checks its
 * period, looks for a UsedWord among the player's records, and only then writes that record and
 * gives the rewards through Inventory. Every refusal is thrown before the first write, so a
 * refused word leaves the player unchanged.
 */
using System.Globalization;
using System.Text;
using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Phrases;

/// <summary>Words that friends tell each other. Each brings its present once.</summary>
static class SecretWords
{
    public static PhraseResponse Answer(Call call)
    {
        var typed = Tidy(call.Read<PhraseRequest>().Phrase);
        // One row may hold several spellings parted by '/', and both sides pass through Tidy, so
        // "ａｂｃ " typed in wide letters matches "abc" as "ABC". The first matching row decides,
        // even when its period is over.
        var word = call.Masters.PhraseMasterTable.All.FirstOrDefault(row => row.Phrase.Split('/').Any(spelling => Tidy(spelling) == typed))
            ?? throw new Refusal(StatusCode.STATUS_PHRASE_INVALID);
        // The two ends of the period are tested apart because each has its own status.
        if (!JapanTime.IsWithin(word.StartAt, null, call.Now)) throw new Refusal(StatusCode.STATUS_PHRASE_BEFORE_PERIOD);
        if (!JapanTime.IsWithin(null, word.EndAt, call.Now)) throw new Refusal(StatusCode.STATUS_PHRASE_AFTER_PERIOD);

        var used = new UsedWord(word.Id);
        if (call.Player.UsedWords.Find(used.Id) is not null) throw new Refusal(StatusCode.STATUS_PHRASE_ALREADY_RECEIVED);
        call.Player.UsedWords.Put(used);
        var inventory = new Inventory(call.Player, call.Masters, call.Now);
        foreach (var reward in call.Masters.PhraseRewardMasterTable.FindByPhraseId(word.Id)) inventory.Give(reward.ItemId, reward.Value, word.PresentTextId);
        return new PhraseResponse { ReceivePhraseId = word.Id };
    }

    /// <summary>Whoever heard a word does not know how it is written, and Japanese keyboards give wide letters.</summary>
    static string Tidy(string? word) => (word ?? "").Normalize(NormalizationForm.FormKC).Trim().ToUpperInvariant();
}

sealed record UsedWord(int PhraseId) : IUserRecord
{
    /// <summary>
    /// Find and Put must agree on this key, so it depends on the phrase id alone and on no culture.
    /// </summary>
    public string Id => PhraseId.ToString(CultureInfo.InvariantCulture);
}

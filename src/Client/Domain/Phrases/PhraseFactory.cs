/*
 * Declares the possible answers to a typed secret word and builds the rewards of a word from its
 * id, by joining the phrase table with the reward table.
 */
using Hidamari.Client.Domain.Items;

namespace Hidamari.Client.Domain.Phrases;

public enum PhraseRequestResultType { Success, ErrorBeforePhraseValidityPeriod, ErrorAfterPhraseValidityPeriod, InvalidPhraseError, AlreadyReceived }

/// <summary>A secret word and its rewards.</summary>
public sealed record PhraseData(int Id, List<IItem> Items);

/// <summary>What came of a typed word; only a right one has rewards.</summary>
public sealed record PhraseRequestResult(PhraseRequestResultType PhraseRequestResultType, int ReceivePhraseId = 0, PhraseData? PhraseData = null);

public sealed class PhraseFactory(MasterContainer masterContainer, ItemFactory itemFactory)
{
    /// <summary>
    /// Rewards are sorted by row id, so their order does not hang on the table's. Each item is
    /// created with the amount from its own reward row.
    /// </summary>
    public PhraseData GetPhraseData(int phraseId) => new(
        masterContainer.Loaded.PhraseMasterTable.FindById(phraseId).Found(phraseId).Id,
        [.. masterContainer.Loaded.PhraseRewardMasterTable.FindByPhraseId(phraseId).OrderBy(row => row.Id)
            .CreateEach(row => itemFactory.CreateItemData(row.ItemId, row.Value))]);
}

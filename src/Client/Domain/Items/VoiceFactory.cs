/*
 * Builds voices from a voice id, an item id or the player's records. The public methods find the
 * voice row, and Create joins it with the name from the item master. A voice is owned or not, so
 * the player's quantity is 1 when a record names it and 0 otherwise. An id without a row throws,
 * but a list of the player's voices logs such a record and leaves it out.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Tables;

namespace Hidamari.Client.Domain.Items;

/// <summary>A spoken line of a character, unlocked or not.</summary>
public sealed class Voice() : Item(ItemType.Voice, possessionLimit: 1)
{
    public int VoiceId { get; set; }
    public int PlayableCharacterId { get; set; }
    /// <summary>
    /// Numbered apart from PlayableCharacterId, so the same number in the two properties means two
    /// different figures.
    /// </summary>
    public int UnPlayableCharacterId { get; set; }
    public string CueSheetName { get; set; } = "";
    public string CueName { get; set; } = "";
    public string IconImagePath { get; set; } = "";
}

public sealed class VoiceFactory(MasterContainer masterContainer, UserData userData)
{
    VoiceMasterTable Table => masterContainer.Loaded.VoiceMasterTable;

    public Voice GetVoiceByItemId(int itemId, decimal quantity) => Create(Table.FindByItemId(itemId).Found(itemId), quantity);
    public Voice GetVoiceByVoiceId(int voiceId, decimal quantity) => Create(Table.FindById(voiceId).Found(voiceId), quantity);

    public Voice GetUserVoiceByVoiceId(int voiceId) =>
        GetVoiceByVoiceId(voiceId, userData.UserVoices.Values.Any(record => record.VoiceId == voiceId) ? 1 : 0);

    /// <summary>
    /// The player's records carry the voice id, so the item id is turned into it before ownership
    /// can be checked.
    /// </summary>
    public Voice GetUserVoiceByItemId(int itemId) => GetUserVoiceByVoiceId(Table.FindByItemId(itemId).Found(itemId).Id);

    public Voice[] GetAllUserVoice() => [.. userData.UserVoices.Values.CreateEach(record => GetVoiceByVoiceId(record.VoiceId, 1))];

    /// <summary>The lines of a cat, then those of the other figure with the same number.</summary>
    public Voice[] GetUserVoiceByPlayableCharacterId(int characterId)
    {
        var voices = GetAllUserVoice();
        // For number 3, the voices with PlayableCharacterId 3 come first, then those with
        // UnPlayableCharacterId 3; within each group the order of the player's records stays.
        return [.. voices.Where(voice => voice.PlayableCharacterId == characterId), .. voices.Where(voice => voice.UnPlayableCharacterId == characterId)];
    }

    Voice Create(VoiceMaster row, decimal quantity) => masterContainer.Loaded.Describe(row.ItemId, quantity, new Voice
    {
        VoiceId = row.Id, PlayableCharacterId = row.PlayableCharacterId, UnPlayableCharacterId = row.UnplayableCharacterId,
        CueSheetName = row.CueSheetName, CueName = row.CueName, IconImagePath = row.IconImagePath,
    });
}

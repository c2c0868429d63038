/*
 * Turns rows of the voice table into records and selects them by character. The list methods go
 * through GetAllVoiceData, so each call maps the whole table again before it filters, while a
 * single id is looked up by its key.
 */
using Hidamari.Client.Domain;

namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>A call of an open restaurant.</summary>
/// <param name="CharacterId">The cat who calls; 0 for a call of nobody in particular.</param>
public sealed record MainOpenStoreVoice(int Id, int CharacterId, string CueSheetName, string CueName);

public sealed class MainOpenStoreVoiceFactory(MasterContainer masterContainer)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>
    /// A row without names gives empty strings, because the record does not allow null.
    /// </summary>
    public MainOpenStoreVoice CreateData(OpenStoreVoiceMaster row) => new(row.Id, row.CharacterId, row.CueSheetName ?? "", row.CueName ?? "");

    public MainOpenStoreVoice GetVoiceData(int id) => CreateData(Masters.OpenStoreVoiceMasterTable.FindById(id).Found(id));
    public List<MainOpenStoreVoice> GetAllVoiceData() => [.. Masters.OpenStoreVoiceMasterTable.All.Select(CreateData)];
    public List<MainOpenStoreVoice> GetVoiceDataList(int characterId) => GetVoiceDataList([characterId]);
    public List<MainOpenStoreVoice> GetVoiceDataList(IReadOnlyCollection<int> characterIds) => GetAllVoiceData().FindAll(voice => characterIds.Contains(voice.CharacterId));
}

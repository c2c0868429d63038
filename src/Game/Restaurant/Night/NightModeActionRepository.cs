/*
 * Gives the night's code one interface over areas, characters, actions and settings, so that its
 * users need not know the factories behind it. The class keeps no data of its own and hands each
 * question on; only the private areas are put together here, from the cats' own area ids.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Characters;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>The data of the night: what the cats do and where they may go for it.</summary>
public interface INightModeActionRepository
{
    MainMapAreaData GetMainMapAreaData(int areaId);
    List<MainMapAreaData> GetSharedSpaceAreaDataList();

    /// <summary>The room of every cat there is; one that two share comes twice.</summary>
    List<MainMapAreaData> GetAllPrivateArea();

    List<NightActionData> GetAllActionData();
    /// <summary>
    /// Throws KeyNotFoundException when no action has the id.
    /// </summary>
    NightActionData GetNightActionData(int actionId);
    List<NightActionRate> GetAllNightActionRate();
    /// <summary>
    /// For cat 3, previous 7 and current 9 it returns cat 3's rows after 7 and any cat's rows after
    /// 9. GetNextActions then keeps those after 7, so the others' rows matter only when both ids
    /// are equal. The table's order stays, and the first row kept supplies the extra weight.
    /// </summary>
    List<NightActionRate> GetRelatedNightActionRate(int characterId, int previousActionId, int currentActionId);
    List<MainMapAreaData> GetMainMapAreaDataList(IEnumerable<int> areaIds);
    IEnumerable<string> GetActionVoiceList();

    /// <summary>Seconds that a cat wants between two touches.</summary>
    int GetCommunicationTouchInterval();
}

public sealed class NightModeActionRepository(
    MainAreaFactory mainAreaFactory, CharacterFactory characterFactory, NightActionFactory nightActionFactory, GameSettingFactory gameSettingFactory)
    : INightModeActionRepository
{
    public MainMapAreaData GetMainMapAreaData(int areaId) => mainAreaFactory.GetMainMapArea(areaId);
    public List<MainMapAreaData> GetSharedSpaceAreaDataList() => mainAreaFactory.GetSharedSpaceAreaDataList();
    public List<MainMapAreaData> GetAllPrivateArea() => GetMainMapAreaDataList(characterFactory.CreateAllPlayableCharacters().Select(cat => cat.OwnMainMapAreaId));
    public List<NightActionData> GetAllActionData() => nightActionFactory.GetAllNightActionData();
    public NightActionData GetNightActionData(int actionId) => nightActionFactory.GetNightActionData(actionId);
    public List<NightActionRate> GetAllNightActionRate() => nightActionFactory.GetAllNightActionRate();

    public List<NightActionRate> GetRelatedNightActionRate(int characterId, int previousActionId, int currentActionId) =>
        nightActionFactory.GetRelatedNightActionRate(characterId, previousActionId, currentActionId);

    public List<MainMapAreaData> GetMainMapAreaDataList(IEnumerable<int> areaIds) => mainAreaFactory.GetMainMapArea(areaIds);
    public IEnumerable<string> GetActionVoiceList() => nightActionFactory.GetActionVoiceList();
    /// <summary>
    /// The manager ignores a touch while the last one plus this interval is later than now: with 5,
    /// a touch after 4 seconds is dropped and one after exactly 5 counts.
    /// </summary>
    public int GetCommunicationTouchInterval() => gameSettingFactory.GetInt("night_communication_touch_interval_sec", 0);
}

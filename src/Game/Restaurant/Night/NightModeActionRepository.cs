using Hidamari.Game.Core.Collections;
using Hidamari.Game.Core.GameSettings;
using Hidamari.Game.Domain.Characters;
using Hidamari.Game.Restaurant.Map;
using Hidamari.Masters.Codes;
using static Hidamari.Game.Restaurant.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>The data of the night: what the cats do and where they may go for it.</summary>
public sealed class NightModeActionRepository(
    MainAreaFactory mainAreaFactory, CharacterFactory characterFactory, NightActionFactory nightActionFactory, GameSettingFactory gameSettingFactory)
{
    public NightActionData GetNightActionData(int actionId) => nightActionFactory.GetNightActionData(actionId);

    public IEnumerable<string> GetActionVoiceList() => nightActionFactory.GetActionVoiceList();

    /// <summary>Seconds that a cat wants between two touches.</summary>
    public int GetCommunicationTouchInterval() => gameSettingFactory.GetInt("night_communication_touch_interval_sec", 0);

    /// <summary>A draw by the cat's tastes; without any it does action 0.</summary>
    public NightActionData DrawNextAction(int characterId, int previousActionId, int currentActionId)
    {
        var next = nightActionFactory.GetNextActions(characterId, previousActionId, currentActionId);
        return GetNightActionData(next.Count == 0 ? 0 : next.WeightedPickOne(action => action.Weight).ActionId);
    }

    /// <summary>The area for an action of that kind, for a cat who is in the present one.</summary>
    public int GetNextMainMapArea(PlayableCharacter cat, NightActionRoomType roomType, int? presentAreaId) => roomType switch
    {
        NightActionRoomType.SharedSpace => mainAreaFactory.GetSharedSpaceAreaDataList().PickOne().AreaId,
        NightActionRoomType.OwnRoom => cat.OwnMainMapAreaId,
        NightActionRoomType.RoommateRoom => characterFactory.CreateAllPlayableCharacters().Select(other => other.OwnMainMapAreaId)
            .Where(areaId => areaId != cat.OwnMainMapAreaId).DefaultIfEmpty(cat.OwnMainMapAreaId).PickOne(),
        _ => presentAreaId ?? NIGHT_AREA_ID,
    };
}

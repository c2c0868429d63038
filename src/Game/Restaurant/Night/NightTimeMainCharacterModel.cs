using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.Collections;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>What a cat does tonight and what it did before; it decides what comes next. It also has the cat's voice for all of it.</summary>
public sealed class NightTimeMainCharacterModel(
    PlayableCharacterModel characterModel, INightModeActionRepository repository, MainMapAreaAllocator areas, ISoundPlayer soundPlayer)
{
    readonly Dictionary<string, CueSoundData> voices = [];
    int previousActionId;

    public PlayableCharacterModel CharacterModel => characterModel;

    /// <summary>None before the first night.</summary>
    public CharacterNightActionData? CurrentNightActionData { get; private set; }

    /// <summary>What another cat asked it to join. It comes as soon as it has finished what it does.</summary>
    public CharacterNightActionData? ForceNextNightActionData { get; set; }

    int CurrentActionId => CurrentNightActionData?.NightActionData.Id ?? 0;

    /// <summary>Queues the voices.</summary>
    public void Prepare(IAssetManager assetManager)
    {
        var sheet = Voice.Main.GetNightActionCueSheetName(characterModel.GetCharacterId);
        foreach (var name in repository.GetActionVoiceList()) assetManager.LoadVoice(sheet, name, voice => voices[name] = voice);
    }

    public CharacterNightActionData GetNextNightAction() => Create(GetNextNightActionData());

    public CharacterNightActionData Create(ScriptableNightActionType type) => Create(repository.GetNightActionData((int)type));

    CharacterNightActionData Create(NightActionData action) => new(action, areas.GetMainMapArea(GetNextMainMapArea(action).AreaId));

    /// <summary>A draw by the cat's tastes; without any it does action 0.</summary>
    NightActionData GetNextNightActionData()
    {
        var related = repository.GetRelatedNightActionRate(characterModel.GetCharacterId, previousActionId, CurrentActionId);
        var next = NightActionRate.GetNextActions(related, previousActionId, CurrentActionId);
        return repository.GetNightActionData(next.Count == 0 ? 0 : next.WeightedPickOne(action => action.Weight).ActionId);
    }

    /// <summary>Where the cat goes for it. What needs no room of its own happens where the cat is.</summary>
    MainMapAreaData GetNextMainMapArea(NightActionData action)
    {
        var own = characterModel.PlayableCharacter.OwnMainMapAreaId;
        return action.RoomType switch
        {
            NightActionRoomType.SharedSpace => repository.GetSharedSpaceAreaDataList().PickOne(),
            NightActionRoomType.OwnRoom => repository.GetMainMapAreaData(own),
            NightActionRoomType.RoommateRoom => repository.GetAllPrivateArea().Where(area => area.AreaId != own).DefaultIfEmpty(repository.GetMainMapAreaData(own)).PickOne(),
            _ => CurrentNightActionData?.MainMapArea?.MainMapAreaData ?? repository.GetMainMapAreaData(MainAreaConstant.NIGHT_AREA_ID),
        };
    }

    public void Begin(CharacterNightActionData next) => (previousActionId, CurrentNightActionData) = (CurrentActionId, next);

    public void PlayVoice()
    {
        if (CurrentNightActionData is { } current && voices.GetValueOrDefault(current.NightActionData.VoiceName) is { } voice) soundPlayer.Play(voice);
    }
}

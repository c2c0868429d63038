using Hidamari.Game.Assets.Sevrane;
using Hidamari.Game.Presentation.Sounds;
using Hidamari.Game.Restaurant.Characters;
using Hidamari.Game.Restaurant.Map;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>What a cat does tonight and what it did before; it decides what comes next. It also has the cat's voice for all of it.</summary>
public sealed class NightTimeMainCharacterModel(
    PlayableCharacterModel characterModel, NightModeActionRepository repository, MainMapAreaAllocator areas, ISoundPlayer soundPlayer)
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

    public CharacterNightActionData DrawNextNightAction() => Create(repository.DrawNextAction(characterModel.GetCharacterId, previousActionId, CurrentActionId));

    public CharacterNightActionData Create(ScriptableNightActionType type) => Create(repository.GetNightActionData((int)type));

    CharacterNightActionData Create(NightActionData action) => new(action, areas.GetMainMapArea(
        repository.GetNextMainMapArea(characterModel.PlayableCharacter, action.RoomType, CurrentNightActionData?.MainMapArea?.AreaId)));

    public void Begin(CharacterNightActionData next) => (previousActionId, CurrentNightActionData) = (CurrentActionId, next);

    public void PlayVoice()
    {
        if (CurrentNightActionData is { } current && voices.GetValueOrDefault(current.NightActionData.VoiceName) is { } voice) soundPlayer.Play(voice);
    }
}

using Hidamari.Game.Core.GameSettings;
using Hidamari.Game.Domain.Users;

namespace Hidamari.Game.Restaurant.Ambience;

public sealed class MainOpenStoreVoiceRepository(UserData userData, MainOpenStoreVoiceFactory mainOpenStoreVoiceFactory, GameSettingFactory gameSettingFactory)
{
    /// <summary>Seconds from one call to the next.</summary>
    public int MainOpenStoreVoiceInterval => gameSettingFactory.GetInt("main_open_store_voice_interval", 0);

    /// <summary>How many different ones a visit has.</summary>
    public int MainOpenStoreVoiceCount => gameSettingFactory.GetInt("main_open_store_voice_count", 0);

    /// <summary>Those of the player's own cats, and those that belong to nobody.</summary>
    public List<MainOpenStoreVoice> GetUserCharacterVoiceDataList() => GetVoiceDataList([0, .. userData.UserCharacters.Values.Select(cat => cat.PlayableCharacterId)]);

    public List<MainOpenStoreVoice> GetVoiceDataList(IReadOnlyCollection<int> characterIds) => mainOpenStoreVoiceFactory.GetVoiceDataList(characterIds);
}

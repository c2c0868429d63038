using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Users;

namespace Hidamari.Game.Restaurant.Ambience;

public interface IMainOpenStoreVoiceRepository
{
    /// <summary>Those of the player's own cats, and those that belong to nobody.</summary>
    List<MainOpenStoreVoice> GetUserCharacterVoiceDataList();
    List<MainOpenStoreVoice> GetVoiceDataList(IReadOnlyCollection<int> characterIds);

    /// <summary>Seconds from one call to the next.</summary>
    int MainOpenStoreVoiceInterval { get; }

    /// <summary>How many different ones a visit has.</summary>
    int MainOpenStoreVoiceCount { get; }
}

public sealed class MainOpenStoreVoiceRepository(UserData userData, MainOpenStoreVoiceFactory mainOpenStoreVoiceFactory, GameSettingFactory gameSettingFactory)
    : IMainOpenStoreVoiceRepository
{
    public int MainOpenStoreVoiceInterval => gameSettingFactory.GetInt("main_open_store_voice_interval", 0);
    public int MainOpenStoreVoiceCount => gameSettingFactory.GetInt("main_open_store_voice_count", 0);

    public List<MainOpenStoreVoice> GetUserCharacterVoiceDataList() => GetVoiceDataList([0, .. userData.UserCharacters.Values.Select(cat => cat.PlayableCharacterId)]);

    public List<MainOpenStoreVoice> GetVoiceDataList(IReadOnlyCollection<int> characterIds) => mainOpenStoreVoiceFactory.GetVoiceDataList(characterIds);
}

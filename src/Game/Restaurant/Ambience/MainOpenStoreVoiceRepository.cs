using Hidamari.Game.Core.GameSettings;
using Hidamari.Game.Domain.Users;
using Hidamari.Masters;

namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>A call of an open restaurant.</summary>
public sealed record MainOpenStoreVoice(int Id, string CueSheetName, string CueName);

public sealed class MainOpenStoreVoiceRepository(MasterContainer masterContainer, UserData userData, GameSettingFactory gameSettingFactory)
{
    /// <summary>Seconds from one call to the next.</summary>
    public int MainOpenStoreVoiceInterval => gameSettingFactory.GetInt("main_open_store_voice_interval", 0);

    /// <summary>How many different ones a visit has.</summary>
    public int MainOpenStoreVoiceCount => gameSettingFactory.GetInt("main_open_store_voice_count", 0);

    /// <summary>Those of the player's own cats, and those that belong to nobody.</summary>
    public IEnumerable<MainOpenStoreVoice> GetUserCharacterVoiceDataList() => masterContainer.Loaded.OpenStoreVoiceMasterTable.All
        .Where(row => row.CharacterId == 0 || userData.UserCharacters.Values.Any(cat => cat.PlayableCharacterId == row.CharacterId))
        .Select(row => new MainOpenStoreVoice(row.Id, row.CueSheetName ?? "", row.CueName ?? ""));
}

using Hidamari.Client.Assets;
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Client.Core.Settings;

public interface IGlobalSettingsRepository
{
    /// <summary>For the time before any record can be read.</summary>
    ServerEnvironment GetServerEnvironmentWithoutSaveData();

    /// <summary>New settings as the next start-up would have them; the running game keeps its own.</summary>
    GlobalSettings LoadGlobalSettings();

    /// <summary>Stores the language, the only part that the player chooses.</summary>
    void SaveGlobalSettings(GlobalSettings globalSettings);
}

public sealed class GlobalSettingsRepository(GlobalSettingsLocalSaveData saveData) : IGlobalSettingsRepository
{
    public ServerEnvironment GetServerEnvironmentWithoutSaveData() => ServerEnvironment.GetProductionEnvironment();

    public GlobalSettings LoadGlobalSettings() => new()
    {
        AssetSettings = new()
        {
            LoadType = AssetLoadType.Download,
            Platform = OperatingSystem.IsAndroid() ? AssetPlatform.Android : AssetPlatform.Ios,
            Language = saveData.HasLanguage() && Enum.IsDefined(saveData.GetLanguage()) ? saveData.GetLanguage() : DeviceInfoProvider.GetDefaultLanguage(),
        },
        ServerEnvironment = ServerEnvironment.GetProductionEnvironment(),
        RequestHeaderPlatformType = PlatformUtility.GetPlatformType(),
    };

    public void SaveGlobalSettings(GlobalSettings globalSettings) => saveData.SetLanguage(globalSettings.AssetSettings.Language);
}

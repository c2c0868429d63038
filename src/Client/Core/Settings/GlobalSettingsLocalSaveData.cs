/*
 * Stores the chosen language together with a flag that tells a real choice from the enum's default
 * value; GlobalSettingsRepository takes the device's language while the flag is false.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Client.Core.Settings;

/// <summary>The language that the player chose.</summary>
public sealed class GlobalSettingsLocalSaveData() : LocalSaveData<GlobalSettingsLocalSaveData.JsonData>("GlobalSettingsLocalSaveData")
{
    public sealed class JsonData
    {
        public bool HasLanguage;
        public AssetLanguage Language;
    }

    public bool HasLanguage() => Data.HasLanguage;
    public AssetLanguage GetLanguage() => Data.Language;
    /// <summary>
    /// Both fields change in one step, so the flag is never set without its language.
    /// </summary>
    public void SetLanguage(AssetLanguage language) => Change(d => (d.Language, d.HasLanguage) = (language, true));
}

using System.Globalization;

namespace Hidamari.Client.Core.GameSettings;

/// <summary>A tuned value of the master data as text.</summary>
public sealed record GameSetting(string Value);

/// <summary>Reads the tuned numbers of the game. A missing key is an error; the default serves only for a value that is no number.</summary>
public sealed class GameSettingFactory(MasterContainer masterContainer)
{
    public GameSetting GetGameSettingValue(string key)
    {
        var table = masterContainer.Database?.GameSettingMasterTable ?? throw new InvalidOperationException("The master data is not loaded yet.");
        return new(table.FindBySettingKey(key)?.Value ?? throw new NullReferenceException($"master_game_settingが取得できません。key : {key}"));
    }

    public string GetString(string key, string defaultValue = "") => GetGameSettingValue(key).Value;

    public int GetInt(string key, int defaultValue) => Read(key, defaultValue, NumberStyles.Integer);
    public uint GetUint(string key, uint defaultValue) => Read(key, defaultValue, NumberStyles.Integer);
    public float GetFloat(string key, float defaultValue) => Read(key, defaultValue, NumberStyles.Float);
    public bool GetBool(string key, bool defaultValue) => bool.TryParse(GetGameSettingValue(key).Value, out var value) ? value : defaultValue;

    /// <summary>The master data writes numbers in one way everywhere, whatever the player's country.</summary>
    T Read<T>(string key, T defaultValue, NumberStyles styles) where T : System.Numerics.INumber<T> =>
        T.TryParse(GetGameSettingValue(key).Value, styles, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
}

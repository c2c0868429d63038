namespace Hidamari.Game.Presentation.Sounds;

public enum CueSoundCategory { Bgm, Me, Se, Env, Voice }

/// <summary>How a sound picks a variation of its cue.</summary>
public enum CueSoundSettingType { None, Selector, GameVariable }

/// <summary>Names one sound. Equal descriptors mean the same playing sound; <paramref name="KeyId"/> tells two of them apart.</summary>
/// <param name="AwbFilePath">Empty for a sheet that holds its waves itself.</param>
public sealed record CueSoundData(
    string CueSheetName, string CueName, string AcbFilePath, string AwbFilePath, CueSoundCategory Category, int KeyId = 0, string? Selector = null,
    string? SelectorLabel = null, string? GameVariable = null, float GameVariableValue = 0)
{
    public CueSoundSettingType SettingType { get; } =
        !string.IsNullOrEmpty(Selector) ? CueSoundSettingType.Selector
        : !string.IsNullOrEmpty(GameVariable) ? CueSoundSettingType.GameVariable : CueSoundSettingType.None;
}

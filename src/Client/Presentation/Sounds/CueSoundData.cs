namespace Hidamari.Client.Presentation.Sounds;

public enum CueSoundCategory { Bgm, Me, Se, Env, Voice }

public enum CueSoundStatus { Prep, Playing, Pause, Completed, Error }

/// <summary>How a sound picks a variation of its cue.</summary>
public enum CueSoundSettingType { None, Selector, GameVariable }

/// <summary>Names a sound: the sheet with its files, the cue, and how it is to be played.</summary>
/// <param name="AwbFilePath">Empty when the sheet has no wave bank.</param>
/// <param name="KeyId">Sounds that differ only here are heard at the same time.</param>
public sealed record CueSoundData(
    string CueSheetName, string CueName, string AcbFilePath, string AwbFilePath, CueSoundCategory Category, int KeyId = 0,
    string Selector = "", string SelectorLabel = "", string GameVariable = "", float GameVariableValue = 0)
{
    public CueSoundSettingType SettingType =>
        !string.IsNullOrEmpty(Selector) ? CueSoundSettingType.Selector
        : !string.IsNullOrEmpty(GameVariable) ? CueSoundSettingType.GameVariable
        : CueSoundSettingType.None;
}

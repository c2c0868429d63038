/*
 * Ties a requested sound to its playback, and tells its listeners when the manager is done with
 * it. Requests are matched to an entry by value through IsEqualSoundData, so a caller needn't keep
 * the object it started with.
 */
using Hidamari.Engine.Sound;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>A sound that was prepared or plays.</summary>
sealed class CueSoundPlayerData(CueSoundData soundData, Playback playback) : IDisposable
{
    public CueSoundData SoundData { get; } = soundData;
    public Playback Playback { get; } = playback;

    public event Action<CueSoundPlayerData>? OnDispose;

    /// <summary>The wanted sound's own setting type decides what is compared.</summary>
    public bool IsEqualSoundData(CueSoundData wanted) =>
        SoundData.CueSheetName == wanted.CueSheetName && SoundData.CueName == wanted.CueName
        && SoundData.AcbFilePath == wanted.AcbFilePath && SoundData.AwbFilePath == wanted.AwbFilePath && SoundData.KeyId == wanted.KeyId
        && wanted.SettingType switch
        {
            CueSoundSettingType.Selector => SoundData.Selector == wanted.Selector && SoundData.SelectorLabel == wanted.SelectorLabel,
            CueSoundSettingType.GameVariable => SoundData.GameVariable == wanted.GameVariable && SoundData.GameVariableValue.Equals(wanted.GameVariableValue),
            _ => true,
        };

    /// <summary>
    /// Only notifies; the playback isn't stopped here.
    /// </summary>
    public void Dispose()
    {
        // The list is emptied before anyone is called, so a second Dispose, even from within a
        // listener, reaches nobody twice.
        var listeners = OnDispose;
        OnDispose = null;
        listeners?.Invoke(this);
    }
}

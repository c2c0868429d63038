/*
 * Keeps the sound and graphics settings as one record. The getters read the copy in memory, and
 * the single setter replaces all four values at once, so a change costs one write of the file.
 */
namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Sound volumes from 0 to 1 and the choice of graphics.</summary>
public sealed class GameSettingLocalSaveData() : LocalSaveData<GameSettingLocalSaveData.JsonData>("GameSettingLocalSaveData")
{
    public sealed class JsonData
    {
        /// <summary>
        /// The starting values, which also stay in force for a field that a stored record lacks.
        /// </summary>
        public float BgmVolume = .5f, SeVolume = .5f, VoiceVolume = .5f;
        public bool IsSelectHighGraphics = true;
    }

    public float GetBgmVolume() => Data.BgmVolume;
    public float GetSeVolume() => Data.SeVolume;
    public float GetVoiceVolume() => Data.VoiceVolume;
    public bool IsSelectHighGraphics() => Data.IsSelectHighGraphics;

    public void SaveGameSetting(float bgmVolume, float seVolume, float voiceVolume, bool isSelectHighGraphics) =>
        Change(d => (d.BgmVolume, d.SeVolume, d.VoiceVolume, d.IsSelectHighGraphics) = (bgmVolume, seVolume, voiceVolume, isSelectHighGraphics));
}

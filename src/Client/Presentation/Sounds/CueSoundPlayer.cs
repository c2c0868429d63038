/*
 * Forwards each request to the one CueSoundManager given at construction and keeps no state of its
 * own, so two instances over one manager act on the same sounds, volumes and registered sheets.
 * The manager's tasks are handed back as they are, so whoever awaits them meets its end,
 * cancellation or exception. SoundStartUp passes an instance to AppCueSoundPlayer once the
 * manager's mixer is set up.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>The sounds of a manager.</summary>
public sealed class CueSoundPlayer(CueSoundManager soundManager) : ICueSoundPlayer
{
    public Task Prepare(CueSoundData data) => Prepare(data, 0);
    public Task Prepare(CueSoundData data, long startTimeMs) => soundManager.Prepare(data, startTimeMs);
    public Task PrepareAsSynced(CueSoundData data, long startTimeMs) => soundManager.PrepareAsSynced(data, startTimeMs);
    public Task Play(CueSoundData data) => soundManager.Play(data);
    public Task PlayAsSynced(CueSoundData data) => soundManager.PlayAsSynced(data);
    public void Stop(CueSoundData data, bool ignoresReleaseTime = false) => soundManager.Stop(data, ignoresReleaseTime);
    public void StopWithCategory(CueSoundCategory category, bool ignoresReleaseTime = false) => soundManager.StopWithCategory(category, ignoresReleaseTime);
    public void Pause(CueSoundData data) => soundManager.Pause(data);
    public void PauseWithCategory(CueSoundCategory category) => soundManager.PauseWithCategory(category);
    public void Resume(CueSoundData data) => soundManager.Resume(data);
    public void ResumeWithCategory(CueSoundCategory category) => soundManager.ResumeWithCategory(category);
    public CueSoundStatus GetStatus(CueSoundData data) => soundManager.GetStatus(data);
    public ISoundStatusAccessor? CreateSoundStatusAccessor(CueSoundData requestData) => soundManager.CreateSoundStatusAccessor(requestData);
    /// <summary>
    /// Needs no manager: the caller hands the key to RegisterCueSheet and uses the same one to
    /// cancel that registration.
    /// </summary>
    public CueSoundKey CreateCueSoundKey() => CueSoundKey.CreateNew();
    public Task RegisterCueSheet(string resourcePath, string cueSheetName, string acbFilePath, string? awbFilePath, CueSoundKey key) =>
        soundManager.RegisterCueSheet(resourcePath, cueSheetName, acbFilePath, awbFilePath, key);
    public void CancelRegisterCueSheetWithKey(CueSoundKey key) => soundManager.CancelRegisterCueSheetWithKey(key);
    public void SetCallback(Action<string, uint> callback) => soundManager.SetCallback(callback);
    public void SetVolumeWithCategory(CueSoundCategory category, float volume) => soundManager.SetVolumeWithCategory(category, volume);
    /// <summary>
    /// Gives back the setting, not the gain made of it: after .5 was set the bus runs at 1.8 * (1 -
    /// .25) = 1.35, yet this returns .5. A category that was never set gives 1.
    /// </summary>
    public float GetVolumeWithCategory(CueSoundCategory category) => soundManager.GetVolumeWithCategory(category);
    /// <summary>
    /// Null when the sheet or the cue in it isn't found.
    /// </summary>
    public string? GetSoundUserData(string cueSheetName, string cueName) => soundManager.GetSoundUserData(cueSheetName, cueName);
}

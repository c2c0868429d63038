namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Everything that can be done with sounds, for the whole program.</summary>
public interface ICueSoundPlayer
{
    /// <summary>Readies a sound, so that playing it later starts at once.</summary>
    Task Prepare(CueSoundData data);
    Task Prepare(CueSoundData data, long startTimeMs);
    Task PrepareAsSynced(CueSoundData data, long startTimeMs);

    /// <summary>Ends when the sound is over; for music when it has started.</summary>
    Task Play(CueSoundData data);
    Task PlayAsSynced(CueSoundData data);

    void Stop(CueSoundData data, bool ignoresReleaseTime = false);
    void StopWithCategory(CueSoundCategory category, bool ignoresReleaseTime = false);
    void Pause(CueSoundData data);
    void PauseWithCategory(CueSoundCategory category);
    void Resume(CueSoundData data);
    void ResumeWithCategory(CueSoundCategory category);

    CueSoundStatus GetStatus(CueSoundData data);
    ISoundStatusAccessor? CreateSoundStatusAccessor(CueSoundData requestData);

    CueSoundKey CreateCueSoundKey();

    /// <summary>Loads the sheet unless somebody holds it already.</summary>
    Task RegisterCueSheet(string resourcePath, string cueSheetName, string acbFilePath, string? awbFilePath, CueSoundKey key);
    void CancelRegisterCueSheetWithKey(CueSoundKey key);

    /// <summary>Tells of marked moments in sounds, by text and number.</summary>
    void SetCallback(Action<string, uint> callback);

    void SetVolumeWithCategory(CueSoundCategory category, float volume);
    float GetVolumeWithCategory(CueSoundCategory category);
    string? GetSoundUserData(string cueSheetName, string cueName);
}

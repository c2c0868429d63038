namespace Hidamari.Game.Presentation.Sounds;

/// <summary>The sounds of one screen: what it loaded for them goes when the screen does. Music goes on across screens.</summary>
public interface ISoundPlayer
{
    Task RegisterCueSheetAsync(CueSoundData sound);
    Task PlayBgmAsync(CueSoundData nextBgmData);
    Task StopBgmAsync();

    /// <summary>Without waiting for the sound's end.</summary>
    void Play(CueSoundData sound);

    /// <summary>Ends with the sound.</summary>
    Task PlayAsync(CueSoundData sound, CancellationToken cancellationToken = default);
    void Stop(CueSoundData sound);
    void Pause(CueSoundData sound);
    void PauseWithCategory(CueSoundCategory category);
    void Resume(CueSoundData sound);
    void ResumeWithCategory(CueSoundCategory category);
    void SetVolumeWithCategory(CueSoundCategory category, float volume);
    float GetVolumeWithCategory(CueSoundCategory category);
    void CancelRegisterCueSheet();
}

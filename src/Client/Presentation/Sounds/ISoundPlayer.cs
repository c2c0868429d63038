namespace Hidamari.Client.Presentation.Sounds;

/// <summary>The sounds of one screen. What it registered is released with the screen; the music goes on.</summary>
public interface ISoundPlayer
{
    Task RegisterCueSheetAsync(CueSoundData sound);

    /// <summary>Changes the music. The track that plays already plays on.</summary>
    Task PlayBgmAsync(CueSoundData nextBgmData);
    Task StopBgmAsync();

    void Play(CueSoundData sound);

    /// <summary>Ends when the sound is over, for a loop never; a cancelled one stops and ends without an error.</summary>
    Task PlayAsync(CueSoundData sound, CancellationToken token = default);

    void Stop(CueSoundData sound);
    void Pause(CueSoundData sound);
    void PauseWithCategory(CueSoundCategory category);
    void Resume(CueSoundData sound);
    void ResumeWithCategory(CueSoundCategory category);
    void SetVolumeWithCategory(CueSoundCategory category, float volume);
    float GetVolumeWithCategory(CueSoundCategory category);

    /// <summary>Releases what it registered so far.</summary>
    void CancelRegisterCueSheet();
}

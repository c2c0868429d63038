/*
 * Lets a caller poll a sound without holding on to it. While the sound lives, each read asks it
 * and stores the answer; its OnDispose event then freezes the values and drops the reference.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>How far a sound is. Times are milliseconds, -1 when they are not known.</summary>
public interface ISoundStatusAccessor
{
    long PlayingTime { get; }
    CueSoundStatus Status { get; }
    long SoundLength { get; }
    bool HasLoop { get; }
}

/// <summary>Follows a sound, and keeps its last values when it is over.</summary>
sealed class CueSoundStatusAccessor : ISoundStatusAccessor
{
    readonly CueSoundManager manager;
    CueSoundPlayerData? sound;
    long playTime = -1;
    CueSoundStatus status = CueSoundStatus.Error;

    public CueSoundStatusAccessor(CueSoundManager manager, CueSoundPlayerData sound)
    {
        (this.manager, this.sound) = (manager, sound);
        // A length of 2.5 seconds becomes 2500; without a known length SoundLength stays -1 and
        // HasLoop false.
        if (sound.Playback.Length > 0)
        {
            SoundLength = (long)(sound.Playback.Length * 1000);
            HasLoop = sound.Playback.Loops;
        }
        sound.OnDispose += OnSoundPlayerDataDisposed;
    }

    public long SoundLength { get; } = -1;
    public bool HasLoop { get; }
    public long PlayingTime => sound == null ? playTime : playTime = (long)(sound.Playback.Position * 1000);
    public CueSoundStatus Status => sound == null ? status : status = manager.GetStatus(sound.SoundData);

    void OnSoundPlayerDataDisposed(CueSoundPlayerData disposed)
    {
        // Asked once more here, as the stored status is only as fresh as the last read.
        status = manager.GetStatus(disposed.SoundData);
        // The last read may lie before the end, say 2400 of 2500, so a completed sound is set to
        // its full length.
        if (status == CueSoundStatus.Completed) playTime = SoundLength;
        sound = null;
    }
}

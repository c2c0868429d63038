using Hidamari.Client.Presentation.Sounds;
using Hidamari.Engine.Sound;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>Plays from one place of the restaurant, louder or softer with the distance of the camera.</summary>
public sealed class KitchenSoundPlayer(AppCueSoundPlayer appCueSoundPlayer, CueSource audioSource) : AppSoundPlayer(appCueSoundPlayer)
{
    /// <summary>Ends when the sound has started, and cannot be cancelled.</summary>
    public override async Task PlayAsync(CueSoundData sound, CancellationToken token = default)
    {
        ThrowIfNull(sound);
        await RegisterCueSheetAsync(sound);
        if (sound.SettingType == CueSoundSettingType.GameVariable) audioSource.SetControl(sound.GameVariable, sound.GameVariableValue);
        (audioSource.SheetName, audioSource.CueName) = (sound.CueSheetName, sound.CueName);
        audioSource.Play();
    }

    /// <summary>Stops whatever the place plays.</summary>
    public override void Stop(CueSoundData sound)
    {
        ThrowIfNull(sound);
        audioSource.Stop();
    }

    public override void Pause(CueSoundData sound)
    {
        ThrowIfNull(sound);
        audioSource.IsPaused = true;
    }

    public void SetVolume(float volume)
    {
        audioSource.Volume = volume;
        audioSource.SetControl(Se.CatMotion.KitchenControlName, volume);
    }
}

using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Sets the mixer up with the volumes that the player chose. Music that plays goes on when the game starts anew.</summary>
sealed class SoundStartUp(AppCueSoundPlayer appCueSoundPlayer, ISoundPlayer soundPlayer, GameSettingLocalSaveData settings) : IStartUpService
{
    public StartUpMoment Moment => StartUpMoment.First;

    public void Initialize()
    {
        var manager = CueSoundManager.Instance;
        manager.Initialized(AssetPath.Sound.AcfFileName, AssetPath.Sound.ResourceFilePath, AssetPath.Sound.DspSettingName);
        appCueSoundPlayer.Initialize(new CueSoundPlayer(manager));
        appCueSoundPlayer.SetVolumeWithCategory(CueSoundCategory.Bgm, settings.GetBgmVolume());
        appCueSoundPlayer.SetVolumeWithCategory(CueSoundCategory.Me, settings.GetBgmVolume());
        appCueSoundPlayer.SetVolumeWithCategory(CueSoundCategory.Se, settings.GetSeVolume());
        appCueSoundPlayer.SetVolumeWithCategory(CueSoundCategory.Env, settings.GetSeVolume());
        appCueSoundPlayer.SetVolumeWithCategory(CueSoundCategory.Voice, settings.GetVoiceVolume());

        // The first button would otherwise be heard late.
        soundPlayer.RegisterCueSheetAsync(Se.Common.BuiltinOkButton).Forget();
    }
}

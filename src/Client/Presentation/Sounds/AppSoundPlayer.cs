using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Presentation.Sounds;

public class AppSoundPlayer(AppCueSoundPlayer appCueSoundPlayer) : ISoundPlayer, IDisposable
{
    const string StopCueName = "stop";

    readonly List<CueSoundKey> cueSoundKeysWillDestroyWithScene = [];
    CueSoundKey? cueSoundKey;

    CueSoundKey CreateOrGetSoundKey()
    {
        if (cueSoundKey is { } known) return known;
        var key = appCueSoundPlayer.CreateCueSoundKey();
        cueSoundKey = key;
        cueSoundKeysWillDestroyWithScene.Add(key);
        return key;
    }

    public Task RegisterCueSheetAsync(CueSoundData sound) =>
        RegisterCueSheetAsync(sound, sound.Category == CueSoundCategory.Bgm ? appCueSoundPlayer.CurrentBgmSoundKey : CreateOrGetSoundKey());

    Task RegisterCueSheetAsync(CueSoundData sound, CueSoundKey key) => appCueSoundPlayer.RegisterCueSheet(
        "", sound.CueSheetName, CueUtility.ConvertFilePathIfAndroid(sound.AcbFilePath)!, CueUtility.ConvertFilePathIfAndroid(sound.AwbFilePath), key);

    public async Task PlayBgmAsync(CueSoundData nextBgmData)
    {
        ThrowIfNull(nextBgmData);
        var current = appCueSoundPlayer.CurrentBgmData;
        if (current != null && current.CueSheetName == nextBgmData.CueSheetName && current.CueName == nextBgmData.CueName) return;

        // The old sheet stays until this screen ends, so that going back and forth does not load it anew.
        cueSoundKeysWillDestroyWithScene.Add(appCueSoundPlayer.CurrentBgmSoundKey);
        var key = appCueSoundPlayer.CreateCueSoundKey();
        await RegisterCueSheetAsync(nextBgmData, key);
        await appCueSoundPlayer.Prepare(nextBgmData);
        if (current != null && current.CueSheetName != nextBgmData.CueSheetName
            && nextBgmData.CueSheetName is Bgm.Main.CueSheetName or Bgm.GachaMenu.CueSheetName or Bgm.Gacha.CueSheetName)
            await PlayAsync(current.SetCueName(StopCueName));

        (appCueSoundPlayer.CurrentBgmData, appCueSoundPlayer.CurrentBgmSoundKey) = (nextBgmData, key);
        await PlayAsync(nextBgmData);
    }

    public async Task StopBgmAsync()
    {
        if (appCueSoundPlayer.CurrentBgmData is not { } current) return;
        await PlayAsync(current.SetCueName(StopCueName));
        appCueSoundPlayer.CancelRegisterCueSheetWithKey(appCueSoundPlayer.CurrentBgmSoundKey);
        appCueSoundPlayer.CurrentBgmData = null;
    }

    public void Play(CueSoundData sound) => PlayAsync(sound).Forget();

    public virtual async Task PlayAsync(CueSoundData sound, CancellationToken token = default)
    {
        ThrowIfNull(sound);
        try
        {
            token.ThrowIfCancellationRequested();
            await RegisterCueSheetAsync(sound);
            await appCueSoundPlayer.Play(sound).WaitAsync(token);
        }
        catch (OperationCanceledException) { Stop(sound); }
    }

    public virtual void Stop(CueSoundData sound)
    {
        ThrowIfNull(sound);
        appCueSoundPlayer.Stop(sound);
    }

    public virtual void Pause(CueSoundData sound)
    {
        ThrowIfNull(sound);
        appCueSoundPlayer.Pause(sound);
    }

    public void Resume(CueSoundData sound)
    {
        ThrowIfNull(sound);
        appCueSoundPlayer.Resume(sound);
    }

    public void PauseWithCategory(CueSoundCategory category) => appCueSoundPlayer.PauseWithCategory(category);
    public void ResumeWithCategory(CueSoundCategory category) => appCueSoundPlayer.ResumeWithCategory(category);
    public void SetVolumeWithCategory(CueSoundCategory category, float volume) => appCueSoundPlayer.SetVolumeWithCategory(category, volume);
    public float GetVolumeWithCategory(CueSoundCategory category) => appCueSoundPlayer.GetVolumeWithCategory(category);

    public void CancelRegisterCueSheet() => appCueSoundPlayer.CancelRegisterCueSheetWithKey(CreateOrGetSoundKey());

    private protected static void ThrowIfNull(CueSoundData? sound) => Throw.IfArgumentIsNull(sound, "指定したCueSoundData");

    public virtual void Dispose()
    {
        foreach (var key in cueSoundKeysWillDestroyWithScene) appCueSoundPlayer.CancelRegisterCueSheetWithKey(key);
        cueSoundKeysWillDestroyWithScene.Clear();
        cueSoundKey = null;
        GC.SuppressFinalize(this);
    }
}

using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Queues the files of a sheet and hands out the sound when they are there.</summary>
public static class AssetManagerExtensions
{
    public static IAssetManager LoadSe(this IAssetManager assetManager, string cueSheetName, string cueName, Action<CueSoundData> onLoaded) =>
        Load(assetManager, AssetPath.Sound.GetSePath(cueSheetName), new(cueSheetName, cueName, "", "", CueSoundCategory.Se), onLoaded);

    public static IAssetManager LoadEnv(this IAssetManager assetManager, string cueSheetName, string cueName, Action<CueSoundData> onLoaded) =>
        Load(assetManager, AssetPath.Sound.GetEnvPath(cueSheetName), new(cueSheetName, cueName, "", "", CueSoundCategory.Env), onLoaded);

    /// <summary>The cue that is named like its sheet.</summary>
    public static IAssetManager LoadBgm(this IAssetManager assetManager, string cueSheetName, Action<CueSoundData> onLoaded) =>
        assetManager.LoadBgm(cueSheetName, cueSheetName, onLoaded);

    public static IAssetManager LoadBgm(this IAssetManager assetManager, string cueSheetName, string cueName, Action<CueSoundData> onLoaded) =>
        Load(assetManager, AssetPath.Sound.GetBgmPath(cueSheetName), new(cueSheetName, cueName, "", "", CueSoundCategory.Bgm), onLoaded);

    public static IAssetManager LoadMe(this IAssetManager assetManager, string cueSheetName, string cueName, Action<CueSoundData> onLoaded) =>
        Load(assetManager, AssetPath.Sound.GetMePath(cueSheetName), new(cueSheetName, cueName, "", "", CueSoundCategory.Me), onLoaded);

    public static IAssetManager LoadVoice(this IAssetManager assetManager, string cueSheetName, string cueName, Action<CueSoundData> onLoaded) =>
        Load(assetManager, AssetPath.Sound.GetVoicePath(cueSheetName), new(cueSheetName, cueName, "", "", CueSoundCategory.Voice), onLoaded);

    static IAssetManager Load(IAssetManager assetManager, string path, CueSoundData sound, Action<CueSoundData> onLoaded)
    {
        assetManager.LoadRaw(path, withData: false, file => onLoaded(sound with { AcbFilePath = file.FilePath }));
        return assetManager;
    }

    static IAssetManager Load(IAssetManager assetManager, (string Acb, string Awb) paths, CueSoundData sound, Action<CueSoundData> onLoaded)
    {
        string? acb = null, awb = null;
        assetManager.LoadRaw(paths.Acb, withData: false, file => Take(acb = file.FilePath, awb));
        assetManager.LoadRaw(paths.Awb, withData: false, file => Take(acb, awb = file.FilePath));
        return assetManager;

        void Take(string? acbPath, string? awbPath)
        {
            if (acbPath != null && awbPath != null) onLoaded(sound with { AcbFilePath = acbPath, AwbFilePath = awbPath });
        }
    }
}

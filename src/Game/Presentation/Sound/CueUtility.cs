using Hidamari.Engine.Hosting;
using Hidamari.Game.Assets;

namespace Hidamari.Game.Presentation.Sound;

public static class CueUtility
{
    /// <summary>Files that come with the program are named relative to their folder, on every platform.</summary>
    public static string ConvertFilePathIfAndroid(string path) =>
        path.Contains(AppFacts.ShippedPath, StringComparison.Ordinal) ? path[(AppFacts.ShippedPath.Length + 1)..] : path;

    /// <summary>A sound that comes with the program and needs no load.</summary>
    public static CueSoundData CreateBuiltinSoundData(string cueSheetName, string cueName, CueSoundCategory category)
    {
        var (acb, awb) = category switch
        {
            CueSoundCategory.Bgm => AssetPath.Sound.GetBgmPath(cueSheetName),
            CueSoundCategory.Voice => AssetPath.Sound.GetVoicePath(cueSheetName),
            CueSoundCategory.Se => (AssetPath.Sound.GetSePath(cueSheetName), ""),
            _ => ("", ""),
        };
        return new(cueSheetName, cueName, Shipped(acb, ".acb"), Shipped(awb, ".awb"), category);
    }

    static string Shipped(string path, string extension) => path.Length == 0 ? "" : $"{AppFacts.ShippedPath}/{path}{extension}";
}

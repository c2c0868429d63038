using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Where the files of cue sheets lie.</summary>
public static class CueUtility
{
    /// <summary>A path below the shipped files as one relative to them; others stay as they are.</summary>
    public static string? ConvertFilePathIfAndroid(string? path) =>
        path != null && path.Contains(AppFacts.ShippedPath, StringComparison.Ordinal) ? path[(AppFacts.ShippedPath.Length + 1)..] : path;

    /// <summary>A sound that comes with the program.</summary>
    public static CueSoundData CreateBuiltinSoundData(string cueSheetName, string cueName, CueSoundCategory category)
    {
        var (sheet, waves) = category switch
        {
            CueSoundCategory.Bgm => AssetPath.Sound.GetBgmPath(cueSheetName),
            CueSoundCategory.Voice => AssetPath.Sound.GetVoicePath(cueSheetName),
            CueSoundCategory.Se => (AssetPath.Sound.GetSePath(cueSheetName), ""),
            _ => ("", ""),
        };
        return new(cueSheetName, cueName, Shipped(sheet, ".acb"), Shipped(waves, ".awb"), category);
    }

    static string Shipped(string path, string extension) => path.Length == 0 ? "" : $"{AppFacts.ShippedPath}/{path}{extension}";
}

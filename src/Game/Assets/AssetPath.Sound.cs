using Hidamari.Engine.Hosting;

namespace Hidamari.Game.Assets;

/// <summary>The load paths of everything that screens ask for.</summary>
public static partial class AssetPath
{
    /// <summary>Music, jingles and voices keep their waves in a second file.</summary>
    public static class Sound
    {
        public const string AcfFileName = "kivo_acf.acf", DspSettingName = "Mixer";

        public static string ResourceFilePath => $"{AppFacts.ShippedPath}/Sounds";

        public static (string Acb, string Awb) GetBgmPath(string cueSheetName) => Pair("Sounds/Bgm/" + cueSheetName);
        public static (string Acb, string Awb) GetMePath(string cueSheetName) => Pair("Sounds/Me/" + cueSheetName);
        public static (string Acb, string Awb) GetVoicePath(string cueSheetName) => Pair("Sounds/Voice/" + cueSheetName);
        public static string GetSePath(string cueSheetName) => "Sounds/Se/" + cueSheetName;
        public static string GetEnvPath(string cueSheetName) => "Sounds/Env/" + cueSheetName;

        static (string, string) Pair(string path) => (path, path + "_awb");
    }
}

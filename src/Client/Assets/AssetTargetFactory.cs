/*
 * Lists the project's content files and turns them into build targets, each with a load path, an
 * asset path and a download step. GetAssetPathInfo does the common work: it normalizes separators,
 * drops housekeeping files and cuts folder and extension off the load path. Scenes and fonts then
 * get load paths of their own form. Step tests the asset path against one of two pattern lists,
 * one for bundled assets and one for raw files.
 */
using System.Text.RegularExpressions;
using Hidamari.Client.Assets.Sevrane.Targets;

namespace Hidamari.Client.Assets;

/// <summary>
/// The rules that give every file of the project its load path and its download step. What the first play needs, with the tutorial,
/// gets step 1.
/// </summary>
/// <param name="isBundleBuild">Leaves sample scenes out.</param>
/// <param name="listFiles">Gives the project's files below a folder, both as paths from the project's root; by default those on disk.</param>
public sealed class AssetTargetFactory(bool isBundleBuild, Func<string, IEnumerable<string>>? listFiles = null)
{
    public const string SceneExtension = ".scene", TemplateExtension = ".template", AtlasExtension = ".spriteatlasv2";
    public const string AssetDirectory = "Assets/Application/AssetBundle", SceneDirectory = "Assets/Application/Scenes/AssetBundles";
    public const string AtlasDirectory = "Assets/Application/Images/SpriteAtlas", FontDirectory = "Assets/Application/Fonts";

    /// <summary>
    /// Matched against the asset path, which still has its extension, and found anywhere in it
    /// unless anchored with $. Case counts. "/Fonts/" covers whatever lies below FontDirectory, and
    /// the first two patterns cover the scenes and atlases.
    /// </summary>
    static readonly Regex[] tutorialAssets = Patterns(
        @"\.scene$", @"\.spriteatlasv2$", @"\.shader$", "/Fonts/", @"Spines/Main/9[0-9]{8}\.template$",
        @"Spines/Main/(103010001|103020001)\.template$", @"Spines/FrontSpine/106010001\.template$",
        @"Images/Furnitures/furniture_19.*\.png$", "/AssetBundle/Images/Fields/", "/Tutorial/");

    static readonly Regex[] tutorialRawAssets = Patterns(
        @"se_main\.acb$", @"se_catMotion\.acb", @"me_main(\.acb|_awb\.awb)$", @"voice_chara002_main(\.acb|_awb\.awb)$",
        @"voice_chara005_main(\.acb|_awb\.awb)$", @"env_common_streetCrowd\.acb", @"bgm_main(\.acb|_awb\.awb)$", @"113000001\.usme", "/Tutorial/");

    static Regex[] Patterns(params string[] patterns) => [.. patterns.Select(pattern => new Regex(pattern))];

    /// <summary>
    /// The initializer reads the constructor parameter of the same name; the methods below read
    /// this field, which is never null.
    /// </summary>
    readonly Func<string, IEnumerable<string>> listFiles = listFiles ?? ListDisk;

    /// <summary>One group for each target.</summary>
    public AssetTargetGroup[] CreateAssetTargetGroups()
    {
        // A scene is loaded by its bare name: Scenes/AssetBundles/Town/Shop.scene becomes "Shop".
        // Scene names must therefore differ across folders too.
        var scenes = GetAssetPathInfo(SceneDirectory)
            .Where(file => file.AssetPath.EndsWith(SceneExtension, StringComparison.Ordinal) && !(isBundleBuild && file.AssetPath.Contains("Samples/")))
            .Select(file => new AssetTarget(Path.GetFileNameWithoutExtension(file.LoadPath), file.AssetPath));
        // Fonts keep their extension but lose their folder, so Main/Title.ttf is loaded as
        // "Title.ttf".
        var fonts = GetAssetPathInfo(FontDirectory)
            .Where(file => !file.AssetPath.EndsWith(".txt", StringComparison.Ordinal))
            .Select(file => new AssetTarget(Path.GetFileName(file.AssetPath), file.AssetPath));
        AssetTarget[] targets = [.. GetAssetPathInfo(AssetDirectory), .. scenes, .. GetAssetPathInfo(AtlasDirectory), .. fonts];
        return [.. targets.Select(target => new AssetTargetGroup([target], Step(tutorialAssets, target.AssetPath)))];
    }

    /// <summary>
    /// Raw load paths keep their folders: RawAssets/Sounds/bgm_main.acb becomes "Sounds/bgm_main"
    /// and, by its pattern, gets step 1.
    /// </summary>
    public RawAssetTarget[] CreateRawAssetTargets() =>
        [.. GetAssetPathInfo(BundleConstant.RawAssetDirectoryPath).Select(file => new RawAssetTarget(file.LoadPath, file.AssetPath, Step(tutorialRawAssets, file.AssetPath)))];

    static int Step(Regex[] needed, string assetPath) =>
        (int)(needed.Any(pattern => pattern.IsMatch(assetPath)) ? DownloadStep.Required : DownloadStep.None);

    /// <summary>
    /// The directory must come without a closing slash, and listed paths must begin with it, since
    /// its length plus one is cut off. Only the last extension goes: "a.b.png" gives "a.b". Files
    /// that differ only there share a load path.
    /// </summary>
    IEnumerable<AssetTarget> GetAssetPathInfo(string directory) =>
        from path in listFiles(directory)
        let assetPath = path.Replace('\\', '/')
        where Path.GetExtension(assetPath) is not (".meta" or ".DS_Store" or ".gitkeep")
        select new AssetTarget(Path.ChangeExtension(assetPath[(directory.Length + 1)..], null), assetPath);

    /// <summary>
    /// A missing folder counts as empty. Paths are relative to the working directory, which must be
    /// the project's root.
    /// </summary>
    static IEnumerable<string> ListDisk(string directory) =>
        Directory.Exists(directory) ? Directory.EnumerateFiles(directory, "*", SearchOption.AllDirectories) : [];
}

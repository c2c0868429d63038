/*
 * Builds the paths of a repository from its root and a platform name, so that each platform has
 * its own tree. Paths are put together anew at each call and not checked for existence.
 */
namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>A folder on disk that mirrors the content server.</summary>
public sealed class RepositoryAddressProvider(string rootDirectoryPath, string platformName)
{
    const string FilePattern = "*.asset";

    public string RootDirectoryPath { get; } = rootDirectoryPath;
    public string PlatformName { get; } = platformName;
    public string PlatformRootDirectoryPath => $"{RootDirectoryPath}/{PlatformName}";
    public string BundleDirectoryPath => $"{PlatformRootDirectoryPath}/Assets/AssetBundles";
    public string RawAssetDirectoryPath => $"{PlatformRootDirectoryPath}/Assets/RawAssets";
    public string MasterDirectoryPath => $"{PlatformRootDirectoryPath}/Masters";
    public string CatalogFilePath => $"{PlatformRootDirectoryPath}/Assets/{RuntimeConstants.CatalogFileName}";
    /// <summary>
    /// Has the same file name as the other catalog and differs only by lying outside the Assets
    /// folder.
    /// </summary>
    public string NonEncodedCatalogFilePath => $"{PlatformRootDirectoryPath}/{RuntimeConstants.CatalogFileName}";

    /// <summary>
    /// Looks only in the folder itself, not below it, and throws when the folder is missing.
    /// </summary>
    public string[] GetBundleFiles() => Directory.GetFiles(BundleDirectoryPath, FilePattern);
    public string[] GetRawAssetFiles() => Directory.GetFiles(RawAssetDirectoryPath, FilePattern);
}

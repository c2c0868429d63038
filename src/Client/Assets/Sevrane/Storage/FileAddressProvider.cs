using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane.Storage;

/// <summary>Where the files of the local store lie.</summary>
public sealed class FileAddressProvider(string rootDirectory)
{
    public string RootDirectory { get; } = rootDirectory;
    public string AssetDirectory => $"{RootDirectory}/{RuntimeConstants.AssetsDirectoryName}";

    public string GetCatalogFilePath(string version) => $"{RootDirectory}/{PlainName(version)}_{RuntimeConstants.CatalogFileName}";

    public string GetCatalogVersionFilePath() => $"{RootDirectory}/{RuntimeConstants.CatalogVersionFileName}";

    public string GetCatalogItemFilePath(CatalogItem item)
    {
        var name = PlainName(item.VersionedFileName);
        return $"{AssetDirectory}/{name[..2]}/{name}";
    }

    /// <summary>Both names come from a server: neither may lead out of the store.</summary>
    static string PlainName(string name) => name.AsSpan().ContainsAny('/', '\\') || name.Contains("..")
        ? throw new ArgumentException($"\"{name}\" is no plain file name.", nameof(name))
        : name;
}

/// <summary>One stored file.</summary>
public readonly record struct AssetFileInfo(string FileName, string StorePath, long Size)
{
    public override string ToString() => $"StorePath: {StorePath}, Size: {Size}";
}

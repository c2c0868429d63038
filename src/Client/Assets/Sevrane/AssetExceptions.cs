using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane;

/// <summary>A stored container could not be loaded.</summary>
public sealed class BundleBrokenException(string message, CatalogItem catalogItem, string filePath, Exception? inner = null)
    : Exception($"{message}{Environment.NewLine}CatalogItem:{catalogItem}, FilePath:{filePath}", inner), IBrokenFile
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public string FilePath { get; } = filePath;
}

/// <summary>A stored raw file is not what the catalog says, or cannot be read.</summary>
public sealed class RawAssetBrokenException(string message, CatalogItem catalogItem, string filePath, Exception? inner = null)
    : Exception($"{message}{Environment.NewLine}CatalogItem:{catalogItem}, FilePath:{filePath}", inner), IBrokenFile
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public string FilePath { get; } = filePath;
}

interface IBrokenFile
{
    string FilePath { get; }
}

public sealed class CatalogItemNotFoundException(string message, string loadPath)
    : Exception($"{message}{Environment.NewLine}LoadPath:{loadPath}")
{
    public string LoadPath { get; } = loadPath;
}

/// <summary>A file could not be fetched within the retries.</summary>
public sealed class DownloadFailedException(string message, string url, CatalogItem? catalogItem = null, Exception? inner = null)
    : Exception($"{message}{Environment.NewLine}Url:{url}, CatalogItem:{catalogItem}", inner)
{
    public string Url { get; } = url;

    /// <summary>None for the catalog itself.</summary>
    public CatalogItem? CatalogItem { get; } = catalogItem;
}

/// <summary>A container or the built-in content holds no such object.</summary>
public sealed class NullAssetException(string message, CatalogItem catalogItem, Type type, Exception? inner = null)
    : Exception($"{message}{Environment.NewLine}CatalogItem:{catalogItem}, Type:{type}", inner)
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public Type Type { get; } = type;
}

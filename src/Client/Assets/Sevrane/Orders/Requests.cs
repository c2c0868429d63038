/*
 * Plain values that tell the loaders and the downloader what to fetch; being record structs, they
 * compare by their contents.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Engine.Containers;

namespace Hidamari.Client.Assets.Sevrane.Orders;

/// <summary>Why a download runs.</summary>
public enum DownloadMethod { Wait, Immediately, DownloadCatalogItems, Catalog }

public readonly record struct DownloadRequest(CatalogItem CatalogItem, DownloadMethod DownloadMethod);

/// <summary>One object to take out of a loaded container.</summary>
public readonly record struct BundleAssetRequest(CatalogItem CatalogItem, Container Bundle, Type Type);

/// <summary>
/// The same item with and without data makes two unequal requests.
/// </summary>
public readonly record struct RawAssetRequest(CatalogItem CatalogItem, bool WithData)
{
    /// <summary>
    /// Replaces the generated text, which would also carry the type name.
    /// </summary>
    public override string ToString() => $"CatalogItem: {CatalogItem}, WithData: {WithData}";
}

public readonly record struct SceneRequest(CatalogItem CatalogItem, SceneParameters SceneParameters);

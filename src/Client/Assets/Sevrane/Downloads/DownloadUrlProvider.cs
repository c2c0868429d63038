/*
 * Joins the root, a folder chosen by IsBundle and the file name into a URL; the version goes only
 * into the query, never into the path.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>Where files lie on the content server.</summary>
public sealed class DownloadUrlProvider(string downloadRootUrl)
{
    public string GetCatalogUrl(string version) => $"{downloadRootUrl}/{RuntimeConstants.CatalogFileName}?v={version}";

    public string GetCatalogItemUrl(string version, CatalogItem item) =>
        $"{downloadRootUrl}/{(item.IsBundle ? "AssetBundles" : "RawAssets")}/{item.FileName}?v={version}";
}

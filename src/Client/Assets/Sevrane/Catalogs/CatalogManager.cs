namespace Hidamari.Client.Assets.Sevrane.Catalogs;

/// <summary>
/// Finds the items of the catalog in use and expands a load path into everything that loading it needs. The numbers of an expansion
/// are load counts: an item reached along three ways counts three, and giving the load back takes off the same three.
/// </summary>
public sealed class CatalogManager
{
    Dictionary<string, CatalogItem> cache = [];
    readonly HashSet<CatalogItem> onPath = [];

    public void SetCatalog(Catalog? catalog)
    {
        ArgumentNullException.ThrowIfNull(catalog);
        // Load paths that occur twice fail here and leave the catalog in use as it was.
        cache = catalog.Items.ToDictionary(item => item.LoadPath);
    }

    public bool ExistsInCatalog(string loadPath) => cache.ContainsKey(loadPath ?? throw new ArgumentNullException(nameof(loadPath)));

    /// <summary>In the catalog's order.</summary>
    public IReadOnlyCollection<CatalogItem> GetAllCatalogItems() => cache.Values;

    public CatalogItem GetCatalogItemWithoutDependencies(string loadPath)
    {
        if (!cache.TryGetValue(loadPath, out var item)) Throw.CatalogItemNotFound(loadPath);
        return item;
    }

    /// <summary>Adds the counts of one load to those that the output holds already.</summary>
    public void GetCatalogItems(string loadPath, IDictionary<CatalogItem, int> output)
    {
        ArgumentNullException.ThrowIfNull(loadPath);
        ArgumentNullException.ThrowIfNull(output);
        onPath.Clear();
        Expand(loadPath, output);
    }

    public void GetCatalogItems(IEnumerable<string> loadPaths, IDictionary<CatalogItem, int> output)
    {
        ArgumentNullException.ThrowIfNull(loadPaths);
        ArgumentNullException.ThrowIfNull(output);
        foreach (var loadPath in loadPaths) GetCatalogItems(loadPath, output);
    }

    public void GetCatalogItems(int downloadStep, IDictionary<CatalogItem, int> output)
    {
        foreach (var item in cache.Values)
            if (item.DownloadStep == downloadStep) GetCatalogItems(item.LoadPath, output);
    }

    void Expand(string loadPath, IDictionary<CatalogItem, int> output)
    {
        var item = GetCatalogItemWithoutDependencies(loadPath);
        // A catalog with a circle of dependencies must not end the process; all others never meet this.
        if (!onPath.Add(item)) return;
        output[item] = output.TryGetValue(item, out var count) ? count + 1 : 1;
        foreach (var dependency in item.Dependencies ?? []) Expand(dependency, output);
        onPath.Remove(item);
    }
}

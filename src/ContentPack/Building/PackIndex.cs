/*
 * Answers whether a version holds a picture, cue, animation or file, through two lookups: from
 * load path to catalog item, and from its versioned file name to the names inside. Keys must be
 * unique in both, as ToDictionary throws on a repeated one.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.ContentPack.Masters.Checks;

namespace Hidamari.ContentPack.Building;

/// <summary>What a finished version holds, for the checks of the rows.</summary>
sealed class PackIndex(Catalog catalog, IEnumerable<StoredFiles.Entry> stored) : IContentIndex
{
    readonly Dictionary<string, CatalogItem> items = catalog.Items.ToDictionary(item => item.LoadPath);
    readonly Dictionary<string, HashSet<string>> names = stored.ToDictionary(file => file.VersionedFileName, file => file.Names.ToHashSet());

    /// <summary>
    /// An unknown path gives false; an item without a stored entry throws.
    /// </summary>
    bool Has(string path, string name) => items.TryGetValue(path, out var item) && names[item.VersionedFileName].Contains(name);

    public bool HasPicture(string path) => items.TryGetValue(path, out var item) && item.AssetPath.EndsWith(".png", StringComparison.Ordinal);
    public bool HasCue(string sheet, string cue) => Has(sheet, cue);
    public bool HasAnimation(string path, string name) => Has(path, name);
    public bool HasFile(string path) => items.ContainsKey(path);
}

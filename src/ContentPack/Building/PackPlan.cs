using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.ContentPack.Building;

/// <summary>Gives every part its load path and download step, by the client's own rules, and finds what must be loaded with it.</summary>
sealed class PackPlan
{
    /// <param name="Name">The name inside the container; language variants share it.</param>
    public sealed record Planned(PackPart Part, string LoadPath, string Name, int DownloadStep, List<string> Dependencies)
    {
        public CatalogItem Complete(CatalogItem item)
        {
            item.DownloadStep = DownloadStep;
            item.Dependencies = Dependencies;
            return item;
        }
    }

    public List<Planned> Files { get; } = [];

    public PackPlan(IReadOnlyList<PackPart> parts, Action<string> mistake)
    {
        var served = parts.Where(part => !part.Shipped).ToDictionary(part => part.ProjectPath);
        var targets = new AssetTargetFactory(isBundleBuild: true, folder => served.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal)));
        foreach (var group in targets.CreateAssetTargetGroups())
            foreach (var target in group.AssetTargets) Files.Add(new(served[target.AssetPath], target.LoadPath, target.LoadPath, group.DownloadStep, []));
        foreach (var target in targets.CreateRawAssetTargets())
            Files.Add(new(served[target.AssetPath], target.LoadPath, target.LoadPath, target.DownloadStep, []));

        foreach (var twice in Files.GroupBy(file => file.LoadPath).Where(group => group.Count() > 1))
            mistake($"{twice.Key} is the load path of {string.Join(" and ", twice.Select(file => file.Part.ProjectPath))}.");
        Files.Sort((a, b) => string.CompareOrdinal(a.LoadPath, b.LoadPath));
        Connect(parts.Where(part => part.Shipped), mistake);
    }

    void Connect(IEnumerable<PackPart> shipped, Action<string> mistake)
    {
        var owners = new Dictionary<string, string?>();
        foreach (var file in Files.Where(file => !file.Part.IsRaw))
            foreach (var name in file.Part.Sprites.Prepend(file.LoadPath)) owners.TryAdd(name, file.LoadPath);
        // What comes with the program is always loaded.
        foreach (var part in shipped)
            foreach (var name in part.Sprites.Prepend(ShippedFiles.LoadPath(part))) owners[name] = null;

        var suffix = AssetLanguage.En.AsSuffix();
        foreach (var file in Files.ToArray())
        {
            var translated = new List<string>();
            foreach (var need in file.Part.Needs)
            {
                if (!owners.TryGetValue(need, out var owner)) mistake($"{file.LoadPath} needs {need}, which nobody makes.");
                if (owner == null) continue;
                if (!file.Dependencies.Contains(owner)) file.Dependencies.Add(owner);
                var variant = owners.GetValueOrDefault(need + suffix) ?? owner;
                if (!translated.Contains(variant)) translated.Add(variant);
            }
            // A screen whose pictures hold words is an item of its own in each language, since dependencies are not translated on the way.
            if (!translated.SequenceEqual(file.Dependencies) && !owners.ContainsKey(file.LoadPath + suffix))
                Files.Add(file with { LoadPath = file.LoadPath + suffix, Dependencies = translated });
        }
    }
}

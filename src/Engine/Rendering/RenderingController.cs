using System.Text.RegularExpressions;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>The order of all renderers whose name a regular expression fits.</summary>
public readonly record struct SortingOrderSetData(string MeshFilter, int SortingOrder);

/// <summary>
/// Stands on top of a thing made of many renderers. It remembers their order among each other, and gives every copy of the thing
/// materials of its own, so that one can change its look alone.
/// </summary>
public class RenderingController : Component
{
    readonly List<Renderer> sorted = [];
    readonly List<int> orders = [];
    readonly Dictionary<Material, Material> materials = [];

    /// <summary>Lifts the whole thing above others, or lowers it. Counts from the next time that the order is set.</summary>
    public int OffsetSortingOrder { get; set; }

    /// <summary>From each material that the thing was made with to the one that it uses now.</summary>
    public IReadOnlyDictionary<Material, Material> InstanceMaterialDictionary => materials;

    /// <summary>Gives the original materials of its own too.</summary>
    protected virtual bool IsForceCloneMaterial => false;

    /// <summary>Takes in all renderers as they are now. One that no rule fits keeps its order, or begins with 0.</summary>
    public void SettingRenderingData(IReadOnlyList<SortingOrderSetData>? rules = null)
    {
        var known = sorted.Zip(orders).ToDictionary(pair => pair.First, pair => pair.Second);
        var all = Renderers.OrderBy(renderer => renderer.Name, StringComparer.Ordinal).ToArray();
        sorted.Clear();
        orders.Clear();
        foreach (var renderer in all)
        {
            sorted.Add(renderer);
            orders.Add((rules ?? []).Where(rule => Regex.IsMatch(renderer.Name, rule.MeshFilter)).Select(rule => (int?)rule.SortingOrder).FirstOrDefault()
                ?? known.GetValueOrDefault(renderer));
        }
    }

    public void SetSortingOrder()
    {
        for (var i = 0; i < sorted.Count; i++)
            if (sorted[i].Exists()) sorted[i].Order = orders[i] + OffsetSortingOrder;
    }

    /// <summary>A copy for each material, shared by the renderers that shared it before.</summary>
    public void InstantiateAndSetMaterials()
    {
        materials.Clear();
        foreach (var renderer in Renderers)
        {
            if (renderer.Material is not { } source) continue;
            if (!materials.TryGetValue(source, out var own)) materials.Add(source, own = source.Copy());
            renderer.Material = own;
        }
    }

    public void OperationMaterials(Action<Material> operation)
    {
        foreach (var material in materials.Values) operation(material);
    }

    public Material? FindRenderMaterial(Func<Material, bool> predicate) => materials.Values.FirstOrDefault(predicate);
    public Material? GetRenderMaterial(Material source) => materials.GetValueOrDefault(source);
    public Material? GetSrcMaterial(Material used) => materials.FirstOrDefault(pair => pair.Value == used).Key;

    List<Renderer> Renderers => Object.AllBelow<Renderer>(includeInactive: true);

    protected override void OnWake()
    {
        SetSortingOrder();
        foreach (var material in Renderers.Select(renderer => renderer.Material).OfType<Material>()) materials.TryAdd(material, material);
    }

    protected override void OnStart()
    {
        if (IsForceCloneMaterial || Name.Contains("(Clone)", StringComparison.Ordinal)) InstantiateAndSetMaterials();
    }
}

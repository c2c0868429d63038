using Hidamari.Engine.Containers;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Recipes;

/// <summary>A jointed figure of the pack: skeleton, clips and the atlas of its parts, as the engine's skeleton container.</summary>
/// <param name="Path">Load path, such as "Prefab/Spines/Main/103010001".</param>
/// <param name="Bake">Called on a worker thread; must give the same each time.</param>
public sealed record Doll(string Path, Func<(SkeletonData Data, byte[] Pixels)> Bake)
{
    public PixelPacking Packing { get; init; } = PixelPacking.Exact;

    /// <summary>Anything the drawing depends on besides the code, so that the builder knows when to draw it anew.</summary>
    public string Version { get; init; } = "";

    /// <summary>Comes with the program instead of the catalog.</summary>
    public bool Shipped { get; init; }
}

/// <summary>A family of figures, found by the pack builder like <see cref="IPictures"/>.</summary>
public interface IDolls
{
    IEnumerable<Doll> Dolls { get; }
}

using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Recipes;

/// <summary>A jointed figure of the pack: skeleton, clips and the atlas of its parts, as the engine's skeleton container.</summary>
/// <param name="Path">Load path, such as "Prefab/Spines/Main/103010001".</param>
public sealed record Doll(string Path, FigureRecipe Figure)
{
    public PixelPacking Packing { get; init; } = PixelPacking.Exact;

    /// <summary>Comes with the program instead of the catalog.</summary>
    public bool Shipped { get; init; }
}

/// <summary>A family of figures, found by the pack builder like <see cref="IPictures"/>.</summary>
public interface IDolls
{
    IEnumerable<Doll> Dolls { get; }
}

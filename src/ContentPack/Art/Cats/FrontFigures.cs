using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>The crew as it speaks in dialogs and climbs towers, in everyday clothes.</summary>
public sealed class FrontFigures : IDolls
{
    public IEnumerable<Doll> Dolls => Cast.All.Crew.Select(cat => new Doll($"Prefab/Spines/FrontSpine/{cat.ItemId}", FigureRecipe.Of(Cast.All.LooksOf(cat.Everyday, cat.ItemId), FrontFigure.Bake)) { Packing = PixelPacking.Small });
}

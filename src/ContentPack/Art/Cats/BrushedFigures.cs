/*
 * Pairs each cat of the crew with each brushing pose, lazily and anew at every enumeration. Poses
 * are numbered from one, so index 0 ends in "_1", in the path and the recipe's name alike.
 */
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Every cat of the crew in every posture for brushing.</summary>
public sealed class BrushedFigures : IDolls
{
    public IEnumerable<Doll> Dolls =>
        from cat in Cast.All.Crew
        from pose in BrushedFigure.Poses.Index()
        select new Doll($"Prefab/Spines/Brushing/{cat.ItemId}_{pose.Index + 1}", FigureRecipe.Of(($"{cat.ItemId}_{pose.Index + 1}", Cast.All.FurOf(cat.Everyday), pose.Item), BrushedFigure.Bake))
        {
            Packing = PixelPacking.Small
        };
}

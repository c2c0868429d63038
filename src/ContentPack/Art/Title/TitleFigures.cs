using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>The crew before the shop, and the cat that runs while the player waits. They come with the program.</summary>
public sealed class TitleFigures : IDolls
{
    public IEnumerable<Doll> Dolls =>
    [
        .. Cast.All.Crew.Select(cat => Shipped(TitleSprites.Figure(cat.ItemId), () => FrontFigure.Bake(cat.ItemId, cat.Everyday))),
        Shipped(TitleSprites.Runner, () => RunningFigure.Bake(Cast.All.Crew.First().Everyday)),
    ];

    static Doll Shipped(string path, Func<(SkeletonData, byte[])> bake) => new(path, bake) { Shipped = true };
}

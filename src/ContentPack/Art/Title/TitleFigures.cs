using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>The crew before the shop, and the cat that runs while the player waits. They come with the program.</summary>
public sealed class TitleFigures : IDolls
{
    public IEnumerable<Doll> Dolls =>
    [
        .. Cast.All.Crew.Select(cat => Shipped(TitleSprites.Figure(cat.ItemId), FigureRecipe.Of(Cast.All.LooksOf(cat.Everyday, cat.ItemId), FrontFigure.Bake))),
        Shipped(TitleSprites.Runner, FigureRecipe.Of(Cast.All.LooksOf(Cast.All.Crew.First().Everyday), RunningFigure.Bake)),
    ];

    static Doll Shipped(string path, FigureRecipe figure) => new(path, figure) { Shipped = true };
}

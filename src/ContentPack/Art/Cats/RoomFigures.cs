using Hidamari.ContentPack.Art.Cats.Baking;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Cats in each of their outfits and all guests, as they walk about the restaurant.</summary>
public sealed class RoomFigures : IDolls
{
    public IEnumerable<Doll> Dolls => Cast.All.Figures.Select(role => new Doll($"Prefab/Spines/Main/{role.Id}", FigureRecipe.Of(Cast.All.LooksOf(role), RoomFigure.Bake)));
}

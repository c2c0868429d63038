/*
 * Yields one doll for each pairing of a festival with the first four crew members, in the figure
 * that the festival's theme gives that cat to wear.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Art.Events;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Art.Gachas;

/// <summary>The cats round the machine of a festival, in what they wear there.</summary>
public sealed class FestivalCrew : IDolls
{
    /// <summary>
    /// Themes are found by position: festival 1 takes Theme.All[0], so ids must count from 1 in the
    /// order of that list. First throws when no figure has the id that Wearing returns.
    /// </summary>
    public IEnumerable<Doll> Dolls =>
        from festival in Festivals.All
        from cat in Cast.All.Crew.Take(4)
        let role = Cast.All.Figures.First(role => role.Id == Theme.All[festival.Id - 1].Wearing(cat.Everyday.Id))
        select new Doll(AssetPath.Gacha.GetCrewPath($"gacha_content_{festival.GachaGroup}", cat.ItemId), FigureRecipe.Of(Cast.All.LooksOf(role), FrontFigure.Bake)) { Packing = PixelPacking.Small };
}

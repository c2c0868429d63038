/*
 * Lists the dolls of the first four crew cats for each festival, dressed as its theme says, once
 * under the event's path and once under the gacha's. Momo also gets a fan to hold.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Art.Events;

/// <summary>The cats in what they wear at a festival: on its own screens and round its machine.</summary>
public sealed class FestivalCrew : IDolls
{
    /// <summary>
    /// Theme.All is indexed by festival id minus one, so themes must stand in the order of ids that
    /// count from 1. First throws if no figure has the id that the theme names.
    /// </summary>
    public IEnumerable<Doll> Dolls =>
        from festival in Festivals.All
        from cat in Cast.All.Crew.Take(4)
        let looks = Cast.All.LooksOf(Cast.All.Figures.First(role => role.Id == Theme.All[festival.Id - 1].Wearing(cat.Everyday.Id)))
        from path in new[] { AssetPath.Event.GetCrewPath(festival.Id, cat.ItemId), AssetPath.Gacha.GetCrewPath($"gacha_content_{festival.GachaGroup}", cat.ItemId) }
        select new Doll(path, FigureRecipe.Of(cat.ItemId == DinerCat.Momo ? looks with { Outfit = looks.Outfit with { Held = "fan" } } : looks, FrontFigure.Bake)) { Packing = PixelPacking.Small };
}

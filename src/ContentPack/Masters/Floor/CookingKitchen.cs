/*
 * Writes a second copy of the restaurant's counter for the cooking game, under ids of its own, so
 * that the hall's rows stay as they are. Add copies place 101 to 111 and each of its pieces to the
 * id that Moved gives, but lets the copies use the pictures of the pieces they came from. Then it
 * lists the places the game shows and the costumes and decorations of its groups. FloorRows.Add
 * calls it after the restaurant's own rows.
 */
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Floor;

/// <summary>The hall as the cooking game shows it: the same kitchen, with its boiler and cutting table at the places where the game looks for them.</summary>
static class CookingKitchen
{
    const int CounterPlace = 101, OwnPlace = 111;
    const int Boiler = 1012, CuttingTable = 1014;
    const int BoilerInGame = 19, CuttingTableInGame = 40;

    /// <summary>Groups that the stages of the game name.</summary>
    public const int Cooks = 1, Dressing = 1;

    public static void Add(MasterRows rows)
    {
        var plan = FloorPlan.Restaurant;
        // The copy keeps cells and height and gets 90111 as its own decoration, to which the
        // copied pieces belong.
        var counter = plan.DecorationPlaces.First(place => place.Id == CounterPlace) with { Id = OwnPlace, DefaultDecoration = 90000 + OwnPlace };
        FloorRows.AddPlace(rows, FloorRows.CookingField, counter);
        foreach (var spot in plan.FurniturePlaces.Where(spot => spot.Place == CounterPlace))
        {
            // The pieces it includes are renumbered in the same way, or the copy would have the
            // hall's pieces as its children.
            var moved = spot with { Id = Moved(spot.Id), Includes = spot.Includes?.Select(Moved).ToArray() };
            FloorRows.AddFurniturePlace(rows, moved);
            // Both numbers take the last digit of the old id. The boiler, 1012, becomes furniture
            // 11102 with the pictures 10102, although its place is now 19.
            FloorRows.AddFurniture(rows, FloorRows.Resource(OwnPlace, 0, spot.Id), counter.DefaultDecoration, moved, FloorRows.Resource(CounterPlace, 0, spot.Id));
        }

        // The other places of room 1 are shared with the hall, and the copy stands in for 101.
        // Sizes have the same ids as places, so one number serves for both.
        var shown = plan.DecorationPlaces.Where(place => place.Room == 1 && place.Id != CounterPlace).Select(place => place.Id).Prepend(OwnPlace);
        foreach (var place in shown) rows.Add(new CookingDefaultDecorationMaster { Id = place, PlaceId = place, SizeId = place });
        foreach (var cat in new[] { 1, 3 }) rows.Add(new CookingCostumeMaster { Id = cat, GroupId = Cooks, CostumeId = ItemIds.Costume(cat, 4) });
        foreach (var decoration in new[] { 1022, 1033, 1063, 1082, 1103 })
            rows.Add(new CookingChangeDecorationMaster { Id = decoration, GroupId = Dressing, DecorationId = decoration });
    }

    /// <summary>
    /// Keeps the last digit and changes the place: 1013 becomes 1113. The two exceptions get the
    /// fixed numbers 19 and 40.
    /// </summary>
    static int Moved(int furniturePlace) => furniturePlace switch
    {
        Boiler => BoilerInGame,
        CuttingTable => CuttingTableInGame,
        _ => OwnPlace * 10 + furniturePlace % 10,
    };
}

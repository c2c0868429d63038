/*
 * Turns the floor plans into rows for places, furniture, walls, tables, seats and facilities. Add
 * goes through the stall and the restaurant with AddField, lets CookingKitchen add the third
 * field, and then writes what the restaurant alone has, its areas and walls. The DecorationMaster
 * rows have to be there before Add runs, because AddField looks up which decorations fit a place
 * and writes their furniture. AddPlace, AddFurniturePlace, AddFurniture and Resource are shared
 * with CookingKitchen, so both number things alike.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Floor;

/// <summary>Rows for places, furniture, tables and walls, taken from the floor plans.</summary>
static class FloorRows
{
    /// <summary>
    /// They are also the hundreds in the ids of FieldFacilityMaster, so a new number changes those
    /// too.
    /// </summary>
    public const int StallField = 1, RestaurantField = 2, CookingField = 3;

    public static void Add(MasterRows rows)
    {
        foreach (var field in new[] { StallField, RestaurantField, CookingField }) rows.Add(new FieldMaster { Id = field });
        AddField(rows, StallField, FloorPlan.Stall);
        AddField(rows, RestaurantField, FloorPlan.Restaurant);
        CookingKitchen.Add(rows);

        foreach (var area in FloorPlan.Restaurant.Areas) rows.Add(new MainMapAreaMaster { Id = area.Id, IsSharedSpace = area.Shared });
        foreach (var wall in FloorPlan.Restaurant.Walls)
        {
            // The wall's id is used in both tables, so a wall and its visible piece of furniture
            // can be matched by number.
            rows.Add(new MainMapWallMaster { Id = wall.Id, AreaId = wall.Area, FurniturePlaceId = wall.FurniturePlace });
            rows.Add(new VisibleFurnitureMaster { Id = wall.Id, FieldId = RestaurantField, FurniturePlaceId = wall.FurniturePlace });
        }
        // Takes whichever piece stands last in the stall's file, so a piece added after it there
        // would take its part.
        rows.Add(new TutorialChangeVisibleFurnitureMaster { Id = 1, FurniturePlaceId = FloorPlan.Stall.FurniturePlaces[^1].Id });
    }

    /// <summary>The pictures of a piece: the decoration times ten, plus the number of the piece. Own pieces of a place count as its variant 0.</summary>
    public static int Resource(int place, int variant, int furniturePlace) => (place * 10 + variant) * 10 + furniturePlace % 10;

    /// <summary>
    /// Place and size share one id, while the decoration that stands there at first has its own
    /// from the plan.
    /// </summary>
    public static void AddPlace(MasterRows rows, int field, DecorationSpot place)
    {
        var (id, cells) = (place.Id, place.Cells);
        rows.Add(new DecorationPlaceMaster { Id = id, PositionX = cells[0], PositionY = cells[1] });
        // The plan's rectangle lies flat: its third and fourth numbers are the sizes along the
        // floor, X and Z, and the height goes between them as Y.
        rows.Add(new DecorationSizeMaster { Id = id, SizeX = cells[2], SizeY = place.Height, SizeZ = cells[3] });
        rows.Add(new DefaultDecorationMaster { Id = place.DefaultDecoration, PlaceId = id, SizeId = id, FieldId = field });
    }

    /// <summary>
    /// As with places, position and size share the piece's id. Here PositionZ is the piece's level,
    /// not a direction on the floor.
    /// </summary>
    public static void AddFurniturePlace(MasterRows rows, FurnitureSpot spot)
    {
        rows.Add(new FurniturePlaceMaster { Id = spot.Id, PositionX = spot.Cells[0], PositionY = spot.Cells[1], PositionZ = spot.Level });
        rows.Add(new FurnitureSizeMaster { Id = spot.Id, SizeX = spot.Cells[2], SizeY = spot.Height, SizeZ = spot.Cells[3] });
        // The row's id is the child's, so a piece can be included in one other piece at most.
        foreach (var child in spot.Includes ?? []) rows.Add(new IncludeFurnitureMaster { Id = child, ParentFurniturePlaceId = spot.Id, ChildFurniturePlaceId = child });
    }

    /// <summary>
    /// Kind must be spelled exactly like a member of FurnitureType, capitals included; Enum.Parse
    /// throws on an unknown name, and the content isn't built.
    /// </summary>
    public static void AddFurniture(MasterRows rows, int id, int decoration, FurnitureSpot spot, int resource) => rows.Add(new FurnitureMaster
    {
        Id = id, DecorationId = decoration, FurnitureType = (int)Enum.Parse<FurnitureType>(spot.Kind), PlaceId = spot.Id, SizeId = spot.Id, ResourceId = resource,
    });

    /// <summary>
    /// Ids of places, pieces, tables and seats come from the plan without the field's number, so
    /// the stall and the restaurant must not use the same ones.
    /// </summary>
    static void AddField(MasterRows rows, int field, FloorPlan plan)
    {
        foreach (var place in plan.DecorationPlaces)
        {
            AddPlace(rows, field, place);
            // A decoration replaces every piece of its place, so each needs the same pieces.
            var owned = rows.Of<DecorationMaster>().Where(decoration => decoration.PlaceId == place.Id).Select(decoration => decoration.Id).ToArray();
            foreach (var spot in plan.FurniturePlaces.Where(spot => spot.Place == place.Id))
            {
                AddFurniturePlace(rows, spot);
                // The place's own pieces are variant 0: place 101 and piece 1013 give 10103, for
                // both the row and its pictures.
                var own = Resource(place.Id, 0, spot.Id);
                AddFurniture(rows, own, place.DefaultDecoration, spot, own);
                // The last digit of the decoration is its variant. At place 102, a decoration
                // ending in 2 and a piece ending in 3 give 10223. A decoration ending in 0 would
                // get the numbers of the place's own pieces, so nine fit a place; likewise its
                // pieces must differ in their last digit.
                foreach (var decoration in owned)
                    AddFurniture(rows, Resource(place.Id, decoration % 10, spot.Id), decoration, spot, Resource(place.Id, decoration % 10, spot.Id));
            }
        }
        foreach (var table in plan.Tables) AddTable(rows, field, table);
        foreach (var facility in plan.Facilities)
        {
            // The plan counts in cells, the row in points of the world. Cell [4, 2] with lift 1
            // gives X = (4 - 2) * 0.5 = 1 and Y = 6 * 0.288675 + 0.2886836, about 2.02.
            var (x, y) = FloorPlan.World(facility.Cell, facility.Lift);
            // The same facility can stand on both floors: facility 3 is 103 at the stall and 203
            // in the restaurant. This holds for facility numbers below 100.
            rows.Add(new FieldFacilityMaster { Id = field * 100 + facility.Id, FieldId = field, FacilityId = facility.Id, PositionX = x, PositionY = y });
        }
    }

    static void AddTable(MasterRows rows, int field, TableSpot table)
    {
        rows.Add(new MainMapTableMaster { Id = table.Id, IsCounter = table.Counter, SeatCount = table.SeatCount, OpenStoreLevel = table.OpenStoreLevel,
            FieldId = field });
        foreach (var seat in table.Seats)
        {
            // SeatType is read by name like the kind of furniture, so a misspelt type in the plan
            // stops the build with an exception.
            rows.Add(new MainMapSeatMaster { Id = seat.Id, TableId = table.Id, SeatType = (int)Enum.Parse<SeatType>(seat.Type), PremiseSeatId = seat.Premise,
                SeatPlaceId = seat.FurniturePlace });
            // Where a guest sits is a mark of its own in the plan, not worked out from the seat's
            // furniture, so moving the chair means moving the mark too.
            var (x, y) = FloorPlan.World(seat.Sit.Cell, seat.Sit.Lift);
            rows.Add(new MainMapSitPositionMaster { Id = seat.Id, SeatId = seat.Id, PositionX = x, PositionY = y });
        }
    }
}

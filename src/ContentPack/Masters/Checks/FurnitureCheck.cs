/*
 * Checks that decorations, furniture, tables, seats and guest groups agree with each other.
 * Furniture rows point to a decoration by id, whether it is a place's own or one that replaces it,
 * so the two kinds must keep to separate id ranges. Run compares what Places finds for both, then
 * matches seats to tables and guest groups to table sizes.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>A decoration takes the place of another piece by piece, and guests sit at tables of exactly their number.</summary>
static class FurnitureCheck
{
    /// <summary>Own decorations of places start here, so that the furniture of both kinds can't be mixed up.</summary>
    const int FirstDefaultDecoration = 90000;

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        foreach (var own in db.DefaultDecorationMasterTable.All)
        {
            problems.Unless(own.Id >= FirstDefaultDecoration, own, $"ids of places' own decorations start at {FirstDefaultDecoration}");
            // Sets are compared, so neither order nor repeats matter, but a place that only one
            // side has is reported.
            var pieces = Places(db, own.Id);
            foreach (var decoration in db.DecorationMasterTable.FindByPlaceId(own.PlaceId))
                problems.Unless(pieces.SetEquals(Places(db, decoration.Id)), decoration, "has other furniture places than what it replaces");
        }
        foreach (var decoration in db.DecorationMasterTable.All)
        {
            problems.Unless(decoration.Id < FirstDefaultDecoration, decoration, $"ids of decorations end before {FirstDefaultDecoration}");
            // The loop above starts from the places' own decorations and never reaches a
            // decoration whose place has none; this catches it.
            problems.Unless(db.DefaultDecorationMasterTable.FindByPlaceId(decoration.PlaceId).Count > 0, decoration, "its place shows nothing without it");
        }
        // CharacterId 0 marks the position for everyone. A seat needs exactly one such row, and
        // may have more for single characters.
        foreach (var seat in db.MainMapSeatMasterTable.All)
            problems.Unless(db.MainMapSitPositionMasterTable.All.Count(row => row.SeatId == seat.Id && row.CharacterId == 0) == 1, seat,
                "needs one position for everyone");
        foreach (var table in db.MainMapTableMasterTable.All)
            problems.Unless(db.MainMapSeatMasterTable.All.Count(seat => seat.TableId == table.Id) == table.SeatCount, table,
                "has another number of seats than it says");

        // Sizes must match exactly: if the tables open at level 1 seat 2 and 4, a group of 3 is
        // reported, as it doesn't take a larger table.
        var firstTables = db.MainMapTableMasterTable.All.Where(table => table.OpenStoreLevel == 1).Select(table => table.SeatCount).ToHashSet();
        foreach (var group in db.CustomerGroupMasterTable.All)
        {
            problems.Unless(db.CustomerSetMasterTable.FindByCustomerGroupId(group.Id).Count == group.SeatsNum, group, "has another number of guests than it says");
            problems.Unless(firstTables.Contains(group.SeatsNum), group, "finds no table at store level 1");
        }
        foreach (var bench in db.FurnitureMasterTable.All.Where(piece => piece.FurnitureType == (int)FurnitureType.Box))
            problems.Unless(db.IncludeFurnitureMasterTable.FindByParentFurniturePlaceId(bench.PlaceId).Count > 0, bench, "a booth must include its parts");
    }

    static HashSet<int> Places(MemoryDatabase db, int decoration) => [.. db.FurnitureMasterTable.FindByDecorationId(decoration).Select(piece => piece.PlaceId)];
}

/*
 * Keeps what a simulated player owns and works out the bonus it brings. The collections start from
 * the initial rows of the database, and Give sorts a new item by its type into one of them, with
 * Items as the plain count for the rest. Effect is computed anew on each read, so a change to a
 * collection shows at once.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>Everything that a simulated player owns, and what it is worth.</summary>
sealed class Bag(MemoryDatabase db)
{
    public readonly Dictionary<int, long> Items = [];
    public readonly Dictionary<int, int> Facilities = db.InitFacilityMasterTable.All.ToDictionary(row => row.FacilityId, row => row.Level);
    public readonly Dictionary<int, int> Copies = db.InitDecorationMasterTable.All.ToDictionary(row => row.DecorationId, row => row.Value);
    public readonly Dictionary<int, (int Level, int Point)> Friends = db.InitPlayableCharacterMasterTable.All.ToDictionary(row => row.PlayableCharacterId,
        row => (row.FriendshipLv, row.FriendshipPoint));
    public readonly HashSet<int> Keepsakes = [];

    public long this[int item] => Items.GetValueOrDefault(item);

    /// <summary>
    /// Only the best decoration of a place counts: two worth 5 and 8 in the same place add 8.
    /// </summary>
    public int Deck => Copies.GroupBy(owned => db.DecorationMasterTable.FindById(owned.Key)!.PlaceId)
        .Sum(place => place.Max(owned => db.DecorationMasterTable.FindById(owned.Key) is { } row ? Worth(row.EffectMin, row.EffectMax, row.Id) : 0));

    public int Effect => Facilities.Sum(facility => Level(facility.Key, facility.Value).GoodIncreaseCoefficient) + Deck
        + db.CostumeMasterTable.All.Where(costume => Keepsakes.Contains(costume.ItemId)).GroupBy(costume => costume.PlayableCharacterId).Sum(cat => cat.Max(costume => costume.EffectValue));

    /// <summary>
    /// Rows are keyed by facility times 1000 plus level, so facility 3 at level 12 is row 3012.
    /// </summary>
    public FacilityLevelMaster Level(int facility, int level) => db.FacilityLevelMasterTable.FindById(facility * 1000 + level)!;

    /// <summary>Grows in equal steps from the first copy to the last that counts.</summary>
    public int Worth(int min, int max, int decoration) =>
        min + (max - min) * (Copies[decoration] - 1) / (db.DecorationMasterTable.FindById(decoration)!.BreakLimit - 1);

    /// <summary>
    /// A negative count adds. Nothing here stops a count from falling below zero, so callers check
    /// first that enough is there.
    /// </summary>
    public void Take(int item, long count) => Items[item] = this[item] - count;

    public void Give(int id, int count)
    {
        switch ((ItemType)db.ItemMasterTable.FindById(id)!.Type)
        {
            case ItemType.Decoration:
                var decoration = db.DecorationMasterTable.FindByItemId(id)!;
                var room = decoration.BreakLimit - Copies.GetValueOrDefault(decoration.Id);
                Copies[decoration.Id] = Copies.GetValueOrDefault(decoration.Id) + Math.Min(room, count);
                // Copies beyond BreakLimit become tickets chosen by rarity: with room for 1 and a
                // count of 3, Take gets -2 and adds two.
                if (count > room) Take(db.TicketMasterTable.FindById(1 + decoration.Rarity)!.ItemId, room - count);
                break;
            // TryAdd leaves a friend who is already there at the level and points reached so far.
            case ItemType.Character: Friends.TryAdd(db.PlayableCharacterMasterTable.FindByItemId(id)!.Id, (1, 0)); break;
            case ItemType.Facility: Facilities.TryAdd(db.FacilityMasterTable.All.First(row => row.ItemId == id).Id, 1); break;
            case ItemType.Costume or ItemType.Brush: Keepsakes.Add(id); break;
            default: Take(id, -count); break;
        }
    }
}

/*
 * Keeps the restaurant floor in a local save and turns it back into a RestaurantSnapshot. Storing
 * and clearing both go through Change, and a null snapshot means that no floor is saved. On the
 * way in, states become numbers, the dictionary of rare guests becomes two lists and the closing
 * time becomes Unix time. GetMainSnapShot reverses this, but only once IsSound has accepted the
 * stored lists.
 */
namespace Hidamari.Game.Restaurant.Snapshots;

/// <summary>The saved restaurant floor. Each screen reads the file anew.</summary>
public sealed class MainRestaurantLocalSaveData() : LocalSaveData<MainRestaurantLocalSaveData.JsonData>("MainRestaurantLocalSaveData")
{
    /// <summary>
    /// Wraps the dishes of one table, so that the menus are a list of objects and not a list of
    /// lists.
    /// </summary>
    public sealed class IntList
    {
        public List<int> List = [];
    }

    public sealed class SerializableRestaurantSnapshot
    {
        public List<int> CustomerGroupIdList = [], TableIdList = [], TableStateList = [];
        public List<IntList> MainMenuIdData = [];
        /// <summary>
        /// Shares its index with UniqueCharacterTimeData: the id at place 2 belongs to the time at
        /// place 2, so the two must be written together.
        /// </summary>
        public List<int> UniqueCharacterIdData = [];
        public List<long> UniqueCharacterTimeData = [];
        public int GenerateProgress;
        public List<int> GuidedGroups = [];
        public List<long> TakenAtList = [];
        public long ClosedAt;
        public List<GoodSignData> GoodSigns = [], EventGoodSigns = [];
    }

    public sealed class JsonData
    {
        public SerializableRestaurantSnapshot? RestaurantSnapshot;
    }

    /// <summary>
    /// Tells only that something is stored; GetMainSnapShot still returns null if IsSound turns it
    /// down.
    /// </summary>
    public bool HasMainRestaurantSnapShotData() => Data.RestaurantSnapshot != null;
    public void ClearMainRestaurantSnapShotData() => Change(d => d.RestaurantSnapshot = null);

    /// <summary>
    /// The lists of groups, table ids, times and likes are handed over as they are, so the stored
    /// object shares them with the snapshot; the others are copied.
    /// </summary>
    public void SetRestaurantSnapshot(RestaurantSnapshot snapShot) => Change(d => d.RestaurantSnapshot = new()
    {
        CustomerGroupIdList = snapShot.CustomerGroupIdList, TableIdList = snapShot.TableIdList, TableStateList = [.. snapShot.TableStateList.Select(state => (int)state)],
        MainMenuIdData = [.. snapShot.MainMenuIdData.Select(menus => new IntList { List = [.. menus] })],
        UniqueCharacterIdData = [.. snapShot.UniqueCharacterData.Keys], UniqueCharacterTimeData = [.. snapShot.UniqueCharacterData.Values],
        GenerateProgress = snapShot.GenerateProgress, GuidedGroups = [.. snapShot.GuidedGroups], ClosedAt = DateTimeUtility.ConvertJstDateTimeToUnixTime(snapShot.ClosedAt),
        TakenAtList = snapShot.TakenAtList, GoodSigns = snapShot.GoodSigns, EventGoodSigns = snapShot.EventGoodSigns,
    });

    /// <summary>
    /// Zip pairs ids and times by index and stops at the shorter list: three ids with two times
    /// give two entries.
    /// </summary>
    public RestaurantSnapshot? GetMainSnapShot()
    {
        if (Data.RestaurantSnapshot is not { } stored || !IsSound(stored)) return null;
        DateTimeUtility.TryConvertUnixTimeToJstDateTime(stored.ClosedAt, out var closedAt);
        return new()
        {
            CustomerGroupIdList = stored.CustomerGroupIdList, TableIdList = stored.TableIdList, TableStateList = [.. stored.TableStateList.Select(state => (TableState)state)],
            MainMenuIdData = [.. stored.MainMenuIdData.Select(menus => menus.List.ToList())],
            UniqueCharacterData = stored.UniqueCharacterIdData.Zip(stored.UniqueCharacterTimeData).ToDictionary(pair => pair.First, pair => pair.Second),
            GenerateProgress = stored.GenerateProgress, GuidedGroups = stored.GuidedGroups, ClosedAt = closedAt,
            TakenAtList = stored.TakenAtList, GoodSigns = stored.GoodSigns, EventGoodSigns = stored.EventGoodSigns,
        };
    }

    /// <summary>A floor that makes no sense is left out: the day begins anew, where the restaurant could never be entered again.</summary>
    static bool IsSound(SerializableRestaurantSnapshot stored)
    {
        // The fields are declared as never null, but that does not bind what a file contains, so
        // each list is looked at here.
        object?[] lists =
        [
            stored.CustomerGroupIdList, stored.TableIdList, stored.TableStateList, stored.MainMenuIdData, stored.UniqueCharacterIdData, stored.UniqueCharacterTimeData,
            stored.GuidedGroups, stored.TakenAtList, stored.GoodSigns, stored.EventGoodSigns,
        ];
        // The order counts: a null list ends the check before the later parts read it. Repeated
        // ids are refused because ToDictionary would throw on them: 7, 7, 9 has two distinct ids
        // out of three.
        return lists.All(list => list != null) && stored.MainMenuIdData.All(menus => menus?.List != null)
            && stored.UniqueCharacterIdData.Distinct().Count() == stored.UniqueCharacterIdData.Count;
    }
}

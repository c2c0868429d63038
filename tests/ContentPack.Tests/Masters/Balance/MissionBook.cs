/*
 * Tracks progress per mission list and pays rewards into the bag. Count adds to the lists, Start
 * empties one list and rewinds its missions, and Claim walks each mission's chain of steps as far
 * as the counts reach.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>Counts what missions count and hands out their rewards.</summary>
sealed class MissionBook(MemoryDatabase db, Bag bag)
{
    readonly Dictionary<MissionCategory, Dictionary<MissionAchieveType, long>> counts =
        Enum.GetValues<MissionCategory>().ToDictionary(list => list, _ => new Dictionary<MissionAchieveType, long>());
    /// <summary>
    /// Holds, for each mission, the id of the step to be claimed next.
    /// </summary>
    readonly Dictionary<int, int> next = db.MissionMasterTable.All.ToDictionary(mission => mission.Id, mission => mission.FirstContentsId);

    public int Event { get; private set; }

    public long Counted(MissionCategory list, MissionAchieveType kind) => counts[list].GetValueOrDefault(kind);

    /// <summary>
    /// With inEvent false the amount reaches all lists but the event's.
    /// </summary>
    public void Count(MissionAchieveType kind, long amount = 1, bool inEvent = true)
    {
        foreach (var (list, counter) in counts)
            if (list != MissionCategory.Event || inEvent) counter[kind] = counter.GetValueOrDefault(kind) + amount;
    }

    public void Start(MissionCategory list, int eventId = 0)
    {
        if (list == MissionCategory.Event) Event = eventId;
        counts[list].Clear();
        foreach (var mission in db.MissionMasterTable.All)
            if (mission.MissionType == (int)list && mission.EventId == eventId) next[mission.Id] = mission.FirstContentsId;
    }

    public int Claim()
    {
        // These two are states and not sums, so they are overwritten from the bag. Decorations won
        // during this claim show up at the next one.
        counts[MissionCategory.Cumulative][MissionAchieveType.GetDecoType] = bag.Copies.Count;
        counts[MissionCategory.Cumulative][MissionAchieveType.DecoDeck] = bag.Deck;
        var claimed = 0;
        foreach (var mission in db.MissionMasterTable.All)
        {
            var (list, kind) = ((MissionCategory)mission.MissionType, (MissionAchieveType)mission.AchieveType);
            if (list == MissionCategory.Event && mission.EventId != Event) continue;
            // Counts are not used up by a step: a count of 12 against steps of 5, 10 and 15 pays
            // two at once. The chain ends when the next id has no row.
            while (db.MissionContentsMasterTable.FindById(next[mission.Id]) is { } step && Counted(list, kind) >= step.ClearScore)
            {
                next[mission.Id] = step.NextContentsId;
                bag.Give(step.RewardItemId, step.RewardValue);
                claimed++;
                // A claimed daily mission counts towards those that ask for finished daily
                // missions. These do not count themselves, or they would feed their own progress.
                if (list == MissionCategory.Daily && kind != MissionAchieveType.Daily) Count(MissionAchieveType.Daily);
            }
        }
        return claimed;
    }
}

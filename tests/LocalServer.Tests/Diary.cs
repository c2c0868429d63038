/*
 * Keeps a separate account of mission progress, to be set beside what the server says. Did and
 * Owns feed the counts, ScoreOf reads them, and Collect turns scores into steps, remembering per
 * mission which step is next. StartDay, StartWeek and StartEvent wipe one list each. When a week
 * begins, StartDay must run before StartWeek, or the daily missions finished yesterday are carried
 * into the new week.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Tests;

/// <summary>What a player did, written down by themselves: today, this week, at this event, and ever.</summary>
sealed class Diary(MemoryDatabase masters)
{
    readonly Dictionary<(MissionCategory List, MissionAchieveType Kind), decimal> counts = [];
    readonly Dictionary<MissionCategory, int> finishedBefore = [];
    readonly Dictionary<int, int> nextSteps = [];

    public int Event { get; private set; }

    public void StartDay()
    {
        // Read before Start clears the daily counts it is computed from. With 3 finished earlier
        // in the week and 2 today, the week goes on with 5.
        var finished = FinishedToday;
        finishedBefore[MissionCategory.Weekly] = finishedBefore.GetValueOrDefault(MissionCategory.Weekly) + finished;
        Start(MissionCategory.Daily);
    }

    public void StartWeek() => Start(MissionCategory.Weekly);

    public void StartEvent(int eventId)
    {
        Start(MissionCategory.Event);
        Event = eventId;
    }

    public void Did(MissionAchieveType kind, decimal times = 1, bool atEvent = true)
    {
        foreach (var list in Enum.GetValues<MissionCategory>())
            if (list != MissionCategory.Event || atEvent) counts[(list, kind)] = counts.GetValueOrDefault((list, kind)) + times;
    }

    /// <summary>
    /// Sets the amount instead of adding to it, and only for the cumulative list.
    /// </summary>
    public void Owns(MissionAchieveType kind, decimal amount) => counts[(MissionCategory.Cumulative, kind)] = amount;

    public decimal ScoreOf(MissionMaster mission)
    {
        var (list, kind) = ((MissionCategory)mission.MissionType, (MissionAchieveType)mission.AchieveType);
        return kind == MissionAchieveType.Daily ? finishedBefore.GetValueOrDefault(list) + FinishedToday : counts.GetValueOrDefault((list, kind));
    }

    /// <summary>The steps that can be collected now; they count as collected from then on.</summary>
    public IEnumerable<MissionContentsMaster> Collect(MissionMaster mission)
    {
        // Runs only as far as the caller enumerates. The next step is stored before the yield, so
        // a step handed out stays collected even if the caller stops there.
        while (masters.MissionContentsMasterTable.FindById(nextSteps.GetValueOrDefault(mission.Id, mission.FirstContentsId)) is { } step
            && ScoreOf(mission) >= step.ClearScore)
        {
            nextSteps[mission.Id] = step.NextContentsId;
            yield return step;
        }
    }

    /// <summary>
    /// Counts daily missions whose score reaches their highest step. Those of kind Daily are left
    /// out because their own score is this number, and asking for it would recurse without end.
    /// </summary>
    int FinishedToday => masters.MissionMasterTable.All.Count(mission =>
        mission.MissionType == (int)MissionCategory.Daily && mission.AchieveType != (int)MissionAchieveType.Daily
        && ScoreOf(mission) >= masters.MissionContentsMasterTable.All.Where(step => step.MissionId == mission.Id).Max(step => step.ClearScore));

    void Start(MissionCategory list)
    {
        finishedBefore.Remove(list);
        foreach (var key in counts.Keys.Where(key => key.List == list).ToList()) counts.Remove(key);
        // Without a stored step a mission begins again at its FirstContentsId.
        foreach (var mission in masters.MissionMasterTable.All.Where(mission => mission.MissionType == (int)list)) nextSteps.Remove(mission.Id);
    }
}

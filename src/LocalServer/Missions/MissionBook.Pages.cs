using Hidamari.LocalServer.Events;
using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Missions;

/// <summary>
/// Missions that start anew have a page for each day, week or run. What was reached on one and not collected goes to the present box when that
/// is over.
/// </summary>
sealed partial class MissionBook
{
    public void TurnPages()
    {
        var pages = call.Masters.MissionMasterTable.All.Select(PageOf).ToHashSet();
        var left = new List<RewardItem>();
        foreach (var page in call.Player.Missions.ToList())
        {
            if (call.Masters.MissionMasterTable.FindById(page.MissionId) is not { } mission || Runs.BeginningIn(page.Id) is not { } day) continue;
            if (!pages.Contains(page.Id) || JapanTime.Read(mission.EndAt) <= call.Now) left.AddRange(Close(mission, page, day));
        }
        new Inventory(call.Player, call.Masters, call.Now).SendUncollected(left);
        call.Player.Missions.Turn(page => !pages.Contains(page.Id));
    }

    /// <returns>What the player has not collected. Event points are of no use as a present: they still raise the pass of their run.</returns>
    IEnumerable<RewardItem> Close(MissionMaster mission, UserMission page, long day)
    {
        while (ReachedStep(mission, page) is { } step)
        {
            call.Player.Missions.Put(page = page with { ReceivedContentsId = step.Id });
            if (call.Masters.EventPointMasterTable.FindByItemId(step.RewardItemId) is { } points)
                new MissionPass(call, points.EventId, BeginningOf(mission, day)).Add(step.RewardValue);
            else yield return new() { ItemId = step.RewardItemId, Count = step.RewardValue };
        }
    }

    /// <summary>When the run of an event began that began on this day. All begin at the same hour.</summary>
    static long BeginningOf(MissionMaster mission, long day)
    {
        var latest = Runs.BeginningOf(mission.StartAt);
        return latest + (day - JapanTime.Date(latest)) * 24 * 3600;
    }
}

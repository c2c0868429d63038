using Hidamari.LocalServer.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Missions;

/// <summary>What missions give. Those of an event are listed and received for themselves.</summary>
sealed partial class MissionBook
{
    /// <summary>Missions whose reward waits.</summary>
    public IEnumerable<MissionMaster> Ready => Open.Where(mission => ReachedStep(mission, Page(mission)) is not null);

    public MissionInfo[] List(int eventId = 0)
    {
        BringUpToDate();
        // An event that has ended can still be looked at.
        var listed = eventId == 0 ? Open.Where(mission => !IsOutOfReach(mission)) : call.Masters.MissionMasterTable.All;
        return
        [
            .. listed.Where(mission => mission.EventId == eventId).Select(Page)
                .Select(page => new MissionInfo { MissionId = page.MissionId, Score = page.Score, ReceivedContentsId = page.ReceivedContentsId }),
        ];
    }

    /// <summary>A new day can't ask for better facilities once all are at their best. Who raised the last one today still finds it done.</summary>
    bool IsOutOfReach(MissionMaster mission) =>
        mission is { AchieveType: (int)MissionAchieveType.Facility, MissionType: (int)MissionCategory.Daily } && Score(mission) == 0 && call.Player.Facilities.Count > 0
        && call.Player.Facilities.All(owned => owned.Level >= call.Masters.FacilityMasterTable.FindById(owned.FacilityId)?.LevelLimit);

    /// <summary>Hands out every step that has been reached. Missions that started anew since the player saw them are left out.</summary>
    public (RewardItem[] Rewards, RewardItem[]? InPresentBox) Receive(int[] missionIds, int eventId = 0)
    {
        var inventory = new Inventory(call.Player, call.Masters, call.Now);
        var (rewards, boxed) = (new List<RewardItem>(), new List<RewardItem>());
        foreach (var mission in Ready.Where(mission => mission.EventId == eventId && missionIds.Contains(mission.Id)).ToList())
            while (ReachedStep(mission, Page(mission)) is { } step)
            {
                call.Player.Missions.Put(Page(mission) with { ReceivedContentsId = step.Id });
                rewards.Add(new RewardItem { ItemId = step.RewardItemId, Count = step.RewardValue });
                if (inventory.Give(step.RewardItemId, step.RewardValue).InPresentBox is > 0 and var left)
                    boxed.Add(new RewardItem { ItemId = step.RewardItemId, Count = (int)left });
            }
        if (rewards.Count == 0) throw new Refusal(StatusCode.MISSION_NOT_ACHIEVED);
        return ([.. rewards], boxed.Count > 0 ? [.. boxed] : null);
    }

    MissionContentsMaster? ReachedStep(MissionMaster mission, UserMission page)
    {
        var steps = call.Masters.MissionContentsMasterTable;
        var received = page.ReceivedContentsId;
        // A step that newer content no longer has was the last one.
        var next = steps.FindById(received == 0 ? mission.FirstContentsId : steps.FindById(received)?.NextContentsId ?? 0);
        return next is not null && Score(page) >= next.ClearScore ? next : null;
    }
}

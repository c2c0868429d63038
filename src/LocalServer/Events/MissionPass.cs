using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Events;

/// <summary>The pass of one run of an event: event points open its levels, and each has two rewards. Both are for everybody.</summary>
/// <param name="start">When the run began.</param>
sealed class MissionPass(Call call, int eventId, long start)
{
    IEnumerable<EventMissionPassLevelMaster> Levels => call.Masters.EventMissionPassLevelMasterTable.FindByEventId(eventId);

    UserEventMissionPassLevel Held => call.Player.MissionPassLevels.Find(Id) ?? new() { Id = Id, UserId = call.Player.Id, EventId = eventId };

    string Id => PastRuns.IdOfPass(eventId, start);

    public void Add(int count)
    {
        var points = call.Masters.EventPointMasterTable.FindByEventId(eventId)!;
        var id = PastRuns.IdOf(points, start);
        var held = call.Player.EventPoints.Find(id) ?? new() { Id = id, UserId = call.Player.Id, EventPointId = points.Id };
        call.Player.EventPoints.Put(held with { Value = Math.Min(held.Value + count, points.PossessionLimit) });
    }

    /// <summary>Tells the record only with a new level: clients celebrate one whenever they see it.</summary>
    public void Rise()
    {
        if (call.Masters.EventPointMasterTable.FindByEventId(eventId) is not { } points) return;
        var held = call.Player.EventPoints.Find(PastRuns.IdOf(points, start))?.Value ?? 0;
        var reached = Levels.Where(level => level.NextUpgradePoint <= held).Select(level => level.Level).DefaultIfEmpty().Max();
        if (reached > Held.Level) call.Player.MissionPassLevels.Put(Held with { Level = reached });
    }

    /// <summary>Hands out all that waits on both tracks.</summary>
    public EventMissionPassRewardReceiveResponse Receive()
    {
        var due = Take();
        var inventory = new Inventory(call.Player, call.Masters, call.Now);
        var boxed = Contents(due).Select(gift => gift with { Count = (int)inventory.Give(gift.ItemId, gift.Count).InPresentBox })
            .Where(left => left.Count > 0).ToArray();
        return new() { Rewards = [.. due.Select(reward => new EventMissionPassRewardId { RewardId = reward })], PresentRewards = boxed.Length > 0 ? boxed : null };
    }

    /// <summary>The run is over: what the player has not collected goes to the present box.</summary>
    public void SendRest()
    {
        Rise();
        if (Held.ReceicedNormalLevel >= Held.Level && Held.ReceicedPremiumLevel >= Held.Level) return;
        new Inventory(call.Player, call.Masters, call.Now).SendUncollected(Contents(Take()));
    }

    /// <summary>Notes all that waits as received.</summary>
    List<int> Take()
    {
        var held = Held;
        call.Player.MissionPassLevels.Put(held with { ReceicedNormalLevel = held.Level, ReceicedPremiumLevel = held.Level });
        return
        [
            .. Levels.Where(level => level.Level <= held.Level).OrderBy(level => level.Level).SelectMany(level => new[]
            {
                (Reward: level.NormalRewardId, IsNew: level.Level > held.ReceicedNormalLevel),
                (Reward: level.PremiumRewardId, IsNew: level.Level > held.ReceicedPremiumLevel),
            }).Where(reward => reward.IsNew).Select(reward => reward.Reward),
        ];
    }

    IEnumerable<RewardItem> Contents(IEnumerable<int> rewards) => rewards.SelectMany(reward => call.Masters.EventMissionPassRewardMasterTable.FindByRewardId(reward))
        .Select(row => new RewardItem { ItemId = row.ItemId, Count = row.ItemCount });
}

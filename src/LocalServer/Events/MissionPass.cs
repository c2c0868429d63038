using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Events;

/// <summary>The pass of an event: event points open its levels, and each has two rewards. Both are for everybody.</summary>
sealed class MissionPass(Call call, int eventId)
{
    IEnumerable<EventMissionPassLevelMaster> Levels => call.Masters.EventMissionPassLevelMasterTable.FindByEventId(eventId);

    UserEventMissionPassLevel Held => call.Player.MissionPassLevels.Find(Id) ?? new() { Id = Id, UserId = call.Player.Id, EventId = eventId };

    string Id => PastRuns.IdOfPass(eventId, call.Masters);

    /// <summary>Tells the record only with a new level: clients celebrate one whenever they see it.</summary>
    public void Rise()
    {
        var points = call.Player.EventPoints.FirstOrDefault(held => call.Masters.EventPointMasterTable.FindById(held.EventPointId)?.EventId == eventId)?.Value ?? 0;
        var reached = Levels.Where(level => level.NextUpgradePoint <= points).Select(level => level.Level).DefaultIfEmpty().Max();
        if (reached > Held.Level) call.Player.MissionPassLevels.Put(Held with { Level = reached });
    }

    /// <summary>Hands out all that waits on both tracks.</summary>
    public EventMissionPassRewardReceiveResponse Receive()
    {
        var held = Held;
        var due = Levels.Where(level => level.Level <= held.Level).OrderBy(level => level.Level).SelectMany(level => new[]
        {
            (level.Level, Reward: level.NormalRewardId, IsNew: level.Level > held.ReceicedNormalLevel),
            (level.Level, Reward: level.PremiumRewardId, IsNew: level.Level > held.ReceicedPremiumLevel),
        }).Where(reward => reward.IsNew).Select(reward => reward.Reward).ToList();
        call.Player.MissionPassLevels.Put(held with { ReceicedNormalLevel = held.Level, ReceicedPremiumLevel = held.Level });

        var inventory = new Inventory(call.Player, call.Masters, call.Now);
        var boxed = due.SelectMany(reward => call.Masters.EventMissionPassRewardMasterTable.FindByRewardId(reward))
            .Select(row => new RewardItem { ItemId = row.ItemId, Count = (int)inventory.Give(row.ItemId, row.ItemCount).InPresentBox })
            .Where(left => left.Count > 0).ToArray();
        return new() { Rewards = [.. due.Select(reward => new EventMissionPassRewardId { RewardId = reward })], PresentRewards = boxed.Length > 0 ? boxed : null };
    }
}

using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Events;

/// <summary>Who has collected the most good signs at an event.</summary>
sealed class EventRanking(Call call)
{
    public int Points(EventRun run) => call.Player.EventScores.Find(run.Id)?.Points ?? 0;

    public Standings Standings(EventRun run) => new(new(call.Player.User.Only!.Name ?? "", Points(run)), new Rivals(call, run.Id).InEvent(run));

    /// <summary>What a sign is worth is decided when it is tapped.</summary>
    public void Add(EventRun run, int signs)
    {
        var bonus = EventBonuses.Of(call.Player, call.Masters, run.EventId).Sum(decoration => decoration.EffectValue);
        // Without the mark of a reward: one that came while the clock ran ahead was for fewer points, and the true end still brings its own.
        call.Player.EventScores.Put(new(run, Points(run) + signs * (call.Rules.EventSignPoint + bonus)));
    }

    /// <summary>Whoever took part finds the reward in the present box, however late they come.</summary>
    public void SendRewards()
    {
        foreach (var score in call.Player.EventScores.Where(score => !score.IsRewarded && score.Run.StateAt(call.Now) >= RankingState.RewardsDistributed).ToList())
        {
            call.Player.EventScores.Put(score with { IsRewarded = true });
            var rank = Standings(score.Run).Rank;
            if (call.Masters.EventRankingMasterTable.FindByEventId(score.Run.EventId).Where(row => rank <= row.RankBorder).MinBy(row => row.RankBorder) is not { } won) continue;
            foreach (var gift in call.Masters.EventRankingRewardMasterTable.FindByRewardId(won.RewardId))
                new Inventory(call.Player, call.Masters, call.Now).SendPresent(gift.ItemId, gift.ItemCount, won.PresentTextId);
        }
    }
}

/*
 * Builds the rewards of one event while it is constructed, so there is nothing to await, gives
 * each the models of its items, and words its title from the ranks it covers.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Rankings.Rewards;

public sealed class EventRankingRewardListModel(
    EventRankingRewardListScene.Input input, ISceneController sceneController, IDialogManager dialogManager, EventRankingFactory eventRankingFactory)
{
    /// <summary>From the first rank down.</summary>
    public IReadOnlyList<EventRankingRewardModel> RewardModels { get; } =
        [.. eventRankingFactory.GetRewards(input.EventId).Select(reward => new EventRankingRewardModel(reward, [.. reward.RewardItems.Select(item => new CompositeItemModel(item, dialogManager))]))];

    public void OnBackButton() => sceneController.BackOr(new EventRankingTopScene.Input { EventId = input.EventId });
}

public sealed record EventRankingRewardModel(EventRankingReward Reward, IReadOnlyList<CompositeItemModel> CompositeItemModels)
{
    /// <summary>
    /// Looks at the last rank covered: a reward for rank 1 alone is first, one for ranks 1 to 3 is
    /// not.
    /// </summary>
    public bool IsFirst => Reward.RankBorderMax == 1;

    /// <summary>
    /// Ranks 4 to 4 give the single form with one number, 4 to 10 the range form with both.
    /// </summary>
    public string Title => Reward.RankBorderMin == Reward.RankBorderMax
        ? SceneText.EventRankingReward.RewardTitleSingleFormat.ToText(Reward.RankBorderMin)
        : SceneText.EventRankingReward.RewardTitleRangeFormat.ToText(Reward.RankBorderMin, Reward.RankBorderMax);
}

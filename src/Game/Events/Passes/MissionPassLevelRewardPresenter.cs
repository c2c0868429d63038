/*
 * Pairs a level of the pass with the presenters of its normal and premium rewards, which ask for
 * their pictures as soon as they are created.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain;
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Passes;

/// <summary>A level of the pass with the pictures of its rewards. They are only asked for; await the asset manager.</summary>
public sealed class MissionPassLevelRewardPresenter(EventMissionPassLevelReward levelReward, IDialogManager dialogManager, IAssetManager assetManager)
{
    public EventMissionPassLevelReward LevelReward => levelReward;
    public MissionPassRewardPresenter NormalReward { get; } = new(levelReward.NormalReward, dialogManager, assetManager);
    public MissionPassRewardPresenter PremiumReward { get; } = new(levelReward.PremiumReward, dialogManager, assetManager);
}

public sealed class MissionPassRewardPresenter(EventMissionPassReward reward, IDialogManager dialogManager, IAssetManager assetManager)
{
    public EventMissionPassReward Reward => reward;
    /// <summary>
    /// Built once on creation, with every icon prepared in the same step. The pictures may still be
    /// on their way when the list is first read.
    /// </summary>
    public IReadOnlyList<CompositeItemPresenter> Items { get; } = [.. reward.Rewards.CreateEach(item =>
    {
        var icon = new CompositeItemPresenter(new(item, dialogManager), assetManager);
        icon.Prepare();
        return icon;
    })];
}

/*
 * Makes the rows of the reward list in steps that build on each other: icon presenters, their
 * loading, and then the row views.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Rankings.Rewards;

public sealed class EventRankingRewardListView : Component, ISceneView
{
    public required ScrollBox Rewards { get; init; }

    IAssetManager assetManager = null!;

    public EventRankingRewardListModel Model { get; private set; } = null!;

    void Constructor(EventRankingRewardListModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        // The arrays matter: a lazy query would make new presenters when walked a second time, and
        // the rows would receive icons that were never prepared.
        var rows = Model.RewardModels.Select(reward => (Reward: reward, Icons: reward.CompositeItemModels.Select(item => new CompositeItemPresenter(item, assetManager)).ToArray())).ToArray();
        foreach (var icon in rows.SelectMany(row => row.Icons)) icon.Prepare();
        await assetManager.WaitAsync();
        foreach (var (reward, icons) in rows) Rewards.Add(new EventRankingRewardView(reward, icons));
    }
}

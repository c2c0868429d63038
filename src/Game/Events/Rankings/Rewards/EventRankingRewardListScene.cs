/*
 * Wires the reward screen of an event: the scope registers the input and the shown event, and the
 * scene hands the back key to the model.
 */
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Rewards;

public sealed partial class EventRankingRewardListScene : SceneBase<EventRankingRewardListView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}

public sealed class EventRankingRewardListLifetimeScope : LifetimeScopeBase<EventRankingRewardListModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Without a fitting input, event 0 is used.
        var input = Input as EventRankingRewardListScene.Input ?? new();
        builder.RegisterInstance(input).ExternallyOwned();
        builder.RegisterInstance(new ShownEvent(input.EventId));
    }
}

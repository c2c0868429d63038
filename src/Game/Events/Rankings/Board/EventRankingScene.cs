/*
 * Wires the ranking screen of one event: the scope registers the input, the shown event and the
 * repository for the model, and the scene hands the back key to that model.
 */
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Board;

public sealed partial class EventRankingScene : SceneBase<EventRankingView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}

public sealed class EventRankingLifetimeScope : LifetimeScopeBase<EventRankingModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Without a fitting input the defaults apply: event 0, not history.
        var input = Input as EventRankingScene.Input ?? new();
        builder.RegisterInstance(input).ExternallyOwned();
        builder.RegisterInstance(new ShownEvent(input.EventId));
        builder.RegisterType<EventRankingRepository>().As<IEventRankingRepository>().InstancePerLifetimeScope();
    }
}

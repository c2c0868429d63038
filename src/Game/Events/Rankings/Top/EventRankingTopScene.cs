/*
 * Passes the back key of an event's ranking screen to its model and registers what the screen
 * resolves: its input, the repository, and the event's id as the ShownEvent that street and cats
 * read.
 */
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Top;

public sealed partial class EventRankingTopScene : SceneBase<EventRankingTopView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}

public sealed class EventRankingTopLifetimeScope : LifetimeScopeBase<EventRankingTopModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Without an input of this type a new one serves, with event id 0.
        var input = Input as EventRankingTopScene.Input ?? new();
        builder.RegisterInstance(input).ExternallyOwned();
        builder.RegisterInstance(new ShownEvent(input.EventId));
        builder.RegisterType<EventRankingTopRepository>().As<IEventRankingTopRepository>().InstancePerLifetimeScope();
    }
}

/*
 * Ties the decoration list to its scene: the back key goes to the model, and the lifetime scope
 * registers the input, the shown event and the repositories for it.
 */
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Decorations;

public sealed partial class EventDecorationListScene : SceneBase<EventDecorationListView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}

public sealed class EventDecorationListLifetimeScope : LifetimeScopeBase<EventDecorationListModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Without a fitting input, event 0 is taken and no info is known, so the model asks for
        // it.
        var input = Input as EventDecorationListScene.Input ?? new();
        builder.RegisterInstance(input).ExternallyOwned();
        builder.RegisterInstance(new ShownEvent(input.EventId));
        builder.RegisterType<EventDecorationListRepository>().As<IEventDecorationListRepository>().InstancePerLifetimeScope();
        builder.RegisterType<EventRankingTopRepository>().As<IEventRankingTopRepository>().InstancePerLifetimeScope();
    }
}

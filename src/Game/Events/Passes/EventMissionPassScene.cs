/*
 * Connects the mission pass to its scene: the back key goes the same way as the model's back
 * button, and the scope supplies the event's id, the repository and the handler that leads to a
 * mission's place.
 */
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Passes;

public sealed partial class EventMissionPassScene : SceneBase<EventMissionPassView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}

public sealed class EventMissionPassLifetimeScope : LifetimeScopeBase<EventMissionPassModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // The model, the view and the transition handler all read this one id; it is 0 when no
        // fitting input was given.
        builder.RegisterExisting(new ShownEvent((Input as EventMissionPassScene.Input ?? new()).EventId));
        builder.RegisterType<EventMissionPassRepository>().As<IEventMissionPassRepository>().InstancePerLifetimeScope();
        builder.RegisterType<MissionPassTransitionHandler>().InstancePerLifetimeScope();
    }
}

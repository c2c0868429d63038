/*
 * Ties the event page to the changes of scene: the view's badges are set on arrival from either
 * side, the back key goes to the model, and the scope supplies the event's id and the repository.
 */
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Main;

public sealed partial class EventMainScene : SceneBase<EventMainView>
{
    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        View.Run();
    }

    public override async Task FromNextAsync()
    {
        await base.FromNextAsync();
        View.Run();
        // Until the way back is over, the stall would be entered anew.
        await Wait.NextFrame(DestroyToken);
        View.Model.CatchUp();
    }

    protected override void OnBackKey() => View.Model.OnAndroidBackKey();
}

public sealed class EventMainLifetimeScope : LifetimeScopeBase<EventMainModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // With no input, or one of another type, a fresh Input stands in, so the id is 0 and no
        // cast fails.
        builder.RegisterExisting(new ShownEvent((Input as EventMainScene.Input ?? new()).EventId));
        builder.RegisterType<EventMainRepository>().As<IEventMainRepository>().InstancePerLifetimeScope();
    }
}

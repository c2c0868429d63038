/*
 * Prepares the notice view when the scene is entered from the one before it, and passes the
 * Android back key to the view's model. The scope registers the model, its services and the view
 * itself, which Constructor then receives.
 */
namespace Hidamari.Game.Menus.NoticeBoard;

/// <summary>News of the diner.</summary>
public sealed class NoticeScene : SceneBase
{
    NoticeView view = null!;

    void Constructor(NoticeView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class NoticeLifetimeScope : LifetimeScopeBase
{
    public required NoticeView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<NoticeModel>().InstancePerLifetimeScope();
        builder.RegisterType<NoticeRepository>().As<INoticeRepository>().InstancePerLifetimeScope();
        builder.RegisterType<NoticePictures>().InstancePerLifetimeScope();
        // The view already exists as an object of the scene, so this instance is registered
        // instead of letting the container create a second one.
        builder.RegisterExisting(View);
    }
}

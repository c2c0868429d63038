/*
 * Hands the back key to the model, which closes an open notice before leaving, and registers one
 * repository and one picture store for each scope, so the pictures are let go together with the
 * scene.
 */
namespace Hidamari.Game.Menus.News;

/// <summary>News of the diner.</summary>
public sealed class NoticeScene : SceneBase<NoticeView>
{
    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class NoticeLifetimeScope : LifetimeScopeBase<NoticeModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<NoticeRepository>().As<INoticeRepository>().InstancePerLifetimeScope();
        builder.RegisterType<NoticePictures>().InstancePerLifetimeScope();
    }
}

using Hidamari.Game.Account.Agreements;

namespace Hidamari.Game.Startup.Title;

public sealed class TitleScene : SceneBase
{
    TitleView view = null!;

    void Constructor(TitleView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await view.RunAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync() => view.OnClickAndroidBackKeyAsync();
}

public sealed class TitleLifetimeScope : LifetimeScopeBase
{
    public required TitleView View { get; init; }
    public required TitleAnimation Animation { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<TitleModel>().InstancePerLifetimeScope();
        builder.RegisterType<TitlePresenter>().InstancePerLifetimeScope();
        builder.RegisterType<TitleContent>().InstancePerLifetimeScope();
        builder.RegisterType<TitleRepository>().As<ITitleRepository>().InstancePerLifetimeScope();
        builder.RegisterType<UserAgreementModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(Animation).As<ITitleAnimation>();
        builder.RegisterExisting(View);
    }
}

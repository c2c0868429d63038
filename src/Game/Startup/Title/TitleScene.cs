/*
 * Ties the title to the scene system. TitleScene starts the view's run once the base class has
 * done its part, and TitleLifetimeScope registers what the title needs, one of each per scope.
 */
using Hidamari.Game.Account.Agreements;

namespace Hidamari.Game.Startup.Title;

public sealed class TitleScene : SceneBase<TitleView>
{
    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync() => View.OnClickAndroidBackKeyAsync();
}

public sealed class TitleLifetimeScope : LifetimeScopeBase<TitleModel>
{
    public required TitleAnimation Animation { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<TitlePresenter>().InstancePerLifetimeScope();
        builder.RegisterType<TitleContent>().InstancePerLifetimeScope();
        builder.RegisterType<TitleRepository>().As<ITitleRepository>().InstancePerLifetimeScope();
        builder.RegisterType<UserAgreementModel>().InstancePerLifetimeScope();
        // The layout has already put this object beside its animator, which it needs to play, so
        // the container must not make another.
        builder.RegisterExisting(Animation).As<ITitleAnimation>();
    }
}

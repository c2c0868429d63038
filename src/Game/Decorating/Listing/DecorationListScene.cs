namespace Hidamari.Game.Decorating.Listing;

/// <summary>The catalogue of all decorations.</summary>
public sealed class DecorationListScene : SceneBase
{
    DecorationListView view = null!;

    void Constructor(DecorationListView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.OnAndroidBackKey();
        return Task.CompletedTask;
    }
}

public sealed class DecorationListLifetimeScope : LifetimeScopeBase
{
    public required DecorationListView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<DecorationListModel>().InstancePerLifetimeScope();
        builder.RegisterType<DecorationListPresenter>().InstancePerLifetimeScope();
        builder.RegisterType<DecorationListRepository>().As<IDecorationListRepository>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}

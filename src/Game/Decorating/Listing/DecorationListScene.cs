namespace Hidamari.Game.Decorating.Listing;

/// <summary>The catalogue of all decorations.</summary>
public sealed class DecorationListScene : SceneBase<DecorationListView>
{
    protected override void OnBackKey() => View.OnAndroidBackKey();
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

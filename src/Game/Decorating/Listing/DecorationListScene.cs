/*
 * Ties the catalogue's view to the screen and registers its presenter and repository, while
 * SceneBase does the rest.
 */
namespace Hidamari.Game.Decorating.Listing;

/// <summary>The catalogue of all decorations.</summary>
public sealed class DecorationListScene : SceneBase<DecorationListView>
{
    /// <summary>
    /// Passed through the view to the model, which decides where to go back to.
    /// </summary>
    protected override void OnBackKey() => View.OnAndroidBackKey();
}

public sealed class DecorationListLifetimeScope : LifetimeScopeBase<DecorationListModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<DecorationListPresenter>().InstancePerLifetimeScope();
        // Registered by its interface, which is what the model's constructor asks for.
        builder.RegisterType<DecorationListRepository>().As<IDecorationListRepository>().InstancePerLifetimeScope();
    }
}

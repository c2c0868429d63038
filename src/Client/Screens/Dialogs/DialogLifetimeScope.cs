using Autofac;
using Hidamari.Client.Screens.Scopes;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>The services of one dialog. Its own parts may ask for the input by its type.</summary>
public abstract class DialogLifetimeScopeBase : LifetimeScopeBase
{
    protected override IEnumerable<SceneObject> InjectedObjects => [Object];
}

sealed class DialogLifetimeScope<TModel>(DialogViewBase view, Action<ContainerBuilder> configure) : DialogLifetimeScopeBase where TModel : DialogModelBase
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<TModel>().AsSelf().As<DialogModelBase>().InstancePerLifetimeScope();
        builder.RegisterInstance(view).As(view.GetType()).As<DialogViewBase>().ExternallyOwned();
        configure(builder);
    }
}

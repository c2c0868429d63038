using Autofac;
using Hidamari.Client.Screens.Navigation;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>The root of all scopes, for as long as the program runs.</summary>
public static class ProjectLifetimeScope
{
    static readonly Lazy<IContainer> container = new(() =>
    {
        var builder = new ContainerBuilder();
        builder.Register(_ => SceneManager.Instance).ExternallyOwned();
        return builder.Build();
    });

    public static ILifetimeScope Container => container.Value;
}

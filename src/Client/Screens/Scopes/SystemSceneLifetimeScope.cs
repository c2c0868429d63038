using Autofac;
using Hidamari.Client.Ui;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>The services that every screen shares. They are made anew whenever the game returns to its first scene.</summary>
public sealed class SystemSceneLifetimeScope : LifetimeScopeBase
{
    protected override Type? ParentScope => null;
    protected override int DialogOrder => CanvasOrder.SystemDialogs;

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterAssemblyModules<SystemModule>(GameParts.Assemblies);
        foreach (var root in Object.Scene!.Roots)
            foreach (var part in root.AllBelow<ISharedComponent>(includeInactive: true))
                builder.RegisterInstance(part).As(part.GetType()).AsImplementedInterfaces().ExternallyOwned();
    }
}

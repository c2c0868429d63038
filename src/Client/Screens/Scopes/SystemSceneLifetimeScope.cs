using Autofac;
using Hidamari.Client.Ui;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>The services that every screen shares. They are made anew whenever the game returns to its first scene.</summary>
public sealed class SystemSceneLifetimeScope : LifetimeScopeBase
{
    protected override Type? ParentScope => null;
    protected override int DialogOrder => CanvasOrder.SystemDialogs;

    /// <summary>
    /// Registers the services of all subsystems for nothing. The container compiles a call for each of their constructors and keeps it,
    /// which would otherwise stop the picture before the title. Any thread may do it.
    /// </summary>
    public static void Rehearse()
    {
        var builder = new ContainerBuilder();
        AddSubsystems(builder);
        using var nothing = builder.Build();
    }

    static void AddSubsystems(ContainerBuilder builder)
    {
        foreach (var module in GameParts.Find<SystemModule>()) builder.RegisterModule(module);
    }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        AddSubsystems(builder);
        foreach (var root in Object.Scene!.Roots)
            foreach (var part in root.AllBelow<ISharedComponent>(includeInactive: true))
                builder.RegisterInstance(part).As(part.GetType()).AsImplementedInterfaces().ExternallyOwned();
    }
}

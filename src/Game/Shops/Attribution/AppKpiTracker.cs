namespace Hidamari.Game.Shops.Attribution;

/// <summary>A service that learns where players come from and how far they get.</summary>
public interface IAttribution
{
    void Initialize();
    void SendEndTutorial();
}

/// <summary>This game runs on the player's own machine and tells nobody about him.</summary>
public sealed class NoAttribution : IAttribution
{
    public void Initialize() { }
    public void SendEndTutorial() { }
}

/// <summary>The moments of play that are reported.</summary>
public interface IAppKpiTracker
{
    void SendEndTutorial();
}

public sealed class AppKpiTracker(IAttribution attribution) : IAppKpiTracker, IStartUpService
{
    public void Initialize() => attribution.Initialize();
    public void SendEndTutorial() => attribution.SendEndTutorial();
}

sealed class AttributionServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<NoAttribution>().As<IAttribution>().SingleInstance();
        builder.RegisterType<AppKpiTracker>().As<IAppKpiTracker>().As<IStartUpService>().SingleInstance();
    }
}

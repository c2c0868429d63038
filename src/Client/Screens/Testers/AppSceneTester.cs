using Autofac;

namespace Hidamari.Client.Screens.Testers;

/// <summary>Gives a screen what it needs to be opened on its own, without boot and title. Found by the name of its scene.</summary>
public abstract class AppSceneTester
{
    public abstract string SceneName { get; }

    /// <summary>The screen's input, once the shared services are there and the player is signed in.</summary>
    public virtual Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(null);
}

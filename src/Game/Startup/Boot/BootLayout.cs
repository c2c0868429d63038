using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Game.Startup.Boot;

sealed class BootLayout : ISceneLayout
{
    public string Name => SceneName.Boot;
    public IEnumerable<string> Needs => [];
    public void Build(Scene scene) => scene.Add(new SceneObject("Boot") { new BootSceneLifetimeScope(), new BootScene() });
}

using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Startup.Boot;

sealed class BootLayout : ISceneLayout
{
    public string Name => SceneName.Boot;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        scene.Add(new SceneObject("Boot") { new BootSceneLifetimeScope(), new BootScene() });
        // Bad news of the start-up would lie on nothing. Above the blur, which would leave only a brown of it.
        scene.Add(new SceneObject("Ground", new RectTransform()) { new Canvas { Order = CanvasOrder.Animation }, LoaderLayout.Ground() });
    }
}

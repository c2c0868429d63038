/*
 * Fits the tower game into the shared mini-game frame: the scene pauses itself when focus is lost,
 * and the scope holds one TowerModel per lifetime, so whatever resolves it there shares one score
 * and clock.
 */
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.MiniGames.Tower;

public sealed class TowerScene : MiniGameScene
{
    protected override void OnFocusLost() => Pause();
}

public sealed class TowerLifetimeScope : MiniGameLifetimeScope
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<TowerModel>().InstancePerLifetimeScope();
    }
}

sealed class TowerSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.Tower;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new MiniGameScene.Input(3));
}

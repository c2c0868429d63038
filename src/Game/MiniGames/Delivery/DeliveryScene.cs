/*
 * Pauses the game when focus is lost, and registers one DeliveryModel per lifetime scope, so that
 * whatever resolves it within that scope shares the same run. The tester opens the scene with mini
 * game 2.
 */
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Delivery;

public sealed class DeliveryScene : MiniGameScene
{
    protected override void OnFocusLost() => Pause();
}

public sealed class DeliveryLifetimeScope : MiniGameLifetimeScope
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<DeliveryModel>().InstancePerLifetimeScope();
    }
}

sealed class DeliverySceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.CatRun;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new MiniGameScene.Input(2));
}

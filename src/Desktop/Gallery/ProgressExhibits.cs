using Autofac;
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.LoginBonuses;

namespace Hidamari.Desktop.Gallery;

/// <summary>The card on its fourth day, with its stamp just set.</summary>
sealed class LoginBonusExhibit : IExhibit
{
    public string Name => "login-bonus";
    public double Seconds => 3.4;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.LoginBonus);
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        await services.Resolve<ISceneController>().GoNextAsync(
            SceneHistoryBehaviour.Clear, new LoginBonusScene.Input([services.Resolve<LoginBonusFactory>().CreateLoginBonusData(1, day: 4)]));
    }
}

/// <summary>A first day: some things are done and wait to be collected.</summary>
sealed class MissionsExhibit : IExhibit
{
    public string Name => "missions";
    public double Seconds => 1.5;

    public async Task BuildAsync(GameHost host) => await RunningGame.OpenAsync(host.World, SceneName.Mission);
}

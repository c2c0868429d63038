using Hidamari.Client.Domain.LoginBonuses;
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
        await RunningGame.GoAsync(host.World, new LoginBonusScene.Input([RunningGame.Services(host.World).Resolve<LoginBonusFactory>().CreateLoginBonusData(1, day: 4)]));
    }
}

/// <summary>A first day: some things are done and wait to be collected.</summary>
sealed class MissionsExhibit() : ScreenExhibit("missions", SceneName.Mission);

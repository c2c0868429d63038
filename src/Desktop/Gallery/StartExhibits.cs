using System.Numerics;
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Input;
using Hidamari.Game.Startup.Boot;

namespace Hidamari.Desktop.Gallery;

/// <summary>The title after its splash, with the logo in place.</summary>
sealed class TitleExhibit : IExhibit
{
    public string Name => "title";
    public double Seconds => 14;
    public Task BuildAsync(GameHost host) => RunningGame.StartAsync(host.World);
}

sealed class DownloadExhibit : IExhibit
{
    public string Name => "downloading";
    public double Seconds => 2;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        await Wait.Seconds(11);
        IDownloadProgressReceiver bar = host.World.Scenes.Find<LoaderView>()!;
        bar.OnStart(DownloadMethod.DownloadCatalogItems, new(90, 53_000_000, 0, 0));
        bar.OnProgress(new(90, 53_000_000, 40, .64f));
    }
}

/// <summary>The restaurant's curtain on its way together, with the sign of a running call.</summary>
sealed class CurtainExhibit : IExhibit
{
    public string Name => "curtain";
    public double Seconds => .25;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        await Wait.Seconds(14);
        var view = host.World.Scenes.Find<LoaderView>()!;
        view.Indicators[0].SetActive(true);
        view.Bottom.PlayIn();
        await Wait.Seconds(.4);
        host.World.Scenes.Find<TransitionController>()!.PlayFadeOut(TransitionFadeType.MainCurtain).Forget();
    }
}

/// <summary>What a player reads when not even the shared parts of the game came up.</summary>
sealed class StartFailureExhibit : IExhibit
{
    public string Name => "start-failure";

    public async Task BuildAsync(GameHost host)
    {
        AppFacts.ShippedPath = OwnServer.Content + "/shipped";
        // As at the start of the program, in the language of this machine.
        GlobalSettings.Instance.OverrideSettings(new());
        await BuiltInContent.OpenAsync(host.World);
        StartUpFailureNotice.ShowAsync(host.World.Scenes.Active).Forget();
    }
}

/// <summary>What a player reads at the first title of a festival, while its content is made.</summary>
sealed class PreparationExhibit : IExhibit
{
    public string Name => "start-preparation";
    public double Seconds => 1;

    public async Task BuildAsync(GameHost host)
    {
        AppFacts.ShippedPath = OwnServer.Content + "/shipped";
        GlobalSettings.Instance.OverrideSettings(new());
        await BuiltInContent.OpenAsync(host.World);
        host.World.Scenes.Active.Add(PreparationNotice.Build());
    }
}

sealed class SplashExhibit : IExhibit
{
    public string Name => "splash";
    public double Seconds => 1;
    public Task BuildAsync(GameHost host) => RunningGame.StartAsync(host.World);
}

/// <summary>A finger that came down and drew a curve over the title.</summary>
sealed class TapExhibit : IExhibit
{
    public string Name => "taps";
    public double Seconds => .1;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        await Wait.Seconds(13);
        for (var i = 0; i <= 24; i++)
        {
            var at = new Vector2(60 + i * 17, 420 + 90 * MathF.Sin(i / 5f));
            host.Input.Add(new InputEvent.Pointer(0, i == 0 ? PointerAction.Down : PointerAction.Move, at));
            await Wait.NextFrame();
        }
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, new(468, 340)));
        await Wait.NextFrame();
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, new(270, 640)));
    }
}

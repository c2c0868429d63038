using System.Globalization;
using Autofac;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Assets;
using Hidamari.Game.Domain.Decorations;
using Hidamari.Game.Presentation.Effects;
using Hidamari.Game.Presentation.Sounds;
using Hidamari.Game.Restaurant.Decorating.Reveal;
using Hidamari.Game.Startup.Backstage;
using Hidamari.Game.Ui;

namespace Hidamari.Desktop.Gallery;

/// <summary>The card of a decoration just obtained, over the blurred title.</summary>
abstract class RevealExhibit(string name, DropDecoration drop, double seconds, bool isJapanese = true) : IExhibit
{
    public string Name => "reveal-" + name;
    public double Seconds => seconds;

    public Task BuildAsync(GameHost host)
    {
        CultureInfo.CurrentUICulture = new(isJapanese ? "ja" : "en");
        return ShowAsync(host);
    }

    async Task ShowAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        var assets = services.Resolve<AppAssetManager>();
        host.World.Scenes.Find<BlurEffector>()!.Intensity = 1;
        var card = RevealCardLayout.Build();
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Animation },
            new SceneObject("dark", Place.Fill()) { new Image(Color.Hex("#3d2433b8")) },
            card,
        }.Place(null);
        var model = new GachaPerformanceAnimatorModel(drop, services.Resolve<IDecorationRepository>());
        model.Initialize();
        var presenter = new GachaPerformanceAnimatorPresenter(model, assets);
        presenter.Initialize();
        await assets.WaitAsync();
        var view = card.Get<GachaPerformanceAnimatorView>()!;
        view.Initialize(presenter, services.Resolve<ISoundPlayer>());
        view.PlayAndWaitStartAnimationAsync(default).Forget();
    }
}

sealed class NewRevealExhibit() : RevealExhibit("new", new(102001083, false, 0, 0), 2.5);
sealed class EnglishRevealExhibit() : RevealExhibit("new-en", new(102001042, false, 0, 0), 2.5, isJapanese: false);
sealed class CountUpRevealExhibit() : RevealExhibit("count", new(102001062, false, 1, 2), 2.9);
sealed class MostRevealExhibit() : RevealExhibit("most", new(102001023, false, 3, 4), 2.9);
sealed class TicketRevealExhibit() : RevealExhibit("ticket", new(102001063, true, 4, 4), 2.5);

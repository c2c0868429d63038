using Hidamari.Client.Core.Settings;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Ui;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Startup;
namespace Hidamari.Game.Startup.Backstage;

/// <summary>What all screens share. The root rests during the start-up; what must be seen or run then has a root of its own.</summary>
sealed class SystemLayout : ISceneLayout
{
    public string Name => SceneName.System;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        scene.Add(new SceneObject("System")
        {
            new SystemSceneLifetimeScope(),
            new SystemScene(),
            new TimeCycleObserver(),
        });
        scene.Add(FooterLayout.Build());
        scene.Add(HeaderLayout.Build());
        scene.Add(new SceneObject("Blur") { new BlurEffector(), new DialogEffector() });
        scene.Add(TransitionLayout.Build());
        scene.Add(LoaderLayout.Build());
        scene.Add(CustomTimeWindow.Build());
        scene.Add(new SceneObject("Taps", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.TapEffect, TakesTouches = false }, new SceneObject("Effect", Place.BottomLeft(0, 0, 0, 0)) { new TapEffect() },
        });
    }
}

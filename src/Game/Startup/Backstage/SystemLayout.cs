using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Presentation.Effects;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.Startup.Loading;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Ui;
using Hidamari.Game.Ui.Clocks;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Game.Ui.Footer;
using Hidamari.Game.Ui.Header;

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

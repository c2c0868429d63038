using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Containers;
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Hud.Header;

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
            // Until the player is known, no clock runs that could be late after a sleep.
            new SystemScene { Option = new() { EnableTimeCycleObserve = false } },
            new TimeCycleObserver(),
        });
        scene.Add(FooterLayout.Build());
        scene.Add(HeaderLayout.Build());
        scene.Add(new SceneObject("Blur") { new BlurEffector(), new DialogEffector() });
        scene.Add(TransitionLayout.Build());
        scene.Add(LoaderLayout.Build());
        scene.Add(CustomTimeWindow.Build());
        scene.Add(DebugSheet.Build());
        scene.Add(new SceneObject("Taps", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.TapEffect, TakesTouches = false }, new SceneObject("Effect", Place.BottomLeft(0, 0, 0, 0)) { new TapEffect() },
        });
    }
}

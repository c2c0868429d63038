using Hidamari.Client.Core.Services;
using Hidamari.Client.Screens.Testers;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Containers;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>Those that a player can come to and leave again, however far he is.</summary>
static class Screens
{
    public static string[] All { get; } =
    [
        .. SceneLayouts.Find<ISceneLayout>(typeof(Game.Startup.GameStart).Assembly).Select(layout => layout.Name).Order(StringComparer.Ordinal).Where(screen =>
            screen is not (SceneName.Boot or SceneName.System or SceneName.Title or SceneName.MainFieldScene or SceneName.DecoEdit or SceneName.LoginBonus or "GridTest") && !screen.Contains("Sample")),
    ];

    /// <summary>Leads there from the restaurant by the menu, as players go, with what its developers try it out with.</summary>
    public static void Open(World world, string screen)
    {
        var services = RunningGame.Services(world);
        var tester = GameParts.Find<AppSceneTester>().FirstOrDefault(tester => tester.SceneName == screen);
        var input = tester == null ? null : world.RunUntil(tester.PrepareSceneData(services));
        var scenes = services.Resolve<ISceneController>();
        // The restaurant ends: no player has it hidden below another screen.
        world.RunUntil(scenes.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.Menu));
        if (screen != SceneName.Menu) scenes.GoNext(SceneHistoryBehaviour.Keep, screen, input);
    }
}

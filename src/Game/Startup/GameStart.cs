using Hidamari.Client.Assets;
using Hidamari.Client.Core.Exceptions;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Testers;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Game.Brushing;
using Hidamari.Game.Decorating;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Startup.Content;
namespace Hidamari.Game.Startup;

/// <summary>How a program starts the game in its frame loop.</summary>
public static class GameStart
{
    /// <summary>Opens the first scene; everything else follows from it. Run the frame loop afterwards.</summary>
    /// <param name="firstScene">Any other than the usual one opens alone, with a signed-in player, for people who work on it.</param>
    public static async Task RunAsync(World world, string firstScene = SceneName.Boot)
    {
        await PrepareAsync(world);
        await OpenAsync(world, firstScene);
    }

    /// <summary>What must be there before any scene. Scenes that are registered afterwards take the place of the game's own.</summary>
    public static async Task PrepareAsync(World world)
    {
        SceneManager.Init();
        ExceptionHandler.LogOff();
        LocalSaveDataSettings.Reset();
        SceneLayouts.Register(world, typeof(GameStart).Assembly);
        await BuiltInContent.OpenAsync(world);
    }

    public static Task OpenAsync(World world, string firstScene) =>
        firstScene == SceneName.Boot ? world.Scenes.LoadAsync(firstScene, alone: true) : LoneStart.RunAsync(firstScene);
}

using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Startup;

/// <summary>How a program starts the game in its frame loop.</summary>
public static class GameStart
{
    /// <summary>
    /// Makes the game's services known to the container ahead. It begins here and not where they are built: a program that is compiled
    /// ahead loads this assembly only when it is called, and the services of one that isn't loaded would be missing for good.
    /// </summary>
    public static void Rehearse() => SystemSceneLifetimeScope.Rehearse();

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

using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Engine.Containers;
using Hidamari.Game.Startup.Boot;

namespace Hidamari.Game.Startup;

/// <summary>How a program starts the game in its frame loop.</summary>
public static class GameStart
{
    /// <summary>Opens the first scene; everything else follows from it. Run the frame loop afterwards.</summary>
    /// <param name="firstScene">Any other than the usual one opens alone, with a signed-in player, for people who work on it.</param>
    /// <param name="renewContent">Brings the server's content up to date, on a worker, before each title: a window may stay open for many festivals.</param>
    public static async Task RunAsync(World world, string firstScene = SceneName.Boot, Action? renewContent = null)
    {
        await PrepareAsync(world, renewContent);
        await OpenAsync(world, firstScene);
    }

    /// <summary>What must be there before any scene. Scenes that are registered afterwards take the place of the game's own.</summary>
    /// <inheritdoc cref="RunAsync" path="/param"/>
    public static async Task PrepareAsync(World world, Action? renewContent = null)
    {
        SceneManager.Init();
        ExceptionHandler.LogOff();
        LocalSaveDataSettings.Reset();
        SceneLayouts.Register(world, typeof(GameStart).Assembly);
        world.Scenes.Register(SceneName.Boot, new BootLayout { RenewContent = renewContent }.Build);
        await BuiltInContent.OpenAsync(world);
    }

    public static Task OpenAsync(World world, string firstScene) =>
        firstScene == SceneName.Boot ? world.Scenes.LoadAsync(firstScene, alone: true) : LoneStart.RunAsync(firstScene);
}

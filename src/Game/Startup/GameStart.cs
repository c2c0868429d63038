using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Game.Assets;
using Hidamari.Game.Core.Exceptions;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Game.Startup;

/// <summary>How a program starts the game in its frame loop.</summary>
public static class GameStart
{
    /// <summary>Opens the first scene; everything else follows from it. Run the frame loop afterwards.</summary>
    public static async Task RunAsync(World world, string firstScene = SceneName.Boot)
    {
        SceneManager.Init();
        ExceptionHandler.LogOff();
        LocalSaveDataSettings.Reset();
        SceneLayouts.Register(world, typeof(GameStart).Assembly);
        await BuiltInContent.OpenAsync(world);
        await world.Scenes.LoadAsync(firstScene, alone: true);
    }
}

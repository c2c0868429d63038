using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Game.Startup;

namespace Hidamari.Desktop.Gallery;

/// <summary>The real game up to its title, with a server and a player of its own, for exhibits that need what all screens share.</summary>
static class RunningGame
{
    public static async Task StartAsync(World world)
    {
        await OpenAsync(world, SceneName.Boot);
        await Wait.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Title);
        LeaveFirstQuestionAsync(world).Forget();
    }

    /// <summary>The title asks a new player for the language; whoever leaves that dialog sees the title alone.</summary>
    static async Task LeaveFirstQuestionAsync(World world)
    {
        await Wait.Until(() => world.Scenes.Find<LanguageSelectionDialogView>() != null);
        var dialog = world.Scenes.Find<LanguageSelectionDialogView>()!;
        while (dialog.Exists())
        {
            await dialog.OnClickAndroidBackKey();
            await Wait.NextFrame();
        }
    }

    /// <summary>Any screen alone, with a player who just began.</summary>
    /// <param name="day">When the player plays, for what depends on it.</param>
    public static async Task OpenAsync(World world, string scene, DateTimeOffset? day = null)
    {
        await OwnPlayer.ComeAsync(world, day: day);
        await GameStart.PrepareAsync(world);
        await GameStart.OpenAsync(world, scene);
    }
}

using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Game.Startup;
using Hidamari.Protocol;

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

    /// <summary>What all screens share.</summary>
    public static ILifetimeScope Services(World world) => world.Scenes.Find<SystemSceneLifetimeScope>(includeInactive: true)!.Container;

    /// <summary>As far as the game knows. The server has its own opinion, see <see cref="OwnPlayer.Books"/>.</summary>
    public static void Give(World world, ApiUserData things) => Services(world).Resolve<UserData>().Update(new() { Shared = new() { ApiUserData = things } });

    public static Task GoAsync(World world, string scene, object? input = null) => Services(world).Resolve<ISceneController>().GoNextAsync(SceneHistoryBehaviour.Clear, scene, input);
    public static Task GoAsync(World world, ISceneInput input) => GoAsync(world, input.Scene, input);
}

/*
 * Brings up the system scene, then prepares just enough of a player for one screen to open without
 * the usual way through the title. RunAsync takes the shared services from the system scene, signs
 * in, collects the daily bonus and lets a matching tester prepare the scene's input. Only then is
 * the scene loaded, made active and initialized.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Testers;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Users;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.LoginBonuses;
using Hidamari.Game.Startup.Backstage;
using Hidamari.Game.Startup.Content;

namespace Hidamari.Game.Startup;

/// <summary>Opens one screen alone, for people who work on it.</summary>
static class LoneStart
{
    public static async Task RunAsync(string sceneName)
    {
        var system = await new EmbedSceneLoader().LoadAsync(SceneName.System, alone: true);
        await SceneManager.Instance.CallSceneCallbacks<SystemScene>(system);
        var services = system.Find<SystemSceneLifetimeScope>()!.Container;
        // Whoever works on a screen wants to see it, not to be asked about its size.
        services.Resolve<AssetOperatorHandler>().DenyDownloadConfirmation();
        if (sceneName != SceneName.Title) await SignInAsync(services);
        // The title is left out because nobody is signed in there, and the login bonus screen
        // because its bonus would already be taken.
        if (sceneName is not (SceneName.Title or SceneName.LoginBonus)) await TakeGiftOfTheDayAsync(services);

        var tester = GameParts.Find<AppSceneTester>().FirstOrDefault(tester => tester.SceneName == sceneName);
        // Runs after the sign-in, so a tester can rely on a player, except for the title. Without
        // a matching tester the scene gets null.
        var input = tester == null ? null : await tester.PrepareSceneData(services);
        var scene = await LoadAsync(services, sceneName);
        system.World.Scenes.Active = scene;
        // The first root that yields an IScene receives the input; a scene without one throws
        // here.
        await SceneManager.Instance.InitializeAsync(scene, scene.Roots.Select(root => root.Get<IScene>()).First(root => root != null)!, input);
    }

    static async Task SignInAsync(ILifetimeScope services)
    {
        var users = services.Resolve<UserRepository>();
        // An existing player only logs in. The steps below are for a newly created one.
        if (users.HasUserData())
        {
            await users.LogInIfNeededAsync();
            return;
        }
        await users.CreateUserAsync(PlatformUtility.GetUserPlatform());
        var agreement = services.Resolve<IUserAgreementRepository>();
        // Records the latest terms as agreed without asking; if there are none, nothing is saved.
        if (agreement.GetLatestTerms() is { } terms) agreement.SaveAgreedTermsId(terms.Id);
        services.Resolve<IMainTutorialRepository>().UpdateLocalStep();
    }

    /// <summary>Nobody comes to a screen without it, and some send the player back for it.</summary>
    static async Task TakeGiftOfTheDayAsync(ILifetimeScope services)
    {
        if (await services.Resolve<IDayBreakRepository>().IsLoginBonusReceivableAsync())
            await new LoginBonusRepository(services.Resolve<IRequestRunnerManager>(), services.Resolve<AppDateTime>(), services.Resolve<LoginBonusFactory>()).RequestLoginBonusApiAsync();
    }

    static Task<Scene> LoadAsync(ILifetimeScope services, string sceneName)
    {
        // Scenes that come with the program are preferred; others need the AppAssetManager that
        // start-up has initialized.
        var embedded = services.Resolve<EmbedSceneLoader>();
        return embedded.CanSupport(sceneName) ? embedded.LoadAsync(sceneName) : services.Resolve<AppAssetManager>().LoadSceneImmediatelyAsync(sceneName, new());
    }
}

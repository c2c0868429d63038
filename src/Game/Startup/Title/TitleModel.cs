/*
 * Carries the player from the title into the game. PrepareAsync comes first, then RunAsync
 * uncovers the screen and asks for language and terms; a tap leads through EnterAsync, which asks
 * again for what is missing, logs in or creates the account, downloads the content and picks the
 * next scene. Entering and clearing the cache share one flag, so neither starts while the other
 * works. A changed language leaves the flow and starts it anew from the first scene.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Startup.Content;

namespace Hidamari.Game.Startup.Title;

/// <summary>Leads the player from the title into the game: language, terms, account, content, and whatever of it is still missing.</summary>
public sealed class TitleModel(
    IDialogManager dialogManager, ITitleRepository repository, IDayBreakRepository dayBreakRepository, IMainTutorialRepository tutorialRepository,
    ITitleAnimation titleAnimation, ISceneController sceneController, ILoader loader, AppPlatformSdk appPlatformSdk, IPushNotification pushNotification,
    UserAgreementModel userAgreementModel, AssetOperatorHandler assetOperatorHandler, TitleContent content, DayNightScheduler dayNightScheduler)
{
    /// <summary>Seconds until the logo is complete and has been read.</summary>
    const float OpeningWait = 2.5f;

    /// <summary>
    /// Static, because it must outlive this model: it is set before GoFirst, and the next title
    /// reads it.
    /// </summary>
    static bool hasLanguageChanged;

    /// <summary>
    /// The first stays false until the opening is over, so the back key does nothing before. The
    /// second is true while the player enters or the cache is cleared.
    /// </summary>
    bool canQuitApplication, isEntering;

    /// <summary>The game just started anew because the player chose another language here.</summary>
    public static bool HasReloadByLanguageChanged => hasLanguageChanged;

    /// <summary>None on a device without an account.</summary>
    public string? UserId { get; private set; }

    public Task PrepareAsync()
    {
        // Holds until EnterAsync allows the question again, just before it logs in and downloads.
        assetOperatorHandler.DenyDownloadConfirmation();
        UserId = repository.GetUserId();
        return Task.CompletedTask;
    }

    public async Task RunAsync()
    {
        dayNightScheduler.InitializeOnLeaving();
        // TitleView has read the flag by now to decide about the splash. Cleared any earlier, the
        // splash would show again after a change of language.
        hasLanguageChanged = false;
        await titleAnimation.FadeIn();
        var shouldSelectLanguage = !repository.HasLanguageSelectionFinished();
        // Only a coming question makes the player wait for the logo. With language and terms
        // settled, this part is skipped.
        if (shouldSelectLanguage || userAgreementModel.ShouldShowUserAgreementDialog())
        {
            using (loader.Show()) await Wait.Seconds(OpeningWait);
        }
        canQuitApplication = true;
        await StartNotice.ShowAsync(dialogManager);
        // False means cancelled or changed to another language. After a cancel the title stays,
        // and the next tap asks again.
        if (shouldSelectLanguage && !await ShowLanguageSelectionDialogAsync()) return;
        // The permission for notifications is asked only once the terms are accepted.
        if (await userAgreementModel.ShowUserAgreementDialogIfNeedAsync()) await pushNotification.ShowPermissionDialogAsync();
    }

    /// <summary>Asks again for whatever is still missing. A second tap meanwhile does nothing: it would make a second account.</summary>
    public async Task OnTapScreen()
    {
        if (isEntering) return;
        isEntering = true;
        // The flag falls in every case, even after an early return or an exception, so the player
        // can tap again.
        try { await EnterAsync(); }
        finally { isEntering = false; }
    }

    async Task EnterAsync()
    {
        // True ends the tap here, before any question or request.
        if (await dayNightScheduler.BeginNewDayAsync()) return;
        if (!repository.HasLanguageSelectionFinished() && !await ShowLanguageSelectionDialogAsync()) return;
        if (!await userAgreementModel.ShowUserAgreementDialogIfNeedAsync()) return;
        await pushNotification.ShowPermissionDialogAsync();
        assetOperatorHandler.AllowDownloadConfirmation();
        using (loader.ShowConnection())
        {
            // A known account logs in; otherwise one is created, and its new id goes to the crash
            // reports.
            if (repository.HasUserData()) await repository.RequestLoginApiAsync();
            else appPlatformSdk.SetCrashReportUserId(await repository.RequestCreateUserApiAsync(PlatformUtility.GetUserPlatform()));
            await content.DownloadRequiredAsync();
        }
        using (loader.ShowConnection())
        {
            // During the tutorial the server is not asked about the bonus at all, and the way
            // leads straight to the main scene.
            if (!tutorialRepository.IsTutorial && await dayBreakRepository.IsLoginBonusReceivableAsync())
            {
                await sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.LoginBonus);
                return;
            }
        }
        await sceneController.GoNextAsync(
            SceneHistoryBehaviour.Clear, new MainScene.Input { IsCheckLeavingRevenue = true, IsDisplayPromotionDialog = true });
    }

    /// <summary>True when the flow may go on; another language starts the game anew.</summary>
    async Task<bool> ShowLanguageSelectionDialogAsync()
    {
        var language = repository.GetLanguage();
        var output = await dialogManager.ShowAsync(new LanguageSelectionDialog.Input { Language = language });
        if (output.HasCanceled) return false;
        // Saved before the comparison, so that confirming the present language also counts as the
        // first choice.
        repository.SetLanguage(output.Language);
        if (output.Language == language) return true;
        hasLanguageChanged = true;
        // Awaited, so the screen is covered before the scene goes.
        await titleAnimation.FadeOutForLanguageChange();
        sceneController.GoFirst();
        return false;
    }

    public Task ShowTermsDialogAsync() => userAgreementModel.ShowTermsDialogAsync();

    public void GoToDataTransferScene() =>
        sceneController.GoNext(SceneHistoryBehaviour.Keep, new DataTransferScene.Input { IsBackButtonVisible = true });

    public async Task CacheClearDialogAsync()
    {
        // The flag is looked at after the answer: if entering has begun by then, nothing is
        // deleted.
        if (!await dialogManager.AskAsync(SceneText.CacheClearDialog.Title, SceneText.CacheClearDialog.Body) || isEntering) return;
        // Whoever taps the screen meanwhile would enter without content.
        isEntering = true;
        // Only a failure gives the flag back. After success it stays set, because the title is
        // about to be left and no tap may enter any more.
        try
        {
            using (loader.ShowConnection()) await content.DeleteUnusedAsync();
        }
        catch
        {
            isEntering = false;
            throw;
        }
        assetOperatorHandler.DeleteBundleDirectoryAtNextSystemInitialization();
        sceneController.GoFirst();
    }

    public async Task ContactUsDialogAsync()
    {
        if (await dialogManager.AskAsync(SceneText.Common.Contact, SceneText.ContactusDialog.Body, SceneText.Common.Contact, PositiveButtonType.Transition))
            WebBrowser.Open(repository.GetContactUsUrl());
    }

    public async Task OnAndroidBackKey()
    {
        if (canQuitApplication && await dialogManager.AskAsync(SceneText.Common.GameExitTitle, SceneText.Common.GameExitBody,
            SceneText.Common.GameExitButton, no: SceneText.Common.GameStayButton)) ApplicationHelper.SafeQuit();
    }
}

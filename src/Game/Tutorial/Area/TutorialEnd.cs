/*
 * Ends the tutorial in one fixed run: it reports the end, sets the next push notification, turns
 * on the indicator's own refresh, shows the film if there is one to show, and leaves for the login
 * bonus or the field with the scene history cleared. RunAsync waits for PlayAsync, so the scene
 * changes after the film and the closing dialog.
 */
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Films;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Shops.Attribution;
using Hidamari.Game.Tutorial.Guides;
using Hidamari.Protocol;

namespace Hidamari.Game.Tutorial.Area;

/// <summary>After the last step: the film, a word of welcome, and the way into everyday life.</summary>
public sealed class TutorialEnd(
    IAppKpiTracker tracker, IPushNotification pushNotification, AppDateTime dateTime, IMainTutorialRepository tutorialRepository, ITutorialRepository repository,
    IIndicatorController indicator, ITutorialHeaderController header, IDialogManager dialogs, IDayBreakRepository dayBreak, ILoader loader, ISceneController scenes)
{
    public async Task RunAsync()
    {
        tracker.SendEndTutorial();
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, pushNotification, tutorialRepository.GetNextPushNotificationTime());
        indicator.SetEnableAutoRefrectUserData(true);
        header.UpdateHeader();
        // A film already played, or none of this type, skips PlayAsync altogether, and with it the
        // word of welcome.
        if (!tutorialRepository.IsPlayedTutorialVideo && repository.GetTutorialMovieByType(TutorialMovieType.BeginnerMovie) is { } movie) await PlayAsync(movie);
        // The bonus question is answered before GoNextAsync is called, as its result is an
        // argument; the loader covers both.
        using (loader.ShowConnection())
            await scenes.GoNextAsync(SceneHistoryBehaviour.Clear, await dayBreak.IsLoginBonusReceivableAsync() ? SceneName.LoginBonus : SceneName.MainFieldScene);
    }

    async Task PlayAsync(TutorialMovie movie)
    {
        await dialogs.ShowAsync(new TutorialSkipMovieDialog.Input { MovieAssetName = movie.MoviePath, SkipButtonType = TutorialSkipMovieDialog.SkipButtonType.RightTop });
        using (loader.ShowConnection())
        {
            // Just ApiStatusCodeException is swallowed, so a pending bonus doesn't keep the player
            // from the closing dialog; other exceptions go up to RunAsync.
            try { await repository.RequestTutorialMoviePlayApiAsync(movie.Id, [StatusCode.LOGIN_BONUS_IS_RECEIVABLE]); }
            catch (ApiStatusCodeException) { /* The gift of the day is asked for next. */ }
        }
        await dialogs.TellAsync(SceneText.MainTutorial.CompleteTutorialDialogTitle, SceneText.MainTutorial.CompleteTutorialDialogBody);
    }
}

/*
 * Follows the game from its start to the restaurant: a new and a returning player, a missing
 * server, failures, new content and a cleared cache. Each test makes its own TestGame, which
 * starts in its constructor and answers dialogs by itself. The evidence is the recorded dialogs
 * and the server calls, each written as method, path and status. Taking them empties the record,
 * so each check covers what happened since the last one.
 */
using Autofac;
using Hidamari.Client.Assets;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Engine.Frames;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Startup.Boot;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Startup;

public sealed class StartWalks
{
    static readonly BuiltinText english = BuiltinSettings.Load().GetBuiltinText(AssetLanguage.En);

    [Fact]
    public void A_new_player_comes_into_the_restaurant_and_back_another_day()
    {
        using var game = new TestGame();
        game.Enter();
        Assert.Equal(["LanguageSelectionDialog", "UserAgreementDialog", "DownloadSizeDialog"], game.TakeDialogs());
        Assert.Equal(["GET /submission-redirect 0", "GET /version 0", "POST /users 0", "POST /day-break 101"], game.TakeCalls());
        Assert.True(((MainScene.Input)game.Screen.Input!).IsCheckLeavingRevenue);
        Assert.NotEmpty(Directory.GetFiles(game.Device + "/SaveData/prd"));

        game.Restart();
        game.Enter();
        Assert.Empty(game.TakeDialogs());
        // The account was saved on the device, so the second start logs in where the first one
        // created a user.
        Assert.Equal(["GET /submission-redirect 0", "GET /version 0", "GET /login 0", "POST /day-break 101"], game.TakeCalls());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Services_are_only_told_of_before_there_is_a_game() => SystemSceneLifetimeScope.Rehearse();

    [Fact]
    public void Without_a_server_the_player_is_told_until_it_is_back()
    {
        using var game = new TestGame { ExpectsErrors = true };
        game.CloseServer();
        // The answer closes each message at once and the game tries again, so a second message
        // proves that it did not give up after the first.
        game.Until(() => game.Dialogs.Count >= 2, "told twice");
        Assert.All(game.Dialogs, dialog => Assert.Equal(english.NetworkErrorDialogBody, dialog));
        game.OpenServer();
        game.WaitForTitle();

        game.Server.IsInMaintenance = true;
        // The messages about the network are cleared, so that the count below is of those about
        // the maintenance.
        game.TakeDialogs();
        game.Player.Click("Start");
        game.Until(() => game.Dialogs.Count > 1, "told of the maintenance");
        game.Server.IsInMaintenance = false;
        game.WaitForTitle();
    }

    [Fact]
    public void Another_language_starts_the_game_anew_without_asking_again()
    {
        using var game = new TestGame();
        PlayersAnswers.Answers[typeof(LanguageSelectionDialog)] = _ => new LanguageSelectionDialog.Output(false, AssetLanguage.Ja);
        game.Until(() => game.Dialogs.Contains("UserAgreementDialog"), "asked for the terms");
        // The game has started anew in between, yet the question about the language is noted once.
        Assert.Equal(["LanguageSelectionDialog", "UserAgreementDialog"], game.Dialogs);
        Assert.Equal(AssetLanguage.Ja, GlobalSettings.Instance.AssetSettings.Language);
        Assert.Equal("お問い合わせ", SceneText.Common.Contact.ToText());
    }

    [Fact]
    public void Two_failures_at_once_show_one_dialog_and_start_the_game_anew_once()
    {
        using var game = new TestGame { ExpectsErrors = true };
        game.Enter();
        game.TakeDialogs();
        game.TakeCalls();
        Task.FromException(new InvalidOperationException("one")).Forget();
        // Reported from another thread, and waited for, so that both failures are known before the
        // game runs on.
        Task.Run(() => Unobserved.Report(new InvalidOperationException("two"))).Wait();
        game.Until(() => game.CurrentScene == SceneName.Title, "back at the title");
        Assert.Equal([english.UnexpectedErrorDialogBody], game.TakeDialogs());
        // One pair of calls means one new start; a second would repeat them.
        Assert.Equal(["GET /submission-redirect 0", "GET /version 0"], game.TakeCalls());

        // A cancelled task is no failure and must not bring up a dialog.
        Task.FromCanceled(new(canceled: true)).Forget();
        game.Player.Pass(1);
        Assert.Empty(game.TakeDialogs());
    }

    [Fact]
    public void A_screen_can_be_opened_alone()
    {
        using var game = new TestGame();
        game.Restart(SceneName.Shop);
        game.Player.Pass(1);
        // No other screen was prepared first, so the shop does not depend on the restaurant having
        // been open.
        Assert.Equal(["prepare Shop", "enter Shop"], StandInScreen.Calls);
        // With the gift of the day received, or the first screen that asks for the day would lead there.
        Assert.Equal(["POST /users 0", "POST /day-break 101", "POST /login-bonus 0"], game.TakeCalls()[^3..]);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void New_content_is_told_of_once_and_loaded_when_the_game_starts_anew()
    {
        // Publishing rewrites the content folder, which the other tests share unless the game has
        // its own.
        using var game = new TestGame(hasOwnContent: true);
        game.Enter();
        // Looks up the database at each call, since a new start may replace it.
        static string[] EventDates() => [.. MasterContainer.Instance.Database!.EventMasterTable.All.Select(row => row.StartAt)];
        var before = EventDates();
        game.PublishNextEvent();
        game.TakeDialogs();
        game.TakeCalls();

        // Any call would do no good before new content is published: this one carries the old
        // version, and the server's refusal is what sends the player back.
        game.Find<SystemSceneLifetimeScope>()!.Container.Resolve<IDayBreakRepository>().RequestDayBreakApiAsync([]).Forget();
        game.Until(() => game.CurrentScene != SceneName.MainFieldScene, "on the way back");
        game.Enter();
        Assert.Equal([english.UpdateDataBody], game.TakeDialogs());
        Assert.Equal([$"POST /day-break {StatusCode.VERSION_INVALID_RESOURCE}", "GET /submission-redirect 0", "GET /version 0", "GET /login 0", "POST /day-break 101"], game.TakeCalls());
        Assert.NotEqual(before, EventDates());
    }

    [Fact]
    public void A_window_that_nobody_closes_has_a_festival_open_at_any_time()
    {
        using var game = new TestGame(hasOwnContent: true);
        // Set before entering, so that each later visit to the title can publish content for the
        // date then reached.
        ContentRenewal.Of(game.World).Work = game.PublishForToday;
        game.Enter();
        for (var fortnight = 1; fortnight <= 3; fortnight++)
        {
            game.Host.PutAway(TimeSpan.FromDays(14).TotalSeconds);
            game.Until(() => game.CurrentScene != SceneName.MainFieldScene, "on the way to the title");
            game.Enter();
            // Fetched in each round, after the new start, and not kept from the one before.
            var services = game.Find<SystemSceneLifetimeScope>()!.Container;
            Assert.NotNull(services.Resolve<EventFactory>().GetOpenEvent(services.Resolve<AppDateTime>().Now));
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Clearing_the_cache_loads_the_content_anew_and_keeps_the_account()
    {
        using var game = new TestGame();
        game.Enter();
        game.Restart();
        game.WaitForTitle();
        // A file that the content does not know. It would survive a mere check of the known files,
        // so its absence shows that the folder was cleared.
        var stale = game.Device + "/_Sevrane/Assets/left-over";
        File.WriteAllText(stale, "");
        // Replaces the default answer, which closes the dialog, with one that agrees to the
        // clearing.
        game.Answer<CommonButtonDialog>(new CommonButtonDialog.Output(DialogButtonType.Positive));
        game.TakeCalls();
        game.Player.Click("common@clear_cache");
        game.Until(() => game.CurrentScene != SceneName.Title, "on the way back");
        game.Enter();
        Assert.False(File.Exists(stale));
        // A login and not a new user: the saved account outlived the cache.
        Assert.Contains("GET /login 0", game.TakeCalls());
    }
}

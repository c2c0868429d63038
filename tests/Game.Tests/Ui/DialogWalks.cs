/*
 * Walks through the dialogs of the whole game with clicks and keys, as a player would. Each walk
 * starts a game that does not answer its dialogs, waits for the language selection and goes on
 * from there. The walks wait or let time pass after their input, because dialogs and blur need
 * frames to come and go. They check that consent needs reading, that the back key clears the
 * screen, and that a dialog ends with its scene.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Game.Tests.Startup;

namespace Hidamari.Game.Tests.Ui;

/// <summary>The real dialogs of the game, used by hand.</summary>
public sealed class DialogWalks
{
    [Fact]
    public void A_new_player_answers_the_first_questions_and_comes_into_the_game()
    {
        // With automatic answers the dialogs would be gone before the player could use them.
        using var game = new TestGame(answersDialogs: false);
        var player = game.Player;
        player.WaitFor("LanguageSelectionDialog", 60);
        player.Click("common@ok_button");
        player.WaitFor("UserAgreementDialog");
        player.Click("user_ageement_dialog@consent_label");
        player.Click("common@ok_button");
        // The refusal shows nothing to wait for, so the test gives the dialog time in which it
        // could have closed.
        player.Pass(1);
        Assert.True(player.Sees("UserAgreementDialog"), "Nobody can agree to what he has not read.");

        player.Click("user_ageement_dialog@terms");
        player.WaitFor("TermsDialog");
        player.Click("common@close_button");
        player.WaitUntilGone("TermsDialog");
        // The same two clicks as before now succeed, since the terms were opened in between.
        player.Click("user_ageement_dialog@consent_label");
        player.Click("common@ok_button");
        player.WaitUntilGone("UserAgreementDialog");
        player.Click("Start");
        player.WaitFor("DownloadSizeDialog");
        player.Click("OK");
        player.WaitUntil(() => game.CurrentScene == SceneName.MainFieldScene, "for the restaurant", 60);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_back_key_closes_what_is_on_top_and_the_blur_goes_with_the_last_dialog()
    {
        using var game = new TestGame(answersDialogs: false);
        var player = game.Player;
        player.WaitFor("LanguageSelectionDialog", 60);
        var blur = game.Find<BlurEffector>()!;
        // The blur is compared with its full value, so it gets time to arrive there.
        player.Pass(1);
        Assert.Equal(1, blur.Intensity);
        player.Press(KeyCode.Escape);
        player.WaitUntilGone("LanguageSelectionDialog");
        player.Pass(.2);
        Assert.Equal(0, blur.Intensity);

        // Fast keys meet dialogs that open, are open and close.
        for (var i = 0; i < 30; i++)
        {
            // The pauses grow from 0 to about .32, so the keys fall at different moments of
            // opening and closing.
            player.Press(KeyCode.Escape);
            player.Pass(i * .011);
        }
        player.Pass(1);
        // The keys may leave a dialog open or not, depending on where the last one fell. It has to
        // be closed before the blur can be expected at 0.
        if (player.Sees("CommonButtonDialog")) player.Press(KeyCode.Escape);
        player.WaitUntilGone("CommonButtonDialog");
        player.Pass(.2);
        Assert.Equal(0, blur.Intensity);

        var dialogs = game.World.Scenes.Find(SceneName.Title)!.Find<IDialogManager>()!;
        var result = dialogs.ShowAsync(new CommonButtonDialog.Input("title", "body", DialogButtonType.Positive));
        player.Pass(1);
        player.Press(KeyCode.Escape);
        player.Pass(1);
        // The outer Result is that of the finished task, the inner one the button. Escape gives
        // None even though a positive button was offered.
        Assert.Equal(DialogButtonType.None, result.Result.Result);
    }

    [Fact]
    public void A_screen_that_goes_takes_its_dialogs_along()
    {
        using var game = new TestGame(answersDialogs: false);
        var player = game.Player;
        player.WaitFor("LanguageSelectionDialog", 60);
        // The language selection is closed first, so the dialog shown below is the one whose end
        // is checked.
        player.Press(KeyCode.Escape);
        player.Pass(1);
        var title = game.World.Scenes.Find(SceneName.Title)!;
        var result = title.Find<IDialogManager>()!.ShowAsync(new CommonButtonDialog.Input("title", "body"));
        player.Pass(1);
        SceneManager.Instance.GoFirstSceneAndReset().Forget();
        player.Pass(1);
        // The caller gets a cancellation instead of waiting for an answer that cannot come any
        // more.
        Assert.True(result.IsCanceled);
    }
}

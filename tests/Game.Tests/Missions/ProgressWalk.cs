/*
 * Plays through daily missions, the secret word, help and archive in the whole game, by clicks and
 * keys on a simulated machine. The first test moves the clock with ComeBackAfter and enters again
 * after each jump, so its later counts build on what was collected earlier. The second goes from
 * the menu into dialogs and screens and back by Escape, with Say handling the word dialog. Both
 * end by checking that no errors were gathered.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop;
using Hidamari.Engine.Input;
using Hidamari.Game.Helps;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Missions;

/// <summary>What brings a player back: the day's gifts and its missions.</summary>
[Trait("speed", "slow")]
public sealed class ProgressWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_day_begins_with_a_stamp_and_its_missions_can_be_collected()
    {
        game.Enter();
        // Everyday gifts and those of the first week.
        Assert.Equal(["/login-bonus", "/day-break", "/generate-game"], game.TakePaths().Where(call => call is "/login-bonus" or "/day-break" or "/generate-game").SkipWhile(call => call != "/login-bonus"));
        var user = game.Get<UserData>();
        // Taken before collecting, because the reward is checked as a difference: 20 gems more
        // than this.
        var gems = user.FreeGem.CurrentValue;
        Assert.Equal(1, user.MissionBadgeCount.CurrentValue);

        game.Click("fotter@mission_button");
        game.Click("mission@all_receive_button");
        game.Until(() => game.Player.Sees("ItemsReceivedDialog"), "before the reward");
        game.Player.Pass(1);
        // Items can be tapped too, but only one button closes it.
        game.Player.Press(KeyCode.Enter);
        game.Player.Pass(1);
        Assert.False(game.Player.Sees("ItemsReceivedDialog"));
        Assert.Equal((0, gems + 20), (user.MissionBadgeCount.CurrentValue, user.FreeGem.CurrentValue));
        Assert.True(game.Player.Sees("mission@received_button"));

        // An unfinished mission leads to its place.
        game.Click("mission@progress_button");
        // Either outcome will do, since a mission may open another scene or answer with a dialog.
        game.Until(() => SceneManager.Instance.CurrentSceneName != SceneName.Mission || game.Player.Sees("CommonButtonDialog"), "on the way to a mission");
        Assert.Empty(game.Errors);

        game.ComeBackAfter(TimeSpan.FromDays(1));
        game.Enter();
        // TakePaths returns only the calls since it was last asked, and the first day's were taken
        // above, so this login bonus belongs to the second day.
        Assert.Contains("/login-bonus", game.TakePaths());
        // That of the new day, and two days in all.
        Assert.Equal(2, game.Get<UserData>().MissionBadgeCount.CurrentValue);

        // At midnight the first one goes to the presents, before the player's eyes.
        game.ComeBackAfter(SimulatedMachine.Noon.AddHours(36).AddMinutes(-1) - game.Now);
        // Noon plus 36 hours less one minute is 23:59 on the following day, so midnight passes
        // while the game is open. That is also why the last wait may take 100 seconds.
        game.Enter();
        game.Until(() => game.Player.CanClick("fotter@mission_button"), "free to go");
        game.Click("fotter@mission_button");
        game.Until(() => game.Player.Sees(SceneText.Mission.NewDayBody.ToText()), "told of the new day", longest: 100);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_secret_word_works_once_and_help_and_archive_lead_back()
    {
        game.Enter();
        game.Click("fotter@menu_button");
        game.Click("menu@phrase");
        Say("momo!", SceneText.Phrase.InvalidPhraseError);
        // Success is recognised by the close button of the answer; the same word is refused
        // further down.
        Say("MOMO", SceneText.Common.CloseButton);
        game.Click("common@close_button");
        game.Click("menu@phrase");
        Say("MOMO", SceneText.Phrase.AlreadyReceivedError);
        game.Player.Press(KeyCode.Escape);
        game.Until(() => !game.Player.Sees("WatchwordDialog"), "without a word");

        game.Click("menu@help");
        game.Arrive(SceneName.Help);
        var help = game.Player.Host.World.Scenes.Find<HelpView>()!;
        help.Model.Select(help.Model.Listed.First());
        // Listed is read anew, so this picks from what the first selection put there.
        help.Model.Select(help.Model.Listed.First());
        game.Until(() => help.PageRoot.Active, "on a page");
        // Three presses lead from the open page out to the menu, with a pause after each so that
        // one step is done before the next key.
        for (var up = 0; up < 3; up++)
        {
            game.Player.Press(KeyCode.Escape);
            game.Player.Pass(1);
        }
        game.Arrive(SceneName.Menu);
        game.Click("menu@archive");
        game.Arrive(SceneName.Archive);
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.Menu);
        Assert.Empty(game.Errors);
    }

    void Say(string word, SceneTextId answer)
    {
        game.Until(() => game.Player.Sees("WatchwordDialog"), "asked for a word");
        game.Player.Pass(1);
        game.Player.Click("Window/Input");
        // Selects what is already in the field, so that typing replaces it instead of adding to
        // it.
        game.Player.Press(KeyCode.A, KeyModifiers.Control);
        game.Player.Type(word);
        game.Player.Press(KeyCode.Enter);
        game.Player.Pass(.5);
        // The first Enter only finishes the typing and leaves the dialog open; the second one
        // sends the word.
        Assert.True(game.Player.Sees("WatchwordDialog"));
        game.Player.Press(KeyCode.Enter);
        game.Until(() => game.Player.Sees(answer.ToText()), $"answered \"{answer.ToText()}\"");
    }
}

/*
 * Plays a new player's first evening in a simulated game, from entering the story to the login
 * bonus scene, and checks what was sent, saved and paid out. The walks enter the story, let ReadOn
 * advance the game until a condition holds, and then compare the outcome. ReadOn does the player's
 * part: it looks at what is open and answers it, with WriteName for the name dialog. The walks
 * about a killed evening stop at a chosen moment, let the game come back later and enter the story
 * again, so what follows depends on the progress that was saved before.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Engine.Input;
using Hidamari.Game.Account.PlayerName;
using Hidamari.Game.Films;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Tutorial.Dialogs;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Tutorial;

/// <summary>A new player's first evening, from the title into the restaurant.</summary>
[Trait("speed", "slow")]
public sealed class FirstEveningWalks : IDisposable
{
    readonly SimulatedGame game = new(ProjectFolder.Pack, beginsAtStall: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_evening_leads_into_the_players_own_restaurant_and_tells_the_server_what_counts()
    {
        game.EnterStory();
        // The calls made while entering are dropped, so the list compared below starts with the
        // story itself. The lock is the same one that Story takes.
        lock (game.Calls) game.Calls.Clear();
        ReadOn(() => SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus);
        // The comparison is in order: an additional, missing or moved request fails it, apart from
        // the version calls that Story leaves out.
        Assert.Equal(
        [
            "POST /tutorial/users/me/settings 0", "POST /tutorial 0", "POST /tutorial 0", "POST /tutorial 0", "POST /movie/2 0", "POST /day-break 101", "POST /login-bonus 0",
        ], Story());
        game.Enter();
        Assert.Empty(game.Errors);
    }

    /// <summary>The game dies at some moment; the next start goes on behind the last step that was saved.</summary>
    [Theory]
    [InlineData(typeof(InputPlayerNameDialog), typeof(TutorialSkipMovieDialog))]
    [InlineData(typeof(SalesReportDialog), typeof(TutorialSpeechDialogDialog))]
    [InlineData(typeof(TutorialImageDialog), typeof(TutorialImageDialog))]
    public void A_killed_evening_goes_on_where_it_was_saved(Type killedAt, Type thenFirst)
    {
        game.EnterStory();
        // ReadOn looks at the condition before it acts, so the dialog is still open and unanswered
        // when the game ends.
        ReadOn(() => Open?.GetType() == killedAt);
        game.ComeBackAfter(TimeSpan.FromMinutes(5));
        game.EnterStory();
        // Waiting without ReadOn matters here, because ReadOn would close the first dialog before
        // its type could be compared.
        game.Until(() => Open != null, "the next thing to read", longest: 60);
        Assert.Equal(thenFirst, Open!.GetType());
        ReadOn(() => SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus);
        Assert.Empty(game.Errors);
    }

    /// <summary>The next start begins with a move to another floor, while the one from the title still runs.</summary>
    [Fact]
    public void An_evening_that_is_closed_during_the_first_celebration_leads_into_the_new_diner()
    {
        game.EnterStory();
        ReadOn(() => game.World.Scenes.Find<IndicatorAnimator>() is { IsPlaying: true });
        game.ComeBackAfter(TimeSpan.FromSeconds(5));
        game.EnterStory();
        ReadOn(() => SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus);
        Assert.Empty(game.Errors);
    }

    /// <summary>Each time a little later, mostly between two steps that are saved.</summary>
    [Fact]
    public void However_often_the_evening_is_killed_it_goes_on_and_gives_nothing_twice()
    {
        for (var kill = 1; kill <= 12; kill++)
        {
            game.EnterStory();
            // The limit is taken anew after each entry and grows by 6 per round: 6 in the first,
            // 12 in the second, up to 72 in the twelfth.
            var end = game.Player.Host.World.Clock.RealTime + kill * 6;
            ReadOn(() => game.Player.Host.World.Clock.RealTime > end || SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus);
            if (SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus) break;
            game.ComeBackAfter(TimeSpan.FromSeconds(20));
        }
        // A loop that ran through all its rounds ended with a kill, so the story has to be entered
        // once more and read to its end.
        if (SceneManager.Instance.CurrentSceneName != SceneName.LoginBonus)
        {
            game.EnterStory();
            ReadOn(() => SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus);
        }
        // The coins on the server must equal the largest initial amount in the masters. A start
        // sum granted again after a kill would make them more.
        Assert.Equal(MasterContainer.Instance.Loaded.InitCurrencyMasterTable.All.Max(row => row.Value), new ServerBooks(game.Records).Coins);
        Assert.Empty(game.Errors);
    }

    /// <summary>Enter is all that it takes.</summary>
    void WriteName()
    {
        // The click comes first because the typed letters need a field that has the focus.
        game.Player.Click("Field");
        game.Player.Type("Ken");
        game.Player.Press(KeyCode.Enter);
    }

    /// <summary>
    /// Null while no dialog exists. With several, the last one listed counts as the open one.
    /// </summary>
    DialogBase? Open => game.Player.Host.World.Scenes.All<DialogBase>().LastOrDefault();

    string[] Story()
    {
        // The result is copied into an array inside the lock, so callers can compare it while
        // further calls come in.
        lock (game.Calls) return [.. game.Calls.Where(call => !call.Contains("version"))];
    }

    /// <summary>Reads and closes whatever comes, and raises the soup as the hand shows.</summary>
    void ReadOn(Func<bool> isThere)
    {
        // One round takes at most one action and then looks again, since an action can change what
        // is open. The name dialog is tried before the general back key because it needs a text,
        // and the level popup before the button on the floor, so that an open popup is used first.
        game.Until(() =>
        {
            if (isThere()) return true;
            game.Player.Pass(1);
            // Asked again after time has passed, so that a state reached just now is not clicked
            // away.
            if (isThere()) return true;
            var world = game.Player.Host.World;
            if (Open is InputPlayerNameDialog) WriteName();
            else if (world.Scenes.All<DialogViewBase>().LastOrDefault() is { } view) view.OnClickAndroidBackKey().Wait();
            else if (world.Scenes.Find<FacilityLevelPopup>() != null) game.Player.Click("LevelUp");
            else if (world.Scenes.Find<FacilityButton>() != null) game.Player.Click("Facility 1");
            return false;
        }, "told on", longest: 400);
    }
}

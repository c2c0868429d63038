/*
 * Lets the machine sleep or the clock run past midnight while the game stays open, and checks how
 * the new day reaches the player. BeginAnew is the common end of these walks: it waits for the
 * notice, closes it, enters again and returns the server paths called since. A path for the login
 * bonus among them proves that the day really began anew.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Input;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Startup;

/// <summary>Players who close the laptop, not the game.</summary>
[Trait("speed", "slow")]
public sealed class OpenWindowWalks : IDisposable
{
    readonly PlayedGame game = new();

    public OpenWindowWalks() => game.Enter();

    public void Dispose() => game.Dispose();

    /// <summary>The notice leads to the title, and from there the day begins as after any other start.</summary>
    string[] BeginAnew()
    {
        game.Until(() => game.Player.Sees(SceneText.Common.UpdateDataBody.ToText()), "told of the new day", longest: 1300);
        // Throws away the calls made so far, so that the returned paths belong to the new start
        // alone.
        game.TakePaths();
        game.Click("Close");
        // The name can be empty between two scenes, so both states count as having left the
        // restaurant.
        game.Until(() => SceneManager.Instance.CurrentSceneName is "" or SceneName.Title, "on the way to the title");
        game.Enter();
        return game.TakePaths();
    }

    [Fact]
    public void A_sleep_of_days_brings_gift_and_pay_and_one_of_a_minute_nothing()
    {
        game.Host.PutAway(60);
        game.Player.Pass(3);
        Assert.Equal(SceneName.MainFieldScene, SceneManager.Instance.CurrentSceneName);

        // Read before the long sleep, as the pay may arrive at any moment after the return.
        var coins = game.Get<UserData>().Coin.CurrentValue;
        game.Host.PutAway(TimeSpan.FromDays(3).TotalSeconds);
        Assert.Contains("/login-bonus", BeginAnew());
        game.Until(() => game.Player.Sees("LeavingReportDialog"), "told of the absence");
        game.Until(() => game.Get<UserData>().Coin.CurrentValue > coins, "paid");
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_new_day_is_noticed_in_the_restaurants_morning_and_on_the_way_back_to_it()
    {
        var midnight = game.Now.AddHours(12);   // the game begins at noon
        // Returns one minute before midnight, so the day changes while the restaurant is open.
        game.ComeBackAfter(midnight.AddSeconds(-60) - game.Now);
        game.Enter();
        Assert.Contains("/login-bonus", BeginAnew());

        // The walk above has used up time, so the span is worked out from the present clock and
        // not as a flat 24 hours.
        game.ComeBackAfter(midnight.AddDays(1).AddSeconds(-60) - game.Now);
        game.Enter();
        // The report of the absence closes by itself.
        game.Until(() => game.Player.CanClick("fotter@menu_button"), "free to go");
        game.Click("fotter@menu_button");
        game.Arrive(SceneName.Menu);
        // Midnight passes in the menu; the notice is then expected on the way back to the
        // restaurant.
        game.Player.Pass(60);
        game.Player.Press(KeyCode.Escape);
        Assert.Contains("/login-bonus", BeginAnew());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_restaurant_that_nobody_looks_after_goes_on_behind_the_notice_of_the_new_day()
    {
        game.ComeBackAfter(game.Now.AddHours(12).AddSeconds(-60) - game.Now);
        game.Enter();
        game.Until(() => game.Player.Sees(SceneText.Common.UpdateDataBody.ToText()), "told of the new day", longest: 1300);
        // The notice stays open during both rounds. Coins are read anew in each, so two separate
        // payments must arrive behind it.
        for (var dusk = 0; dusk < 2; dusk++)
        {
            var coins = game.Get<UserData>().Coin.CurrentValue;
            game.Until(() => game.Get<UserData>().Coin.CurrentValue > coins, "paid", longest: 1300);
        }
        // One notice is left.
        game.Player.Pass(60);
        // BeginAnew closes one notice; a second one on top of it would keep the walk from reaching
        // the title.
        Assert.Contains("/login-bonus", BeginAnew());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_mini_game_ends_first_and_its_result_counts()
    {
        game.Click("mini_game_select@title");
        game.Arrive(SceneName.MiniGameSelect);
        game.Click("Tower");
        game.Click("minigame_help_dialog@play_button");
        game.Arrive(SceneName.Tower);
        game.Host.PutAway(TimeSpan.FromHours(5).TotalSeconds);
        game.Until(() => game.Player.Sees("Tap to Continue"), "told the result");
        game.Click("Tap to Continue");
        // Checked before BeginAnew, which discards earlier paths: the result has to be sent before
        // the notice is closed.
        Assert.Contains("/mini-game/result", game.TakePaths());
        BeginAnew();
        Assert.Empty(game.Errors);
    }
}

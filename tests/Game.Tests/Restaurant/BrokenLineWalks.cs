/*
 * Checks that money, levels and decorations survive a call to the server that fails once. A test
 * names a path in game.Line.Losses, does what triggers that call, and lets StartAgain lead through
 * the error message and the title back into the restaurant. With Loss.Call the server has booked
 * nothing, with Loss.Answer it has booked and the game does not know it. Expected sums come from
 * the server's own answers, which the line keeps. AssertFree ends each test.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.Facilities;

namespace Hidamari.Game.Tests.Restaurant;

/// <summary>The line to the server breaks in the middle of something. The player reads so, starts again, and has lost nothing and won nothing.</summary>
[Trait("speed", "slow")]
public sealed class BrokenLineWalks : IDisposable
{
    readonly PlayedGame game = new();

    /// <summary>
    /// xUnit builds a new instance per case, so each case starts in a freshly entered game of its
    /// own.
    /// </summary>
    public BrokenLineWalks() => game.Enter();

    public void Dispose() => game.Dispose();

    decimal Coins => game.Get<UserData>().Coin.CurrentValue;

    /// <summary>
    /// Amounts are strings in the JSON, and the invariant culture keeps the decimal point
    /// independent of the machine. The call must have been answered before, or there is nothing to
    /// read.
    /// </summary>
    decimal Said(string path, string record, string field) =>
        decimal.Parse(JsonNode.Parse(game.Line.Answers[path])![record]![field]!.GetValue<string>(), CultureInfo.InvariantCulture);

    /// <summary>The message leads to the title, and from there on all is as usual.</summary>
    void StartAgain()
    {
        // Errors are allowed only until the title is reached. They are cleared before the check is
        // switched on again, so that AssertFree sees just what went wrong after the restart.
        game.ExpectsErrors = true;
        game.Until(() => game.Player.Sees("CommonButtonDialog"), "told of the broken line", longest: 600);
        game.Player.Pass(1);
        game.Player.Click("Close");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "at the title again");
        game.Errors.Clear();
        game.ExpectsErrors = false;
        game.Enter();
    }

    [Theory]
    [InlineData(Loss.Call)]
    [InlineData(Loss.Answer)]
    public void A_day_is_paid_once(Loss loss)
    {
        var before = Coins;
        game.Line.Losses["/receive-revenue"] = loss;
        StartAgain();
        // The lost answer still tells the total, since the line kept it, and the purse must hold
        // it after the new entry. If the call was lost, the day comes back as an absence, and
        // Collect pays it twice: a leave total of 100 raises the purse by 200.
        if (loss == Loss.Answer) Assert.Equal(before + Said("/receive-revenue", "receive_revenue", "total"), Coins);
        else
        {
            game.Until(() => game.Player.Sees("LeavingReportDialog"), "told of the absence");
            game.Click("Collect");
            game.Player.Pass(6);
            Assert.Equal(before + 2 * Said("/check-revenue", "leave_revenue", "total"), Coins);
        }
        AssertFree();
    }

    [Theory]
    [InlineData("/ad/views", Loss.Call)]
    [InlineData("/receive-leave-revenue", Loss.Call)]
    [InlineData("/receive-leave-revenue", Loss.Answer)]
    public void An_absence_is_paid_once(string call, Loss loss)
    {
        var before = Coins;
        game.ComeBackAfter(TimeSpan.FromHours(3));
        game.Line.Losses[call] = loss;
        game.Enter();
        game.Click("Collect");
        // Read before StartAgain, because entering again may bring another answer to
        // /check-revenue.
        var earned = 2 * Said("/check-revenue", "leave_revenue", "total");
        StartAgain();
        // A lost call leaves the absence unpaid, so it is offered again. After a lost answer it is
        // already in the purse.
        if (loss == Loss.Call) game.Click("Collect");
        game.Player.Pass(6);
        Assert.Equal(before + earned, Coins);
        AssertFree();
    }

    [Theory]
    [InlineData(Loss.Call)]
    [InlineData(Loss.Answer)]
    public void Held_levels_are_bought_as_a_whole_or_not_at_all(Loss loss)
    {
        var (before, level) = (Coins, game.Get<IFacilityRepository>().GetUserFacility(1).Level);
        game.Line.Losses["/facilities/1/level"] = loss;
        game.Click("Facility 1");
        game.Player.Pass(1);
        // Holding for 1.2 is expected to buy two levels. After the restart either both are there
        // or neither is, never one.
        game.Player.Hold("LevelUp", 1.2);
        StartAgain();
        Assert.Equal(loss == Loss.Answer ? level + 2 : level, game.Get<IFacilityRepository>().GetUserFacility(1).Level);
        // Coins may have gone down exactly when the levels were booked.
        Assert.Equal(loss == Loss.Answer, Coins < before);
        AssertFree();
    }

    /// <param name="loss">None: the program ends before the choice was sent.</param>
    [Theory]
    [InlineData(Loss.Call)]
    [InlineData(Loss.Answer)]
    [InlineData(null)]
    public void A_chosen_decoration_stands_in_the_restaurant_whatever_happens(Loss? loss)
    {
        // Belongs to every new player, and to a room that is furnished by day.
        const int rug = 2041;
        game.Click("Deco");
        game.Click($"decoration_{rug}");
        game.Click("common@ok_button");
        // Closing the decoration screen sends the choice, so the loss is set just before. With
        // null the screen is never closed, and the rug must still stand after the program was
        // started again.
        if (loss is { } lost)
        {
            game.Line.Losses["/decorations"] = lost;
            game.Click("Close");
            StartAgain();
        }
        else
        {
            game.ComeBackAfter(TimeSpan.FromMinutes(1));
            game.Enter();
        }
        Assert.True(game.IsStanding(rug));
        AssertFree();
    }

    /// <summary>The purse agrees with the server, and the screen does what it is asked.</summary>
    void AssertFree()
    {
        Assert.Equal(Coins, game.Get<HeaderModel>().Coin.CurrentValue);
        game.Click("Deco");
        // Either screen proves that the click was answered. The decoration screen stays open
        // afterwards, so this check has to come last in a test.
        game.Until(() => game.Player.Sees("DecoEdit") || game.Player.Sees("Sheet"), "on the way to the decorations");
        Assert.Empty(game.Errors);
    }
}

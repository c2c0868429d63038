/*
 * Puts the window away, shifts clocks and enters at awkward moments, then checks that days are
 * paid and told as they should be and that no picture or blur stays over the restaurant. PassTo
 * brings the game close to a turn, PutAway or ComeBackAfter jumps over it, and the tests then
 * watch the screen in small steps. Coins is read before the jump, so that the gain can be compared
 * with what the reports say. The restaurant is entered in the constructor and the game is disposed
 * after each test.
 */
using Autofac;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Restaurant;

/// <summary>Day and night turn while the window is put away, the machine sleeps or its clock is wrong.</summary>
[Trait("speed", "slow")]
public sealed class UnseenTurnWalks : IDisposable
{
    const string SalesReport = "SalesReportDialog", AwayReport = "LeavingReportDialog", Nothing = "";

    readonly PlayedGame game = new();

    public UnseenTurnWalks() => game.Enter();

    public void Dispose() => game.Dispose();

    decimal Coins => game.Get<UserData>().Coin.CurrentValue;
    DayNightScheduler Clock => game.Get<DayNightScheduler>();

    /// <summary>Shows what the player is told within a minute after coming back, and looks at purse and card then.</summary>
    [Theory]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Day, 30, 1, SalesReport)]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Day, 2, 1, SalesReport)]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Day, 2, 12, SalesReport)]     // "Cat Time" has begun, and it is day again
    [InlineData(SceneName.MainFieldScene, TimeCycle.Day, 240, 5, SalesReport)]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Day, 420, 5, Nothing)]        // within the day
    [InlineData(SceneName.MainFieldScene, TimeCycle.Night, 2, 5, Nothing)]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Night, 240, 12, Nothing)]
    [InlineData(SceneName.MainFieldScene, TimeCycle.Night, 30, 25, AwayReport)]   // a whole day
    [InlineData(SceneName.Menu, TimeCycle.Day, 30, 12, SalesReport)]
    [InlineData(SceneName.Menu, TimeCycle.Night, 30, 25, AwayReport)]
    public void Each_day_that_ended_is_paid_once_and_told_once(string scene, TimeCycle half, int secondsLeft, int minutesAway, string told)
    {
        PassTo(half, secondsLeft);
        // Read only after PassTo, as a day may have been paid on the way there.
        var before = Coins;
        if (scene != SceneName.MainFieldScene) GoTo(scene);
        // Night with 240 seconds left and 12 minutes away ends 720 - 240 = 480 seconds into the
        // day. That day still runs, so nothing is told.
        game.Host.PutAway(minutesAway * 60);
        if (scene != SceneName.MainFieldScene)
        {
            game.Player.Pass(3);
            game.Click("Close");
            game.Arrive(SceneName.MainFieldScene);
        }

        var (reports, shown, covered) = (new List<string>(), "", 0.0);
        // Steps of a tenth of a second, so that a report that opens only briefly is noticed.
        for (var time = 0.0; time < 60; time += .1)
        {
            game.Player.Pass(.1);
            var report = new[] { SalesReport, AwayReport }.FirstOrDefault(game.Player.Sees, Nothing);
            // Only a change counts: a report that stays open is listed once, one that closes and
            // opens again twice.
            if (report != shown && report != Nothing) reports.Add(report);
            shown = report;
            // Seconds in a row in which the turn's picture is up with no report over it; any other
            // state sets them back to 0.
            covered = game.Get<TurnChangeAnimator>().IsPlaying && report == Nothing ? covered + .1 : 0;
            Assert.True(covered < 6, "The picture stays over the restaurant.");
            // The first five seconds are left out, as the pay may not have arrived by then.
            if (report == SalesReport && time > 5) Assert.True(game.Player.Sees((Coins - before).ToStringWithUnit()));
        }
        Assert.Equal(told == Nothing ? [] : [told], reports);
        Assert.Equal(told != Nothing, Coins > before);
        Assert.Equal(Coins, game.Get<HeaderModel>().Coin.CurrentValue);
        AssertCardIsRight();
        Assert.Empty(game.Errors);
    }

    /// <summary>The restaurant asks for its day when one half runs, and gets it in the next.</summary>
    [Fact]
    public void The_picture_of_the_turn_does_not_stay_over_a_restaurant_that_is_entered_meanwhile()
    {
        // The restaurant's clock and the game's are read separately, so the time left on the one
        // is added to the other.
        var turn = game.Now + (Clock.NextToggleCycleTime - game.Get<AppDateTime>().Now);
        game.ComeBackAfter(turn - game.Now - TimeSpan.FromSeconds(20));
        game.ReachTitle();
        // Holds back the answer with the new day by .3 seconds and lets other calls through at
        // once.
        game.Delivery = path => path == "/generate-game" ? Wait.Seconds(.3f) : Task.CompletedTask;
        // Start is clicked .6 seconds before the turn, so that loading runs across it.
        game.Player.Pass((turn - game.Now).TotalSeconds - .6);
        game.Player.Click("Start");
        game.Until(() => game.Player.Sees("Indicator"), "in the restaurant");
        AssertIsUncovered();
    }

    [Fact]
    public void Whoever_wakes_up_at_dawn_under_the_report_of_the_day_sees_the_restaurant_again()
    {
        PassTo(TimeCycle.Day, 2);
        game.Until(() => game.Player.Sees(SalesReport), "told of the day");
        // Wakes three seconds before the next turn, with the report still open, so dawn comes
        // underneath it.
        game.Host.PutAway((Clock.NextToggleCycleTime - game.Get<AppDateTime>().Now).TotalSeconds - 3);
        AssertIsUncovered();
    }

    /// <summary>As when the player goes elsewhere just then.</summary>
    [Fact]
    public void A_picture_of_the_turn_that_is_taken_away_while_it_goes_leaves_nothing_blurred()
    {
        var picture = game.Get<TurnChangeAnimator>();
        // The callback switches the picture off just as it begins to leave, so it cannot finish in
        // the usual way.
        picture.PlayMorning(new(Clock.CurrentTimeCycleData, IsBlur: true, IsLoopWait: false, OnStartOut: _ => picture.Object.Active = false));
        game.Player.Pass(2);
        // Without this, the last check would also pass if there had been no blur at all.
        Assert.True(game.World.Scenes.Find<DialogEffector>()!.IsBlurred);
        game.Until(() => !picture.Object.Active, "switched off");
        picture.Object.Destroy();
        game.Player.Pass(1);
        Assert.False(game.World.Scenes.Find<DialogEffector>()!.IsBlurred);
    }

    /// <summary>Once all has been read.</summary>
    void AssertIsUncovered()
    {
        // Twenty seconds, with Escape for whatever dialog is open in each of them, as reports can
        // follow one another.
        for (var time = 0; time < 20; time++)
        {
            game.Player.Pass(1);
            if (game.World.Scenes.Find<DialogViewBase>() != null) game.Player.Press(KeyCode.Escape);
        }
        Assert.False(game.Get<TurnChangeAnimator>().IsPlaying);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Returns at once if that half already has no more than the given seconds left, so the rest
    /// may be shorter than asked.
    /// </summary>
    void PassTo(TimeCycle half, int secondsLeft) => game.Until(
        () => Clock.CurrentTimeCycle == half && Clock.NextToggleCycleTime - game.Get<AppDateTime>().Now <= TimeSpan.FromSeconds(secondsLeft), $"near the end of the {half}", longest: 1300);

    void GoTo(string scene)
    {
        game.Get<ISceneController>().GoNext(SceneHistoryBehaviour.Clear, scene);
        game.Arrive(scene);
    }

    /// <summary>By day it has what all have paid but those who are here or still to come, and nobody comes who should have gone by now.</summary>
    void AssertCardIsRight()
    {
        var card = game.Get<DailySalesManager>().TotalCoin.CurrentValue;
        if (Clock.IsNightTime)
        {
            Assert.Equal(0, card);
            return;
        }
        var services = game.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container;
        var (repository, customers) = (services.Resolve<IMainSceneRepository>(), services.Resolve<CustomerAreaManager>());
        // Asks the server for the day once more and steps the world until the answer is there.
        var day = game.World.RunUntil(repository.RequestGenerateGameApiAsync())!;
        // What the day's orders bring in total: servings times price, summed over the dishes.
        var worth = day.GeneratedMainGameData!.OrderedMenuListDesc!.Sum(dish => (decimal)dish.Sum * repository.GetMainMenu(dish.OrderMenuId).Price);
        var queue = customers.WaitingQueue;
        // Guests who have not sat down yet: those still to come and those in either queue.
        var outside = customers.ComingGroups.Concat(queue.WaitingQueue.Concat(queue.SpawningQueue).Select(group => group.CustomerGroupData));
        // The card is read again because the world has moved on during the request. Orders worth
        // 100, with 20 at the tables and 30 outside, leave 50 on the card.
        Assert.Equal(worth, game.Get<DailySalesManager>().TotalCoin.CurrentValue + customers.Tables.Sum(table => table.Price) + outside.Sum(group => group.Price));
        // A minute's grace, so that a group whose time has only just run out does not count as
        // late.
        Assert.DoesNotContain(customers.ComingGroups, group => DaySchedule.IsOver(group, repository.CurrentUnixTime - 60));
    }

    [Fact]
    public void A_sleep_under_the_report_of_the_absence_is_promised_and_paid_with_it()
    {
        var before = Coins;
        game.ComeBackAfter(TimeSpan.FromHours(9));
        game.Enter();
        game.Until(() => game.Player.Sees(AwayReport), "told of the absence");
        // Four more hours go by while the report is open, and they must be added to it.
        game.Host.PutAway(TimeSpan.FromHours(4).TotalSeconds);
        var promised = "";
        // The text is stored on each look while the report is up, so at the end it holds the last
        // sum the player saw.
        game.Until(() =>
        {
            if (!game.Player.Sees(AwayReport)) return true;
            promised = game.Player.Read(AwayReport + "/Window/Coins");
            return false;
        }, "left alone with the report");
        // Midnight went by, too.
        game.Until(() => game.Player.Sees(SceneText.Common.UpdateDataBody.ToText()), "told of the new day");
        // As the report names half of the pay, half of the gain must be found in it.
        Assert.Contains(((Coins - before) / 2).ToStringWithUnit(), promised);
        Assert.Empty(game.Errors);
    }

    /// <summary>The client learns of it with the server's next answer.</summary>
    [Theory]
    [InlineData(0, 1)]   // the restaurant has just been opened
    [InlineData(0, 9)]
    [InlineData(12, 1)]
    [InlineData(12, 9)]
    public void A_clock_that_is_set_back_stops_no_day(int age, int hoursBack)
    {
        game.ComeBackAfter(TimeSpan.FromHours(age));
        game.Enter();
        // The report's own pay must be over, or it would be taken for the first day's below.
        game.Until(() => !game.Get<DayPay>().IsAbsenceOpen, "after the report");
        game.TakePaths();
        // Only the server's clock goes back; the game's own time runs on.
        game.Server.ClockShift = TimeSpan.FromHours(-hoursBack);
        for (var dusk = 0; dusk < 3; dusk++)
        {
            var before = Coins;
            // Read anew in each round, so three separate payments must come, each within 1300
            // seconds.
            game.Until(() => Coins > before, "paid", longest: 1300);
        }
        // At least one call for each of the three payments; the upper bound would catch a client
        // that keeps asking because the times disagree.
        Assert.InRange(game.TakePaths().Length, 3, 12);
        Assert.Empty(game.Errors);
    }
}

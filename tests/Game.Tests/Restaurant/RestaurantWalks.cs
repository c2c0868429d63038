/*
 * Plays the game the way a player does, by clicks, waiting and changes of scene, and compares
 * three views of it: the user's data, what the screen shows and which calls went to the server.
 * The constructor enters the restaurant, so each test begins there. Tests let time pass with Until
 * and Pass, take the paths called so far to set a starting point, and mostly end in AssertSettled,
 * which needs a few seconds after the last report for the purse to catch up.
 */
using Autofac;
using System.Runtime.CompilerServices;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Input;
using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Field;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Masters;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Tests.Restaurant;

/// <summary>A player's ways through the restaurant, from the title on.</summary>
[Trait("speed", "slow")]
public sealed class RestaurantWalks : IDisposable
{
    readonly PlayedGame game = new();

    public RestaurantWalks() => game.Enter();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Coins changes as soon as the server has answered; Purse is the header's number and may lag
    /// behind while a report is open.
    /// </summary>
    decimal Coins => game.Get<UserData>().Coin.CurrentValue;
    decimal Purse => game.Get<HeaderModel>().Coin.CurrentValue;

    /// <summary>What the purse shows is what the server knows, and nothing went wrong.</summary>
    void AssertSettled()
    {
        Assert.Equal(Coins, Purse);
        Assert.Equal(game.Get<UserData>().StoreLevel.CurrentValue, game.Get<IndicatorModel>().Level.CurrentValue);
        // The turn's picture must be over, too, so callers let it finish first.
        Assert.False(game.Get<TurnChangeAnimator>().IsPlaying);
        Assert.Empty(game.Errors);
    }

    /// <summary>Cats and guests are on their way when the player goes elsewhere. Whatever waited for them must not keep the room.</summary>
    [Fact]
    public void A_restaurant_that_the_player_left_is_forgotten()
    {
        var left = Leave();
        game.Click("Close");
        game.Arrive(SceneName.MainFieldScene);
        // Some last step may still hold the one before.
        _ = Leave();
        // The second collection takes what was only held until its finalizer had run.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(left.IsAlive);
        Assert.Empty(game.Errors);
    }

    /// <summary>Into the furnishing, just when a cat sets out with a bowl.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference Leave()
    {
        // This strong reference must end with the method, which is why it may not be inlined: in
        // the caller's frame it could keep the room alive and fail the test.
        var restaurant = game.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!;
        var staff = restaurant.Container.Resolve<RestaurantStaff>();
        // A cat halfway to a table means that something is still waiting for its arrival at the
        // moment of leaving.
        game.Until(() => staff.All.Any(cat => cat.State == MainCharacterState.Serving && !cat.Body.Agent.IsArrived), "serving", longest: 300);
        game.Get<ISceneController>().GoNext(SceneHistoryBehaviour.Clear, new DecoEditScene.Input());
        game.Arrive(SceneName.DecoEdit);
        return new(restaurant);
    }

    [Fact]
    public void The_day_ends_with_a_report_and_its_coins_are_counted_in_before_the_night()
    {
        var before = Coins;
        // Empties the list, so that the check after the report sees only the calls made since.
        game.TakePaths();
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales", longest: 600);
        Assert.Equal(TimeCycle.Night, game.Get<DayNightScheduler>().CurrentTimeCycle);
        Assert.Equal(["/receive-revenue"], game.TakePaths());
        Assert.True(Coins > before);
        game.Until(() => game.Player.Sees((Coins - before).ToStringWithUnit()), "shown what the server paid");
        // The money is already the user's while the report is open, but the header keeps the old
        // sum until it is closed.
        Assert.Equal(before, Purse);

        game.Click("common@close_button");
        game.Player.Pass(6);
        AssertSettled();

        game.Until(() => game.Get<DayNightScheduler>().IsDayTime, "in the next morning", longest: 600);
        game.Player.Pass(5);
        AssertSettled();
        // The whole night needs one call, the one for the new day; the pay is not asked for again.
        Assert.Equal(["/generate-game"], game.TakePaths());
    }

    [Fact]
    public void Whoever_looks_elsewhere_by_day_finds_its_sales_counted_and_its_report_waiting()
    {
        var (sales, user, before) = (game.Get<DailySalesManager>(), game.Get<UserData>(), Coins);
        // Five minutes elsewhere: sales must go on and guests must sit at tables though the
        // restaurant is not in view.
        Visit(SceneName.Mission, () => game.Player.Pass(300));
        Assert.NotEqual(0, sales.TotalCoin.CurrentValue);
        Assert.Contains(game.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container.Resolve<CustomerAreaManager>().Tables, table => table.CustomerGroupId != 0);

        // Stays away until the day is paid, so its report can only be shown on the return.
        Visit(SceneName.Menu, () => game.Until(() => user.Coin.CurrentValue > before, "paid", longest: 400));
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales");
        AssertSettled();
        game.Click("common@close_button");
        // A second return must not bring the same report back.
        Visit(SceneName.Menu, () => game.Player.Pass(1));
        game.Player.Pass(3);
        Assert.False(game.Player.Sees("SalesReportDialog"));
    }

    /// <summary>
    /// Opens a scene, does something there and returns by its Close button, so the scene must have
    /// one.
    /// </summary>
    void Visit(string scene, Action stay)
    {
        game.Get<ISceneController>().GoNext(SceneHistoryBehaviour.Clear, scene);
        game.Arrive(scene);
        stay();
        game.Click("Close");
        game.Arrive(SceneName.MainFieldScene);
    }

    [Fact]
    public void Who_comes_back_after_hours_gets_twice_what_the_cats_earned()
    {
        var before = Coins;
        game.ComeBackAfter(TimeSpan.FromHours(3));
        game.TakePaths();
        game.Enter();
        game.Until(() => game.Player.Sees("LeavingReportDialog"), "told of the absence");
        // The report closes by itself.
        game.Until(() => !game.Player.Sees("LeavingReportDialog"), "left alone with the report");
        game.Player.Pass(6);
        // Entering makes other calls first, so only the last three and their order are compared.
        Assert.Equal(["/check-revenue", "/ad/views", "/receive-leave-revenue"], game.TakePaths()[^3..]);
        Assert.True(Coins > before);
        AssertSettled();
    }

    [Fact]
    public void A_day_that_ends_under_the_report_of_the_absence_is_told_and_paid_with_it()
    {
        var before = Coins;
        var dusk = (game.Get<DayNightScheduler>().NextToggleCycleTime - game.Get<AppDateTime>().Now).TotalSeconds;
        // Lands 35 seconds before a turn from day to night, so that this day ends while the report
        // is still open.
        game.ComeBackAfter(TimeSpan.FromSeconds(dusk + 9 * 1200 - 35));
        game.Enter();
        game.Until(() => game.Player.Sees("LeavingReportDialog"), "told of the absence");
        Assert.True(game.Get<DayNightScheduler>().IsDayTime);
        var promised = game.Player.Read("LeavingReportDialog/Window/Coins");
        // The text changes once the ended day has been added to it; only the later text can match
        // the pay.
        game.Until(() => game.Player.Read("LeavingReportDialog/Window/Coins") != promised, "told of the day that has ended");
        promised = game.Player.Read("LeavingReportDialog/Window/Coins");
        game.Until(() => !game.Player.Sees("LeavingReportDialog"), "left alone with the report");
        game.Player.Pass(6);
        // The report names half of what is paid in the end: a gain of 200 must appear in it as
        // 100.
        Assert.Contains(((Coins - before) / 2).ToStringWithUnit(), promised);
        AssertSettled();
    }

    [Fact]
    public void A_held_button_raises_a_facility_by_several_levels_with_one_call()
    {
        game.TakePaths();
        // Kept from before the press, as the level to count from.
        var pots = game.Get<IFacilityRepository>().GetUserFacilities().First(facility => facility.FacilityId == 1);
        game.Click("Facility 1");
        game.Player.Pass(1);
        // Held for 1.2 seconds the button gives two levels, and these must go to the server as a
        // single call.
        game.Player.Hold("LevelUp", 1.2);
        game.Player.Pass(3);
        Assert.Equal(["/facilities/1/level"], game.TakePaths());
        Assert.Equal(pots.Level + 2, game.Get<IFacilityRepository>().GetUserFacility(1).Level);
        AssertSettled();
    }

    [Fact]
    public void A_new_level_of_the_restaurant_shows_what_it_brings_and_opens_tables()
    {
        // The day's pay comes first, since the levels bought below cost coins.
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales", longest: 600);
        game.Click("common@close_button");
        game.Player.Pass(6);
        var locked = Locks;
        // Buys levels until the restaurant itself rises. The facility is opened again only when
        // its button is out of sight.
        while (!game.Player.Sees("StoreLevelUp/Stage"))
        {
            if (!game.Player.Sees("LevelUp")) game.Click("Facility 1");
            game.Click("LevelUp");
            game.Player.Pass(1.5);
            Assert.Empty(game.Errors);
        }
        // Each round waits three seconds and closes a reward if one is up; twelve rounds without
        // an end count as stuck.
        for (var shown = 0; game.Player.Sees("StoreLevelUp/Stage"); shown++)
        {
            Assert.True(shown < 12);
            game.Player.Pass(3);
            if (game.Player.Sees("StoreLevelUpRewardDialog")) game.Click("common@ok_button");
        }
        game.Player.Pass(3);
        Assert.True(Locks < locked);
        AssertSettled();
    }

    [Fact]
    public void A_film_among_the_rewards_goes_on_after_a_wish_to_leave_it_that_was_taken_back()
    {
        var film = MasterContainer.Instance.Loaded.ComicMasterTable.All.First;
        // Not awaited here: the task only moves on while the game runs, and the clicks below must
        // happen meanwhile.
        var rewards = game.Get<RewardPresentation>().ShowAsync(game.Get<ItemFactory>().CreateItemDataByRewardItems([new() { ItemId = film.ItemId, Count = 1 }]), []);
        game.Click("common@ok_button");
        game.Until(() => game.Player.Sees("ComicDisplayDialog"), "shown the film");
        game.Player.Pass(2);
        // Escape asks whether to leave and Close withdraws the wish, so the task may complete only
        // when the film has run to its end.
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.Sees("CommonButtonDialog"), "asked");
        game.Click("Close");
        game.Until(() => rewards.IsCompleted, "at the end of the film");
        AssertSettled();
    }

    /// <summary>
    /// One child for each lock still shown, so fewer children mean more open tables.
    /// </summary>
    int Locks => game.Player.Host.World.Scenes.Find<MainAreaLockView>()!.Object.Children.Count;
}

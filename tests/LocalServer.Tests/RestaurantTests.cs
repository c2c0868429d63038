/*
 * Checks the restaurant itself: the plan of a day, what it pays when the player stays or is away,
 * facilities, decorations and festival signs. One round of the restaurant lasts 1200 seconds, of
 * which it is open for the first 600, and the server starts 120 seconds after an opening. Most
 * numbers in the tests follow from that: the first closing comes 480 seconds after the start and
 * the next opening after 1080. The tests move the clock to such moments, also backwards, and
 * compare answers with sums worked out from Sales and Effect.
 */
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class RestaurantTests
{
    /// <summary>Stove at level 1: 3. The stronger lamp, with its second copy: 11.</summary>
    const int Effect = 14;

    /// <summary>Six guests, the most that the diner takes at level 1.</summary>
    const decimal Sales = 6 * 400;

    [Fact]
    public async Task First_day_is_the_same_however_often_it_is_asked_for_and_pays_once()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // The server's first moment lies 120 seconds into a day that is already open.
        var opening = TestServer.Noon - 120;

        var day = await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        var plan = Read(day);
        Assert.Equal(opening + 600, day.UserGame!.ClosedAt);
        Assert.Equal([opening + 75, opening + 225, opening + 375, opening + 525], plan.WinningData!.SuddenlyGoodTimeline!);
        // Nobody who would find no table, and the special guest at most once.
        Assert.Equal(6, plan.WinningData.TotalCustomerNum);
        Assert.DoesNotContain(plan.WinningData.CustomerGroupInfo!, group => group.CustomerGroupId == 2);
        Assert.InRange(plan.WinningData.CustomerGroupInfo!.Count(group => group.CustomerGroupId == 3), 0, 1);

        // It is now 250 seconds after the opening, so the signs at 75 and 225 are due and those at
        // 375 and 525 are not.
        server.Wait(130);
        // One sign, tapped twice; one that has yet to come; one that never was.
        var taps = new SaveSuddenGoodSignRequest([opening + 225, opening + 225, opening + 525, 5], 0, []);
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.SaveSuddenlyGood, body: taps));
        var again = await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        Assert.Equal(1, again.UserGame!.TappedSuddenlyGoods);
        // The tapped sign has left the list; the untapped one at 75 stays although its time has
        // passed.
        Assert.Equal([opening + 75, opening + 375, opening + 525], Read(again).WinningData!.SuddenlyGoodTimeline!);
        Assert.Equal(Guests(plan), Guests(Read(again)));

        // Still 350 seconds to go until closing, so the till is refused. The wait below ends
        // exactly at closing time, which is enough.
        Assert.Equal(StatusCode.STATUS_REVENUE_RECEIVED, await player.StatusAsync(Endpoints.ReceiveRevenue));
        server.Wait(350);
        var paid = await player.CallAsync<ReceiveRevenueResponse>(Endpoints.ReceiveRevenue);
        var revenue = paid.ReceiveRevenue!;
        // Six guests and one tap that weighs as much as two of them: 2400 + 8 * 14 = 2512, so the
        // purse goes from 1000 to 3512.
        var total = Sales + (6 + 2) * Effect;
        Assert.Equal(("6", "2400", 8f, (float)Effect, $"{total}"), (revenue.Visitors, revenue.Sales, revenue.Good, revenue.TotalEffect, revenue.Total));
        Assert.Equal([new Breakdown { MenuId = 1, Sum = 6 }, new Breakdown { MenuId = 2, Sum = 6 }], revenue.Breakdown!);
        Assert.Equal(1000 + total, Coins(paid));
        Assert.Equal(StatusCode.STATUS_REVENUE_RECEIVED, await player.StatusAsync(Endpoints.ReceiveRevenue));
    }

    /// <summary>
    /// The 480 seconds lead exactly to the first closing, and each further 1200 to the closing of
    /// one more day. After 500 such days only 23 are paid.
    /// </summary>
    [Theory]
    // From here on nothing happens for that many seconds, and that many days that the player never saw are paid.
    [InlineData(480, false, 0)]
    [InlineData(480 + 1200 * 3, false, 3)]
    [InlineData(480 + 1200 * 3, true, 3)]
    [InlineData(480 + 1200 * 500, false, 23)]
    public async Task Absence_earns_a_share_of_each_day_up_to_a_cap(int seconds, bool turnedByHand, int unseenDays)
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var full = await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        // The cap is a moment, fixed when the player was last seen: the closing of the 23rd day
        // after this one.
        Assert.Equal(TestServer.Noon - 120 + 600 + 1200 * 23, full.LeaveMaxAt);

        // A shift of the host's clock must have the same effect as time that passes.
        if (turnedByHand) server.Host.ClockShift = TimeSpan.FromSeconds(seconds);
        else server.Wait(seconds);

        // The day on which the player left counts half, each other one 15 %.
        var earned = Math.Floor((Sales + 6 * Effect) * (0.5m + 0.15m * unseenDays));
        // Worked out for no, 3 and 23 unseen days: 2484 * 0.5 = 1242, 2484 * 0.95 = 2359 and 2484
        // * 3.95 = 9811, rounded down. Math.Floor also drops the decimal places, which would
        // otherwise show up in the text. The check runs twice because looking must not use the
        // money up.
        for (var look = 0; look < 2; look++)
            Assert.Equal($"{earned}", (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
        // Collecting pays twice the sum that was shown: 1242 becomes 2484 on top of the first 1000
        // coins.
        Assert.Equal(1000 + 2 * earned, Coins(await player.CallAsync<ReceiveLeaveRevenueResponse>(Endpoints.ReceiveLeaveRevenue)));
        Assert.Equal("0", (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
        // The day on which the player left was paid as part of the absence and must not be paid
        // again.
        Assert.Equal(StatusCode.STATUS_REVENUE_RECEIVED, await player.StatusAsync(Endpoints.ReceiveRevenue));
    }

    [Theory]
    [InlineData(9 * 3600)]
    [InlineData(365 * 24 * 3600)]
    public async Task Restaurant_earns_again_once_a_clock_that_ran_ahead_is_put_right(int ahead)
    {
        await using var server = await TestServer.StartAsync();
        server.Wait(ahead);
        // Opened on a day that is yet to come.
        var newcomer = await TestPlayer.JoinAsync(server);
        // The newcomer now holds records from the future. The second player, who joined at the
        // right time, gets a visit and a collection from the future below.
        server.Wait(-ahead);
        var player = await TestPlayer.JoinAsync(server);
        server.Wait(ahead);
        await player.StatusAsync(Endpoints.GenerateGame);
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.ReceiveLeaveRevenue));
        server.Wait(-ahead);

        // Somebody who only looks in once a day, and never stays until the till is emptied.
        await player.StatusAsync(Endpoints.Login);
        server.Wait(24 * 3600);
        await player.StatusAsync(Endpoints.Login);
        Assert.NotEqual("0", (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
        // Back to the first noon, so that both players are tested from the same moment.
        server.Wait(-24 * 3600);

        foreach (var owner in new[] { newcomer, player })
        {
            await owner.StatusAsync(Endpoints.Login);
            var today = await owner.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame);
            // Counted from today the cap lies 480 + 23 * 1200 = 28080 seconds after noon, within
            // nine hours. A cap still counted from the clock that ran ahead would fall outside.
            Assert.InRange(today.LeaveMaxAt, TestServer.Noon, TestServer.Noon + 9 * 3600);
        }
        // Passes the closing at 480 seconds, so the till can be emptied. The hour after it holds
        // three more closings for the absence to pay.
        server.Wait(600);
        foreach (var owner in new[] { newcomer, player }) Assert.Equal(StatusCode.OK, await owner.StatusAsync(Endpoints.ReceiveRevenue));
        server.Wait(3600);
        foreach (var owner in new[] { newcomer, player })
            Assert.NotEqual("0", (await owner.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
    }

    /// <summary>As time servers do it, above all after sleep: the client has a morning and a dusk before the server has them.</summary>
    [Fact]
    public async Task A_day_is_paid_although_the_clock_was_set_back_by_some_seconds()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var morning = TestServer.Noon - 120 + 1200;
        // Stops 20 seconds before the second opening, yet the player must already be given the
        // plan of that coming day.
        server.Wait(1080 - 20);
        Assert.Equal(morning + 600, (await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame)).UserGame!.ClosedAt);
        // Again 20 seconds too early, this time before closing, and the till must pay all the
        // same.
        server.Wait(600);
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.ReceiveRevenue));
    }

    [Fact]
    public async Task Day_that_the_player_finds_closed_stays_as_it_was_found_and_pays_as_an_absence()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // The first closing was 60 seconds ago, and the player has not yet asked for the day's
        // plan.
        server.Wait(480 + 60);
        var found = Read(await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame));
        var earned = (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total;
        // A day never seen while open earns the 15 % share, not the half: 2484 * 0.15 = 372.6, so
        // 372.
        Assert.Equal($"{Math.Floor((Sales + 6 * Effect) * 0.15m)}", earned);

        // A better store has other guests, from the next day on.
        await player.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 5 });
        Assert.Equal(Guests(found), Guests(Read(await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame))));
        // Sends the whole list of signs of the closed day; none of them may count any more.
        await player.StatusAsync(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([.. found.WinningData!.SuddenlyGoodTimeline!], 0, []));
        Assert.Equal(0, (await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame)).UserGame!.TappedSuddenlyGoods);
        Assert.Equal(StatusCode.STATUS_REVENUE_RECEIVED, await player.StatusAsync(Endpoints.ReceiveRevenue));
        // It is now 1140 seconds after the start, 60 into the second day, whose guests are drawn
        // for the better store.
        server.Wait(600);
        Assert.NotEqual(Guests(found), Guests(Read(await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame))));
    }

    [Fact]
    public async Task Facilities_cost_coins_and_raise_the_store_with_its_rewards()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        Task<int> Raise(int facility, int level) => player.StatusAsync(Endpoints.FacilityLevel, facility, new FacilitiesLevelRequest { Level = level });

        Assert.Equal(StatusCode.FACILITY_NOT_OWNED, await Raise(2, 2));
        Assert.Equal(StatusCode.FACILITY_LEVEL_LIMIT, await Raise(1, 6));
        // The raise to level 5 must succeed first: it uses up the purse and brings facility 2 as a
        // reward. Only then can a raise of facility 2 fail for lack of coins rather than
        // ownership. The -1 makes the test fail if the first raise does.
        Assert.Equal(StatusCode.USER_LACK_OF_COINS, await Raise(1, 5) == 0 ? await Raise(2, 5) : -1);

        var state = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        // Four steps cost 1000 together and leave 0, which also shows that the refused raises took
        // nothing.
        Assert.Equal(1000 - 100 - 200 - 300 - 400, state.UserCurrency!.Single(purse => purse.CurrencyId == SmallContent.Coin).Value);
        Assert.Equal(50, state.UserCurrency!.Single(purse => purse.CurrencyId == SmallContent.Gem).Value);
        Assert.Equal(2, state.UserStore!.Level);
        Assert.Equal([1, 2], state.UserCharacters!.Select(cat => cat.PlayableCharacterId).Order());
        Assert.Equal([(1, 5), (2, 1)], state.UserFacilities!.Select(facility => (facility.FacilityId, facility.Level)).Order());
    }

    [Fact]
    public async Task Decorations_are_placed_one_to_a_place_and_put_away_again()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        async Task<Shared> Place(params int[] decorations) => (await player.CallAsync<ApiResponseBase>(Endpoints.EditDecorations, body: new ExecuteDecorationEditRequest(decorations))).Shared!;

        Assert.Equal(StatusCode.DECORATION_SAME_PLACE, (await Place(11, 12)).Status);
        Assert.Equal(StatusCode.DECORATION_NOT_OWNED, (await Place(13)).Status);
        var placed = Assert.Single((await Place(11)).ApiUserData!.UserRooms!);
        var swapped = (await Place(12)).ApiUserData!.UserRooms!;
        // The answer lists changes: the old placement marked as deleted, then the new one.
        Assert.Equal([(placed.Id, true), (swapped[1].Id, false)], swapped.Select(room => (room.Id, room.IsDeleted)));
        using var listless = await player.SendAsync(Endpoints.EditDecorations, 0, "{}");
        Assert.Equal(System.Net.HttpStatusCode.BadRequest, listless.StatusCode);
        // Asks for what is already there. No reported change means that the request without a list
        // has not cleared the room.
        Assert.Null((await Place(12)).ApiUserData!.UserRooms);
    }

    [Fact]
    public async Task Event_signs_count_once_and_outlast_an_absence()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        async Task<long[]> Signs() => (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, 1)).EventSuddenlyGoodTimeline!;
        Task<ApiResponseBase> Tap(int eventId, params long[] signs) => player.CallAsync<ApiResponseBase>(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([], eventId, signs));

        var first = await Signs();
        Assert.Equal([TestServer.Noon + 20, TestServer.Noon + 40, TestServer.Noon + 60], first);
        server.Wait(60);
        Assert.Equal(first, await Signs());
        // One sign sent twice and one that never existed add up to a single coin.
        Assert.Equal(1, (await Tap(1, first[0], first[0], 5)).Shared!.ApiUserData!.userOvalCoins!.Single().Value);
        Assert.Equal(StatusCode.SAVE_SUDDENLY_EVENT_OUTSIDE_PERIOD, (await Tap(2, first[1])).Shared!.Status);

        server.Wait(3600);
        Assert.Equal(first[1..], await Signs());
        // The value is the total so far: the first sign is sent again but adds nothing, so 1 + 2
        // gives 3 and not 4.
        Assert.Equal(3, (await Tap(1, first)).Shared!.ApiUserData!.userOvalCoins!.Single().Value);
        Assert.Empty(await Signs());

        const int day = 86400;
        server.Wait(day);
        var second = await Signs();
        Assert.Equal(first.Length, second.Length);

        // A clock that ran ahead takes none from the day on which it was.
        server.Wait(60);
        await Tap(1, second);
        server.Wait(-day);
        // This call lets the server notice the earlier date. Without it the last request would
        // simply find the signs of the same day, all tapped.
        await Signs();
        server.Wait(day);
        Assert.Equal(first.Length, (await Signs()).Length);
    }

    static GeneratedMainGameData Read(GenerateGameResponse answer) => JsonSerializer.Deserialize<GeneratedMainGameData>(answer.UserGame!.JsonGameData!, ProtocolJson.Options)!;

    /// <summary>
    /// Leaves out the signs, since taps change that list, so two plans compare equal when all else
    /// in them does.
    /// </summary>
    static string Guests(GeneratedMainGameData plan) => JsonSerializer.Serialize(plan with { WinningData = plan.WinningData! with { SuddenlyGoodTimeline = null } }, ProtocolJson.Options);

    /// <summary>
    /// Needs an answer that carries the coin purse; Single throws otherwise.
    /// </summary>
    static decimal Coins(ApiResponseBase answer) => answer.Shared!.ApiUserData!.UserCurrency!.Single(purse => purse.CurrencyId == SmallContent.Coin).Value;
}

/*
 * Plays festivals against a local server whose clock the tests move, and checks points, pass
 * rewards, rankings, presents and what outlasts a kill or a wrong clock. Helpers send the requests
 * of a player, and Wait or WaitUntil brings the next moment to look at. The clock belongs to the
 * server, so time that passes for one player passes for the others too. When a test needs content
 * for another date, it publishes a new version after moving the clock and sets the players'
 * Resource to it, as Publish builds the master data for the server's current day.
 */
using System.Globalization;
using System.Text.Json;
using Hidamari.ContentPack.Masters;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>The festivals of the real game, by the server's clock.</summary>
public sealed class EventTests : IAsyncLifetime
{
    /// <summary>
    /// Times are in seconds. RankingPresent and Uncollected are text ids, by which the tests tell a
    /// ranking prize in the present box from a reward that was reached but never collected.
    /// </summary>
    const int Lanterns = 1, Blossoms = 2, Hour = 3600, Day = 24 * Hour, EightWeeks = 56 * Day, RankingPresent = 5, Uncollected = 6, FestivalKoban = 115000002, TicketAtTheStall = 101006, GachaTicket = 105000005;

    TestServer server = null!;
    TestPlayer player = null!;

    /// <summary>
    /// xUnit creates a new instance of the class for each test, so each one gets its own server,
    /// clock and first player.
    /// </summary>
    public async ValueTask InitializeAsync()
    {
        server = await TestServer.StartAsync(publish: Publish);
        player = await TestPlayer.JoinAsync(server);
    }

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task A_pass_rises_with_event_points_and_hands_out_each_reward_once()
    {
        await TapAsync(Lanterns, 5);
        // A day brings 20 points, five signs bring 30; the first level is reached with 30.
        var day = await ReceiveMissionsAsync(1102);
        // The 20 points of the day stay below 30, so no level is reported yet, and the badge still
        // shows 1101 waiting.
        Assert.Null(day.Shared!.ApiUserData!.UserEventMissionPassLevel);
        Assert.Equal([1101], day.Shared.Badge!.EventMissionIds!);
        var signs = await ReceiveMissionsAsync(1101);
        // 20 + 30 = 50 points pass the mark of 30, which makes level 1.
        Assert.Equal(1, signs.Shared!.ApiUserData!.UserEventMissionPassLevel!.Single().Level);
        Assert.Equal(5, signs.Missions!.Length);
        Assert.Empty(signs.Shared.Badge!.EventMissionIds!);
        // Both missions have given what they had, so asking again is refused instead of paying
        // twice.
        Assert.Equal(StatusCode.MISSION_NOT_ACHIEVED, (await ReceiveMissionsAsync(1101, 1102)).Shared!.Status);

        Assert.Equal([101, 201], await ReceivePassAsync());
        Assert.Empty(await ReceivePassAsync());
    }

    /// <summary>
    /// The two players share one server and one clock. After 12 days of waiting come 14 days of
    /// visits, the last rest ending at noon of day 26, where the ranks are read; an hour later the
    /// prizes have to be there. An hour of play is split into 20 and 40 minutes around the other
    /// player's ten.
    /// </summary>
    [Fact, Trait("speed", "slow")]
    public async Task Ten_minutes_a_day_end_near_rank_20_and_an_hour_in_the_top_ten_or_close()
    {
        var masters = new MemoryDatabase(MasterData.BuildFile(new(2026, 4, 1)));
        var ten = new Regular(server, player, masters, Blossoms, .6);
        var hour = new Regular(server, await TestPlayer.JoinAsync(server), masters, Blossoms, .8);
        server.Wait(12 * Day);
        for (var day = 0; day < 14; day++)
        {
            await hour.VisitAsync(20);
            await ten.VisitAsync(10);
            await hour.VisitAsync(40);
            await RestAsync(until: TestServer.Noon + (13 + day) * Day);
        }
        // The ranks are ranges because how a day of play turns out is not fixed to the point.
        Assert.InRange((await RankingAsync(ten.Player, Blossoms)).Rank, 15, 25);
        Assert.InRange((await RankingAsync(hour.Player, Blossoms)).Rank, 4, 11);

        // Both are among the first thirty, who get more than the rest of the hundred.
        server.Wait(Hour);
        foreach (var guest in new[] { ten.Player, hour.Player })
            Assert.Equal("5", (await guest.CallAsync<PresentResponse>(Endpoints.Presents)).List!.Single(present => present is { PresentTextId: RankingPresent, ItemId: GachaTicket }).Value);
    }

    /// <summary>
    /// Ranks here come from coins, not event points. The hour is split into 20 minutes at noon and
    /// 40 minutes eight hours later, and each round ends at the next noon, so 12 rounds cover 12
    /// days.
    /// </summary>
    [Fact, Trait("speed", "slow")]
    public async Task Ten_minutes_a_day_earn_coins_for_a_rank_near_50_and_an_hour_at_noon_and_in_the_evening_near_25()
    {
        var masters = new MemoryDatabase(MasterData.BuildFile(new(2026, 4, 1)));
        var ten = new Regular(server, player, masters, Lanterns, .6);
        var hour = new Regular(server, await TestPlayer.JoinAsync(server), masters, Lanterns, .8);
        for (var day = 1; day <= 12; day++)
        {
            await hour.VisitAsync(20);
            await ten.VisitAsync(10);
            server.Wait(8 * Hour);
            await hour.VisitAsync(40);
            WaitUntil(TestServer.Noon + day * Day);
        }
        Assert.InRange((await ten.Player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf!.Rank, 45, 55);
        Assert.InRange((await hour.Player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf!.Rank, 20, 32);
    }

    [Fact]
    public async Task A_festival_ends_pays_once_and_returns_from_zero()
    {
        var late = await TestPlayer.JoinAsync(server);
        // One player plays in earnest; the other taps a single sign and does not call again until
        // the next run, to show that prizes wait for those who stay away.
        await TapAsync(Lanterns, 30);
        await ReceiveMissionsAsync(1101, 1102);
        await ReceivePassAsync();
        await TapAsync(Lanterns, 1, late);
        // Nothing that scores is sent after this, so the same number must come back at each later
        // look at this run.
        var points = (await RankingAsync(player, Lanterns)).Point;

        var end = TestServer.Noon + 12 * Day;
        // One game is there all the time, another from the second week on.
        WaitUntil(end - Day);
        foreach (var game in new[] { 111, 113 })
            Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.EventMiniGameResult, Lanterns, new MiniGameResultRequest { MiniGameId = game, Score = 9 }));
        // The zero belongs to the game for which no result was sent.
        Assert.Equal([9, 0, 9], (await player.CallAsync<EventMainResponse>(Endpoints.Event, Lanterns)).MiniGameInfos!.Select(game => game.HighScore));
        // The moments come in pairs, the last second of one state and the first of the next:
        // counting starts at the end, prizes come an hour later, and three days after the end the
        // run is closed for good. The two presents appear with the second state change and do not
        // grow with the third.
        foreach (var (time, state, presents) in new[]
        {
            (end - 1, RankingState.InProgress, 0), (end, RankingState.Aggregating, 0), (end + Hour - 1, RankingState.Aggregating, 0),
            (end + Hour, RankingState.RewardsDistributed, 2), (end + 3 * Day - 1, RankingState.RewardsDistributed, 2), (end + 3 * Day, RankingState.CompletelyEnd, 2),
        })
        {
            WaitUntil(time);
            var ranking = await RankingAsync(player, Lanterns);
            Assert.Equal((state, points, presents), (ranking.RankingState, ranking.Point, await PrizesAsync(player)));
            // The pass pays only while the ranking is in progress, so its rewards are refused from
            // the very second the festival ends.
            Assert.Equal(state == RankingState.InProgress ? StatusCode.OK : StatusCode.EVENT_NOT_OPEN, await player.StatusAsync(Endpoints.ReceiveEventMissionPass, Lanterns));
            // A game that began in time may end a little later.
            Assert.Equal(time < end + Hour ? StatusCode.OK : StatusCode.MINI_GAME_NOT_OPEN, await player.StatusAsync(Endpoints.EventMiniGameResult, Lanterns, new MiniGameResultRequest { MiniGameId = 111, Score = 5 }));
        }
        // Prizes must not be handed out again by later logins, however many there are.
        for (var login = 0; login < 100; login++) await player.CallAsync<ApiResponseBase>(Endpoints.Login);
        Assert.Equal(2, await PrizesAsync(player));
        var history = await player.CallAsync<RankingResponse>(Endpoints.EventRankingTop, Lanterns);
        // The history gives points as text with thousands separators, so 1234 reads "1,234".
        Assert.Equal((100, points.ToString("N0", CultureInfo.InvariantCulture)), (history.Others!.Length, history.MySelf!.Point));

        // The run ends on day 12 and is reckoned as 14 days long, so the next begins 56 days after
        // day -2, on day 54. One more hour puts the clock safely inside it.
        WaitUntil(end - 14 * Day + EightWeeks + Hour);
        server.Publish(player.Resource = late.Resource = "v2");
        var told = (await player.CallAsync<ApiResponseBase>(Endpoints.DayBreak)).Shared!.ApiUserData!;
        // The client is told to drop what it holds of the old run: the points and the pass level
        // come back marked as deleted instead of just missing.
        Assert.True(told.UserEventPoint!.Single(held => held.EventPointId == Lanterns).IsDeleted && told.UserEventMissionPassLevel!.Single(held => held.EventId == Lanterns).IsDeleted);
        var anew = await player.CallAsync<EventMainResponse>(Endpoints.Event, Lanterns);
        Assert.Equal((0, RankingState.InProgress, 0), (anew.Rank, anew.RankingState, anew.MiniGameInfos!.Max(game => game.HighScore)));
        Assert.Equal(0, (await RankingAsync(player, Lanterns)).Point);
        Assert.All((await player.CallAsync<EventMissionResponse>(Endpoints.EventMissions, Lanterns)).Missions!, mission => Assert.Equal(0, mission.ReceivedContentsId));
        // Who stayed away for all that time still gets what they won.
        Assert.Equal(2, await PrizesAsync(late));
    }

    [Fact]
    public async Task What_was_reached_and_not_collected_comes_as_a_present_once_a_festival_is_over()
    {
        // A day and five signs bring 50 points, and those the first level of the pass.
        var late = await TestPlayer.JoinAsync(server);
        foreach (var guest in new[] { player, late }) await TapAsync(Lanterns, 5, guest);
        var end = TestServer.Noon + 12 * Day;
        WaitUntil(end - 60);
        var signs = (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, Lanterns)).EventSuddenlyGoodTimeline!;
        // In the last minute signs are due at 40 and 20 seconds before the end, and none at the
        // end itself.
        Assert.Equal([end - 40, end - 20], signs);
        // While the festival runs, a reward can still be collected by hand, so nothing is sent
        // yet.
        Assert.Equal(0, await DeliveredAsync(player, FestivalKoban));
        var points = (await RankingAsync(player, Lanterns)).Point;
        WaitUntil(end);
        // Two signs popped up in time, and the client reports them at dusk.
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([], Lanterns, [.. signs, end])));
        // No mission was collected, so the points come from five signs and each is worth a fifth
        // of them. Two more signs turn 100 into 140; a result of 160 would mean that the third,
        // stamped with the very end, was counted as well.
        Assert.Equal(points + 2 * points / 5, (await RankingAsync(player, Lanterns)).Point);
        // The second look must find the same 10, as a delivery happens once and not at each visit
        // to the present box.
        for (var look = 0; look < 2; look++) Assert.Equal(10, await DeliveredAsync(player, FestivalKoban));
        // Whoever comes when the content has long gone on to the next run.
        WaitUntil(end - 14 * Day + EightWeeks + Hour);
        server.Publish(player.Resource = late.Resource = "v2");
        // The late player is asked twice for the same reason: the first call may deliver, the
        // second must not add to it.
        foreach (var guest in new[] { player, late, late }) Assert.Equal(10, await DeliveredAsync(guest, FestivalKoban));
    }

    /// <summary>
    /// Each string takes the place of the "/" in the ids and bodies of stored points, pass levels
    /// and missions, so that the run can't be read from them in the usual way.
    /// </summary>
    [Theory]
    [InlineData("-")]
    [InlineData("/x")]
    [InlineData("/1/")]
    public async Task Records_that_name_no_run_in_their_ids_are_passed_over(string instead)
    {
        await TapAsync(Lanterns, 5);
        await ReceiveMissionsAsync(1101);
        // The change is made to the stored tables between a kill and the next start, so the server
        // meets the records when it loads them and not through its own calls.
        await server.RestartAfterKillAsync(string.Concat(new[] { "records", "past_records" }
            .Select(table => $"UPDATE {table} SET id = replace(id, '/', '{instead}'), body = replace(body, '/', '{instead}') WHERE kind IN ('UserEventPoint', 'UserEventMissionPassLevel', 'UserMission');")));
        // The waits add up to 0, 13 and 69 days: during the festival, after its end on day 12, and
        // past the start of the next run on day 54. Login, missions and presents must answer OK at
        // each.
        foreach (var days in new[] { 0, 13, 56 })
        {
            server.Wait(days * Day);
            foreach (var endpoint in new[] { Endpoints.Login, Endpoints.Missions, Endpoints.Presents }) Assert.Equal(StatusCode.OK, await player.StatusAsync(endpoint));
        }
    }

    /// <summary>
    /// The clock is wrong for just one start, eleven years behind or one year ahead, and is then
    /// set right. What the player had before must be there again afterwards.
    /// </summary>
    [Theory]
    [InlineData(-11 * 365 * Day)]
    [InlineData(365 * Day)]
    public async Task One_start_with_a_wrong_clock_costs_nothing(int wrong)
    {
        // Stands for one start of the game: new content for the day the clock shows, a login and a
        // collection of revenue. It returns the player's state as JSON text, so that two starts
        // can be compared in one assertion.
        async Task<string> StartAsync(string version)
        {
            server.Publish(player.Resource = version);
            var told = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
            Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.ReceiveLeaveRevenue));
            // Deleted rows are dropped and mission pages sorted by id, so neither leftovers nor
            // order make a difference. ReceivedContentsId is set to 0 to keep it out of the
            // comparison.
            return JsonSerializer.Serialize(new
            {
                Points = told.UserEventPoint!.Where(held => !held.IsDeleted), Levels = told.UserEventMissionPassLevel!.Where(held => !held.IsDeleted),
                Missions = told.UserMissions!.Where(page => !page.IsDeleted && page.MissionId is 101 or 104 or 201 or 203 or 1101 or 1102 or 1103).OrderBy(page => page.Id).Select(page => page with { ReceivedContentsId = 0 }), Purchases = told.UserShopItemGroups!.Where(made => !made.IsDeleted),
                Scores = told.UserMiniGames!.Select(game => (game.MiniGameId, game.HighScore, game.PermanentHighScore).ToString()),
            });
        }

        await TapAsync(Lanterns, 5);
        await player.StatusAsync(Endpoints.EventMiniGameResult, Lanterns, new MiniGameResultRequest { MiniGameId = 111, Score = 9 });
        await player.StatusAsync(Endpoints.MiniGameResult, 0, new MiniGameResultRequest { MiniGameId = 1, Score = 9 });
        await ReceiveMissionsAsync(1101, 1102, 1103);
        await ReceivePassAsync();
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(TicketAtTheStall, 1)));
        var before = await StartAsync("v2");
        // A player without an entry counts as rank 100, which leaves the range below as wide as
        // the ranking.
        var rank = (await player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf?.Rank ?? 100;
        server.Wait(wrong);
        await StartAsync("v3");
        server.Wait(-wrong);
        Assert.Equal(before, await StartAsync("v4"));
        // A smaller number is a better rank, so the player may have risen but not fallen.
        Assert.InRange((await player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf!.Rank, 1, rank);
        // What the other day seemed to end was sent, and is not there to collect a second time.
        Assert.Equal(StatusCode.MISSION_NOT_ACHIEVED, await player.StatusAsync(Endpoints.ReceiveMissions, body: new ReceiveMissionRewardRequest { MissionIds = [101, 104] }));
        server.Wait(Day);
        // Revenue was also collected under the wrong clock. If that moment still counted, one that
        // lies a year ahead would hold the revenue at zero after this day of waiting.
        Assert.NotEqual("0", (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
    }

    [Fact]
    public async Task Coins_that_were_earned_before_there_was_a_ranking_count()
    {
        server.Wait(Day);
        await player.CallAsync<ApiResponseBase>(Endpoints.ReceiveLeaveRevenue);
        var before = (await player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf;
        Assert.NotNull(before);
        // Takes away the stored coin totals and sets the database version back to 3. The start
        // that follows has to work out the same ranking entry from what else is stored.
        await server.RestartAfterKillAsync("DELETE FROM records WHERE kind = 'CoinsEarned'; PRAGMA user_version = 3");
        Assert.Equal(before, (await player.CallAsync<RankingResponse>(Endpoints.RankingTop)).MySelf);
    }

    /// <summary>
    /// Runs on a second server with the default small content instead of the real festivals.
    /// Festivals 9 and 3 are refused outright, 2 can be looked at but pays nothing, and 1 does
    /// both.
    /// </summary>
    [Theory]
    [InlineData(9, StatusCode.FEATURE_NOT_OPEN, StatusCode.FEATURE_NOT_OPEN)]
    [InlineData(3, StatusCode.FEATURE_NOT_OPEN, StatusCode.FEATURE_NOT_OPEN)]
    [InlineData(2, StatusCode.OK, StatusCode.EVENT_NOT_OPEN)]
    [InlineData(1, StatusCode.OK, StatusCode.OK)]
    public async Task Events_that_are_over_unknown_or_without_dates_are_refused(int festival, int look, int receive)
    {
        await using var small = await TestServer.StartAsync();
        var visitor = await TestPlayer.JoinAsync(small);
        foreach (var endpoint in new[] { Endpoints.Event, Endpoints.EventMissions, Endpoints.EventRanking, Endpoints.EventRankingTop })
            Assert.Equal(look, await visitor.StatusAsync(endpoint, festival));
        Assert.Equal(receive, await visitor.StatusAsync(Endpoints.ReceiveEventMissionPass, festival));
    }

    /// <summary>While a player rests the others pass them, one after the other and never back again.</summary>
    async Task RestAsync(long until)
    {
        for (var before = 0; server.Now.ToUnixTimeSeconds() < until - Hour; server.Wait(Hour))
        {
            var rank = (await RankingAsync(player, Blossoms)).Rank;
            if (before > 0) Assert.InRange(rank - before, 0, 6);
            before = rank;
        }
        WaitUntil(until);
    }

    /// <summary>
    /// Asks for the signs, lets ten minutes pass so that they lie in the past, and reports the
    /// first of them. At one sign every 20 seconds that is time for 30, the most a test here asks
    /// for; a count beyond the timeline would throw. Each call moves the clock for all players.
    /// </summary>
    async Task TapAsync(int festival, int count, TestPlayer? guest = null)
    {
        guest ??= player;
        var signs = (await guest.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, festival)).EventSuddenlyGoodTimeline!;
        server.Wait(600);
        await guest.CallAsync<ApiResponseBase>(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([], festival, signs[..count]));
    }

    /// <summary>
    /// Sent by the first player and for the first festival only.
    /// </summary>
    Task<ReceiveMissionRewardResponse> ReceiveMissionsAsync(params int[] missions) =>
        player.CallAsync<ReceiveMissionRewardResponse>(Endpoints.ReceiveEventMissions, Lanterns, new ReceiveMissionRewardRequest { MissionIds = missions });

    async Task<IEnumerable<int>> ReceivePassAsync() =>
        (await player.CallAsync<EventMissionPassRewardReceiveResponse>(Endpoints.ReceiveEventMissionPass, Lanterns)).Rewards!.Select(reward => reward.RewardId);

    /// <summary>How many of an item lie in the present box because nobody had collected them.</summary>
    static async Task<int> DeliveredAsync(TestPlayer guest, int item) =>
        (await guest.CallAsync<PresentResponse>(Endpoints.Presents)).List!.Where(present => present.PresentTextId == Uncollected && present.ItemId == item)
            .Sum(present => int.Parse(present.Value!, CultureInfo.InvariantCulture));

    static Task<EventRankingTopResponse> RankingAsync(TestPlayer guest, int festival) => guest.CallAsync<EventRankingTopResponse>(Endpoints.EventRanking, festival);

    /// <summary>
    /// Counts presents, not what they are worth, unlike the sum above.
    /// </summary>
    static async Task<int> PrizesAsync(TestPlayer guest) =>
        (await guest.CallAsync<PresentResponse>(Endpoints.Presents)).List!.Count(present => present.PresentTextId == RankingPresent);

    /// <summary>
    /// Turns a moment into a distance from the server's clock. A moment already past gives a
    /// negative wait.
    /// </summary>
    void WaitUntil(long time) => server.Wait((int)(time - server.Now.ToUnixTimeSeconds()));

    /// <summary>
    /// The server calls this while it is still starting, when the field is null; the content is
    /// then built for the noon at which its clock begins. Later calls take the date from the
    /// running clock, in UTC.
    /// </summary>
    void Publish(string folder, string version) =>
        SmallContent.Publish(folder, version, MasterData.BuildFile(DateOnly.FromDateTime((server?.Now ?? DateTimeOffset.FromUnixTimeSeconds(TestServer.Noon)).UtcDateTime)), MasterData.Rules);
}

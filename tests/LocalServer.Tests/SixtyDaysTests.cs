/*
 * Plays 60 days against a running server and keeps a second set of books in a Diary, then compares
 * the two after each visit. A visit runs in a fixed order: arrive, take stamps, receive the
 * absence, play, run the diner, collect. Each step notes in the diary what the server accepted,
 * and the last one demands equal mission scores before it takes the rewards. GainAsync wraps the
 * calls that give something and checks the player's possessions before and after. The steps share
 * the fields below, above all the state of the last login and the number of the first unpaid
 * cycle.
 */
using System.Globalization;
using System.Text.Json;
using Hidamari.ContentPack.Masters;
using Hidamari.LocalServer.Restaurant;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>Two months of the real game on the real server, with a player who keeps a diary and now and then stays away.</summary>
public sealed class SixtyDaysTests
{
    /// <summary>
    /// Times are in seconds. A Cycle runs from one opening of the diner to the next, and after Half
    /// of it the test collects the revenue.
    /// </summary>
    const int Day = 86400, Half = 600, Cycle = 1200, Coin = 101000001, SparklingGem = 101000003, SparklingPurse = 101000004;

    /// <summary>
    /// A fixed seed, so the draws come in the same sequence on each run; an added or removed call
    /// shifts all later ones.
    /// </summary>
    readonly Random random = new(5);
    /// <summary>
    /// Best score by mini game id since the week began; a medal counts only when this is passed.
    /// </summary>
    readonly Dictionary<int, int> bestOfWeek = [];
    DateTime today = new(2026, 4, 1);
    MemoryDatabase masters = null!;
    Diary diary = null!;
    TestServer server = null!;
    TestPlayer player = null!;
    ApiUserData state = null!;
    /// <summary>
    /// The field unpaidDay is a cycle number counted from the end of the tutorial, not a calendar
    /// day: all cycles before it are settled. The fields eventPoints and passLevel belong to the
    /// current event and start again with the next. The -1 in leftOpen below matches no cycle.
    /// </summary>
    int visits, week, unpaidDay, eventPoints, passLevel;
    (int Day, int Guests) leftOpen = (-1, 0);

    [Fact, Trait("speed", "slow")]
    public async Task Missions_count_all_that_was_done_and_every_gift_comes_once()
    {
        // The server must start before the diary is made, because Publish fills the masters that
        // the diary reads.
        server = await TestServer.StartAsync(publish: Publish);
        await using var _ = server;
        diary = new Diary(masters);
        player = await TestPlayer.JoinAsync(server);
        for (var day = 0; day < 60; day++)
        {
            // Stays away on days 5, 14, 23 and so on up to 59, which leaves 53 visits. The day
            // before each gap is one on which the player leaves early, so an open diner also meets
            // a longer absence.
            if (day % 9 == 5) continue;
            await ArriveAsync(day);
            await TakeStampsAsync();
            await ReceiveAbsenceAsync();
            await PlayAsync();
            await RunTheDinerAsync(leavesEarly: day % 3 == 1);
            await CollectAsync();
        }
    }

    int EventPointItem => masters.EventPointMasterTable.FindByEventId(diary.Event)!.ItemId;

    async Task ArriveAsync(int day)
    {
        today = new DateTime(2026, 4, 1).AddDays(day);
        var before = week;
        // Weeks are counted from Monday, 30 March, two days before day 0. Day 4 gives 6 / 7 = 0,
        // and day 6 gives 8 / 7 = 1. The comparison is with the last visit, so a week that begins
        // on a skipped day is still noticed.
        week = (int)(today - new DateTime(2026, 3, 30)).TotalDays / 7;
        if (week != before) server.Publish(player.Resource = $"week{week}");

        // At an opening in the afternoon.
        var opening = (state?.User ?? (await StateAsync()).User!).TutorialEndAt;
        var from = TestServer.Noon + day * Day + random.Next(8 * 3600);
        // Rounds up to the next opening and adds five seconds. If the drawn time lies 3000 seconds
        // after the tutorial, (3000 + 1199) / 1200 = 3, so the visit begins at 3605.
        WaitUntil(opening + (from - opening + Cycle - 1) / Cycle * Cycle + 5);

        // The new day, week and event must be opened before the login is noted, or it would count
        // for the old ones.
        diary.StartDay();
        if (week != before) diary.StartWeek();
        if (week != before) bestOfWeek.Clear();
        // Needs the clock already moved, as the event is chosen by the server's time.
        var festival = masters.EventMasterTable.All.First(row => JapanTime.IsWithin(row.StartAt, row.EndAt, server.Now.ToUnixTimeSeconds())).Id;
        if (festival != diary.Event)
        {
            diary.StartEvent(festival);
            eventPoints = passLevel = 0;
        }
        diary.Did(MissionAchieveType.Login);
        state = await StateAsync();
    }

    async Task TakeStampsAsync()
    {
        // Counts visits and not days, so an absence skips no stamp. The left side is read before
        // the increment: the first visit gives (1, 1), the eighth (1, 8).
        var (daily, firstWeek) = (visits % 7 + 1, ++visits);
        var gifts = masters.LoginBonusSheetMasterTable.All.Where(sheet => sheet.Day == (sheet.LoginBonusId == 1 ? daily : firstWeek)).ToList();
        var received = await GainAsync(gifts.Select(gift => (gift.ItemId, (decimal)gift.Value)), () => player.CallAsync<ReceiveLoginBonusResponse>(Endpoints.LoginBonus));
        // One day of a bonus may have several rows with a gift each, but the answer names only the
        // first row of each bonus.
        Assert.Equal(gifts.DistinctBy(gift => gift.LoginBonusId).Select(gift => gift.Id), received.ReceivedLoginBonuses!.Select(bonus => bonus.SheetId));
        Assert.Empty((await GainAsync([], () => player.CallAsync<ReceiveLoginBonusResponse>(Endpoints.LoginBonus))).ReceivedLoginBonuses!);
    }

    async Task ReceiveAbsenceAsync()
    {
        var opening = state.User!.TutorialEndAt;
        var running = (int)((server.Now.ToUnixTimeSeconds() - opening) / Cycle);
        var planner = new DayPlanner(masters, MasterData.Rules);
        // Adds up the guests of the unpaid cycles, at most AwayMaxDays of them, each times its
        // percentage, so the sum is in hundredths. The planner repeats the server's plan from the
        // same text of player id and cycle number. The cycle that was left open uses its known
        // guests and the higher rate for opened days.
        var bowls = Enumerable.Range(unpaidDay, running - unpaidDay).Take(MasterData.Rules.AwayMaxDays).Sum(number => number == leftOpen.Day
            ? leftOpen.Guests * MasterData.Rules.AwayOpenedPercent
            : planner.Plan($"{player.Id}/{number}", state.UserStore!.Level, opening + (long)Cycle * number).WinningData!.TotalCustomerNum * MasterData.Rules.AwayClosedPercent);
        var offered = decimal.Parse((await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total!, CultureInfo.InvariantCulture);
        var coins = offered * MasterData.Rules.AwayFactor;
        // The second round must bring nothing. With zero coins the first one expects no entry at
        // all, since Possessions leaves out zeros.
        for (var again = 0; again < 2; again++)
            await GainAsync(again == 0 && coins > 0 ? [(Coin, coins)] : [], () => player.CallAsync<ApiResponseBase>(Endpoints.ReceiveLeaveRevenue));
        diary.Did(MissionAchieveType.Coin, coins);
        diary.Did(MissionAchieveType.Noodle, bowls / 100 * MasterData.Rules.AwayFactor);
        unpaidDay = running;
    }

    async Task PlayAsync()
    {
        var grade = random.Next(1, 4);
        // As throughout this method, the diary is written only when the server says OK, so a
        // refused action must not show in the mission scores.
        if (await WorksAsync(Endpoints.BrushingFinish, 0, new BrushingFinishRequest("daily", grade, 1, null, 1, masters.BrushingPostureMasterTable.FindByPlayableCharacterId(1).First.PostureType)))
        {
            diary.Did(MissionAchieveType.Brushing);
            if (grade == 3) diary.Did(MissionAchieveType.BrushingSuccess);
        }

        var gachaOfEvent = masters.GachaGroupMasterTable.All.First(group => group.StartAt == masters.EventMasterTable.FindById(diary.Event)!.StartAt).Id;
        // The last digit tells the gachas of one group apart, so dividing by 10 gives the group
        // back and shows whether a draw belongs to the event. Number 41 comes twice to have a
        // repeated draw counted.
        foreach (var gacha in new[] { 11, 13, 41, 41, gachaOfEvent * 10 + 1, gachaOfEvent * 10 + 4 })
        {
            if (!await WorksAsync(Endpoints.DrawGacha, gacha)) continue;
            diary.Did(MissionAchieveType.Gacha, masters.GachaMasterTable.FindById(gacha)!.PullNumber, atEvent: gacha / 10 == gachaOfEvent);
            if (gacha == 41) diary.Did(MissionAchieveType.CoinGacha);
        }

        foreach (var game in masters.MiniGameMasterTable.All.Where(game => game.EventId == 0 || game.EventId == diary.Event)) await PlayAsync(game);

        var signs = (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, diary.Event)).EventSuddenlyGoodTimeline!;
        server.Wait(200);
        // Made into an array so that chance decides once for each sign. Every tapped sign is sent
        // twice but noted once, and only if its time has come after the 200 seconds.
        long[] tapped = [.. signs.Where(_ => random.Next(2) == 0)];
        if (await WorksAsync(Endpoints.SaveSuddenlyGood, 0, new SaveSuddenGoodSignRequest([], diary.Event, [.. tapped, .. tapped])))
            diary.Did(MissionAchieveType.EventGood, tapped.Count(sign => sign <= server.Now.ToUnixTimeSeconds()));
    }

    async Task PlayAsync(MiniGameMaster game)
    {
        var medals = masters.MiniGameMedalMasterTable.FindByMiniGameId(game.Id).ToList();
        // Reaches to a quarter above the highest medal: with 80 as the top the score lies between
        // 0 and 99. Both missed and won medals thus occur.
        var score = random.Next(medals.Max(medal => medal.Score) * 5 / 4);
        var (endpoint, atEvent) = game.EventId == 0 ? (Endpoints.MiniGameResult, false) : (Endpoints.EventMiniGameResult, true);
        if (!await WorksAsync(endpoint, game.EventId, new MiniGameResultRequest { MiniGameId = game.Id, Score = score, PlayTime = 30 })) return;
        diary.Did(MissionAchieveType.MiniGame, 1, atEvent);
        // One game can win several medals. With a best of 10 and a score of 20, medals at 15 and
        // 20 count, while one at 8 was already won this week.
        foreach (var medal in medals.Where(medal => bestOfWeek.GetValueOrDefault(game.Id) < medal.Score && medal.Score <= score))
            diary.Did((MedalType)medal.MedalType switch
            {
                MedalType.Gold => MissionAchieveType.MiniGameGold,
                MedalType.Silver => MissionAchieveType.MiniGameSilver,
                _ => MissionAchieveType.MiniGameBronze,
            }, 1, atEvent);
        // Must follow the loop, which still compares with the old best.
        bestOfWeek[game.Id] = Math.Max(bestOfWeek.GetValueOrDefault(game.Id), score);
    }

    async Task RunTheDinerAsync(bool leavesEarly)
    {
        var day = (await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame)).UserGame!;
        // Takes the four facilities of the lowest level and asks for one or two levels more than
        // the login told.
        foreach (var facility in state.UserFacilities!.OrderBy(facility => facility.Level).Take(4))
        {
            var levels = random.Next(1, 3);
            if (await WorksAsync(Endpoints.FacilityLevel, facility.FacilityId, new FacilitiesLevelRequest { Level = facility.Level + levels }))
                diary.Did(MissionAchieveType.Facility, levels);
        }
        if (leavesEarly)
        {
            // Remembers the guests of this cycle and leaves unpaidDay where it is, so the next
            // absence settles the cycle at the rate for an opened day.
            leftOpen = (unpaidDay, JsonSerializer.Deserialize<GeneratedMainGameData>(day.JsonGameData!, ProtocolJson.Options)!.WinningData!.TotalCustomerNum);
            return;
        }
        // With 5 seconds at arrival and 200 while playing, this makes 805 of 1200, so the revenue
        // is taken within the same cycle.
        server.Wait(Half);
        var revenue = (await player.CallAsync<ReceiveRevenueResponse>(Endpoints.ReceiveRevenue)).ReceiveRevenue!;
        Assert.Equal(StatusCode.STATUS_REVENUE_RECEIVED, await player.StatusAsync(Endpoints.ReceiveRevenue));
        diary.Did(MissionAchieveType.Noodle, decimal.Parse(revenue.Visitors!, CultureInfo.InvariantCulture));
        diary.Did(MissionAchieveType.Coin, decimal.Parse(revenue.Total!, CultureInfo.InvariantCulture));
        // Paid here, so the absence must not pay it again.
        unpaidDay++;
    }

    async Task CollectAsync()
    {
        state = await StateAsync();
        diary.Owns(MissionAchieveType.GetDecoType, state.UserDecorations!.Length);
        // Of the decorations for one place only the strongest counts, and the places are added up.
        // Unlike Did, Owns is given the whole present amount and not an increase.
        diary.Owns(MissionAchieveType.DecoDeck, state.UserDecorations.GroupBy(owned => masters.DecorationMasterTable.FindById(owned.DecorationId)!.PlaceId)
            .Sum(place => place.Max(owned => owned.EffectValue)));
        var missions = masters.MissionMasterTable.All.Where(mission => mission.EventId == 0 || mission.EventId == diary.Event).ToList();
        var told = state.UserMissions!.ToDictionary(record => record.MissionId, record => decimal.Parse(record.Score!, CultureInfo.InvariantCulture));
        // A mission the server does not mention counts as 0. The date and id are kept only to make
        // a failure readable.
        var wrong = missions.Select(mission => (today, mission.Id, Done: diary.ScoreOf(mission), Told: told.GetValueOrDefault(mission.Id)))
            .Where(mission => mission.Done != mission.Told).ToList();
        Assert.Empty(wrong);

        var badge = (await player.CallAsync<MissionListResponse>(Endpoints.Missions)).Shared!.Badge!;
        await CollectAsync(missions.Where(mission => mission.EventId == 0), badge.MissionIds!, Endpoints.ReceiveMissions, 0);
        await CollectAsync(missions.Where(mission => mission.EventId != 0), badge.EventMissionIds!, Endpoints.ReceiveEventMissions, diary.Event);
        // Last, because the missions collected just before may give event points that reach new
        // pass levels.
        await CollectPassAsync();
    }

    async Task CollectAsync(IEnumerable<MissionMaster> missions, int[] ready, Endpoint endpoint, int festival)
    {
        // Made into a list because it is read several times, while the diary should hand out each
        // step once.
        var steps = missions.SelectMany(diary.Collect).ToList();
        eventPoints += steps.Where(step => step.RewardItemId == EventPointItem).Sum(step => step.RewardValue);
        Assert.Equal(steps.Select(step => step.MissionId).Distinct(), ready);
        // Names each mission twice, and the gain below must still be single.
        var request = new ReceiveMissionRewardRequest { MissionIds = [.. ready, .. ready] };
        if (ready.Length > 0)
        {
            var collected = await GainAsync(steps.Select(step => (step.RewardItemId, (decimal)step.RewardValue)), () => player.CallAsync<ReceiveMissionRewardResponse>(endpoint, festival, request));
            Assert.Equal(steps.Select(step => (step.RewardItemId, step.RewardValue)), collected.Rewards!.Select(reward => (reward.ItemId, reward.Count)));
            Assert.Empty((festival == 0 ? collected.Shared!.Badge!.MissionIds : collected.Shared!.Badge!.EventMissionIds)!);
        }
        // Also runs when nothing was ready; the empty request must then be refused in the same
        // way.
        Assert.Equal(StatusCode.MISSION_NOT_ACHIEVED, (await GainAsync([], () => player.CallAsync<ApiResponseBase>(endpoint, festival, request))).Shared!.Status);
    }

    /// <summary>The levels that were reached since the last time, with both rewards each.</summary>
    async Task CollectPassAsync()
    {
        var reached = masters.EventMissionPassLevelMasterTable.FindByEventId(diary.Event).Where(level => level.NextUpgradePoint <= eventPoints && level.Level > passLevel).ToList();
        var rewards = reached.SelectMany(level => new[] { level.NormalRewardId, level.PremiumRewardId }).SelectMany(id => masters.EventMissionPassRewardMasterTable.FindByRewardId(id));
        await GainAsync(rewards.Select(reward => (reward.ItemId, (decimal)reward.ItemCount)), () => player.CallAsync<ApiResponseBase>(Endpoints.ReceiveEventMissionPass, diary.Event));
        // Relies on levels numbered without gaps: from level 2, reaching 3 and 4 gives 2 + 2 = 4.
        passLevel += reached.Count;
    }

    /// <summary>Checks that the player has exactly that much more after the call.</summary>
    async Task<T> GainAsync<T>(IEnumerable<(int Item, decimal Count)> gifts, Func<Task<T>> call)
    {
        var before = Possessions(await StateAsync());
        var answer = await call();
        // Adds up gifts of the same item. A gift with count 0 would fail the comparison, so
        // callers leave it out.
        foreach (var (item, count) in gifts) before[item] = before.GetValueOrDefault(item) + count;
        Assert.Equal(before.OrderBy(held => held.Key), Possessions(await StateAsync()).OrderBy(held => held.Key));
        return answer;
    }

    /// <summary>
    /// Brings all holdings to item ids, the form in which gifts are named. Both gem purses count as
    /// one item, deleted event points are skipped and zeros dropped. A gift of a kind not listed
    /// here fails in GainAsync, so a new kind needs its own line.
    /// </summary>
    Dictionary<int, decimal> Possessions(ApiUserData told) => new[]
    {
        told.UserCurrency!.Select(purse => (purse.CurrencyId == SparklingPurse ? SparklingGem : purse.CurrencyId, purse.Value)),
        (told.UserTicket ?? []).Select(held => (masters.TicketMasterTable.FindById(held.TicketId)!.ItemId, (decimal)held.Value)),
        (told.UserPouch ?? []).Select(held => (masters.PouchMasterTable.FindById(held.PouchId)!.ItemId, (decimal)held.Value)),
        (told.userOvalCoins ?? []).Select(held => (masters.OvalCoinMasterTable.FindById(held.OvalCoinId)!.ItemId, (decimal)held.Value)),
        (told.UserEventPoint ?? []).Where(held => !held.IsDeleted).Select(held => (masters.EventPointMasterTable.FindById(held.EventPointId)!.ItemId, (decimal)held.Value)),
        (told.UserDecorations ?? []).Select(held => (masters.DecorationMasterTable.FindById(held.DecorationId)!.ItemId, (decimal)held.Value)),
    }.SelectMany(kind => kind).Where(held => held.Item2 != 0).GroupBy(held => held.Item1).ToDictionary(item => item.Key, item => item.Sum(held => held.Item2));

    async Task<bool> WorksAsync(Endpoint endpoint, int id, object? body = null) => await player.StatusAsync(endpoint, id, body) == StatusCode.OK;

    async Task<ApiUserData> StateAsync() => (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;

    void WaitUntil(long time) => server.Wait((int)(time - server.Now.ToUnixTimeSeconds()));

    /// <summary>With the dates of the events around today.</summary>
    void Publish(string folder, string version)
    {
        // Reads today, which therefore has to be set before the server publishes. Test and server
        // work from the same bytes, so their masters cannot differ.
        var file = MasterData.BuildFile(DateOnly.FromDateTime(today));
        masters = new MemoryDatabase(file);
        SmallContent.Publish(folder, version, file, MasterData.Rules);
    }
}

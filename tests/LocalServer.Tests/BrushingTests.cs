/*
 * Checks brushing and what it brings: friendship, gems, costumes and the rights that are used up
 * for it. Each test starts a server of its own, and most send variations of one valid request,
 * wellDone, each changed in the field that matters. StateAsync reads the whole state back through
 * a login, which lets tests compare it before and after.
 */
using System.Net;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class BrushingTests
{
    /// <summary>
    /// A brushing paid by ticket with 3 points, the most that posture 1 can bring; tests change
    /// single fields with "with", so this one stays as it is.
    /// </summary>
    static readonly BrushingFinishRequest wellDone = new("ticket", 3, 1, TicketId: 1, SelectBrushId: 1, SelectPostureType: 1);

    [Fact]
    public async Task Friendship_grows_by_what_was_sent_up_to_the_highest_level()
    {
        await using var server = await TestServer.StartAsync();
        // The fixed seed gives the same brushings in each run, so a failure can be repeated.
        var random = new Random(7);
        for (var visitor = 0; visitor < 10; visitor++)
        {
            var player = await TestPlayer.JoinAsync(server);
            // Kept by the test alone, as a second reckoning to hold against each answer of the
            // server.
            var (sum, level) = (0, 1);
            for (var brushing = 0; brushing < 100; brushing++)
            {
                // From level 2 on, another posture brings three times as much.
                var (posture, reward) = level > 1 && random.Next(2) == 0 ? (2, 3) : (1, 1);
                // Next leaves out its upper end, so this gives 1 to 3 points, or 3, 6 or 9 with
                // posture 2.
                var points = random.Next(1, 4) * reward;
                var done = await player.CallAsync<BrushingFinishResponse>(Endpoints.BrushingFinish, body: wellDone with { AcquiredFriendshipPoint = points, SelectPostureType = posture });
                sum += points;
                var isHighest = sum >= (SmallContent.BestFriends - 1) * SmallContent.PointsPerLevel;
                // With P points to a level, a sum of 2P + 1 means level 3 and 1 point towards the
                // next. At the highest level the points stay at 0, whatever else comes in.
                level = isHighest ? SmallContent.BestFriends : 1 + sum / SmallContent.PointsPerLevel;
                Assert.Equal((level, isHighest ? 0 : sum % SmallContent.PointsPerLevel), (done.AfterFriendshipLv, done.AfterFriendshipPoint));
            }
            var state = await StateAsync(player);
            // A hundred brushings are enough to reach the top, and they end with no tickets of
            // this kind left.
            Assert.Equal((SmallContent.BestFriends, 0), (state.UserCharacters!.Single().FriendshipLv, state.UserCharacters!.Single().FriendshipPoint));
            Assert.Equal(300, state.UserCurrency!.Single(purse => purse.CurrencyId == SmallContent.Gem).Value);
            Assert.Equal(0, state.UserTicket!.Single(ticket => ticket.TicketId == 1).Value);
        }
    }

    [Fact]
    public async Task Each_day_has_its_brushings_and_each_right_serves_once()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // No ticket is named, since the right comes from the day or from an advertisement.
        Task<int> Brush(string right) => player.StatusAsync(Endpoints.BrushingFinish, body: wellDone with { ConsumeType = right, TicketId = null });
        Task Watch() => player.StatusAsync(Endpoints.AdvertViews, body: new AdvertisingViewRequest("brushing", 1));

        for (var day = 0; day < 2; day++)
        {
            Assert.Equal(StatusCode.OK, await Brush("daily"));
            Assert.Equal(StatusCode.BRUSHING_FREE_EXECUTED, await Brush("daily"));
            // Three brushings a day by advertisement. The second day's loop starts at 1, because
            // the view carried over midnight has already used the first.
            for (var extra = day; extra < 3; extra++)
            {
                // Shows that the view before it was used up: each one serves a single brushing.
                Assert.Equal(StatusCode.BRUSHING_NOT_SEEN_THE_AD, await Brush("ad"));
                await Watch();
                Assert.Equal(StatusCode.OK, await Brush("ad"));
            }
            // A fourth view does not lift the limit, but it is not lost either, and serves after
            // midnight.
            await Watch();
            Assert.Equal(StatusCode.BRUSHING_AD_EXECUTED, await Brush("ad"));
            var left = await player.CallAsync<BrushingRightResponse>(Endpoints.BrushingRight);
            Assert.Equal((false, false), (left.IsAvailableDaily, left.IsAvailableAd));
            // From noon to midnight on the first day, so the next round meets a new day.
            server.Wait(12 * 3600);
            // What was watched before midnight still serves, as the first one of the new day.
            if (day == 0) Assert.Equal(StatusCode.OK, await Brush("ad"));
        }
    }

    [Fact]
    public async Task Refused_brushing_costs_and_gives_nothing()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var before = JsonSerializer.Serialize(await StateAsync(player), ProtocolJson.Options);

        // Requests that are well formed but not covered by what the player has: these get a status
        // of their own.
        foreach (var (request, status) in new[]
        {
            (wellDone with { CharacterId = 2 }, StatusCode.CHARACTER_NOT_FOUND), (wellDone with { TicketId = 2 }, StatusCode.BRUSHING_NOT_ENOUGH_TICKETS),
            (wellDone with { TicketId = null }, StatusCode.BRUSHING_NOT_ENOUGH_TICKETS), (wellDone with { ConsumeType = "ad" }, StatusCode.BRUSHING_NOT_SEEN_THE_AD),
        })
            Assert.Equal(status, await player.StatusAsync(Endpoints.BrushingFinish, body: request));
        // Requests that no honest game could send at level 1, such as 4 points where 3 are the
        // most, or posture 2 before level 2. They are refused as bad requests, so the raw answer
        // is looked at.
        foreach (var request in new[]
        {
            wellDone with { AcquiredFriendshipPoint = 4 }, wellDone with { AcquiredFriendshipPoint = -1 }, wellDone with { SelectBrushId = 2 },
            wellDone with { SelectPostureType = 2 }, wellDone with { ConsumeType = "subscription" }, wellDone with { ConsumeType = null! },
        })
        {
            using var answer = await player.SendAsync(Endpoints.BrushingFinish, 0, JsonSerializer.Serialize(request, ProtocolJson.Options));
            Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
        }

        // Comparing the whole state as text also catches a ticket, gem or point that changed
        // unnoticed.
        Assert.Equal(before, JsonSerializer.Serialize(await StateAsync(player), ProtocolJson.Options));
    }

    [Fact]
    public async Task Costume_that_friendship_brought_counts_while_it_is_worn()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        Task<int> Wear(int costume, int cat = 1) => player.StatusAsync(Endpoints.ChangeCostume, body: new ExecuteCostumeChangeRequest(costume, cat));
        async Task<int> Effect() => (await player.CallAsync<CostumeResponse>(Endpoints.Costume)).CostumeEffectValueSum;

        Assert.Equal(StatusCode.COSTUME_NOT_FOUND, await Wear(SmallContent.Vest));
        // Seven times 3 points make 21, enough for the level that brings the vest.
        for (var brushing = 0; brushing < 7; brushing++) await player.StatusAsync(Endpoints.BrushingFinish, body: wellDone);
        // Owning the costume is not enough; the effect counts only once it is worn.
        Assert.Equal(0, await Effect());
        Assert.Equal(StatusCode.OK, await Wear(SmallContent.Vest));
        Assert.Equal(5, await Effect());
        // The cat refers to the id of the player's own costume record, not to the number of the
        // costume.
        Assert.Equal((await StateAsync(player)).UserCostumes!.Single().Id, (await StateAsync(player)).UserCharacters!.Single().WearCostumeId);

        // Level 3 brings the second cat. It is now found, but the vest belongs to the first one,
        // while cat 3 is still unknown.
        await player.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 3 });
        Assert.Equal(StatusCode.COSTUME_NOT_FOUND, await Wear(SmallContent.Vest, cat: 2));
        Assert.Equal(StatusCode.CHARACTER_NOT_FOUND, await Wear(SmallContent.Vest, cat: 3));
        Assert.Equal(5, await Effect());
        // Costume 0 takes off what is worn.
        Assert.Equal(StatusCode.OK, await Wear(0));
        Assert.Equal(0, await Effect());
    }

    [Fact]
    public async Task Cat_that_wore_its_everyday_clothes_as_a_costume_wears_none()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // Writes the old kind of records while the server is down, with the costume both owned and
        // worn. The user_version is set so that the start afterwards converts them.
        await server.RestartAfterKillAsync("""
            UPDATE records SET body = json_set(body, '$.wear_costume_id', 'costume-1') WHERE kind = 'UserCharacter';
            INSERT INTO records SELECT player_id, 'UserCostume', 'costume-1', '{"id":"costume-1","costume_id":1}' FROM records WHERE kind = 'UserCharacter';
            PRAGMA user_version = 1;
            """);
        var state = await StateAsync(player);
        // Both traces must go: the cat wears nothing, and the costume list is null rather than
        // empty.
        Assert.Equal(("", null), (state.UserCharacters!.Single().WearCostumeId, state.UserCostumes));
    }

    static async Task<ApiUserData> StateAsync(TestPlayer player)
    {
        var state = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        // The session can differ from login to login and would spoil the comparison of two states.
        state.User!.SessionId = "";
        return state;
    }
}

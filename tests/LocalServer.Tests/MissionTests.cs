/*
 * Checks what missions count, when their counts start again and which of them the badges report as
 * ready. The tests act through the player's calls, move the clock, and compare the mission scores
 * that a Login answer carries. Three of them also restart the server with SQL that changes its
 * stored records, to reach states that the calls alone do not produce.
 */
using System.Globalization;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class MissionTests
{
    [Fact]
    public async Task Missions_count_what_was_done_in_their_time_and_the_badges_follow()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        await player.CallAsync<ApiResponseBase>(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 3 });
        var signs = (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, 1)).EventSuddenlyGoodTimeline!;
        server.Wait(60);
        // The signs fall due 20, 40 and 60 seconds after the start, so the wait above makes them
        // tappable. The first is sent twice and must count once, which gives mission 5 a score of
        // 2.
        await player.CallAsync<ApiResponseBase>(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([], 1, [signs[0], signs[0], signs[1]]));
        // Two levels at once; a finished daily mission; a day; two signs of the one event; the two kinds of lamps.
        Assert.Equal([(1, 2), (2, 1), (3, 1), (5, 2), (7, 2), (8, 1)], await ScoresAsync(player));

        server.Wait(86400);
        // Missions 1 and 2 were of yesterday and are gone. The login inside ScoresAsync is the
        // only call of this day, and it is what raises missions 3 and 8 to 2.
        Assert.Equal([(3, 2), (5, 2), (7, 2), (8, 2)], await ScoresAsync(player));
        // From Wednesday to Monday.
        server.Wait(4 * 86400);
        var monday = await player.CallAsync<ApiResponseBase>(Endpoints.Login);
        Assert.Equal([3, 7], monday.Shared!.Badge!.MissionIds!);
        Assert.Equal([5, 8], monday.Shared.Badge.EventMissionIds!);
        // Mission 3 starts again on Monday, while mission 8 goes on. It stands at 3 and not at 6
        // because the player came on three days only: Wednesday, Thursday and Monday.
        Assert.Equal([(3, 1), (5, 2), (7, 2), (8, 3)], await ScoresAsync(player));
    }

    [Fact]
    public async Task Content_that_drops_a_step_locks_nobody_out_who_received_it()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        await player.StatusAsync(Endpoints.ReceiveMissions, body: new ReceiveMissionRewardRequest { MissionIds = [7] });
        // The stored record now names 799 as the step last received. Login must still answer, and
        // mission 7 must not come back as ready.
        await server.RestartAfterKillAsync("UPDATE records SET body = json_set(body, '$.received_contents_id', 799) WHERE id = 'mission-7/0'");
        var login = await player.CallAsync<ApiResponseBase>(Endpoints.Login);
        Assert.Equal([3], login.Shared!.Badge!.MissionIds!);
    }

    [Fact]
    public async Task Nobody_is_asked_to_raise_facilities_that_are_at_their_best()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        async Task<bool> IsAskedAsync() => (await player.CallAsync<MissionListResponse>(Endpoints.Missions)).Missions!.Any(mission => mission.MissionId == 1);
        Assert.True(await IsAskedAsync());
        await player.CallAsync<ApiResponseBase>(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 3 });
        // Level 5 is the highest that the server allows. The raise to 3 went through a call before
        // this, because only that counts for mission 1; a level written by SQL does not.
        await server.RestartAfterKillAsync("UPDATE records SET body = json_set(body, '$.level', 5) WHERE kind = 'UserFacility'");
        // Today it was done, and may wait to be collected.
        Assert.True(await IsAskedAsync());
        server.Wait(86400);
        Assert.False(await IsAskedAsync());
    }

    [Fact]
    public async Task What_an_older_server_kept_of_the_day_and_the_week_still_counts()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        await player.StatusAsync(Endpoints.MiniGameResult, body: new MiniGameResultRequest { MiniGameId = 1, Score = 9 });
        var before = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        // Turns the database back into the form of version 5, so that the next start has to
        // convert it. SQLite works out the right-hand sides from the old row, so body still has
        // its Kind when the new id and body are built. The operator -> keeps Date and Done as
        // JSON, where ->> would give plain values.
        await server.RestartAfterKillAsync(
            """
            DROP TABLE past_records;
            DELETE FROM records WHERE kind = 'WeekBest';
            UPDATE records SET id = body ->> 'Kind', body = json_object('Id', body ->> 'Kind', 'Date', body -> 'Date', 'Done', body -> 'Done') WHERE kind = 'OnceADay';
            PRAGMA user_version = 5
            """);
        var after = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        Assert.Equal(before.UserMissions, after.UserMissions);
        Assert.Equal(before.UserMiniGames, after.UserMiniGames);
    }

    /// <summary>
    /// Scores travel as text and are parsed here; sorting makes the comparison independent of the
    /// server's order. Reading is not neutral: the login itself counts as a visit.
    /// </summary>
    static async Task<IEnumerable<(int, int)>> ScoresAsync(TestPlayer player) =>
        (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserMissions!
            .Select(mission => (mission.MissionId, int.Parse(mission.Score!, CultureInfo.InvariantCulture))).Order();
}

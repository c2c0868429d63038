/*
 * Checks how the server keeps mini-game scores: the best of the week, the best of all time, runs
 * sent while the content changes, and runs it has to refuse. Each test starts its own server,
 * joins one player and posts results. Where time matters it moves the server's clock with Wait.
 * What was stored is then read back from the user data in a Login or Profile answer.
 */
using System.Net;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class MiniGameTests
{
    const int Day = 24 * 3600;

    [Fact]
    public async Task Best_score_of_the_week_ends_on_Monday_and_the_best_of_all_stays()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // Gives null as long as no run is stored. Single makes the test fail if the one game ever
        // had two records.
        async Task<(int Week, int Ever)?> Record() =>
            (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserMiniGames?.Single() is { } record ? (record.HighScore, record.PermanentHighScore) : null;

        Assert.Null(await Record());
        var today = DateTimeOffset.FromUnixTimeSeconds(TestServer.Noon).ToOffset(TimeSpan.FromHours(9)).DayOfWeek;
        // Sunday is 0 in DayOfWeek, so a Wednesday gives (8 - 3) % 7 = 5 days to wait and a Monday
        // gives 7 % 7 = 0.
        server.Wait((8 - (int)today) % 7 * Day);   // a Monday
        // The waits add up from Monday noon: Tuesday, Wednesday, Sunday noon, then half a day to
        // Monday 0:00 sharp, where 9 already replaces the 20 of the old week. A week later a run
        // of 0 leaves 0 for the week and 20 for ever.
        foreach (var (wait, score, week, ever) in new[] { (0, 8, 8, 8), (Day, 5, 8, 8), (Day, 20, 20, 20), (4 * Day, 0, 20, 20), (Day / 2, 9, 9, 20), (7 * Day, 0, 0, 20) })
        {
            server.Wait(wait);
            Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.MiniGameResult, body: new MiniGameResultRequest { MiniGameId = 1, Score = score }));
            Assert.Equal((week, ever), await Record());
        }

        // The bronze medal was won in two weeks, the silver one once.
        var missions = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserMissions!;
        Assert.Equal([(9, "2"), (10, "1")], missions.Where(mission => mission.MissionId >= 9).Select(mission => (mission.MissionId, mission.Score!)).Order());

        await player.StatusAsync(Endpoints.MiniGameResult, body: new MiniGameResultRequest { MiniGameId = 1, Score = 7 });
        server.Wait(7 * Day);
        // Any call tells a client that is still open.
        var told = (await player.CallAsync<ProfileResponse>(Endpoints.Profile)).Shared!.ApiUserData!.UserMiniGames!.Single();
        Assert.Equal((0, 20), (told.HighScore, told.PermanentHighScore));
        // The fall to 0 is told once; the next answer leaves the record out because nothing
        // changed since.
        Assert.Null((await player.CallAsync<ProfileResponse>(Endpoints.Profile)).Shared!.ApiUserData!.UserMiniGames);
    }

    [Fact]
    public async Task A_run_counts_although_new_content_came_in_the_middle_of_it()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        server.Publish("v2");
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.MiniGameResult, body: new MiniGameResultRequest { MiniGameId = 1, Score = 20 }));
        // Proves that the player still had the old content when the run above was accepted.
        Assert.Equal(StatusCode.VERSION_INVALID_RESOURCE, await player.StatusAsync(Endpoints.Missions));
        player.Resource = "v2";
        Assert.Equal(20, (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserMiniGames!.Single().HighScore);
    }

    /// <summary>
    /// A null status stands for a plain HTTP 400. The bounds are 0 to 99 points, and game 3 counts
    /// only when it is sent for event 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 99, StatusCode.OK)]
    [InlineData(1, 3, 5, StatusCode.OK)]
    [InlineData(0, 2, 5, StatusCode.MINI_GAME_NOT_OPEN)]
    [InlineData(0, 1, 100, null)]
    [InlineData(0, 1, -1, null)]
    [InlineData(0, 3, 5, null)]
    [InlineData(2, 3, 5, null)]
    [InlineData(0, 9, 5, null)]
    public async Task Only_runs_that_can_have_happened_count(int eventId, int game, int score, int? status)
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var body = JsonSerializer.Serialize(new MiniGameResultRequest { MiniGameId = game, Score = score }, ProtocolJson.Options);
        using var answer = await player.SendAsync(eventId == 0 ? Endpoints.MiniGameResult : Endpoints.EventMiniGameResult, eventId, body);
        Assert.Equal(status == null ? HttpStatusCode.BadRequest : HttpStatusCode.OK, answer.StatusCode);
        if (status != null) Assert.Equal(status, JsonSerializer.Deserialize<ApiResponseBase>(await answer.Content.ReadAsStringAsync(), ProtocolJson.Options)!.Shared!.Status);
        // A refused run must leave no record behind, not even one with 0 points.
        Assert.Equal(status == StatusCode.OK, (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserMiniGames != null);
    }
}

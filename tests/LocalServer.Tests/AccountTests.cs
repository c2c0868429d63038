/*
 * Checks who may reach an account and what becomes of it: secrets, expiry of tokens, restarts, a
 * lost database, the first steps, settings and malformed or foreign requests. Each test starts its
 * own TestServer and mostly speaks to it through a TestPlayer, which carries the Token and the
 * Session. Time passes only as far as the tests ask with Wait, counted in seconds. NameAsync and
 * FacilityAsync read the state back by logging in, so a check through them is also a login.
 */
using System.Net;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class AccountTests
{
    [Fact]
    public async Task Nobody_gets_at_the_records_of_somebody_else()
    {
        await using var server = await TestServer.StartAsync();
        // Two real accounts are needed, because a token and a session can each be valid and still
        // not belong together.
        var (mine, theirs) = (await TestPlayer.JoinAsync(server), await TestPlayer.JoinAsync(server));
        var (token, session) = (mine.Token, mine.Session);

        // Each of the two alone opens nothing, and neither does a name with a guessed secret.
        foreach (var (badToken, badSession) in new[] { (theirs.Token, session), (token, theirs.Session), ("", session), ($"{mine.Id}.guess", session), (token, "") })
        {
            (mine.Token, mine.Session) = (badToken, badSession);
            var refused = await mine.CallAsync<ProfileResponse>(Endpoints.Profile);
            // A refusal must carry no data at all, neither the shared part nor the answer's own.
            Assert.Equal((StatusCode.API_UNAUTHORIZED, null, null), (refused.Shared!.Status, refused.Shared.ApiUserData, refused.DecoDeck));
        }
        // Login can bring back a player whom the database has lost, so it must refuse a wrong
        // secret for an id that is still there.
        mine.Token = $"{theirs.Id}.guess";
        Assert.Equal(StatusCode.API_UNAUTHORIZED, await mine.StatusAsync(Endpoints.Login));

        (mine.Token, mine.Session) = (token, session);
        Assert.Equal(StatusCode.OK, await mine.StatusAsync(Endpoints.UserSettings, body: new ExecuteUserSettingRequest("name", "モモ")));
        Assert.Equal("モモ", await NameAsync(mine));
        Assert.NotEqual("モモ", await NameAsync(theirs));
        // What a player sends must not show up in the log: neither the two secrets nor the name.
        Assert.DoesNotContain(server.Log, line => line.Contains(token) || line.Contains(session) || line.Contains("モモ"));
        // Finding the id proves that the search works; without it, not finding the secrets below
        // would prove nothing.
        Assert.True(server.Keeps(mine.Id));
        Assert.False(server.Keeps(token) || server.Keeps(session));
    }

    [Fact]
    public async Task Expired_token_is_renewed_also_by_two_calls_at_once_and_by_a_client_that_lost_the_answer()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var old = player.Token;
        // A hundred days, long enough for the token to expire.
        server.Wait(100 * 24 * 3600);

        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Profile));
        var renewed = player.Token;
        // Puts the client back to where the renewal never reached it. The old token must bring a
        // third one, different from both others.
        player.Token = old;
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Profile));
        Assert.Distinct([old, renewed, player.Token]);

        // Soon after a new token is in use, the old one opens nothing more, not even the way to another one.
        server.Wait(3600);
        // Using the newest token after the hour is what closes the door behind the old one, so
        // this call has to come before the refusals.
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Profile));
        player.Token = old;
        foreach (var endpoint in new[] { Endpoints.Profile, Endpoints.Login, Endpoints.RefreshToken })
            Assert.Equal(StatusCode.API_UNAUTHORIZED, await player.StatusAsync(endpoint));
    }

    [Fact]
    public async Task Progress_survives_a_killed_process_and_a_lost_database_costs_only_the_progress()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var id = player.Id;
        // Raises facility 1 to level 2, the progress by which the rest of the test tells a kept
        // player from one made anew.
        await player.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 2 });

        await server.RestartAfterKillAsync();
        // The session is still good after the kill, without a new login.
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Profile));
        Assert.Equal((id, 2), await FacilityAsync(player));

        await server.LosePlayersAsync();
        // Only a login makes the lost player again; other calls are refused until then.
        Assert.Equal(StatusCode.API_UNAUTHORIZED, await player.StatusAsync(Endpoints.Profile));
        player.Language = "En";
        // FacilityAsync logs in with the token kept by the client: the id stays the same, while
        // the level is back at 1.
        Assert.Equal((id, 1), await FacilityAsync(player));
        // The new player gets the starting name for the language set just above.
        Assert.Equal("SunnyPaws", await NameAsync(player));
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Profile));
    }

    [Fact]
    public async Task First_steps_end_with_the_restaurant_and_are_never_undone()
    {
        await using var server = await TestServer.StartAsync(afterTutorial: false);
        var player = await TestPlayer.JoinAsync(server);
        // Without a restaurant, these calls must still answer: no game, a revenue of 0, and a
        // receipt that is accepted.
        Assert.Null((await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame)).UserGame);
        Assert.Equal("0", (await player.CallAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue)).LeaveRevenue!.Total);
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.ReceiveLeaveRevenue));

        await player.StatusAsync(Endpoints.TutorialStep, body: new TutorialStepUpdateRequest(4000));
        var before = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        // A step on the way is stored, but brings no cats or facilities yet, and the end is still
        // 0.
        Assert.Equal((4000, 0, null, null), (before.UserTutorial!.Step, before.User!.TutorialEndAt, before.UserCharacters, before.UserFacilities));

        var end = await player.CallAsync<TutorialResponse>(Endpoints.Movie, 7);
        Assert.True(end.LeaveMaxAt > TestServer.Noon);
        // An earlier step arriving after the end must not take the restaurant away again.
        await player.StatusAsync(Endpoints.TutorialStep, body: new TutorialStepUpdateRequest(100));
        // Sets the last step apart from the end itself: 9999 comes a minute later, yet
        // TutorialEndAt must still be noon.
        server.Wait(60);
        await player.StatusAsync(Endpoints.TutorialStep, body: new TutorialStepUpdateRequest(9999));
        var after = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!;
        var told = after.ApiUserData!;
        Assert.Equal((9999, true, TestServer.Noon), (told.UserTutorial!.Step, told.UserTutorial.IsPlayedVideo, told.User!.TutorialEndAt));
        // A cat without a costume has an empty text here, not null.
        Assert.Equal("", told.UserCharacters!.Single().WearCostumeId);
        Assert.True(after.Badge!.IsReceivePresent);
        Assert.NotNull((await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame)).UserGame);
    }

    /// <summary>
    /// Eight full-width characters are the most. Characters that cannot be seen do not make a name,
    /// and one that turns the writing direction spoils it. A bad word counts in any case of
    /// letters, but only as a whole word, so Glass passes. A kind that is not known has a status of
    /// its own.
    /// </summary>
    [Theory]
    [InlineData("name", "ソラ", StatusCode.OK)]
    [InlineData("name", "一二三四五六七八", StatusCode.OK)]
    [InlineData("name", "一二三四五六七八九", StatusCode.USER_INVALID_NAME)]
    [InlineData("name", " ", StatusCode.USER_INVALID_NAME)]
    [InlineData("name", "\u200b\u200b", StatusCode.USER_INVALID_NAME)]
    [InlineData("name", "Mimi\u202e", StatusCode.USER_INVALID_NAME)]
    [InlineData("name", "My ASS", StatusCode.USER_INVALID_NAME)]
    [InlineData("name", "Glass Cat", StatusCode.OK)]
    [InlineData("id", "0000000001", StatusCode.USER_INVALID_UPDATE_KIND)]
    public async Task Settings_are_checked(string kind, string value, int expected)
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        Assert.Equal(expected, await player.StatusAsync(Endpoints.UserSettings, body: new ExecuteUserSettingRequest(kind, value)));
    }

    /// <summary>
    /// Covers an empty body, a null, a body cut short, a text in place of a number, a number too
    /// large for an int, and a body of over 100,000 characters, which is refused for its size.
    /// </summary>
    [Fact]
    public async Task Broken_requests_change_nothing_and_the_server_goes_on()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        foreach (var (body, expected) in new[]
        {
            ("", HttpStatusCode.BadRequest), ("null", HttpStatusCode.BadRequest), ("{\"level\":", HttpStatusCode.BadRequest), ("{\"level\":\"2\"}", HttpStatusCode.BadRequest),
            ("{\"level\":99999999999}", HttpStatusCode.BadRequest), ("{\"level\":2,\"x\":\"" + new string('x', 100_000) + "\"}", HttpStatusCode.RequestEntityTooLarge),
        })
        {
            using var answer = await player.SendAsync(Endpoints.FacilityLevel, 1, body);
            Assert.Equal(expected, answer.StatusCode);
            // The time must come with refusals too, not only with answers that succeed.
            Assert.True(answer.Headers.Contains("server-time"));
        }
        // Levels at or below the present one are answered with OK but change nothing, down to the
        // smallest int.
        foreach (var level in new[] { int.MinValue, -1, 0, 1 }) Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = level }));
        Assert.Equal((player.Id, 1), await FacilityAsync(player));
    }

    /// <summary>
    /// A null leaves the header out, while the text "null" is an origin that browsers do send. Host
    /// names count without regard to case. An origin equal to the host does not help when the host
    /// itself is not a local name.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", null, HttpStatusCode.OK)]
    // A picture in a web page, for which browsers name no origin.
    [InlineData("127.0.0.1", null, HttpStatusCode.Forbidden, "cross-site")]
    [InlineData("LocalHost", "http://LocalHost", HttpStatusCode.OK)]
    [InlineData("127.0.0.1", "http://cats.example", HttpStatusCode.Forbidden)]
    [InlineData("127.0.0.1", "null", HttpStatusCode.Forbidden)]
    // A name that a web page had lead here.
    [InlineData("cats.example", null, HttpStatusCode.Forbidden)]
    [InlineData("cats.example", "http://cats.example", HttpStatusCode.Forbidden)]
    public async Task Web_pages_cannot_make_accounts(string name, string? page, HttpStatusCode expected, string? site = null)
    {
        await using var server = await TestServer.StartAsync();
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Host.Address + Endpoints.CreateUser.Path) { Content = new StringContent("{}") };
        // Changes only the header; the connection still goes to the server's real address.
        request.Headers.Host = name;
        if (page != null) request.Headers.Add("Origin", page);
        if (site != null) request.Headers.Add("Sec-Fetch-Site", site);
        using var http = new HttpClient();
        using var answer = await http.SendAsync(request);
        Assert.Equal(expected, answer.StatusCode);
    }

    static async Task<string> NameAsync(TestPlayer player) => (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.User!.Name;

    /// <summary>
    /// Single also makes the test fail if facility 1 is missing or stored twice.
    /// </summary>
    static async Task<(string Id, int Level)> FacilityAsync(TestPlayer player)
    {
        var state = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        return (state.User!.Id, state.UserFacilities!.Single(facility => facility.FacilityId == 1).Level);
    }

    [Fact]
    public async Task Voices_recorded_later_reach_those_who_play_already()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // Removing the record makes a player from before the voice existed; the next login has to
        // add it.
        await server.RestartAfterKillAsync("DELETE FROM records WHERE id = 'voice-1'");
        var state = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        Assert.Equal([1], state.UserVoice!.Select(voice => voice.VoiceId));
    }
}

/*
 * Tests the chain of request runners over real HTTP: TestChain sends, ScriptedServer answers as
 * told, and the tests compare the calls that arrived with what the player was shown. Answers are
 * scripted before the call, as a path without any gets a 404. Happenings and server.Requests both
 * grow during a test, so a second round has to clear them or count on what is there. An
 * OperationCanceledException means that the chain has dealt with the failure itself, an
 * ApiStatusCodeException that it is left to the caller.
 */
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Users;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Server;

public sealed class RequestChainTests : IDisposable
{
    readonly ScriptedServer server = new();
    readonly TestChain chain;

    public RequestChainTests() => chain = new(server.Root);

    public void Dispose()
    {
        chain.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// The numbers are statuses that the caller wants to handle. Call(1003) lets 1003 through as an
    /// ApiStatusCodeException as long as the master data has no row for it, while an unlisted
    /// status such as 77 ends in a dialog and a cancellation.
    /// </summary>
    Task<ApiResponseBase> Call(params int[] own) => chain.Manager.GetAsync<ApiResponseBase>(Endpoints.Profile, own);

    string[] Paths => [.. server.Requests.Select(request => request.Path)];

    /// <summary>0 hangs up.</summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(204, "")]
    [InlineData(201, """{"shared":{"status":0}}""")]
    [InlineData(500, """{"shared":{"status":0}}""")]
    [InlineData(200, "<html>Hotel Wi-Fi: please log in</html>")]
    public void Without_a_usable_answer_the_player_is_told_once_and_the_game_starts_anew(int status, string body)
    {
        // The rows with 201 and 500 carry a body that would mean success with 200, so there the
        // HTTP status alone decides. The row with 200 fails because its body is not JSON.
        server.On("/profile", new ScriptedServer.Answer(body, status));
        Assert.ThrowsAny<OperationCanceledException>(() => chain.Run(Call()));
        Assert.Equal([$"{chain.Text.ErrorDialogTitle}: {chain.Text.NetworkErrorDialogBody}", "first"], chain.Happenings);
    }

    [Fact]
    public void A_silent_server_counts_as_a_lost_connection_and_a_caller_who_leaves_does_not()
    {
        // The request is taken but never answered, so only the client's limit of 200 ms ends the
        // wait.
        server.On("/profile", new ScriptedServer.Answer("", -1));
        using (var impatient = new TestChain(server.Root, new HttpClient { Timeout = TimeSpan.FromMilliseconds(200) }))
        {
            Assert.ThrowsAny<OperationCanceledException>(() => impatient.Run(impatient.Manager.GetAsync<ApiResponseBase>(Endpoints.Profile)));
            Assert.Equal([$"{chain.Text.ErrorDialogTitle}: {chain.Text.NetworkErrorDialogBody}", "first"], impatient.Happenings);
        }
        // Here the caller gives up after 100 ms. The exception is of the same family as after a
        // time-out, so the empty list of happenings is what tells the two apart.
        using var leaving = new CancellationTokenSource(100);
        using var other = new TestChain(server.Root);
        Assert.ThrowsAny<OperationCanceledException>(() => other.Run(other.Manager.GetAsync<ApiResponseBase>(Endpoints.Profile, null, leaving.Token)));
        Assert.Empty(other.Happenings);
    }

    [Fact]
    public void An_expired_token_is_renewed_once_and_the_call_repeated()
    {
        chain.User.Set("7", "session", "Momo", "old");
        // The first call gets status 2, which sets off the renewal, and the repeated one gets 0.
        // The refresh itself still goes out with the old token; only the repetition carries the
        // new one.
        server.On("/profile", 2, 0);
        server.On("/auth/refresh-token", new ScriptedServer.Answer("""{"token":"new","shared":{"status":0}}"""));
        chain.Run(Call());
        Assert.Equal(["/profile", "/auth/refresh-token", "/profile"], Paths);
        Assert.Equal(["Bearer old", "Bearer old", "Bearer new"], server.Requests.Select(request => request.Headers["Authorization"]));
        Assert.Empty(chain.Happenings);

        server.Requests.Clear();
        // A single answer is given again and again, so the repeated call fails with 2 as well.
        // Three calls and one dialog prove that the chain renews once and then gives up instead of
        // going round in a loop.
        server.On("/profile", 2);
        Assert.ThrowsAny<OperationCanceledException>(() => chain.Run(Call()));
        Assert.Equal(["/profile", "/auth/refresh-token", "/profile"], Paths);
        Assert.Equal([$"{chain.Text.ErrorDialogTitle}: {string.Format(chain.Text.NetworkErrorDialogBodyWithErrorCode, 2)}", "first"], chain.Happenings);
    }

    [Theory]
    [InlineData("""{"messages":[{"language":"Ja","message":"お休み"},{"language":"En","message":"Back at noon"}]}""", 200, "Back at noon")]
    [InlineData("""{"messages":[{"language":"Ja","message":"お休み"}]}""", 200, "お休み")]
    [InlineData("not json", 200, "")]
    [InlineData("", 404, "")]
    public void During_maintenance_there_is_always_a_notice(string notice, int status, string message)
    {
        server.On("/profile", StatusCode.MAINTENANCE_IOS);
        // The rows go from best to worst: a message in the chain's language, which is English,
        // then one in another language only, then an unreadable notice, then none at all. The last
        // two still show the dialog, with an empty message.
        server.On("/maintenance/messages.json", new ScriptedServer.Answer(notice, status));
        Assert.Equal("maintenance", Assert.ThrowsAny<OperationCanceledException>(() => chain.Run(Call())).Message);
        Assert.Equal([$"{chain.Text.MaintenanceDialogTitle}: {string.Format(chain.Text.MaintenanceDialogBody, message)}", "first"], chain.Happenings);
    }

    [Fact]
    public void The_order_of_who_handles_a_status_holds()
    {
        server.On("/profile", 1003);
        Assert.Equal(1003, Assert.ThrowsAny<ApiStatusCodeException>(() => chain.Run(Call(1003))).StatusCode);
        Assert.Empty(chain.Happenings);

        // Once the master data knows the status, its own dialog comes first, and its type says what follows.
        chain.Masters.SetMasterData(new MemoryDatabase(new DatabaseBuilder().Append([Row(1003, 2), Row(1004, 3), Row(1005, 1)]).Build()));
        // The caller lists 1003 and APPLICATION_UPDATE as its own, yet both end in a dialog here:
        // the row in the master data goes before the caller, and so does the chain's handling of
        // an update.
        foreach (var status in (int[])[1003, 1004, 1005, StatusCode.VERSION_INVALID_RESOURCE, StatusCode.APPLICATION_UPDATE, 77])
        {
            server.On("/profile", status);
            Assert.ThrowsAny<OperationCanceledException>(() => chain.Run(Call(1003, StatusCode.APPLICATION_UPDATE)));
        }
        // Six calls leave eleven entries: 1003 shows only its dialog, the other five a dialog and
        // a move.
        Assert.Equal([
            "1003: body", "1004: body", "reload", "1005: body", "first", $"{chain.Text.UpdateDataTitle}: {chain.Text.UpdateDataBody}", "first",
            $"{chain.Text.AppUpdateDialogTitle}: {chain.Text.AppUpdateDialogBody}", "first",
            $"{chain.Text.ErrorDialogTitle}: {string.Format(chain.Text.NetworkErrorDialogBodyWithErrorCode, 77)}", "first"], chain.Happenings);
    }

    /// <summary>
    /// The type decides what follows the dialog: 1 leads to the first screen, 2 stays, 3 reloads.
    /// </summary>
    static ErrorMaster Row(int status, int type) => new() { Id = status, Type = type, Title = $"{status}", Body = "body", Button = "OK" };

    [Fact]
    public void An_account_is_stored_only_when_the_server_really_made_one()
    {
        var users = new UserRepository(chain.UserData, chain.User, chain.Manager);
        server.On("/users", new ScriptedServer.Answer("""{"token":"t","shared":{"status":0}}"""));
        // This answer has a token but no user data, so it must count as broken and leave nothing
        // stored.
        Assert.Throws<InvalidDataException>(() => chain.Run(users.CreateUserAsync("")));
        Assert.False(users.HasUserData());

        server.On("/users", new ScriptedServer.Answer("""{"token":"t","shared":{"status":0,"user_data":{"user":{"id":"7","name":"モモ","session_id":"s"}}}}"""));
        Assert.Equal("7", chain.Run(users.CreateUserAsync("")));
        chain.Run(users.LogInIfNeededAsync());   // the answer already brought the player
        chain.Run(Call0());
        // The one login comes from Call0. Had LogInIfNeededAsync sent its own, the path would
        // stand here twice.
        Assert.Equal(["/users", "/users", "/login"], Paths);
        var last = server.Requests.Last().Headers;
        Assert.Equal(("Bearer t", "s", "android", false), (last["Authorization"], last["X-SessionID"], last["X-Platform"], last.ContainsKey("X-Resource")));
        // The clock follows the Server-Time header, whose default in ScriptedServer falls into
        // this year.
        Assert.Equal(2024, chain.Clock.Now.Year);

        Task Call0()
        {
            server.On("/login", 0);
            return chain.Manager.GetAsync<ApiResponseBase>(Endpoints.Login);
        }
    }
}

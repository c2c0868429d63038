/*
 * Plays the part of the game's client towards a TestServer. JoinAsync creates a user and keeps the
 * token; after that CallAsync sends a request, renews an expired token and reads the answer, while
 * SendAsync below it does the bare HTTP. Token, Session and the other settable properties go out
 * as headers with each request, so a test changes them to pose as another device or an outdated
 * client.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>A client: it keeps what the server tells it and sends what a client sends.</summary>
sealed class TestPlayer(TestServer server)
{
    /// <summary>
    /// Shared by all players, which is why headers are set on each request and not on the client.
    /// </summary>
    static readonly HttpClient http = new();

    /// <summary>
    /// Stays empty until an answer brings user data.
    /// </summary>
    public string Id { get; private set; } = "";
    public string Token { get; set; } = "";
    public string Session { get; set; } = "";
    public string Resource { get; set; } = "v1";
    public string Terms { get; set; } = "2";
    public string Language { get; set; } = "Ja";

    public static async Task<TestPlayer> JoinAsync(TestServer server)
    {
        var player = new TestPlayer(server);
        // Token is still empty here, so this request goes out without an Authorization header.
        player.Token = (await player.CallAsync<UsersResponse>(Endpoints.CreateUser, body: new UsersRequest(null, null, null))).Token!;
        return player;
    }

    /// <summary>Calls once more with a new token when the old one has expired.</summary>
    public async Task<T> CallAsync<T>(Endpoint endpoint, int id = 0, object? body = null) where T : ApiResponseBase
    {
        // Turned into text once, so that the second attempt sends exactly the same body.
        var text = body is null ? null : JsonSerializer.Serialize(body, body.GetType(), ProtocolJson.Options);
        var answer = await CallOnceAsync<T>(endpoint, id, text);
        if (answer.Shared!.Status != StatusCode.API_TOKEN_EXPIRED) return answer;
        // Uses CallOnceAsync, since CallAsync could go round in circles if the refresh were
        // answered with an expired token too.
        Token = (await CallOnceAsync<RefreshTokenResponse>(Endpoints.RefreshToken, 0, null)).Token!;
        return await CallOnceAsync<T>(endpoint, id, text);
    }

    async Task<T> CallOnceAsync<T>(Endpoint endpoint, int id, string? body) where T : ApiResponseBase
    {
        using var answer = await SendAsync(endpoint, id, body);
        // Refusals arrive as a status inside the body, with HTTP 200 around them.
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
        var read = JsonSerializer.Deserialize<T>(await answer.Content.ReadAsStringAsync(), ProtocolJson.Options)!;
        // Answers without a user leave Id and Session as they were.
        if (read.Shared!.ApiUserData?.User is { } user) (Id, Session) = (user.Id, user.SessionId);
        return read;
    }

    public async Task<int> StatusAsync(Endpoint endpoint, int id = 0, object? body = null) => (await CallAsync<ApiResponseBase>(endpoint, id, body)).Shared!.Status;

    /// <summary>
    /// Neither checks nor retries, so a test can look at the raw answer; the caller disposes of it.
    /// </summary>
    public async Task<HttpResponseMessage> SendAsync(Endpoint endpoint, int id, string? body)
    {
        using var request = new HttpRequestMessage(endpoint.Method == ApiRequestMethod.Get ? HttpMethod.Get : HttpMethod.Post, server.Host.Address + endpoint.For(id));
        if (Token != "") request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", Token);
        request.Headers.Add("X-SessionID", Session);
        request.Headers.Add("X-Resource", Resource);
        request.Headers.Add("X-Terms", Terms);
        request.Headers.Add("X-Language-Code", Language);
        if (body is not null) request.Content = new StringContent(body, Encoding.UTF8, "application/json");
        return await http.SendAsync(request);
    }
}

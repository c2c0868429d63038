/*
 * Checks over plain HTTP and through a test player what the local server hands out and what it
 * refuses. Each test starts its own server, so a published version, a maintenance flag or a
 * player's state does not reach the next test. The first test asks for content files by version,
 * the second changes what player and server claim until calls are refused or let through, and the
 * third sends a bare request to each known endpoint.
 */
using System.Net;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class ContentTests
{
    [Fact]
    public async Task Each_version_keeps_its_files_and_nothing_else_is_handed_out()
    {
        await using var server = await TestServer.StartAsync();
        server.Publish("v2");
        using var http = new HttpClient();
        async Task<(HttpStatusCode, string)> Get(string path)
        {
            using var answer = await http.GetAsync(server.Host.ContentAddress + path);
            var text = await answer.Content.ReadAsStringAsync();
            // A body of "la la v1" has 8 characters and must announce 8 bytes. The two agree only
            // because these bodies are ASCII; text with multi-byte characters would fail here.
            if (answer.IsSuccessStatusCode) Assert.Equal(text.Length, answer.Content.Headers.ContentLength);
            return (answer.StatusCode, text);
        }

        Assert.Equal((HttpStatusCode.OK, "la la v1"), await Get("/iOS/Assets/RawAssets/song.asset?v=v1"));
        Assert.Equal((HttpStatusCode.OK, "la la v2"), await Get("/iOS/Assets/RawAssets/song.asset?v=v2"));
        // An unlisted file, an unknown version, a version that climbs out of its folder, a bare
        // folder, encoded climbs and an absolute path must all end in the same 404.
        foreach (var path in new[]
        {
            "/iOS/Assets/RawAssets/other.asset?v=v1", "/iOS/Assets/RawAssets/song.asset?v=v3", "/iOS/Assets/RawAssets/song.asset?v=../content/v1", "/iOS/Assets/RawAssets",
            "/iOS/Assets/..%2F..%2FMasterData.bin?v=v1", "/iOS/Assets/%2E%2E/%2E%2E/GameRules.json?v=v1", "/iOS/Assets//etc/passwd?v=v1",
        }) Assert.Equal(HttpStatusCode.NotFound, (await Get(path)).Item1);
    }

    [Fact]
    public async Task Players_with_old_content_or_terms_hear_of_it_everywhere_but_at_the_start()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        server.Publish("v2");
        // The player still names the content it joined with, so login is refused. The version call
        // must get through all the same, because its answer carries the "v2" the player has to
        // change to.
        Assert.Equal(StatusCode.VERSION_INVALID_RESOURCE, await player.StatusAsync(Endpoints.Login));
        Assert.Equal("v2", (await player.CallAsync<ApiResponseBase>(Endpoints.Version)).Shared!.ResourceVersion);
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.SubmissionRedirect));

        (player.Resource, player.Terms) = ("v2", "1");
        Assert.Equal(StatusCode.VERSION_INVALID_TERMS, await player.StatusAsync(Endpoints.Login));
        player.Terms = "2";
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Login));

        server.Host.IsInMaintenance = true;
        // Maintenance also stops the version call, which old content did not. The notice and the
        // contact page are therefore fetched without a player.
        Assert.Equal(StatusCode.MAINTENANCE_ANDROID, await player.StatusAsync(Endpoints.Version));
        using var http = new HttpClient();
        var notice = JsonSerializer.Deserialize<Maintenance>(await http.GetStringAsync($"{server.Host.Address}/{Endpoints.MaintenanceNoticePath}"), ProtocolJson.Options)!;
        Assert.Equal(["Ja", "En"], notice.Messages!.Select(message => message.Language));
        Assert.Contains("Hidamari Diner", await http.GetStringAsync(server.Host.Address + "/contact"));
    }

    [Fact]
    public async Task Every_call_answers_and_those_without_rules_say_so()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var closed = new List<Endpoint>();
        foreach (var endpoint in Endpoints.All)
        {
            using var answer = await player.SendAsync(endpoint, 1, "{}");
            Assert.True(answer.StatusCode is HttpStatusCode.OK or HttpStatusCode.BadRequest, $"{endpoint.Path}: {answer.StatusCode}");
            // A 400 is a fair answer to an empty body, and there is no status to read from it.
            if (answer.StatusCode != HttpStatusCode.OK) continue;
            var status = JsonSerializer.Deserialize<ApiResponseBase>(await answer.Content.ReadAsStringAsync(), ProtocolJson.Options)!.Shared!.Status;
            Assert.True(status != StatusCode.NG, $"{endpoint.Path} failed: {string.Join('\n', server.Log)}");
            if (status == StatusCode.FEATURE_NOT_OPEN) closed.Add(endpoint);
        }
        // An endpoint may report a closed feature only if its path lies under /transfer/; one
        // outside it fails here.
        Assert.All(closed, endpoint => Assert.StartsWith("/transfer/", endpoint.Path));
    }
}

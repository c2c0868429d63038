/*
 * Damages the server's files one at a time and checks that the player can still log in with the
 * newest state that could survive. The test takes an old and a new snapshot of the files, then
 * restarts the server for each pair of file and harm with a freshly damaged copy. Facility 1
 * serves as the marker: its level tells which state came back.
 */
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>What a pulled plug, a bad disk or somebody tidying up makes of the players' files.</summary>
public class DamageTests
{
    /// <summary>
    /// Each harm gets the file's bytes now and those of the old snapshot, and returns the new bytes
    /// or null to remove the file. A file that the old snapshot lacks has null as its old bytes, so
    /// "old" then removes it like "gone".
    /// </summary>
    static readonly (string Name, Func<byte[], byte[]?, byte[]?> Of)[] harms =
    [
        ("gone", (_, _) => null),
        ("empty", (_, _) => []),
        ("torn", (now, _) => now[..(now.Length / 2)]),
        ("old", (_, old) => old),
        ("header", (now, _) => [.. new byte[16], .. now[16..]]),
        ("overwritten inside", (now, _) => [.. now[..(now.Length / 3)], .. new byte[now.Length / 3], .. now[(now.Length / 3 * 2)..]]),
        ("one bit", (now, _) => [.. now.Select((one, at) => at == now.Length / 5 ? (byte)(one ^ 16) : one)]),
    ];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Any_one_file_may_be_damaged_and_the_newest_state_comes_back(bool wasKilled)
    {
        // A killed server leaves its files as they lie while it runs; otherwise they are taken
        // after an orderly close.
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var old = server.Files();
        await RaiseAsync(player, 2);
        // Time enough for a new copy and a new token.
        server.Wait(25 * 3600);
        for (var call = 0; call < 40; call++) await player.StatusAsync(Endpoints.Profile);
        var (token, session) = (player.Token, player.Session);
        await RaiseAsync(player, 3);
        var now = wasKilled ? server.Files() : await server.CloseAsync();

        foreach (var file in now.Keys)
        foreach (var (harm, of) in harms)
        {
            // A new copy for each harm keeps damage from adding up.
            var files = now.ToDictionary();
            if (of(now[file], old.GetValueOrDefault(file)) is { } bytes) files[file] = bytes;
            else files.Remove(file);
            await server.RestartWithAsync(files);
            (player.Token, player.Session) = (token, session);
            var (status, level) = (await player.StatusAsync(Endpoints.Login), await LevelAsync(player));
            // What only the journal holds is lost with it, and somebody must hear of that.
            var isLost = file.EndsWith("-wal", StringComparison.Ordinal);
            // Level 3 was reached last, so losing a "-wal" file may cost that step and leave level
            // 2, but no more.
            Assert.True(status == StatusCode.OK && level == (isLost ? 2 : 3), $"{file} {harm}: status {status}, level {level}");
            Assert.True(server.Host.WasDamaged || !isLost || harm is "torn" or "old", $"{file} {harm}: nobody hears of it");
        }
    }

    static Task<int> RaiseAsync(TestPlayer player, int level) => player.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = level });

    static async Task<int> LevelAsync(TestPlayer player) =>
        (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserFacilities!.Single(facility => facility.FacilityId == 1).Level;
}

/*
 * Checks that a player can move to another device with an account id and a password, and that
 * deletion holds everywhere. Each test starts its own server and lets several TestPlayers act as
 * devices. MoveAsync hands in the pair and StateAsync reads a level and a purse to compare before
 * and after. The order of calls matters, because some answers come only once and a pair stops
 * working after the new device has used its token.
 */
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class TransferTests
{
    [Fact]
    public async Task Id_and_password_open_the_restaurant_on_one_other_device()
    {
        await using var server = await TestServer.StartAsync();
        var (owner, stranger) = (await TestPlayer.JoinAsync(server), await TestPlayer.JoinAsync(server));
        // StateAsync reads this same facility, so the new level is part of what has to arrive on
        // the other device.
        await owner.StatusAsync(Endpoints.FacilityLevel, 1, new FacilitiesLevelRequest { Level = 2 });
        var before = await StateAsync(owner);
        Assert.False((await owner.CallAsync<TransferInfoResponse>(Endpoints.TransferInfo)).TransferStatus!.Unique);
        // Kept to show later that making a second password puts an end to the first pair.
        var old = (await owner.CallAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword)).TransferInfo!;
        var answer = await owner.CallAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword);
        var pair = answer.TransferInfo!;
        Assert.True(answer.TransferStatus!.Unique);
        // Keeps looks for the code's UTF-8 bytes in all the player files, so storing it as plain
        // text anywhere would fail here.
        Assert.False(server.Keeps(pair.Code!) || server.Log.Any(line => line.Contains(pair.Code!)));

        var device = new TestPlayer(server);
        var strangers = (await stranger.CallAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword)).TransferInfo!;
        // In turn: a wrong code, another player's code, the replaced pair, both values swapped,
        // the player's own id for the account id, and nothing at all. All get the same status,
        // which doesn't tell what was wrong. None of these attempts may use up the valid pair,
        // which is needed below.
        foreach (var (id, code) in new[] { (pair.AccountId, "AAAAAAAAAAAA"), (pair.AccountId, strangers.Code), (old.AccountId, old.Code), (pair.Code, pair.AccountId), (owner.Id, pair.Code), (null, null) })
            Assert.Equal(StatusCode.STATUS_INVALID_ACCOUNT, (await MoveAsync(device, id, code)).Shared!.Status);

        // The answer is lost on its way, and the player tries again.
        await MoveAsync(new TestPlayer(server), pair.AccountId, pair.Code);
        // As somebody types it who wrote it down.
        var moved = await MoveAsync(device, $" {pair.AccountId!.ToLowerInvariant()}", string.Join(' ', pair.Code!.Chunk(4).Select(part => new string(part))));
        // TestPlayer takes over Id and Session from an answer by itself, but not a token from a
        // transfer.
        device.Token = moved.Token!;
        Assert.Equal(owner.Id, device.Id);
        // This is the first call with the new token. The pair could be used twice before it, and
        // the next line shows that it is refused afterwards.
        Assert.Equal(before, await StateAsync(device));
        Assert.Equal(StatusCode.STATUS_INVALID_ACCOUNT, (await MoveAsync(new TestPlayer(server), pair.AccountId, pair.Code)).Shared!.Status);
        Assert.False((await device.CallAsync<TransferInfoResponse>(Endpoints.TransferInfo)).TransferStatus!.Unique);
        // The old device hears it once and is still at home.
        Assert.Equal(StatusCode.STATUS_MOVED_AWAY, await owner.StatusAsync(Endpoints.Profile));
        // Works with the owner's old token, so moving doesn't shut out the first device.
        Assert.Equal(before, await StateAsync(owner));
        Assert.Equal(StatusCode.OK, await device.StatusAsync(Endpoints.Profile));
    }

    [Fact]
    public async Task Deleted_player_stays_deleted_on_all_devices_and_can_begin_anew()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var pair = (await player.CallAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword)).TransferInfo!;
        var other = new TestPlayer(server);
        other.Token = (await MoveAsync(other, pair.AccountId, pair.Code)).Token!;
        var id = player.Id;
        // Takes the notice that comes once; otherwise DeleteUser would be answered with it on the
        // next line.
        Assert.Equal(StatusCode.STATUS_MOVED_AWAY, await player.StatusAsync(Endpoints.Login));
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.DeleteUser));

        // The other device holds a token of its own, and that must end with the player. Login
        // names the missing account, while other calls are merely unauthorized.
        Assert.Equal(StatusCode.API_UNAUTHORIZED, await other.StatusAsync(Endpoints.Profile));
        Assert.Equal(StatusCode.USER_INVALID_ACCOUNT, await other.StatusAsync(Endpoints.Login));
        // Goes on with the files as they are at this moment, so the deletion must already have
        // been written to them.
        await server.RestartAfterKillAsync();
        Assert.Equal(StatusCode.USER_INVALID_ACCOUNT, await other.StatusAsync(Endpoints.Login));
        Assert.Null(server.Host.LetIn(id, other.Token));
        Assert.Null(server.Host.LetIn(null, null));
        Assert.NotEqual(id, (await TestPlayer.JoinAsync(server)).Id);
    }

    /// <summary>
    /// A device that has not joined has no token, so the pair alone has to identify the player.
    /// </summary>
    static Task<ExecuteDataTransferResponse> MoveAsync(TestPlayer device, string? id, string? code) =>
        device.CallAsync<ExecuteDataTransferResponse>(Endpoints.TransferWithPassword, body: new ExecuteDataTransferWithPasswordRequest { Id = id, Passcode = code });

    /// <summary>
    /// Logs in to get the full user data. Single throws if the facility or the purse is missing or
    /// there twice.
    /// </summary>
    static async Task<(int Level, decimal Coins)> StateAsync(TestPlayer player)
    {
        var state = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;
        return (state.UserFacilities!.Single(facility => facility.FacilityId == 1).Level, state.UserCurrency!.Single(purse => purse.CurrencyId == SmallContent.Coin).Value);
    }
}

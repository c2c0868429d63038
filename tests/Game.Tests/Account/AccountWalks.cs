/*
 * Walks through the ways back to a restaurant: by transfer to an empty device, and by the player's
 * own server when the local record is harmed. Each walk remembers the user id of the first entry,
 * changes the device or the clock, restarts, and compares the id of the next entry. Services are
 * resolved from the running game.
 */
using Autofac;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Server.Users;
using Hidamari.Desktop;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Account.Deletion;
using Hidamari.Game.Tests.Startup;

namespace Hidamari.Game.Tests.Account;

/// <summary>How a player finds his restaurant again, on this device and on others.</summary>
public sealed class AccountWalks
{
    /// <summary>
    /// Looks up the scope at each call, so ask again after a restart to get the service of the new
    /// run.
    /// </summary>
    static T Get<T>(TestGame game) where T : class => game.Find<SystemSceneLifetimeScope>()!.Container.Resolve<T>();

    static string? Enter(TestGame game)
    {
        game.Enter();
        return Get<UserRepository>(game).GetUserId();
    }

    [Fact]
    public void A_diner_moves_to_another_device_and_stays_deleted_once_it_was_deleted()
    {
        using var game = new TestGame();
        var id = Enter(game);
        var secret = game.World.RunUntil(Get<DataTransferRepository>(game).GetPasswordSecretAsync()).Secret;
        Assert.DoesNotContain(secret.Password, secret.ToString());

        // Without its folder the device knows nobody, while the server still has the diner.
        Directory.Delete(game.Device, recursive: true);
        game.Restart();
        game.WaitForTitle();
        var transfers = Get<DataTransferRepository>(game);
        Assert.False(game.World.RunUntil(transfers.ExecuteDataTransferWithPasswordAsync(secret with { Password = "guess" })));
        Assert.True(game.World.RunUntil(transfers.ExecuteDataTransferWithPasswordAsync(secret)));
        game.Restart();
        Assert.Equal(id, Enter(game));

        game.World.RunUntil(Get<UserDeletion>(game).DeleteAsync());
        // An answer that was on its way.
        Get<UserDataLocalSaveData>(game).SetAuthToken("late");
        // The late token must not bring the deleted folder back.
        Assert.False(Directory.Exists(game.Device + "/SaveData/prd"));
        game.Restart();
        Assert.NotEqual(id, Enter(game));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("gone")]
    [InlineData("torn")]
    [InlineData("old")]
    [InlineData("of another server")]
    public void The_players_own_server_lets_him_in_whatever_became_of_his_record(string harm)
    {
        using var game = new TestGame { ExpectsErrors = true };
        var id = Enter(game);
        var record = Get<UserDataLocalSaveData>(game);
        // The file is named by the MD5 hash of the record's name, in lower-case hex.
        var file = game.Device + "/SaveData/prd/" + Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData("UserDataLocalSaveData"u8));
        // Read before the clock moves, so that the outdated record can be put back later.
        var old = File.ReadAllBytes(file);
        // A day later the server gives a new token and soon knows the old one no longer.
        game.Server.ClockShift = TimeSpan.FromHours(25);
        game.Restart();
        Enter(game);
        game.Server.ClockShift = TimeSpan.FromHours(27);
        if (harm == "gone") File.Delete(file);
        // The cut needs a file of at least 50 bytes, or it throws.
        if (harm == "torn") File.WriteAllBytes(file, old[..50]);
        if (harm == "old") File.WriteAllBytes(file, old);
        if (harm == "of another server") record.SetAuthToken($"{id}.1.token");

        // The renewal has to succeed before the restart; then the same id must come back after
        // each kind of harm.
        Assert.True(HouseKey.Renew(game.Server));
        game.Restart();
        Assert.Equal(id, Enter(game));
    }
}

using Hidamari.LocalServer.Restaurant;

namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>What all ways to another device have in common.</summary>
sealed class Moving(Database database, Credentials credentials)
{
    readonly AccountLinks links = new(database);
    readonly TransferPairs pairs = new(database);

    public TransferStatus WaysOf(Player player) =>
        new() { Google = links.Has(SignIns.Google, player.Id), Apple = links.Has(SignIns.Apple, player.Id), Unique = pairs.Has(player.Id) };

    /// <summary>The device that asks belongs to the player from now on.</summary>
    /// <param name="secret">
    /// Of a pair that is used up by this. It goes with the first call that brings the new token: if that was lost on its way, the player tries again.
    /// </param>
    public ExecuteDataTransferResponse MoveIn(Call call, string playerId, byte[]? secret = null)
    {
        var player = new Player(database, playerId);
        credentials.LeaveDevices(player);
        credentials.StartSession(player, call.Now);
        call.Enter(player, tellEverything: true);
        return new ExecuteDataTransferResponse { Token = credentials.IssueToken(player, call.Now, secret), LeaveMaxAt = new Diner(call).LeaveMaxAt };
    }
}

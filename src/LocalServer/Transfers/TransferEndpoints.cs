/*
 * Answers the requests about moving to another device and about deleting a player. TransferPairs,
 * over the same database, makes an id and code for the player of the call; whoever sends that pair
 * back enters as its player, with a session and a token from Credentials. The status in the
 * answers tells whether the player has a pair at the moment.
 */
using Hidamari.LocalServer.Accounts;
using Hidamari.LocalServer.Api;
using Hidamari.LocalServer.Restaurant;
using Hidamari.LocalServer.Storage;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Transfers;

/// <summary>Moves players to another device, and lets them go.</summary>
sealed class TransferEndpoints(Database database, Credentials credentials) : IAnswers
{
    readonly TransferPairs pairs = new(database);

    public void AddTo(GameApi api)
    {
        api.On(Endpoints.TransferInfo, call => new TransferInfoResponse { TransferStatus = StatusOf(call) });
        api.On(Endpoints.CreateTransferPassword, CreatePair);
        // The caller need not be a known player here: the pair alone decides whose data the call
        // goes on with.
        api.On(Endpoints.TransferWithPassword, Move, Access.Anyone);
        api.On(Endpoints.DeleteUser, call =>
        {
            // The id is read from the call's player, so the deletion comes before the call leaves
            // that player.
            DeletedPlayers.Delete(database, call.Player.Id, call.Now);
            call.Leave();
            return new ApiResponseBase();
        });
    }

    CreatePasswordResponse CreatePair(Call call)
    {
        var (id, code) = pairs.Create(call.Player.Id);
        // The status is asked for after Create has run, so it takes the new pair into account.
        return new CreatePasswordResponse { TransferInfo = new() { AccountId = id, Code = code }, TransferStatus = StatusOf(call) };
    }

    ExecuteDataTransferResponse Move(Call call)
    {
        var pair = call.Read<ExecuteDataTransferWithPasswordRequest>();
        // A pair that leads to no player ends the call here, before a session is started or a
        // token issued.
        if (pairs.Use(pair.Id, pair.Passcode) is not { } playerId) throw new Refusal(StatusCode.STATUS_INVALID_ACCOUNT);
        var player = new Player(database, playerId);
        credentials.StartSession(player, call.Now);
        // Comes before the answer is built, since Diner takes the call and not the player.
        call.Enter(player, tellEverything: true);
        return new ExecuteDataTransferResponse { Token = credentials.IssueToken(player, call.Now), LeaveMaxAt = new Diner(call).LeaveMaxAt };
    }

    TransferStatus StatusOf(Call call) => new() { Unique = pairs.Has(call.Player.Id) };
}

/*
 * Handles moving by a written pair and the deletion of accounts. CreatePair issues an id and
 * password for the player of the call; on the other device Move looks the pair up and hands its
 * player to Moving, which starts the session and issues the token.
 */
namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>Moves players to another device by an id and password, and lets them go.</summary>
sealed class TransferEndpoints(Database database, Credentials credentials) : IAnswers
{
    readonly Moving moving = new(database, credentials);
    readonly TransferPairs pairs = new(database);

    public void AddTo(GameApi api)
    {
        api.On(Endpoints.TransferInfo, call => new TransferInfoResponse { TransferStatus = moving.WaysOf(call.Player) });
        api.On(Endpoints.CreateTransferPassword, CreatePair);
        api.On(Endpoints.TransferWithPassword, Move, Access.Anyone);
        api.On(Endpoints.DeleteUser, call =>
        {
            DeletedPlayers.Delete(database, call.Player.Id, call.Now);
            // Comes after the deletion, which still needs the player's id: from here on
            // call.Player throws.
            call.Leave();
            return new ApiResponseBase();
        });
    }

    CreatePasswordResponse CreatePair(Call call)
    {
        // The password can be told only in this answer, as the table keeps just its hash.
        var (id, code) = pairs.Create(call.Player.Id);
        return new CreatePasswordResponse { TransferInfo = new() { AccountId = id, Code = code }, TransferStatus = moving.WaysOf(call.Player) };
    }

    ExecuteDataTransferResponse Move(Call call)
    {
        var pair = call.Read<ExecuteDataTransferWithPasswordRequest>();
        var (player, secret) = pairs.Find(pair.Id, pair.Passcode) ?? throw new Refusal(StatusCode.STATUS_INVALID_ACCOUNT);
        // The secret travels along so that the pair is deleted once the new token is first used,
        // not now.
        return moving.MoveIn(call, player, secret);
    }
}

/*
 * Answers the calls that look up, link, use and unlink an account of another provider, with one
 * set of handlers registered for each provider. A client first fetches a nonce, then sends it back
 * together with a sealed proof that was made for it. Looking up an owner leaves the nonce usable,
 * while linking and moving delete it. Link and unlink act on the player of the call; a move finds
 * its player through the link.
 */
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>Lets the accounts of other providers open a restaurant.</summary>
sealed class SignIns(Database database, Credentials credentials, Seal seal) : IAnswers
{
    public const string Google = "google", Apple = "apple";

    readonly Moving moving = new(database, credentials);
    readonly AccountLinks links = new(database);
    readonly Nonces nonces = new(database);
    readonly Proofs proofs = new(seal);

    public void AddTo(GameApi api)
    {
        api.On(Endpoints.TransferNonce, CreateNonce, Access.Anyone);
        Add(api, Google, Endpoints.CheckGoogle, Endpoints.LinkToGoogle, Endpoints.TransferWithGoogle, Endpoints.DeleteGoogleLink);
        Add(api, Apple, Endpoints.CheckApple, Endpoints.LinkToApple, Endpoints.TransferWithApple, Endpoints.DeleteAppleLink);
    }

    void Add(GameApi api, string provider, Endpoint check, Endpoint link, Endpoint move, Endpoint unlink)
    {
        // An account without an owner is no error here: the answer then has no user info.
        api.On(check, call => new AccountUserResponse { UserInfo = links.Owner(Check(call, provider)) is { } owner ? Introduce(owner) : null }, Access.Anyone);
        api.On(link, call =>
        {
            links.Link(Use(call, provider), call.Player.Id);
            new MissionBook(call).Count(MissionAchieveType.Sns, 1);
            return new TransferStatusResponse { TransferStatus = moving.WaysOf(call.Player) };
        });
        // A move only opens a restaurant that is already linked, so an account without an owner is
        // refused.
        api.On(move, call => moving.MoveIn(call, links.Owner(Use(call, provider)) ?? throw new Refusal(StatusCode.STATUS_INVALID_EXEC_TRANSFER)), Access.Anyone);
        api.On(unlink, call =>
        {
            links.Unlink(provider, call.Player.Id);
            return new TransferStatusResponse { TransferStatus = moving.WaysOf(call.Player) };
        });
    }

    CreateNonceResponse CreateNonce(Call call)
    {
        var (id, nonce) = nonces.Create(call.Now);
        return new CreateNonceResponse { NonceId = id, Nonce = nonce };
    }

    /// <summary>The account that the provider vouches for.</summary>
    Proof Check(Call call, string provider)
    {
        var signIn = call.Read<SignInRequest>();
        // One provider signs the nonce itself, the other only gets to see its hash.
        var signed = provider == Apple ? Nonces.Digest(signIn.Nonce ?? "") : signIn.Nonce;
        // Both providers' proofs bear the same seal, so the provider must be compared too, or a
        // proof for one would pass for the other.
        return nonces.IsGood(signIn.NonceId, signIn.Nonce, call.Now) && proofs.Read(signIn.IdToken, call.Now) is { } proof && proof.Provider == provider && proof.Nonce == signed
            ? proof
            : throw new Refusal(StatusCode.STATUS_INVALID_EXEC_TRANSFER);
    }

    /// <summary>
    /// Deletes the nonce only after the check has passed, because the check looks it up.
    /// </summary>
    Proof Use(Call call, string provider)
    {
        var proof = Check(call, provider);
        nonces.Use(call.Read<SignInRequest>().NonceId);
        return proof;
    }

    TransferUserInfo Introduce(string playerId)
    {
        var player = new Player(database, playerId);
        // The store record is first written when the restaurant opens, so the level is 0 during
        // the tutorial.
        return new TransferUserInfo { Name = player.User.Only!.Name, StoreLevel = player.Store.Only?.Level ?? 0 };
    }
}

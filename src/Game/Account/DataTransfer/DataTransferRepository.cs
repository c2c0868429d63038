/*
 * Talks to the server about moving an account and turns its answers into the types of this
 * feature. Checking, linking and moving with a provider share SendAsync, which sends the proof
 * together with its nonce. Answers about linked ways pass through CreateDataTransferTypes, and a
 * successful move ends in UpdateUserData, which rewrites the player stored on this device. A nonce
 * from CreateNonceAsync has to be fetched before a sign-in and sent back with the proof that came
 * of it.
 */
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Moves the player's account from device to device.</summary>
public sealed class DataTransferRepository(IRequestRunnerManager requestRunnerManager, UserDataLocalSaveData userData)
{
    /// <summary>
    /// The other calls that change a link return the same kind of list, so this one is needed just
    /// for the first look.
    /// </summary>
    public async Task<DataTransferType[]> GetLinkedAccountTypesAsync() => CreateDataTransferTypes(await requestRunnerManager.GetAsync<TransferInfoResponse>(Endpoints.TransferInfo));

    /// <summary>A new pair; the one before it no longer opens anything.</summary>
    public async Task<(DataTransferPasswordSecret Secret, DataTransferType[] Types)> GetPasswordSecretAsync()
    {
        var answer = await requestRunnerManager.PostAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword);
        // An answer without the pair ends in an exception, so that the player is never shown an
        // empty one to write down.
        var info = answer.TransferInfo ?? throw new InvalidDataException("The server's answer holds no transfer id.");
        return (new(info.AccountId!, info.Code!), CreateDataTransferTypes(answer));
    }

    /// <summary>False when the pair is wrong or was used. Else this device belongs to the moved player from now on.</summary>
    public async Task<bool> ExecuteDataTransferWithPasswordAsync(DataTransferPasswordSecret secret)
    {
        try
        {
            // The status of a refused pair is named in this request and again in the filter of the
            // catch; the two belong together. Another status is no matter of a wrong pair and goes
            // on to the caller as an exception. The local player is replaced only after an answer
            // has come.
            UpdateUserData(await requestRunnerManager.PostAsync<ExecuteDataTransferWithPasswordRequest, ExecuteDataTransferResponse>(
                Endpoints.TransferWithPassword, new() { Id = secret.Id, Passcode = secret.Password }, [StatusCode.STATUS_INVALID_ACCOUNT]));
            return true;
        }
        catch (ApiStatusCodeException refusal) when (refusal.StatusCode == StatusCode.STATUS_INVALID_ACCOUNT) { return false; }
    }

    /// <summary>For one sign-in and what follows from it.</summary>
    public async Task<ServerNonce> CreateNonceAsync()
    {
        // The id has to stay with its nonce: the provider gets the nonce alone, while the server
        // later gets both.
        var answer = await requestRunnerManager.GetAsync<CreateNonceResponse>(Endpoints.TransferNonce);
        return new(answer.NonceId!, answer.Nonce!);
    }

    /// <summary>Whose account it is, or none.</summary>
    public async Task<DataTransferAccountUser?> GetGoogleAccountUserAsync(ServerNonce nonce, string idToken) =>
        UserOf(await SendAsync<GetGoogleAccountUserRequest, GetGoogleAccountUserResponse>(Endpoints.CheckGoogle, nonce, idToken));

    /// <summary>
    /// Null when the answer names no user, which the model takes as an account that is free to be
    /// linked.
    /// </summary>
    public async Task<DataTransferAccountUser?> GetAppleAccountUserAsync(ServerNonce nonce, string idToken) =>
        UserOf(await SendAsync<GetAppleAccountUserRequest, GetAppleAccountUserResponse>(Endpoints.CheckApple, nonce, idToken));

    /// <summary>
    /// Returns the whole list after the linking, not just the new way, so the caller can replace
    /// its own.
    /// </summary>
    public async Task<DataTransferType[]> LinkToGoogleAsync(ServerNonce nonce, string idToken) =>
        CreateDataTransferTypes(await SendAsync<LinkToGoogleRequest, LinkToGoogleResponse>(Endpoints.LinkToGoogle, nonce, idToken));

    public async Task<DataTransferType[]> LinkToAppleAsync(ServerNonce nonce, string idToken) =>
        CreateDataTransferTypes(await SendAsync<LinkToAppleRequest, LinkToAppleResponse>(Endpoints.LinkToApple, nonce, idToken));

    /// <summary>
    /// Sends neither nonce nor proof; the request has no body of its own.
    /// </summary>
    public async Task<DataTransferType[]> CancelGoogleLinkageAsync() => CreateDataTransferTypes(await requestRunnerManager.PostAsync<DeleteGoogleLinkageResponse>(Endpoints.DeleteGoogleLink));

    public async Task<DataTransferType[]> CancelAppleLinkageAsync() => CreateDataTransferTypes(await requestRunnerManager.PostAsync<DeleteAppleLinkageResponse>(Endpoints.DeleteAppleLink));

    /// <summary>This device belongs to the owner of the account from now on.</summary>
    public async Task ExecuteDataTransferWithGoogleAsync(ServerNonce nonce, string idToken) =>
        UpdateUserData(await SendAsync<ExecuteDataTransferWithGoogleRequest, ExecuteDataTransferResponse>(Endpoints.TransferWithGoogle, nonce, idToken));

    /// <summary>
    /// Has no result to check: an answer that moves nobody throws in UpdateUserData.
    /// </summary>
    public async Task ExecuteDataTransferWithAppleAsync(ServerNonce nonce, string idToken) =>
        UpdateUserData(await SendAsync<ExecuteDataTransferWithAppleRequest, ExecuteDataTransferResponse>(Endpoints.TransferWithApple, nonce, idToken));

    /// <summary>
    /// The endpoint and the two types must fit each other, for the compiler checks just that the
    /// request is a sign-in request and the response an API response. The request is built here
    /// because its three fields are the same for each provider.
    /// </summary>
    Task<TResponse> SendAsync<TRequest, TResponse>(Endpoint endpoint, ServerNonce nonce, string idToken) where TRequest : SignInRequest, new() where TResponse : ApiResponseBase =>
        requestRunnerManager.PostAsync<TRequest, TResponse>(endpoint, new() { IdToken = idToken, Nonce = nonce.Nonce, NonceId = nonce.Id });

    /// <summary>
    /// A user without a name still counts as an owner and gets an empty one; only missing user
    /// information gives null.
    /// </summary>
    static DataTransferAccountUser? UserOf(AccountUserResponse answer) => answer.UserInfo is { } user ? new(user.Name ?? "", user.StoreLevel) : null;

    static DataTransferType[] CreateDataTransferTypes(TransferStatusResponse answer)
    {
        // An answer without a status is read as a fresh one with its default values, so the
        // callers get a list and not null.
        var status = answer.TransferStatus ?? new();
        (bool Exists, DataTransferType Type)[] ways =
            [(status.Google, DataTransferType.SignInWithGoogle), (status.Apple, DataTransferType.SignInWithApple), (status.Unique, DataTransferType.Password)];
        // Keeps the order of the table above, not that of the enum: with Google and Unique set,
        // the result is SignInWithGoogle, then Password. With none set it is empty.
        return [.. ways.Where(way => way.Exists).Select(way => way.Type)];
    }

    /// <summary>
    /// Checks everything before it writes. A missing user or an empty token throws and leaves the
    /// stored player untouched.
    /// </summary>
    void UpdateUserData(ExecuteDataTransferResponse answer)
    {
        if (answer.Shared?.ApiUserData?.User is not { } user || string.IsNullOrEmpty(answer.Token)) throw new InvalidDataException("The server moved nobody.");
        // Id, session, name and token are replaced in one call, because they belong to the same
        // player; a token beside another player's id would not fit.
        userData.Set(user.Id, user.SessionId, user.Name, answer.Token);
    }
}

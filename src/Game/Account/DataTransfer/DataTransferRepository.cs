using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>The id and password that open a restaurant on another device.</summary>
public sealed record DataTransferPasswordSecret(string Id, string Password)
{
    /// <summary>For logs, which the password must not get into.</summary>
    public override string ToString() => $"Id: {Id}";
}

/// <summary>Moves the player's account from device to device.</summary>
public sealed class DataTransferRepository(IRequestRunnerManager requestRunnerManager, UserDataLocalSaveData userData)
{
    /// <summary>Whether an id and password wait to be used.</summary>
    public async Task<bool> HasPasswordSecretAsync() => (await requestRunnerManager.GetAsync<TransferInfoResponse>(Endpoints.TransferInfo)).TransferStatus?.Unique == true;

    /// <summary>A new pair; the one before it no longer opens anything.</summary>
    public async Task<DataTransferPasswordSecret> GetPasswordSecretAsync()
    {
        var info = (await requestRunnerManager.PostAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword)).TransferInfo;
        return new(info?.AccountId ?? throw new InvalidDataException("The server's answer holds no transfer id."), info.Code!);
    }

    /// <summary>False when the pair is wrong or was used. Else this device belongs to the moved player from now on.</summary>
    public async Task<bool> ExecuteDataTransferWithPasswordAsync(DataTransferPasswordSecret secret)
    {
        try
        {
            var answer = await requestRunnerManager.PostAsync<ExecuteDataTransferWithPasswordRequest, ExecuteDataTransferResponse>(
                Endpoints.TransferWithPassword, new() { Id = secret.Id, Passcode = secret.Password }, [StatusCode.STATUS_INVALID_ACCOUNT]);
            if (answer.Shared?.ApiUserData?.User is not { } user || string.IsNullOrEmpty(answer.Token)) throw new InvalidDataException("The server moved nobody.");
            userData.Set(user.Id, user.SessionId, user.Name, answer.Token);
            return true;
        }
        catch (ApiStatusCodeException refusal) when (refusal.StatusCode == StatusCode.STATUS_INVALID_ACCOUNT) { return false; }
    }
}

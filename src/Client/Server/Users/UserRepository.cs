using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Users;

/// <summary>The player's account on this device.</summary>
public sealed class UserRepository(UserData userData, UserDataLocalSaveData userDataLocalSaveData, IRequestRunnerManager requestRunnerManager)
{
    public bool HasUserData() => userDataLocalSaveData.HasSaveData();
    public string? GetUserId() => userDataLocalSaveData.GetUserId();

    /// <summary>Makes a new account and gives its id.</summary>
    /// <param name="platform">The name of the running system, for servers that keep one.</param>
    public async Task<string> CreateUserAsync(string platform)
    {
        // A desktop has no identifier for advertising.
        var answer = await requestRunnerManager.PostAsync<UsersRequest, UsersResponse>(Endpoints.CreateUser, new(null, null, null));
        var user = UserOf(answer);
        if (string.IsNullOrEmpty(answer.Token)) throw new InvalidDataException("The server made an account without a token.");
        userDataLocalSaveData.Set(user.Id, user.SessionId, user.Name, answer.Token);
        return user.Id;
    }

    /// <summary>Once after each start-up; any answer that brought the player's record counts.</summary>
    public async Task LogInIfNeededAsync()
    {
        if (userData.User != null) return;
        var answer = await requestRunnerManager.GetAsync<ApiResponseBase>(Endpoints.Login);
        userDataLocalSaveData.SetSessionId(UserOf(answer).SessionId);
    }

    /// <summary>Without the record nothing may be stored: it would look like an account and belong to nobody.</summary>
    static User UserOf(ApiResponseBase answer) =>
        answer.Shared?.ApiUserData?.User is { Id.Length: > 0 } user ? user : throw new InvalidDataException("The server's answer holds no player.");
}

/*
 * Keeps the player's identity and sign-in values as one record. Set replaces all four values in a
 * single write, and a null clears the stored one, while the two smaller setters leave the rest
 * alone.
 */
namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Who the player is on this device.</summary>
public sealed class UserDataLocalSaveData() : LocalSaveData<UserDataLocalSaveData.JsonData>("UserDataLocalSaveData")
{
    public sealed class JsonData
    {
        public string? UserId, SessionId, UserName, AuthToken;
    }

    public string? GetUserId() => Data.UserId;
    public string? GetUserName() => Data.UserName;
    public string? GetSessionId() => Data.SessionId;
    public string? GetAuthToken() => Data.AuthToken;

    public void SetAuthToken(string authToken) => Change(d => d.AuthToken = authToken);
    public void SetSessionId(string sessionId) => Change(d => d.SessionId = sessionId);

    public void Set(string? userId, string? sessionId, string userName, string? authToken) =>
        Change(d => (d.UserId, d.SessionId, d.UserName, d.AuthToken) = (userId, sessionId, userName, authToken));

    /// <summary>
    /// The user id alone decides; a name or token without it does not count.
    /// </summary>
    public bool HasSaveData() => !string.IsNullOrEmpty(Data.UserId);
}

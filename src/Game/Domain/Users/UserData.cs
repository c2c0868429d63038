using Hidamari.Protocol;

namespace Hidamari.Game.Domain.Users;

/// <summary>What the client knows of the player's state on the server: the sum of all answers since the last start-up.</summary>
public sealed class UserData
{
    /// <summary>None until the player is logged in.</summary>
    public User? User { get; private set; }

    public UserTutorial UserTutorial { get; private set; } = new();

    public void Update(ApiResponseBase? response)
    {
        if (response?.Shared?.ApiUserData is not { } changes) return;
        User = changes.User ?? User;
        UserTutorial = changes.UserTutorial ?? UserTutorial;
    }
}

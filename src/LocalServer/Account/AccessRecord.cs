namespace Hidamari.LocalServer.Account;

/// <summary>Hashes of the player's latest sessions, the newest last.</summary>
sealed record AccessRecord(string[] Sessions) : IUserRecord
{
    public static AccessRecord None { get; } = new([]);

    public string Id => "access";

    /// <summary>Sessions of devices that the player has moved away from, and that do not know it yet.</summary>
    public string[] LeftBehind { get; init; } = [];

    /// <summary>The number of the newest token.</summary>
    public long LastToken { get; init; }
}

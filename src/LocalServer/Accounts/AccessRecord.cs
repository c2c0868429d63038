namespace Hidamari.LocalServer.Accounts;

/// <summary>Hashes of the player's latest sessions, the newest last.</summary>
internal sealed record AccessRecord(string[] Sessions)
{
    public string Id => "access";
}

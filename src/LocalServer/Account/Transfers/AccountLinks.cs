namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>Which accounts of other providers open whose restaurant. A player has one with each provider.</summary>
sealed class AccountLinks(Database database)
{
    public bool Has(string provider, string playerId) => database.Read("SELECT 1 FROM links WHERE provider = $1 AND player_id = $2", _ => true, provider, playerId).Count > 0;

    /// <returns>None when the account belongs to nobody here.</returns>
    public string? Owner(Proof proof) =>
        database.Read("SELECT player_id FROM links WHERE provider = $1 AND account = $2", row => row.GetString(0), proof.Provider, proof.Account).SingleOrDefault();

    /// <summary>Whoever had the account before has it no longer.</summary>
    public void Link(Proof proof, string playerId)
    {
        Unlink(proof.Provider, playerId);
        database.Run("INSERT OR REPLACE INTO links (provider, account, player_id) VALUES ($1, $2, $3)", proof.Provider, proof.Account, playerId);
    }

    public void Unlink(string provider, string playerId) => database.Run("DELETE FROM links WHERE provider = $1 AND player_id = $2", provider, playerId);
}

namespace Hidamari.LocalServer.Account;

/// <summary>Players who had their data deleted. Their ids are remembered, since a device that still has one would bring the account back.</summary>
static class DeletedPlayers
{
    public static void Delete(Database database, string id, long now)
    {
        database.Run("DELETE FROM players WHERE id = $1", id);
        database.Run("INSERT INTO deleted_players (id, deleted_at) VALUES ($1, $2)", id, now);
    }

    public static bool Has(Database database, string id) => database.Read("SELECT 1 FROM deleted_players WHERE id = $1", _ => true, id).Count > 0;
}

using System.Security.Cryptography;
using System.Text;

namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>An id with its password opens a player's restaurant on one other device. Of the password only a hash is kept.</summary>
sealed class TransferPairs(Database database)
{
    /// <summary>Written down by hand and typed in again: without signs that look alike.</summary>
    const string Signs = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int IdLength = 8, PasswordLength = 12;

    /// <summary>A new pair takes the place of the player's old one.</summary>
    public (string Id, string Password) Create(string playerId)
    {
        var (id, password) = (RandomNumberGenerator.GetString(Signs, IdLength), RandomNumberGenerator.GetString(Signs, PasswordLength));
        database.Run("DELETE FROM transfers WHERE player_id = $1", playerId);
        database.Run("INSERT INTO transfers (id, password, player_id) VALUES ($1, $2, $3)", id, Hash(id, password), playerId);
        return (id, password);
    }

    public bool Has(string playerId) => database.Read("SELECT 1 FROM transfers WHERE player_id = $1", _ => true, playerId).Count > 0;

    /// <returns>The player and the secret that lets somebody in; none when the pair is wrong or was used.</returns>
    public (string PlayerId, byte[] Secret)? Find(string? id, string? password)
    {
        var name = Tidy(id);
        var secret = Hash(name, Tidy(password));
        return database.Read("SELECT player_id FROM transfers WHERE id = $1 AND password = $2", row => row.GetString(0), name, secret) is [var player] ? (player, secret) : null;
    }

    /// <summary>People type small letters and spaces, and Japanese keyboards wide ones.</summary>
    static string Tidy(string? typed) => string.Concat((typed ?? "").Normalize(NormalizationForm.FormKC).Where(char.IsAsciiLetterOrDigit)).ToUpperInvariant();

    static byte[] Hash(string id, string password) => SHA256.HashData(Encoding.UTF8.GetBytes($"{id} {password}"));
}

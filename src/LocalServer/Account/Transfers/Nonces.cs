using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.LocalServer.Account.Transfers;

/// <summary>Each is good for one sign-in, however often that asks before it acts.</summary>
sealed class Nonces(Database database)
{
    const int Lifetime = 60 * 60;

    public (string Id, string Nonce) Create(long now)
    {
        var (id, nonce) = (Draw(12), Draw(32));
        database.Run("DELETE FROM nonces WHERE expires_at <= $1", now);
        database.Run("INSERT INTO nonces (id, hash, expires_at) VALUES ($1, $2, $3)", id, Hash(nonce), now + Lifetime);
        return (id, nonce);
    }

    public bool IsGood(string? id, string? nonce, long now) =>
        database.Read("SELECT 1 FROM nonces WHERE id = $1 AND hash = $2 AND expires_at > $3", _ => true, id, Hash(nonce ?? ""), now).Count > 0;

    public void Use(string? id) => database.Run("DELETE FROM nonces WHERE id = $1", id);

    /// <summary>For a provider that is not to see the nonce itself.</summary>
    public static string Digest(string nonce) => Convert.ToHexStringLower(Hash(nonce));

    static string Draw(int size) => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(size));

    static byte[] Hash(string nonce) => SHA256.HashData(Encoding.UTF8.GetBytes(nonce));
}

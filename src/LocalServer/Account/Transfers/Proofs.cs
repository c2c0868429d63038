using System.Buffers.Text;
using System.Text.Json;

namespace Hidamari.LocalServer.Account.Transfers;

/// <param name="Nonce">The proof is good for the sign-in that this was made for.</param>
sealed record Proof(string Provider, string Account, string Nonce, long ExpiresAt);

/// <summary>What a provider signs when a player has shown it that an account is his.</summary>
sealed class Proofs(Seal seal)
{
    const int Lifetime = 5 * 60;

    readonly Seal seal = seal.For("proof of an account");

    public string Write(string provider, string account, string nonce, long now) =>
        seal.Put(Base64Url.EncodeToString(JsonSerializer.SerializeToUtf8Bytes(new Proof(provider, account, nonce, now + Lifetime), StorageJson.Options)));

    /// <returns>None when nobody signed it, or too long ago.</returns>
    public Proof? Read(string? text, long now) =>
        seal.Read(text ?? "") is { } content && JsonSerializer.Deserialize<Proof>(Base64Url.DecodeFromChars(content), StorageJson.Options) is { } proof && now < proof.ExpiresAt ? proof : null;
}

using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.Game.Account;

/// <summary>Numbers used once, for signing in with another provider.</summary>
public static class NonceUtility
{
    /// <summary>64 letters, so W is left out.</summary>
    const string Alphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVXYZabcdefghijklmnopqrstuvwxyz-._";

    public static string GenerateRandomString(int length) =>
        length > 0 ? RandomNumberGenerator.GetString(Alphabet, length) : throw new ArgumentException("Expected nonce to have positive length");

    public static string GenerateRandomAuthenticationNonce() => GenerateRandomString(32) + DateTime.UtcNow.Ticks.ToString(CultureInfo.InvariantCulture);

    public static string GetSHA256Hash(string nonce) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(nonce)));
}

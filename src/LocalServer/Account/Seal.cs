using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.LocalServer.Account;

/// <summary>Marks texts so that this server knows them again as its own. The key has a file to itself, so that a copy of the database opens nothing.</summary>
sealed class Seal
{
    const int KeySize = 32;

    readonly byte[] key;

    public Seal(string path) => key = ReadKey(path);

    Seal(byte[] key) => this.key = key;

    /// <summary>Tells this server from others, and nothing of the key.</summary>
    public string Name => Convert.ToHexStringLower(SHA256.HashData(key))[..16];

    /// <summary>A seal for texts of another kind: none of them may pass for one of these.</summary>
    public Seal For(string kind) => new(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(kind)));

    public string Put(string text) => $"{text}.{Base64Url.EncodeToString(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(text)))}";

    /// <returns>None when the text does not bear this seal.</returns>
    public string? Read(string text) =>
        text.LastIndexOf('.') is >= 0 and var end && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Put(text[..end])), Encoding.UTF8.GetBytes(text)) ? text[..end] : null;

    static byte[] ReadKey(string path)
    {
        PrivateFile.Keep(path);
        using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite);
        var key = new byte[KeySize];
        if (file.ReadAtLeast(key, KeySize, throwOnEndOfStream: false) == KeySize) return key;
        RandomNumberGenerator.Fill(key);
        file.Position = 0;
        file.Write(key);
        file.Flush(flushToDisk: true);
        return key;
    }
}

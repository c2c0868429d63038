/*
 * Stores each record as an AES-CBC file under the root folder. Saving encrypts in memory and hands
 * the result to RecordFiles, which replaces the file in one move; loading reads and decrypts it.
 * One Aes object serves all calls and is used under a lock.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>One AES-encrypted file for each key, named by the key's MD5 digest. Workers may save too.</summary>
public sealed class SimpleEncryptionFileHandler : IFileHandler
{
    readonly ConcurrentDictionary<string, string> paths = [];
    readonly Aes aes = Aes.Create();

    public SimpleEncryptionFileHandler(string rootDirectory, string aesKey, string aesIv)
    {
        Throw.IfArgumentIsNull(rootDirectory, nameof(rootDirectory));
        Throw.IfArgumentIsNull(aesKey, nameof(aesKey));
        Throw.IfArgumentIsNull(aesIv, nameof(aesIv));
        // Sixteen ASCII characters encode to 16 bytes, which makes an AES-128 key and an IV of one
        // block.
        if (aesKey.Length != 16) throw new ArgumentOutOfRangeException(nameof(aesKey), "AESのKEYは16文字で指定してください");
        if (aesIv.Length != 16) throw new ArgumentOutOfRangeException(nameof(aesIv), "AESのIVは16文字で指定してください");
        RootDirectory = rootDirectory;
        aes.Key = Encoding.UTF8.GetBytes(aesKey);
        aes.IV = Encoding.UTF8.GetBytes(aesIv);
    }

    public string RootDirectory { get; }

    public bool Exists(string key) => File.Exists(GetPath(key));
    public void Delete(string key) => RecordFiles.Delete(GetPath(key));
    public void SetAside(string key) => RecordFiles.SetAside(GetPath(key));

    public void Save(string key, byte[] bytes)
    {
        Throw.IfArgumentIsNull(bytes, nameof(bytes));
        byte[] secret;
        // The lock covers only the cipher work, so a slow disk does not hold up other threads.
        lock (aes) secret = aes.EncryptCbc(bytes, aes.IV);
        RecordFiles.Write(GetPath(key), secret);
    }

    public byte[] Load(string key)
    {
        var secret = File.ReadAllBytes(GetPath(key));
        lock (aes) return aes.DecryptCbc(secret, aes.IV);
    }

    string GetPath(string key)
    {
        Throw.IfArgumentIsNull(key, nameof(key));
        // Two threads may both compute a missing path, but they get the same text, so either
        // result may stay.
        if (!paths.TryGetValue(key, out var path))
            paths[key] = path = $"{RootDirectory}/{Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(key)))}";
        return path;
    }
}

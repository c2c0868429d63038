using System.Security.Cryptography;
using System.Text;
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>One AES-encrypted file for each key, named by the key's MD5 digest.</summary>
public sealed class SimpleEncryptionFileHandler : IFileHandler
{
    readonly Dictionary<string, string> paths = [];
    readonly Aes aes = Aes.Create();

    public SimpleEncryptionFileHandler(string rootDirectory, string aesKey, string aesIv)
    {
        Throw.IfArgumentIsNull(rootDirectory, nameof(rootDirectory));
        Throw.IfArgumentIsNull(aesKey, nameof(aesKey));
        Throw.IfArgumentIsNull(aesIv, nameof(aesIv));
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
        RecordFiles.Write(GetPath(key), aes.EncryptCbc(bytes, aes.IV));
    }

    public byte[] Load(string key) => aes.DecryptCbc(File.ReadAllBytes(GetPath(key)), aes.IV);

    string GetPath(string key)
    {
        Throw.IfArgumentIsNull(key, nameof(key));
        if (!paths.TryGetValue(key, out var path))
            paths[key] = path = $"{RootDirectory}/{Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(key)))}";
        return path;
    }
}

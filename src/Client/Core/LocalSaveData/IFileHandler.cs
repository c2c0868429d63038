namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Keeps bytes under keys.</summary>
public interface IFileHandler
{
    bool Exists(string key);
    void Delete(string key);
    void Save(string key, byte[] bytes);
    byte[] Load(string key);

    /// <summary>Moves what cannot be read out of the way, so that nothing is lost and the key is free again.</summary>
    void SetAside(string key);
}

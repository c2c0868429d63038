/*
 * Forwards every record operation to one encrypting file handler, whose folder is named after the
 * environment's label, so a record saved under one label is not found under another.
 */
namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>The records of this installation: one encrypted folder for each server environment.</summary>
public sealed class AppFileHandler(ServerEnvironment serverEnvironment) : IFileHandler
{
    /// <summary>
    /// The key and the IV must be 16 characters each, or construction throws.
    /// </summary>
    readonly SimpleEncryptionFileHandler files = new(
        $"{GlobalConstants.LocalSaveDataRootDirectory}/{serverEnvironment.Label}",
        GlobalConstants.LocalSaveEncryptionKey,
        GlobalConstants.LocalSaveEncryptionIv);

    public bool Exists(string key) => files.Exists(key);
    public void Delete(string key) => files.Delete(key);
    public void Save(string key, byte[] bytes) => files.Save(key, bytes);
    public byte[] Load(string key) => files.Load(key);
    public void SetAside(string key) => files.SetAside(key);
}

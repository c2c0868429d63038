namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Takes the place of the player's records between their deletion and the next start of the game: nothing is there, and nothing is kept.</summary>
public sealed class ForgottenRecords : IFileHandler
{
    public bool Exists(string key) => false;
    public void Delete(string key) { }
    public void Save(string key, byte[] bytes) { }
    public byte[] Load(string key) => throw new FileNotFoundException("The player's records were deleted.", key);
    public void SetAside(string key) { }
}

using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Client.Assets;

public interface IMemoryDatabaseLoader
{
    /// <summary>Whether the master data is already on this device.</summary>
    bool CanLoad();
    Task<MemoryDatabase> LoadAsync();
}

/// <summary>Reads the master data of the running content, in the language of the asset manager.</summary>
public sealed class RuntimeMemoryDatabaseLoader(IAssetManager assetManager) : IMemoryDatabaseLoader
{
    public bool CanLoad() => assetManager.HasDownloaded(BundleConstant.MasterDataLoadPath);

    public async Task<MemoryDatabase> LoadAsync()
    {
        var file = await assetManager.LoadRawImmediatelyAsync(BundleConstant.MasterDataLoadPath, withData: true);
        return await World.Current.Tasks.Outside(Task.Run(() => new MemoryDatabase(file.Data!)));
    }
}

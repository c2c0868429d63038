using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Managers;

namespace Hidamari.Game.Startup.Title;

/// <summary>What the title does with the downloaded content.</summary>
public sealed class TitleContent(IAssetManager assetManager, AssetReferenceCounter assetReferenceCounter)
{
    /// <summary>Brings everything onto the device that the first play needs.</summary>
    public async Task DownloadRequiredAsync() =>
        await assetManager.DownloadCatalogItemsAsync(await assetManager.GetCatalogItemsAsync((int)DownloadStep.Required, includeDownloadedFile: false, CancellationToken.None));

    /// <summary>Deletes all files but those that are loaded now.</summary>
    public async Task DeleteUnusedAsync()
    {
        var items = (await assetManager.GetAllCatalogItemsAsync(includeDownloadedFile: true, CancellationToken.None)).ToDictionary(item => item.LoadPath);
        var used = assetReferenceCounter.Counter.Keys.Where(items.ContainsKey).Select(loadPath => items[loadPath].VersionedFileName).ToHashSet();
        var files = await assetManager.CollectAllAssetFilesAsync(CancellationToken.None);
        await assetManager.DeleteFilesAsync([.. files.Where(file => !used.Contains(file.FileName))], CancellationToken.None);
    }
}

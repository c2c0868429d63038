/*
 * Keeps the catalog in memory, its stored file and the version in step, and answers what of the
 * catalog is stored. InitializeAsync takes up the stored catalog, and UpdateVersionAsync replaces
 * it. The queries read catalogManager and ask assetOperator about the files, so their answers
 * follow the catalog that was set last.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>The version of the catalog, and what is stored of it.</summary>
public sealed partial class BundleAssetManager
{
    /// <summary>Whatever is wrong with the stored catalog, the next update fetches a new one.</summary>
    async Task InitializeAsync()
    {
        try
        {
            // The version is set last, so it stays null unless the catalog behind it was read and
            // accepted. ShouldUpdate then says yes to any version, except with an embedded
            // catalog.
            var stored = await assetOperator.LoadCatalogVersionAsync();
            catalogManager.SetCatalog(await assetOperator.LoadCatalogAsync(stored));
            version = stored;
        }
        catch (Exception) { version = null; }
    }

    public async Task UpdateVersionAsync(string version)
    {
        ArgumentNullException.ThrowIfNull(version);
        if (isCatalogEmbed) return;
        // The new catalog must be loaded and set before the old file goes; a failed download or
        // load leaves the old version in force.
        await assetOperator.DownloadCatalogAsync(version);
        try { catalogManager.SetCatalog(await assetOperator.LoadCatalogAsync(version)); }
        catch
        {
            // Whatever answered in the server's place, nothing would ever look for this file again.
            await assetOperator.DeleteCatalogAsync(version);
            throw;
        }
        // Updating to the version already in use must not delete the file that was just fetched
        // for it, hence the comparison.
        if (this.version != null && this.version != version) await assetOperator.DeleteCatalogAsync(this.version);
        // The field follows the write. If writing fails, ShouldUpdate still asks for the new
        // version.
        await assetOperator.WriteCatalogVersionAsync(version);
        this.version = version;
    }

    public bool ShouldUpdate(string version)
    {
        ArgumentNullException.ThrowIfNull(version);
        return !isCatalogEmbed && this.version != version;
    }

    public bool HasVersion() => isCatalogEmbed || version != null;

    public async Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var items = new Dictionary<CatalogItem, int>();
        catalogManager.GetCatalogItems(downloadStep, items);
        // With includeDownloadedFile the list comes from the catalog alone and storage is not
        // consulted.
        return includeDownloadedFile ? [.. items.Keys] : await assetOperator.CollectNotDownloadedCatalogItems(items.Keys, token);
    }

    public async Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var items = catalogManager.GetAllCatalogItems();
        return includeDownloadedFile ? [.. items] : await assetOperator.CollectNotDownloadedCatalogItems(items, token);
    }

    public async Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token)
    {
        var stored = await assetOperator.CollectAssetFileInfoAsync(token);
        // Compared by VersionedFileName, unlike the caches, which use FileName. A stored file
        // whose name the current catalog does not list counts as unusable.
        var used = catalogManager.GetAllCatalogItems().Select(item => item.VersionedFileName).ToHashSet();
        return [.. stored.Where(file => !used.Contains(file.FileName))];
    }

    public Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token) => assetOperator.CollectAssetFileInfoAsync(token);

    public async Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token)
    {
        ArgumentNullException.ThrowIfNull(deleteFileInfo);
        await assetOperator.DeleteFiles(deleteFileInfo, token);
    }

    /// <summary>
    /// Items are fetched even if their files exist, so a caller who wants only the absent ones
    /// filters beforehand, as GetCatalogItemsAsync can.
    /// </summary>
    public async Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems)
    {
        ArgumentNullException.ThrowIfNull(catalogItems);
        await WhileAliveAsync(() => DownloadAsync(catalogItems, DownloadMethod.DownloadCatalogItems, shouldCheckFileExistence: false));
    }

    public bool ExistsInCatalog(string loadPath) => catalogManager.ExistsInCatalog(loadPath);

    public bool HasDownloaded(string loadPath)
    {
        if (!catalogManager.ExistsInCatalog(loadPath)) return false;
        // The buffer is shared between calls. Without the Clear, items of the path asked before
        // would be tested too, and one absent file among them would turn the answer to false.
        // Nothing awaits between here and the read.
        checkBuffer.Clear();
        catalogManager.GetCatalogItems(loadPath, checkBuffer);
        return checkBuffer.Keys.All(assetOperator.ExistsFile);
    }
}

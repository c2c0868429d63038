/*
 * Looks up, lists and deletes the item files of the local store. Paths for catalog items come from
 * the address provider, while listed files carry their own path, which deletion then uses. The
 * loops pass through Each, which checks the token before every element, and run through OnWorker,
 * which checks it once more at the end.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane.Storage;

public interface IAssetFileOperator
{
    bool ExistsFile(CatalogItem item);
    Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token);
    Task<CatalogItem[]> CollectNotDownloadedCatalogItemsAsync(IReadOnlyCollection<CatalogItem> items, CancellationToken token);
    Task DeleteFilesAsync(IReadOnlyList<AssetFileInfo> files, CancellationToken token);
}

/// <summary>The stored item files. One that exists is whole, since downloads get their final names last. Long loops run on a worker.</summary>
public sealed class AssetFileOperator(FileAddressProvider addressProvider) : IAssetFileOperator
{
    public bool ExistsFile(CatalogItem item) => File.Exists(addressProvider.GetCatalogItemFilePath(item));

    public async Task<AssetFileInfo[]> CollectAssetFileInfoAsync(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        // Before anything is stored the folder may be missing, and enumerating it would throw.
        if (!Directory.Exists(addressProvider.AssetDirectory)) return [];
        // The enumeration is lazy, so ToArray has to stay inside the lambda for the disk work to
        // happen on the worker.
        return await OnWorker(() => Each(new DirectoryInfo(addressProvider.AssetDirectory).EnumerateFiles("*", SearchOption.AllDirectories), token)
            .Select(file => new AssetFileInfo(file.Name, file.FullName, file.Length)).ToArray(), token);
    }

    public Task<CatalogItem[]> CollectNotDownloadedCatalogItemsAsync(IReadOnlyCollection<CatalogItem> items, CancellationToken token) =>
        OnWorker(() => Each(items, token).Where(item => !ExistsFile(item)).ToArray(), token);

    /// <summary>
    /// Cancelling stops before the next file; those already deleted stay deleted. Files that are
    /// gone by now are passed over.
    /// </summary>
    public Task DeleteFilesAsync(IReadOnlyList<AssetFileInfo> files, CancellationToken token) => OnWorker(() =>
    {
        foreach (var file in Each(files, token))
            if (File.Exists(file.StorePath)) File.Delete(file.StorePath);
        // Only there because OnWorker wants a result.
        return true;
    }, token);

    static async Task<T> OnWorker<T>(Func<T> work, CancellationToken token)
    {
        var result = await World.Current.Tasks.Outside(Task.Run(work, token));
        // Task.Run heeds the token only until the work starts. This check keeps a caller who
        // cancelled during the last element from getting a result.
        token.ThrowIfCancellationRequested();
        return result;
    }

    static IEnumerable<T> Each<T>(IEnumerable<T> all, CancellationToken token)
    {
        foreach (var one in all)
        {
            token.ThrowIfCancellationRequested();
            yield return one;
        }
    }
}

using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Packaged;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>Opens the files of catalog items, wherever they lie, so that they read as plain bytes.</summary>
/// <param name="encodeStreamFactory">None for files that are stored plain.</param>
/// <param name="isPackaged">The files are inside the application's package and are fetched whole.</param>
public sealed class ItemFiles(FileAddressProvider addressProvider, IAssetEncodeStreamFactory? encodeStreamFactory, bool isPackaged = false)
{
    public bool IsPackaged => isPackaged;
    public bool AreScrambled => encodeStreamFactory != null;

    public string PathOf(CatalogItem item) => addressProvider.GetCatalogItemFilePath(item);

    public async Task<Stream> OpenAsync(CatalogItem item)
    {
        var path = PathOf(item);
        Stream stream = isPackaged
            ? new MemoryStream(await World.Current.Tasks.Outside(PackagedFile.ReadAsync(path)))
            : new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, RuntimeConstants.Unbuffered);
        return encodeStreamFactory?.CreateAssetStream(stream, EncryptionInfo.Of(item)) ?? stream;
    }

    /// <summary>Runs loads side by side. When one fails, those that succeeded are undone and, on wish, the broken files go, so that the next download fetches them again.</summary>
    public static async Task<T[]> LoadAllAsync<T>(IEnumerable<Task<T>> loads, bool deleteBroken, Action<T>? undo = null)
    {
        Task<T>[] all = [.. loads];
        try { return await Together.All(all); }
        catch (Exception e)
        {
            foreach (var load in all)
                if (load.IsCompletedSuccessfully) undo?.Invoke(load.Result);
            if (deleteBroken && e is AggregateException failures)
                foreach (var broken in failures.InnerExceptions.OfType<IBrokenFile>())
                    if (File.Exists(broken.FilePath)) File.Delete(broken.FilePath);
            throw;
        }
    }
}

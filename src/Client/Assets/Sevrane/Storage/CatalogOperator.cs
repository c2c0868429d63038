using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Packaged;
using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets.Sevrane.Storage;

/// <summary>Reads and deletes stored catalogs.</summary>
/// <param name="encodeStreamFactory">None for catalogs in plain text.</param>
/// <param name="isPackaged">The files are inside the application's package: they can only be read.</param>
public sealed class CatalogOperator(FileAddressProvider addressProvider, IAssetEncodeStreamFactory? encodeStreamFactory, bool isPackaged = false)
{
    public async Task<Catalog?> LoadCatalogAsync(string version)
    {
        var path = addressProvider.GetCatalogFilePath(version);
        return await World.Current.Tasks.Outside(Task.Run(async () =>
        {
            var bytes = isPackaged ? await PackagedFile.ReadAsync(path) : await File.ReadAllBytesAsync(path);
            if (encodeStreamFactory == null) return Catalog.FromJson(bytes);
            using var plain = new MemoryStream(bytes.Length);
            using (var stream = encodeStreamFactory.CreateCatalogStream(new MemoryStream(bytes))) stream.CopyTo(plain);
            return Catalog.FromJson(plain.GetBuffer().AsSpan(0, (int)plain.Length));
        }));
    }

    public Task DeleteCatalogAsync(string version)
    {
        var path = addressProvider.GetCatalogFilePath(version);
        if (!isPackaged && File.Exists(path)) File.Delete(path);
        return Task.CompletedTask;
    }
}

/// <summary>The version in use, kept as the whole text of one file.</summary>
public sealed class CatalogVersionOperator(FileAddressProvider addressProvider, bool isPackaged = false)
{
    public async Task<string> ReadVersionAsync()
    {
        var path = addressProvider.GetCatalogVersionFilePath();
        return RuntimeUtility.ByteToUtf8(await World.Current.Tasks.Outside(isPackaged ? PackagedFile.ReadAsync(path) : File.ReadAllBytesAsync(path)));
    }

    /// <summary>A packaged version cannot be changed.</summary>
    public Task WriteVersionAsync(string version) => isPackaged
        ? Task.CompletedTask
        : World.Current.Tasks.Outside(File.WriteAllBytesAsync(addressProvider.GetCatalogVersionFilePath(), RuntimeUtility.Utf8ToByte(version)));
}

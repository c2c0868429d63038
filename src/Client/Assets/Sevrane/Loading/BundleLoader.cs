/*
 * Opens the file behind each catalog item, loads a container from its stream and binds both in a
 * BundleResource. In a call for several items one failure disposes the containers that did load.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>Turns stored containers into loaded ones.</summary>
public sealed class BundleLoader(ItemFiles files, bool deleteFileWhenException)
{
    public Task<BundleResource[]> LoadBundlesAsync(IReadOnlyList<CatalogItem> items) =>
        ItemFiles.LoadAllAsync(items.Select(LoadBundleAsync), deleteFileWhenException, resource => resource.Dispose());

    public async Task<BundleResource> LoadBundleAsync(CatalogItem item)
    {
        var path = files.PathOf(item);
        Stream? stream = null;
        try
        {
            stream = await files.OpenAsync(item);
            var container = await World.Current.Content.OpenAsync(stream, item.Crc)
                ?? throw new BundleBrokenException("アセットバンドルがロードできませんでした。", item, path);
            // From here on the resource owns the stream and closes it; until then the catch below
            // has to.
            return new BundleResource(container, item.FileName, stream);
        }
        catch (Exception e)
        {
            stream?.Dispose();
            if (e is OperationCanceledException or BundleBrokenException) throw;
            // A null stream means that opening the file failed, not reading the container from it.
            throw new BundleBrokenException(
                stream == null && files.IsPackaged ? "StreamingAssetsからアセットバンドルをロードできませんでした" : "アセットバンドルファイルのロードに失敗しました。", item, path, e);
        }
    }
}

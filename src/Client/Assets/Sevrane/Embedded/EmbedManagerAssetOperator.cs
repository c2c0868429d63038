/*
 * Supplies the embedded manager with its content. Assets are taken from the engine's content by
 * load path and type, the catalog and raw files are read as plain files through the
 * FileAddressProvider, and scenes go to the scene loader. The manager calls LoadCatalogAsync once,
 * before it is created, and the others as orders come in.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Loading;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane.Embedded;

/// <summary>One built-in object.</summary>
public readonly record struct AssetRequest(CatalogItem CatalogItem, Type Type)
{
    public override string ToString() => $"Type: {Type}, CatalogItem: {CatalogItem}";
}

/// <summary>Where the embedded manager gets its content.</summary>
public interface IEmbedManagerAssetOperator
{
    Task<Catalog?> LoadCatalogAsync();
    /// <summary>
    /// Needs one result for each request, in the same order, because the manager matches them by
    /// index.
    /// </summary>
    Task<object[]> LoadAssetsAsync(IReadOnlyList<AssetRequest> requests);
    Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests);
    Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests);
}

/// <summary>Built-in objects, and a catalog and raw files that are shipped in plain form.</summary>
/// <param name="isPackaged">The files are inside the application's package.</param>
public sealed class EmbedManagerAssetOperator(FileAddressProvider addressProvider, bool isPackaged = false) : IEmbedManagerAssetOperator
{
    readonly CatalogOperator catalogOperator = new(addressProvider, encodeStreamFactory: null, isPackaged);
    /// <summary>
    /// A shipped file is kept even when reading it fails, as no download could bring it back. Files
    /// inside the package are read unchecked.
    /// </summary>
    readonly RuntimeRawAssetLoader rawAssetLoader = new(new(addressProvider, encodeStreamFactory: null, isPackaged), deleteFileWhenException: false, isChecked: !isPackaged);
    readonly RuntimeSceneLoader sceneLoader = new();

    public Task<Catalog?> LoadCatalogAsync() => catalogOperator.LoadCatalogAsync(RuntimeConstants.EmbedCatalogVersion);
    /// <summary>
    /// Starts all loads before waiting for any of them.
    /// </summary>
    public Task<object[]> LoadAssetsAsync(IReadOnlyList<AssetRequest> requests) => Together.All([.. requests.Select(LoadAssetAsync)]);
    public Task<RawAsset[]> LoadRawAssetsAsync(IReadOnlyList<RawAssetRequest> requests) => rawAssetLoader.LoadRawAssetsAsync(requests);
    public Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests) => sceneLoader.LoadScenesAsync(requests);

    /// <summary>
    /// The null test applies to the awaited object, not to the task, so a missing asset fails here
    /// with its item and type and null never reaches the cache.
    /// </summary>
    static async Task<object> LoadAssetAsync(AssetRequest request) =>
        await World.Current.Content.TakeAsync(request.CatalogItem.LoadPath, request.Type)
        ?? throw new NullAssetException("Resourcesから値を取り出せません", request.CatalogItem, request.Type);
}

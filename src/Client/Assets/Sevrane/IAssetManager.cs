using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane;

/// <summary>
/// The way to all content, by load path. Queue what a screen needs, each with a callback, and await <see cref="WaitAsync"/>; or ask for
/// one thing at once. Every load counts and is given back with <see cref="Unload"/>; a screen's own manager does that when it ends.
/// </summary>
public interface IAssetManager : IDisposable
{
    /// <summary>The callback gets none when the content is not of that type. Whoever asks first decides the type while the content stays loaded.</summary>
    void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class;
    Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class;

    /// <param name="withData">Also reads and checks the bytes; otherwise only the file's path is given.</param>
    void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded);
    Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData);

    /// <summary>The scene is there, with its objects awake, when the callback comes.</summary>
    void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded);
    Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters);

    /// <summary>Only fetches the files.</summary>
    void Download(string loadPath);
    Task DownloadImmediatelyAsync(string loadPath);

    /// <summary>Gives one load back. The last one closes the content, with everything that was taken from it.</summary>
    void Unload(string loadPath);

    /// <summary>Ends when everything that was queued before the call is loaded and its callbacks have returned, also when another caller's wait took it along.</summary>
    Task WaitAsync();

    /// <summary>All items of a download step with what they depend on; without downloaded files only those that are missing.</summary>
    Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token);
    Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token);

    /// <summary>Stored files that no item of the catalog uses.</summary>
    Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token);
    Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token);
    Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token);

    /// <summary>Fetches exactly these, without asking whether they are stored.</summary>
    Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems);

    bool ExistsInCatalog(string loadPath);

    /// <summary>Whether loading it needs no download.</summary>
    bool HasDownloaded(string loadPath);

    bool HasVersion();
    Task UpdateVersionAsync(string version);
    bool ShouldUpdate(string version);
}

/// <summary>A raw file in the local store, with its plain bytes when they were asked for.</summary>
public sealed record RawAsset(string FilePath, byte[]? Data)
{
    public override string ToString() => $"FilePath: {FilePath}, Data: {Data}";
}

/// <summary>How a scene joins the others.</summary>
/// <param name="Alone">All open scenes go first.</param>
public readonly record struct SceneParameters(bool Alone = false);

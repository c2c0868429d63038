/*
 * Wraps another asset manager and replaces load paths with their language variant before passing
 * calls on. GetLanguageLoadPath makes that choice by asking the inner manager's catalog, and
 * remembers it. Loads, downloads and unloads go through the same choice, which keeps their names
 * matched. Calls that deal in catalog items, stored files or versions pass through unchanged. The
 * inner manager belongs to this object and is disposed with it.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets;

/// <summary>Asks for the variant of a load path in the player's language wherever the catalog lists one. Questions about the catalog stay as they are.</summary>
public sealed class LanguageAssetManager(IAssetManager assetManager, AssetLanguage language) : IAssetManager
{
    /// <summary>
    /// An undefined language value makes AsSuffix throw, so construction fails rather than the
    /// first load.
    /// </summary>
    readonly string languageSuffix = language.AsSuffix();

    /// <summary>Decided once for each path, so that a load is given back under the name under which it was made.</summary>
    readonly Dictionary<string, string> pathCache = [];

    /// <summary>
    /// With English, "Images/Title" becomes "Images/Title__en" if the catalog lists that, and
    /// otherwise stays "Images/Title". The catalog must be in place before the first call for a
    /// path, as the answer is kept. The cache has no lock, so calls must not overlap on several
    /// threads.
    /// </summary>
    string GetLanguageLoadPath(string loadPath)
    {
        // Japanese has an empty suffix, so the variant would be the path itself; lookup and cache
        // are skipped.
        if (language == AssetLanguage.Ja) return loadPath;
        if (pathCache.TryGetValue(loadPath, out var known)) return known;
        var variant = loadPath + languageSuffix;
        // Being listed is enough; the variant need not be downloaded yet. The fallback is
        // remembered as well, so a path without a variant is looked up only once.
        return pathCache[loadPath] = assetManager.ExistsInCatalog(variant) ? variant : loadPath;
    }

    /// <summary>
    /// A caller gets no sign of which variant was taken; it goes on using the plain path, also for
    /// Unload.
    /// </summary>
    public void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class => assetManager.Load(GetLanguageLoadPath(loadPath), onAssetLoaded);
    public async Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class => await assetManager.LoadImmediatelyAsync<T>(GetLanguageLoadPath(loadPath));
    public void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded) => assetManager.LoadRaw(GetLanguageLoadPath(loadPath), withData, onAssetLoaded);
    public async Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData) => await assetManager.LoadRawImmediatelyAsync(GetLanguageLoadPath(loadPath), withData);
    public void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded) =>
        assetManager.LoadScene(GetLanguageLoadPath(loadPath), sceneParameters, onSceneLoaded);
    public async Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters) =>
        await assetManager.LoadSceneImmediatelyAsync(GetLanguageLoadPath(loadPath), sceneParameters);
    public void Download(string loadPath) => assetManager.Download(GetLanguageLoadPath(loadPath));
    public async Task DownloadImmediatelyAsync(string loadPath) => await assetManager.DownloadImmediatelyAsync(GetLanguageLoadPath(loadPath));
    /// <summary>
    /// Must go through the same cached choice as the load: giving back "Images/Title" when
    /// "Images/Title__en" was loaded would name the wrong item.
    /// </summary>
    public void Unload(string loadPath) => assetManager.Unload(GetLanguageLoadPath(loadPath));
    /// <summary>
    /// Answers for the file that a load would take. A path listed only with the suffix therefore
    /// counts as existing in that language.
    /// </summary>
    public bool ExistsInCatalog(string loadPath) => assetManager.ExistsInCatalog(GetLanguageLoadPath(loadPath));
    /// <summary>
    /// With a listed variant, only the variant's file counts; a stored plain file does not make
    /// this true.
    /// </summary>
    public bool HasDownloaded(string loadPath) => assetManager.HasDownloaded(GetLanguageLoadPath(loadPath));

    public Task WaitAsync() => assetManager.WaitAsync();
    /// <summary>
    /// No language filter is applied here: the result is whatever the inner manager returns,
    /// variants and plain files alike.
    /// </summary>
    public Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token) =>
        assetManager.GetCatalogItemsAsync(downloadStep, includeDownloadedFile, token);
    public Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token) => assetManager.GetAllCatalogItemsAsync(includeDownloadedFile, token);
    public Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token) => assetManager.CollectUnusableAssetFilesAsync(token);
    public Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token) => assetManager.CollectAllAssetFilesAsync(token);
    public Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token) => assetManager.DeleteFilesAsync(deleteFileInfo, token);
    /// <summary>
    /// Items already name exact files, so there is no path left to translate.
    /// </summary>
    public Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems) => assetManager.DownloadCatalogItemsAsync(catalogItems);
    public bool HasVersion() => assetManager.HasVersion();
    public Task UpdateVersionAsync(string version) => assetManager.UpdateVersionAsync(version);
    public bool ShouldUpdate(string version) => assetManager.ShouldUpdate(version);
    /// <summary>
    /// Ends the inner manager too, so whoever passed it in must not go on using it.
    /// </summary>
    public void Dispose() => assetManager.Dispose();
}

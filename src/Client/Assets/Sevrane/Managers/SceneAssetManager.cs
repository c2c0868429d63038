using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Storage;

namespace Hidamari.Client.Assets.Sevrane.Managers;

/// <summary>The manager of one screen or dialog. It remembers the loads made through it and gives them back when its scene object goes.</summary>
public sealed class SceneAssetManager : Component, IAssetManager
{
    IAssetManager? manager;

    /// <summary>Loads that took effect and are owed back, and those that are queued.</summary>
    readonly Dictionary<string, int> counter = [];
    [NotCopied] Dictionary<string, int> waitTasks = [];

    public bool IsDisposed { get; private set; }

    public void Initialize(IAssetManager manager)
    {
        ArgumentNullException.ThrowIfNull(manager);
        if (this.manager == null) Own(this);
        this.manager = manager;
    }

    IAssetManager Manager => manager ?? throw new InvalidOperationException("初期化されていません");

    /// <summary>Counts a load once it was accepted: what the catalog does not list is never owed.</summary>
    void Queue(string loadPath, Action<IAssetManager> order)
    {
        Throw.IfDisposed(IsDisposed);
        ArgumentNullException.ThrowIfNull(loadPath);
        order(Manager);
        Add(waitTasks, loadPath, 1);
    }

    async Task<T> LoadNow<T>(string loadPath, Func<IAssetManager, Task<T>> load)
    {
        Throw.IfDisposed(IsDisposed);
        ArgumentNullException.ThrowIfNull(loadPath);
        var result = await load(Manager);
        Owe(loadPath, 1);
        return result;
    }

    /// <summary>A scope that ended while it loaded has nobody left who would give the load back later.</summary>
    void Owe(string loadPath, int count)
    {
        Add(counter, loadPath, count);
        if (IsDisposed) Release();
    }

    static void Add(Dictionary<string, int> counts, string loadPath, int count) => counts[loadPath] = counts.GetValueOrDefault(loadPath) + count;

    public void Load<T>(string loadPath, Action<T?> onAssetLoaded) where T : class => Queue(loadPath, to => to.Load(loadPath, onAssetLoaded));
    public void LoadRaw(string loadPath, bool withData, Action<RawAsset> onAssetLoaded) => Queue(loadPath, to => to.LoadRaw(loadPath, withData, onAssetLoaded));
    public void LoadScene(string loadPath, SceneParameters sceneParameters, Action<Scene> onSceneLoaded) =>
        Queue(loadPath, to => to.LoadScene(loadPath, sceneParameters, onSceneLoaded));
    public Task<T?> LoadImmediatelyAsync<T>(string loadPath) where T : class => LoadNow(loadPath, to => to.LoadImmediatelyAsync<T>(loadPath));
    public Task<RawAsset> LoadRawImmediatelyAsync(string loadPath, bool withData) => LoadNow(loadPath, to => to.LoadRawImmediatelyAsync(loadPath, withData));
    public Task<Scene> LoadSceneImmediatelyAsync(string loadPath, SceneParameters sceneParameters) =>
        LoadNow(loadPath, to => to.LoadSceneImmediatelyAsync(loadPath, sceneParameters));

    public void Download(string loadPath)
    {
        Throw.IfDisposed(IsDisposed);
        Manager.Download(loadPath);
    }

    public async Task DownloadImmediatelyAsync(string loadPath)
    {
        Throw.IfDisposed(IsDisposed);
        await Manager.DownloadImmediatelyAsync(loadPath);
    }

    /// <summary>Gives a load back before the screen ends, whoever made it.</summary>
    public void Unload(string loadPath)
    {
        Throw.IfDisposed(IsDisposed);
        ArgumentNullException.ThrowIfNull(loadPath);
        TakeOff(loadPath);
        Manager.Unload(loadPath);
    }

    void TakeOff(string loadPath)
    {
        if (!counter.TryGetValue(loadPath, out var count)) return;
        if (count > 1) counter[loadPath] = count - 1;
        else counter.Remove(loadPath);
    }

    public async Task WaitAsync()
    {
        Throw.IfDisposed(IsDisposed);
        // What is queued while this batch runs belongs to the next wait.
        var mine = waitTasks;
        waitTasks = [];
        try { await Manager.WaitAsync(); }
        catch
        {
            foreach (var (loadPath, count) in mine) Add(waitTasks, loadPath, count);
            throw;
        }
        foreach (var (loadPath, count) in mine) Owe(loadPath, count);
    }

    public Task<CatalogItem[]> GetCatalogItemsAsync(int downloadStep, bool includeDownloadedFile, CancellationToken token) =>
        Manager.GetCatalogItemsAsync(downloadStep, includeDownloadedFile, token);
    public Task<CatalogItem[]> GetAllCatalogItemsAsync(bool includeDownloadedFile, CancellationToken token) => Manager.GetAllCatalogItemsAsync(includeDownloadedFile, token);
    public Task<AssetFileInfo[]> CollectUnusableAssetFilesAsync(CancellationToken token) => Manager.CollectUnusableAssetFilesAsync(token);
    public Task<AssetFileInfo[]> CollectAllAssetFilesAsync(CancellationToken token) => Manager.CollectAllAssetFilesAsync(token);
    public Task DeleteFilesAsync(AssetFileInfo[] deleteFileInfo, CancellationToken token) => Manager.DeleteFilesAsync(deleteFileInfo, token);
    public Task DownloadCatalogItemsAsync(CatalogItem[] catalogItems) => Manager.DownloadCatalogItemsAsync(catalogItems);
    public bool ExistsInCatalog(string loadPath) => Manager.ExistsInCatalog(loadPath);
    public bool HasDownloaded(string loadPath) => Manager.HasDownloaded(loadPath);
    public bool HasVersion() => Manager.HasVersion();
    public Task UpdateVersionAsync(string version) => Manager.UpdateVersionAsync(version);
    public bool ShouldUpdate(string version) => Manager.ShouldUpdate(version);

    void Release()
    {
        while (counter.Count > 0)
        {
            // Off the list first: whatever happens to one, it is not given back twice, and the others still are.
            var loadPath = counter.Keys.First();
            TakeOff(loadPath);
            Guarded.Run(path => Manager.Unload(path), loadPath);
        }
    }

    public void Dispose()
    {
        Release();
        IsDisposed = true;
    }
}

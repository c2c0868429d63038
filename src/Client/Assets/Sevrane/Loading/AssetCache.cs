namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>What is loaded, by the name of its file or its load path. Using it out of step with the counts is an error, not a miss.</summary>
public class AssetCache<T>
{
    readonly Dictionary<string, T> cache = new(100);

    public void Add(string key, T asset)
    {
        ArgumentNullException.ThrowIfNull(key);
        if (asset is null) throw new ArgumentNullException(nameof(asset));
        if (!cache.TryAdd(key, asset))
            throw new InvalidOperationException($"既にキャッシュに保存されています。 LoadPath:{key}, Type:{typeof(T).Name}");
    }

    public T Get(string key) => cache.TryGetValue(key, out var asset)
        ? asset
        : throw new InvalidOperationException($"キャッシュされていないアセットを取得しようとしました. Key:{key}, Type:{typeof(T).Name}");

    public bool Has(string key) => cache.ContainsKey(key);

    public void Remove(string key)
    {
        OnRemove(Get(key));
        cache.Remove(key);
    }

    public void RemoveAll()
    {
        foreach (var asset in cache.Values) OnRemove(asset);
        cache.Clear();
    }

    protected virtual void OnRemove(T asset) { }
}

/// <summary>Containers are closed when they leave.</summary>
public sealed class BundleResourceCache : AssetCache<BundleResource>
{
    protected override void OnRemove(BundleResource asset) => asset.Dispose();
}

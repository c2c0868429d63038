/*
 * Counts references by string key and reports when the last one is gone. A key is present only
 * between its first Increase and the Decrease that uses it up, which is what Has relies on.
 */
namespace Hidamari.Client.Assets.Sevrane.Managers;

public interface IAssetReferenceCounter
{
    void Increase(string key, int count);

    /// <summary>True when nothing is left.</summary>
    bool Decrease(string key, int count);
    bool Has(string key);
    void Reset();
}

public sealed class AssetReferenceCounter : IAssetReferenceCounter
{
    readonly Dictionary<string, int> counter = [];

    /// <summary>The counts of the whole process by load path.</summary>
    public static AssetReferenceCounter Instance { get; } = new();

    public IReadOnlyDictionary<string, int> Counter => counter;

    public void Increase(string key, int count) => counter[key] = counter.GetValueOrDefault(key) + count;

    /// <summary>
    /// With a count of 3, taking 2 leaves 1 and returns false; taking 1 more removes the key and
    /// returns true. Taking 2 from 1 throws and changes nothing.
    /// </summary>
    public bool Decrease(string key, int count)
    {
        if (!counter.TryGetValue(key, out var now)) throw new ArgumentException("存在しないキーを減らそうとしました", nameof(key));
        if (count > now) throw new ArgumentException("過剰に参照数を減らそうとしました", nameof(key));
        if (count < now)
        {
            counter[key] = now - count;
            return false;
        }
        return counter.Remove(key);
    }

    public bool Has(string key) => counter.ContainsKey(key);

    public void Reset() => counter.Clear();
}

/*
 * Stores values by key behind ICache, either not at all or up to a fixed capacity.
 * LeastRecentlyUsedCache keeps its entries in a list ordered by use: Add and a successful TryGet
 * put an entry at the front, and a full cache drops the one at the back. Every removal goes
 * through Evict, which tells the entry's callback.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Client.Core.Collections;

/// <summary>Keeps values for a while. Whoever adds an entry hears when it is dropped, and releases what it stands for.</summary>
public interface ICache<TKey, TValue>
{
    void Add(TKey key, TValue value, Action<TKey, TValue>? onEvicted = null);
    bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value);
    bool Remove(TKey key);
    void Clear();
}

/// <summary>Keeps nothing, for those who want every value anew.</summary>
public sealed class EmptyCache<TKey, TValue> : ICache<TKey, TValue>
{
    public void Add(TKey key, TValue value, Action<TKey, TValue>? onEvicted = null) { }

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        value = default;
        return false;
    }

    public bool Remove(TKey key) => false;
    public void Clear() { }
}

/// <summary>Keeps what was used last.</summary>
public sealed class LeastRecentlyUsedCache<TKey, TValue> : ICache<TKey, TValue>
{
    sealed record Entry(TKey Key, TValue Value, Action<TKey, TValue>? OnEvicted);

    readonly int capacity;
    readonly IEqualityComparer<TKey> comparer;

    /// <summary>The one used last comes first.</summary>
    readonly List<Entry> entries = [];

    public LeastRecentlyUsedCache(int capacity, IEqualityComparer<TKey>? comparer = null)
    {
        if (capacity < 1) throw new ArgumentException("最大容量は0より大きい値を指定してください。", nameof(capacity));
        (this.capacity, this.comparer) = (capacity, comparer ?? EqualityComparer<TKey>.Default);
    }

    public void Add(TKey key, TValue value, Action<TKey, TValue>? onEvicted = null)
    {
        // An existing key is refused, not replaced, so no value disappears without its callback.
        if (IndexOf(key) >= 0)
            throw new InvalidOperationException($"キー'{key}'の要素は既に存在します。'{nameof(TryGet)}'で要素の存在を確認してから追加することを検討してください。");
        // Makes room first, so the count never passes the capacity. With capacity 2, adding A and
        // B, reading A and then adding C drops B.
        if (entries.Count >= capacity) Evict(entries.Count - 1);
        entries.Insert(0, new(key, value, onEvicted));
    }

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var index = IndexOf(key);
        value = default;
        if (index < 0) return false;
        var entry = entries[index];
        // Moves the entry without Evict, because it stays in the cache and its callback must not
        // run.
        entries.RemoveAt(index);
        entries.Insert(0, entry);
        value = entry.Value;
        return true;
    }

    public bool Remove(TKey key)
    {
        var index = IndexOf(key);
        if (index < 0) return false;
        Evict(index);
        return true;
    }

    /// <summary>The one unused for longest goes first.</summary>
    public void Clear()
    {
        while (entries.Count > 0) Evict(entries.Count - 1);
    }

    /// <summary>
    /// Searches from the front, so the cost grows with the number of entries.
    /// </summary>
    int IndexOf(TKey key) => entries.FindIndex(entry => comparer.Equals(entry.Key, key));

    void Evict(int index)
    {
        var entry = entries[index];
        // Taken out before the callback runs, so a callback that looks at the cache no longer
        // finds the entry.
        entries.RemoveAt(index);
        entry.OnEvicted?.Invoke(entry.Key, entry.Value);
    }
}

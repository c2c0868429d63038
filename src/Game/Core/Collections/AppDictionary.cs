/*
 * Wraps a Dictionary so that a failed lookup tells the key and, if given, the collection's label.
 * The indexer's getter makes that message, while the other members pass straight through;
 * ToAppDictionary builds one from any sequence.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Game.Core.Collections;

/// <summary>A dictionary that says which key is missing, and from where.</summary>
/// <param name="label">Names the collection in that message.</param>
public sealed class AppDictionary<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>> entries, IEqualityComparer<TKey>? comparer = null, string? label = null)
    : IReadOnlyDictionary<TKey, TValue> where TKey : notnull
{
    /// <summary>
    /// Copies the entries, so later changes to the source don't show here. A duplicate key throws,
    /// and a null comparer means the default one.
    /// </summary>
    readonly Dictionary<TKey, TValue> data = new(entries, comparer);

    public TValue this[TKey key]
    {
        // Key 7 with the label Items gives "Key is 7 :Items", and without a label "Key is 7".
        get => data.TryGetValue(key, out var value) ? value : throw new KeyNotFoundException($"Key is {key}{(string.IsNullOrEmpty(label) ? "" : $" :{label}")}");
        // Adds or replaces, whereas Add throws for a key that exists.
        set => data[key] = value;
    }

    public int Count => data.Count;
    public IEnumerable<TKey> Keys => data.Keys;
    public IEnumerable<TValue> Values => data.Values;

    public void Add(TKey key, TValue value) => data.Add(key, value);
    public bool Remove(TKey key) => data.Remove(key);
    public void Clear() => data.Clear();
    public bool ContainsKey(TKey key) => data.ContainsKey(key);
    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => data.TryGetValue(key, out value);
    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => data.GetEnumerator();
    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();
}

public static class AppDictionaries
{
    /// <summary>
    /// The constructor runs both selectors at once, and two elements with the same key make it
    /// throw.
    /// </summary>
    public static AppDictionary<TKey, TValue> ToAppDictionary<T, TKey, TValue>(this IEnumerable<T> source, Func<T, TKey> keySelector, Func<T, TValue> elementSelector, string label = "")
        where TKey : notnull => new(source.Select(element => KeyValuePair.Create(keySelector(element), elementSelector(element))), label: label);
}

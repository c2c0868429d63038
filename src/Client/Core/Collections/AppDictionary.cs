/*
 * Replaces the indexer of Dictionary so that a failed read names the key and the label;
 * ToAppDictionary builds such a dictionary from a sequence. The class lists the interfaces again
 * so that reads through them reach the new indexer too, but a variable of type Dictionary still
 * gets the base one.
 */
using System.Collections;

namespace Hidamari.Client.Core.Collections;

/// <summary>A dictionary that says which key is missing, and from where.</summary>
/// <param name="entries">Copied.</param>
/// <param name="label">Names the collection in that message.</param>
public sealed class AppDictionary<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>>? entries = null, IEqualityComparer<TKey>? comparer = null, string? label = null)
    : Dictionary<TKey, TValue>(entries ?? [], comparer), IDictionary<TKey, TValue>, IReadOnlyDictionary<TKey, TValue>, IDictionary where TKey : notnull
{
    public new TValue this[TKey key]
    {
        // Key 5 with the label "items" reads "Key is 5 :items".
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException($"Key is {key}{(string.IsNullOrEmpty(label) ? "" : $" :{label}")}");
        set => base[key] = value;
    }

    object? IDictionary.this[object key]
    {
        // Throws for a missing key, where the base class returns null here.
        get => this[(TKey)key];
        set => this[(TKey)key] = (TValue)value!;
    }
}

public static class AppDictionaries
{
    public static AppDictionary<TKey, T> ToAppDictionary<T, TKey>(this IEnumerable<T> source, Func<T, TKey> keySelector, string label = "") where TKey : notnull =>
        source.ToAppDictionary(keySelector, element => element, label);

    /// <summary>
    /// Two elements with the same key make the constructor throw.
    /// </summary>
    public static AppDictionary<TKey, TValue> ToAppDictionary<T, TKey, TValue>(this IEnumerable<T> source, Func<T, TKey> keySelector, Func<T, TValue> elementSelector, string label = "")
        where TKey : notnull => new(source.Select(element => KeyValuePair.Create(keySelector(element), elementSelector(element))), label: label);
}

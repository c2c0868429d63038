using System.Diagnostics.CodeAnalysis;
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.Collections;

/// <summary>What the platform's own queries lack.</summary>
public static class EnumerableExtensions
{
    public static T PickOne<T>(this IEnumerable<T> enumerable)
    {
        var all = enumerable as IReadOnlyList<T> ?? [.. enumerable];
        return all.Count > 0 ? all[Random.Shared.Next(all.Count)] : throw new InvalidOperationException("ストリームが空です。");
    }

    /// <summary>Each element is as likely as its share of all weights.</summary>
    public static T WeightedPickOne<T>(this IEnumerable<T> enumerable, Func<T, float> weightSelector)
    {
        Throw.IfArgumentIsNull(enumerable, nameof(enumerable));
        Throw.IfArgumentIsNull(weightSelector, nameof(weightSelector));
        var all = enumerable.ToArray();
        if (all.Length == 0) throw new InvalidOperationException("ストリームが空です。");
        var left = Random.Shared.NextDouble() * all.Sum(element => (double)weightSelector(element));
        foreach (var element in all)
            if ((left -= weightSelector(element)) <= 0) return element;
        return all[^1];   // rounding may leave a little
    }

    /// <summary>Runs the action on each element at once and hands the elements on.</summary>
    public static T[] Do<T>(this IEnumerable<T> source, Action<T> action)
    {
        var all = source as T[] ?? [.. source];
        foreach (var element in all) action(element);
        return all;
    }

    /// <summary>Tells a missing element from one that is zero or none.</summary>
    public static bool TryGetFirst<T>(this IEnumerable<T> source, [MaybeNullWhen(false)] out T first) => source.TryGetFirst(_ => true, out first);

    /// <inheritdoc cref="TryGetFirst{T}(IEnumerable{T}, out T)"/>
    public static bool TryGetFirst<T>(this IEnumerable<T> source, Func<T, bool> predicate, [MaybeNullWhen(false)] out T first)
    {
        Throw.IfArgumentIsNull(source, nameof(source));
        Throw.IfArgumentIsNull(predicate, nameof(predicate));
        foreach (var element in source)
        {
            if (!predicate(element)) continue;
            first = element;
            return true;
        }
        first = default;
        return false;
    }

    /// <inheritdoc cref="TryGetFirst{T}(IEnumerable{T}, out T)"/>
    public static bool TryGetLast<T>(this IEnumerable<T> source, [MaybeNullWhen(false)] out T last)
    {
        Throw.IfArgumentIsNull(source, nameof(source));
        last = default;
        var any = false;
        foreach (var element in source) (last, any) = (element, true);
        return any;
    }

    /// <summary>Of the first element that fits, or -1.</summary>
    public static int FindIndex<T>(this IEnumerable<T> source, Func<T, bool> predicate)
    {
        foreach (var (index, element) in source.Index())
            if (predicate(element)) return index;
        return -1;
    }

    /// <summary>All that share the smallest key, in their order; none when there is nothing to compare.</summary>
    public static IEnumerable<T>? FindMinAll<T, TKey>(this IEnumerable<T> source, Func<T, TKey> selector)
    {
        var all = source as T[] ?? [.. source];
        if (all.Length == 0) return null;
        var smallest = all.Min(selector);
        return all.Where(element => EqualityComparer<TKey>.Default.Equals(selector(element), smallest));
    }

    /// <summary>The first with the second, the second with the third and so on.</summary>
    public static IEnumerable<(T Current, T Next)> Pairwise<T>(this IEnumerable<T> source)
    {
        using var elements = source.GetEnumerator();
        if (!elements.MoveNext()) yield break;
        for (var current = elements.Current; elements.MoveNext(); current = elements.Current) yield return (current, elements.Current);
    }
}

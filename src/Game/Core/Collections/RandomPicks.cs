/*
 * Picks a random element from a sequence, evenly or by weight, and throws
 * InvalidOperationException when there is none.
 */
using Hidamari.Game.Core.Exceptions;

namespace Hidamari.Game.Core.Collections;

public static class RandomPicks
{
    public static T PickOne<T>(this IEnumerable<T> enumerable)
    {
        // A list is used as it is; another sequence is read into one first, since the draw needs
        // the count.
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
        // With weights 1 and 3, a roll of 2.5 leaves 1.5 after the first element and -1.5 after
        // the second, which is returned.
        foreach (var element in all)
            if ((left -= weightSelector(element)) <= 0) return element;
        return all[^1];   // rounding may leave a little
    }
}

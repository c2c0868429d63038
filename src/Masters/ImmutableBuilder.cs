/*
 * Computes the row array of a changed table from the present rows. The helpers gather rows into a
 * new array and sort it by key, so the given array stays untouched, while the row objects
 * themselves are shared and not cloned. FindIndex needs rows sorted by the same comparer, and the
 * final sort of each change keeps that true for the next.
 */
namespace Hidamari.Masters;

/// <summary>Makes changed copies of a database, one table at a time; every database that it hands out stays as it is.</summary>
public sealed partial class ImmutableBuilder(MemoryDatabase memory)
{
    MemoryDatabase memory = memory;

    public MemoryDatabase Build() => memory;

    static TRow[] CopyAndSortByKey<TRow, TKey>(IReadOnlyList<TRow> rows, Func<TRow, TKey> key, IComparer<TKey> order)
    {
        var copy = new TRow[rows.Count];
        var keys = new TKey[copy.Length];
        for (var i = 0; i < copy.Length; i++) keys[i] = key(copy[i] = rows[i]);
        Array.Sort(keys, copy, order);
        return copy;
    }

    /// <summary>
    /// Keys without a row are ignored, and a key given twice counts once: removing 2, 2 and 9 from
    /// rows 1, 2, 3 leaves 1 and 3.
    /// </summary>
    static TRow[] RemoveByKeys<TRow, TKey>(TRow[] rows, TKey[] keys, Func<TRow, TKey> key, IComparer<TKey> order)
    {
        var removed = new HashSet<int>();
        foreach (var wanted in keys)
            if (FindIndex(rows, wanted, key, order) is var found and >= 0) removed.Add(found);
        var left = new List<TRow>(rows.Length - removed.Count);
        for (var i = 0; i < rows.Length; i++)
            if (!removed.Contains(i)) left.Add(rows[i]);
        return CopyAndSortByKey(left, key, order);
    }

    /// <summary>
    /// A given row takes the place of the row with its key, or joins as a new one. Two given rows
    /// that match the same present row make Add throw.
    /// </summary>
    static TRow[] AddOrReplaceByKey<TRow, TKey>(TRow[] rows, TRow[] given, Func<TRow, TKey> key, IComparer<TKey> order)
    {
        var result = new List<TRow>(rows.Length);
        var replaced = new Dictionary<int, TRow>();
        foreach (var row in given)
        {
            if (FindIndex(rows, key(row), key, order) is var found and >= 0) replaced.Add(found, row);
            else result.Add(row);
        }
        for (var i = 0; i < rows.Length; i++) result.Add(replaced.GetValueOrDefault(i, rows[i]));
        return CopyAndSortByKey(result, key, order);
    }

    static int FindIndex<TRow, TKey>(TRow[] rows, TKey wanted, Func<TRow, TKey> key, IComparer<TKey> order)
    {
        for (int low = 0, high = rows.Length - 1; low <= high;)
        {
            // The unsigned sum can't overflow, where two large int indexes could turn negative.
            var middle = (int)(((uint)low + (uint)high) >> 1);
            switch (order.Compare(key(rows[middle]), wanted))
            {
                case 0: return middle;
                case < 0: low = middle + 1; break;
                default: high = middle - 1; break;
            }
        }
        return -1;
    }
}

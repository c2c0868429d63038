using Hidamari.Masters.Validation;

namespace Hidamari.Masters.Tables;

/// <summary>The rows of a table in the order of one key, and the searches in them.</summary>
readonly struct MasterIndex<TRow, TKey>(TRow[] rows, Func<TRow, TKey> key, IComparer<TKey> order) where TRow : class
{
    public MasterRowView<TRow> All => View(0, rows.Length - 1);

    /// <summary>A sorted copy. Rows with equal keys end in the order that the sort of the runtime gives them.</summary>
    public static MasterIndex<TRow, TKey> Sorted(TRow[] rows, Func<TRow, TKey> key, IComparer<TKey> order)
    {
        var copy = (TRow[])rows.Clone();
        Array.Sort(Array.ConvertAll(copy, row => key(row)), copy, order);
        return new(copy, key, order);
    }

    public TRow? Find(TKey wanted)
    {
        for (int low = 0, high = rows.Length - 1; low <= high;)
        {
            var middle = (int)(((uint)low + (uint)high) >> 1);
            switch (Compare(middle, wanted))
            {
                case 0: return rows[middle];
                case < 0: low = middle + 1; break;
                default: high = middle - 1; break;
            }
        }
        return null;
    }

    public TRow? FindClosest(TKey wanted, bool selectLower) => Closest(wanted, selectLower) is var at && (uint)at < (uint)rows.Length ? rows[at] : null;

    public MasterRowView<TRow> FindRange(TKey min, TKey max, bool ascending) =>
        View(Math.Max(0, Closest(min, selectLower: false)), Closest(max, selectLower: true), ascending);

    public MasterRowView<TRow> FindGroup(TKey wanted) => View(CountBelow(wanted, orEqual: false), CountBelow(wanted, orEqual: true) - 1);

    public MasterRowView<TRow> FindClosestGroup(TKey wanted, bool selectLower) =>
        FindClosest(wanted, selectLower) is { } nearest ? FindGroup(key(nearest)) : default;

    public MasterRowView<TRow> FindGroupRange(TKey min, TKey max, bool ascending) =>
        order.Compare(min, max) > 0 ? default : View(CountBelow(min, orEqual: false), CountBelow(max, orEqual: true) - 1, ascending);

    public void ValidateUnique(string name, MasterValidationResult result)
    {
        // A pair would be boxed as a dictionary key, which is fine here: this runs in tools only.
        var seen = new HashSet<(TKey, bool)>();
        foreach (var row in rows)
            if (!seen.Add((key(row), true))) result.AddFailure(typeof(TRow), $"Unique failed: {name}, value = {key(row)}", row);
    }

    MasterRowView<TRow> View(int first, int last, bool ascending = true) => new(rows, first, last, ascending);

    int Compare(int at, TKey wanted) => order.Compare(key(rows[at]), wanted);

    /// <summary>Position of the key, else of its lower or upper neighbour, which may lie just outside the rows.</summary>
    int Closest(TKey wanted, bool selectLower)
    {
        int low = -1, high = rows.Length;
        while (high - low >= 2)
        {
            var middle = low + (high - low) / 2;
            var comparison = Compare(middle, wanted);
            if (comparison == 0) return middle;
            if (comparison > 0) high = middle; else low = middle;
        }
        return selectLower ? low : high;
    }

    int CountBelow(TKey wanted, bool orEqual)
    {
        int low = 0, high = rows.Length;
        while (low < high)
        {
            var middle = low + (high - low) / 2;
            var comparison = Compare(middle, wanted);
            if (comparison < 0 || (orEqual && comparison == 0)) low = middle + 1; else high = middle;
        }
        return low;
    }
}

/*
 * Shows a slice of a table's array without copying it. The indexer maps a position to an array
 * slot by direction, and the enumerator reads through that indexer. An empty view holds no array,
 * so a default view and an empty search result behave alike.
 */
using System.Collections;

namespace Hidamari.Masters.Tables;

/// <summary>A run of rows of a table, read upwards or downwards. Making and reading one allocates nothing.</summary>
public readonly struct MasterRowView<T> : IReadOnlyList<T> where T : class
{
    readonly T[]? rows;
    readonly int first;
    readonly int last;
    readonly bool ascending;

    internal MasterRowView(T[] rows, int first, int last, bool ascending)
    {
        // Searches may pass bounds just outside the rows, such as first 0 and last -1; these end
        // here with rows left null.
        if (rows.Length == 0 || first > last) return;
        (this.rows, this.first, this.last, this.ascending) = (rows, first, last, ascending);
    }

    public int Count => rows is null ? 0 : last - first + 1;

    public T this[int index]
    {
        get
        {
            if (rows is null) throw new ArgumentOutOfRangeException(nameof(index), "view is empty");
            if (index < 0) throw new ArgumentOutOfRangeException(nameof(index), "index < 0");
            if (index >= Count) throw new ArgumentOutOfRangeException(nameof(index), "count <= index");
            // With first 2 and last 5, Count is 4, and index 0 is slot 2 upwards or slot 5
            // downwards.
            return rows[ascending ? first + index : last - index];
        }
    }

    public T First => this[0];

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(MasterRowView<T> view) : IEnumerator<T>
    {
        readonly int count = view.Count;
        int index = -1;

        public readonly T Current => view[index];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++index < count;

        public void Reset() => index = -1;

        public readonly void Dispose() { }
    }
}

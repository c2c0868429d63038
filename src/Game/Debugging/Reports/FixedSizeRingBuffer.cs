/*
 * A ring over one array: Add fills it from the front, then overwrites the oldest element and moves
 * startIndex on, from which the indexer counts.
 */
namespace Hidamari.Game.Debugging.Reports;

/// <summary>Keeps the newest elements and forgets the oldest. Index 0 is the oldest that is held.</summary>
public sealed class FixedSizeRingBuffer<T>
{
    readonly T[] array;
    int startIndex;

    public FixedSizeRingBuffer(int capacity)
    {
        if (capacity < 0) throw new ArgumentOutOfRangeException(nameof(capacity), "0以上の整数を指定してください");
        array = new T[capacity];
    }

    public int Count { get; private set; }
    public int Capacity => array.Length;

    public T this[int index] => index >= 0 && index < Count
        ? array[(index + startIndex) % Capacity]
        : throw new IndexOutOfRangeException($"indexは[0, count)の範囲で指定してください. index:{index}");

    public void Add(T item)
    {
        // Without this, the write below would fail on an empty array.
        if (Capacity == 0) return;
        if (Count < Capacity)
        {
            array[Count++] = item;
            return;
        }
        // With capacity 3, adding A, B, C, D puts D in slot 0 and startIndex at 1, so [0] is B and
        // [2] is D.
        array[startIndex] = item;
        startIndex = (startIndex + 1) % Capacity;
    }
}

namespace Hidamari.Masters.Tables;

/// <summary>All rows of one kind, in the order of their primary key, which the file keeps and nothing here restores.</summary>
public abstract class MasterTableBase<T>(T[] sortedData) : IMasterTable where T : class
{
    /// <summary>The very array that the table holds; only builders and validation need it whole.</summary>
    internal T[] PrimaryRows { get; } = sortedData;

    IReadOnlyList<object> IMasterTable.Rows => PrimaryRows;

    public int Count => PrimaryRows.Length;

    public MasterRowView<T> All => new(PrimaryRows, 0, PrimaryRows.Length - 1, ascending: true);
}
